/*
 * Reads the command line and either lists the scenes and opens the menu, shows one scene in a
 * window, or hands it to Shots or StoryShots. It ends with 0, or with 2 when a FormatException
 * tells that the words made no sense.
 */
using Zuvanta;
using Zuvanta.Scenes;
using Zuvanta.Scenes.OnlineScenes;
using Zuvanta.Scenes.StoryScenes;

if (args is ["--help"])
{
    Console.WriteLine(Options.Usage);
    return 0;
}
try
{
    GameContent.Register();
    var options = Options.Read(args);
    if (options.Name == null)
    {
        foreach (var scene in TestScene.All) Console.WriteLine($"{scene.Name,-24}{scene.About}");
        App.Run("Scenes", () => Stage.ShowScene("menu", SceneMenu.Build));
        return 0;
    }
    var chosen = TestScene.Find(options.Name) ?? throw new FormatException($"There is no scene \"{options.Name}\". Without a name, tools/scenes lists them all.");
    // Set before anything is shown, because a scene is built only when Show runs.
    if (options.Subject != null) StoryScenes.Id = options.Subject;
    LobbyScenes.ServerFolder = options.Subject;
    if (options is { Name: "story", Shots: not null }) StoryShots.Take(options);
    else if (options is { Shots: null, Recording: null }) App.Run(chosen.Name, chosen.Show);
    else Shots.Take(chosen, options);
    return 0;
}
catch (FormatException error)
{
    Console.Error.WriteLine(error.Message);
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

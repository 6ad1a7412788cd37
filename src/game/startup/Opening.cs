namespace Zuvanta.Startup;

/// <summary>The first scene of a run.</summary>
static class Opening
{
    static Task registering = Task.CompletedTask;

    /// <summary>What can begin before there is a window, which takes longer than anything else before the first picture.</summary>
    public static void Prepare(PlayOptions options)
    {
        Catalogue.Prepare();
        registering = Task.Run(static () =>
        {
            GameContent.Register();
            // The first bundle is the slowest to open, because it brings up the ciphers.
            Catalogue.LoadNow<string>(Fade3.ListAddress).Release();
        });
        Task.Run(Fonts.Open);
        if (options is { Server: { } url, Keys: { } keys })
        {
            var settings = LocalServer.Find(url, keys);
            ServerLink.Open(() => settings);
        }
        else ServerLink.OpenLater(LocalServer.Start);
    }

    public static void Start(PlayOptions options)
    {
        registering.GetAwaiter().GetResult();
        QuickMatch.Level = options.Level;
        if (options.IsPractice)
        {
            QuickMatch.Practise(options.Level);
            return;
        }
        SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true);
        // The first frame shows it already.
        Catalogue.FinishLoads();
    }
}

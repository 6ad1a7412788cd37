#:project ../scenes/Scenes.csproj
#:project measures/Measures.csproj

// What the game costs while the player does nothing: on the title, on the screens of the house, and at a table on which it is the player's turn.
// Usage: tools/bench still [turn | SCENE]

using System.Diagnostics;
using Zuvanta;
using Zuvanta.Api;
using Zuvanta.Bench;
using Zuvanta.Platform;
using Zuvanta.Scenes;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Shell;
using Zuvanta.Startup;

const int Width = 540, Height = 960;
const double Settling = 3, Measured = 10;

Log.Sink = static (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};
GameContent.Register();
string[] panels = ["home", "girls", "shrine-full", "stalls", "menu", "festival", "festival-calming", "missions", "present-box"];
if (args.Length == 0)
{
    // Each has a program of its own. Otherwise they would share an account, and the next day's news would lie over a festival.
    foreach (string scene in (string[])["title", .. panels, "turn"]) Process.Start(Environment.ProcessPath!, scene).WaitForExit();
}
else if (args is ["turn"]) Measure("own turn", static () => QuickMatch.Practise(level: 6), static () => AutoPlayer.FindTarget(0) != null);
else MeasureScene(args[0]);

void MeasureScene(string name)
{
    if (TestScene.Find(name) is { } scene) Measure(name, scene.Show, IsThere(name));
    else Console.Error.WriteLine($"There is no scene \"{name}\"; tools/scenes lists them.");
}

Func<bool> IsThere(string name) => name == "title" ? static () => Stage.SceneName == "TitleScene" : panels.Contains(name) ? HasEntered : static () => Stage.Time > 0;

// The guide leaves when nothing lies over the screen any more. Pages that explain it to a newcomer don't open.
static bool HasEntered()
{
    if (SceneMenuButtonsController.instance == null) return false;
    foreach (string help in (string[])["100002", "100003", "100004", "100009", "100026"]) SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp[help] = int.MaxValue;
    return Driver.Find("guide") == null;
}

static void Measure(string name, Action start, Func<bool> isThere)
{
    double begin = double.MaxValue, cpu = 0, time = 0;
    int frames = 0, shown = 0;
    App.Run(name, start, window =>
    {
        if (!WindowSize.Has(window, Width, Height)) return;
        if (begin == double.MaxValue && isThere()) begin = Stage.Time + Settling;
        if (Stage.Time < begin) return;
        if (frames++ == 0) (cpu, time, shown) = (Cpu.Seconds, Stage.Time, window.FramesShown);
        if (Stage.Time < begin + Measured) return;
        double seconds = Stage.Time - time;
        Console.WriteLine($"{name}: {100 * (Cpu.Seconds - cpu) / seconds:F1} % of a core, {frames / seconds:F0} frames a second, of which {(window.FramesShown - shown) / seconds:F0} were drawn");
        App.Quit();
    });
}

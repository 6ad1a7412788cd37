#:project ../scenes/Scenes.csproj
#:project measures/Measures.csproj

// What the game costs while the player does nothing: on the title, and at a table on which it is the player's turn.

using Zuvanta;
using Zuvanta.Bench;
using Zuvanta.Platform;
using Zuvanta.Scenes;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Startup;

const int Width = 540, Height = 960;
const double Settling = 3, Measured = 10;

Log.Sink = static (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};
GameContent.Register();
if (args is [var name] && name != "turn") Measure(name, TestScene.Find(name)!.Show, static () => Stage.Time > 0);
else
{
    if (args.Length == 0) Measure("title", TestScene.Find("title")!.Show, static () => Stage.SceneName == "TitleScene");
    Measure("own turn", static () => QuickMatch.Practise(level: 6), static () => AutoPlayer.FindTarget(0) != null);
}

static void Measure(string name, Action start, Func<bool> isThere)
{
    Stage.Reset();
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

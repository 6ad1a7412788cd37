#:project ../scenes/Scenes.csproj

// What is left in memory after each of many matches in a row; a number that keeps growing is a leak.

using System.Diagnostics;
using Zuvanta;
using Zuvanta.Match;
using Zuvanta.Platform;
using Zuvanta.Results;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Startup;

const int Matches = 20;
const float LongestMatch = 1200;

Log.Sink = static (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};
GameContent.Register();
var driver = new Driver();
Stage.Place(new SceneObject("player") { Components = { new AutoPlayer { Hesitation = 0.5f } } }, Stage.Persistent);
Console.WriteLine($"{"match",-8}{"live MB",8}{"process MB",12}{"objects",9}{"sounds",8}");
for (int match = 1; match <= Matches; match++)
{
    QuickMatch.Practise(level: match % 7);
    driver.WaitUntil(static () => PointView2.GetInstance() is { IsShow: false });
    if (!driver.WaitUntil(static () => PointView2.GetInstance() is { activeMode: PointView2.Mode.Main }, LongestMatch))
        throw new TimeoutException($"Match {match} doesn't end.");
    driver.Wait(5);
    Catalogue.ReleaseUnused();
    // Twice, because what a finaliser lets go of is only free afterwards.
    for (int i = 0; i < 2; i++)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
    }
    using var process = Process.GetCurrentProcess();
    Console.WriteLine($"{match,-8}{GC.GetTotalMemory(forceFullCollection: true) / 1e6,8:F1}{process.WorkingSet64 / 1e6,12:F0}"
        + $"{Count(Stage.Scene) + Count(Stage.Persistent),9}{Stage.FindAll<SoundSource>().Count(static source => source.IsPlaying),8}");
}

static int Count(SceneObject subject) => 1 + subject.Children.Sum(Count);

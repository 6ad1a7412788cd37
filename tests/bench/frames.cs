/*
 * Runs one test scene in a window and reads the processor clocks in a callback for each frame. The
 * difference between two readings is the work of one frame, kept in frames until the time limit
 * ends App.Run. Then the list is printed twice: by half seconds, and by the frames dearest to the
 * game's own thread.
 */
#:project ../scenes/Scenes.csproj
#:project measures/Measures.csproj

// What the frames of a test scene cost in a real window without a graphics card: each half second, and those with most work for the processors.
// Usage: tools/bench frames SCENE [SECONDS]

using System.Globalization;
using Zuvanta;
using Zuvanta.Bench;
using Zuvanta.Platform;
using Zuvanta.Scenes;

const int Width = 540, Height = 960, DearestShown = 12;

Log.Sink = static (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};
GameContent.Register();
if (args.Length == 0 || TestScene.Find(args[0]) is not { } scene)
{
    Console.Error.WriteLine("Which scene? tools/scenes lists them.");
    return;
}
// The invariant culture reads "2.5" alike whatever language the system is set to.
double limit = args.Length > 1 ? double.Parse(args[1], CultureInfo.InvariantCulture) : 20;
var frames = new List<(double Time, double Own, double All)>();
double own = 0, all = 0;
App.Run(scene.Name, scene.Show, window =>
{
    double ownNow = Cpu.SecondsOfThread, allNow = Cpu.Seconds;
    if (!WindowSize.Has(window, Width, Height)) return;
    // The first reading at the right size has nothing before it to be compared with, so it just
    // sets the start; all is still 0 then.
    if (all > 0) frames.Add((Stage.Time, (ownNow - own) * 1000, (allNow - all) * 1000));
    (own, all) = (ownNow, allNow);
    if (Stage.Time > limit) App.Quit();
}, Width, Height);

Console.WriteLine("milliseconds of work for a frame, by the game's own thread, and by all with loading:");
Console.WriteLine("from s  frames   most  median   all");
// Doubling, rounding down and halving gives the start of the half second: 3.74 becomes 7.48, then
// 7, then 3.5.
foreach (var part in frames.GroupBy(static frame => Math.Floor(frame.Time * 2) / 2))
{
    double[] times = [.. part.Select(static frame => frame.Own).Order()];
    Console.WriteLine($"{part.Key,6:F1}{times.Length,8}{times[^1],7:F1}{times[times.Length / 2],8:F1}{part.Average(static frame => frame.All),6:F1}");
}
Console.WriteLine("the dearest:");
foreach (var (time, work, _) in frames.OrderByDescending(static frame => frame.Own).Take(DearestShown)) Console.WriteLine($"  at {time,6:F2} s: {work:F1} ms");

#:project ../scenes/Scenes.csproj
#:project measures/Measures.csproj

// What the frames of a test scene cost in a real window without a graphics card: each half second, and the slowest of all.
// Usage: tools/bench frames SCENE [SECONDS]

using System.Globalization;
using Zuvanta;
using Zuvanta.Bench;
using Zuvanta.Platform;
using Zuvanta.Scenes;

const int Width = 540, Height = 960, SlowestShown = 12;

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
double limit = args.Length > 1 ? double.Parse(args[1], CultureInfo.InvariantCulture) : 20;
var frames = new List<(double Time, double Busy, double Cpu)>();
double cpu = 0;
App.Run(scene.Name, scene.Show, window =>
{
    double now = Cpu.Seconds;
    if (!WindowSize.Has(window, Width, Height)) return;
    if (cpu > 0) frames.Add((Stage.Time, window.Busy * 1000, (now - cpu) * 1000));
    cpu = now;
    if (Stage.Time > limit) App.Quit();
}, Width, Height);

Console.WriteLine("from s  frames  longest ms  median ms  CPU ms a frame");
foreach (var part in frames.GroupBy(static frame => Math.Floor(frame.Time * 2) / 2))
{
    double[] times = [.. part.Select(static frame => frame.Busy).Order()];
    Console.WriteLine($"{part.Key,6:F1}{times.Length,8}{times[^1],12:F1}{times[times.Length / 2],11:F1}{part.Average(static frame => frame.Cpu),16:F1}");
}
Console.WriteLine("the slowest:");
foreach (var (time, busy, work) in frames.OrderByDescending(static frame => frame.Busy).Take(SlowestShown)) Console.WriteLine($"  at {time,6:F2} s: {busy:F1} ms, CPU {work:F1} ms");

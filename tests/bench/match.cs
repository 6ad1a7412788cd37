#:project ../scenes/Scenes.csproj

// What the frames of a match cost the program itself: update, layout and issuing the drawing, for each part of the match.

using System.Runtime.InteropServices;
using SkiaSharp;
using Zuvanta;
using Zuvanta.Api;
using Zuvanta.Match;
using Zuvanta.Platform;
using Zuvanta.Results;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Startup;
using Zuvanta.Table;

const double Hesitation = 0.5, Allowed = 8;
const int SlowestShown = 8;

Log.Sink = static (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};
GameContent.Register();
Stage.Reset();
Stage.SetScreen(1080, 1920);
QuickMatch.Practise(level: 6);
GlobalStates.gameStates.seed = 1;

var frames = new List<Frame>();
double nextTap = 0;
for (int turn = 0; PointView2.GetInstance() is not { activeMode: PointView2.Mode.Main };)
{
    if (Stage.Time > nextTap && AutoPlayer.FindTarget(turn) is { } target)
    {
        Input.Feed.Tap(Stage.WorldToScreen(target.Rect.WorldPosition));
        nextTap = Stage.Time + Hesitation;
        turn++;
    }
    string part = PartOfMatch();
    using var recorder = new SKPictureRecorder();
    var canvas = recorder.BeginRecording(new SKRect(0, 0, 1080, 1920));
    double start = OwnTime.Milliseconds;
    Stage.Step(1 / 60f);
    double stepped = OwnTime.Milliseconds;
    Stage.Draw(canvas);
    frames.Add(new(part, Stage.Time, stepped - start, OwnTime.Milliseconds - stepped));
    // Leaves loading threads some of the time that they have between real frames.
    Thread.Sleep(1);
}

Console.WriteLine($"{"",-14}{"frames",8}{"median",8}{"99 %",8}{"longest",9} ms");
foreach (var part in frames.GroupBy(static frame => frame.Part))
{
    double[] times = [.. part.Select(static frame => frame.Total).Order()];
    Console.WriteLine($"{part.Key,-14}{times.Length,8}{times[times.Length / 2],8:F2}{times[times.Length * 99 / 100],8:F2}{times[^1],9:F2}");
}
var played = frames.Where(static frame => frame.Part != Frame.Loading).OrderByDescending(static frame => frame.Total).ToList();
Console.WriteLine($"{played.Count(static frame => frame.Total > Allowed)} frames took more than {Allowed} ms once the match had begun; the slowest:");
foreach (var frame in played.Take(SlowestShown))
    Console.WriteLine($"  {frame.Part,-14}at {frame.Time,6:F2} s: update and layout {frame.Update:F1} ms, drawing {frame.Drawing:F1} ms");

static string PartOfMatch()
{
    if (GameKoikoi2.GetInstance() is not { } game) return Frame.Loading;
    if (game.IsGameEnd) return "match result";
    if (KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.Wait }) return "koi-koi choice";
    if (ResultView2.GetInstance() is { IsShow: true }) return "round result";
    return game.activeMode switch
    {
        < GameKoikoi2.Mode.OyaSelect => Frame.Loading,
        GameKoikoi2.Mode.OyaSelect => "versus",
        GameKoikoi2.Mode.RoundStart => "deal",
        GameKoikoi2.Mode.YakuMatch => "announcement",
        _ => "play",
    };
}

readonly record struct Frame(string Part, double Time, double Update, double Drawing)
{
    public const string Loading = "loading";

    public double Total => Update + Drawing;
}

/// <summary>Time for which this thread was really at work, so that whatever else the machine does isn't counted.</summary>
static class OwnTime
{
    const int ThreadClock = 3;

    public static double Milliseconds
    {
        get
        {
            Span<long> time = stackalloc long[2];
            if (clock_gettime(ThreadClock, ref time[0]) != 0) throw new PlatformNotSupportedException("Linux is needed to measure this.");
            return time[0] * 1e3 + time[1] / 1e6;
        }
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, ref long secondsAndNanoseconds);
}

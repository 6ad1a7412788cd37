#:project ../scenes/Scenes.csproj
#:project measures/Measures.csproj

// What the frames of a match cost in a real window without a graphics card, for each part of the match: update, drawing,
// pictures sent to the card, and showing the frame. Usage: tools/bench match [WIDTH HEIGHT [SECONDS]]

using System.Globalization;
using Zuvanta;
using Zuvanta.Bench;
using Zuvanta.Match;
using Zuvanta.Platform;
using Zuvanta.Results;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Startup;
using Zuvanta.Table;

const double LongestAllowed = 20;
const int SlowestShown = 12;

int width = args.Length > 1 ? int.Parse(args[0]) : 540, height = args.Length > 1 ? int.Parse(args[1]) : 960;
double limit = args.Length > 2 ? double.Parse(args[2], CultureInfo.InvariantCulture) : double.MaxValue;

Log.Sink = static (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};
GameContent.Register();

var frames = new List<Frame>();
string part = Frame.Loading;
double cpu = 0;
App.Run("match", static () =>
{
    Stage.Place(new SceneObject("player") { Components = { new AutoPlayer { Hesitation = 1 } } }, Stage.Persistent);
    QuickMatch.Practise(level: 6);
    GlobalStates.gameStates.seed = 1;
}, Measure, width, height);

foreach (var group in frames.GroupBy(static frame => frame.Part).Append(frames.Where(static frame => frame.Part != Frame.Loading).GroupBy(static _ => "all but loading").Single()))
{
    if (group.Key == frames[0].Part) Console.WriteLine($"{"",-16}{"frames",7}{"a second",9}{"CPU ms",8}{"% of core",10}{"median ms",10}{"99 %",7}{"longest",8}{"over " + LongestAllowed,8}");
    double[] times = [.. group.Select(static frame => frame.Busy).Order()];
    double seconds = group.Sum(static frame => frame.Seconds), work = group.Sum(static frame => frame.Cpu);
    Console.WriteLine($"{group.Key,-16}{times.Length,7}{times.Length / seconds,9:F1}{work * 1000 / times.Length,8:F1}{100 * work / seconds,10:F0}{times[times.Length / 2],10:F1}"
        + $"{times[times.Length * 99 / 100],7:F1}{times[^1],8:F1}{times.Count(static time => time > LongestAllowed),8}");
}
Console.WriteLine("the slowest:");
foreach (var frame in frames.Where(static frame => frame.Part != Frame.Loading).OrderByDescending(static frame => frame.Busy).Take(SlowestShown))
    Console.WriteLine($"  {frame.Part,-14}at {frame.Time,6:F2} s: {frame.Busy:F1} ms");

// Called between drawing and showing a frame: what is measured runs from there to there.
void Measure(GameWindow window)
{
    double now = Cpu.Seconds;
    if (!WindowSize.Has(window, width, height)) return;
    if (cpu > 0) frames.Add(new(part, Stage.Time, window.Delta, window.Busy * 1000, now - cpu));
    (cpu, part) = (now, PartOfMatch());
    if (Stage.Time > limit || PointView2.GetInstance() is { activeMode: PointView2.Mode.Main }) App.Quit();
}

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

/// <param name="Busy">Milliseconds until the frame was on the screen, the wait for the next one not counted.</param>
/// <param name="Cpu">Seconds of all threads, drawing without a card included, and of the program that holds the screen.</param>
readonly record struct Frame(string Part, double Time, double Seconds, double Busy, double Cpu)
{
    public const string Loading = "loading";
}

#:project ../scenes/Scenes.csproj
#:project measures/Measures.csproj

// What the game holds in memory during each of many matches in a row, in a real window; a number that keeps growing is a leak.
// It goes the player's way, from the title through the house with its server, because both leave their share behind.
// Without a graphics card its pictures count too. "Own" leaves out the code of libraries, which the system shares among programs
// and takes back when it needs room: 150 MB, a third of it for drawing without a card. Usage: tools/bench memory [MATCHES]

using Zuvanta;
using Zuvanta.Bench;
using Zuvanta.Platform;
using Zuvanta.Results;
using Zuvanta.Scenes;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Shell;
using Zuvanta.Startup;

const int Width = 540, Height = 960, TimesFaster = 6;

int matches = args.Length > 0 ? int.Parse(args[0]) : 10, match = 0;
double largest = 0, largestOwn = 0;
bool isPlaying = true;

Log.Sink = static (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};
GameContent.Register();
Console.WriteLine($"{"match",-8}{"process MB",12}{"largest",9}{"own MB",8}{"largest",9}{"live MB",9}{"objects",9}{"sounds",8}");
App.Run("memory", static () =>
{
    Stage.Place(new SceneObject("player") { Components = { new AutoPlayer { Hesitation = 0.5f } } }, Stage.Persistent);
    TestScene.Find("home")!.Show();
}, Watch, Width, Height);

void Watch(GameWindow window)
{
    if (!WindowSize.Has(window, Width, Height) || match == 0 && !IsAtHome()) return;
    Stage.TimeScale = TimesFaster;
    largest = Math.Max(largest, Memory.Whole);
    largestOwn = Math.Max(largestOwn, Memory.Own);
    bool isOver = PointView2.GetInstance() is { activeMode: PointView2.Mode.Main };
    isPlaying |= !isOver;
    if (match > 0 && !(isOver && isPlaying)) return;
    isPlaying = false;
    if (match > 0)
        Console.WriteLine($"{match,-8}{Memory.Whole,12:F0}{largest,9:F0}{Memory.Own,8:F0}{largestOwn,9:F0}{GC.GetTotalMemory(forceFullCollection: true) / 1e6,9:F1}"
            + $"{Count(Stage.Scene) + Count(Stage.Persistent),9}{Stage.FindAll<SoundSource>().Count(static source => source.IsPlaying),8}");
    largest = largestOwn = 0;
    if (match++ == matches) App.Quit();
    else QuickMatch.Train(level: match % 6);
}

// The guide leaves when she has brought the player there.
static bool IsAtHome() => SceneMenuButtonsController.instance is { lastPanel: "home" } && Driver.Find("guide") == null;

static int Count(SceneObject subject) => 1 + subject.Children.Sum(Count);

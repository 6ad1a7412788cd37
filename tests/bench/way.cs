#:project ../scenes/Scenes.csproj

// The way from the wish to play to the first card that can be played, step by step, with loading that takes no time:
// what is left is what the match itself wants to show.

using Zuvanta;
using Zuvanta.Match;
using Zuvanta.Platform;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Startup;

const double Longest = 120;

Log.Sink = static (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};
GameContent.Register();
var driver = new Driver();
Stage.Place(new SceneObject("player") { Components = { new AutoPlayer { Hesitation = 0 } } }, Stage.Persistent);
QuickMatch.Practise(level: 6);
GlobalStates.gameStates.seed = 1;

string step = "";
while (!CanPlay() && Stage.Time < Longest)
{
    driver.Frame();
    // Stage time flies, while the table is made ready by the clock beside it.
    if (GameKoikoi2.GetInstance() == null) SpinWait.SpinUntil(static () => MatchHeadStart.IsSceneReady);
    string now = GameKoikoi2.GetInstance()?.activeMode.ToString() ?? "no table yet";
    if (now != step) Console.WriteLine($"{Stage.Time,6:F2} s  {step = now}");
}
Console.WriteLine(CanPlay() ? $"{Stage.Time,6:F2} s  the first card can be played" : $"No card could be played within {Longest} seconds.");

static bool CanPlay() => GameKoikoi2.GetInstance() is { activeMode: GameKoikoi2.Mode.HandSelect } && AutoPlayer.FindTarget(0) != null;

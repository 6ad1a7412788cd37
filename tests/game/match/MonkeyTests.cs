/*
 * Plays matches with random taps and key presses until the scene changes, and compares the table
 * with the engine on the way. The match number seeds both the deal and the input, so a number
 * named in a failure gives the same choices again.
 */
using System.Numerics;

namespace Zuvanta.Tests.Match;

/// <summary>Somebody who taps anywhere and presses anything.</summary>
public sealed class MonkeyTests
{
    static readonly Key[] keys = [Key.Enter, Key.Escape, Key.Left, Key.Right, Key.Up, Key.Down, Key.Backspace];

    [Fact]
    public void Nothing_a_player_does_stops_the_match()
    {
        int matches = SoakTests.CountMatches(usual: 2);
        for (int number = 0; number < matches; number++) Play(number);
    }

    static void Play(int number)
    {
        var random = new Random(number);
        var match = new TableMatch((uint)number, choose: static rules => rules.timerMode = RuleSettingKoikoi.TimerMode.Timer5);
        Assert.True(match.Driver.WaitUntil(static () => GameKoikoi2.GetInstance() != null));
        // In stage time; a match that is still in its scene after 3000 seconds counts as hanging.
        double end = Stage.Time + 3000;
        while (Stage.SceneName == "GameKoikoi")
        {
            Assert.True(Stage.Time < end, $"match {number} hangs in {GameKoikoi2.GetInstance()?.activeMode}");
            if (random.Next(3) == 0) match.Driver.Press(keys[random.Next(keys.Length)]);
            else Input.Feed.Tap(new Vector2(random.NextSingle(), random.NextSingle()) * Stage.ScreenSize);
            // The product of two fractions lies below one second and is mostly short, a quarter on
            // average, so inputs often come in quick succession.
            match.Driver.Wait(random.NextSingle() * random.NextSingle());
            if (GameKoikoi2.GetInstance() is { activeMode: GameKoikoi2.Mode.PileOpen, IsGameEnd: false } game)
                Assert.True(!TableCheck.Differences(game).Any(), $"match {number}: {string.Join("; ", TableCheck.Differences(game))}");
        }
    }
}

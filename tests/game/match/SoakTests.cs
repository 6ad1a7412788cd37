using System.Globalization;

namespace Zuvanta.Tests.Match;

/// <summary>Whole matches through the real screens, over all levels, play speeds and rules.</summary>
public sealed class SoakTests
{
    /// <summary>The environment may ask for more matches than a usual test run plays.</summary>
    const string Variable = "SOAK_MATCHES";

    [Fact]
    public void Cards_on_the_table_follow_the_engine_to_the_end_of_the_match()
    {
        int matches = CountMatches(usual: 3);
        for (int number = 0; number < matches; number++) Play(number);
    }

    public static int CountMatches(int usual) =>
        int.TryParse(Environment.GetEnvironmentVariable(Variable), NumberStyles.None, CultureInfo.InvariantCulture, out int asked) ? asked : usual;

    /// <summary>The number decides on everything that can be chosen.</summary>
    static void Play(int number)
    {
        var random = new Random(number);
        bool Flip() => random.Next(2) == 1;
        int levels = Think.charactorLevelIDs.Length;
        GlobalStates.gameConfig2.playSpeed = number % GameConfig2.PLAYSPEED_RATES.Length;
        var match = new TableMatch((uint)random.Next(), number % levels, random.Next(levels), rules =>
        {
            (rules.ippai, rules.after, rules.over7, rules.teyaku) = (Flip(), Flip(), Flip(), Flip());
            rules.roundMode = Flip() ? RuleSettingKoikoi.RoundMode.Month3 : RuleSettingKoikoi.RoundMode.Month1;
            rules.timerMode = (RuleSettingKoikoi.TimerMode)random.Next(RuleSettingKoikoi.Timer.Length);
        });
        match.PlayUntil(static () => PointView2.GetInstance() is { activeMode: PointView2.Mode.Main });
        Assert.True(match.Game.IsGameEnd);
        Assert.True(GlobalStates.think.m_bw.GetGameState() == GameState.GameOver);
    }
}

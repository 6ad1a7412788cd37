/*
 * Plays Koikoi matches under a turn timer and lets turns run out, to see what the game does in the
 * player's place. TableMatch sets the rule and brings a match to the wanted point, then its Driver
 * lets stage time pass without taps. The last theory starts no match: it sets the counter of
 * timeouts and reads GetTimerSec directly.
 */
namespace Zuvanta.Tests.Match;

public sealed class TimeLimitTests
{
    [Fact]
    public void Whoever_lets_the_time_run_out_plays_the_first_card_and_has_less_time_next_turn()
    {
        var match = new TableMatch(seed: 5, choose: static rules => rules.timerMode = RuleSettingKoikoi.TimerMode.Timer20);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        int first = match.Game.tefudaParents[0][0].CardID;

        // The limit is 20 seconds: the choice must still be open after 19 and be over within 2
        // more.
        Assert.False(match.Driver.WaitUntil(() => match.Game.activeMode != GameKoikoi2.Mode.HandSelect, 19));
        Assert.True(match.Driver.WaitUntil(() => match.Game.activeMode != GameKoikoi2.Mode.HandSelect, 2));
        Assert.True(match.Driver.WaitUntil(() => match.Game.activeMode == GameKoikoi2.Mode.PileOpen));
        Assert.False(Rule.FindCard(GlobalStates.think.m_bw.GetHand(0), first));
        Assert.Equal(15, GameKoikoi2.GetTimerSec(0));
    }

    [Theory]
    [InlineData(3u)]
    [InlineData(8u)]
    public void A_match_that_the_player_has_left_plays_itself_to_the_end(uint seed)
    {
        var match = new TableMatch(seed, choose: static rules => rules.timerMode = RuleSettingKoikoi.TimerMode.Timer5);
        // Waits with the Driver, because PlayUntil would tap for the player and fail at the first
        // timeout.
        bool isComplete = match.Driver.WaitUntil(() =>
        {
            if (GameKoikoi2.GetInstance() is { activeMode: GameKoikoi2.Mode.PileOpen } game) Assert.Empty(TableCheck.Differences(game));
            return PointView2.GetInstance() is { activeMode: PointView2.Mode.Main };
        }, 3000);
        Assert.True(isComplete);
        Assert.True(GlobalStates.gameStates.gameTimeoutCount[0] > 0);
    }

    /// <summary>
    /// A timeout costs five seconds, down to a floor of five: 20 - 5 = 15, 10 - 5 = 5, and two
    /// timeouts at 10 still give 5, not 0.
    /// </summary>
    [Theory]
    [InlineData(RuleSettingKoikoi.TimerMode.Timer20, 1, 15)]
    [InlineData(RuleSettingKoikoi.TimerMode.Timer10, 1, 5)]
    [InlineData(RuleSettingKoikoi.TimerMode.Timer10, 2, 5)]
    public void A_turn_never_gets_less_than_five_seconds(RuleSettingKoikoi.TimerMode mode, int timeouts, int expected)
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        GlobalStates.gameStates.GetRuleSettingKoikoi().timerMode = mode;
        GlobalStates.gameStates.gameTimeoutCount[0] = timeouts;
        Assert.Equal(expected, GameKoikoi2.GetTimerSec(0));
    }
}

/*
 * Checks the raid damage computed from the own points, the result, the koi-koi calls and the
 * event's terms. The constructor gives both players ten points, and each row then sets the event
 * and calculates without a match on the stage. The states are global, so Dispose resets them after
 * each row.
 */
namespace Zuvanta.Tests.Match;

public sealed class RaidDamageTests : IDisposable
{
    public RaidDamageTests()
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        // Ten points for each player.
        GlobalStates.gameStates.GetRuleSettingKoikoi().roundMode = RuleSettingKoikoi.RoundMode.Competition;
        GlobalStates.gameStates.GetRuleSettingKoikoi().startMon = [10, 10];
        GlobalStates.think.Init(Think.RuleType.Koikoi, 1);
    }

    public void Dispose()
    {
        GlobalStates.networkDataSetting.Clear();
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
    }

    /// <summary>
    /// A loss without calls shows the difference between events: 7 gives the bare ten points, 12
    /// gives four more. Event 8 gives 0 even for a win with three calls.
    /// </summary>
    [Theory]
    [InlineData("7", false, 0, 0, 10)]
    [InlineData("7", true, 0, 0, 15)]
    [InlineData("7", true, 3, 1.1f, 36)]
    [InlineData("12", false, 0, 0, 14)]
    [InlineData("12", true, 0, 0.5f, 16)]
    [InlineData("12", true, 3, 1.1f, 43)]
    [InlineData("8", true, 3, 1.1f, 0)]
    public void Each_event_counts_its_way(string raid, bool isWin, int calls, float factor, int expected)
    {
        var terms = GlobalStates.networkDataSetting;
        (terms.raid_damega_value, terms.raid_win_bonus_value, terms.raid_koikoi_bonus_value) = (factor, 1.2f, 2);
        (terms.raid_add_koikoi_cnt_bonus, terms.raid_add_last_bonus) = (4, 4);
        GlobalStates.gameStates.raid_event_id = raid;
        GlobalStates.gameStates.koikoiTotalCount[0] = calls;
        Assert.Equal(expected, GameKoikoi2.RaidCalcDamagePoint(isWin, isGiveUp: false));
    }
}

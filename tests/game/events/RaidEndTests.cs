/*
 * Tests the view after a raid match, which shows how the match's points become calming and how far
 * the water falls. The constructor adds the view to the table and plays the match out; Show then
 * sets the bonuses and opens the view with what is left of each great one. The tests wait for the
 * view's modes, and its closing is noted in calls.
 */
using HitPoints = Zuvanta.Online.NetworkGame.RaidBattleEndData.HitPoints;

namespace Zuvanta.Tests;

/// <summary>What follows a match for a great one.</summary>
public sealed class RaidEndTests : ResultStage
{
    readonly RaidGameEnd view;

    public RaidEndTests()
    {
        table.Children.Add(RaidEndTemplate.Build007());
        view = Stage.Find<RaidGameEnd>()!;
        driver.Frame();
        StagedMatch.PlayOut(0);
    }

    static RaidEventGameDamageBar Bar => Stage.Find<RaidEventGameDamageBar>()!;

    /// <summary>With 37 points of calming; what the first had left before it follows from all that was done.</summary>
    [Theory]
    [InlineData(75, 38)]
    [InlineData(8, 0, 71)]
    [InlineData(37, 0, 100)]
    public void The_water_begins_where_it_was_and_ends_where_the_server_says(int before, params int[] left)
    {
        // The start is worked back from 37 points. With 38 left it is 38 + 37 = 75. With 0 and
        // then 71, the second lost 29, so the first had 37 - 29 = 8. With 0 and then 100, the
        // first took all 37.
        Show([.. left]);
        // Waits until the bar holds this match's numbers, with 100 at most and no longer 500.
        Assert.True(driver.WaitUntil(static () => Bar.MaxValue == 100 && Bar.NowValue != 500));
        Assert.Equal(before, Bar.NowValue);
        Assert.True(driver.WaitUntil(() => view.activeMode == RaidGameEnd.Mode.Main));
        Assert.Equal((left[^1], 100), (Bar.NowValue, Bar.MaxValue));
        // 6 × 1.5 × 2 × 1.6 × 1.2 is 34.56, and 2 more make 36.56, which is shown as 37.
        Assert.Equal(["6", "×1.5", "×2", "×1.6", "×1.2", "+2", "37"], Stage.FindAll<RaidEventGameAttackValueObj>().Select(static line => line.valueText.Text));
    }

    /// <summary>
    /// More than half is high, from half down to a fifth is middle, and less than a fifth is low;
    /// 50 and 20 both belong to the middle.
    /// </summary>
    [Theory]
    [InlineData(51, "high")]
    [InlineData(50, "middle")]
    [InlineData(20, "middle")]
    [InlineData(19, "low")]
    public void Water_at_rest_has_the_colour_of_what_is_left(int left, string colour)
    {
        Show([38]);
        Bar.Pipe.Show(left, 100);
        Assert.Equal("ui/rain-" + colour, Bar.Pipe.Water.Address);
    }

    [Fact]
    public void A_tap_shortens_a_long_row_of_them()
    {
        // Twenty are calmed and the last has 50 left, so the count must say 20 and not 21.
        Show([.. Enumerable.Repeat(0, 20), 50]);
        Assert.True(driver.WaitUntil(() => view.activeMode == RaidGameEnd.Mode.Attack));
        double start = Stage.Time;
        Input.Feed.Tap(new(100, 300));
        Assert.True(driver.WaitUntil(static () => IsVisible("count")));
        Assert.InRange(Stage.Time - start, 0, 0.5);
        Assert.Equal("20<size=45%>人</size>", TextOf("countText"));
    }

    [Fact]
    public void Without_a_word_from_the_server_there_is_a_way_back_all_the_same()
    {
        // An empty list stands for no word from the server; the view must still reach its main
        // mode within the limit of 3.
        Show([]);
        Assert.True(driver.WaitUntil(() => view.activeMode == RaidGameEnd.Mode.Main, 3));
        driver.Wait(0.3f);
        driver.Tap("RaidEvent_GameEnd_Return");
        Assert.Equal(RaidGameEnd.Mode.None, view.activeMode);
    }

    [Fact]
    public void It_can_be_closed_at_any_time()
    {
        Show([38]);
        driver.Wait(2);
        // Hidden twice on purpose: the second call must not report the closing again.
        view.Hide();
        view.Hide();
        Assert.True(driver.WaitUntil(() => calls.Count > 0, 2));
        // Leaves time for a late step of the show, which would otherwise reopen the view or call
        // back once more.
        driver.Wait(3);
        Assert.Equal(["closed"], calls);
        Assert.Equal((RaidGameEnd.Mode.None, false), (view.activeMode, IsVisible("RaidGameEnd/view")));
    }

    /// <summary>
    /// Opens the view with one great one for each number, which is its remaining hit points out of
    /// 100.
    /// </summary>
    void Show(int[] left)
    {
        var terms = GlobalStates.networkDataSetting;
        (terms.raid_damega_value, terms.raid_support_damage_value) = (1.6f, 1.2f);
        GlobalStates.gameStates.koikoiTotalCount[0] = 2;
        view.Show(true, false, [.. left.Select(static hp => new HitPoints { remain_hp = hp, max_hp = 100 })], () => calls.Add("closed"));
    }
}

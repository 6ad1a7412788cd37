/*
 * Opens the panel of dojo rewards with a table made up for the case and looks at its rows, its
 * position and its way out. Replies has to hold the table before the panel starts, since the panel
 * asks for it on its way to MODE_MAIN. The second test answers with an error instead and leaves
 * through the message box.
 */
namespace Zuvanta.Tests;

/// <summary>What each dan brings, from whatever table the server sends.</summary>
public sealed class DanRewardTests : ServerStage
{
    /// <summary>
    /// Numbers count from 0, so own 3 is the row "4段" with three rows covered, in whatever order
    /// the table comes. The highest row also stands for what lies above it: own 12 finds "10段\n以降",
    /// with nine covered.
    /// </summary>
    [Theory]
    [InlineData("0 1 2 3 4 5 6 7 8 9", 3, "4段", 3)]
    [InlineData("0 1 2 3 4 5 6 7 8 9", 12, "10段\n以降", 9)]
    [InlineData("9 8 7 6 5 4 3 2 1 0", 3, "4段", 3)]
    [InlineData("0", 5, "1段\n以降", 0)]
    public void The_players_own_dan_is_in_sight_and_those_below_are_covered(string dans, int own, string shown, int covered)
    {
        SignIn();
        Replies["battle/dojo_battle_reward"] = $$"""{"rewards":[{{string.Join(",", dans.Split(' ').Select(static dan => $$"""{"no":{{dan}},"items":[{"item_name":"金泥","quantity":1},{"item_name":"宝玉","quantity":1500}]}"""))}}]}""";
        var panel = CommonPanelRewardList.start(CommonPanelRewardList.Type.dojo, own);
        Assert.True(driver.WaitUntil(() => panel.m_mode == ControllerBase.MODE_MAIN));
        driver.Wait(0.5f);
        var rows = Driver.Find("scrollArea")!.Get<ScrollView>()!.Content.Children;
        Assert.Equal(covered, rows.Count(static row => row.Find("gotCover")!.ActiveSelf));
        var row = rows.Single(row => row.Find<Label>("headTMP")!.Text == shown);
        // A quantity of 1 is left unsaid, while 1,500 is written out with its separator.
        Assert.Equal("金泥\n宝玉 ×1,500\n", row.Find<Label>("rewardTMP")!.Text);
        // The list has to scroll by itself until the own row can be touched. Nothing in the test
        // moves it.
        Assert.True(Driver.IsReachable(row.Find("paper")!));

        GoBack();
        Assert.True(driver.WaitUntil(panel.isDone));
    }

    [Fact]
    public void Whoever_gives_up_waiting_for_them_is_back_where_she_was()
    {
        SignIn();
        Replies["battle/dojo_battle_reward"] = """{"err":3}""";
        var panel = CommonPanelRewardList.start(CommonPanelRewardList.Type.dojo, 0);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // Answer 0 gives up, and the panel has to report that it is done although it never got a
        // table.
        Answer(0);
        Assert.True(driver.WaitUntil(panel.isDone));
    }
}

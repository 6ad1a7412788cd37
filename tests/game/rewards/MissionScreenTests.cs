/*
 * Tries the mission panel with goals prepared on the server's side: for one girl, for several
 * tabs, and with rewards or pictures that don't come as expected. Change alters the player's data
 * behind the screen's back, and the tests then open the panel and wait for the count or the
 * buttons to follow. The theories at the end need no panel and call the static helpers of Item
 * directly. Names from server:: belong to the assembly with that alias, while Item is the game's
 * own.
 */
extern alias server;

using server::Zuvanta.Server.Players;
using static server::Zuvanta.Rewards.MissionManager;
using Item = Zuvanta.Rewards.MissionController.Category.Item;

namespace Zuvanta.Tests;

public sealed class MissionScreenTests : RewardStage
{
    static int Count => OutGameAPIDataManager.instance!.userDataFromServer!.user_data.mission_item_cnt;

    [Fact]
    public void One_girls_goals_are_reached_from_her_room_and_lead_back()
    {
        Change(static (work, player) => Deeds.Add(work, player, VariableID.Matches, 5));
        SceneMenuButtonsController.instance!.ChangePanel("sorrin");
        driver.Wait(1);
        Assert.True(Arrival.PassTo(driver, "Sorrin_Button_Mission"));
        Tap("Sorrin_Button_Mission");
        Await(static () => Stage.Find<MissionController>() is { m_mode: ControllerBase.MODE_MAIN });
        // The title is written downwards, one character to a line, and names the girl whose room
        // it was opened from.
        Assert.Equal("ね\nね\nの\n目\n標", Driver.Find("main_panel_titleTMP/text")!.Get<Label>()!.Text);
        Await(static () => Count == 3);
        Tap("main_button_receiveall");
        Tap("main_button_close");
        // The press takes one of the three counted rewards. The button goes although two are still
        // counted, so both are waited for.
        Await(static () => Count == 2 && Driver.Find("main_button_receiveall") is not { IsActive: true });
        Tap("main_button_return");
        Await(static () => SceneMenuButtonsController.instance is { lastPanel: "sorrin" });
        // From home she isn't asked about one girl any more.
        Open<MissionController>("mission");
        Assert.Equal("目\n標", Driver.Find("main_panel_titleTMP/text")!.Get<Label>()!.Text);
    }

    [Fact]
    public void A_girls_tab_stays_when_the_last_reward_on_it_is_taken()
    {
        Change(static (work, player) =>
        {
            Deeds.Add(work, player, VariableID.Matches, 200);
            // Goals for the girl's level are marked as taken one after another until none is
            // listed. The loop ends because a goal that was taken is no longer listed.
            var goals = new Goals(work, player);
            while (goals.List("001").FirstOrDefault(static goal => goal.Goal.Counter == (int)VariableID.GirlsLevel) is { } level) player.Get<Trophies>().taken[level.Id] = 0;
        });
        (MissionController.backToPanel, MissionController.info.char_id) = ("sorrin", "001");
        SceneMenuButtonsController.instance!.ChangePanelToMissionWithCategory("normal");
        Tap("main_button_receiveall");
        Tap("main_button_close");
        Await(static () => Driver.Find("text_onpresent") is { IsActive: true });
        // The button of the tab being shown can't be pressed. That it still can't means the panel
        // hasn't moved to another tab.
        Assert.False(Driver.Find("category_tab_normal")!.Get<Button>()!.Interactable);
    }

    [Fact]
    public void A_reward_that_somebody_else_has_taken_brings_no_second_one()
    {
        Change(static (work, player) => Deeds.Add(work, player, VariableID.Matches));
        Open<MissionController>("mission");
        // The rewards are taken after the panel has opened, so it still offers what is already
        // gone. ToArray fixes the list first, since taking a goal changes what is listed.
        Change(static (work, player) =>
        {
            var goals = new Goals(work, player);
            foreach (var milestone in goals.List(OutGameAPIDataManager.AllGirls).ToArray()) goals.Take(milestone);
        });
        Tap("main_button_receiveall");
        Await(static () => Stage.FindAll<MsgBox3>() is [.., { IsShow: true } box] && box.text.Text == "受け取りに失敗しました。");
        Tap("button0");
        // After the refusal the count has to follow the server, or the screen would go on
        // promising rewards.
        Await(static () => Count == 0);
    }

    [Fact]
    public void Who_leaves_before_all_pictures_have_come_finds_them_at_the_next_visit()
    {
        const string stamp = "object_stamp/stamp_1";
        // Pictures kept from earlier would appear at once, and then there would be no loading to
        // interrupt.
        Catalogue.ReleaseUnused();
        // Nothing is slow until the first stamp exists. From then on its pictures take 60, so the
        // panel can be left while they are still on their way.
        Catalogue.Slowness = static _ => Driver.Find(stamp) != null ? 60 : 0;
        var screen = Open<MissionController>("mission");
        screen.changeCategory("supporter");
        Await(static () => Driver.Find(stamp) != null);
        SceneMenuButtonsController.instance!.ChangePanel("home");
        Await(() => !screen.Object.IsActive);
        Catalogue.Slowness = null;
        Open<MissionController>("mission").changeCategory("supporter");
        driver.Wait(1);
        // The children are the stamp's pictures, so an empty stamp would mean that the broken-off
        // loading was never made up for.
        Assert.NotEmpty(Driver.Find(stamp)!.Children);
    }

    [Fact]
    public void A_tab_that_isnt_there_changes_nothing()
    {
        var screen = Open<MissionController>("mission");
        // The names include a bare number and one that differs from a real tab by a single letter.
        foreach (string tab in new[] { "none", "log", "3", "beginners" })
        {
            screen.changeCategory(tab);
            Assert.False(Driver.Find("category_tab_daily")!.Get<Button>()!.Interactable, tab);
        }
        // A real name still works afterwards, which shows that the check in the loop could have
        // failed.
        screen.changeCategory("beginner");
        Assert.True(Driver.Find("category_tab_daily")!.Get<Button>()!.Interactable);
    }

    /// <summary>
    /// Comparison 2 adds its values: 10 + 5 = 15. For 6, the values 3 and 5 give 3, but 5 and 3,
    /// with the first above the second, give 0, as they do for 7.
    /// </summary>
    [Theory]
    [InlineData(2, 10, 5, 15)]
    [InlineData(6, 3, 5, 3)]
    [InlineData(6, 5, 3, 0)]
    [InlineData(7, 5, 3, 0)]
    public void How_much_there_is_to_do(int comparison, int first, int second, int all) =>
        Assert.Equal(all, Item.getClearInfo(new() { comparison = comparison, standard_value1 = first, standard_value2 = second }).max);

    /// <summary>
    /// Only the largest unit is told, rounded down: 25 hours are one day, and 23 hours 59 minutes
    /// are 23 hours. A time already past counts as 0 minutes.
    /// </summary>
    [Theory]
    [InlineData(25 * 60, "あと1日")]
    [InlineData(23 * 60 + 59, "あと23時間")]
    [InlineData(59, "あと59分")]
    [InlineData(-5, "あと0分")]
    public void How_much_time_is_left(int minutes, string text) =>
        Assert.Equal(text, Item.getRemainingString(DateTimeOffset.UnixEpoch.AddDays(1).AddMinutes(minutes).ToUnixTimeMilliseconds(), DateTimeOffset.UnixEpoch.AddDays(1)));
}

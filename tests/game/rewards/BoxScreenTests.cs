/*
 * Plays through the present box and its log, with the server's side of the player's data prepared
 * by Change. Each test first puts parcels into the box, then opens the panel and taps as a player
 * would, waiting with Await until the screen or the user data shows the outcome. List, Rows and
 * Texts read the list as it stands at that moment, so a value needed after a tap has to be kept
 * beforehand.
 */
extern alias server;

using server::Zuvanta.Server.Players;
using static server::Zuvanta.Rewards.MissionManager;

namespace Zuvanta.Tests;

public sealed class BoxScreenTests : RewardStage
{
    /// <summary>
    /// Takes the last controller found, so there has to be at least one on the stage.
    /// </summary>
    static SceneObject List => Stage.FindAll<PresentBoxController>()[^1].front.List;

    static SceneObject[] Rows => [.. List.Get<ScrollView>()!.Content.Children];

    /// <summary>
    /// Rows are sorted by their height on the screen, the topmost first, so the order of the
    /// children doesn't matter. Hidden rows are left out.
    /// </summary>
    static string[] Texts => [.. Rows.Where(static row => row.ActiveSelf).OrderByDescending(static row => row.Rect.Position.Y).Select(static row => row.Find<Label>("text_item")!.Text)];

    [Fact]
    public void A_long_list_builds_only_what_is_seen_and_keeps_its_place()
    {
        const int count = 300;
        // The end of time is the largest long divided by 10,000,000, so that it can still be
        // turned from seconds into ticks without overflow.
        Change(static (work, player) => player.Get<Box>().waiting.AddRange(Enumerable.Range(1, count).Select(static i => new Box.Parcel { id = $"{i}", item = "20020001", count = i, text = $"{i}", until = long.MaxValue / 10_000_000 })));
        Open<PresentBoxController>("presentbox");
        // The parcel that was added last stands first.
        Assert.Equal("300", Texts[0]);
        var list = List.Get<ScrollView>()!;
        // Both ends are tried before the middle. The list then stays at 0.5, where there are rows
        // above and below the one that is taken.
        foreach (float position in new[] { 0f, 1, 0.5f })
        {
            list.VerticalPosition = position;
            driver.Wait(0.5f);
            Assert.InRange(Rows.Length, 5, 8);
        }

        string[] seen = Texts;
        driver.Tap(Rows.First(row => row.Find<Label>("text_item")!.Text == seen[2]).Find("presentbox_button_receive")!);
        Tap("main_button_close");
        Await(() => Texts.Length > 0 && !Texts.Contains(seen[2]));
        // The two rows above the taken one keep their places and the fourth moves up to third. A
        // list that jumped back to its top would show other numbers here.
        Assert.Equal([.. seen[..2], seen[3]], Texts[..3]);
    }

    [Fact]
    public void A_new_girl_introduces_herself_before_the_list_names_her()
    {
        Change(static (work, player) => Box.Put(work, player, new("10070012", 1), "girl"));
        Open<PresentBoxController>("presentbox");
        Tap("main_button_receiveall");
        Await(static () => Stage.Find<GachaCutInEffect>() is { m_mode: ControllerBase.MODE_MAIN });
        Tap("main_button_close");
        // No frame passes between the tap and this check, so the effect has to be gone as soon as
        // the tap is handled.
        Assert.Null(Stage.Find<GachaCutInEffect>());
        Await(static () => OutGameAPIDataManager.instance!.userDataFromServer!.user_data.variation.Any(static outfit => outfit.variation_id == "10070012"));
    }

    [Fact]
    public void What_has_been_taken_moves_to_the_log_and_the_way_leads_back()
    {
        Change(static (work, player) =>
        {
            Box.Put(work, player, new("20020001", 100), "coins");
            Box.Put(work, player, new("10016", 1), "title");
        });
        Open<PresentBoxController>("presentbox");
        // The house gives something too, on some days more than once.
        string[] presents = Texts;
        // The title was put in after the coins, so it comes first. Only these two are compared, as
        // the rest depends on the day.
        Assert.Equal(["title", "coins"], presents[..2]);
        int coins = OutGameAPIDataManager.instance!.userDataFromServer!.user_data.savedata.coin;
        Tap("main_button_receiveall");
        Tap("main_button_close");
        Await(static () => Driver.Find("text_onpresent") is { IsActive: true });
        Assert.Equal(coins + 100, OutGameAPIDataManager.instance.userDataFromServer.user_data.savedata.coin);
        Assert.Equal(0, OutGameAPIDataManager.instance.userDataFromServer.user_data.box_item_cnt);
        Tap("main_button_log");
        Await(static () => Stage.Find<PresentBoxLogController>() is { m_mode: ControllerBase.MODE_MAIN });
        // What has been taken last comes first.
        Assert.Equal(presents.Reverse(), Texts);
        Tap("main_button_return");
        Await(static () => Stage.Find<PresentBoxController>() is { m_mode: ControllerBase.MODE_MAIN });
        Tap("main_button_return");
        Await(static () => SceneMenuButtonsController.instance is { lastPanel: "home" });
    }

    /// <summary>
    /// Both kinds of reward are prepared in either case: the parcel fills the present box, and the
    /// played match reaches a goal for the mission panel.
    /// </summary>
    [Theory]
    [InlineData("presentbox")]
    [InlineData("mission")]
    public void After_taking_all_the_player_can_go_on_at_once(string panel)
    {
        Change(static (work, player) =>
        {
            Box.Put(work, player, new("20020001", 100), "coins");
            Deeds.Add(work, player, VariableID.Matches);
        });
        if (panel == "mission") Open<MissionController>(panel);
        else Open<PresentBoxController>(panel);
        Tap("main_button_receiveall");
        Tap("main_button_close");
        Await(static () => Driver.Find("main_button_receiveall") is not { IsActive: true });
        driver.Wait(0.1f);
        driver.Tap("bar_gacha");
        // There is no waiting after the tap, so a cover still lying over the bar would make this
        // fail.
        Assert.Equal("gacha", SceneMenuButtonsController.instance!.lastPanel);
    }
}

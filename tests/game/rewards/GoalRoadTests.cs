/*
 * Follows a new player through three ranked matches to the mission panel and has her take what she
 * has earned. The matches are played on screen rather than written into the data, so the counts
 * come from the server's own reckoning. The number announced on the home screen is kept and
 * compared with the count on the mission panel, and after a round through the tabs nothing may be
 * left to take.
 */
namespace Zuvanta.Tests;

/// <summary>The first evening: ranked matches reach goals, and the goals bring something.</summary>
public sealed class GoalRoadTests : OnlineStage
{
    /// <summary>
    /// Goes through the manager on each use, so a count read after an answer comes from the data
    /// held then.
    /// </summary>
    static UserDataJSONFormatChild Player => OutGameAPIDataManager.instance!.userDataFromServer!.user_data;

    [Fact]
    public void After_three_ranked_matches_a_new_player_is_told_of_rewards_and_takes_them()
    {
        StartGame();
        for (int match = 0; match < 3; match++)
        {
            Tap("tamsuBattleButton");
            PlayUntil(static () => IsAtResult);
            LeaveResult();
            Await(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
            driver.Wait(0.5f);
            // Pages that open by themselves between two matches are passed, or they would lie over
            // the button for the next one.
            Assert.True(Arrival.PassTo(driver, "tamsuBattleButton"));
        }

        Tap("bar_home");
        Await(static () => Driver.Find("home_button_mission") is { IsActive: true });
        driver.Wait(1);
        Assert.True(Arrival.PassTo(driver, "home_button_mission_round"));
        int told = Player.mission_item_cnt;
        Assert.True(told >= 3, $"{told}");
        Assert.Equal($"{told}", Driver.Find("home_button_mission_round/badge/text")!.Get<Label>()!.Text);

        int gems = Player.savedata.free_gem;
        Tap("home_button_mission_round");
        Await(static () => Stage.Find<MissionController>() is { m_mode: ControllerBase.MODE_MAIN });
        driver.Wait(1);
        Assert.True(Arrival.PassTo(driver, "main_button_return"));
        // Merely opening the panel mustn't change the number that was announced.
        Assert.Equal(told, Player.mission_item_cnt);
        foreach (string tab in new[] { "daily", "beginner", "normal", "limitedtime" })
        {
            // The tab already shown can't be pressed, so it is left alone and its rewards are
            // taken directly. A tab that isn't there is passed over too.
            if (Driver.Find("category_tab_" + tab) is { IsActive: true } strip && strip.Get<Button>()!.Interactable) Tap("category_tab_" + tab);
            if (Driver.Find("main_button_receiveall") is not { IsActive: true }) continue;
            Tap("main_button_receiveall");
            Tap("main_button_close");
            // The button goes away once nothing on the tab is left, and only then is the next tab
            // tried.
            Await(static () => Driver.Find("main_button_receiveall") is not { IsActive: true });
        }
        Assert.Equal(0, Player.mission_item_cnt);
        // How many gems there are depends on the goals reached, so only an increase is asked for.
        Assert.True(Player.savedata.free_gem > gems);
    }
}

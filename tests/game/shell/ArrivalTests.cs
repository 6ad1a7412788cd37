/*
 * Plays two visits to the house against replies written by hand, and checks that the pages of
 * announcements come both times but the season's story just once. Come does the same sign-in and
 * loading for both visits, so the replies have to be set before it is called. Between the visits
 * the test marks the story as read, as its reader would, and looks for the report to the server.
 */
namespace Zuvanta.Tests;

/// <summary>What a day's first visit begins with.</summary>
public sealed class ArrivalTests : ServerStage
{
    [Fact]
    public void After_the_bonus_come_announcements_and_the_story_of_the_season_once()
    {
        const string data = """
            "user_data":{"profile":{"main_character":"10010011"},"login_bonus_info":[{"step":-1}],
             "appeal":["Home/banner_festival","Home/banner_evening"],"home_bg_tbl":[{"home_bg_id":"60010005","event_story":"61300101"}]}
            """;
        Replies["users/authorize"] = $$$"""{"user_id":"koharu","csrf_token":"t1",{{{data}}}}""";
        Replies["users"] = $$$"""{"csrf_token":"t2",{{{data}}}}""";
        Come();
        Assert.True(driver.WaitUntil(static () => IsVisible("pictures")));
        driver.Wait(0.5f);
        Assert.False(IsVisible("close"));
        driver.Tap("next");
        driver.Wait(0.5f);
        driver.Tap("close");
        Assert.True(driver.WaitUntil(static () => StoryMenuController.info.active));
        Assert.Equal(("61300101", "home"), (StoryMenuController.info.story_id, StoryMenuController.info.panelName));

        Assert.True(driver.WaitUntil(static () => Stage.Find<StoryScriptManager>() != null));

        // It was read to its end, and leads back home.
        StoryMenuController.info.clear = true;
        // Loading the house with clear set is what ends the story: it resets info.active and posts
        // story/clear.
        Stage.LoadScene(OutGameAPIDataManager.outGameSceneName);
        Assert.True(driver.WaitUntil(static () => IsVisible("homeParts")));
        Assert.False(StoryMenuController.info.active);
        Assert.Contains("POST story/clear", Asked);
        // The text holds "-1" just once, as the step of the bonus, so the second sign-in differs
        // from the first in that number alone.
        Replies["users/authorize"] = ((string)Replies["users/authorize"]).Replace("-1", "-2");
        Come();
        Assert.True(driver.WaitUntil(static () => IsVisible("pictures")));
        driver.Wait(0.5f);
        driver.Tap("next");
        driver.Wait(0.5f);
        driver.Tap("close");
        Assert.True(driver.WaitUntil(static () => IsVisible("homeParts")));
        Assert.False(StoryMenuController.info.active);
    }

    /// <summary>
    /// Resets the flag of the bonus first, so that a second call in the same test is greeted like a
    /// new visit.
    /// </summary>
    void Come()
    {
        client.ResetLoginBonusFlag();
        client.AuthorizeUser("koharu", "id", "Android", null);
        Assert.True(driver.WaitUntil(static () => client.authorizationComplete));
        Stage.LoadScene(OutGameAPIDataManager.outGameSceneName);
    }
}

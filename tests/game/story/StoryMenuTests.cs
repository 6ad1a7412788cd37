/*
 * Follows the player from the story list into a story and back, against a server whose answers are
 * set in Replies and whose requests are gathered in Asked. Open signs in, loads the menu scene and
 * moves to the story panel, with a list built by List. Answers have to be in place before the step
 * that asks for them. The tests then check the list, the badges, the reward and what the server
 * was told.
 */
namespace Zuvanta.Tests.Story;

/// <summary>From the list into a story and back.</summary>
public sealed class StoryMenuTests : ServerStage
{
    const string Item = """{"item_id":"20030001","item_name":"宝玉","item_type":"003","quantity":10}""";

    static SceneMenuButtonsController Navigator => SceneMenuButtonsController.instance!;

    [Fact]
    public void A_story_is_read_told_to_the_server_and_paid()
    {
        Open("null");
        Assert.Equal("第一話　四十九枚め", TextOf("storymanu_episodename"));
        Assert.Equal("第一話を読むと開きます", TextOf("disabled_cover/text"));
        // Opening the list was enough to make its story count as seen.
        Assert.False(StoryMenuController.Viewed.isHomeNew());

        driver.Tap("Storymenu_item_01");
        // Both answers are set before the story is read, because its end reports it and the list
        // is then fetched again. The new list carries a date, which marks the story as read.
        Replies["story/clear"] = $$"""{"err":0,"remain_free_gem":60,"recive_item":{{Item}}}""";
        Replies["story/info"] = List("\"2026-01-02T03:04:05\"");
        var reader = new StoryReader();
        // The reader taps through the whole story, and it is over when Act returns false.
        Assert.True(driver.WaitUntil(() => !reader.Act(), 1200));
        Assert.True(driver.WaitUntil(static () => Stage.FindAll<SmallWindowReceiveItemController>() is [{ m_mode: 0 }]));
        Assert.Equal("story", Navigator.lastPanel);
        // Exactly one report may be sent, since each would be paid.
        Assert.Single(Asked, "POST story/clear");
        Assert.Equal(60, client.userDataFromServer!.user_data.savedata.free_gem);
        Assert.Contains("宝玉", TextOf("text_receiveitem"));
        // While the window with the reward is open, the list behind it is not in mode 0, the mode
        // that Open takes for ready.
        Assert.False(Stage.FindAll<StoryMenuController>()[0].m_mode == 0);
    }

    [Fact]
    public void Leaving_a_story_early_tells_the_server_nothing()
    {
        Open("null");
        driver.Tap("Storymenu_item_01");
        Assert.True(driver.WaitUntil(static () => GameStory.GetInstance() is { activeMode: GameStory.Mode.Main }));
        driver.Tap("menuButton");
        driver.Wait(0.3f);
        driver.Tap(StoryMenuSelect.EndButton);
        // The list has to be back and ready before the requests are checked, so that a late report
        // would be noticed.
        Assert.True(driver.WaitUntil(static () => Stage.FindAll<StoryMenuController>() is [{ m_mode: 0 }]));
        Assert.False(StoryMenuController.info.active);
        Assert.DoesNotContain("POST story/clear", Asked);
    }

    [Fact]
    public void A_story_that_has_been_in_sight_is_no_longer_new_after_a_look_at_the_girls()
    {
        // Two stories of category 2 are added, both open and never seen, so the badge starts out
        // lit.
        Open("null", """
            "61200501":{"story_id":"61200501","category":2,"icon_id":"10050011","status":1},
            "61200601":{"story_id":"61200601","category":2,"icon_id":"10060011","status":1}
            """);
        Assert.NotNull(Driver.Find("main_iconDecoration_new"));
        driver.Tap("Storymenu_tab_Sorrin");
        Assert.True(driver.WaitUntil(static () => Stage.FindAll<StoryMenuWindowSelect>() is [{ m_mode: 0 }]));
        driver.Tap("banner");
        Assert.True(driver.WaitUntil(static () => Stage.FindAll<StoryMenuWindowSelect>().Length == 0));
        // Choosing a girl does not put out the badge yet. It goes with the return to the main tab
        // below.
        Assert.NotNull(Driver.Find("main_iconDecoration_new"));
        driver.Tap("Storymenu_tab_Main");
        driver.Wait(0.5f);
        Assert.Null(Driver.Find("main_iconDecoration_new"));
    }

    /// <summary>Opens the list, in which the first story may have been read and the second is locked.</summary>
    /// <param name="girls">Their own stories.</param>
    void Open(string readAt, string girls = "")
    {
        // The info is static, so a story left active by an earlier test has to be stopped before
        // the menu loads.
        StoryMenuController.info.stop();
        SignIn();
        Replies["story/info"] = List(readAt, girls);
        Stage.LoadScene(OutGameAPIDataManager.outGameSceneName);
        // Changing the panel has to wait until home is shown and no request is under way.
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance is { lastPanel: "home" } && client.RequestIDsEmpty()));
        driver.Wait(1);
        Navigator.ChangePanel("story");
        Assert.True(driver.WaitUntil(static () => Stage.FindAll<StoryMenuController>() is [{ m_mode: 0 }]));
        driver.Wait(0.5f);
    }

    /// <summary>
    /// The date is put in as raw JSON, so a caller passes null bare but a date with its own quotes.
    /// Of the four braces around girls, the outer one is text and the inner three insert the value;
    /// without girls this gives an empty object. The second story has no status, which leaves it
    /// locked.
    /// </summary>
    static string List(string readAt, string girls = "") => $$$"""
        {"err":0,"info":{"1":{
        "61100101":{"story_id":"61100101","category":1,"story_title":"第一話　四十九枚め","icon_id":"60050001","item_data":{{{Item}}},"clear_at":{{{readAt}}},"status":1},
        "61100102":{"story_id":"61100102","category":1,"story_title":"第二話　一段、多い","icon_id":"60050005","item_data":{{{Item}}},"conditions_description":"第一話を読むと開きます"} },
        "2":{{{{girls}}}} } }
        """;
}

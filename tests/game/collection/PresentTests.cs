/*
 * Tests the page of presents against prepared replies instead of a real server. The constructor
 * fills in the user data, opens the page and waits until the fifth icon is fully visible, so each
 * test starts with 12, 3 and 1 presents worth 10, 50 and 200, at level 1 with no experience. Tests
 * then set Replies, press through Tap or Hold, and compare the shown numbers with the requests
 * that went out. Tests that change the user data themselves call Reopen so that the page is built
 * from it. Two theories at the end check the level table and the voice lines without touching the
 * page.
 */
using System.Text.Json;

namespace Zuvanta.Tests;

/// <summary>Presents by tap and by holding, and what the server hears of them.</summary>
public sealed class PresentTests : ServerStage
{
    const string Present = "POST char/present";

    public PresentTests()
    {
        SignIn();
        client.userDataFromServer!.user_data = new()
        {
            exp_tbl = [100, 250, 450, 700],
            profile = { main_character = "10030011" },
            variation = [new() { variation_id = "10030011", present1 = "20010031", present2 = "20010032", present3 = "20010033", present4 = "20010034", present5 = "20010035" }],
            effects = { char_id = "003", char_level = 1, char_exp = 0, cap_level = 5 },
            item =
            [
                new() { item_id = "20010001", item_type = "001", quantity = 12, param = 10 }, new() { item_id = "20010002", item_type = "001", quantity = 3, param = 50 },
                new() { item_id = "20010003", item_type = "001", quantity = 1, param = 200 },
            ],
        };
        // A new level has them told anew.
        Replies["users"] = CUtil.toJson(new OutGameAPIDataManager.UserDataJSONFormat { user_data = client.userDataFromServer.user_data }, false);
        // These help pages count as read, so that they don't open over the presents.
        foreach (string help in (string[])["100002", "100004"]) SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp[help] = 0;
        Reply(1, 0, 12);
        Stage.Place(CharacterPanel.Build());
        Assert.True(driver.WaitUntil(static () => Driver.Find("tab_present") is { } tab && Driver.IsReachable(tab)));
        driver.Wait(0.5f);
        driver.Tap("tab_present");
        Assert.True(driver.WaitUntil(static () => Driver.Find("present1Area") is { } row && row.Children[4].Name == "GatyaIcon" && Group.AlphaOf(row.Children[4]) == 1));
    }

    /// <summary>
    /// Gathered anew at each use, so its length can be waited on.
    /// </summary>
    string[] Sent => [.. Asked.Where(static request => request == Present)];

    [Fact]
    public void Taps_go_out_together_half_a_second_after_the_last()
    {
        Reply(1, 40, 7);
        for (int i = 0; i < 5; i++)
        {
            Tap(0);
            // Shorter than the half second after which gifts go out, so each tap puts the sending
            // off again.
            driver.Wait(0.25f);
        }
        Assert.Empty(Sent);
        // Shown before the server has heard of it: 12 - 5 = 7 are left, and 5 times 10 makes 50 of
        // the 100 needed.
        Assert.Equal(("7", "50 / 100"), (CountOf(0), Exp));
        // Another present is ignored as long as these wait.
        Tap(1);
        Assert.Equal("3", CountOf(1));
        driver.Wait(0.5f);
        Assert.Single(Sent);
        Assert.Equal(5, SentCount());
        driver.Wait(0.5f);
        // The first gifts have been answered by now, so the other present is taken and its count
        // falls from 3 to 2.
        Tap(1);
        Assert.Equal("2", CountOf(1));
    }

    [Fact]
    public void A_gift_that_reaches_the_next_level_goes_out_at_once_and_leads_to_the_show()
    {
        Reply(2, 200, 0);
        // The user data is loaded again after a new level and must agree with it. The text has to
        // match the JSON exactly, order included, or nothing is replaced.
        Replies["users"] = ((string)Replies["users"]).Replace("\"char_level\":1,\"char_exp\":0", "\"char_level\":2,\"char_exp\":200", StringComparison.Ordinal);
        Tap(2);
        // The limit of 0.2 seconds is below the usual half second, so this passes only if the gift
        // didn't wait for further taps.
        Assert.True(driver.WaitUntil(() => Sent.Length == 1, 0.2f));
        Assert.True(driver.WaitUntil(static () => Stage.Find<LevelUpEffect>() != null, 2));
        // A tap skips the first parts, and one after the first second ends the last.
        driver.Wait(1);
        Input.Feed.Tap(Stage.WorldToScreen(default));
        driver.Wait(0.4f);
        Assert.True(IsVisible("levelUp_logo"));
        Input.Feed.Tap(Stage.WorldToScreen(default));
        driver.Wait(0.4f);
        Assert.True(IsVisible("levelUp_logo"));
        driver.Wait(0.5f);
        Input.Feed.Tap(Stage.WorldToScreen(default));
        Assert.True(driver.WaitUntil(static () => Stage.Find<LevelUpEffect>() == null, 1));
        Assert.True(driver.WaitUntil(() => client.userDataFromServer!.user_data.effects is { char_level: 2, char_exp: 200 }));
        driver.Wait(1);
        // Level 2 reaches from 100 to 250, and the label counts from its start: 200 - 100 = 100
        // out of 150.
        Assert.Equal("100 / 150", Exp);
    }

    /// <summary>A tap gives one; from half a second on, holding gives all that her limit takes within another second.</summary>
    [Theory]
    [InlineData(0.4f, 1, 1)]
    [InlineData(1.1f, 2, 4)]
    [InlineData(1.8f, 5, 5)]
    public void Holding_gives_as_many_as_her_limit_takes_and_sends_them_on_release(float seconds, int least, int most)
    {
        // Level 3 begins at 250, and this present is worth 50, so 5 of the 10 are all that fit.
        // That is why the longest hold must give exactly 5.
        client.userDataFromServer!.user_data.effects.cap_level = 3;
        client.userDataFromServer.user_data.item[1].quantity = 10;
        Reopen();
        Hold(1, seconds);
        driver.Wait(0.6f);
        Assert.Single(Sent);
        // In the middle of a hold the number depends on the time that has passed, so a range is
        // checked there.
        Assert.InRange(SentCount(), least, most);
    }

    [Fact]
    public void Refused_gifts_can_be_sent_again_or_are_taken_back()
    {
        Replies["char/present"] = """{"err":7}""";
        Tap(0);
        Tap(0);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Contains("status: 7", BoxText, StringComparison.Ordinal);
        // Answer 1 sends the same two gifts again; answer 0 further down takes them back, and the
        // count returns to 12 with no experience.
        Answer(1);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Equal((2, 2), (Sent.Length, SentCount()));
        Answer(0);
        driver.Wait(0.5f);
        Assert.Equal(("12", "0 / 100"), (CountOf(0), Exp));
        Reply(1, 10, 11);
        Tap(0);
        driver.Wait(1);
        Assert.Equal(("11", "10 / 100"), (CountOf(0), Exp));
    }

    [Fact]
    public void After_a_lost_reply_the_same_gifts_are_asked_for_once_more()
    {
        Replies["char/present"] = 500;
        Tap(0);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // Taken before the second request goes out, as LastRequest would then be another one. The
        // repeat must carry the same value and the same quantity.
        string? token = LastRequest.Player;
        Reply(1, 10, 11);
        Answer(1);
        driver.Wait(1);
        Assert.Equal((2, 1, token), (Sent.Length, SentCount(), LastPresent.Player));
        Assert.Equal(("11", "10 / 100"), (CountOf(0), Exp));
    }

    [Fact]
    public void Whoever_leaves_before_the_gifts_are_sent_has_given_nothing()
    {
        Tap(0);
        // The page is hidden within the half second, so the waiting gift is dropped and the old
        // numbers come back.
        Reopen();
        driver.Wait(1);
        Assert.Empty(Sent);
        Assert.Equal(("12", "0 / 100"), (CountOf(0), Exp));
        // They would be due while the page slides out.
        Tap(0);
        // With 0.4 seconds gone, the remaining tenth runs out during the change of page.
        driver.Wait(0.4f);
        driver.Tap("tab_outfit");
        driver.Wait(1);
        Assert.Empty(Sent);
    }

    /// <summary>The first two presents of the price stand for each other.</summary>
    [Theory]
    [InlineData(3, 4, true, "5")]
    [InlineData(1, 2, false, "3")]
    public void A_limit_that_has_a_price_is_broken_at_once_by_whoever_has_it(int first, int second, bool isEnough, string shown)
    {
        var user = client.userDataFromServer!.user_data;
        (user.effects.char_level, user.effects.char_exp, user.effects.cap_level) = (5, 700, 5);
        (user.item[0].quantity, user.item[1].quantity) = (first, second);
        Replies["char/limitbreak_info"] = """
            {"limit_level":7,"limit_exp":1,"mode":1,"cost_present":[
                {"item_id":"20010001","item_type":"001","quantity":5},{"item_id":"20010002","item_type":"001","quantity":5},{"item_id":"20010003","item_type":"001","quantity":1}]}
            """;
        Replies["char/present_limitbreak"] = """{"limit_level":7,"limit_exp":1,"now_limit_exp":1,"unlock":true}""";
        Reopen();
        driver.Tap("main_button_limit");
        Assert.True(driver.WaitUntil(static () => Driver.Find("PresentLimit2Controller") != null && Driver.Find("cost2/GatyaIcon") != null));
        driver.Wait(0.5f);
        // The first two presents share one place with a price of 5: 3 + 4 = 7 is shown as 5, no
        // more than needed, while 1 + 2 = 3 falls short and keeps the button off. They have no
        // cost1 of their own.
        Assert.Equal((shown, "5", "1"), (TextOf("cost2/numberArea/valueTMP"), TextOf("cost2/numberArea/needTMP"), TextOf("cost3/numberArea/valueTMP")));
        Assert.Equal(($"{first}", $"{second}"), (TextOf("have1/GatyaIcon/numTMP"), TextOf("have2/GatyaIcon/numTMP")));
        Assert.Null(Driver.Find("cost1"));
        Assert.Equal(isEnough, Driver.Find("button_limitBreak")!.Get<Button>()!.Interactable);
        if (!isEnough) return;
        driver.Tap("button_limitBreak");
        Assert.True(driver.WaitUntil(static () => Driver.Find("PresentLimit2Controller") == null && Driver.Find("PresentController") != null));
        var request = Requests.Last(static request => request.Path == "char/present_limitbreak");
        // All 3 of the first present are used up before the second has to fill the rest.
        Assert.Contains("\"item_id\":\"20010001\",\"item_type\":\"001\",\"quantity\":3", request.Body, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(0, 1, 0, 100)]
    [InlineData(250, 3, 250, 450)]
    [InlineData(449, 3, 250, 450)]
    [InlineData(450, 4, 450, 450)]
    public void Levels_follow_the_table(int exp, int level, int min, int max)
    {
        int[] table = [100, 250, 450];
        // A level begins exactly at its number: 449 is still level 3, from 250 to 450, and 450 is
        // level 4. Past the end of the table both bounds are its last entry.
        Assert.Equal((level, min, max), (PresentController.LevelArea.getCharLevelFromCharExp(exp, table), PresentController.LevelArea.getCharExpMin(exp, table), PresentController.LevelArea.getCharExpMax(exp, table)));
        // The limit of level 3 is its start, 250, but the result doesn't fall below the experience
        // she already has: 0 gives 250, and 449 stays 449.
        Assert.Equal(Math.Max(exp, 250), PresentController.LevelArea.getCharExpMaxForCapLevel(exp, 3, table));
    }

    [Theory]
    [InlineData(10, 9, "0290")]
    [InlineData(11, 10, "0190 0270 0290")]
    [InlineData(31, 28, "0310")]
    [InlineData(70, 69, "0311")]
    [InlineData(1, 0, "0190 0270")]
    public void She_has_a_line_for_every_milestone(int level, int previous, string voices) => Assert.Equal(voices.Split(' '), LevelUpEffect.VoicesFor(level, previous));

    static string CountOf(int place) => Icon(place).Find<Label>("numTMP")!.Text;

    static string Exp => TextOf("PresentController/sorrin_panel_present/levelArea/expTMP");

    static SceneObject Icon(int place) => Driver.Find("present1Area")!.Children[place];

    /// <summary>
    /// Throws if no present has been sent, so check Sent first or wait.
    /// </summary>
    Request LastPresent => Requests.Last(static request => request.ToString() == Present);

    int SentCount() => JsonDocument.Parse(LastPresent.Body).RootElement.GetProperty("present").GetProperty("quantity").GetInt32();

    /// <summary>
    /// The numbers are simply what the server claims; nothing is worked out from the gifts, so the
    /// caller must choose them to fit.
    /// </summary>
    void Reply(int level, int exp, int left) => Replies["char/present"] = $$"""{"char_lv":{"char_id":"003","level":{{level}},"exp":{{exp}},"cap_level":5},"quantity":{{left}}}""";

    void Tap(int place) => Hold(place, 0);

    void Hold(int place, float seconds)
    {
        Input.Feed.Move(Stage.WorldToScreen(Icon(place).Rect.WorldPosition));
        Input.Feed.Press(PointerButton.Left);
        driver.Wait(seconds);
        // Even a hold of 0 seconds lasts a frame this way, so the press is noticed before the
        // release. The two frames after it let the release take effect.
        driver.Frame();
        Input.Feed.Release(PointerButton.Left);
        driver.Frame();
        driver.Frame();
    }

    void Reopen()
    {
        var screen = Driver.Find(nameof(PresentController))!;
        screen.Get<PresentController>()!.hide();
        // The page slides out first. Switching it on before it is inactive would not open it anew
        // with the current data.
        Assert.True(driver.WaitUntil(() => !screen.ActiveSelf));
        screen.ActiveSelf = true;
        driver.Wait(1);
    }
}

/*
 * Shows the shrine screen hand-written server replies and checks what it displays, sends and
 * stores. A test puts JSON into Replies under a request's name, taps through the screen, and reads
 * labels, the client's user data or the requests listed in Asked. Most go in through Open or
 * OpenWith, which sign in, set gems and tickets, set the offers and wait until GachaController has
 * m_mode 0. The offers must be in Replies before GoToShrine, while the reply to a draw may be set
 * or swapped later. The theories on colours and times call plain functions and need no screen.
 */
using Item = Zuvanta.Shop.GachaController.PanelGroup.Item;

namespace Zuvanta.Tests.Shop;

/// <summary>The shrine when its server says something else than usual.</summary>
public sealed class ShrineScreenTests : ServerStage
{
    /// <summary>
    /// Usual costs 10 or 100 gems, so the 100 gems that Open gives by default just cover ten draws.
    /// Closing costs 3 of a ticket and has none remaining. The gacha_id of Wish is also the id of a
    /// variation, through which its figure is looked up.
    /// </summary>
    const string Usual = """{"gacha_id":"1","group_id":"a","name":"縁結び","cost_1":10,"cost_10":100,"remain_count":-1}""",
        Closing = """{"gacha_id":"2","group_id":"b","name":"夏祭り","cost_type":5,"cost_type_1":5,"gacha_type":1,"cost_1":3,"ticket":"20100001","color_type":12,"step_cnt":2,"disp_period":true,"end":0,"remain_count":0}""",
        Wish = """{"gacha_id":"10030012","group_id":"wish","name":"晴れ着","cost_type":6,"cost_type_1":6,"gacha_type":1,"cost_1":0,"color_type":3,"remain_count":-1}""";

    static GachaController Shrine => Stage.Find<GachaController>()!;

    /// <summary>
    /// Loaded from the local save on each call. A granted draw adds an entry, a refused one must
    /// not.
    /// </summary>
    static List<GachaController.History.Data.Gacha> Unseen => SettingsSaveDataManager.LoadLocalSaveData().gachaHistoryData.gachas;

    [Theory]
    [InlineData("""{"err":5}""", "開催期間外です。", 0)]
    [InlineData("""{"err":100,"mente_info":{}}""", "メンテナンス", 0)]
    [InlineData("""{"err":1}""", "", 0)]
    public void A_draw_that_is_refused_is_told_and_leaves_everything_as_it_was(string reply, string told, int button)
    {
        Open(Usual);
        Replies["gacha/execute_ex"] = reply;
        PressWorship("gacha_button_left");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Contains(told, BoxText);
        Answer(button);
        driver.Wait(1);
        // Once answered, the box is gone, no result is stored and all 100 gems are still there.
        Assert.Equal((null, 0, 100), (BoxText, Unseen.Count, client.userDataFromServer!.user_data.savedata.free_gem));
        PressWorship("gacha_button_left");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // The second press must reach the server again, which shows that the refusal didn't leave
        // the screen locked.
        Assert.Equal(2, Asked.Count(static asked => asked == "POST gacha/execute_ex"));
    }

    [Fact]
    public void A_draw_can_be_sent_again()
    {
        Open(Usual);
        Replies["gacha/execute_ex"] = """{"err":1}""";
        PressWorship("gacha_button_right");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // The good reply has to be in place before the box is answered, because that answer sends
        // the request again.
        Replies["gacha/execute_ex"] = """{"err":0,"result":[{"category":"item","some_id":"20010001","quantity":2}],"user_data":{"remain_free_gem":0,"mission_item_cnt":-1}}""";
        Answer(1);
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaEffect>() != null));
        // The right button draws ten times, and the repeated request must still say so.
        Assert.Contains("gacha_10=True", LastRequestTo("gacha/execute_ex").Query);
        Assert.Equal("20010001", Assert.Single(Assert.Single(Unseen).items).item_id);
        // The gems come from remain_free_gem in the reply, which takes them from 100 to 0.
        Assert.Equal(("1", 0), (Unseen[0].info.gacha_id, client.userDataFromServer!.user_data.savedata.free_gem));
    }

    [Fact]
    public void Who_cant_pay_is_shown_the_way_to_the_stalls()
    {
        // One gem short of the price of 10.
        Open(Usual, gems: 9);
        driver.Tap("gacha_button_left");
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaSmallWindow>() is { m_mode: 0 }));
        // The window opens all the same, but with the way to the shop in place of the button that
        // confirms.
        Assert.Null(Driver.Find("small_window_button_worship"));
        driver.Tap("small_window_button_shop");
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance!.lastPanel == "shop"));
    }

    [Theory]
    [InlineData(0, 50, "130 80 30 0 100 80")]
    [InlineData(1, 50, "130 80 30 30 100 50")]
    [InlineData(1, 101, "")]
    public void Gems_that_were_given_are_paid_first_unless_only_bought_ones_count(int cost_type, int price, string numbers)
    {
        // With 30 free and 100 paid gems there are 130. A price of 50 under cost_type 0 takes the
        // 30 free ones and 20 paid ones, leaving 0 and 80. Under cost_type 1 it takes 50 paid
        // ones, leaving 30 and 50. Both end at 80 in all. A price of 101 under cost_type 1 can't
        // be met by 100 paid gems, although 130 are there.
        Open(Usual, gems: 30);
        // Must be set before the window starts, which works out its numbers from the user data.
        client.userDataFromServer!.user_data.savedata.paid_gem = 100;
        GachaSmallWindow.start(new(), price, cost_type);
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaSmallWindow>() is { m_mode: 0 }));
        Assert.Equal(numbers.Length == 0, Driver.Find("small_window_button_shop") != null);
        if (numbers.Length == 0) return;
        // The order matches the expected numbers: before and after for the total, then for free
        // gems, then for paid ones. The blanks before "beforeitem" belong to the objects' names.
        string[] places = ["number_group/ beforeitem/text_before_number", "number_group/text_after_number", "Hogoku_free/ beforeitem (1)/text_number", "Hogoku_free/text_after_number", "Hogoku_paid/ beforeitem/text_number", "Hogoku_paid/text_after_number"];
        Assert.Equal(numbers, string.Join(' ', places.Select(TextOf)));
    }

    /// <summary>Only who has looked at the advertisement to its end draws.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(7, 1)]
    public void An_advertisement_pays_for_a_draw(float seconds, int draws)
    {
        Open("""{"gacha_id":"3","group_id":"c","cost_type":4,"cost_type_1":4,"gacha_type":1,"cost_1":0,"color_type":1,"daily_count":3,"remain_count":2}""");
        // Of a daily_count of 3, a remain_count of 2 is left, which makes this 1.
        Assert.Equal("1", TextOf("countArea/counter/number_text"));
        driver.Tap("gacha_button_single_taypB_moviebonus");
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaSmallWindow>() is { m_mode: 0 }));
        Assert.Equal("動画広告を再生して拝みますか？", TextOf("text_sentence"));
        driver.Tap("small_window_button_worship");
        Assert.True(driver.WaitUntil(static () => Stage.Find<RewardedAd>() is { m_mode: 0 }));
        // Closing after 1 second is too early and earns nothing, while after 7 seconds the draw is
        // due.
        driver.Wait(seconds);
        driver.Tap("close");
        // Leaves time for a request to go out, so that a count of 0 means something.
        driver.Wait(2);
        Assert.Equal(draws, Asked.Count(static asked => asked == "POST gacha/execute_ex"));
    }

    /// <summary>Pages come round at the ends, and a girl to be wished for stands behind the box.</summary>
    [Fact]
    public void Pages_are_turned_by_arrows_and_flicks()
    {
        Open(Usual, Closing, Wish);
        Assert.Equal("縁結び", Title);
        Assert.Equal(["maiden-shrine"], Figures);
        driver.Tap("main_button_triangleB_toRight");
        driver.Wait(0.5f);
        // The 3 is the number of tickets that OpenWith puts into the user data.
        Assert.Equal(("夏祭り", "3"), (Title, TextOf("countArea/possession/number_text")));
        // Three tickets would pay the cost of 3, yet the button is off, as the offer has a
        // remain_count of 0.
        Assert.False(Reachable("gacha_button_left")!.Get<Button>()!.IsUsable);
        // A flick to the left turns to the next page, as the right arrow does.
        Flick(new(0, 200), new(-300, 0));
        Assert.Equal([CharacterTable.Shared.FindVariation("10030012")!.Figure], Figures);
        // From the third and last page the same flick leads round to the first.
        Flick(new(0, 200), new(-300, 0));
        Assert.Equal("縁結び", Title);
        // Whoever puts the finger down while a page still slides has to begin anew.
        driver.Tap("main_button_triangleB_toRight");
        // The flick begins while the arrow's slide is still running, so just the arrow's turn
        // counts: the page is the second, not the third.
        Flick(new(0, 200), new(-300, 0), rest: 0.5f);
        Assert.Equal("夏祭り", Title);
        // Two turns back from the second page pass the first and come round to the last, which is
        // known by its button for wishes.
        driver.Tap("main_button_triangleB_toLeft");
        driver.Wait(0.5f);
        driver.Tap("main_button_triangleB_toLeft");
        driver.Wait(0.5f);
        Assert.NotNull(Reachable("gacha_button_wishes"));
    }

    [Theory]
    [InlineData("10030013", "通常の衣装を願う", "「通常の衣装」を願いますか？")]
    [InlineData("10040011", "こはるに会いたい", "「こはるに会えますように」")]
    public void Nobody_wishes_to_meet_a_girl_she_knows(string owned, string wish, string question)
    {
        // Signs in by itself instead of through OpenWith, because the owned variation has to be in
        // the user data before the shrine is entered.
        SignIn();
        client.userDataFromServer!.user_data.variation = [new() { variation_id = owned }];
        // The list was replaced by hand, so the unlocked characters have to be worked out again
        // from it.
        client.UpdateUnlockedCharacterIDs();
        // The offer becomes 10030011. Whoever owns 10030013, which also begins with 1003, is
        // offered a wish for a costume. Whoever owns 10040011 is offered a wish to meet the girl.
        Replies["gacha/info_ex"] = $$"""{"err":0,"gacha_info":[{{Wish.Replace("10030012", "10030011", StringComparison.Ordinal)}}],"gacha_usr_data":{"gauge_value":0.5} }""";
        GoToShrine();
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaController>() is { m_mode: 0 }));
        driver.Wait(0.5f);
        Assert.Contains(Stage.FindAll<Label>(), label => label.Object.Name == "gacha_button_pull_string" && label.Text == wish);
        driver.Tap("gacha_button_left");
        driver.Wait(0.5f);
        Assert.Contains(question, TextOf("text_sentence"));
    }

    [Fact]
    public void What_the_shrine_says_of_a_price_stands_on_its_button()
    {
        // Puts text_10 in front of remain_count, the one key in Usual that begins with "remain".
        // There is no such text for a single draw, so the left button must have no balloon.
        Open(Usual.Replace("\"remain", "\"text_10\":\"一回分お得\",\"remain", StringComparison.Ordinal));
        Assert.Null(Driver.Find("gacha_button_left/gacha_balloon"));
        Assert.Equal("一回分お得", TextOf("gacha_button_right/gacha_balloon/gacha_balloon_text"));
    }

    [Fact]
    public void The_shrine_opens_again_and_again_as_at_first()
    {
        Open(Usual, Closing, Wish);
        // Leaves from the second page, so that coming back to the first one proves a fresh start.
        driver.Tap("main_button_triangleB_toRight");
        for (int visit = 0; visit < 3; visit++)
        {
            driver.Wait(0.5f);
            SceneMenuButtonsController.instance!.ChangePanel("menu");
            // Without this wait the next search could find the old controller, which may still
            // have m_mode 0.
            Assert.True(driver.WaitUntil(static () => Stage.Find<GachaController>() == null));
            SceneMenuButtonsController.instance.ChangePanel("gacha");
            Assert.True(driver.WaitUntil(static () => Stage.Find<GachaController>() is { m_mode: 0 }));
            driver.Wait(0.5f);
            Assert.Equal("縁結び", Title);
            // Two lit dots and twelve children in the wish group on all three visits: the numbers
            // would differ if a visit left objects behind or built them twice.
            Assert.Equal((2, 12), (Stage.FindAll<Fill>().Count(static dot => dot.Object is { Name: "dot", IsActive: true }), Driver.Find("carousel")!.Find("wish_group")!.Children.Count));
            driver.Tap("gacha_button_left");
            driver.Wait(0.5f);
            // Single also fails if a window from an earlier visit is still around. Stopping this
            // one clears the way for the next round.
            Stage.FindAll<GachaSmallWindow>().Single().stop();
        }
    }

    [Fact]
    public void Another_screen_leads_to_a_page_and_an_event_back_from_it()
    {
        // Set before the shrine opens, since it decides where the return button leads.
        GachaController.isBackToEvent = true;
        // "b" is the group of Closing, so the second offer must be the page shown first.
        Open([Usual, Closing], group: "b");
        Assert.Equal("夏祭り", Title);
        driver.Tap("main_button_return");
        Assert.Equal("event", SceneMenuButtonsController.instance!.lastPanel);
        driver.Wait(1);
        // The flag is static and would outlast this screen, so the way back has to clear it.
        Assert.False(GachaController.isBackToEvent);
    }

    /// <summary>
    /// The first reply has no offers and no gauge at all. The second has an offer without an id,
    /// types and colours out of the usual range, and a gauge_value of 7, where a full gauge
    /// elsewhere has 1.
    /// </summary>
    [Theory]
    [InlineData("""{"err":0}""")]
    [InlineData("""{"err":0,"gacha_info":[{"gacha_type":9,"color_type":-7,"imgUrl":"http://127.0.0.1:1/nothing.png"}],"gacha_usr_data":{"gauge_value":7,"gauge_lv":1,"guage_save_cnt":500}}""")]
    public void Offers_that_make_no_sense_break_nothing(string offers)
    {
        OpenWith(offers);
        foreach (string button in (string[])["main_button_triangleB_toRight", "gacha_ogamigauge"])
        {
            // Depending on the reply a button may be missing or covered, and then it is simply
            // passed over.
            if (Reachable(button) is { } found) driver.Tap(found);
            driver.Wait(4);
        }
        Assert.Equal(0, Shrine.m_mode);
    }

    /// <summary>What hangs on it is in nobody's way.</summary>
    [Theory]
    [InlineData("tags/tag")]
    [InlineData("tags/gacha_gauge_animation_kaisu")]
    public void A_full_rope_is_pulled_also_by_its_tags(string tag)
    {
        // A gauge_value of 1 is a full gauge, which makes the rope ready to be pulled.
        OpenWith($$"""{"err":0,"gacha_info":[{{Usual}},{{Wish}}],"gacha_usr_data":{"gauge_value":1,"guage_save_cnt":2} }""");
        Assert.True(driver.WaitUntil(() => Driver.Find(tag) != null));
        // The tap is given as a point on the screen and not as an object, so whatever takes input
        // at the tag's place has to pass it on to the rope.
        Input.Feed.Tap(Stage.WorldToScreen(Driver.Find(tag)!.Rect.WorldPosition));
        Assert.True(driver.WaitUntil(static () => Driver.Find("gacha_button_wishes") is { } back && Driver.IsReachable(back)));
    }

    [Fact]
    public void The_rope_is_there_again_for_whoever_left_right_after_the_bell()
    {
        OpenWith($$"""{"err":0,"gacha_info":[{{Usual}},{{Wish}}],"gacha_usr_data":{"gauge_value":1} }""");
        driver.Tap("gacha_ogamigauge");
        // Gives the effect time to appear. Otherwise the wait for its end could succeed before it
        // had begun.
        driver.Wait(1);
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaGaugeEffect>() == null));
        SceneMenuButtonsController.instance!.ChangePanel("menu");
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaController>() == null));
        SceneMenuButtonsController.instance.ChangePanel("gacha");
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaController>() is { m_mode: 0 }));
        // The rope must be fully visible on the new visit, whatever the effect did to it on the
        // last one.
        Assert.Equal(1, Shrine.gacha_ogamigauge.Get<Group>()!.Alpha);
    }

    [Fact]
    public void Whoever_gives_up_on_the_offers_leaves_the_shrine()
    {
        // OpenWith would insist on m_mode 0, but here a box about the refused offers comes up and
        // has to be answered first.
        SignIn();
        Replies["gacha/info_ex"] = """{"err":3}""";
        GoToShrine();
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Answer(0);
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaController>() == null));
    }

    /// <summary>
    /// The letters don't follow the order of the colours: 4 gives E_01 and 21 gives B_01. A
    /// negative colour falls back to the look of 0. A cost_type of 4 overrides the colour and gives
    /// B without a number.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "A_01")]
    [InlineData(4, 0, "E_01")]
    [InlineData(7, 0, "C_03")]
    [InlineData(10, 0, "F_01")]
    [InlineData(13, 0, "F_03")]
    [InlineData(14, 0, "G_01")]
    [InlineData(19, 0, "E_03")]
    [InlineData(21, 0, "B_01")]
    [InlineData(-3, 0, "A_01")]
    [InlineData(1, 4, "B")]
    public void The_look_of_a_page_follows_from_its_colour(int color_type, int cost_type, string type) =>
        Assert.Equal("Main/Gacha/Panel/gacha_panel_type" + type, Item.AddressOf(new() { color_type = color_type, cost_type = cost_type }));

    /// <summary>
    /// The largest unit that fits is taken and its fraction cut off: 5400 seconds are 1.5 hours and
    /// told as 1 h, and 3570 seconds are 59.5 minutes and told as 59 m. Time that has already run
    /// out counts as 0 s.
    /// </summary>
    [Theory]
    [InlineData(5400, 1, GachaController.Ogamigauge.TimeUnit.h)]
    [InlineData(3570, 59, GachaController.Ogamigauge.TimeUnit.m)]
    [InlineData(59.9, 59, GachaController.Ogamigauge.TimeUnit.s)]
    [InlineData(-20, 0, GachaController.Ogamigauge.TimeUnit.s)]
    public void The_time_for_a_wish_is_told_in_one_unit(double seconds, int number, GachaController.Ogamigauge.TimeUnit unit) =>
        Assert.Equal((number, unit), GachaController.Ogamigauge.Round(TimeSpan.FromSeconds(seconds)));

    /// <summary>
    /// Several pages can have a title at once, so the one is taken whose own button area can be
    /// reached. Single makes this fail when no page or more than one is in front, for instance
    /// during a slide.
    /// </summary>
    static string Title => Stage.FindAll<Label>().Single(static label => label.Object.Name == "text_title" && Driver.IsReachable(label.Object.Parent!.Parent!.Find("gacha_button_content")!)).Text;

    static string[] Figures => [.. Stage.FindAll<ShrineKeeper>().Single().girls.Children.Select(static girl => girl.Name)];

    /// <summary>
    /// Pages share the names of their buttons, so a search by name alone could find one on a hidden
    /// page. Gives null when none can be reached.
    /// </summary>
    static SceneObject? Reachable(string name) => Stage.FindAll<Button>().Select(static button => button.Object).FirstOrDefault(button => button.Name == name && Driver.IsReachable(button));

    void Open(params string[] offers) => Open(offers, "");

    void Open(string offer, int gems) => Open([offer], "", gems);

    /// <summary>
    /// The blank between the last two braces is needed: in a string with two dollar signs, a pair
    /// of closing braces would be read as the end of an insertion.
    /// </summary>
    void Open(string[] offers, string group, int gems = 100) => OpenWith($$"""{"err":0,"gacha_info":[{{string.Join(',', offers)}}],"gacha_usr_data":{"gauge_value":0.5} }""", group, gems);

    void OpenWith(string offers, string group = "", int gems = 100)
    {
        SignIn();
        client.userDataFromServer!.user_data.savedata.free_gem = gems;
        // Three tickets are just enough for one draw from Closing.
        client.userDataFromServer.user_data.item.Add(new() { item_id = "20100001", quantity = 3 });
        Replies["gacha/info_ex"] = offers;
        GoToShrine(group);
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaController>() is { m_mode: 0 }));
        driver.Wait(0.5f);
    }

    void GoToShrine(string group = "")
    {
        SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp["100009"] = 1;
        Stage.LoadScene(outGameSceneName);
        // The panel is changed once home is shown and its requests are answered, so that late
        // replies don't mix with those of the shrine.
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance is { lastPanel: "home" } && client.RequestIDsEmpty()));
        driver.Wait(1);
        SceneMenuButtonsController.instance!.ChangePanelToGachaWithGroup(group);
    }

    /// <summary>
    /// Opens the window with the given price button and confirms there. It returns without waiting
    /// for the reply, so callers wait for the box or the effect themselves.
    /// </summary>
    void PressWorship(string button)
    {
        driver.Tap(button);
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaSmallWindow>() is { m_mode: 0 }));
        driver.Tap("small_window_button_worship");
    }
}

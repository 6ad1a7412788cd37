/*
 * Leads the navigator of the house from screen to screen against replies written by hand, and
 * checks where lastPanel ends. The constructor signs in and finishes the day's bonus and news,
 * which would otherwise come before the home screen. A test sets its replies first, calls Open to
 * load the house, and goes on with Go or the navigator itself. Held keeps answers back until it is
 * set, so a test can act while a request is under way. What a screen is to show lies in static
 * members, which several tests set and read.
 */
namespace Zuvanta.Tests;

public sealed class NavigatorTests : ServerStage
{
    /// <summary>
    /// One thing for sale; its item_id comes back in the name of the picture that the memory test
    /// looks for.
    /// </summary>
    const string Goods = """{"shop_item":{"1":[{"shop_id":"1","id":1,"game_item":{"item_data":{"item_id":"20010001","item_type":"001"}}}]}}""";

    static SceneMenuButtonsController Navigator => SceneMenuButtonsController.instance!;

    public NavigatorTests()
    {
        SignIn();
        client.FinishLoginBonus();
        client.FinishLoginNews();
    }

    /// <summary>
    /// The way is a row of keys. After event and ranking, "battle" leads back to event, where the
    /// detour began; after event and home it means the battle tab itself, because coming home ends
    /// the detour.
    /// </summary>
    [Theory]
    [InlineData("event ranking battle", "event")]
    [InlineData("event home battle", "battle")]
    [InlineData("ranking-sorrin ranking battle", "ranking-sorrin")]
    [InlineData("compe mission story battle battle", "battle")]
    public void A_detour_leads_back_to_where_it_began(string way, string end)
    {
        Replies["battle/info"] = """{"event_battle":[{"event_id":"16","event_mode":1,"end":9999999999999}]}""";
        Open();
        foreach (string key in way.Split(' ')) Go(key);
        Assert.Equal(end, Navigator.lastPanel);
    }

    /// <summary>
    /// The event and the contest are left for the battle tab, the other screens for home. The
    /// refused screen must also become inactive, not just lose its place as the last panel.
    /// </summary>
    [Theory]
    [InlineData("story", "story/info", "home")]
    [InlineData("gacha", "gacha/info_ex", "home")]
    [InlineData("shop", "shop/list", "home")]
    [InlineData("presentbox", "boxitem", "home")]
    [InlineData("event", "battle/info", "battle")]
    [InlineData("compe", "battle/info", "battle")]
    public void Whoever_gives_up_on_a_screen_is_back_where_she_came_from(string key, string request, string before)
    {
        OpenStore();
        Replies[request] = """{"err":3}""";
        Open();
        Go(key);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Answer(0);
        Assert.True(driver.WaitUntil(() => Navigator.lastPanel == before));
        Assert.True(driver.WaitUntil(() => Navigator.Panels!.Find(key) is { ActiveSelf: false }));
    }

    /// <summary>
    /// The number of a series is filled up to three digits, 2 to "002". What is no number chooses
    /// no series, but the shop opens all the same.
    /// </summary>
    [Theory]
    [InlineData("shop:card:2", "002")]
    [InlineData("shop:fuda:x", null)]
    public void A_banner_may_name_a_series_of_card_art(string link, string? series)
    {
        Open();
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        // Static, so a value from an earlier visit could make the second case pass or fail
        // wrongly.
        ShopController.info.group_id = null;
        HomeBannerAreaController.Follow(link, Navigator);
        Assert.Equal(("shop", series), (Navigator.lastPanel, ShopController.info.group_id));
    }

    /// <summary>Whoever is quick comes back while the screen still slides out.</summary>
    [Theory]
    [InlineData("mission")]
    [InlineData("shop")]
    [InlineData("gacha")]
    [InlineData("story")]
    public void A_screen_that_is_just_leaving_opens_on_what_is_asked_for_next(string key)
    {
        OpenStore();
        Open();
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        Visit();
        driver.Wait(1);
        var asked = Told();
        // No frame passes between leaving and coming back, so the second visit meets the screen on
        // its way out. It has to end with the same choice as the first, which had a second to
        // settle.
        Navigator.ChangePanel("home");
        Visit();
        driver.Wait(1);
        Assert.Equal((key, asked), (Navigator.lastPanel, Told()));

        // While a request is under way the navigator refuses, and later nobody asks for the same any more.
        Navigator.ChangePanel("home");
        driver.Wait(1);
        var forgotten = Told();
        // Set before the request, so that its answer is held and the navigator refuses the visit.
        // The choice that Visit has made must then be dropped, or the next opening of the screen
        // would show it.
        Held = new();
        client.Run(client.GetUserData(null));
        Visit();
        Assert.Equal(("home", forgotten), (Navigator.lastPanel, Told()));
        Held.Set();

        // Makes the choice and asks for the screen in one go, the way other screens lead here; the
        // choice has to be set before the change of panel.
        void Visit()
        {
            switch (key)
            {
                case "mission":
                    (MissionController.backToPanel, MissionController.info.char_id) = ("sorrin", "001");
                    Navigator.ChangePanelToMissionWithCategory("normal");
                    break;
                case "shop":
                    ShopController.OpenFrom("event", "Event");
                    break;
                case "gacha":
                    GachaController.isBackToEvent = true;
                    Navigator.ChangePanelToGachaWithGroup("event");
                    break;
                default:
                    StoryMenuController.backToPanel = "event";
                    Navigator.ChangePanelToStoryWithCategory("Event");
                    break;
            }
        }

        // Returns what the screen was asked for as a tuple, which compares by its values even as
        // an object.
        object Told() => key switch
        {
            "mission" => (MissionController.backToPanel, MissionController.info.char_id),
            "shop" => (ShopController.backToPanel, ShopController.CategoryGroup.cid),
            "gacha" => (GachaController.isBackToEvent, GachaController.PanelGroup.group_id),
            _ => (StoryMenuController.backToPanel, StoryMenuController.CategoryGroup.cid),
        };
    }

    /// <summary>
    /// The first five keys belong to the bar and are refused while the blocker is on. Mission is
    /// not one of them, and opens with the blocker still there.
    /// </summary>
    [Fact]
    public void A_small_panel_holds_back_the_bar_and_nothing_else()
    {
        Open();
        Navigator.EnableClickBlocker();
        foreach (string key in new[] { "battle", "sorrin", "gacha", "shop", "menu" }) Go(key);
        Assert.Equal("home", Navigator.lastPanel);
        Go("mission");
        Assert.Equal("mission", Navigator.lastPanel);
        Navigator.DisableClickBlocker();
        Go("menu");
        Assert.Equal("menu", Navigator.lastPanel);
    }

    [Fact]
    public void The_back_key_leads_home_from_every_screen_and_asks_there_whether_to_leave()
    {
        OpenStore();
        Open();
        // The pause lets a screen finish coming in, since the back key is tried just once and not
        // repeated.
        foreach (string key in new[] { "gacha", "shop" })
        {
            Go(key);
            driver.Wait(1);
            GoBack();
            Assert.True(driver.WaitUntil(static () => Navigator.lastPanel == "home"));
        }
        driver.Wait(1);
        GoBack();
        Assert.True(driver.WaitUntil(static () => BoxText == "Zuvantaっ！を終了しますか？"));
    }

    [Fact]
    public void News_are_checked_once_however_often_the_player_comes_home()
    {
        Open();
        Assert.True(driver.WaitUntil(static () => IsVisible("homeParts")));
        Go("menu");
        Go("home");
        Assert.True(driver.WaitUntil(static () => IsVisible("homeParts")));
        // Coming home twice has to leave a single request in the list.
        Assert.Single(Asked, "GET news/app_info");
    }

    [Fact]
    public void The_house_opens_although_an_earlier_screen_still_waits_for_an_answer()
    {
        Replies["users"] = """{"csrf_token":"t2","user_data":{"profile":{"main_character":"10010011"}}}""";
        // The answer is held before the house loads, so the house begins with a request of
        // somebody else still open. It must wait with no panel chosen, and go home as soon as the
        // answer comes.
        Held = new();
        client.Run(client.GetUserData(null));
        driver.Wait(0.2f);
        Stage.LoadScene(OutGameAPIDataManager.outGameSceneName);
        driver.Wait(1);
        Assert.Equal("", Navigator.lastPanel);
        Held.Set();
        // Cleared after it was set, so that the requests of the house itself are not held.
        Held = null;
        Assert.True(driver.WaitUntil(static () => Navigator.lastPanel == "home"));
    }

    /// <summary>
    /// The same type means different things in the two lists: "1" is the contest among the dojo
    /// rankings and unknown among the others, where the player stays at home. "2" is listed but has
    /// no ranking to show, and leads nowhere either.
    /// </summary>
    [Theory]
    [InlineData("players", false, "ranking", "All")]
    [InlineData("1", true, "ranking", "Contest")]
    [InlineData("0", true, "ranking-sorrin", "Girls")]
    [InlineData("2", true, "home", null)]
    [InlineData("1", false, "home", null)]
    public void A_ranking_is_chosen_by_its_kind(string type, bool isCompe, string panel, string? chosen)
    {
        Replies["battle/info"] = """{"ranking":[{"type":"players","text":"All"}],"dojo_ranking":[{"type":"0","text":"Girls"},{"type":"1","text":"Contest"},{"type":"2"}]}""";
        Open();
        // The rankings are looked up in this answer, so it has to be there before one is chosen.
        Ask(new OutGameAPIRequestStatus<OutGameAPIDataManager.GetBattleInfoResponse>(), client.GetBattleInfo);
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        if (isCompe) Navigator.ChangePanelToRankingCompeWithType(type);
        else Navigator.ChangePanelToRankingWithType(type);
        var ranking = Navigator.Panels!.Find(panel)?.Get<RankingScreen>();
        Assert.Equal((panel, chosen), (Navigator.lastPanel, ranking?.ranking.text));
    }

    [Fact]
    public void Nothing_more_is_chosen_at_home_while_the_next_screen_comes()
    {
        Open();
        Assert.True(driver.WaitUntil(static () => IsVisible("homeParts") && client.RequestIDsEmpty()));
        driver.Wait(1);
        Navigator.ChangePanel("menu");
        // Comes straight after the change, while the button of the old screen is still there to be
        // tapped; the present box must not replace the menu.
        driver.Tap("home_button_present_round");
        Assert.Equal("menu", Navigator.lastPanel);
    }

    [Fact]
    public void The_choice_of_a_ranking_follows_nobody_to_the_next_screen()
    {
        Replies["battle/info"] = """{"ranking":[{"type":"players","text":"All"}]}""";
        Open();
        Go("battle");
        Navigator.RankingSelect();
        Navigator.ChangePanel("menu");
        // Gives a window that was asked for before the change the time to come up late, which it
        // must not do. If it did, it could also take the back key below for itself.
        driver.Wait(2);
        Assert.Null(Stage.Find<RankingWindowSelect>());
        GoBack();
        Assert.True(driver.WaitUntil(static () => Navigator.lastPanel == "home", 2));
    }

    [Fact]
    public void The_back_key_leads_home_also_after_a_press_that_came_too_early()
    {
        Replies["users"] = """{"csrf_token":"t2","user_data":{"profile":{"main_character":"10010011"}}}""";
        Open();
        Go("menu");
        Held = new();
        // Holds back just this path, so other requests are answered as usual.
        HeldPath = "users";
        client.Run(client.GetUserData(null));
        driver.Wait(1);
        GoBack();
        // The press is refused because a request is under way. It must leave nothing behind that
        // makes the next one, after the answer, fail as well.
        Assert.Equal("menu", Navigator.lastPanel);
        Held.Set();
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        driver.Wait(1);
        GoBack();
        Assert.Equal("home", Navigator.lastPanel);
    }

    [Fact]
    public void Badges_follow_the_data_of_the_player()
    {
        Open();
        Assert.Equal(0, Navigator.CountOf(ActionButton.mainPresentActionButton));
        Replies["users"] = """{"csrf_token":"t1","user_data":{"profile":{"main_character":"10010011"},"box_item_cnt":2}}""";
        Ask(new OutGameAPIRequestStatus<OutGameAPIDataManager.UserDataJSONFormatChild>(), client.GetUserData);
        // The navigator takes up new data in its own frame, so the count is read one frame later.
        driver.Frame();
        Assert.Equal(2, Navigator.CountOf(ActionButton.mainPresentActionButton));
    }

    /// <summary>
    /// What follows the colon picks a group within the screen and does not change where the banner
    /// leads. "dojo" opens the contest, and an unknown link leaves the player at home.
    /// </summary>
    [Theory]
    [InlineData("gacha", "gacha")]
    [InlineData("mission:daily", "mission")]
    [InlineData("dojo", "compe")]
    [InlineData("shop:event", "shop")]
    [InlineData("nowhere", "home")]
    public void A_banner_leads_to_its_place(string link, string end)
    {
        OpenStore();
        Replies["battle/info"] = """{"dojo_battle":{"end":9999999999999}}""";
        Replies["users/home_banner"] = $$"""{"data":[{"link":"{{link}}"}]}""";
        Open();
        Assert.True(driver.WaitUntil(static () => IsVisible("Home_Banner_Area")));
        driver.Wait(1);
        driver.Tap("banners");
        driver.Wait(1);
        Assert.Equal(end, Navigator.lastPanel);
    }

    [Fact]
    public void Banners_are_turned_one_after_the_other()
    {
        Replies["users/home_banner"] = """{"data":[{},{},{}]}""";
        Open();
        Assert.True(driver.WaitUntil(static () => IsVisible("Home_Banner_Area")));
        driver.Wait(1);
        var banners = Driver.Find("banners")!;
        Flick(banners.Rect.PointToWorld(default), new(-300, 0));
        // A banner at 0 is the one in view, so the flick to the left has brought the second.
        Assert.Equal(0, banners.Children[1].Rect.Position.X);
        // Whoever puts the finger down while one still slides has to begin anew.
        driver.WaitUntil(() => banners.Children[1].Rect.Position.X < 0, 6);
        // The second banner has begun to slide away by itself when the finger comes down. The
        // flick has to bring the third into view, and not go one too far by counting the slide as
        // well.
        Flick(banners.Rect.PointToWorld(default), new(-300, 0), rest: 0.5f);
        Assert.Equal(0, banners.Children[2].Rect.Position.X);
    }

    [Fact]
    public void A_banner_stays_as_long_as_a_finger_is_on_it()
    {
        Replies["users/home_banner"] = """{"data":[{},{}]}""";
        Open();
        Assert.True(driver.WaitUntil(static () => IsVisible("Home_Banner_Area")));
        driver.Wait(1);
        var banners = Driver.Find("banners")!;
        Input.Feed.Move(Stage.WorldToScreen(banners.Rect.PointToWorld(default)));
        Input.Feed.Press(PointerButton.Left);
        // Six seconds are enough for a banner to turn by itself, as the wait after the release
        // shows; so it is the finger that holds it here.
        driver.Wait(6);
        Assert.Equal(0, banners.Children[0].Rect.Position.X);
        Input.Feed.Release(PointerButton.Left);
        driver.Wait(6);
        Assert.Equal(0, banners.Children[1].Rect.Position.X);
    }

    [Fact]
    public void Banners_that_were_refused_can_be_asked_for_again()
    {
        Replies["users/home_banner"] = """{"err":1}""";
        Open();
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // Set while the box is still open, because answer 1 asks again and must meet the new
        // reply.
        Replies["users/home_banner"] = """{"data":[{"link":"battle"}]}""";
        Answer(1);
        Assert.True(driver.WaitUntil(static () => IsVisible("Home_Banner_Area")));
    }

    [Fact]
    public void Banners_stay_when_others_are_refused()
    {
        Replies["users/home_banner"] = """{"data":[{"disp_period":true,"end":-1}]}""";
        Open();
        Assert.True(driver.WaitUntil(static () => IsVisible("Home_Banner_Area")));
        driver.Wait(1);
        Replies["users/home_banner"] = """{"err":1}""";
        // Its time is over, so that a tap asks for others.
        driver.Tap("banners");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // Answer 0 gives up asking; the banner that was there before has to stay in view.
        Answer(0);
        Assert.True(IsVisible("Home_Banner_Area"));
    }

    [Fact]
    public void A_film_takes_the_place_of_another_and_closes_by_itself()
    {
        var area = new SceneObject("VideoSafeArea") { Place = Place.Fill() };
        var navigator = new SceneMenuButtonsController { VideoSafeArea = area };
        // Just the navigator and its area are placed, without a server or the rest of the house.
        Stage.Place(new SceneObject("house") { Place = Place.Fill(), Components = { navigator }, Children = { area } });
        navigator.PlayVideo();
        driver.Wait(0.5f);
        var player = navigator.PlayVideo();
        Assert.True(driver.WaitUntil(() => player.film.line.Text.Length > 0));
        // The second film has begun while the first was still running, so a single child means
        // that the first has been removed.
        Assert.Single(area.Children);
        driver.Tap("film_button_skip");
        // Skipping asks first, and answer 0 is the one that ends the film.
        Answer(0);
        Assert.True(driver.WaitUntil(() => !player.Object.ActiveSelf));
    }

    [Fact]
    public void A_festival_without_a_screen_is_explained_before_its_first_match()
    {
        Replies["battle/info"] = """{"event_battle":[{"event_id":"16","help_id":"100016","room_type":"1","end":9999999999999,"event_mode_1_data":{"disp_main_character":"10030011"}}]}""";
        Replies["help/info"] = """{"err":0,"help_page":[{"title":"夜市","description":"今夜だけです。"}]}""";
        // Marks two other pages of help as seen, which could otherwise open in place of the one
        // about the festival.
        foreach (string seen in (string[])["100001", "100005"]) SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp[seen] = 9;
        Open();
        Go("battle");
        driver.Wait(1);
        driver.Tap("flag_event");
        Assert.True(driver.WaitUntil(static () => Driver.Find("button_close") is { } close && Driver.IsReachable(close)));
        // The match has to wait until the help is closed, so its window must not be there yet.
        Assert.False(BattleMatchingWindow.GetInstance().IsShow);
        driver.Wait(0.5f);
        driver.Tap("button_close");
        Assert.True(driver.WaitUntil(static () => BattleMatchingWindow.GetInstance().IsShow));
        // Its girl waits there, and only there.
        var room = BattleMatchingWindow.GetInstance().Room;
        Assert.Equal("10030011", room.HostOutfit);
        // The room is shared by both windows, so the girl of the festival has to leave it before a
        // match between friends.
        BattleMatchingWindow.GetInstance().Hide("");
        BattleFriendInputPasswordWindow.GetInstance().Show();
        Assert.Null(room.HostOutfit);
    }

    [Fact]
    public void Whoever_leaves_the_battle_tab_at_once_finds_the_girls_on_their_stair_again()
    {
        Replies["battle/info"] = """{"mvp":{"mvp_char_id":["999","999","999","999","999","999","999","999","999","999","999","999"]}}""";
        Open();
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        Navigator.ChangePanel("battle");
        Assert.True(driver.WaitUntil(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN }));
        // Leaves as soon as the tab has opened, while the girls may still be moving to their
        // places.
        Go("menu");
        Go("battle");
        driver.Wait(1);
        // All faces have to be at one height again; rounding keeps tiny differences of the numbers
        // from counting.
        Assert.Single(Stage.Find<BattleRankAreaController>()!.Slots.Select(static slot => MathF.Round(slot.Face.Rect.Position.Y)).Distinct());
    }

    [Fact]
    public void What_screens_have_loaded_takes_no_memory_after_the_player_has_left_them()
    {
        OpenStore();
        Replies["shop/list"] = Goods;
        Open();
        // The voices of all screens have one place, which stays.
        Assert.NotNull(AudioVoice.Instance);
        string[] before = Settle();
        Go("battle");
        Go("sorrin");
        // Makes the screen load her whole figure too, so that this is among the things to be given
        // back.
        MainTamsuCanvasController.instance!.ShowFullCharacterBody();
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        Navigator.ChangePanelToMissionWithCategory("supporter");
        foreach (string key in new[] { "presentbox", "story", "gacha", "menu" }) Go(key);
        Navigator.ChangePanelToShopWithCategory("normal");
        driver.Wait(1);
        // Proves that the tour has loaded something; without it the comparison below could pass
        // with nothing to release.
        Assert.Contains("GatyaIcon_20010001", CAddressableAsset.dumpADB());
        Go("home");
        Assert.Equal(before, Settle());

        string[] Settle()
        {
            // Waits because what a screen has loaded is let go some time after it closes. The
            // lines are sorted, so a different order of loading doesn't count as a difference.
            driver.Wait(11);
            return [.. CAddressableAsset.dumpADB().Split('\n').Order()];
        }
    }

    /// <summary>
    /// Returns as soon as home is chosen; requests of the house may still be open, so a test that
    /// calls the navigator directly has to wait for them itself.
    /// </summary>
    void Open()
    {
        Stage.LoadScene(OutGameAPIDataManager.outGameSceneName);
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance is { lastPanel: "home" }));
    }

    /// <summary>
    /// Waits for open requests first, because the navigator refuses to change while one is under
    /// way. It does not check that the screen has opened, so it also serves where the change is to
    /// be refused.
    /// </summary>
    void Go(string key)
    {
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        Navigator.ChangePanel(key);
        driver.Wait(0.5f);
    }
}

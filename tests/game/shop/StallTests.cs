/*
 * Runs the shop panel against a server whose replies each test writes itself. `stalls` holds the
 * list of goods; `Tell` turns it into the reply to shop/list, `Place` puts the panel on the stage,
 * and `Enter` does both and waits until the panel can be used. A test therefore changes `stalls`
 * before `Enter`, and has to call `Tell` again for later changes to reach the panel. What the shop
 * remembers between visits is static, so the constructor clears it for each test. The theories at
 * the end check rules for pictures, times, ages and dates by direct calls, without a panel.
 */
using Category = Zuvanta.Shop.ShopController.CategoryGroup.Category;
using Row = Zuvanta.Shop.ShopController.CategoryGroup.Category.Item;

namespace Zuvanta.Tests;

/// <summary>The stalls with a server whose goods the test decides.</summary>
public sealed class StallTests : ServerStage
{
    /// <summary>
    /// `Asked` records the method with the path, whereas `Replies` is keyed by the path alone.
    /// </summary>
    const string Buy = "POST shop/buy_item", List = "GET shop/list";

    /// <summary>
    /// Key 1 is the stall that tests enter as "normal". Its one ware costs 100, so the 500 coins
    /// from the constructor buy five at most.
    /// </summary>
    readonly ShopItemsListResult stalls = new() { shop_item = { ["1"] = [Ware("1", 101, "20010001", "お茶", 100)] } };

    public StallTests()
    {
        // Has to come first, because the next line writes into the user data that signing in
        // brings.
        SignIn();
        client.userDataFromServer!.user_data = new() { savedata = { coin = 500 }, profile = { main_character = "10010011" } };
        OpenStore();
        // These fields are static: a value left by an earlier test would lead the panel to another
        // group, girl or way back.
        ShopController.info.group_id = null;
        ShopController.info.char_id = ShopController.backToPanel = null;
    }

    static Category.id Open => ShopController.CategoryGroup.cid;

    static string[] Goods => [.. Rows.Select(static row => row.Find<Label>("shop_item_head_panel_template/shop_itemname")!.Text)];

    /// <summary>
    /// Reads the panel anew at each use. Hidden rows are left out, and the greatest Y comes first,
    /// so that the names are compared in the order from top to bottom.
    /// </summary>
    static IEnumerable<SceneObject> Rows => Driver.Find("mainArea_scroll_forMainPanel_tab")!.Get<ScrollView>()!.Content.Children.Where(static row => row.ActiveSelf).OrderByDescending(static row => row.Rect.Position.Y);

    /// <summary>
    /// Without a wish the sale wins if it has goods, else hogyoku opens. A wish for the sale falls
    /// back to hogyoku when nothing is on sale, and a wish for Event holds even during one.
    /// </summary>
    [Theory]
    [InlineData(Category.id.none, false, Category.id.hogyoku)]
    [InlineData(Category.id.none, true, Category.id.sale)]
    [InlineData(Category.id.sale, false, Category.id.hogyoku)]
    [InlineData(Category.id.Event, true, Category.id.Event)]
    public void The_player_comes_to_the_stall_that_was_asked_for_or_has_something_to_celebrate(Category.id wanted, bool isCelebrating, Category.id opened)
    {
        // One line under key 5 is enough to bring up the sale tab, even at a price of 0.
        if (isCelebrating) stalls.shop_item["5"] = [Ware("5", 1, "20030001", "お祝い", 0)];
        Enter(wanted.ToString());
        Assert.Equal(opened, Open);
        Assert.Equal(isCelebrating, Driver.Find("category_tab_sale") != null);
        // The next visit begins anew.
        var panel = Stage.Find<ShopController>()!;
        panel.hide();
        Assert.True(driver.WaitUntil(() => !panel.Object.IsActive));
        // The open category is static and outlives the panel; were it not back at none, the next
        // visit would start from the old stall.
        Assert.Equal(Category.id.none, Open);
    }

    /// <summary>A card comes in two steps: first the usual one, then its own art.</summary>
    [Theory]
    [InlineData("20010001", false)]
    [InlineData("62000010", true)]
    public void A_picture_that_nobody_has_waited_for_is_there_at_the_next_visit(string item, bool isArt)
    {
        // The object's name ends in a space, so the one before the slash belongs to the path.
        string picture = $"icon_space/normal {item} /GatyaIcon/item";
        // A picture still loaded from earlier would appear at once, and the slowness set next
        // would have no effect.
        Catalogue.ReleaseUnused();
        // Only addresses with this item are held up, for far longer than the second that `Enter`
        // waits, so the panel is hidden before the picture has come.
        Catalogue.Slowness = address => address.Contains(item) ? 60 : 0;
        if (isArt) stalls.shop_item["1"] = [Art(601, item, "鶴")];
        Enter("normal");
        var panel = Stage.Find<ShopController>()!;
        panel.hide();
        Assert.True(driver.WaitUntil(() => !panel.Object.IsActive));
        Catalogue.Slowness = null;
        // The stall is chosen while the panel is still inactive, in the same order as in `Place`.
        panel.changeCategory("normal");
        panel.Object.ActiveSelf = true;
        driver.Wait(2);
        Assert.True(IsVisible(picture));
        Assert.Equal(item, Driver.Find(picture)!.Get<Picture>()!.Sprite?.Name);
    }

    [Fact]
    public void Plus_and_minus_stop_where_the_money_ends()
    {
        // With 500 coins at 100 each, one leaves 400, two leave 300 and five leave 0. Minus is
        // shut at one, plus at five.
        Enter("normal");
        driver.Tap("shop_button_exchange");
        Assert.True(driver.WaitUntil(static () => Stage.Find<ShopSmallWindow>() is { m_mode: 0 }));
        Assert.False(IsUsable("main_button_coinsMinus"));
        driver.Tap("main_button_coinsPlus");
        driver.Wait(0.2f);
        Assert.Equal(("2", "300"), (TextOf("item_selectNumber/text_number"), TextOf("number_group/text_after_number")));
        // Holding the button repeats the step. The time is enough to get from 2 to 5, where the
        // money and not the release ends it.
        Hold("main_button_coinsPlus", 1.5f);
        Assert.Equal(("5", "0"), (TextOf("item_selectNumber/text_number"), TextOf("number_group/text_after_number")));
        Assert.False(IsUsable("main_button_coinsPlus"));

        Replies["shop/buy_item"] = """{"err":0,"remain_coin":0,"last_item":[{"item_id":"20010001","item_type":"001","quantity":5}]}""";
        driver.Tap("small_window_button_exchange");
        // The first request for the list came from `Enter`; the second shows that the stall is
        // loaded again after the purchase. Waiting for the open requests to end makes sure that
        // its reply has been taken in.
        Assert.True(driver.WaitUntil(() => Asked.Count(static request => request == List) == 2 && client.RequestIDsEmpty()));
        // All five go in one request with a count.
        Assert.Equal(5, CUtil.fromJson<ShopItemInput>(LastRequestTo("shop/buy_item").Body)!.count);
        driver.Wait(0.5f);
        Assert.Equal("持ち物 5", TextOf("possession_head_text/number_text"));
        // The reply left 0 coins, so not even one more can be afforded.
        Assert.False(IsUsable("shop_button_exchange"));
    }

    [Fact]
    public void Who_closes_the_window_has_bought_nothing()
    {
        Enter("normal");
        driver.Tap("shop_button_exchange");
        // The second tap comes before the window has been waited for, and mustn't open another.
        driver.Tap("shop_button_exchange");
        Assert.True(driver.WaitUntil(static () => Stage.Find<ShopSmallWindow>() is { m_mode: 0 }));
        Assert.Single(Stage.FindAll<ShopSmallWindow>());
        driver.Wait(0.5f);
        GoBack();
        Assert.True(driver.WaitUntil(static () => Stage.Find<ShopSmallWindow>() == null));
        // Leaves time for a purchase sent by mistake to turn up in `Asked`.
        driver.Wait(0.5f);
        Assert.DoesNotContain(Buy, Asked);
    }

    [Fact]
    public void What_is_out_of_season_is_not_sold_and_the_stall_is_laid_anew()
    {
        // Both dates lie long in the past, so the sale has ended, though the line itself is still
        // enabled.
        stalls.shop_item["1"][0].game_item!.start_date = 1;
        stalls.shop_item["1"][0].game_item!.end_date = 2;
        Enter("normal");
        // Changed only after the panel has loaded the old list: the new ware can appear only if
        // the panel asks again once the box is closed.
        stalls.shop_item["1"] = [Ware("1", 102, "20010002", "おまんじゅう", 200)];
        Tell();
        driver.Tap("shop_button_exchange");
        Assert.True(driver.WaitUntil(static () => BoxText == "購入期間外です。"));
        Answer(0);
        Assert.True(driver.WaitUntil(static () => Goods is ["おまんじゅう"]));
        Assert.DoesNotContain(Buy, Asked);
    }

    [Fact]
    public void Without_a_list_the_player_can_try_again_or_leave()
    {
        Replies["shop/list"] = """{"err":9}""";
        // `Enter` won't do here, since it would overwrite the failing reply and wait for a panel
        // that is ready.
        Place();
        for (int tries = 1; tries <= 2; tries++)
        {
            Assert.True(driver.WaitUntil(static () => BoxText != null));
            Assert.Equal(tries, Asked.Count(static request => request == List));
            // Button 1 asks for the list again, which the count in the next round confirms; button
            // 0 then gives up and takes the panel away.
            Answer(tries == 1 ? 1 : 0);
        }
        Assert.True(driver.WaitUntil(static () => Driver.Find("ShopPanel") == null));
    }

    [Fact]
    public void Card_art_is_shown_series_by_series()
    {
        // The digits after 62 name the series: 62001010 and 62001020 belong to group 1, 62002010
        // to group 2. 62009010 fits no group and group 3 has no goods, so neither is shown.
        stalls.shop_item["6"] = [Art(601, "62001010", "藍の鶴"), Art(602, "62002010", "紅の鶴"), Art(603, "62001020", "藍の梅"), Art(604, "62009010", "迷子")];
        stalls.fuda_group = [new() { fuda_group_id = 2, description = "紅摺り", variation_id = "10040011" }, new() { fuda_group_id = 1, description = "藍摺り", variation_id = "10020011" }, new() { fuda_group_id = 3 }];
        // A group chosen beforehand opens directly, without the window that asks for one.
        ShopController.info.fuda_group_id = 1;
        Enter("card");
        Assert.Equal(["藍の鶴", "藍の梅"], Goods);
        Assert.Null(Stage.Find<ShopWindowGroupSelect>());

        // The strip leads to the others, in the order in which the server tells of them.
        driver.Tap("button_Select_on_tab");
        Assert.True(driver.WaitUntil(static () => Stage.Find<ShopWindowGroupSelect>() is { m_mode: 0 }));
        Assert.Equal(["紅摺り", "藍摺り"], Stage.FindAll<Label>().Where(static label => label.Object.IsActive && label.Name == "playernameTMP").Select(static label => label.Text));
        // Each banner has a button of this name; the one found belongs to group 2, which the
        // server lists first.
        driver.Tap("FudaeSetting_Button_SetType");
        Assert.True(driver.WaitUntil(static () => Goods is ["紅の鶴"]));

        // The girls on the banners have gone with the window.
        Assert.True(driver.WaitUntil(static () => Stage.Find<ShopWindowGroupSelect>() == null));
        // Loading adds a holder and `Release` takes it away. The sheet becomes invalid only if
        // that was the last one, so a banner that kept its figure would show up here.
        var girl = Catalogue.Load<SpriteSheet>("figures/parts/" + CharacterTable.Shared.FindVariation("10040011")!.Figure);
        girl.Release();
        Assert.False(girl.IsValid);
    }

    /// <summary>The goals of a girl lead to her line, also while she has no supporters yet.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_comes_for_a_girl_is_asked_at_once_if_she_can_be_supported(bool isReady)
    {
        stalls.shop_item["4"] = [new() { shop_id = "4", id = 3, enable = isReady, display_name = "みつきを応援", iap_item = new() { iapid = "support.003", type = 1, char_id = "003" } }];
        ShopController.info.char_id = "003";
        SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp["100008"] = int.MaxValue;
        Enter("supporter");
        Assert.Equal(["みつきを応援"], Goods);
        // There is no tap in between: the window has to open by itself within the second that
        // `Enter` waits. A line that isn't enabled is still listed, but doesn't ask.
        Assert.Equal(isReady, Stage.Find<ShopSmallWindow>() != null);
    }

    [Fact]
    public void A_closed_stall_says_so_and_keeps_its_place()
    {
        // Notices are keyed by stall like the goods, 3 being the event tab, and the name is shown
        // word for word.
        stalls.mente_info["3"] = new() { name = "祭りの屋台は、お休みです。" };
        Enter("normal");
        driver.Tap("category_tab_event");
        Assert.True(driver.WaitUntil(static () => BoxText == "祭りの屋台は、お休みです。"));
        Assert.Empty(Goods);
    }

    /// <summary>
    /// An icon_id goes before everything else. Otherwise the type decides: 001 takes the item's own
    /// id, 007 a shared picture, 012 the whole some_id, and 013 and 014 its last four digits, so
    /// that 0031025 gives Skill_eff_1025. For 0032025 there is no picture, and the name is empty.
    /// </summary>
    [Theory]
    [InlineData("", "20010001", "001", "", "20010001")]
    [InlineData("bundle_red", "20030001", "015", "", "bundle_red")]
    [InlineData("", "20070001", "007", "", "20030001")]
    [InlineData("", "20120001", "012", "10030012", "10030012")]
    [InlineData("", "20130001", "013", "0030007", "Motion_0007")]
    [InlineData("", "20140001", "014", "0031025", "Skill_eff_1025")]
    [InlineData("", "20140001", "014", "0032025", null)]
    [InlineData("", "10019", "006", "", "shogo")]
    [InlineData("", "61000001", "016", "", "Fuda_61XXXXXX")]
    public void Every_kind_of_item_has_its_picture(string icon, string id, string type, string some, string? picture)
    {
        var item = new ItemDataJSONFormat { icon_id = icon, item_id = id, item_type = type, extra = some.Length > 0 ? new() { some_id = some } : null };
        Assert.Equal(picture == null ? "" : "GatyaIcon/GatyaIcon_" + picture, ShopController.getGatyaIconFilename(item));
    }

    /// <summary>
    /// Parts of a unit are dropped: 91 minutes are one hour, and 50 hours are two days. What is
    /// over stays at 0 minutes. The odd halves keep the result the same although the clock runs on
    /// during the test.
    /// </summary>
    [Theory]
    [InlineData(50 * 60 + 1, "あと2日")]
    [InlineData(91, "あと1時間")]
    [InlineData(2.5, "あと2分")]
    [InlineData(0.5, "あと0分")]
    [InlineData(-5, "あと0分")]
    public void The_time_that_is_left_is_told_in_its_largest_unit(double minutes, string text) =>
        Assert.Equal(text, Row.getRemainingString(DateTimeOffset.UtcNow.AddMinutes(minutes).ToUnixTimeMilliseconds()));

    /// <summary>Whoever has turned 16 or 20 this month counts as that old for all of it.</summary>
    [Theory]
    [InlineData(2010, 6, 5000)]
    [InlineData(2009, 7, 5000)]
    [InlineData(2009, 6, 20000)]
    [InlineData(2005, 7, 20000)]
    [InlineData(2005, 6, 0)]
    public void Minors_may_spend_less(int year, int month, int most)
    {
        // Starts as true, so that the check shows `applyData` turning it off.
        var list = new ShopItemsListResult { disp_iap_birth_dialog = true };
        // Seen from June 2025, June 2009 makes 16 and a limit of 20000, July 2009 still 15 and
        // 5000. From 20 on the limit is 0.
        new Allowance(list).applyData(new() { year = year, month = month }, new(2025, 6, 15));
        Assert.Equal((false, most), (list.disp_iap_birth_dialog, list.max_price_count));
    }

    /// <summary>
    /// Seen from June 2025, the month must lie at least 3 and at most 130 years back, both ends
    /// included. A leading zero makes no difference.
    /// </summary>
    [Theory]
    [InlineData("2022", "06", true)]
    [InlineData("2022", "07", false)]
    [InlineData("1895", "6", true)]
    [InlineData("1894", "6", false)]
    [InlineData("2000", "13", false)]
    [InlineData("2000", "", false)]
    [InlineData("x", "1", false)]
    public void Only_a_month_in_which_somebody_can_have_been_born_is_taken(string year, string month, bool isTaken) =>
        Assert.Equal(isTaken, ShopSmallWindowBuyAge.checkDate(year, month, new(2025, 6, 15)));

    static ShopItemJSONFormat Ware(string shop, int id, string item, string name, int price) => new()
    {
        shop_id = shop, id = id, enable = true,
        game_item = new() { cost_type = Price.Coins, price = price, item_data = new() { item_id = item, item_name = name, item_type = "001", quantity = 1 } },
    };

    static ShopItemJSONFormat Art(int id, string art, string name)
    {
        // The line says stall 6 even where a test files it under another key, as the one about
        // late pictures does with 1.
        var line = Ware("6", id, art, name, 300);
        (line.game_item!.item_data.item_type, line.game_item.item_data.extra) = (ItemType.CardArt, new() { some_id = art });
        return line;
    }

    static bool IsUsable(string button) => Driver.Find(button)!.Get<Button>()!.IsUsable;

    /// <summary>
    /// The reply is a snapshot: later changes to `stalls` stay unknown to the panel until this is
    /// called again.
    /// </summary>
    void Tell() => Replies["shop/list"] = CUtil.toJson(stalls, false);

    /// <summary>Puts the stalls on the stage, and waits until the player can act.</summary>
    void Enter(string stall)
    {
        // The reply must be ready before the panel becomes active and asks for it.
        Tell();
        Place(stall);
        Assert.True(driver.WaitUntil(static () => Stage.Find<ShopController>() is { m_mode: 0 }));
        driver.Wait(1);
    }

    static void Place(string stall = "none")
    {
        var panel = Catalogue.LoadNow<Template>("Panels/shop").Result!.Build();
        // Kept inactive until the stall is set; otherwise the panel would start before it knows
        // where to open.
        panel.ActiveSelf = false;
        Stage.Place(panel).Get<IPanel>()!.changeCategory(stall);
        panel.ActiveSelf = true;
    }

    void Hold(string button, float seconds)
    {
        // A press acts where the pointer is, so the pointer has to be moved first.
        Input.Feed.Move(Stage.WorldToScreen(Driver.Find(button)!.Rect.WorldPosition));
        Input.Feed.Press(PointerButton.Left);
        driver.Wait(seconds);
        Input.Feed.Release(PointerButton.Left);
        // One more frame lets the release take effect before the test reads the result.
        driver.Frame();
    }
}

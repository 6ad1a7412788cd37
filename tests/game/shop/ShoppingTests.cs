/*
 * Plays through the shop in the running game by tapping named buttons, and judges the outcome by
 * the client's user data and by what the screen shows. A test first calls Arrival.Start, then
 * Visit to open the shop, and goes on with Choose and Tap, which check that their target can be
 * reached before touching it. Belongings sums up coins, free gems and tea, so purchases can be
 * stated as differences from the first reading. Since replies arrive some frames after a tap,
 * results are awaited with driver.WaitUntil before the next step builds on them.
 */
namespace Zuvanta.Tests;

/// <summary>A walk along the stalls by taps alone, with the server and the store that players get.</summary>
public sealed class ShoppingTests : GameStage, IDisposable
{
    const string Tea = "20010001";
    const int CardBack = 61000001;

    readonly LocalFiles files = new();

    public ShoppingTests() => driver.BeforeFrame = AwaitRequests;

    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    static OutGameAPIDataManager.UserDataJSONFormatChild Data => Client.userDataFromServer!.user_data;

    /// <summary>
    /// Reads the client's current data on each call, so a condition given to WaitUntil sees new
    /// values, while a tuple kept in a variable stays as it was.
    /// </summary>
    static (int Coins, int Gems, int Tea) Belongings => (Data.savedata.coin, Data.savedata.free_gem, ShopController.CategoryGroup.Category.Item.getUserQuantity(Data, Tea));

    public void Dispose()
    {
        // The stage is reset while the files still exist, and they are disposed of after it.
        Stage.Reset();
        files.Dispose();
    }

    [Fact]
    public void Tea_gems_and_the_back_of_the_cards_are_bought_given_used_and_still_there_after_a_restart()
    {
        Arrival.Start(driver);
        // The starting amounts are unknown here, so later checks add to or subtract from these
        // three numbers.
        var (coins, gems, tea) = Belongings;

        Visit();
        Choose("はじめの宝玉");
        Tap("small_window_button_buy");
        Assert.True(driver.WaitUntil(() => Belongings.Gems == gems + 50));

        Tap("category_tab_normal");
        Choose("お茶");
        // One tap on plus raises the amount, and the exchange is then expected to bring 2 tea for
        // 200 coins.
        Tap("main_button_coinsPlus");
        Tap("small_window_button_exchange");
        Assert.True(driver.WaitUntil(() => Belongings == (coins - 200, gems + 50, tea + 2)));

        Tap("category_tab_card");
        Choose("札の裏「藍の麻の葉」");
        Tap("small_window_button_exchange");
        // The 3200 coins are 200 for the tea and 3000 for the card back.
        Assert.True(driver.WaitUntil(() => Belongings.Coins == coins - 3200));
        // Nobody needs two of it.
        Assert.True(driver.WaitUntil(static () => Driver.Find("shop_button_exchange") is { } tag && !tag.Get<Button>()!.Interactable));
        Assert.Equal("入手済み", TextOf("shop_button_exchange/price"));

        UseCardBack();
        GiveTea();
        // Two tea bought and one given leave tea + 1. This copy is also what the data must equal
        // after the restart.
        var belongings = Belongings;
        Assert.Equal((coins - 3200, gems + 50, tea + 1), belongings);

        files.Restart();
        Arrival.Start(driver);
        Assert.Equal(belongings, Belongings);
        Assert.Contains(Data.fuda_deck.select_id, static card => card.fuda_id == CardBack);
        Visit();
        // The gem pack bought at the beginning has to stay sold out after the restart too.
        Assert.True(driver.WaitUntil(static () => TagOf("はじめの宝玉") is { Interactable: false }));
    }

    [Fact]
    public void A_girl_who_is_supported_says_thanks_twice()
    {
        Arrival.AllowGifts();
        Arrival.Start(driver);
        string girl = Client.GetMainCharacterID();
        var rise = Client.Ask<int>(static status => Client.PostDevelop(10, status));
        Assert.True(driver.WaitUntil(() => rise.finished));
        Visit();
        Tap("category_tab_subscription");
        // Help opens a moment after the page.
        driver.Wait(0.5f);
        Tap("shop_button_join");
        Tap("small_window_button_join");
        // The order counts: the clip ending in 0290 must be heard before the wait for 0310 starts.
        // For a girl X the first clip is Voice_X/3X0290.
        foreach (string line in (string[])["0290", "0310"])
        {
            var thanks = Catalogue.LoadNow<SoundClip>($"Voice_{girl}/3{girl}{line}").Result!;
            Assert.True(driver.WaitUntil(() => AudioVoice.Instance.audioSource is { IsPlaying: true } voice && voice.Clip == thanks));
        }
        Assert.True(driver.WaitUntil(static () => Driver.Find("shop_button_cancel") != null));
        Assert.True(Data.support[girl].flag);
        // Now she only shows again what that brings.
        Tap("shop_button_cancel");
        Tap("main_button_cancel");
        Assert.Null(Driver.Find("small_window_button_join"));
    }

    /// <summary>Whatever is tapped and however soon, nothing breaks, gets stuck or is paid without being given.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_stalls_take_any_taps(int seed)
    {
        Arrival.Start(driver);
        Visit();
        // A fixed seed repeats the same sequence of random numbers, which helps to replay a
        // failure.
        var random = new Random(seed);
        for (int i = 0; i < 200; i++)
        {
            // Buttons whose names begin with "bar_" are left out, as they lead to other screens,
            // like bar_menu and bar_sorrin below.
            Button[] buttons = [.. Stage.FindAll<Button>().Where(static button => button.IsUsable && Driver.IsReachable(button.Object) && !button.Name.StartsWith("bar_", StringComparison.Ordinal))];
            if (buttons.Length > 0) driver.Tap(buttons[random.Next(buttons.Length)].Object);
            // Pauses run from nothing up to half a second, so some taps fall into transitions and
            // open requests.
            driver.Wait(random.NextSingle() * 0.5f);
        }
        driver.Wait(3);
        Assert.True(Arrival.GoBackHome(driver));
        // What the client believes after all the tapping is compared with what it holds once the
        // user data has been fetched again.
        var belongings = Belongings;
        var refresh = Client.Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(Client.GetUserData);
        Assert.True(driver.WaitUntil(() => refresh.finished));
        Assert.Equal(belongings, Belongings);
    }

    void Visit()
    {
        Tap("bar_shop");
        Assert.True(driver.WaitUntil(static () => Stage.Find<ShopController>() is { m_mode: 0 }));
        // The last screen is still on its way out, and the first time there is a page of help.
        driver.Wait(0.5f);
        Assert.True(Arrival.PassTo(driver, "category_tab_normal"));
    }

    /// <summary>The price tag of something that lies on the counter.</summary>
    static Button? TagOf(string ware) =>
        Array.Find(Stage.FindAll<Label>(), label => label.Object.IsActive && label.Name == "shop_itemname" && label.Text == ware)?.Object.Parent!.Parent!.GetAllInChildren<Button>()[^1];

    void Choose(string ware)
    {
        // TagOf gives null while the ware isn't shown, and the pattern then counts as not ready.
        // Otherwise it climbs two parents up from the label and takes the last button found there.
        Assert.True(driver.WaitUntil(() => TagOf(ware) is { IsUsable: true } tag && Driver.IsReachable(tag.Object)));
        driver.Tap(TagOf(ware)!.Object);
    }

    void UseCardBack()
    {
        Tap("bar_menu");
        Tap("menu_button_fuda_setting");
        Tap("FudaeSetting_Button_Back");
        Tap($"{CardBack}");
        // Waits for the deck in the user data to hold the card, so the choice is stored before the
        // screen is left.
        Assert.True(driver.WaitUntil(static () => Data.fuda_deck.select_id.Any(static card => card.fuda_id == CardBack)));
        driver.Wait(0.5f);
        GoBack();
    }

    void GiveTea()
    {
        int tea = Belongings.Tea;
        Tap("bar_sorrin");
        Tap("tab_present");
        // Help opens a moment after the page.
        driver.Wait(0.5f);
        Tap("present1Area/GatyaIcon");
        // Waiting for open requests too lets the caller read Belongings straight afterwards
        // without a late reply changing them.
        Assert.True(driver.WaitUntil(() => Belongings.Tea == tea - 1 && Client.RequestIDsEmpty()));
    }

    void Tap(string name)
    {
        // A button that can't be reached fails the test here under its own name, before any tap.
        Assert.True(Arrival.PassTo(driver, name), $"{name} can't be reached.");
        driver.Tap(name);
    }
}

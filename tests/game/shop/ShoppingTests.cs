using Zuvanta.Shop;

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

    static (int Coins, int Gems, int Tea) Belongings => (Data.savedata.coin, Data.savedata.free_gem, ShopController.CategoryGroup.Category.Item.getUserQuantity(Data, Tea));

    public void Dispose()
    {
        Stage.Reset();
        files.Dispose();
    }

    [Fact]
    public void Tea_gems_and_the_back_of_the_cards_are_bought_given_used_and_still_there_after_a_restart()
    {
        Arrival.Start(driver);
        var (coins, gems, tea) = Belongings;

        Tap("bar_shop");
        Choose("はじめの宝玉");
        Tap("small_window_button_buy");
        Tap("pay");
        Assert.True(driver.WaitUntil(() => Belongings.Gems == gems + 50));

        Tap("category_tab_normal");
        Choose("お茶");
        Tap("main_button_coinsPlus");
        Tap("small_window_button_exchange");
        Assert.True(driver.WaitUntil(() => Belongings == (coins - 200, gems + 50, tea + 2)));

        Tap("category_tab_card");
        Choose("札の裏「藍の麻の葉」");
        Tap("small_window_button_exchange");
        Assert.True(driver.WaitUntil(() => Belongings.Coins == coins - 3200));
        // Nobody needs two of it.
        Assert.True(driver.WaitUntil(static () => Driver.Find("shop_button_exchange") is { } tag && !tag.Get<Button>()!.Interactable));
        Assert.Equal("入手済み", TextOf("shop_button_exchange/price"));

        UseCardBack();
        GiveTea();
        var belongings = Belongings;
        Assert.Equal((coins - 3200, gems + 50, tea + 1), belongings);

        files.Restart();
        Arrival.Start(driver);
        Assert.Equal(belongings, Belongings);
        Assert.Contains(Data.fuda_deck.select_id, static card => card.fuda_id == CardBack);
        Tap("bar_shop");
        Assert.True(driver.WaitUntil(static () => TagOf("はじめの宝玉") is { Interactable: false }));
    }

    /// <summary>The price tag of something that lies on the counter.</summary>
    static Button? TagOf(string ware) =>
        Array.Find(Stage.FindAll<Label>(), label => label.Object.IsActive && label.Name == "shop_itemname" && label.Text == ware)?.Object.Parent!.Parent!.GetAllInChildren<Button>()[^1];

    void Choose(string ware)
    {
        Assert.True(driver.WaitUntil(() => TagOf(ware) is { IsUsable: true } tag && Driver.IsReachable(tag.Object)));
        driver.Tap(TagOf(ware)!.Object);
    }

    void UseCardBack()
    {
        Tap("bar_menu");
        Tap("menu_button_fuda_setting");
        Tap("FudaeSetting_Button_Back");
        Tap($"{CardBack}");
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
        Assert.True(driver.WaitUntil(() => Belongings.Tea == tea - 1 && Client.RequestIDsEmpty()));
    }

    void Tap(string name)
    {
        Assert.True(Arrival.PassTo(driver, name), $"{name} can't be reached.");
        driver.Tap(name);
    }
}

/*
 * Opens the store against written replies and checks what the player and the caller of `init`
 * learn. `heard` collects the result of each opening in order, so it also shows that none is
 * reported twice. A failure is first told in a box.
 */
namespace Zuvanta.Tests.Shop;

/// <summary>What players are told when the store doesn't open.</summary>
public sealed class StoreOpeningTests : ServerStage
{
    const string Products = """{"products":[{"id":"gems","name":"宝玉","yen":120}]}""";

    readonly List<bool> heard = [];

    public StoreOpeningTests()
    {
        // Links the game's product 1 to the store's product gems, so the price of 120 is found
        // only through this list.
        Replies["iap/list"] = """{"iap_key_data":[{"iapid":"1","androidkey":"gems","dmmkey":"gems"}]}""";
        Replies["store/open"] = Products;
        SignIn();
    }

    static IAPManager Store => IAPManager.Instance;

    [Fact]
    public void Prices_are_known_once_it_is_open()
    {
        Assert.Equal(("¥---", 0), (Store.getLocalizedPriceString("1"), Store.getLocalizedPrice("1")));
        Open();
        Assert.Equal(("¥120", 120), (Store.getLocalizedPriceString("1"), Store.getLocalizedPrice("1")));
        Assert.Equal([true], heard);
    }

    [Fact]
    public void A_store_that_sells_nothing_of_the_game_stays_shut()
    {
        // The store answers properly, but its only product isn't in the game's list, which counts
        // as a failure.
        Replies["store/open"] = """{"products":[{"id":"other"}]}""";
        Store.init(heard.Add);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Equal("初期化に失敗しました。\n(NoProductsAvailable)", BoxText);
        Answer(0);
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
        Assert.Equal([false], heard);
    }

    /// <summary>From the second opening on, a store that says nothing is taken to say what it said last.</summary>
    [Fact]
    public void A_silent_store_isnt_awaited_for_ever()
    {
        Open();
        Replies["users/authorize"] = Authorized.Replace("koharu", "akane");
        // Another player signs in, which closes the store again; without that there would be no
        // second opening.
        client.AuthorizeUser("akane", "id", "Android", null);
        Assert.True(driver.WaitUntil(static () => client.userDataFromServer!.user_id == "akane"));
        Assert.False(Store.isInitialized());
        (Held, HeldPath) = (new(), "store/open");
        Store.init(heard.Add);
        // Nothing may be said after 4 seconds, but the box must come within the next 3.
        driver.Wait(4);
        Assert.Null(BoxText);
        Assert.True(driver.WaitUntil(static () => BoxText != null, 3));
        Assert.EndsWith("アプリの再起動が必要です。", BoxText);
        Answer(0);
        Assert.Equal([true, false], heard);
    }

    void Open()
    {
        Store.init(heard.Add);
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
    }
}

/*
 * Opens the shop for a player who has just been given gems, medals and a level, and in two of
 * three scenes goes on from there. The scenes pass through Open, which starts at the menu and
 * hands over a routine. Enter prepares the player and waits for the shop; Follow then runs a
 * second routine, either the tour of button presses or ShowWindows, which starts its windows
 * directly.
 */
using Zuvanta.Scenes.ShellScenes;
using Category = Zuvanta.Shop.ShopController.CategoryGroup.Category;

namespace Zuvanta.Scenes.ShopScenes;

public static class StallScenes
{
    /// <summary>
    /// Enter grants 186 of this item, and the sample line in ShowWindows uses it as its ticket at a
    /// price of 50.
    /// </summary>
    const string Medals = "20110001";

    const int Level = 20;

    /// <summary>What is pressed after each other, and how long it takes to show.</summary>
    static readonly (string Button, float Seconds)[] tour =
    [
        ("icon_space", 1), ("close", 0.6f), ("shop_button_buy", 1), ("main_button_cancel", 0.6f), ("category_tab_hogyoku", 1.5f), ("shop_button_buy", 1), ("main_button_cancel", 0.6f),
        ("category_tab_normal", 0.15f), ("category_tab_normal/text", 1.5f), ("shop_button_exchange", 1), ("main_button_coinsPlus", 0.3f), ("small_window_button_exchange", 1.5f),
        ("category_tab_event", 1.5f), ("shop_button_exchange", 1), ("main_button_cancel", 0.6f), ("category_tab_card", 1.5f), ("category_tab_subscription", 1.5f), ("shop_button_join", 1.5f), ("small_window_button_join", 3), ("shop_button_cancel", 1.5f),
    ];

    [TestScene("stalls", "the stalls as a player with some money finds them, with a server of their own")]
    public static SceneObject Stalls() => Open(static () => Enter());

    [TestScene("stalls-tour", "goes from stall to stall and buys something; with --shots it saves a picture of each step")]
    public static SceneObject Visit()
    {
        // The tour is only prepared here; Follow calls walk once Enter has ended.
        var walk = Tour.Start("stalls", tour);
        return Open(() => Follow(Enter(), walk));
    }

    [TestScene("stall-windows", "the windows that the stalls open seldom; with --shots it saves a picture of each")]
    public static SceneObject Windows()
    {
        // Set before the house opens; ShowWindows sets it back to false after its last window.
        Shots.IsLedByScene = true;
        return Open(static () => Follow(Enter(), ShowWindows));
    }

    static IEnumerator<Wait> ShowWindows()
    {
        // This one object serves twice, as the last of the parts and as the item that the sample
        // line sells.
        var title = new ItemDataJSONFormat { item_id = "10019", icon_id = "10019", item_type = "006", item_name = "称号「お祭り好きの」", description = "二つ名の前半分。", quantity = 1 };
        ItemDataJSONFormat[] parts = [new() { item_id = "20030001", item_name = "宝玉", quantity = 20 }, new() { item_id = "20010004", item_name = "絵はがき", quantity = 3 }, title];
        var line = new ShopItemJSONFormat { enable_char = new() { ["001"] = true, ["003"] = true }, game_item = new() { unique_id = "3.301", cost_type = 5, ticket = Medals, price = 50, item_data = title } };
        // Index numbers these from 0, so the groups get the keys "000", "001" and "002" and the
        // matching fuda_group_id 0, 1 and 2.
        var series = ((string Name, string Girl)[])[("初摺り", "10030011"), ("藍摺り", "10020011"), ("紅摺り", "10040011")];
        (string Name, Func<ControllerBase> Open)[] windows =
        [
            ("once", () => ShopSmallWindow.start(Category.id.Event, line)),
            ("set", () => ShopWindowLineUp.start(parts)),
            ("girls", () => ShopSmallWindowCharSelect.start(line)),
            ("series", () => ShopWindowGroupSelect.start(Category.id.card, series.Index().ToDictionary(static one => $"{one.Index:D3}", one => new ShopController.CategoryGroup.Group([new(null!, line, Category.type.exchange)], new() { fuda_group_id = one.Index, description = one.Item.Name, variation_id = one.Item.Girl })), static _ => { })),
            ("birth", static () => ShopSmallWindowBuyAge.start(false, "1998", "4", null)),
            ("birth-confirm", static () => ShopSmallWindowBuyAge.start(true, "1998", "4", null)),
            ("bought", () => ShopSmallWindowPurchaseInfo.start(line)),
        ];
        foreach (var (name, open) in windows)
        {
            // The table holds functions, so a window comes into being only when its turn is
            // reached.
            var window = open();
            yield return Wait.Seconds(1);
            Shots.Save(name);
            window.stop();
            // Waits on the stopped window before the loop opens the next one.
            yield return window;
        }
        Shots.IsLedByScene = false;
    }

    static SceneObject Open(Func<IEnumerator<Wait>> arrived)
    {
        var house = House.At("menu", arrived);
        House.TakeDeveloperRequests();
        return house;
    }

    /// <summary>
    /// The second routine is asked for only after the first has run to its end, so it can count on
    /// the shop being there.
    /// </summary>
    static IEnumerator<Wait> Follow(IEnumerator<Wait> first, Func<IEnumerator<Wait>> second)
    {
        yield return Wait.For(first);
        yield return Wait.For(second());
    }

    /// <summary>
    /// The order matters: the grants and the level are posted first, then the user data is fetched
    /// with them included, and only then is the shop opened.
    /// </summary>
    static IEnumerator<Wait> Enter()
    {
        var client = OutGameAPIDataManager.instance!;
        yield return client.Ask<AddGemResponseFormat>(status => client.PostAddGem(0, 1150, 8_900, status));
        yield return client.Ask<AddItemResponseJSON>(status => client.PostAddItem(Medals, 186, status));
        yield return client.Ask<int>(status => client.PostDevelop(Level, status));
        yield return client.Ask<UserDataJSONFormatChild>(client.GetUserData);
        SceneMenuButtonsController.instance!.ChangePanel("shop");
        yield return Wait.Until(static () => Stage.Find<ShopController>() is { m_mode: 0 });
        yield return Wait.Seconds(0.5f);
    }
}

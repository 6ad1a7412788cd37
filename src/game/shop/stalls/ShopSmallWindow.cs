/*
 * Builds the purchase dialogue for one row of a stall, whether the store charges for it or the
 * player pays with things already owned. start hands over the stall and the row; from these
 * Address picks the page and Build fills it. With a game price, Step changes number, and
 * updateView then shows the cost and decides which button may step further. Nothing is paid here:
 * ShopController's Buy waits for the window, then reads isBuy and number.
 */
using Category = Zuvanta.Shop.ShopController.CategoryGroup.Category;
using Row = Zuvanta.Shop.ShopController.CategoryGroup.Category.Item;

namespace Zuvanta.Shop;

/// <summary>Asks whether something is to be bought and how much of it. Whoever has opened it reads the answer and does the rest.</summary>
public sealed class ShopSmallWindow : SmallWindow
{
    /// <summary>Seconds between two steps while plus or minus is held.</summary>
    const float Repeat = 1 / 15f;

    static readonly string[] confirming = ["small_window_button_buy", "small_window_button_exchange", "small_window_button_join"];

    Category.id cid;
    ShopItemJSONFormat item = new();
    /// <summary>
    /// Stays null for what the store sells, whose cost comes as ready text from IAPManager;
    /// updateView then does nothing.
    /// </summary>
    Price? price;
    SceneObject window = null!;
    LongPressButton? main_button_coinsMinus, main_button_coinsPlus;
    double lastStep;

    /// <summary>The player has said yes.</summary>
    public bool isBuy { get; private set; }

    /// <summary>
    /// With a price it does not fall below 1, since updateView disables minus there and Step
    /// ignores a disabled button.
    /// </summary>
    public int number { get; private set; } = 1;

    protected override SEType CloseSound => SEType.s_cancel;

    /// <summary>
    /// A store product decides first. Otherwise a row without unique_id whose type can be owned
    /// more than once gets exchange_select_on, as coins do; an outfit gets exchange_select_off.
    /// </summary>
    protected override string Address => "Main/Shop/shop_small_window_" + item switch
    {
        { iap_item: { } product } => Row.isSubscription(product) ? "buy_subscription_new" : "buy_select_off",
        { game_item: { unique_id: null } game } when !Row.isOnlyOneType(game.item_data.item_type) => "exchange_select_on",
        _ => "exchange_select_off",
    };

    public static ShopSmallWindow start(Category.id cid, ShopItemJSONFormat item)
    {
        // Address and Build read both values, so they must be set before the window is built.
        var window = start<ShopSmallWindow>();
        (window.cid, window.item) = (cid, item);
        return window;
    }

    public static bool isStampType(string item_type) => item_type == ItemType.Stamp;

    /// <summary>Fills a page of <see cref="SupporterPage"/> with what supporting a girl brings.</summary>
    public static Steps createSubscriptionAsync(ControllerBase controller, SceneObject t1, string char_id, Action? completed)
    {
        // ToArray starts all the loads at once; left lazy, each would start only when the loop
        // below reached it, one after another.
        var loads = SupporterPage.PicturesOf(char_id).Select(picture => controller.Run(Load(picture.Place, picture.Address))).ToArray();
        foreach (var load in loads) yield return load;
        completed?.Invoke();

        Steps Load(string place, string address)
        {
            if (t1.Find(place) is not { } target) yield break;
            if (target.Get<Picture>() is { } picture)
            {
                yield return Wait.For(controller.loadAssetAsync<Sprite>(address, loaded => picture.Sprite = loaded));
                yield return Wait.For(fadeAnimAsync(target, 0, 1, FADE_SECONDS));
                yield break;
            }
            SceneObject? shown = null;
            // The target may be gone when the template arrives, so the callback checks again; then
            // nothing is placed and the fade is skipped.
            yield return Wait.For(controller.loadAssetAsync<Template>(address, loaded => shown = target.Exists() ? loaded?.Place(target) : null));
            if (shown == null) yield break;
            HideNumber(shown);
            yield return Wait.For(fadeAnimAsync(shown, 0, 1, FADE_SECONDS));
        }
    }

    protected override Button Build(SceneObject built)
    {
        window = built;
        var game = item.game_item;
        string? girl = cid == Category.id.supporter ? item.iap_item?.char_id : null;
        // Outside the supporters' stall girl is null, for which isUserSupporter answers false, so
        // no other row counts as supported.
        bool isSupported = Row.isUserSupporter(ShopController.user_data, girl);
        StallKeeper.Find(cid, girl, isSupported).StandAbove(window);
        window.Find<Label>("text_title")!.Text = NameOf(item);
        if (game != null && window.Find("icon_space") is { } space) Run(ShopController.loadGatyaIconAsync(this, space, game.item_data, static icon => HideNumber(icon)));
        if (game != null && window.Find("text_description") is { } text) StallWindows.Describe(text, game.item_data);

        if (item.iap_item is { } product)
        {
            if (window.Find<Label>("consumptionitems/text_after_number") is { } cost) cost.Text = IAPManager.Instance.getLocalizedPriceString(product.iapid);
            if (girl != null)
            {
                // With the join button hidden the page only informs; closing it leaves isBuy
                // false, at which Buy stops.
                if (isSupported) LeaveOnlyClose();
                Run(FillPage(girl));
            }
        }
        else if (game != null) price = new(game.cost_type, game.price, game.ticket);

        if (window.Find("item_selectNumber") is { } amount)
        {
            main_button_coinsMinus = Stepper(amount, "main_button_coinsMinus", -1);
            main_button_coinsPlus = Stepper(amount, "main_button_coinsPlus", 1);
        }
        foreach (string name in confirming)
            LetChoose(window.Find<Button>(name), SEType.s_ok01, () => isBuy = true);
        // Price and steppers must be in place by now, as updateView reads them for the first cost
        // and button states.
        updateView();
        return window.Find<Button>("main_button_cancel")!;
    }

    /// <summary>Who supports her already only looks what that brings.</summary>
    void LeaveOnlyClose()
    {
        window.Find("small_window_button_join")!.ActiveSelf = false;
        var close = window.Find("main_button_cancel")!;
        close.Rect.Position = close.Rect.Position with { X = window.Rect.Width / 2 };
        close.Find<Label>("text")!.Text = "閉じる";
    }

    /// <summary>What a line is called; for a girl's effects with her name.</summary>
    static string NameOf(ShopItemJSONFormat item)
    {
        if (item.game_item?.item_data is not { } data) return item.display_name ?? "";
        if (!Row.isEffectSetType(data.item_type)) return data.item_name;
        // Empty brackets are dropped to make room for the girl's name: "Wave []" with a girl
        // called Aki becomes "Wave [Aki]". Buy sets char_id before this window opens.
        string name = data.extra is { some_name.Length: > 0 } extra ? extra.some_name.Replace("[]", "", StringComparison.Ordinal).Trim() : data.item_name;
        return $"{name} [{Client.GetCharacterProfileData(item.char_id ?? "")?.name}]";
    }

    static void HideNumber(SceneObject? icon)
    {
        if (icon?.Find("numTMP") is { } number) number.ActiveSelf = false;
    }

    Steps FillPage(string girl)
    {
        var content = window.Find<ScrollView>("mainArea_scroll_forMainPanel")!.Content;
        yield return Wait.For(loadAssetAsync<string>("Shop/subs_desc_android", text => content.Find<Label>("text")!.Text = text ?? ""));
        yield return Wait.For(createSubscriptionAsync(this, content.Find("shop_window_subscription_New/window/object_item")!, girl, null));
    }

    LongPressButton Stepper(SceneObject amount, string name, int step)
    {
        var button = amount.Find<LongPressButton>(name)!;
        // The press itself makes one step and sets lastStep, so holding adds the next after 1/15
        // second at the earliest, however often the update comes.
        button.onDown = () => Step(button, step);
        button.onLongPressUpdate = _ =>
        {
            if (Stage.Time - lastStep >= Repeat) Step(button, step);
        };
        return button;
    }

    void Step(Button button, int step)
    {
        if (m_mode != MODE_MAIN || !button.Interactable) return;
        CommonSE.PlaySE(SEType.s_select01);
        lastStep = Stage.Time;
        number += step;
        updateView();
    }

    void updateView()
    {
        if (price == null) return;
        PriceArea.Show(window, price, number);
        if (window.Find("small_window_button_exchange") is { } button) PriceArea.Show(button, price, number);
        if (main_button_coinsPlus == null) return;
        window.Find<Label>("item_selectNumber/text_number")!.Text = number.ToString("N0");
        main_button_coinsMinus!.Interactable = number > 1;
        // Plus looks one ahead: with 1000 in hand and a price of 300 it is disabled at 3, since 4
        // would cost 1200.
        main_button_coinsPlus.Interactable = price.PayFrom(Wallet.Open(price.Ticket), number + 1).IsCovered;
    }
}

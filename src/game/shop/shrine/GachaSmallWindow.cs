/*
 * Asks before a draw at the shrine and leaves the answer in two flags, isGacha and isGoToShop. A
 * caller goes through start, which hands over the offer, the price and the kind of cost; these and
 * the player's purse decide which layout is loaded. The base then calls Fill, which writes texts,
 * price, gems and wish into that layout and wires its buttons. The chosen layout isn't stored:
 * ChooseVariant works it out anew from the current purse on each call.
 */
namespace Zuvanta.Shop;

/// <summary>Asks whether to draw: what it costs, and what is left then. Who can't pay is shown the way to the stalls.</summary>
public sealed class GachaSmallWindow : ShrineWindow
{
    GachaInfoJSONFormat item = new();
    int price, cost_type;

    /// <summary>The player has decided to draw.</summary>
    public bool isGacha { get; private set; }

    /// <summary>The player wants to get gems first.</summary>
    public bool isGoToShop { get; private set; }

    protected override string Address => "Main/Gacha/" + ChooseVariant();

    protected override SEType CloseSound => SEType.s_cancel;

    /// <summary>
    /// The fields are set only once the base has made the window. Whatever reads Address earlier
    /// would see a price of 0 and a blank offer.
    /// </summary>
    public static GachaSmallWindow start(GachaInfoJSONFormat item, int price, int cost_type)
    {
        var window = start<GachaSmallWindow>();
        (window.item, window.price, window.cost_type) = (item, price, cost_type);
        return window;
    }

    /// <summary>What a player has of what is asked for.</summary>
    public static int getUserAmount(UserDataJSONFormatChild user_data, int cost_type, string item_id) =>
        (int)Math.Min(int.MaxValue, new Price(cost_type, 0, item_id).PayFrom(Wallet.Open(user_data, item_id)).Held);

    public static bool isHogyokuCostType(int cost_type) => cost_type is Price.Gems or Price.PaidGems;

    /// <summary>
    /// Narrower than isHogyokuCostType, which holds for this kind too.
    /// </summary>
    public static bool isHogyokuPaidOnlyCostType(int cost_type) => cost_type == Price.PaidGems;

    public static bool isGaugeGacyaCostType(int cost_type) => cost_type == Price.Gauge;

    protected override Button Fill(SceneObject window)
    {
        // Must happen in here, since Build reads the figure right after Fill. An offer whose id is
        // no outfit keeps the maiden.
        if (CharacterTable.Shared.FindVariation(item.gacha_id) is { } wish) figure = wish.Figure;
        if (item.cost_type == Price.TicketOrVideo && window.Find<Label>("text_sentence") is { } sentence) sentence.Text = "動画広告を再生して拝みますか？";
        else if (price > 0 && ChooseVariant() == gid.gacha_small_window) window.Find<Label>("text_title")!.Text = $"{CountDraws()}回拝みますか？";
        PriceArea.Show(window, new(cost_type, price, item.ticket));
        ShowGems(window.Find("consumptionitems/Hogyoku_quantity"));
        ShowWish(window);
        // Nothing else sets the two flags, so after cancelling both are still false.
        LetChoose(window.Find<Button>("small_window_button_worship"), SEType.s_ok02, () => isGacha = true);
        LetChoose(window.Find<Button>("button_group/small_window_button_shop"), SEType.s_select01, () => isGoToShop = true);
        // The layouts keep the cancel button in one of two places; the second must exist where the
        // first doesn't.
        return window.Find<Button>("main_button_cancel") ?? window.Find<Button>("button_group/main_button_cancel")!;
    }

    /// <summary>The offer tells by its layout and by its prices how much is drawn for this one.</summary>
    int CountDraws() => item.gacha_type == 3 ? 3 : price == item.cost_10 && price != item.cost_1 ? 10 : 1;

    gid ChooseVariant()
    {
        // Tested first, so a gauge draw that can't be paid also gets a lacking layout, the free
        // one. With a price of 0 an empty purse passes, as 0 < 0 is false.
        if (getUserAmount(Client.userDataFromServer!.user_data, cost_type, item.ticket) < price)
            return isHogyokuCostType(cost_type) ? gid.gacha_small_window_lacking_item_paid : gid.gacha_small_window_lacking_item_free;
        return isGaugeGacyaCostType(cost_type) ? gid.gacha_small_window_gaugegacha : price != 0 ? gid.gacha_small_window : gid.gacha_small_window_free;
    }

    /// <summary>Which part of the price is paid by gems that were bought; nothing for who has none of them.</summary>
    void ShowGems(SceneObject? gems)
    {
        // Not each layout has this block.
        if (gems == null) return;
        var money = Wallet.Open();
        gems.ActiveSelf = isHogyokuCostType(cost_type) && money.PaidGems > 0;
        if (!gems.ActiveSelf) return;
        var payment = new Price(cost_type, price).PayFrom(money);
        Write("Hogoku_paid/ beforeitem/text_number", money.PaidGems);
        Write("Hogoku_paid/text_after_number", money.PaidGems - payment.PaidGems);
        Write("Hogoku_free/ beforeitem (1)/text_number", money.FreeGems);
        // What is left is the purse less this kind's share of the payment: 500 free gems with 300
        // taken give 200.
        Write("Hogoku_free/text_after_number", money.FreeGems - payment.FreeGems);

        void Write(string path, long number) => gems.Find<Label>(path)!.Text = $"{number:N0}";
    }

    /// <summary>What is wished for.</summary>
    void ShowWish(SceneObject window)
    {
        if (window.Find<Picture>("wish") is not { } picture) return;
        var outfit = CharacterTable.Shared.FindVariation(item.gacha_id);
        picture.Address = outfit?.IconAddress ?? $"items/{item.gacha_id}";
        // The empty case has to stay first, because the others read the outfit's character.
        window.Find<Label>("text_sentence")!.Text = outfit switch
        {
            null => $"{item.name}を\n願いますか？",
            _ when !Client.HasCharacter(outfit.Character.Id) => $"「{outfit.Character.Name}に会えますように」\nと願いますか？",
            _ => $"{outfit.Character.Name}の\n「{outfit.OutfitName}」を願いますか？",
        };
    }

    /// <summary>
    /// The names are part of the address from which the layout is loaded, so renaming one changes
    /// what is asked for.
    /// </summary>
    enum gid { gacha_small_window, gacha_small_window_free, gacha_small_window_gaugegacha, gacha_small_window_lacking_item_free, gacha_small_window_lacking_item_paid }
}

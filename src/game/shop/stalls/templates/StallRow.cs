/*
 * Lays out a row of the goods list and fills it with whatever is to be shown. Build makes the
 * empty row, and Show fills it, again and again for different things, so what one item sets must
 * be reset for the next. Show leaves the remaining time, the price tag and the picture to
 * updateView, ShowPrice and ShowIcon. A tap on the tag leads to the item's Buy, a tap on the
 * picture to Explain.
 */
using SkiaSharp;
using Category = Zuvanta.Shop.ShopController.CategoryGroup.Category;

namespace Zuvanta.Shop;

/// <summary>Something that lies on a counter, with its price on a wooden tag.</summary>
sealed class StallRow : Component
{
    /// <summary>
    /// With a Step of 190, rows of this height lie 11 apart.
    /// </summary>
    const float Width = 984, Height = 179;

    /// <summary>From one row to the next.</summary>
    public const float Step = 190;

    /// <summary>
    /// Build names the objects with these and Show finds them by the same paths. Left holds how
    /// many times something can still be bought, Limit the time that remains.
    /// </summary>
    const string Head = "shop_item_head_panel_template", Held = "possession_head_text", Limit = "shop_item_text_limit", Left = "shop_button_text_limit", Button = "button";

    static readonly TextStyle
        Title = Lettering.List with { Size = 44, Align = TextAlign.Left, MinSize = 30 },
        Text = Lettering.Caption with { Font = FontRole.Sans, Align = TextAlign.Left, MinSize = 22 },
        Note = Lettering.Caption with { Align = TextAlign.Left, Color = new(0x9A, 0x5A, 0x2C) };

    /// <summary>
    /// Null until the first Show. ShowPrice, ShowIcon and Explain rely on it and on item, so Show
    /// must come before them; updateView alone copes with a missing item.
    /// </summary>
    ShopController? screen;
    SceneObject tag = null!;

    /// <summary>What it shows.</summary>
    public Category.Item? item { get; private set; }

    /// <summary>
    /// Texts stay empty until Show. The tag's pivot near its left edge is the point about which
    /// Swing turns it.
    /// </summary>
    public static SceneObject Build() => new("shop_item")
    {
        Place = Place.Centre(Width, Height) with { Pivot = new(0.5f, 1) },
        Components = { new Picture("ui/goods-row-red"), new StallRow() },
        Children =
        {
            new SceneObject("icon_space") { Place = Place.Box(18, 12, 140, 140), Components = { new Fill(SKColors.Transparent), new Platform.Button() } },
            new SceneObject(Head)
            {
                Place = Place.Fill(),
                Children =
                {
                    Kit.Text("shop_itemname", "", Title, Place.Box(204, 18, 500, 62)),
                    new SceneObject(Held) { Place = Place.Box(204, 118, 300, 40), Children = { Kit.Text("number_text", "", Note, Place.Fill()) } },
                },
            },
            Kit.Text("text_item", "", Text, Place.Box(204, 80, 494, 42)),
            new SceneObject(Left) { Place = Place.Box(204, 118, 300, 40), Children = { Kit.Text("shop_button_limit_string", "", Note, Place.Fill()) } },
            Kit.Text(Limit, "", Note with { Align = TextAlign.Right }, Place.Box(504, 118, 200, 40)),
            new SceneObject(Button)
            {
                Place = Place.Box(726, 32, 236, 109).WithPivot(0.1f, 0.55f),
                Components = { new Picture("ui/price-tag"), new Platform.Button(), new ButtonLook("ui/price-tag") },
                Children = { new SceneObject("price") { Place = Place.Fill(44, 0, 14, 12), Components = { new Label("", Lettering.List with { Size = 46, MinSize = 26 }) } } },
            },
        },
    };

    /// <summary>
    /// Kept because ShowPrice renames the tag after the item's type, and a later search for
    /// "button" would no longer find it.
    /// </summary>
    protected override void OnWake() => tag = Object.Find(Button)!;

    /// <summary>
    /// The fields are set first, since the three methods called at the end read them.
    /// </summary>
    public void Show(ShopController screen, Category.Item shown)
    {
        (this.screen, item) = (screen, shown);
        var line = shown.item;
        var game = line.game_item;
        var data = game?.item_data;
        Object.Name = "shop_item_" + shown.type;
        // A cancel row keeps the keeper's colour even when it isn't enabled; other rows that
        // aren't enabled turn to "off".
        Get<Picture>()!.Address = "ui/goods-row-" + (line.enable || shown.type == Category.type.cancel ? StallKeeper.Find(shown.category.cid).Dye : "off");
        // The line's own name goes before that of the item. A quantity of 3 adds "×3", a quantity
        // of 1 adds nothing.
        string name = line.display_name ?? data?.item_name ?? "";
        Write(Head + "/shop_itemname", data?.quantity > 1 ? $"{name}×{data.quantity:N0}" : name);
        Write("text_item", data?.description.ReplaceLineEndings("") ?? "");
        // What money there is stands above all screens.
        bool isCounted = data is { item_type: not (ItemType.Coins or ItemType.Gems or ItemType.GemPack) } && !Category.Item.isOnlyOneType(data.item_type);
        Object.Find($"{Head}/{Held}")!.ActiveSelf = isCounted;
        if (isCounted) Write($"{Head}/{Held}/number_text", $"持ち物 {Category.Item.getUserQuantity(ShopController.user_data, data!):N0}");
        Object.Find(Left)!.ActiveSelf = game is { unique_id.Length: > 0 } && shown.category.cid != Category.id.supporter;
        // Moves 200 to the right when the count of what the player holds stands at 204.
        Object.Find(Left)!.Place = Place.Box(isCounted ? 404 : 204, 118, 300, 40);
        // A row that isn't enabled tells 0, whatever unique_cnt says.
        Write(Left + "/shop_button_limit_string", $"残り{(line.enable ? game?.unique_cnt ?? 0 : 0)}回");
        updateView();
        ShowPrice();
        ShowIcon();
    }

    /// <summary>How long it can still be had.</summary>
    public void updateView() => Write(Limit, item?.item.game_item is { end_date: > 0 } game ? Category.Item.getRemainingString(game.end_date) : "");

    /// <summary>As a tag does when something is taken from behind it.</summary>
    public void Swing() => Tween.Value(tag, "swing", 0, 1, 0.9f, x => tag.Rect.Rotation = 9 * (1 - x) * MathF.Sin(x * 4 * MathF.PI));

    void Write(string path, string text) => Object.Find<Label>(path)!.Text = text;

    /// <summary>
    /// The first case that fits decides: a running support, something not enabled, a store product,
    /// then a price in coins, gems or tickets. The order matters, because a cancel row may lack
    /// enable and would otherwise read as already owned.
    /// </summary>
    void ShowPrice()
    {
        var line = item!.item;
        var button = tag.Get<Platform.Button>()!;
        var label = tag.Find<Label>("price")!;
        tag.Name = "shop_button_" + item.type;
        button.Interactable = line.enable;
        button.Bound = _ => screen!.WhenOpen(SEType.s_ok01, () => item.Buy(screen));
        // A row used before may still hold the marks of another price, and only the last case sets
        // them anew.
        label.Sprites = null;
        if (item.type == Category.type.cancel)
        {
            button.Interactable = true;
            label.Text = "応援中";
        }
        else if (!line.enable) label.Text = item.type == Category.type.join ? "これから" : "入手済み";
        else if (line.iap_item is { } product)
        {
            // A product that can be bought only once and whose purchase is still deferred can't be
            // pressed again meanwhile.
            var store = IAPManager.Instance;
            bool isAwaited = product.limit == 1 && store.isPurchasedProductDeferred(product.iapid);
            button.Interactable = !isAwaited;
            label.Text = isAwaited ? "保留中" : (Category.Item.isSubscription(product) ? "月額" : "") + store.getLocalizedPriceString(product.iapid);
        }
        else if (item.Price is { } price)
        {
            (label.Text, label.Sprites) = PriceMarks.Write(price);
            // The tag can be pressed only if the player's wallet covers the price.
            button.Interactable = price.PayFrom(Wallet.Open(price.Ticket)).IsCovered;
        }
    }

    /// <summary>The rows are used again for other things, so that a picture which comes too late is left out.</summary>
    void ShowIcon()
    {
        var space = Object.Find("icon_space")!;
        space.Get<Platform.Button>()!.Bound = _ => Explain();
        // Tells whether the picture already there belongs to this item. If it does and has fully
        // faded in, it stays, so filling a row again doesn't make it flicker. After a failed load
        // the alpha is still 0, and the next Show tries again.
        string wanted = $"{item!.category.cid} {item.item.game_item?.item_data.item_id} {item.item.iap_item?.iapid}";
        if (space.Children is [{ } shown] && shown.Name == wanted && shown.Get<Group>()!.Alpha == 1) return;
        space.DestroyChildren();
        // Each load writes into its own holder. When the row is filled anew, that holder is
        // destroyed, so a late picture can't appear under the new item.
        var holder = Stage.Place(new(wanted) { Place = Place.Fill(), Components = { new Group { Alpha = 0 } } }, space);
        // Supporter rows show the girl's face at once, without a fade. A char_id of "009" looks up
        // the variation "10090011".
        if (item.category.cid == Category.id.supporter && CharacterTable.Shared.FindVariation($"1{item.item.iap_item?.char_id}0011") is { } girl)
        {
            Stage.Place(Kit.Icon("face", girl.IconAddress, Place.Fill()), holder);
            holder.Get<Group>()!.Alpha = 1;
        }
        else if (item.item.game_item is { } game)
        {
            screen!.Run(ShopController.loadGatyaIconAsync(screen, holder, game.item_data, icon =>
            {
                // Without an icon the holder stays invisible.
                if (icon == null) return;
                if (icon.Find("numTMP") is { } number) number.ActiveSelf = false;
                holder.Get<Group>()!.FadeTo("fade", 0, 1, ControllerBase.FADE_SECONDS);
            }));
        }
    }

    void Explain()
    {
        // Does nothing while the screen is in another mode, or for a row without a game item.
        if (screen!.m_mode != ControllerBase.MODE_MAIN || item!.item.game_item is not { } game) return;
        CommonSE.PlaySE(SEType.s_select01);
        // A set opens the list of its parts, unless it is of an effect type, which goes on to the
        // next tests. Cards open the preview, with the row's own picture before the one found by
        // the card's id; the rest get the plain explanation.
        if (game.set_item_data is { } parts && !Category.Item.isEffectType(game.item_data.item_type)) ShopWindowLineUp.start(parts);
        else if (Category.Item.isFudaType(game.item_data.item_type)) FudaePreviewController.start(item.item.imgUrl ?? CardPictures.Find(Category.Item.IdOf(game.item_data)));
        else ShopController.Explain(game.item_data);
    }
}

namespace Zuvanta.Shop;

/// <summary>Tells what has been bought and how much of it the player has now.</summary>
public sealed class ShopSmallWindowPurchaseInfo() : SmallWindow("Main/Common/small_window_receiveitem")
{
    const string Scroll = "main_small_window_scroll_forMainPanel", Line = "\n──────────\n";

    ShopItemJSONFormat.GameItem item = new();

    /// <param name="item">Nothing that only a store has.</param>
    public static ShopSmallWindowPurchaseInfo start(ShopItemJSONFormat item)
    {
        var window = start<ShopSmallWindowPurchaseInfo>();
        window.item = item.game_item!;
        return window;
    }

    /// <param name="pos">0 for the end of the text, 1 for its beginning.</param>
    public void setScrollPos(float pos) => Run(ScrollTo(pos));

    protected override Button Build(SceneObject window)
    {
        window.Find<Label>("text_title")!.Text = "購入が完了しました";
        window.Find<Label>(Scroll + "/Viewport/text_receiveitem")!.Text = item.set_item_data is { } parts
            ? item.item_data.item_name + string.Concat(parts.Select(static part => Line + Tell(part)))
            : Tell(item.item_data);
        setScrollPos(1);
        return window.Find<Button>("main_button_close")!;
    }

    static string Tell(ItemDataJSONFormat item) =>
        $"{item.item_name}\n所持数：{ShopController.CategoryGroup.Category.Item.getUserQuantity(ShopController.user_data, item):N0}個";

    Steps ScrollTo(float pos)
    {
        var view = content!.Find<ScrollView>("window/" + Scroll)!;
        yield return Wait.Until(() => view.Content.Rect.Height > 0);
        view.VerticalPosition = pos;
    }
}

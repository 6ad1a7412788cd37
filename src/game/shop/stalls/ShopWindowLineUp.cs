/*
 * Lists the contents of a set, one row for each item, in a window whose height follows their
 * number. start hands over the items, Build places the rows, and a tap on a row goes through
 * Explain to the shop's explanation of that item.
 */
namespace Zuvanta.Shop;

/// <summary>Shows what is in a set.</summary>
public sealed class ShopWindowLineUp() : SmallWindow("Shop/Prefab/Shop_Window_LineUp")
{
    ItemDataJSONFormat[] items = [];

    public static ShopWindowLineUp start(ItemDataJSONFormat[] items)
    {
        var window = start<ShopWindowLineUp>();
        window.items = items;
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        var list = window.Find<ScrollView>("list")!.Content;
        foreach (var item in items)
        {
            var row = Stage.Place(StallWindows.Part(), list);
            row.Find<Label>("name")!.Text = item.item_name;
            // The row gets its button only when its icon has come, so a row without one can't be
            // tapped.
            Run(ShopController.loadGatyaIconAsync(this, row.Find("icon")!, item, icon =>
            {
                if (icon == null) return;
                row.Add(new Button()).Bound = _ => Explain(item);
            }));
        }
        window.Rect.Height = StallWindows.HeightFor(items.Length);
        return window.Find<Button>("baseArea/close")!;
    }

    void Explain(ItemDataJSONFormat item) => WhenOpen(SEType.s_select01, () => ShopController.Explain(item));
}

/*
 * Builds the seven shop categories, each tied to the strip of cloth that is its tab, and changes
 * those strips afterwards. Hang takes the categories to show together with the full set, since it
 * resets the strips that stay hidden too. Dye works on the scene objects alone and knows nothing
 * of categories.
 */
using Category = Zuvanta.Shop.ShopController.CategoryGroup.Category;

namespace Zuvanta.Shop;

/// <summary>The strips of cloth that hang from a pole below the counter, each before another stall.</summary>
static class StallStrips
{
    /// <summary>In the order in which they hang.</summary>
    public static Category[] Build() =>
    [
        Strip(Category.id.sale, "category_tab_sale", "ui/icon-cracker", "お祝い"),
        Strip(Category.id.limited, "category_tab_limitedtime", "ui/icon-calendar", "期間限定"),
        Strip(Category.id.hogyoku, "category_tab_hogyoku", "ui/icon-bag", "宝玉"),
        Strip(Category.id.normal, "category_tab_normal", "ui/icon-present", "贈りもの"),
        Strip(Category.id.Event, "category_tab_event", "ui/icon-event", "祭り"),
        Strip(Category.id.card, "category_tab_card", "ui/icon-battle", "札絵"),
        Strip(Category.id.supporter, "category_tab_subscription", "ui/icon-drum", "応援団"),
    ];

    /// <summary>Hangs some of them side by side.</summary>
    public static void Hang(Category[] shown, Category[] all)
    {
        Kit.HangStrips(all.Select(static category => category.tab), [.. shown.Select(static category => category.tab)]);
        foreach (var category in all)
        {
            // Each strip starts unopened, shown or not, so none stays open from an earlier
            // hanging.
            Kit.OpenStrip(category.tab, false);
            // Only the sale strip can show this mark, and only while its list has something in it;
            // a missing list counts as empty.
            category.tab.Find("icon_action")!.ActiveSelf = category is { cid: Category.id.sale, items.Count: > 0 };
        }
    }

    public static void Dye(SceneObject strips, string dye)
    {
        // The dye ends the picture's address, so "red" gives ui/strip-red; each child needs a
        // Picture named Normal.
        foreach (var strip in strips.Children) strip.Find<Picture>("Normal")!.Address = "ui/strip-" + dye;
    }

    static Category Strip(Category.id id, string name, string icon, string word) => new(id, Kit.Strip(name, "red", icon, word));
}

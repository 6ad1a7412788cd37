using Category = Zuvanta.Shop.ShopController.CategoryGroup.Category;

namespace Zuvanta.Shop;

/// <summary>The strips of cloth that hang from a pole below the counter, each before another stall.</summary>
static class StallStrips
{
    const float Left = 20, Width = 1040, Gap = 6, Top = 1566, Height = 170, WidestStep = 208;

    static readonly TextStyle Word = Lettering.Caption with { Size = 27, Color = Palette.White, MinSize = 20 };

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
        float step = Math.Min(WidestStep, Width / shown.Length), left = Left + (Width - step * shown.Length + Gap) / 2;
        foreach (var category in all)
        {
            int index = Array.IndexOf(shown, category);
            Show(category.tab, false);
            category.tab.ActiveSelf = index >= 0;
            category.tab.Place = Place.Box(left + step * index, Top, step - Gap, Height);
            category.tab.Find("icon_action")!.ActiveSelf = category is { cid: Category.id.sale, items.Count: > 0 };
        }
    }

    /// <summary>The one before the open stall is undyed, and can't be pressed.</summary>
    public static void Show(SceneObject strip, bool isOpen)
    {
        strip.Find("Selected")!.ActiveSelf = isOpen;
        strip.Find("Normal")!.ActiveSelf = !isOpen;
        strip.Find<Label>("text")!.Color = isOpen ? Palette.Ink : Palette.White;
        strip.Get<Button>()!.Interactable = !isOpen;
    }

    public static void Dye(SceneObject strips, string dye)
    {
        foreach (var strip in strips.Children) strip.Find<Picture>("Normal")!.Address = "ui/strip-" + dye;
    }

    static Category Strip(Category.id id, string name, string icon, string word) => new(id, new(name)
    {
        Components = { new Fill(SkiaSharp.SKColors.Transparent), new Button() },
        Children =
        {
            Kit.Piece("Normal", "ui/strip-red", Place.Fill(0, 0, 0, 8)),
            Kit.Piece("Selected", "ui/strip-open", Place.Fill()),
            new SceneObject("icon") { Place = Place.Anchored(0.5f, 1, 78, 78, 0, -71), Components = { new Picture(icon) { TakesTaps = false } } },
            Kit.Text("text", word, Word, Place.Top(36, 113, 4)),
            new SceneObject("icon_action") { Place = Place.Anchored(1, 1, 34, 34, -22, -46), Components = { new Picture("ui/badge-number") { TakesTaps = false } } },
        },
    });
}

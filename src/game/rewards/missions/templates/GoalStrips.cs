/*
 * Builds the tabs of the goals as strips and lays them out in a centred row. Build makes each
 * category together with its scene object; Hang then moves and recolours those same objects on
 * every call, so each category it gets must have a tab. Both rely on the names of the children:
 * Hang looks up Selected, Normal and text, and Category.Count looks up icon_action.
 */
using Category = Zuvanta.Rewards.MissionController.Category;

namespace Zuvanta.Rewards;

/// <summary>The strips of cloth that hang from a pole below the goals, each before others.</summary>
static class GoalStrips
{
    public const float Top = 1566;

    const float Left = 20, Width = 1040, Gap = 6, Height = 170, WidestStep = 208;

    static readonly TextStyle Word = Lettering.Caption with { Size = 27, Color = Palette.White, MinSize = 20 };

    /// <summary>In the order in which they hang.</summary>
    public static Category[] Build() =>
    [
        Strip(Category.id.daily, "category_tab_daily", "ui/icon-calendar", "日課"),
        Strip(Category.id.beginner, "category_tab_beginner", "ui/icon-star", "はじめて"),
        Strip(Category.id.normal, "category_tab_normal", "ui/icon-mission", "目標"),
        Strip(Category.id.limited, "category_tab_limitedtime", "ui/icon-flame", "今週"),
        Strip(Category.id.Event, "category_tab_event", "ui/icon-event", "祭り"),
        Strip(Category.id.supporter, "category_tab_subscription", "ui/icon-drum", "応援団"),
    ];

    /// <summary>Hangs some of them side by side; the chosen one is undyed and can't be pressed.</summary>
    public static void Hang(Category[] shown, Category[] all, Category.id chosen)
    {
        // Up to five strips stand 208 apart; six share the 1040, about 173 each. The gap is added
        // back because none follows the last strip: three run from 231 to 849, which centres them
        // on 540.
        float step = Math.Min(WidestStep, Width / shown.Length), left = Left + (Width - step * shown.Length + Gap) / 2;
        // Goes through all strips and not just the shown ones, so that one hung earlier gets
        // hidden.
        foreach (var category in all)
        {
            // Gives -1 for a strip that isn't shown; its place left of the row doesn't matter,
            // since it is switched off.
            int index = Array.IndexOf(shown, category);
            var strip = category.tab!;
            // If no strip has the chosen id, as with the log, all stay dyed and can be pressed.
            bool isChosen = category.cid == chosen;
            strip.ActiveSelf = index >= 0;
            strip.Place = Place.Box(left + step * index, Top, step - Gap, Height);
            strip.Find("Selected")!.ActiveSelf = isChosen;
            strip.Find("Normal")!.ActiveSelf = !isChosen;
            strip.Find<Label>("text")!.Color = isChosen ? Palette.Ink : Palette.White;
            strip.Get<Button>()!.Interactable = !isChosen;
        }
    }

    static Category Strip(Category.id id, string name, string icon, string word) => new(id, new(name)
    {
        Components = { new Fill(SkiaSharp.SKColors.Transparent), new Button() },
        Children =
        {
            Kit.Piece("Normal", "ui/strip-plum", Place.Fill(0, 0, 0, 8)),
            Kit.Piece("Selected", "ui/strip-open", Place.Fill()),
            new SceneObject("icon") { Place = Place.Anchored(0.5f, 1, 78, 78, 0, -71), Components = { new Picture(icon) { TakesTaps = false } } },
            Kit.Text("text", word, Word, Place.Top(36, 113, 4)),
            new SceneObject("icon_action") { Place = Place.Anchored(1, 1, 34, 34, -22, -46), Components = { new Picture("ui/badge-number") { TakesTaps = false } } },
        },
    });
}

/*
 * Builds the object tree for a GameMenuSelect with four buttons and returns its root. Build makes
 * the buttons and the cursor first, wraps them in the window and the fading cover, hands these
 * parts to the menu, and binds the buttons once the root exists. The order of rows is the contract
 * with the listener, who gets 0 for the first row and 3 for the closing one.
 */
namespace Zuvanta.Match;

/// <summary>The menu of the earlier table, led by keys and pads.</summary>
public static class EarlierMenu
{
    const float Step = 140;

    /// <summary>
    /// The closing row has to stay last and keep its name, since GameMenuSelect cancels to the last
    /// child and picks the sound by that name.
    /// </summary>
    static readonly (string Name, string Label)[] rows =
        [("main_button_yaku", "役一覧"), ("main_button_rule", "ルール"), ("main_button_resign", GameMenuSelect2.TEXT_RESIGN), ("main_button_none", "閉じる")];

    public static SceneObject Build()
    {
        var buttons = new SceneObject("buttons")
        {
            Place = Place.Fill(),
            Children = { rows.Select(static (row, i) => EarlierWindows.Button(row.Name, row.Label, Place.Top(Kit.ButtonHeight, 60 + i * Step, 100))) },
        };
        // The cursor stands beside the buttons' parent, not in it, so it gets no index of its own,
        // and it lets taps through to the button it frames.
        var cursor = new SceneObject("cursor") { Components = { new Picture("ui/cursor-frame") { TakesTaps = false }, new RectCursor() } };
        // The height grows with the rows: four give 95 + 4 × 140 = 655, with buttons at 60, 200,
        // 340 and 480.
        var window = Kit.PlainWindow(Place.Centre(700, 95 + rows.Length * Step), buttons, cursor);
        var all = new SceneObject("all") { Place = Place.Fill(), Components = { new Group(), new Fill(Palette.Cover) }, Children = { window } };
        var menu = new GameMenuSelect { allParent = all, windowObj = window, buttonParent = buttons, cursor = cursor.Get<RectCursor>()! };
        var subject = new SceneObject(nameof(GameMenuSelect))
        {
            Place = Place.Fill(),
            Components = { new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU }, menu },
            Children = { all },
        };
        foreach (var button in buttons.GetAllInChildren<CustomButton>())
        {
            button.inputTarget = subject;
            button.OnClick = menu.OnButtonClick;
        }
        return subject;
    }
}

/*
 * Builds the bonus list with its rows, and the two windows about the price of a match. Bonus
 * leaves the rows' area empty; EventWindowBonus puts a BonusRow there for each line and makes the
 * paper higher by RowHeight. Paid and Lacking share Cost and differ in title and right-hand
 * button. EventWindowBonus and EventSmallWindow find the objects by name, so names must change on
 * both sides.
 */
namespace Zuvanta.Events;

/// <summary>The windows over a festival's screen.</summary>
static class FestivalWindows
{
    /// <summary>
    /// From one row to the next: a piece of 98 and the column's spacing of 4. If one of them
    /// changes alone, the paper no longer fits its rows.
    /// </summary>
    public const float RowHeight = 102;

    /// <summary>It grows upwards with its rows.</summary>
    public static SceneObject Bonus() => ContestPieces.Window("Event_Window_Bonus", "ボーナス一覧", 404,
        new SceneObject("rows") { Place = Place.Box(46, 154, 908, 0), Components = { new Column { Spacing = 4, Alignment = new(0.5f, 1) } } },
        new SceneObject("TableSum_group")
        {
            Place = Place.Anchored(1, 0, 610, 130, -351, 155),
            Children =
            {
                Kit.Text("text", "", Lettering.Name with { Color = Palette.SoftInk, Align = TextAlign.Right }, Place.Box(0, 56, 160, 60)),
                Kit.Text("Text_TableSum_Number", "", Lettering.Sum with { Size = 124, Align = TextAlign.Right, MinSize = 70 }, Place.Box(170, 0, 440, 130)),
            },
        },
        Kit.Text("info", "", Lettering.Caption with { Size = 25, MinSize = 18 }, Place.Anchored(0.5f, 0, 908, 46, 0, 63)),
        Kit.SecondaryButton("main_button_close", "閉じる", Place.Anchored(0, 0, 300, Kit.ButtonHeight, 196, 156)));

    /// <summary>
    /// The text ends at 660, where the value begins, and the value ends at 876 of 908. A longer
    /// text has to shrink, down to 24, as it can't widen without running into the value.
    /// </summary>
    public static SceneObject BonusRow(BonusTable.Line line) => Kit.Piece(line.Name, line.IsOn ? "ui/row-selected" : "ui/row", Place.Centre(908, RowHeight - 4),
        Kit.Icon("icon", line.Icon, Place.Box(36, 9, 80, 80), keepsAspect: true),
        Kit.Text("text", line.Text, Lettering.Name with { Color = Palette.Ink, Align = TextAlign.Left, MinSize = 24 }, Place.Box(190, 14, 470, 70)),
        Kit.Text("value", line.Value, Lettering.Sum with { Size = 62, Align = TextAlign.Right }, Place.Box(660, 8, 216, 82)));

    public static SceneObject Paid() => Cost("祭りの対局をしますか？", Kit.PrimaryButton("Event_Small_Button_Battle", "対局する", Place.Box(504, 392, 400, Kit.ButtonHeight)));

    public static SceneObject Lacking() => Cost("たりません", Kit.PrimaryButton("small_window_button_shop", "屋台へ", Place.Box(504, 392, 400, Kit.ButtonHeight)));

    /// <summary>
    /// The cancel button covers 54 to 454 and the choice 504 to 904 of a paper 958 wide, so both
    /// sides keep a margin of 54. A choice passed in has to keep to that place.
    /// </summary>
    static SceneObject Cost(string title, SceneObject choice) => new("Event_Small_Window")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window(title, Place.Box(61, 1120, 958, 580),
                [.. PriceTemplates.Area(28, 160), Kit.SecondaryButton("main_button_cancel", "やめる", Place.Box(54, 392, 400, Kit.ButtonHeight)), choice]),
        },
    };
}

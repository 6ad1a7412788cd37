/*
 * Builds the window in which stamps are chosen and the one that confirms a swap. Setting holds two
 * steps in one window: the choice of a girl, which is visible first, and the four places with a
 * scrolling list below, which starts hidden. Rows of that list are made by Row and filled by
 * StampPanelController.FillRow. Slots, list tiles and previews share one build, a tile with a
 * StampView and a numbered seal.
 */
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>The choice of stamps: first the girl, then what goes into her four places.</summary>
static class StampWindows
{
    /// <summary>On the seals of the four places.</summary>
    public static readonly string[] Numbers = ["一", "二", "三", "四"];

    /// <summary>
    /// Both height functions stop at Most. For stamps, 0 rows count as 1, two give 816 + 452 =
    /// 1268, and four would give 1720 and are cut to 1560. For girls, adding 3 before dividing by 4
    /// rounds up to full rows: five girls need two rows, 470 + 544 = 1014. The 272 is the grid's
    /// cell of 256 with its spacing of 16, so it must follow that grid.
    /// </summary>
    const float SlotStep = 232, RowHeight = 226, Most = 1560;

    /// <summary>The window's height with so many rows of stamps to choose from, and with so many girls.</summary>
    public static float HeightForRows(int rows) => Math.Min(816 + Math.Max(rows, 1) * RowHeight, Most);

    /// <inheritdoc cref="HeightForRows"/>
    public static float HeightForGirls(int girls) => Math.Min(470 + (girls + 3) / 4 * 272, Most);

    /// <summary>
    /// The number of slots follows the length of Numbers. The inner area is 940 wide, and the
    /// fourth slot ends at 932, so a fifth numeral would need a new layout.
    /// </summary>
    public static SceneObject Setting() => Kit.Frame("small_window_stamp", Kit.Window("スタンプ", Place.Centre(1020, Most),
        new SceneObject("charaSelect")
        {
            Place = Place.Fill(40, 140, 40, 190),
            Children =
            {
                Kit.Text("text", "だれのスタンプをえらびますか？", Lettering.SmallMessage, Place.Top(80, 10)),
                new SceneObject("charaSelectIconParent")
                {
                    Place = Place.Fill(0, 110),
                    Components = { new Grid { CellSize = new(212, 256), Spacing = new(26, 16), Columns = 4, Alignment = new(0, 1), Padding = new(7, 0, 0, 0) } },
                },
            },
        },
        new SceneObject("setting")
        {
            Place = Place.Fill(40, 140, 40, 190),
            ActiveSelf = false,
            Children =
            {
                Enumerable.Range(0, Numbers.Length).Select(Slot),
                new SceneObject("line") { Place = Place.Top(2, 262, 10), Components = { new Fill(new SKColor(0xC9, 0xA8, 0x73, 0xB2)) { TakesTaps = false } } },
                Kit.Text("hint", "場所をえらんで、下のスタンプを押してください。", Lettering.Caption, Place.Top(44, 274)),
                Kit.List("stampContent", Place.Fill(0, 328, 0, 140), RowHeight, 0, Row, StampPanelController.FillRow),
                Kit.PrimaryButton("confirm", "これにする", Place.Anchored(0.5f, 0, 460, Kit.ButtonHeight, 0, 62)),
            },
        },
        Kit.SecondaryButton("button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100))));

    /// <summary>
    /// The upper pair shows the state before and the lower pair the state after. Tiles at 210 and
    /// 470, each 220 wide, are centred in the 900 of the window, as is the arrow between the pairs.
    /// The seals start as the first and second numerals in both pairs.
    /// </summary>
    public static SceneObject Swap() => Kit.Frame("small_window_stamp_replace", Kit.Window("入れかえますか？", Place.Centre(900, 960),
        Preview("beforeLeft", 0, 210, 188), Preview("beforeRight", 1, 470, 188),
        Kit.Icon("arrow", "ui/sign-down", Place.Box(418, 432, 64, 64), color: Palette.Crimson),
        Preview("afterLeft", 0, 210, 518), Preview("afterRight", 1, 470, 518),
        Kit.SecondaryButton("button_cancel", "やめる", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, -210, 110)),
        Kit.PrimaryButton("button_ok", "入れかえる", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, 210, 110))));

    /// <summary>
    /// The picture is looked up by an id put together from the girl's own. A girl without that
    /// variation makes this throw, since the result is used unchecked. No place is set here,
    /// because the grid's cells of 212 by 256 give it; the content ends at 252.
    /// </summary>
    public static SceneObject Girl(Character girl) => new("stamp_girl_" + girl.Id)
    {
        Components = { new Fill(SKColors.Transparent), new Button() },
        Children =
        {
            Kit.Piece("ground", "ui/tile", Place.Box(6, 0, 200, 200)),
            Kit.Piece("face", CharacterTable.Shared.FindVariation($"1{girl.Id}0011")!.IconAddress, Place.Box(16, 8, 180, 180)),
            Kit.Text("name", girl.Name, Lettering.Name, Place.Box(0, 202, 212, 50)),
        },
    };

    static SceneObject Slot(int place)
    {
        // Names count from 1 while places count from 0: place 0 is "stampSlot1".
        var slot = Kit.Piece("stampSlot" + (place + 1), "ui/tile", Place.Box(8 + place * SlotStep, 14, 228, 228),
            Kit.Piece("nowSlot_bg", "ui/tile-selected", Place.Fill()),
            new SceneObject("stampArea") { Place = Place.Fill(16, 14, 16, 18), Components = { new StampView() } },
            Number(place));
        // The button is added afterwards because Kit.Piece takes only children.
        slot.Add(new Button());
        return slot;
    }

    static SceneObject Row() => new("row")
    {
        Place = Place.Centre(940, RowHeight),
        Children =
        {
            Enumerable.Range(0, StampPanelController.Columns).Select(static place =>
            {
                // The index here is a column and not one of the four places, so the seal starts
                // with the first numeral in each tile. Tiles end at 216 of the row's 226, which
                // leaves a gap of 10 before the next row's edge.
                var tile = Kit.Piece("stamp", "ui/tile", Place.Box(16 + place * SlotStep, 4, 212, 212),
                    Kit.Piece("Selected", "ui/tile-selected", Place.Fill()),
                    new SceneObject("stampArea") { Place = Place.Fill(16, 14, 16, 18), Components = { new StampView() } },
                    Number(0));
                tile.Add(new Button());
                return tile;
            }),
        },
    };

    static SceneObject Preview(string name, int place, float left, float top) => Kit.Piece(name, "ui/tile", Place.Box(left, top, 220, 220),
        new SceneObject("stampArea") { Place = Place.Fill(16, 14, 16, 18), Components = { new StampView() } },
        Number(place));

    /// <summary>
    /// The place indexes Numbers directly, so anything but 0 to 3 throws. The negative offsets let
    /// the seal stick out over the tile's corner.
    /// </summary>
    static SceneObject Number(int place) => Kit.Seal("number", Numbers[place], Place.Box(-6, -8, 58, 61));
}

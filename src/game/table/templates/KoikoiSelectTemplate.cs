/*
 * Builds the scene in which the player answers koi-koi or shobu, and wires its parts to the
 * KoikoiSelect component on the root. Build makes the parts first and keeps them in variables,
 * because the same objects must both hang in the tree and be handed to the component. Control
 * comes back through the buttons: a press climbs the parents to KoikoiSelect, so the answers must
 * stay below the root.
 */
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>
/// The koi-koi choice: the yaku on a sheet over the opponent's hand, and the two great answers below the own one, beside the slips. So all
/// open cards and what both players are close to can be seen while she decides.
/// </summary>
static class KoikoiSelectTemplate
{
    /// <summary>Rows of the list for few yaku; the other one takes all sixteen.</summary>
    const int FewRows = 6, AllRows = 16;

    /// <summary>
    /// Build derives two sizes from this style, 43 for the short list and 28 for the long one; Line
    /// sizes its icon from it too.
    /// </summary>
    static readonly TextStyle Yaku = Lettering.List with { Align = TextAlign.Left, Fit = false };
    static readonly TextStyle Total = new() { Font = FontRole.SerifBold, Size = 54, Color = Palette.Crimson, Align = TextAlign.Right };

    static readonly TextStyle Silence = Lettering.Caption with { Size = 28, Color = Palette.Washi };

    public static SceneObject Build()
    {
        // The sheet is 1048 wide and pads 50 left and 280 right, which leaves 718 for a list. Two
        // columns of 352 take 704 of it, and the long list's three columns of 236 take 708. Wider
        // cells would run into the room kept for the seals.
        var few = List("few", FewRows, new Grid { Columns = 2, CellSize = new(352, 54) }, Yaku with { Size = 43 });
        var many = List("many", AllRows, new Grid { Columns = 3, CellSize = new(236, 35) }, Yaku with { Size = 28 });
        var over7 = Seal("over7", "Result/seal_over7");
        var after = Seal("koikoi", "Result/seal_koikoi");
        var total = Kit.Text("total", "", Total, Place.Bottom(70, 21, 54));
        // The sheet lines up its children in a Row. The total has its own place at the foot, so it
        // opts out, as the seals and the line do.
        total.Add(new IgnoresLayout());
        // The ring hangs on the answer that it gives when it has run out.
        var timer = Countdown.Build(Place.Box(384, 1566, 120, 120));
        var koikoi = Answer("game_button_koikoi", "ui/answer-koikoi", Place.Box(444, 1618, 306, 292));
        // The pulse needs the countdown's component, so the timer has to be built before this
        // line.
        koikoi.Add(new HurryPulse(timer.Get<TimerObj2>()!));
        var shobu = Answer("game_button_shobu", "ui/answer-shobu", Place.Box(764, 1618, 306, 292));
        var window = new SceneObject("window")
        {
            Place = Place.Fill(),
            Components = { new Group { FadesAsOne = true }, new Picture("ui/cover-choice") },
            Children =
            {
                Sheet(few, many, over7, after, total), koikoi, shobu, timer,
                Kit.Piece("silence", "ui/bar-field", Place.Box(456, 1860, 282, 46), Kit.Text("text", "時間で「こいこい」", Silence, Place.Fill(14, 0, 14, 2))),
            },
        };
        // The arrays carry no labels: few stands before many, and koi-koi before shobu. Swapping
        // entries changes what KoikoiSelect finds at an index.
        return new("KoikoiSelect")
        {
            Place = Place.Fill(),
            Components =
            {
                new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU },
                new KoikoiSelect
                {
                    allParent = window,
                    yakuTextParents = [few, many],
                    totalText = total.Get<Label>()!,
                    over7Icon = over7,
                    koikoiIcon = after,
                    buttons = [koikoi.Get<Button>()!, shobu.Get<Button>()!],
                    timerObj = timer.Get<TimerObj2>()!,
                },
            },
            Children = { window },
        };
    }

    /// <summary>Ends above the opponent's slips, which tell what she is close to.</summary>
    static SceneObject Sheet(SceneObject few, SceneObject many, SceneObject over7, SceneObject after, SceneObject total) => new("sheet")
    {
        Place = Place.Box(16, 8, 1048, 264),
        Components = { new Picture("ui/window-plain"), new Row { Padding = new SKRect(50, 24, 280, 92), Alignment = new(0, 0.5f) } },
        Children =
        {
            few, many,
            new SceneObject("seals")
            {
                Place = Place.Anchored(1, 1, 330, 160, -162, -94) with { Scale = new(0.76f) },
                Components = { new Row { Alignment = new(1, 0.5f), Spacing = 8 }, new IgnoresLayout() },
                Children = { over7, after },
            },
            new SceneObject("line")
            {
                Place = Place.Bottom(2, 90, 46),
                Components = { new Fill(Palette.Gold.WithAlpha(150)) { TakesTaps = false }, new IgnoresLayout() },
            },
            total,
        },
    };

    /// <summary>
    /// The place gives the full width of the columns but the height of a single row; the height for
    /// all rows is left to the SizeFitter.
    /// </summary>
    static SceneObject List(string name, int rows, Grid grid, TextStyle style) => new(name)
    {
        Place = Place.Centre(grid.CellSize.X * grid.Columns, grid.CellSize.Y),
        Components = { grid, new SizeFitter() },
        Children = { Enumerable.Range(0, rows).Select(_ => Line(style)) },
    };

    /// <summary>
    /// The icon is a square as high as the font size, 43 or 28, so it keeps in step with the text
    /// of either list.
    /// </summary>
    static SceneObject Line(TextStyle style) => new("yaku")
    {
        Components = { new KoikoiSelectYakuObj(), new Row { Alignment = new(0, 0.5f), Spacing = 12 } },
        Children =
        {
            Kit.Text("text", "", style, Place.Centre(10, 10)),
            Kit.Piece("icon", "ui/icon-event", Place.Centre(style.Size, style.Size)),
        },
    };

    /// <summary>
    /// Two seals of 156 with the spacing of 8 take 320, which fits the 330 wide box that the sheet
    /// gives them before it is scaled down.
    /// </summary>
    static SceneObject Seal(string name, string picture) => Kit.Piece(name, picture, Place.Centre(156, 160));

    /// <summary>
    /// KoikoiSelect is looked up at the press, since it doesn't exist yet when the answers are
    /// built. Without one among the parents a press does nothing.
    /// </summary>
    static SceneObject Answer(string name, string picture, Place place) => new(name)
    {
        Place = place,
        Components =
        {
            new Picture(picture),
            new Button { Bound = static button => button.GetInParents<KoikoiSelect>()?.OnButtonClick(button) },
            new ButtonLook(picture) { HasDisabled = false },
        },
    };
}

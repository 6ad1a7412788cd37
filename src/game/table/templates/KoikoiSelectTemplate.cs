using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>The koi-koi choice: a sheet with the yaku that grows upwards with them, and below it the two great answers.</summary>
static class KoikoiSelectTemplate
{
    /// <summary>Rows of the list for few yaku; the other one takes all sixteen, in two columns.</summary>
    const int FewRows = 6, AllRows = 16;

    /// <summary>The sheet has room for the seals of both doublings, also with a single yaku.</summary>
    const float LeastHeight = 152;

    static readonly TextStyle Yaku = Lettering.List with { Align = TextAlign.Left, Fit = false };
    static readonly TextStyle Total = new() { Font = FontRole.SerifBold, Size = 56, Color = Palette.Crimson, Align = TextAlign.Right };

    static readonly TextStyle Silence = Lettering.Caption with { Size = 34, Color = Palette.Washi };

    public static SceneObject Build()
    {
        var few = List("few", FewRows, new Grid { Columns = 1, CellSize = new(600, 76) }, Yaku);
        var many = List("many", AllRows, new Grid { Columns = 2, CellSize = new(308, 60) }, Yaku with { Size = 34 });
        var over7 = Seal("over7", "Result/seal_over7");
        var after = Seal("koikoi", "Result/seal_koikoi");
        var total = Kit.Text("total", "", Total, Place.Bottom(92, 24, 66));
        total.Add(new IgnoresLayout());
        // The ring hangs on the answer that it gives when it has run out.
        var timer = Countdown.Build(Place.Centre(156, 156, -260, -345));
        var koikoi = Answer("game_button_koikoi", "ui/answer-koikoi", Place.Box(30, 940, 500, 350));
        koikoi.Add(new HurryPulse(timer.Get<TimerObj2>()!));
        var shobu = Answer("game_button_shobu", "ui/answer-shobu", Place.Box(550, 940, 500, 350));
        var window = new SceneObject("window")
        {
            Place = Place.Fill(),
            Components = { new Group { FadesAsOne = true }, new Picture("ui/cover-choice") },
            Children =
            {
                Sheet(few, many, over7, after, total), koikoi, shobu, timer,
                Kit.Piece("silence", "ui/bar-field", Place.Centre(440, 62, -260, -458), Kit.Text("text", "時間がくると「こいこい」", Silence, Place.Fill(20, 0, 20, 2))),
            },
        };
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

    /// <summary>Keeps its lower edge, just above the answers.</summary>
    static SceneObject Sheet(SceneObject few, SceneObject many, SceneObject over7, SceneObject after, SceneObject total) => new("sheet")
    {
        Place = new Place { Pivot = new(0.5f, 0), Position = new(0, 40), Size = new(1020, 330) },
        Components =
        {
            new Picture("ui/window-plain"),
            new Row { Padding = new SKRect(66, 40, 66, 138), Alignment = new(0, 1) },
            new SizeFitter { Width = false },
        },
        Children =
        {
            few, many,
            new SceneObject("least") { Place = Place.Centre(0, LeastHeight) },
            new SceneObject("seals")
            {
                Place = Place.Anchored(1, 1, 330, 160, -219, -110),
                Components = { new Row { Alignment = new(1, 0.5f), Spacing = 8 }, new IgnoresLayout() },
                Children = { over7, after },
            },
            new SceneObject("line")
            {
                Place = Place.Bottom(2, 126, 60),
                Components = { new Fill(Palette.Gold.WithAlpha(150)) { TakesTaps = false }, new IgnoresLayout() },
            },
            total,
        },
    };

    static SceneObject List(string name, int rows, Grid grid, TextStyle style) => new(name)
    {
        Place = Place.Centre(grid.CellSize.X * grid.Columns, grid.CellSize.Y),
        Components = { grid, new SizeFitter() },
        Children = { Enumerable.Range(0, rows).Select(_ => Line(style)) },
    };

    static SceneObject Line(TextStyle style) => new("yaku")
    {
        Components = { new KoikoiSelectYakuObj(), new Row { Alignment = new(0, 0.5f), Spacing = 12 } },
        Children =
        {
            Kit.Text("text", "", style, Place.Centre(10, 10)),
            Kit.Piece("icon", "ui/icon-event", Place.Centre(style.Size, style.Size)),
        },
    };

    static SceneObject Seal(string name, string picture) => Kit.Piece(name, picture, Place.Centre(156, 160));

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

/*
 * Builds three small windows: the gem counts, the list of things and the birthday. They share
 * Close, whose name button_close is what a controller searches for. Numbers and dates start as
 * empty labels with names of their own, to be filled once the window exists. For the things,
 * HeightFor gives the window's height and Tile one cell.
 */
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>The small drawers: gems, things and the birthday.</summary>
static class ThingWindows
{
    static readonly TextStyle Digits = new() { Font = FontRole.SerifBold, Size = 84, Tags = false };

    public static SceneObject Gems() => Kit.Frame("small_window_hogyoku", Kit.Window("宝玉", Place.Centre(860, 800),
        Kit.Piece("icon", "ui/icon-gem", Place.Anchored(0.5f, 1, 150, 150, 0, -226)),
        Count("TotalText", "もっている宝玉", 320, Lettering.Sum with { Align = TextAlign.Right }),
        Count("FreeText", "もらった宝玉", 430, Lettering.Sum with { Size = 50, Align = TextAlign.Right }),
        Count("PaidText", "買った宝玉", 520, Lettering.Sum with { Size = 50, Align = TextAlign.Right }),
        Close()));

    /// <summary>
    /// The insets of 140 and 190 return in HeightFor, together with 34 for the grid's padding of 14
    /// and 20, and 270 for a cell of 256 with its spacing of 14. Nine things round up to three
    /// rows: 364 + 810 = 1174. Changing the grid means changing that sum. Four cells take 902 with
    /// their gaps, and 908 with the left padding, of the 912 available.
    /// </summary>
    public static SceneObject Items() => Kit.Frame("small_window_itemlist", Kit.Window("持ち物", Place.Centre(1000, 1440),
        Kit.Text("noItemText", "引き出しは、まだ空っぽです。", Lettering.SmallMessage, Place.Fill(60, 300, 60, 400)),
        Kit.Scroll("items", Place.Fill(44, 140, 44, 190), new("ItemsContentParent")
        {
            Place = Place.Top(0),
            Components = { new Grid { CellSize = new(212, 256), Spacing = new(18, 14), Columns = 4, Padding = new(6, 14, 0, 20) }, new SizeFitter { Width = false } },
        }),
        Close()));

    /// <summary>The height of that window with so many things.</summary>
    public static float HeightFor(int things) => 140 + 190 + 34 + (things + 3) / 4 * 270;

    /// <summary>One thing with its name below it.</summary>
    public static SceneObject Tile(string name) => new("thing")
    {
        Components = { new Fill(SKColors.Transparent), new Button() },
        Children =
        {
            Kit.Piece("ground", "ui/tile", Place.Box(6, 0, 200, 200)),
            new SceneObject("item") { Place = Place.Box(16, 8, 180, 180) },
            Kit.Text("name", name, Lettering.Caption with { Color = Palette.Ink, MinSize = 18 }, Place.Box(0, 204, 212, 44)),
        },
    };

    /// <summary>
    /// Both panels fill the same area and are built active; BirthdayPanelController.Show leaves
    /// exactly one of them on. That class finds the parts by path, such as
    /// "initialPanel/registerButton" and "completedPanel/date", so a renamed object breaks it.
    /// </summary>
    public static SceneObject Birthday() => Kit.Frame("small_window_birthday", Kit.Window("誕生日", Place.Centre(900, 1060),
        new SceneObject("initialPanel")
        {
            Place = Place.Fill(0, 130, 0, 170),
            Children =
            {
                Kit.Text("text", "お誕生日を、教えてください。\nその日は、みんなでお祝いします。", Lettering.SmallMessage, Place.Top(140, 20, 50)),
                Number("month", "月", 110), Number("day", "日", 490),
                Kit.PrimaryButton("registerButton", "登録する", Place.Anchored(0.5f, 0, 460, Kit.ButtonHeight, 0, 90)),
            },
        },
        new SceneObject("completedPanel")
        {
            Place = Place.Fill(0, 130, 0, 170),
            Children =
            {
                Kit.Piece("icon", "ui/icon-cake", Place.Anchored(0.5f, 1, 220, 220, 0, -190)),
                Kit.Text("date", "", Lettering.Sum with { Size = 96 }, Place.Top(130, 330, 50)),
                Kit.Text("text", "毎年この日は、みんなでお祝いします。", Lettering.SmallMessage, Place.Top(80, 500, 50)),
            },
        },
        Close()));

    /// <summary>A number that is typed, or moved by the buttons above and below it.</summary>
    static SceneObject Number(string name, string unit, float left)
    {
        // The same label goes to the text field and to the object that draws it, so that what is
        // typed can be seen. The controller looks for "input" at any depth, because it lies inside
        // "field", but expects "up" and "down" directly under this object. Buttons and field share
        // the centre line at 120.
        var typed = new Label("", Digits);
        return new(name)
        {
            Place = Place.Box(left, 170, 300, 430),
            Children =
            {
                Kit.RoundButton("up", "ui/sign-up", Place.Box(68, 20, 104, 111)),
                Kit.Piece("field", "ui/field-written", Place.Box(20, 146, 200, 130),
                    new SceneObject("input")
                    {
                        Place = Place.Fill(16, 0, 16, 0),
                        Components = { new TextField { Label = typed } },
                        Children = { new SceneObject("text") { Place = Place.Fill(), Components = { typed } } },
                    }),
                Kit.Text("unit", unit, Lettering.List with { Size = 56 }, Place.Box(226, 170, 70, 90)),
                Kit.RoundButton("down", "ui/sign-down", Place.Box(68, 292, 104, 111)),
            },
        };
    }

    /// <summary>
    /// Each row is called "row"; the given name goes to the label with the number, which is the
    /// part to be found and filled later.
    /// </summary>
    static SceneObject Count(string name, string caption, float top, TextStyle number) => new("row")
    {
        Place = Place.Top(90, top, 80),
        Children = { Kit.Text("caption", caption, Lettering.Name with { Align = TextAlign.Left }, Place.Fill(0, 0, 260)), Kit.Text(name, "", number, Place.Fill(340)) },
    };

    /// <summary>
    /// Stands 100 above the window's lower edge whatever its height, so it keeps its place when the
    /// window is resized.
    /// </summary>
    static SceneObject Close() => Kit.SecondaryButton("button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100));
}

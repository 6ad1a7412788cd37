/*
 * Builds the settings window and the window that offers screen sizes. Volume and Switch each make
 * a control and pass it to Row, which adds icon, word and dividing line, so that all settings
 * share one layout. Slider and Toggle get references to the very objects that stand in the tree as
 * their moving or changing parts. No values are set here: the slider's number starts empty.
 */
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>The settings, with the player's girl behind them, and the choice of the window's size.</summary>
static class SettingsWindows
{
    /// <summary>
    /// Line is Width less a margin of 36 on both sides, and Row uses the same 36 as its left edge.
    /// Change the three together.
    /// </summary>
    const float Width = 1020, Line = 948;

    static readonly SKColor Rule = new(0xC9, 0xA8, 0x73, 0xB2);

    /// <summary>
    /// Tops are counted from the window's edge, and a row is 134 high, so the last one ends at 988,
    /// above the close button at 1006. The rows "notification" and "setting_button_screen" both
    /// stand at 854, so one covers the other when both are active.
    /// </summary>
    public static SceneObject Settings() => new("small_window_setting")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            new SceneObject("girl") { Place = GirlPlace.At(0.78f, 640, 1300) },
            Balloon(),
            Kit.Window("設定", Place.Box(30, 724, Width, 1166),
                Volume("bgm", "ui/icon-music", "音楽", 158),
                Volume("se", "ui/icon-clappers", "効果音", 298),
                Volume("voice", "ui/icon-voice", "声", 438),
                Switch("stamp", "ui/icon-stamp", "スタンプを表示する", 586),
                Switch("teban", "ui/icon-your-turn", "手番を知らせる", 720),
                Switch("notification", "ui/icon-bell", "通知を受けとる", 854),
                Row("setting_button_screen", "ui/icon-zoom", "画面の大きさ", 854, Kit.RoundButton("button", "ui/sign-right", Place.Box(868, 10, 84, 90))),
                Kit.SecondaryButton("button_close", "閉じる", Place.Box(300, 1006, 420, Kit.ButtonHeight))),
        },
    };

    /// <summary>
    /// The group has room for six sizes: the sixth starts at 650 and ends at 766 of 780. A seventh
    /// would run down over the hint.
    /// </summary>
    public static SceneObject Sizes(IReadOnlyList<string> names) => new("ScreenSettingWindow")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window("画面の大きさ", Place.Centre(760, 1240),
                new SceneObject("contentGroup") { Place = Place.Box(60, 150, 640, 780), Children = { names.Select(Size) } },
                Kit.Text("hint", "F11キーで、画面いっぱいになります。", Lettering.Caption with { Size = 32 }, Place.Box(40, 940, 680, 110)),
                Kit.SecondaryButton("button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100))),
        },
    };

    /// <summary>
    /// The object is named after the size itself, so equal names in the list could not be told
    /// apart by a search.
    /// </summary>
    static SceneObject Size(string name, int index) => new(name)
    {
        Place = Place.Box(0, index * 130, 640, 116),
        Children =
        {
            new SceneObject("button")
            {
                // The button sits on a child and not on the object itself, so a search for it has
                // to go through "button". The chosen look covers the whole slip and is built
                // active.
                Place = Place.Fill(),
                Components = { new Picture("ui/slip-word"), new Button() },
                Children = { Kit.Piece("chosen", "ui/slip-word-chosen", Place.Fill()) },
            },
            Kit.Text("nameTMP", name, Lettering.Name, Place.Fill(20, 0, 20, 8)),
        },
    };

    /// <summary>
    /// Starts hidden, so the girl says nothing until the balloon is switched on.
    /// </summary>
    static SceneObject Balloon()
    {
        var balloon = Kit.Piece("balloon", "ui/balloon-right", Place.Box(20, 330, 380, 190),
            Kit.Text("text", "よろしく\nお願いします", Lettering.SmallMessage with { Size = 36, LineStep = 1.3f }, Place.Fill(20, 50, 20, 8)));
        balloon.ActiveSelf = false;
        return balloon;
    }

    static SceneObject Volume(string name, string icon, string word, float top)
    {
        // Fill and knob are made first because the Slider steers them and the tree draws them;
        // both need the same instances. The track is 436 wide on a slider of 396, so it reaches 20
        // past either end, from 412 to 848, which still fits between the minus button's end at 390
        // and the plus button at 868.
        var fill = new Picture("ui/slider-fill") { TakesTaps = false };
        var knob = Kit.Piece("knob", "ui/slider-knob", Place.Centre(64, 64),
            Kit.Text("number", "", new() { Font = FontRole.SerifBold, Size = 30, Color = Palette.SoftInk }, Place.Centre(80, 40, 0, -52)));
        return Row(name, icon, word, top,
            Kit.RoundButton("minus", "ui/sign-minus", Place.Box(306, 10, 84, 90)),
            new SceneObject("slider")
            {
                Place = Place.Box(432, 14, 396, 80),
                Components = { new Fill(SKColors.Transparent), new Slider { Knob = knob, Fill = fill } },
                Children =
                {
                    Kit.Icon("track", "ui/slider-track", Place.Anchored(0.5f, 0.5f, 436, 18)),
                    new SceneObject("fill") { Place = Place.Anchored(0.5f, 0.5f, 396, 18), Components = { fill } },
                    knob,
                },
            },
            Kit.RoundButton("plus", "ui/sign-plus", Place.Box(868, 10, 84, 90)));
    }

    static SceneObject Switch(string name, string icon, string word, float top)
    {
        // Both looks lie exactly over each other, and the Toggle holds the two so that it can show
        // the one that fits its state. The transparent Fill makes the whole 140 by 60 area answer
        // to taps.
        SceneObject on = Kit.Piece("on", "ui/toggle-on", Place.Fill()), off = Kit.Piece("off", "ui/toggle-off", Place.Fill());
        return Row(name, icon, word, top, new SceneObject("toggle")
        {
            Place = Place.Box(812, 24, 140, 60),
            Components = { new Fill(SKColors.Transparent), new Toggle { OnLook = on, OffLook = off } },
            Children = { off, on },
        });
    }

    /// <summary>
    /// Controls are placed in the row's own coordinates. The word's box runs from 102 to 582, but
    /// in a volume row the minus button starts at 306, so words there must stay short. The line
    /// takes no taps.
    /// </summary>
    static SceneObject Row(string name, string icon, string word, float top, params IEnumerable<SceneObject> controls) => new(name)
    {
        Place = Place.Box(36, top, Line, 134),
        Children =
        {
            Kit.Piece("icon", icon, Place.Box(4, 14, 80, 80)),
            Kit.Text("text", word, Lettering.Name with { Align = TextAlign.Left }, Place.Box(102, 24, 480, 60)),
            controls,
            new SceneObject("line") { Place = Place.Bottom(2, 4), Components = { new Fill(Rule) { TakesTaps = false } } },
        },
    };
}

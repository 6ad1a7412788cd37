/*
 * Sets up two scenes for trying controls by hand: a window with a text and two buttons, and a page
 * with a slider, a toggle, a meter and a long list. Components that must reach each other are made
 * first and kept in locals, then placed in the tree, so that handlers such as Count and the
 * slider's Changed can work on them. Button, Face and List build the repeated or larger parts.
 */
using SkiaSharp;

namespace Zuvanta.Scenes.StageScenes;

public static class ControlScenes
{
    /// <summary>
    /// The three tracks end at 1/6 second, which is also the clip's length, and at the values 1, 1
    /// and 0, so the window comes to rest opaque, at full size and in the centre.
    /// </summary>
    static readonly AnimationStates Window = new()
    {
        ["view"] = new Clip(1 / 6f)
        {
            Track.Alpha("", new(0, 0), new(1 / 6f, 1)),
            Track.Scale("", new(0, 0.94f), new(1 / 6f, 1, Ease.OutCubic)),
            Track.Y("", new(0, -24), new(1 / 6f, 0, Ease.OutCubic)),
        },
    };

    [TestScene("hello", "a window that opens, with a text and two buttons")]
    public static SceneObject Hello()
    {
        // Made outside the tree because Count reads and changes it on each press.
        var text = new Label("こんにちは", new() { Size = 60, Font = FontRole.SerifBold });
        return new("hello")
        {
            Place = Place.Fill(),
            Components = { new Picture("Game/Stage0009/stage") },
            Children =
            {
                new SceneObject("window")
                {
                    Place = Place.Centre(900, 620),
                    Components = { new Picture("ui/window-plain"), new Animator(Window) },
                    Children =
                    {
                        new SceneObject("text") { Place = Place.Centre(760, 200, 0, 90), Components = { text } },
                        Button("count", "数える", "ui/button-secondary", -215, Count),
                        Button("off", "切る", "ui/button-primary", 215, pressed => pressed.Get<Button>()!.Interactable = false),
                    },
                },
            },
        };

        // The greeting has 5 characters and gains one per press up to 12, so seven presses fill it
        // and the eighth brings the plain greeting back.
        void Count(SceneObject pressed) => text.Text = text.Text.Length < 12 ? text.Text + "！" : "こんにちは";
    }

    [TestScene("controls", "a slider, a toggle, a meter and a list of 10,000 rows")]
    public static SceneObject Controls()
    {
        // Starts half full and follows the slider only from its first Changed on; until then the
        // two need not agree.
        var meter = new Picture("ui/meter-fill") { Fill = 0.5f };
        // The knob is needed in two places: the slider holds it as its Knob, and it is also a
        // child of the slider's object, which puts it on the stage.
        var knob = new SceneObject("knob") { Place = Place.Anchored(0, 0.5f, 64, 64), Components = { new Picture("ui/slider-knob") } };
        var fill = new Picture("ui/slider-fill");
        var slider = new Slider { Knob = knob, Fill = fill };
        slider.Changed += value => meter.Fill = value;
        var on = Face("on", "ui/toggle-on");
        var off = Face("off", "ui/toggle-off");
        return new("controls")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("slider")
                {
                    Place = Place.Box(100, 100, 632, 18),
                    Components = { new Picture("ui/slider-track"), slider },
                    Children = { new SceneObject("fill") { Place = Place.Fill(), Components = { fill } }, knob },
                },
                new SceneObject("toggle")
                {
                    Place = Place.Box(840, 80, 140, 60),
                    Components = { new Fill(SKColors.Transparent), new Toggle { OnLook = on, OffLook = off } },
                    Children = { on, off },
                },
                new SceneObject("meter")
                {
                    Place = Place.Box(100, 180, 520, 36),
                    Components = { new Picture("ui/meter") },
                    Children = { new SceneObject("fill") { Place = Place.Fill(), Components = { meter } } },
                },
                List(),
            },
        };
    }

    /// <summary>
    /// Builds the list from one row pattern. NewRow makes a row with an empty label and Fill writes
    /// the text for a given number, so whatever differs between rows belongs in Fill. Numbers count
    /// from 0: row 0 reads "1 番" and row 9,999 reads "10000 番". A row is 140 high in a RowHeight of
    /// 150, which leaves a gap of 10.
    /// </summary>
    static SceneObject List()
    {
        var content = new SceneObject("content") { Place = Place.Top(0) };
        var list = new RowList
        {
            RowHeight = 150,
            NewRow = () => new("row")
            {
                Place = Place.Centre(920, 140),
                Components = { new Picture("ui/row") },
                Children = { new SceneObject("text") { Place = Place.Fill(180, 0, 20, 0), Components = { new Label("", new() { Size = 44, Align = TextAlign.Left }) } } },
            },
            Fill = (row, number) => row.Find<Label>("text")!.Text = $"{number + 1} 番",
        };
        // The content is both the scroll view's Content and a child here. The count is set by
        // AtStart, not while the tree is still being put together.
        return new("list")
        {
            Place = Place.Fill(60, 260, 60, 60),
            Components = { new Fill(new SKColor(0x1D, 0x14, 0x18)), new Mask(), new ScrollView { Content = content }, list, new AtStart(() => list.Count = 10_000) },
            Children = { content },
        };
    }

    /// <summary>
    /// Fills its parent, so the toggle's two faces lie exactly over each other.
    /// </summary>
    static SceneObject Face(string name, string picture) => new(name) { Place = Place.Fill(), Components = { new Picture(picture) } };

    /// <summary>
    /// Buttons differ in x but share y = -170; at -215 and 215, with a width of 400, they leave 30
    /// between them. The label's colour follows the end of the picture's name:
    /// "ui/button-secondary" gets dark text, and a name with another ending gets white.
    /// </summary>
    static SceneObject Button(string name, string label, string picture, float x, Action<SceneObject> pressed) => new(name)
    {
        Place = Place.Centre(400, 116, x, -170),
        Components = { new ButtonLook(picture), new Button { Bound = pressed } },
        Children =
        {
            new SceneObject("label") { Place = Place.Fill(20, 0, 20, 9), Components = { new Label(label, new() { Size = 42, Font = FontRole.SansBold, Color = picture.EndsWith("secondary") ? new(0x23, 0x1A, 0x1F) : SKColors.White }) } },
        },
    };
}

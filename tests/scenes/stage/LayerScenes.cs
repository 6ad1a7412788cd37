/*
 * Gathers scenes on arranging, clipping, fading, showing a stage twice and typing. Card makes the
 * picture that most of them work with: Group puts several under a layout rule, Window puts a
 * moving one behind a mask, and Stack lays three over each other in a faded group. Drift keeps a
 * card moving, so that masks and side stages have something to show that changes. Field stands
 * apart and joins a label, a hint and a text field.
 */
using SkiaSharp;

namespace Zuvanta.Scenes.StageScenes;

public static class LayerScenes
{
    static readonly SKColor Lacquer = new(0x4A, 0x2C, 0x2F);

    /// <summary>
    /// In "right" the spacing is negative: a card 82 wide with -60 moves the next one on by only
    /// 22, so the six overlap like a held hand. Two lines of the grid take 135 + 10 + 135 = 280 and
    /// fit into its height of 320.
    /// </summary>
    [TestScene("layout", "rows, columns and grids that arrange themselves")]
    public static SceneObject Layouts() => new("layout")
    {
        Place = Place.Fill(40, 40, 40, 40),
        Components = { new Column { Spacing = 30, StretchesAcross = true, Alignment = new(0, 1) } },
        Children =
        {
            Group("left", new Row { Spacing = 12, Alignment = new(0, 0) }, 4),
            Group("middle", new Row { Spacing = 12, Alignment = new(0.5f, 0.5f) }, 3),
            Group("right", new Row { Spacing = -60, Alignment = new(1, 1) }, 6),
            Group("filled", new Row { FillsLine = true }, 3),
            Group("grid", new Grid { CellSize = new(82, 135), Spacing = new(10, 10), Alignment = new(0, 1) }, 18, 320),
        },
    };

    [TestScene("masks", "a rectangle, round corners and a picture as windows onto a moving card")]
    public static SceneObject Masks() => new("masks")
    {
        Place = Place.Fill(),
        Components = { new Column { Spacing = 60 } },
        Children =
        {
            Window(new Mask()),
            Window(new Mask { Radius = 60 }),
            Window(new Mask(), rotation: 15),
            Shaped(),
        },
    };

    /// <summary>
    /// The two stacks differ only in place and in FadesAsOne. Their cards overlap, and it is there
    /// that the two ways of fading can be told apart.
    /// </summary>
    [TestScene("opacity", "a faded group: each part for itself, and as one picture")]
    public static SceneObject Opacity() => new("opacity")
    {
        Place = Place.Fill(),
        Components = { new Picture("Game/Stage0009/stage") },
        Children = { Stack(-250, fadesAsOne: false), Stack(250, fadesAsOne: true) },
    };

    [TestScene("side-stage", "a stage of its own that two frames show at once")]
    public static SceneObject SideStages()
    {
        // One canvas is used three times: it belongs to the "stage" object, and both frames name
        // it as their Source. The card therefore moves once and is seen in both.
        var shown = new Canvas { IsOffStage = true };
        var card = Card(330, 540, "62000080");
        card.Add(new Drift());
        return new("side-stage")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("stage") { Place = Place.Centre(900, 900), Components = { shown, new Picture("Game/Stage0002/stage") }, Children = { card } },
                new SceneObject("large") { Place = Place.Centre(800, 800, 0, 350), Components = { new SideStage { Source = shown } } },
                new SceneObject("small") { Place = Place.Centre(400, 400, 0, -450) with { Rotation = 10 }, Components = { new SideStage { Source = shown, Alpha = 0.6f } } },
            },
        };
    }

    [TestScene("text-field", "a field to type in, also Japanese, and one for a password")]
    public static SceneObject Fields() => new("fields")
    {
        Place = Place.Fill(),
        Components = { new Column { Spacing = 60 } },
        Children = { Field("name", "おなまえ", new TextEditOptions(10, false)), Field("password", "パスワード", new TextEditOptions(20, true)) },
    };

    static SceneObject Field(string name, string hint, TextEditOptions options)
    {
        var style = new TextStyle { Size = 44, Align = TextAlign.Left, Fit = false };
        var label = new Label("", style);
        // The hint has the same insets and style as the typed text, so the text begins where the
        // hint stood; only the colour differs, at about half opacity. Change both places together.
        var shade = new SceneObject("hint") { Place = Place.Fill(30, 0, 30, 0), Components = { new Label(hint, style with { Color = new(0x5A, 0x46, 0x38, 0x80) }) } };
        var field = new TextField { Label = label, Hint = shade };
        // The limits come from the caller: 10 for the name and 20 for the password.
        field.Edit.Limit = options.Limit;
        field.Edit.IsPassword = options.IsPassword;
        return new(name)
        {
            Place = Place.Centre(800, 110),
            Components = { new Fill(new SKColor(0xF6, 0xEF, 0xDF)) { Radius = 16 }, field },
            Children = { shade, new SceneObject("text") { Place = Place.Fill(30, 0, 30, 0), Components = { label } } },
        };
    }

    static SceneObject Group(string name, LayoutGroup rule, int count, float height = 170)
    {
        var group = new SceneObject(name) { Place = Place.Centre(100, height), Components = { new Fill(Lacquer) { Radius = 12 }, rule } };
        // The number in the address runs from 01 to 12 and starts again: i = 0 gives 62000010, i =
        // 11 gives 62000120 and i = 12 gives 62000010 once more. The grid's 18 cards thus repeat
        // the first six.
        for (int i = 0; i < count; i++) group.Children.Add(Card(82, 135, $"62000{i % 12 + 1:00}0"));
        return group;
    }

    static SceneObject Card(float width, float height, string face, float x = 0, float y = 0) =>
        new("card") { Place = Place.Centre(width, height, x, y), Components = { new Picture(face) { KeepsAspect = true } } };

    /// <summary>
    /// The card is 540 high and the window only 300, so there is something to cut off wherever the
    /// card drifts. The rotation is put on the window's own place, which carries the mask.
    /// </summary>
    static SceneObject Window(Mask mask, float rotation = 0)
    {
        var card = Card(330, 540, "62000010");
        card.Add(new Drift());
        return new("window") { Place = Place.Centre(500, 300) with { Rotation = rotation }, Components = { new Fill(Lacquer), mask }, Children = { card } };
    }

    static SceneObject Shaped()
    {
        // The mask takes a loaded sprite, not an address, so the picture is loaded here before the
        // window is built.
        var shape = Catalogue.LoadNow<Sprite>("fx/petal").Result;
        return Window(new Mask { Shape = shape });
    }

    /// <summary>
    /// The group's own size of 100 by 100 is smaller than its cards of 231 by 378, which reach
    /// beyond it on all sides.
    /// </summary>
    static SceneObject Stack(float x, bool fadesAsOne) => new("stack")
    {
        Place = Place.Centre(100, 100, x),
        Components = { new Group { Alpha = 0.6f, FadesAsOne = fadesAsOne } },
        Children = { Card(231, 378, "62000080", -60, 80), Card(231, 378, "62000030"), Card(231, 378, "62000010", 60, -80) },
    };

    record TextEditOptions(int Limit, bool IsPassword);

    sealed class Drift : Component
    {
        /// <summary>
        /// Sets the position outright instead of adding to it, so a place given to the card is
        /// overwritten. The path is an ellipse reaching 200 sideways and 100 up and down, once
        /// round in about 6.3 seconds.
        /// </summary>
        protected override void OnFrame() => Rect.Position = new(200 * MathF.Sin((float)Stage.Time), 100 * MathF.Cos((float)Stage.Time));
    }
}

/*
 * Builds the tree of the shrine screen and gives its parts to the two components that hold them.
 * Build first makes the pieces that are needed twice, as children and as fields of ShrineKeeper or
 * GachaController, then nests them layer by layer. The rope and its tags come from ShrineRope.
 * Girl, Hung and Face make pieces that Build doesn't place itself, with new objects for each call.
 */
namespace Zuvanta.Shop;

/// <summary>The shrine as a screen of the house: the keeper before her hall, the rope at her side, and the offering box with the offers on its front.</summary>
static class ShrinePage
{
    /// <summary>The front of the box begins here; above it is the grille into which gems fall.</summary>
    public const float BoxTop = 1090;

    const float PageHeight = 1920 - BoxTop;

    /// <summary>What a page may show above it.</summary>
    const float OverBox = 220;

    /// <summary>
    /// Hung picks one by i % 3, so the pictures lean by 2, -2, 1.5 and then 2 again.
    /// </summary>
    static readonly float[] tilts = [2, -2, 1.5f];

    public static SceneObject Build()
    {
        // The same objects go into the tree and into the components below, so they are made once,
        // up here. The strip starts without width; its fitter leaves the height alone, which stays
        // PageHeight.
        SceneObject girls = new("girls") { Place = Place.Fill() },
            hung = new("hung") { Place = Place.Fill(), Components = { PanelMoves.FromLeft() } },
            outfit = Outfit(),
            strip = new("panel_layoutgroup")
            {
                Place = Place.Box(0, 0, 0, PageHeight).WithPivot(0, 1),
                Components = { new Row { Alignment = new(0, 0.5f) }, new SizeFitter { Height = false } },
            },
            gauge = ShrineRope.Gauge(), shine = ShrineRope.Shine(), glitter = ShrineRope.Glitter(), tags = ShrineRope.Tags(), carousel = Carousel(),
            help = Kit.RoundButton("main_button_help", "ui/sign-question", Place.Box(948, 152, 104, 111));
        var keeper = girls.Add(new ShrineKeeper { girls = girls, hung = hung, outfit = outfit });
        // The mask starts 220 above the box, at 870, and is 830 + 220 = 1050 high, so a page can
        // rise that far over the box before it is cut off. The tags are in here and not beside the
        // rope, so they appear together with the panel.
        var panel = new SceneObject("gacha_panel")
        {
            Place = Place.Fill(),
            Components = { PanelMoves.Appear() },
            Children =
            {
                new SceneObject("panel_space") { Place = Place.Box(0, 128, 800, 1610), Components = { new Fill(SkiaSharp.SKColors.Transparent) } },
                new SceneObject("strip")
                {
                    Place = Place.Box(0, BoxTop - OverBox, 1080, PageHeight + OverBox),
                    Components = { new Mask() },
                    Children = { new SceneObject("pages") { Place = Place.Bottom(PageHeight), Children = { strip } } },
                },
                carousel,
                tags,
            },
        };
        // Later children lie over earlier ones: the box covers the lower part of the girls, and
        // the panel shows its offers on the box. Another order would break that.
        return new("GachaController")
        {
            Place = Place.Fill(),
            Components =
            {
                new GachaController
                {
                    // Find goes by name, so the tag must be called the same here and in
                    // ShrineRope.Tags, or its field is null.
                    gacha_panel = panel,
                    panel_layoutgroup = strip,
                    gacha_ogamigauge = gauge,
                    gacha_tokugauge_fulleffect = shine,
                    gacha_tokugauge_fulleffect2 = glitter,
                    gacha_tokugauge_hosi3_txt = tags.Find("gacha_tokugauge_hosi3_txt")!,
                    main_button_help = help.Get<Button>()!,
                    carousel = carousel,
                    keeper = keeper,
                },
            },
            Children =
            {
                new SceneObject("ground") { Place = Place.Fill(), Components = { new Picture("Shrine/ground"), PanelMoves.Appear() } },
                hung,
                girls,
                outfit,
                shine,
                gauge,
                glitter,
                new SceneObject("box") { Place = Place.Box(0, BoxTop, 1080, PageHeight), Components = { new Picture("ui/offering-box"), PanelMoves.FromBelow() } },
                panel,
                help,
            },
        };
    }

    /// <summary>Whoever stands behind the box.</summary>
    public static SceneObject Girl(string figure) => new(figure)
    {
        Place = figure == ShrineKeeper.Maiden ? GirlPlace.At(0.76f, 500, 1414) : GirlPlace.At(0.78f, 500, 1414),
        Components = { new FigureView(figure) { InitialAnimation = "Idle/Smile1" } },
    };

    /// <summary>Pictures of outfits on a cord, one below the other.</summary>
    public static IEnumerable<SceneObject> Hung(Variation[] outfits)
    {
        // No outfits, no cord: its height would be 192 * 0 - 100 = -100.
        if (outfits.Length == 0) yield break;
        // The cord ends 8 below the upper edge of the last picture: for two outfits at 250 + 284 =
        // 534, where the second picture starts at 334 + 192 = 526.
        yield return Kit.Piece("cord", "ui/cord", Place.Box(130, 250, 19, 192 * outfits.Length - 100));
        foreach (var (i, outfit) in outfits.Index())
            yield return new("outfit")
            {
                Place = Place.Box(69, 334 + 192 * i, 142, 166) with { Rotation = tilts[i % tilts.Length] },
                Components = { new Picture($"ui/girl-tile-{outfit.Character.Id}") { TakesTaps = false } },
                Children =
                {
                    Kit.Icon("face", outfit.FaceAddress, Place.Box(-7, -8, 156, 156)),
                    Kit.Icon("rim", "ui/hung-rim", Place.Fill()),
                },
            };
    }

    /// <summary>The slip with the outfit that a girl shows.</summary>
    static SceneObject Outfit()
    {
        var slip = Kit.Cartouche("outfit", "", Place.Box(70, 330, 130, 410));
        // The 84 kept free below end the text at 410 - 84 = 326, just above the stars at 346.
        slip.Find("text")!.Rect.Place = Place.Fill(12, 24, 12, 84);
        slip.Children.Add(Kit.Icon("stars", null, Place.Box(0, 346, 160, 34), keepsAspect: true));
        // Hidden from the start; ShrineKeeper holds the slip too, through its field.
        slip.ActiveSelf = false;
        return slip;
    }

    /// <summary>
    /// The row of dots is 128 wide between the arrows, with 14 free on either side, and shares
    /// their middle at 1258. It starts with a single dot.
    /// </summary>
    static SceneObject Carousel() => new("carousel")
    {
        Place = Place.Fill(),
        Children =
        {
            Arrow("main_button_triangleB_toLeft", "ui/sign-left", 718),
            Arrow("main_button_triangleB_toRight", "ui/sign-right", 946),
            new SceneObject("circle_group") { Place = Place.Box(804, 1230, 128, 56), Components = { new Row { Spacing = 14 } }, Children = { Dot() } },
            new SceneObject("wish_group") { Place = Place.Fill() },
        },
    };

    /// <summary>
    /// The clear fill takes taps on the whole 72 by 72, though the sign covers only 46 by 46.
    /// </summary>
    static SceneObject Arrow(string name, string sign, float left) => new(name)
    {
        Place = Place.Box(left, 1222, 72, 72),
        Components = { new Fill(SkiaSharp.SKColors.Transparent), new Button() },
        Children = { Kit.Icon("sign", sign, Place.Centre(46, 46)) },
    };

    /// <summary>Stands for a page; "now" for the present one.</summary>
    public static SceneObject Dot() => new("dot")
    {
        Place = Place.Centre(24, 24),
        Components = { new Fill(Palette.Washi) { Radius = 12, TakesTaps = false } },
        Children =
        {
            new SceneObject("hole") { Place = Place.Centre(18, 18), Components = { new Fill(Palette.Night) { Radius = 9, TakesTaps = false } } },
            new SceneObject("now") { Place = Place.Centre(18, 18), Components = { new Fill(Palette.Vermilion) { Radius = 9, TakesTaps = false } } },
        },
    };

    /// <summary>Stands for the page of a girl who can be wished for.</summary>
    /// <param name="place">From 0 among all girls.</param>
    /// <param name="isDone">She has all her outfits.</param>
    public static SceneObject Face(Variation girl, int place, bool isDone)
    {
        // Six to a row: place 7 is column 1 of row 1, at 66 + 161 = 227 and 1298 + 128 = 1426.
        // These count from the corner of the screen, so the parent has to fill it. "now" is 8
        // wider all round and lies beneath the picture, which leaves a gold rim.
        var face = new SceneObject("face")
        {
            Place = Place.Box(66 + 161 * (place % 6), 1298 + 128 * (place / 6), 124, 124),
            Components = { new Fill(SkiaSharp.SKColors.Transparent), new Button() },
            Children =
            {
                new SceneObject("now") { Place = Place.Centre(140, 140), ActiveSelf = false, Components = { new Fill(Palette.Gold) { Radius = 70, TakesTaps = false } } },
                new SceneObject("girl") { Place = Place.Fill(), Components = { new Picture(girl.IconAddress) { TakesTaps = false, Alpha = isDone ? 0.35f : 1 } } },
            },
        };
        // Added last, so the seal lies over the faded picture. The button stays, so she can still
        // be pressed.
        if (isDone) face.Children.Add(Kit.Seal("done", "済", Place.Anchored(1, 0, 44, 46, -16, 18)));
        return face;
    }
}

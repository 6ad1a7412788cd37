using SkiaSharp;

namespace Zuvanta.Framework;

// The lower page below a girl or a card, with its tabs, and what is given there.
public static partial class Kit
{
    /// <summary>The ground of a page below a girl or a card, 1040 × 352; tiles fill it.</summary>
    public static SceneObject Page(string name, Place place, params IEnumerable<SceneObject> contents) => Piece(name, "ui/page-ground", place, contents);

    /// <summary>How far the chosen tab reaches over the edge of its page.</summary>
    const float JoinsPage = 14;

    /// <summary>
    /// A tab of 196 × 120 with a picture above its word, to stand on the upper edge of a page that comes before it;
    /// its <see cref="Toggle"/> says whether its page is shown.
    /// </summary>
    public static SceneObject PictureTab(string name, string picture, string word, Place place, bool isOn, Action<SceneObject>? pressed = null)
    {
        return Tab(name, place, isOn, pressed, Face("on", "ui/tab-place-on", Palette.Ink, 14, JoinsPage), Face("off", "ui/tab-place-off", Palette.Washi, 20, 0));

        SceneObject Face(string face, string ground, SKColor ink, float top, float below) => Piece(face, ground, Place.Fill(0, 0, 0, -below),
            Icon("icon", picture, Place.Anchored(0.5f, 1, 56, 56, 0, -top - 28)),
            Text("text", word, Lettering.Caption with { Color = ink, MinSize = 20 }, Place.Top(40, 74, 10)));
    }

    /// <summary>Turns the page at whose edge it stands.</summary>
    /// <param name="left">Its place on a page of 1040 × 626.</param>
    public static SceneObject PageArrow(string name, string sign, float left, Action<SceneObject>? pressed = null) => new(name)
    {
        Place = Place.Box(left, 220, 70, 160),
        Components = { new Fill(SkiaSharp.SKColors.Transparent), new Button { Bound = pressed } },
        Children = { Icon("sign", sign, Place.Centre(36, 36), color: Palette.Crimson) },
    };

    /// <summary>The upright title field of a print, 116 × 420; its "text" takes a text made by <see cref="Upright"/>.</summary>
    public static SceneObject Cartouche(string name, string text, Place place) => Piece(name, "ui/cartouche", place,
        Text("text", Upright(text), Lettering.List with { Size = 92, LineStep = 1.12f, MinSize = 40 }, Place.Fill(16, 28, 16, 28)));

    /// <summary>A text set from the top down.</summary>
    public static string Upright(string text) => string.Join('\n', text.EnumerateRunes());

    /// <summary>
    /// The plate that runs out of the left edge and says how far someone has come: "levelTMP" tells the level,
    /// "main_expBar" has a "fill" for the share and a paler "gain" below it for what is just being added, and "expTMP" tells the numbers.
    /// </summary>
    /// <param name="icon">Such as "ui/icon-heart" or "ui/icon-star".</param>
    /// <param name="fill">"ui/bond-fill" for girls, "ui/meter-fill" for everything else.</param>
    public static SceneObject LevelPlate(string name, string icon, string fill, Place place) => Piece(name, "ui/plate", place,
        Icon("icon", icon, Place.Anchored(0, 0.5f, 70, 70, 61, 0)),
        Text("levelTMP", "", Lettering.Sum with { Size = 50, Color = Palette.PaleGold, Align = TextAlign.Left }, Place.Anchored(0, 0.5f, 238, 70, 225, 0)),
        Piece("main_expBar", "ui/meter", Place.Fill(356, 38, 38, 38), Meter("gain", "ui/gain-fill"), Meter("fill", fill)),
        Text("expTMP", "", Lettering.Caption with { Color = Palette.White, Edge = new(Palette.Night, 3), Align = TextAlign.Right }, Place.Fill(376, 38, 60, 38)));

    static SceneObject Meter(string name, string picture) => new(name)
    {
        Place = Place.Fill(),
        Components = { new Picture(picture) { Fill = 0, TakesTaps = false } },
    };

    /// <summary>The lacquer tray on which gifts lie, 1016 × 328 or larger.</summary>
    public static SceneObject GiftTray(string name, Place place, params IEnumerable<SceneObject> contents) => Piece(name, "ui/gift-tray", place, contents);

    /// <summary>
    /// What lies on a gift's tile ("ui/gift-tile"): the picture "item", "numTMP" for how many there are, and in the foot
    /// "present_plusValueTMP" for what one brings, where &lt;sprite=0&gt; is the mark.
    /// </summary>
    /// <param name="mark">"marks/heart" for girls, "marks/star" for cards.</param>
    public static IEnumerable<SceneObject> GiftFace(string mark, string? item = null) =>
    [
        Icon("item", item, Place.Fill(14, 10, 66, 54), keepsAspect: true),
        Text("numTMP", "", Lettering.Sum with { Size = 38, Color = Palette.Ink, Align = TextAlign.Right }, Place.Anchored(1, 1, 90, 50, -57, -32)),
        new("present_plusValueTMP")
        {
            Place = Place.Bottom(46, 0, 6),
            Components = { new Label("", Lettering.Caption with { Color = Palette.Ink, MinSize = 18 }) { Sprites = Catalogue.LoadNow<SpriteSheet>(mark).Result } },
        },
    ];

    /// <summary>Counts what is being given, with its tail above the upper edge of its parent; its "text" holds the number.</summary>
    public static SceneObject CountSlip(string name) => Piece(name, "ui/count-slip", Place.Anchored(0.5f, 1, 132, 90, 0, 48),
        Text("text", "", Lettering.Sum with { Size = 44, Color = Palette.White }, Place.Fill(8, 2, 8, 24)));
}

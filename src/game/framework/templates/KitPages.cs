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
            new SceneObject("icon") { Place = Place.Anchored(0.5f, 1, 56, 56, 0, -top - 28), Components = { new Picture(picture) { TakesTaps = false } } },
            Text("text", word, Lettering.Caption with { Color = ink, MinSize = 20 }, Place.Top(40, 74, 10)));
    }

    /// <summary>The indigo slip with the name of who is shown or speaks, 76 high; an object named "text" holds the name.</summary>
    public static SceneObject NameSlip(string name, string text, Place place) => Piece(name, "ui/name-slip", place,
        Text("text", text, Lettering.List with { Size = 44, Color = Palette.Washi, LetterSpacing = 0.08f }, Place.Fill(24, 4, 36, 4)));

    /// <summary>The upright title field of a print, 116 × 420; its "text" takes a text made by <see cref="Upright"/>.</summary>
    public static SceneObject Cartouche(string name, string text, Place place) => Piece(name, "ui/cartouche", place,
        Text("text", Upright(text), Lettering.List with { Size = 92, LineStep = 1.12f, MinSize = 40 }, Place.Fill(16, 28, 16, 28)));

    /// <summary>A text set from the top down.</summary>
    public static string Upright(string text) => string.Join('\n', text.EnumerateRunes());

    /// <summary>
    /// The plate that runs out of the left edge and says how far someone has come: "icon", "level", "cap", the meter "gauge"
    /// whose "fill" shows the share, a brighter "gain" below it for what is being added, and "exp".
    /// </summary>
    /// <param name="icon">Such as "ui/icon-heart" or "ui/icon-star".</param>
    /// <param name="fill">"ui/bond-fill" for girls, "ui/meter-fill" for everything else.</param>
    public static SceneObject LevelPlate(string name, string icon, string fill, Place place) => Piece(name, "ui/plate", place,
        new SceneObject("icon") { Place = Place.Anchored(0, 0.5f, 70, 70, 61, 0), Components = { new Picture(icon) { TakesTaps = false } } },
        Text("caption", "レベル", Lettering.Caption with { Color = Palette.Washi, Align = TextAlign.Left }, Place.Anchored(0, 0.5f, 84, 40, 148, -4)),
        Text("level", "", Lettering.Sum with { Size = 50, Color = Palette.PaleGold, Align = TextAlign.Right }, Place.Anchored(0, 0.5f, 84, 70, 230, 0)),
        Text("cap", "", Lettering.Sum with { Size = 32, Color = Palette.Washi, Align = TextAlign.Left }, Place.Anchored(0, 0.5f, 72, 50, 310, -5)),
        Piece("gauge", "ui/meter", Place.Fill(352, 38, 38, 38),
            Meter("gain", "ui/gain-fill"),
            Meter("fill", fill),
            Text("exp", "", Lettering.Caption with { Color = Palette.White, Edge = new(Palette.Night, 3), Align = TextAlign.Right }, Place.Fill(20, 0, 22, 0))));

    static SceneObject Meter(string name, string picture) => new(name)
    {
        Place = Place.Fill(),
        Components = { new Picture(picture) { Fill = 0, TakesTaps = false } },
    };

    /// <summary>The lacquer tray on which gifts lie, 1016 × 328 or larger.</summary>
    public static SceneObject GiftTray(string name, Place place, params IEnumerable<SceneObject> contents) => Piece(name, "ui/gift-tray", place, contents);

    /// <summary>
    /// The looks of a gift on its tray, to be put on whatever button gives it: "item" for its picture, "count" for how many there are,
    /// and in the foot "gain" for what one brings, with its "icon" and "text".
    /// </summary>
    public static IEnumerable<SceneObject> GiftFace(string item, string icon) =>
    [
        new("item") { Place = Place.Fill(14, 10, 66, 54), Components = { new Picture(item) { KeepsAspect = true, TakesTaps = false } } },
        Text("count", "", Lettering.Sum with { Size = 38, Color = Palette.Ink, Align = TextAlign.Right }, Place.Anchored(1, 1, 90, 50, -57, -32)),
        new("gain")
        {
            Place = Place.Bottom(46, 0, 10),
            Children =
            {
                new SceneObject("icon") { Place = Place.Centre(32, 32, -34), Components = { new Picture(icon) { TakesTaps = false } } },
                Text("text", "", Lettering.Caption with { Color = Palette.Ink, Align = TextAlign.Left, MinSize = 18 }, Place.Centre(80, 40, 26)),
            },
        },
    ];

    /// <summary>Counts what is being given, with its tail above the upper edge of its parent; its "text" holds the number.</summary>
    public static SceneObject CountSlip(string name) => Piece(name, "ui/count-slip", Place.Anchored(0.5f, 1, 132, 90, 0, 48),
        Text("text", "", Lettering.Sum with { Size = 44, Color = Palette.White }, Place.Fill(8, 2, 8, 24)));
}

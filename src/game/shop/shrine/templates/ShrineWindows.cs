/*
 * Builds the windows in which the shrine asks for a price or a wish, tells of a lack, or shows
 * details. Pay, Free, Wish and Lacking give their contents to Ask, which fixes the places of
 * keeper and paper; Detail goes straight to Window, as its paper is taller. Texts and pictures
 * that depend on the player start empty and have to be filled in after the build.
 */
namespace Zuvanta.Shop;

/// <summary>The windows of the shrine. Its keeper asks and tells, so she stays bright above them.</summary>
static class ShrineWindows
{
    /// <summary>Of what is to be paid.</summary>
    const float AreaTop = 166;

    static readonly TextStyle Sentence = Lettering.Message with { Size = 46 }, Part = Lettering.Name with { Size = 30, Color = Palette.SoftInk, MinSize = 20 };

    /// <summary>Asks for a price.</summary>
    public static SceneObject Pay()
    {
        // Spread into an array first, so that the area changed below is the same object that goes
        // into the window. There must be at least two.
        SceneObject[] area = [.. PriceTemplates.Area(28, AreaTop + 30)];
        // Reaches 460 to the left of the second area, so that free and paid gems, each half of
        // PriceArea.Width, stand side by side. With the areas at 196 the row ends at 196 + 190 +
        // 60 = 446, 10 above the buttons.
        area[1].Children.Add(new SceneObject("Hogyoku_quantity")
        {
            Place = Place.Box(-460, 190, PriceArea.Width, 60),
            Children = { Gems("Hogoku_free", "もらった宝玉", " beforeitem (1)", 0), Gems("Hogoku_paid", "買った宝玉", " beforeitem", PriceArea.Width / 2) },
        });
        return Ask("拝みますか？", [.. area, Cancel(), Worship("拝む")]);
    }

    public static SceneObject Free() => Ask("拝みますか？",
        [Kit.Text("text_sentence", "お代は、いりません。", Sentence, Place.Box(60, 170, 838, 180)), Cancel(), Worship("拝む")]);

    /// <summary>
    /// The picture has no address yet and the sentence no text; it starts 30 to the right of the
    /// picture, which ends at 260.
    /// </summary>
    public static SceneObject Wish() => Ask("願いごと",
    [
        Kit.Icon("wish", null, Place.Box(60, 156, 200, 200), keepsAspect: true),
        Kit.Text("text_sentence", "", Sentence with { Align = TextAlign.Left }, Place.Box(290, 170, 620, 180)),
        Cancel(),
        Worship("願う"),
    ]);

    /// <summary>There isn't enough to pay.</summary>
    /// <param name="hint">Where more comes from.</param>
    public static SceneObject Lacking(string thing, string hint) => Ask($"{thing}が足りません",
    [
        PriceTemplates.Area(28, AreaTop).First(),
        new("consumptionitems")
        {
            Place = Place.Box(488, AreaTop, 442, PriceArea.Height),
            Children =
            {
                new SceneObject("line") { Place = Place.Box(0, 4, 3, 172), Components = { new Fill(Palette.PaleGold) { TakesTaps = false } } },
                Kit.Text("text_left", "手もと", Lettering.Name with { Size = 34, Color = Palette.SoftInk, Align = TextAlign.Left }, Place.Box(40, 70, 130, 46)),
                new SceneObject("number_group")
                {
                    Place = Place.Fill(),
                    Children =
                    {
                        new SceneObject(" beforeitem")
                        {
                            // The name starts with a space, as in Pay, and a search by name has to
                            // include it.
                            Place = Place.Fill(),
                            Children = { Kit.Text("text_before_number", "", Lettering.Sum with { Size = 74, Align = TextAlign.Right, MinSize = 44 }, Place.Box(160, 46, 240, 84)) },
                        },
                    },
                },
            },
        },
        Kit.Text("text_hint", hint, Lettering.Name with { Size = 34, Color = Palette.SoftInk }, Place.Box(40, 358, 878, 60)),
        new("button_group")
        {
            Place = Place.Fill(),
            Children = { Cancel(), Kit.PrimaryButton("small_window_button_shop", "屋台へ", Place.Box(434, 456, 488, 130)) },
        },
    ]);

    public static SceneObject Detail()
    {
        // The scroll area is left empty here; its lower margin of 152 keeps it clear of the button
        // that closes the window.
        var window = Window("百回拝むと", GirlPlace.At(0.65f, 712, 1144), Place.Box(31, 632, 1018, 1246),
            new("main_small_window_scroll_forMainPanel") { Place = Place.Fill(28, 132, 28, 152) },
            Kit.SecondaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 420, Kit.ButtonHeight, 0, 88)));
        // Goes into the layer that holds keeper and paper, not into the paper, so its place counts
        // from the screen: it ends at 374 + 198 = 572, above the paper at 632.
        window.Find("window")!.Children.Add(Kit.Piece("balloon", "ui/balloon-right", Place.Box(30, 374, 392, 198),
            Kit.Text("text", "当社は、うそが\nつけません。", Lettering.SmallMessage with { LineStep = 1.3f }, Place.Fill(20, 50, 20, 8))));
        return window;
    }

    static SceneObject Ask(string title, params SceneObject[] contents) => Window(title, GirlPlace.At(0.76f, 564, 1414), Place.Box(61, 1080, 958, 622), contents);

    /// <param name="keeper">Where she stands who speaks.</param>
    static SceneObject Window(string title, Place keeper, Place place, params SceneObject[] contents)
    {
        var paper = Kit.Window(title, place, contents);
        // The layer around it is called "window", and Detail looks for that one by name.
        paper.Name = "paper";
        // The keeper comes before the paper, so the paper lies over her.
        return new("small_window")
        {
            Place = Place.Fill(),
            Components = { new Animator(WindowMoves.Window) },
            Children = { new SceneObject("window") { Place = Place.Fill(), Children = { new SceneObject("keeper") { Place = keeper }, paper } } },
        };
    }

    /// <summary>How many of one kind of gems there are before and after.</summary>
    static SceneObject Gems(string name, string caption, string before, float left) => new(name)
    {
        Place = Place.Box(left, 0, PriceArea.Width / 2, 60),
        Children =
        {
            Kit.Text("caption", caption, Part with { Align = TextAlign.Left }, Place.Box(32, 0, 164, 60)),
            new SceneObject(before) { Place = Place.Fill(), Children = { Kit.Text("text_number", "", Part with { Align = TextAlign.Right }, Place.Box(208, 0, 102, 60)) } },
            Kit.Text("arrow", "→", Part, Place.Box(312, 0, 40, 60)),
            Kit.Text("text_after_number", "", Part with { Align = TextAlign.Left, Color = Palette.Crimson }, Place.Box(354, 0, 96, 60)),
        },
    };

    /// <summary>
    /// Ends at 34 + 364 = 398, which leaves 36 before the main button at 434. Both end 36 above the
    /// lower edge of Ask's paper, 622 high.
    /// </summary>
    static SceneObject Cancel() => Kit.SecondaryButton("main_button_cancel", "やめる", Place.Box(34, 456, 364, 130));

    /// <summary>
    /// Only the word changes; the name stays the same, so the button is found alike in Pay, Free
    /// and Wish.
    /// </summary>
    static SceneObject Worship(string word) => Kit.PrimaryButton("small_window_button_worship", word, Place.Box(434, 456, 488, 130));
}

/*
 * Builds the whole profile screen as one tree: the girl, the plate, the supporter badges, the page
 * and the header. The page holds three parts on the same area, the records and the two editors
 * from ProfileEditors, and only the records start visible. Two back buttons share one spot in the
 * same manner. Texts that depend on the player start empty, and the carousel's parents for cards
 * and dots start without children.
 */
namespace Zuvanta.Shell;

/// <summary>The player's profile: her girl, the plate with name and title, and the page with the records below.</summary>
static class ProfilePage
{
    /// <summary>As many signs of girls as there is room for.</summary>
    public const int MostBadges = 4;

    static readonly TextStyle Pale = new() { Font = FontRole.SerifBold, Size = 38, Color = Palette.PaleGold, Align = TextAlign.Left };

    /// <summary>
    /// The SubscriptionIcons area is 240 square and takes what Badge makes, in two columns with a
    /// step of 122. Place 3 lands at 122, 122 and ends at 236; a place 4 would start at 244,
    /// outside the area, which is why MostBadges is 4.
    /// </summary>
    public static SceneObject Build()
    {
        // These objects are made before the tree because the carousel holds them and the tree
        // contains them, and both must be the same instances. The mask cuts off cards that slide
        // past the edge. The 70 left free at the bottom is for the dots, which take the strip from
        // 20 to 60.
        var cards = new SceneObject("recordCardsParent") { Place = Place.Fill(30, 12, 30, 70), Components = { new Mask() } };
        var dots = new SceneObject("profileCirclesParent") { Place = Place.Bottom(40, 20) };
        var carousel = new RecordCarousel { recordCardsParent = cards, profileCirclesParent = dots };
        return new("ProfilePanel")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("characterIconParent") { Place = GirlPlace.At(0.76f, 540, 1316), Components = { PanelMoves.Appear() } },
                Plate(),
                new SceneObject("SubscriptionIcons") { Place = Place.Box(826, 822, 240, 240), Components = { PanelMoves.FromRight(1) } },
                Kit.Text("nothingText", "サポーター\nバッジなし", Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture }, Place.Box(812, 900, 256, 100)),
                new SceneObject("page")
                {
                    Place = Place.Box(20, 1088, 1040, 626),
                    Components = { new Picture("ui/panel"), PanelMoves.FromBelow() },
                    Children =
                    {
                        new SceneObject("RecordGroup")
                        {
                            // The transparent Fill draws nothing, but it still takes taps and so
                            // gives the carousel a surface over the whole group. The arrows call
                            // the carousel directly, with -1 for back and 1 for forward.
                            Place = Place.Fill(),
                            Components = { new Fill(SkiaSharp.SKColors.Transparent), carousel },
                            Children =
                            {
                                cards,
                                dots,
                                Kit.PageArrow("left", "ui/sign-left", -17, _ => carousel.MoveCarousel(-1)),
                                Kit.PageArrow("right", "ui/sign-right", 987, _ => carousel.MoveCarousel(1)),
                            },
                        },
                        Hidden(ProfileEditors.Titles()),
                        Hidden(ProfileEditors.Name()),
                    },
                },
                new SceneObject("back")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromLeft(2) },
                    Children = { Back("main_button_return"), Hidden(Back("editor_button_return")) },
                },
                Kit.Piece("header", "ui/bar-top", Place.Top(152),
                    Kit.Text("title", "プロフィール", Lettering.Title with { Size = 46, Align = TextAlign.Left }, Place.Box(40, 26, 480, 80)),
                    Kit.Text("StartDate", "", Lettering.Caption with { Size = 30, Color = Palette.PaleGold, Align = TextAlign.Right }, Place.Box(560, 30, 480, 70))),
            },
        };
    }

    /// <summary>The sign of a girl whom the player supports.</summary>
    public static SceneObject Badge(int place, string girl, int grade) => Kit.Icon("badge", Character.BadgeOf(girl, grade), Place.Box(place % 2 * 122, place / 2 * 122, 114, 114));

    /// <summary>
    /// The texts end at 686 and the two pen buttons begin at 700, so a wider text would run under
    /// them. The name turns Tags off, as the name editor does, so that a player's own letters are
    /// not read as markup.
    /// </summary>
    static SceneObject Plate() => new("plate")
    {
        Place = Place.Box(0, 852, 800, 196),
        Components = { new Picture("ui/plate"), PanelMoves.FromLeft() },
        Children =
        {
            Kit.Piece("level", "ui/seal-level", Place.Box(30, 30, 132, 136),
                Kit.Text("caption", "レベル", Lettering.Caption with { Size = 24, Color = Palette.Washi }, Place.Box(16, 24, 100, 30)),
                Kit.Text("PlayerLevelText", "", new() { Font = FontRole.SerifBold, Size = 54, Color = Palette.PaleGold }, Place.Box(16, 50, 100, 62))),
            Kit.Text("Shogo1Text", "", Pale, Place.Box(196, 22, 490, 56)),
            Kit.Text("PlayerNameText", "", Pale with { Size = 68, Color = Palette.Washi, LetterSpacing = 0.05f, Tags = false }, Place.Box(196, 78, 490, 96)),
            Kit.RoundButton("OpenShogoEditButton", "ui/sign-pen", Place.Box(700, 12, 80, 85)),
            Kit.RoundButton("OpenNameEditButton", "ui/sign-pen", Place.Box(700, 100, 80, 85)),
        },
    };

    /// <summary>
    /// Both back buttons get the same place and differ only in name, so at most one of them should
    /// be active at a time.
    /// </summary>
    static SceneObject Back(string name) => Kit.RoundButton(name, "ui/sign-back", Place.Box(30, 1624, 108, 115));

    /// <summary>
    /// Returns the object it was given, so that a part can be switched off inside an initializer.
    /// </summary>
    static SceneObject Hidden(SceneObject part)
    {
        part.ActiveSelf = false;
        return part;
    }
}

/*
 * Builds the windows that open over the album, for choosing a deck, for putting in a whole series
 * and for listing rewards, and also the button for one series. Decks, Series and Rewards each end
 * in Window, which adds the cover and the animated panel. FudaeSettingManager holds the names of
 * these windows and panels and the paths to their closing buttons as texts, so a name changed here
 * must change there too. The two scrolling lists are built empty, while the three deck rows lack
 * only their pictures.
 */
namespace Zuvanta.Collection;

/// <summary>The windows over the album: decks, whole series, and what the levels of art bring.</summary>
static class AlbumWindows
{
    /// <summary>Where the best cards of these months lie fanned out.</summary>
    static readonly int[] ShownMonths = [1, 3, 8, 11, 12];

    public static SceneObject Decks()
    {
        var area = new SceneObject("main_window_mainArea_withTitle")
        {
            Place = Place.Fill(),
            Children = { Enumerable.Range(0, 3).Select(Deck), Kit.SecondaryButton("main_button_none", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100)) },
        };
        return Window("FudaeSetting_Window_FudaeSet_Back", "FudaeSetting_Window_FudaeSet", Kit.Window("札絵セット", Place.Box(40, 560, 1000, 1180), area));
    }

    public static SceneObject Series()
    {
        // The list starts at height 0 and the SizeFitter makes it as high as its rows; Width =
        // false leaves the width to its place.
        var list = new SceneObject("Content") { Place = Place.Top(0), Components = { new Column { Spacing = 16, Padding = new(0, 10, 0, 10) }, new SizeFitter { Width = false } } };
        var area = new SceneObject("main_window_mainArea_withTitle")
        {
            Place = Place.Fill(),
            Children =
            {
                Kit.Scroll("scrollArea", Place.Fill(38, 146, 38, 190), list),
                Kit.SecondaryButton("main_button_cancel", "キャンセル", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100)),
            },
        };
        return Window("FudaeSetting_Window_SetTypeSelect_Back", "FudaeSetting_Window_SetTypeSelect", Kit.Window("まとめて設定", Place.Box(40, 560, 1000, 960), area));
    }

    /// <summary>A series: the girl who presents it, its name, and some of its cards.</summary>
    public static SceneObject SeriesButton()
    {
        // ToArray matters: the same pictures go to SeriesRow and onto the children below. A lazy
        // Select would make new ones at each pass, and SeriesRow would then set the addresses of
        // pictures that aren't in the tree. For series 2 and month 3 its Show looks up 62000000 +
        // 1000 + 30 = 62001030.
        var cards = ShownMonths.Select(static month => (Card: new Picture { TakesTaps = false }, Month: month)).ToArray();
        return new("FudaeSetting_Button_SetType")
        {
            Place = Place.Centre(908, 184),
            Components = { new Picture("ui/girl-tile-008"), new Button(), new SeriesRow { Cards = cards } },
            Children =
            {
                new SceneObject("RectMask")
                {
                    // Cuts off what is larger than the tile: charaAdjust at scale 0.32 still
                    // measures 320 by 345.6, against a tile height of 184.
                    Place = Place.Fill(),
                    Components = { new Mask { Radius = 24 } },
                    Children =
                    {
                        new SceneObject("charaArea")
                        {
                            Place = Place.Fill(),
                            Children = { new SceneObject("charaAdjust") { Place = Place.Centre(1000, 1080, -338, -30) with { Scale = new(0.32f) } } },
                        },
                    },
                },
                cards.Select(static (card, i) => new SceneObject("card") { Place = Place.Box(448 + i * 88, 24, 82, 134), Components = { card.Card } }),
                Kit.Piece("rim", "ui/picture-rim", Place.Fill()),
                new SceneObject("nameArea")
                {
                    Place = Place.Fill(),
                    Children = { Kit.Text("playernameTMP", "", Lettering.List with { Size = 46, Color = Palette.White, Edge = new(Palette.Ink, 5) }, Place.Box(220, 60, 220, 64)) },
                },
            },
        };
    }

    public static SceneObject Rewards()
    {
        var list = new SceneObject("Content") { Place = Place.Top(0), Components = { new Column(), new SizeFitter { Width = false } } };
        var window = Kit.Window("", Place.Box(40, 560, 1000, 960), new SceneObject("mainArea")
        {
            Place = Place.Fill(),
            Children =
            {
                Kit.Scroll("scrollArea", Place.Fill(30, 146, 30, 190), list),
                new SceneObject("buttonArea")
                {
                    Place = Place.Fill(),
                    Children = { Kit.SecondaryButton("main_button_return", "戻る", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100)) },
                },
            },
        });
        // The manager's path to this closing button starts with main_panel, where those of the
        // other two windows start with window. The renaming has to come before the call of Window,
        // which reads the name for the animation.
        window.Name = "main_panel";
        window.Find("text_title")!.Name = "main_panel_titleTMP";
        return Window("FudaeSetting_RewardList_Back", "Common_Panel_RewardList", window);
    }

    static SceneObject Deck(int index)
    {
        var back = new Picture { TakesTaps = false };
        // An array for the same reason as in SeriesButton, since DeckRow and the children share
        // the pictures. Below, i - 2 counts from the middle card: i = 0 lies at (-90, 16) turned
        // by 8, i = 2 at (118, 28) without a turn, i = 4 at (326, 16) turned by -8.
        var cards = ShownMonths.Select(static month => (Card: new Picture { TakesTaps = false }, Month: month)).ToArray();
        var inUse = Kit.Piece("inUse", "ui/table-turn", Place.Box(734, 198, 140, 50),
            Kit.Text("text", "使用中", Lettering.Caption with { Color = Palette.White }, Place.Fill(8, 0, 8, 4)));
        return new($"FudaeSetting_Button_FudaeSet_0{index + 1}")
        {
            Place = Place.Box(50, 156 + index * 284, 900, 260),
            Components = { new Picture("ui/row-deck"), new Button(), new DeckRow { Back = back, Cards = cards, InUse = inUse } },
            Children =
            {
                new SceneObject("back") { Place = Place.Box(64, 22, 131, 214), Components = { back } },
                cards.Select(static (card, i) => new SceneObject("card")
                {
                    Place = Place.Centre(102, 166, (i - 2) * 104 + 118, 28 - (i - 2) * (i - 2) * 3) with { Rotation = (2 - i) * 4 },
                    Components = { card.Card },
                }),
                Kit.Text("name", $"札絵セット{index + 1}", Lettering.Name with { Size = 36, Align = TextAlign.Left }, Place.Box(308, 202, 400, 46)),
                inUse,
            },
        };
    }

    static SceneObject Window(string name, string panel, SceneObject window) => new(name)
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Cover(),
            new SceneObject(panel) { Place = Place.Fill(), Components = { new Animator(WindowMoves.WindowAt(window.Name)) }, Children = { window } },
        },
    };
}

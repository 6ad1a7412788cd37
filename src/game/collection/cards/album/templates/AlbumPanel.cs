/*
 * Builds the object tree of the album's main page: the month shelves, the list of backs with one
 * shown large above it, and the bar of buttons. Build makes the parts first and then the
 * FudaeSettingManager that holds them. The manager finds the rest by name and by child order, so
 * both are a contract with it. The shelves have fixed places, while the Grid of the backs has no
 * measures until Spread sets them for a given count.
 */
using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>The page of the album: all cards by their months, or the backs, with a bar of its own below.</summary>
static class AlbumPanel
{
    const string List = "mainArea_scroll_forMainPanel_panel";
    const float CardHeight = 182, CardWidth = CardHeight * 330 / 540, CardStep = 126.6f, ClothHeight = 758, LargestBack = 300;

    static readonly string[] MonthNames = ["一月", "二月", "三月", "四月", "五月", "六月", "七月", "八月", "九月", "十月", "十一月", "十二月"];

    public static SceneObject Build()
    {
        // The deck button needs the manager for its press, and the manager needs the button for a
        // required property. The lambda captures the variable, not its present null, and reads it
        // only when pressed, after it has been filled.
        FudaeSettingManager? manager = null;
        SceneObject front = Fronts(), back = Backs(), deck = DeckButton(_ => manager!.OnClickTab(0));
        manager = new() { fudae_deck_button = deck, fudae_panel_front = front, fudae_panel_back = back };
        // main_panel has to stay the first child: the manager takes Object.Children[0] for it and
        // looks there for the title, the help button and the tabs. The return and bulk buttons
        // have no action yet; BindButtons finds them by name and gives them one.
        return new("FudaeSetting_panel")
        {
            Place = Place.Fill(),
            Components = { manager, new Animator(AlbumMoves.Page) },
            Children =
            {
                new SceneObject("main_panel")
                {
                    Place = Place.Fill(),
                    Components = { new Picture("ui/album-cloth") },
                    Children =
                    {
                        Kit.Piece("bar", "ui/bar-top", Place.Top(152)),
                        Kit.Text("main_panel_titleTMP", "", CardPages.Title, Place.Box(40, 20, 700, 84)),
                        Kit.RoundButton("main_button_help", "ui/sign-question", Place.Box(956, 10, 104, 111)),
                        Kit.Piece("bottom", "ui/bar-bottom", Place.Bottom(206)),
                        Side("FudaeSetting_Button_Front", 1, "表", "ui/icon-battle", _ => manager.OnClickTab(1)),
                        Side("FudaeSetting_Button_Back", 2, "裏", "ui/icon-card-back", _ => manager.OnClickTab(2)),
                    },
                },
                front,
                back,
                Way("main_button_return", 0, "戻る", Kit.BarIcon("ui/sign-back", false)),
                deck,
                Way("HudaeSetting_Button_BulkSetting", 4, "まとめて設定", Girls()),
            },
        };
    }

    static SceneObject Fronts() => new("front")
    {
        Place = Place.Fill(),
        Children = { Kit.Scroll(List, Place.Fill(0, 128, 0, 176), new("Content") { Place = Place.Top(1616), Children = { Enumerable.Range(1, 12).Select(Month) } }) },
    };

    static SceneObject Month(int month)
    {
        string number = month.ToString("D2");
        // Shelves run in two columns and six lines: month 3 gives 2 % 2 = 0 and 2 / 2 = 1, so x 18
        // and y 281. Month 12 gives x 546 and y 1333 and ends at 1585, within the 1616 of Content.
        return Kit.Piece($"Object_MonthGroup_{number}", $"ui/month-shelf-{number}", Place.Box(18 + (month - 1) % 2 * 528, 18 + (month - 1) / 2 * 263, 516, 252),
            new SceneObject("Object_FudaGroup")
            {
                Place = Place.Fill(),
                Children =
                {
                    Enumerable.Range(0, 4).Select(static place => CardPages.Card("Object_Fuda", Place.Box(68 - CardWidth / 2 + place * CardStep, 36, CardWidth, CardHeight), 24)),
                },
            },
            Kit.Piece("month", "ui/month-mark", Place.Box(8, -16, 136, 55),
                Kit.Icon("flower", $"ui/month-{number}", Place.Box(5, 5, 46, 46)),
                Kit.Text("name", MonthNames[month - 1], Lettering.List with { Size = 30, MinSize = 20 }, Place.Fill(52, 0, 8, 5))));
    }

    static SceneObject Backs()
    {
        var list = new SceneObject("Content")
        {
            Place = Place.Top(0),
            Components = { new Grid(), new SizeFitter { Width = false } },
        };
        return new("back")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("Object_SelectedFuda")
                {
                    Place = Place.Fill(),
                    Components = { new ArtView() },
                    Children =
                    {
                        CardPages.LargeCard(Place.Box(70, 176, 360, 589)),
                        Kit.Cartouche("Text_Name", "", Place.Box(520, 176, 124, 430)),
                        Kit.Text("Text_Information", "", CardPages.Verse, Place.Box(690, 190, 360, 200)),
                        Kit.RoundButton("HudaeSetting_Button_HudaView", "ui/icon-zoom", Place.Box(530, 652, 104, 111)),
                        Kit.PrimaryButton("FudaeSetting_Button_FudaLevel", "育てる", Place.Box(680, 646, 360, Kit.ButtonHeight)),
                        Kit.LevelPlate("levelArea", "ui/icon-star", "ui/meter-fill", Place.Box(0, 806, 1040, 116)),
                    },
                },
                Kit.Piece("shelf", "ui/month-shelf-01", Place.Box(20, 950, 1040, 770)),
                Kit.Scroll(List, Place.Box(20, 956, 1040, ClothHeight), list),
            },
        };
    }

    /// <summary>Spreads the backs over their cloth: up to four lie there in one line, as large as there is room, more in two.</summary>
    public static void Spread(Grid backs, int count)
    {
        int lines = count > 4 ? 2 : 1;
        // Rounds up: 5 backs in two lines make (5 + 1) / 2 = 3 columns, and 9 make 5. Beyond 10
        // the limit of 5 holds and further lines follow. A count of 0 still gives one column.
        backs.Columns = Math.Clamp((count + lines - 1) / lines, 1, 5);
        float gap = backs.Columns < 5 ? 24 : 4, width = lines == 1 ? Math.Min((1020 + gap) / backs.Columns - gap, LargestBack) : CardPages.RowSize.X;
        // Only the card part of a cell grows; the 16 by 71 around it stays. Four backs get 1044 /
        // 4 - 24 = 237, so the cell becomes about 237 by 432.5. Three would get 324 and are held
        // at 300.
        backs.CellSize = CardPages.RowSize + CardPages.CardSize * ((width - CardPages.RowSize.X) / CardPages.CardSize.X);
        backs.Spacing = new(gap, 0);
        // A single line is centred in the height of the cloth; two lines of 372 below a margin of
        // 7 take 751 of its 758.
        backs.Padding = new(10, lines == 1 ? (ClothHeight - backs.CellSize.Y) / 2 : 7, 10, 0);
    }

    /// <summary>One of the album's two sides; the chosen one rises out of the bar.</summary>
    static SceneObject Side(string name, int index, string caption, string icon, Action<SceneObject> pressed)
    {
        // Each face gets an icon object of its own. A press doesn't settle which face shows:
        // UpdateSelectedButtonAsync sets IsSwitchedOn in every frame from lastSelectedObject.
        SceneObject on = Kit.BarFace("on", Kit.BarIcon(icon, true), caption, true), off = Kit.BarFace("off", Kit.BarIcon(icon, false), caption, false);
        return new(name)
        {
            Place = Kit.BarPlace(index),
            Components = { new Fill(SKColors.Transparent), new Toggle { OnLook = on, OffLook = off, Bound = pressed } },
            Children = { off, on },
        };
    }

    /// <summary>Somewhere else to go.</summary>
    static SceneObject Way(string name, int index, string caption, SceneObject icon) => new(name)
    {
        Place = Kit.BarPlace(index),
        Components = { new Fill(SKColors.Transparent), new Button() },
        Children = { Kit.BarFace("face", icon, caption, false) },
    };

    static SceneObject DeckButton(Action<SceneObject> pressed)
    {
        var cards = new SceneObject("icon") { Place = Place.Box(0, 56, Kit.BarStep, 92) };
        // Goes from right to left, so that the left card is added last and lies opaque over the
        // two fainter ones. Side 1 gives an offset of 26 and a turn of -8, side -1 gives -26 and
        // 8.
        foreach (int side in (int[])[1, 0, -1])
        {
            cards.Children.Add(new SceneObject("card")
            {
                Place = Place.Centre(92, 92, side * 26, side == -1 ? 4 : 0) with { Rotation = -side * 8 },
                Components = { new Picture("ui/icon-card-back") { TakesTaps = false, Alpha = side == -1 ? 1 : 0.55f } },
            });
        }
        var button = Way("FudaeSetting_Button_Deck", 3, "", cards);
        button.Get<Button>()!.Bound = pressed;
        // The name of the deck is the first child of the face.
        button.Children[0].Find("text")!.SetAsFirstSibling();
        return button;
    }

    static SceneObject Girls() => new("icon")
    {
        Place = Place.Box(0, 56, Kit.BarStep, 92),
        Children = { new[] { "rabbit-moon", "tiger-plum" }.Select(static (girl, i) => Kit.Piece("girl", $"figures/icon/{girl}", Place.Centre(84, 84, i * 52 - 26))) },
    };
}

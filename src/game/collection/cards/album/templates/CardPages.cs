/*
 * Builds the two pages about one card, Choice for picking other art and Care for raising it, and
 * the card pieces that these and the album's main page are made of. Both pages go through Page for
 * the frame and Head for the large card, so what they share has the same place on either. Pictures
 * of cards and the list of Choice are empty here; components such as ArtView, CareSlot and
 * CareWindow are attached to the parts. FudaeSettingManager finds the pages, their panels and
 * their return buttons by name.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>The pages about a single card: above it lies large, below it is chosen or cared for. Only the lower part changes between them.</summary>
static class CardPages
{
    public static readonly TextStyle Title = Lettering.Title with { Size = 46, Align = TextAlign.Left, LetterSpacing = 0.06f };

    public static readonly TextStyle Verse = new() { Size = 32, Color = Palette.Washi, Align = TextAlign.Left, Anchor = TextAnchor.Top, LineStep = 1.56f };

    /// <summary>A card in a list, without and with its level below it.</summary>
    public static readonly Vector2 CardSize = new(184, 301), RowSize = CardSize + new Vector2(16, 71);

    static readonly Place MainPlace = Place.Box(340, 1756, 700, 128);

    const string List = "mainArea_scroll_forMainPanel_panel";

    static readonly TextStyle LevelName = Lettering.Caption with { Color = Palette.PaleGold };

    /// <summary>Where another piece of art for the same card is chosen.</summary>
    public static SceneObject Choice()
    {
        // Fits the scroll area exactly: 5 cells of 200, 4 gaps of 6 and 8 at either side make
        // 1040. A wider cell or gap needs fewer columns.
        var list = new SceneObject("Content")
        {
            Place = Place.Top(0),
            Components = { new Grid { CellSize = RowSize, Columns = 5, Spacing = new(6, 8), Padding = new(8, 44, 8, 10) }, new SizeFitter { Width = false } },
        };
        // The return button is handed to Page itself because the manager looks for it directly
        // under the panel; on Care it looks under window/main_window_mainArea_withTitle.
        return Page("FudaeSetting_Front_panel_Back", "FudaeSetting_Front_panel",
            new SceneObject("main_panel")
            {
                Place = Place.Fill(),
                Children =
                {
                    new SceneObject("Object_Item")
                    {
                        Place = Place.Fill(),
                        Children =
                        {
                            Kit.Piece("shelf", "ui/month-shelf-01", Place.Box(20, 1186, 1040, 478)),
                            Kit.Scroll(List, Place.Box(20, 1190, 1040, 470), list),
                            Head(Round("FudaeSetting_Button_FudaView", "ui/icon-zoom", 236), Large(Kit.PrimaryButton("FudaeSetting_Button_FudaLevel", "育てる", MainPlace))),
                        },
                    },
                },
            },
            Round("main_button_return", "ui/sign-back", 92));
    }

    /// <summary>Where art is cared for.</summary>
    public static SceneObject Care()
    {
        // Built ahead of the page because CareWindow needs them as well as the tray. Slots are 201
        // apart and 188 wide, so five end at 4 * 201 + 188 = 992, the width of the header.
        SceneObject lasting = Slots("ItemArea_1", Place.Box(24, 24, 1000, 190)), passing = Slots("ItemArea", Place.Box(24, 300, 1000, 190));
        // CareWindow gets this whole area as PassingItems, header included. The hint is placed at
        // 392 to 442, within the 300 to 490 of the passing row, so the two can't be read together.
        var passingArea = new SceneObject("ItemArea_2")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("Header")
                {
                    Place = Place.Box(24, 232, 992, 50),
                    Children =
                    {
                        new SceneObject("line") { Place = Place.Box(0, 24, 680, 2), Components = { new Fill(Palette.Gold.WithAlpha(150)) } },
                        Kit.Text("Text", "", LevelName with { Align = TextAlign.Right }, Place.Fill()),
                    },
                },
                passing,
            },
        };
        // Seen while there is nothing that has to be used up in time.
        var hint = Kit.Text("hint", "押しつづけると、まとめて使えます", LevelName with { Size = 30 }, Place.Box(24, 392, 992, 50));
        var head = Head(Round("HudaeSetting_Button_HudaView", "ui/icon-zoom", 236),
            Large(Kit.IndigoButton("FudaeSetting_Button_FudaLevelReward", "報酬", MainPlace), "ui/icon-reward"));
        var page = Page("FudaeSetting_Window_FudaLevel_Back", "FudaeSetting_Window_FudaLevel", new SceneObject("window")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("main_window_mainArea_withTitle")
                {
                    Place = Place.Fill(),
                    Children =
                    {
                        Kit.GiftTray("Object_LevelUpItem", Place.Box(20, 1166, 1040, 520), lasting, passingArea, hint),
                        head,
                        Round("main_button_return", "ui/sign-back", 92),
                    },
                },
            },
        });
        // Added to the panel once the tree stands, as it needs references to parts of it. Slots
        // takes the five lasting ones first and then the five passing ones, so the order of the
        // two spreads decides what an index means.
        page.Find("FudaeSetting_Window_FudaLevel")!.Add(new CareWindow
        {
            View = head.Get<ArtView>()!,
            Slots = [.. lasting.GetAllInChildren<CareSlot>(), .. passing.GetAllInChildren<CareSlot>()],
            LastingItems = lasting,
            PassingItems = passingArea,
            Hint = hint,
        });
        return page;
    }

    /// <summary>A card that can be pressed, 33 : 54, with its shine and its level below it.</summary>
    /// <param name="level">Size of the level's letters; 0 for a card without one.</param>
    public static SceneObject Card(string name, Place place, float level = 0) => new(name)
    {
        Place = place,
        Components = { new Fill(SKColors.Transparent), new Button() },
        Children =
        {
            Face(Place.Fill()),
            level > 0 ? [Kit.Text("Text_Level", "", LevelName with { Size = level, MinSize = 16 }, Place.Bottom(level + 6, -level - 4, -4))] : [],
        },
    };

    /// <summary>The card that a page is about; it lies there as somebody has put it down.</summary>
    public static SceneObject LargeCard(Place place)
    {
        // LeansToPointer takes the rotation it finds at its start as the one to return to, so the
        // card rests at 2.4 and leans between -0.6 and 5.4. Card is called without a level and so
        // makes no Text_Level.
        var card = Card("Object_Fuda", place with { Rotation = 2.4f });
        card.Add(new LeansToPointer());
        return card;
    }

    /// <summary>A piece of art in a list from which it is put into the deck. Its card grows with it.</summary>
    public static SceneObject Row()
    {
        // These margins have to add up to RowSize - CardSize: 8 + 8 = 16 and 6 + 65 = 71.
        // AlbumPanel.Spread counts on that when it enlarges a cell; with other margins the card
        // would lose its proportions.
        var place = Place.Fill(8, 6, 8, 65);
        return new("Object_Fuda")
        {
            Place = Place.Centre(RowSize.X, RowSize.Y),
            Components = { new Fill(SKColors.Transparent), new Button() },
            Children =
            {
                Face(place),
                new SceneObject("Object_SerectedCover")
                {
                    Place = place,
                    ActiveSelf = false,
                    Components = { new Picture("FudaCreateTest/game_fuda_select_red") { TakesTaps = false } },
                },
                Kit.Text("Text_Level", "", LevelName with { Size = 30 }, Place.Bottom(44, 10)),
            },
        };
    }

    static IEnumerable<SceneObject> Face(Place place)
    {
        // The shadow is yielded first to lie beneath the picture, and reaches 8 beyond it on each
        // side. Each pass through this iterator makes new objects, so a result should be used up
        // just once.
        yield return new("shadow") { Place = place, Children = { Kit.Icon("picture", "card_shadow", Place.Fill(-8, -8, -8, -8)) } };
        yield return new("Image_Fuda") { Place = place, Components = { new Picture { TakesTaps = false } }, Children = { new SceneObject("Center") { Place = Place.Fill() } } };
    }

    static SceneObject Page(string name, string panel, params IEnumerable<SceneObject> contents) => new(name)
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject(panel)
            {
                Place = Place.Fill(),
                Components = { new Picture("ui/album-card"), new Animator(AlbumMoves.Page) },
                Children =
                {
                    Kit.Piece("bar", "ui/bar-top", Place.Top(152)),
                    Kit.Text("title", "札絵設定", Title, Place.Box(40, 20, 700, 84)),
                    Kit.Piece("band", "ui/bar-result", Place.Bottom(204)),
                    contents,
                },
            },
        },
    };

    /// <summary>The large card with all that is told about it, and what can be done with it.</summary>
    static SceneObject Head(params IEnumerable<SceneObject> buttons) => new("Object_SelectedFuda")
    {
        Place = Place.Fill(),
        Components = { new ArtView() },
        Children =
        {
            LargeCard(Place.Box(186, 190, 489, 800)),
            Kit.Cartouche("Text_Name", "", Place.Box(808, 176, 124, 430)),
            Kit.Icon("month", null, Place.Box(752, 640, 236, 93)),
            Kit.Text("Text_Information", "", Verse, Place.Box(766, 752, 300, 200)),
            Kit.LevelPlate("levelArea", "ui/icon-star", "ui/meter-fill", Place.Box(0, 1024, 1040, 116)),
            buttons,
        },
    };

    static SceneObject Slots(string name, Place place) => new(name)
    {
        Place = place,
        Children = { Enumerable.Range(0, 5).Select(static index => Slot(Place.Box(index * 201, 0, 188, 190))) },
    };

    /// <summary>
    /// Later children lie on top: the face, then Disabled, then the counter, which thus isn't
    /// covered on a disabled slot. Disabled and the counter start hidden. The CareSlot added here
    /// is what Care collects from the rows.
    /// </summary>
    static SceneObject Slot(Place place)
    {
        var slot = Kit.Piece("slot", "ui/gift-tile", place, Kit.GiftFace("marks/star"));
        slot.Add(new LongPressButton());
        slot.Add(new ButtonLook("ui/gift-tile"));
        slot.Add(new CareSlot());
        slot.Children.Add(new SceneObject("Disabled")
        {
            Place = Place.Fill(),
            ActiveSelf = false,
            Components = { new Picture("ui/gift-tile-disabled") { Alpha = 0.6f, TakesTaps = false } },
        });
        var counter = Kit.CountSlip("counter");
        counter.ActiveSelf = false;
        slot.Children.Add(counter);
        return slot;
    }

    /// <summary>
    /// x is the middle of the button, not its left edge: 236 gives a box from 184 to 288. Its
    /// vertical middle, 1821.5, is nearly that of MainPlace, 1820.
    /// </summary>
    static SceneObject Round(string name, string icon, float x) => Kit.RoundButton(name, icon, Place.Box(x - 52, 1766, 104, 111));

    /// <summary>The large button in the band below.</summary>
    static SceneObject Large(SceneObject button, string? icon = null)
    {
        if (icon != null) button.Children.Add(Kit.Piece("icon", icon, Place.Box(184, 18, 84, 84)));
        // Replaces the style the button came with as a whole, so the colour has to be named here
        // too. The label is found by its name, so a button passed in must have a child called
        // text.
        button.Find<Label>("text")!.Style = Lettering.List with { Size = 56, Color = Palette.White, LetterSpacing = 0.2f };
        return button;
    }
}

/*
 * Builds the tree of the shop screen and joins its parts to the components that run it. Build
 * makes the pieces first, hands the same objects to StallFront, the category group and
 * ShopController, and then puts them into the tree. Stall, Purse and PlaceOfList are also called
 * later by StallFront, when the keeper or the purse changes. Much is found again by its name in
 * the tree, so a name changed here must be changed where it is looked up too.
 */
using SkiaSharp;

namespace Zuvanta.Shop;

/// <summary>A stall with its keeper behind the counter, its goods below, and the strips that lead to the others.</summary>
static class StallPanel
{
    /// <summary>
    /// ListTop is also the upper edge of the tickets and the gems, so moving it moves the purse and
    /// the list together.
    /// </summary>
    const float Counter = 622, ListTop = 666, ListBottom = 1574, PurseHeight = 66;

    static readonly TextStyle Held = Lettering.Name with { Size = 42, Color = Palette.Washi, Align = TextAlign.Right };

    public static SceneObject Build()
    {
        // The list needs a callback into the group, and the group needs the list. The lambda
        // therefore captures this variable, which is set further down; a row filled before that
        // would fail on null.
        ShopController.CategoryGroup stalls = null!;
        var list = Kit.List("mainArea_scroll_forMainPanel_tab", PlaceOfList(hasPurse: false), StallRow.Step, 0, StallRow.Build,
            (row, index) => stalls.FillRow(row, index), head: 24, foot: 60);
        // Empty at first: StallFront.Show places the stalls in it and Leave clears it.
        var street = new SceneObject("street") { Place = Place.Fill() };
        var balloon = Kit.Piece("balloon", "ui/balloon-right", Place.Box(36, 326, 480, 218),
            Kit.Text("text", "", Lettering.SmallMessage with { Size = 40, MinSize = 30 }, Place.Fill(20, 52, 20, 12)));
        // Hidden until StallFront.Speak has written the first line into it.
        balloon.ActiveSelf = false;
        SceneObject transaction = Document("button_transaction", "特定商取引法に基づく表示", 47), settlement = Document("button_settlement", "資金決済法に基づく表示", 547),
            back = Kit.RoundButton("main_button_return", "ui/sign-back", Place.Box(28, 150, 104, 111)),
            help = Kit.RoundButton("main_button_help", "ui/sign-question", Place.Box(948, 150, 104, 111)),
            sign = Kit.Piece("sign", "ui/sign-board", Place.Box(190, 1060, 700, 270), Kit.Text("text", "お代はいりません", Lettering.List with { Size = 72 }, Place.Fill(40, 76, 40, 24))),
            gems = Gems(), tickets = new("Event_Shop_TicketTable") { Place = Place.Box(0, ListTop, 1080, PurseHeight), ActiveSelf = false };
        var select = new SceneObject("button_Select_on_tab") { ActiveSelf = false, Components = { new Fill(SKColors.Transparent), new Button() } };
        var categories = StallStrips.Build();
        // The tabs in the tree are the same objects that the group gets with its categories.
        var strips = new SceneObject("category_tab_group_shop") { Place = Place.Fill(), Children = { categories.Select(static category => category.tab) } };
        var boards = GoodsBoard.Build();
        var front = new StallFront
        {
            Street = street,
            Balloon = balloon,
            GemSigns = [sign, transaction, settlement],
            Event_Shop_TicketTable = tickets,
            Hogyoku_quantity = gems,
            List = list,
            Strips = strips,
            Boards = boards,
        };
        // From here on the list's callback can reach the group.
        stalls = new() { list = list, categories = categories, front = front, button_Select_on_tab = select };
        var panel = new SceneObject("shop_panel")
        {
            Place = Place.Fill(),
            Components = { front, PanelMoves.Appear() },
            Children =
            {
                street, balloon,
                Kit.Piece("counter", "ui/front-counter", Place.Box(0, Counter, 1080, 1298)),
                back, help,
                new SceneObject("goods")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromBelow(1) },
                    Children = { boards, sign, gems, tickets, list, transaction, settlement },
                },
                new SceneObject("below")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromBelow(2) },
                    Children = { strips, select, Kit.StripPole() },
                },
            },
        };
        return new("ShopPanel")
        {
            Place = Place.Fill(),
            Components =
            {
                new ShopController
                {
                    // The controller takes the Button components, not their objects, so each of
                    // these pieces must carry one.
                    shop_panel = panel, m_categoryGroup = stalls, button_transaction = transaction.Get<Button>()!, button_settlement = settlement.Get<Button>()!,
                    main_button_return = back.Get<Button>()!, main_button_help = help.Get<Button>()!,
                },
            },
            Children = { panel },
        };
    }

    /// <summary>The cloth of a stall and who stands before it.</summary>
    public static SceneObject Stall(StallKeeper keeper) => new("stall")
    {
        Place = Place.Fill(),
        Components = { new Picture("Shop/stall_" + keeper.Dye) },
        Children =
        {
            new SceneObject("keeper")
            {
                // StallFront looks for "keeper" by name and needs both components: the FigureView
                // for her smile of thanks, the Group for fading her out and in when a window opens
                // over the stall.
                Place = GirlPlace.At(0.6f, 776, 1050),
                Components = { new FigureView(keeper.Figure) { InitialAnimation = "Idle/Smile1" }, new Group() },
            },
        },
    };

    /// <summary>The goods begin below what the player can pay with, if that is shown.</summary>
    public static Place PlaceOfList(bool hasPurse)
    {
        // Only the upper edge moves, the lower one stays at 1574. Without a purse the list begins
        // at 666 and is 908 high; with one it begins at 732 and is 842 high.
        float top = ListTop + (hasPurse ? PurseHeight : 0);
        return Place.Box(0, top, 1080, ListBottom - top);
    }

    /// <summary>How much the player has of something that is taken in place of money.</summary>
    public static SceneObject Purse(string ticket, int index)
    {
        // The index is the number of purses already placed. Fields are 320 wide and 350 apart,
        // beginning at 45, 395 and 745, so the third ends at 1065 and three fit into the width of
        // 1080.
        var purse = Field($"ticketArea{index + 1}", "value", "items/" + ticket, 45 + index * 350);
        if (index == 0)
            purse.Children.Add(Kit.Text("note", "メダルに期限はありません", Lettering.Caption with { Color = Palette.PaleGold, Align = TextAlign.Right },
                Place.Box(490, 8, 500, 40)));
        // The note hangs on the first purse and not on the table, so the table's child count, from
        // which the next index is taken, counts purses alone.
        return purse;
    }

    /// <summary>
    /// StallFront.ShowPurse writes both numbers by the path of these names, and shows the whole
    /// only at the gem stall and when the player has paid gems. The two fields stand where the
    /// first two purses would.
    /// </summary>
    static SceneObject Gems() => new("Hogyoku_quantity")
    {
        Place = Place.Box(0, ListTop, 1080, PurseHeight),
        ActiveSelf = false,
        Children =
        {
            new SceneObject("Hogoku_number")
            {
                Place = Place.Fill(),
                Children =
                {
                    Field("Hogoku_paid", "shop_text_paid_quantity", "items/20030002", 45, "有償"),
                    Field("Hogoku_free", "shop_text_free_quantity", "items/20030001", 395, "無償"),
                },
            },
        },
    };

    /// <summary>
    /// The label named by number starts empty and is written by StallFront. Tickets have no
    /// caption, only their picture.
    /// </summary>
    static SceneObject Field(string name, string number, string picture, float left, string caption = "") => Kit.Piece(name, "ui/bar-field", Place.Box(left, 8, 320, 56),
        Kit.Text("caption", caption, Lettering.Caption with { Color = Palette.PaleGold }, Place.Box(76, 8, 70, 40)),
        Kit.Text(number, "", Held, Place.Fill(140, 0, 24, 2)),
        Kit.Icon("icon", picture, Place.Anchored(0, 0.5f, 84, 84, 32, 4), keepsAspect: true));

    static SceneObject Document(string name, string title, float left)
    {
        // Two of these stand side by side: from 47 to 533 and from 547 to 1033, which leaves 14
        // between them and 47 at either side.
        var button = Kit.SecondaryButton(name, title, Place.Box(left, 1424, 486, Kit.ButtonHeight));
        button.Find<Label>("text")!.Style = Lettering.Button with { Size = 32, Color = Palette.Ink };
        return button;
    }
}

/*
 * Builds the menu as a tree of two layers, the girl with her balloon behind and the chest in
 * front, and gives both to a MenuController along with the lines for the balloon. Boards and
 * drawers are made from the one table Stairs, where the outer index is the column and the inner
 * one decides the height. A tap on a drawer passes its key to Open, which calls the controller.
 */
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>The menu: the girl who sleeps in the chest, and its drawers in stairs of five, four and three.</summary>
static class MenuPanel
{
    /// <summary>
    /// Three columns of about 346.7 reach from 20 to 1060. Floor is the lower edge of the bottom
    /// drawers, and rows are counted upwards from it in steps of Height.
    /// </summary>
    const float Left = 20, Floor = 1694, Width = 1040 / 3f, Height = 186;

    static readonly SKColor Wood = new(0xD9, 0xAE, 0x78), DarkWood = new(0x6E, 0x44, 0x2A), Edge = new(0x2A, 0x18, 0x12);

    static readonly TextStyle Word = new() { Font = FontRole.SansBold, Size = 32, MinSize = 24 };

    /// <summary>From the top down.</summary>
    static readonly (string Key, string Icon, string Word)[][] Stairs =
    [
        [("title", "ui/icon-leave", "タイトルへ"), ("account", "ui/icon-account", "アカウント"), ("hogyoku", "ui/icon-gem", "宝玉"),
            ("stamp", "ui/icon-stamp", "スタンプ"), ("profile", "ui/icon-profile", "プロフィール")],
        [("information", "ui/icon-news", "規約・情報"), ("birthday", "ui/icon-cake", "誕生日"), ("fuda_setting", "", "札絵"), ("itemlist", "ui/icon-chest", "持ち物")],
        [("help", "ui/icon-letter", "お問い合わせ"), ("howto", "ui/icon-rules", "遊び方"), ("settings", "ui/icon-sliders", "設定")],
    ];

    static readonly string[] Lines =
    [
        "ゆめね、三段めで\n寝てたの。", "あたたかい段が、\nひとつあるの。", "かぎ？　さっきまで\nまくらだったの。", "しめるときは、\nそっと、なの。", "さがしもの？\n夢で見た気がするの。",
    ];

    public static SceneObject Build()
    {
        // The drawers need the controller for their taps, and the controller needs the finished
        // layers, so it is assigned near the end of Build. Open captures the variable, not its
        // present null, and reads it only on a tap.
        MenuController menu = null!;
        var line = new Label("", Lettering.SmallMessage with { Size = 38, LineStep = 1.36f });
        var behind = new SceneObject("behind")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("girl")
                {
                    Place = GirlPlace.At(0.735f, 692, 1400),
                    Components = { new FigureView("sheep-nap") { InitialAnimation = "Smile2/Neutral" }, PanelMoves.Appear() },
                },
                new SceneObject("balloon")
                {
                    Place = Place.Box(24, 478, 460, 200),
                    Components = { new Picture("ui/balloon-right"), PanelMoves.FromLeft(3) },
                    Children = { new SceneObject("text") { Place = Place.Fill(34, 46, 34, 6), Components = { line } } },
                },
            },
        };
        // Boards and foot come before the drawers, which thus lie over the edges where they
        // overlap. The first entry of a stair is the highest: of five, index 0 gets row 5 and
        // index 4 gets row 1, on the floor.
        var chest = new SceneObject("chest")
        {
            Place = Place.Fill(),
            Components = { PanelMoves.FromBelow() },
            Children =
            {
                Stairs.Index().Select(static stair => Board(stair.Index, stair.Item.Length)),
                Foot(),
                Stairs.Index().SelectMany(stair => stair.Item.Index().Select(drawer => Drawer(stair.Index, stair.Item.Length - drawer.Index, drawer.Item, Open))),
            },
        };
        var panel = new SceneObject("menu_panel")
        {
            Place = Place.Fill(),
            Children =
            {
                behind,
                chest,
            },
        };
        menu = new() { behind = behind, chest = chest, lineText = line, lines = Lines };
        return new("MenuPanel") { Place = Place.Fill(), Components = { menu }, Children = { panel } };

        // Except for the title, the key goes to ChangePanel as it is, so a key that is changed in
        // Stairs must be one that the controller knows.
        void Open(string key)
        {
            if (key == "title") menu.ReturnToTitle();
            else menu.ChangePanel(key);
        }
    }

    /// <param name="row">From the floor, beginning with 1.</param>
    static SceneObject Drawer(int column, int row, (string Key, string Icon, string Word) drawer, Action<string> open)
    {
        // Row 1 begins at 1694 - 186 = 1508 and ends on the floor; row 5 begins at 1694 - 930 =
        // 764. An entry with an empty icon name gets the two cards instead of a picture.
        var (key, icon, word) = drawer;
        var built = new SceneObject("menu_button_" + key)
        {
            Place = Place.Box(Left + column * Width, Floor - row * Height, Width, Height),
            Components = { new Picture("ui/drawer"), new Button { Bound = _ => open(key) }, new DrawerLook() },
            Children =
            {
                icon.Length > 0 ? Kit.Piece("icon", icon, Place.Box(26, 38, 104, 104)) : Cards(),
                Kit.Piece("label", "ui/drawer-label", Place.Box(136, 36, 196, 70), Kit.Text("text", word, Word, Place.Fill(12, 2, 12, 8))),
                Kit.Piece("ring", "ui/drawer-ring", Place.Box(197, 112, 74, 50)),
            },
        };
        if (key == "birthday")
        {
            // Only this drawer carries a badge. It sits 29 inwards from the top right corner, and
            // the ActionBadge on the drawer ties it to menuActionButton.
            var badge = Kit.NewBadge("badge");
            badge.Rect.Place = Place.Anchored(1, 1, 50, 50, -29, -29);
            built.Children.Add(badge);
            built.Add(new ActionBadge(ActionButton.menuActionButton, badge));
        }
        return built;
    }

    /// <summary>Two cards, as art is what they are about.</summary>
    static SceneObject Cards() => new("icon")
    {
        Place = Place.Box(26, 38, 104, 104),
        Children =
        {
            Kit.Piece("card", "62000010", Place.Centre(58, 95, -20, 2) with { Rotation = 9 }),
            Kit.Piece("card", "62000080", Place.Centre(58, 95, 20, -2) with { Rotation = -9 }),
        },
    };

    /// <summary>The board on which each stair ends.</summary>
    static SceneObject Board(int column, int drawers) => Plank("board", Place.Box(Left + column * Width - 6, Floor - drawers * Height - 24, Width + 12, 30), Wood);

    /// <summary>
    /// Reaches 6 beyond the columns on either side, from 14 to 1066, and begins 4 above the floor,
    /// under the lowest drawers.
    /// </summary>
    static SceneObject Foot() => Plank("foot", Place.Box(Left - 6, Floor - 4, 3 * Width + 12, 64), DarkWood);

    /// <summary>
    /// The outer fill shows as a dark edge because the wood leaves 4 free all round. A board 30
    /// high thus has 22 of wood, the upper 4 of them under the strip of light.
    /// </summary>
    static SceneObject Plank(string name, Place place, SKColor wood) => new(name)
    {
        Place = place,
        Components = { new Fill(Edge) { Radius = 4 } },
        Children =
        {
            new SceneObject("wood") { Place = Place.Fill(4, 4, 4, 4), Components = { new Fill(wood) { TakesTaps = false } } },
            new SceneObject("light") { Place = Place.Top(4, 4, 4), Components = { new Fill(SKColors.White.WithAlpha(70)) { TakesTaps = false } } },
        },
    };
}

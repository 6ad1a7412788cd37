/*
 * Builds the scene tree of a goals screen, the same for whichever controller the caller puts on
 * it. Build makes the parts that a controller handles, hangs them in the panel, gathers them in a
 * MissionFront and only then calls screen with it. The list is made before that front exists, so
 * its rows reach the front through a captured variable. The returned tree carries the controller
 * on its outer object, with the panel beneath.
 */
using Category = Zuvanta.Rewards.MissionController.Category;

namespace Zuvanta.Rewards;

/// <summary>The goals on their rack, with their keeper behind it.</summary>
static class MissionPanel
{
    /// <summary>
    /// Width is that of a cord. ListTop also counts in the height of the list, so moving it leaves
    /// the list's lower end where it is.
    /// </summary>
    const float ListTop = 662, ButtonTop = 1424, Width = 19;

    public static SceneObject Build(Func<MissionFront, MissionController> screen, string name)
    {
        // Captured by the list's callback below and null until the parts are gathered. A row
        // filled before that would throw at front!, while a front without FillRow just leaves the
        // row as built.
        MissionFront? front = null;
        // The order here is the order of the tabs, for this one array goes both into the panel and
        // to the controller.
        Category[] categories = [
            Strip(Category.id.daily, "category_tab_daily", "ui/icon-calendar", "日課"),
            Strip(Category.id.beginner, "category_tab_beginner", "ui/icon-star", "はじめて"),
            Strip(Category.id.normal, "category_tab_normal", "ui/icon-mission", "目標"),
            Strip(Category.id.limited, "category_tab_limitedtime", "ui/icon-flame", "今週"),
            Strip(Category.id.Event, "category_tab_event", "ui/icon-event", "祭り"),
            Strip(Category.id.supporter, "category_tab_subscription", "ui/icon-drum", "応援団"),
        ];
        // The height is counted from ListTop to 10 beyond Kit.StripTop, so the list reaches a
        // little into the place of the strips.
        var list = Kit.List("mainArea_scroll_forMainPanel_tab", Place.Box(0, ListTop, 1080, Kit.StripTop - ListTop + 10), MissionRow.Step, 0,
            MissionRow.Build, (row, index) => front!.FillRow?.Invoke(row, index), foot: 190, head: 26);
        var girl = new SceneObject("girl") { Place = GirlPlace.At(0.68f, 640, 1172) };
        var title = Kit.Cartouche("main_panel_titleTMP", "", Place.Box(48, 166, 124, 262));
        // Has no height yet. Both cords are anchored to its full height, so giving it one
        // lengthens them together.
        var cords = new SceneObject("cords") { Place = Place.Box(0, MissionFront.CordTop, 1080, 0), Children = { Cord(110), Cord(950) } };
        var banner = new SceneObject("banner") { Place = Place.Fill() };
        var empty = PrizeRow.Nothing();
        // The last two buttons share one place, so if both were active one would lie over the
        // other.
        SceneObject back = Kit.RoundButton("main_button_return", "ui/sign-back", Place.Box(32, ButtonTop, 104, 111)),
            log = Kit.RoundButton("main_button_log", "ui/icon-log", Place.Box(944, ButtonTop, 104, 111)),
            all = Kit.PrimaryButton("main_button_receiveall", "", Place.Box(190, ButtonTop, 700, Kit.ButtonHeight)),
            support = Kit.PrimaryButton("main_button_resist", "応援する", Place.Box(190, ButtonTop, 700, Kit.ButtonHeight));
        var panel = new SceneObject(name)
        {
            Place = Place.Fill(),
            Components = { new Picture("Home/homeBG/ground_60010001"), new Group { FadesAsOne = true }, PanelMoves.Appear() },
            Children =
            {
                girl,
                new SceneObject("main_panel") { Place = Place.Fill(), Components = { PanelMoves.FromLeft() }, Children = { title } },
                Kit.Piece("rack", "ui/front-rack", Place.Box(0, 622, 1080, 1298)),
                new SceneObject("tablets") { Place = Place.Fill(), Components = { PanelMoves.FromBelow(1) }, Children = { cords, empty, list } },
                new SceneObject("dusk") { Place = Place.Box(0, 1290, 1080, 270), Components = { new Dusk() } },
                new SceneObject("below")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromBelow(2) },
                    Children =
                    {
                        banner,
                        new SceneObject("category_tab_group_mission") { Place = Place.Fill(), Children = { categories.Select(static category => category.tab!) } },
                        Kit.StripPole(),
                        all, support, back, log,
                    },
                },
            },
        };
        front = new()
        {
            mission_panel = panel, Girl = girl, Cartouche = title, List = list, Cords = cords, Banner = banner, text_onpresent = empty.Get<Label>()!, categories = categories,
            main_button_return = back.Get<Button>()!, main_button_log = log.Get<Button>()!, main_button_receiveall = all.Get<Button>()!,
            main_button_resist = support.Get<Button>()!,
        };
        // The name mission_panel gives an outer object mission_panel_screen.
        return new(name + "_screen") { Place = Place.Fill(), Components = { screen(front) }, Children = { panel } };
    }

    static Category Strip(Category.id id, string name, string icon, string word) => new(id, Kit.Strip(name, "plum", icon, word));

    /// <summary>As long as its parent is high.</summary>
    static SceneObject Cord(float left) => Kit.Icon("cord", "ui/cord", Place.Fill() with { AnchorMax = new(0, 1), Position = new(left + Width / 2, 0), Size = new(Width, 0) });
}

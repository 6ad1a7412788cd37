/*
 * Builds the three screens on which presents are given: the usual one, the one that breaks a
 * limit, and the one where that costs certain presents. They share one layout, made by Panel and
 * wrapped by Screen, and differ in their plate, in what lies on the tray and in their controller.
 * The parts a controller works with are made first, since they go both into the tree and into its
 * properties. Bars, numbers and places start empty and are left for the controllers to fill.
 */
namespace Zuvanta.Collection;

/// <summary>Where presents are given: the tray below the girl and the plate that tells how close she is, also for breaking a limit.</summary>
static class PresentPages
{
    /// <summary>
    /// Reaches from 22 to 330 below PageTop and is the same on all three screens. Both rows have to
    /// fit in: the first takes 32 to 168, the second 179 to 315.
    /// </summary>
    static readonly Place Tray = Place.Box(42, RoomStage.PageTop + 22, 996, 308);

    static readonly TextStyle Level = Lettering.Sum with { Size = 50, Color = Palette.PaleGold, Align = TextAlign.Left, MinSize = 24 };

    /// <summary>The screen of presents and both that break a limit; they find one another by their names.</summary>
    public static SceneObject[] Build()
    {
        // Kept in variables because the panel and the controller must get the very same objects.
        SceneObject level = Plate(), first = Row(0), second = Row(1), help = Help();
        var presents = Panel(level, help, Kit.GiftTray("tray", Tray), first, second);
        // A second set of rows and another help button, since these belong to the other screen's
        // tree and controller.
        SceneObject limit = LimitPlate("main_limitBar"), limitFirst = Row(0), limitSecond = Row(1), limitHelp = Help();
        // Put on the plate here and not in LimitPlate, because the paid screen uses that plate too
        // and goes without the hint.
        limit.Children.Add(Kit.Text("hint", "満ちると限界突破", Lettering.Caption with { Color = Palette.Washi, Align = TextAlign.Right }, Place.Box(520, 40, 320, 44)));
        var limitPanel = Panel(limit, limitHelp, Kit.GiftTray("tray", Tray), limitFirst, limitSecond);
        return
        [
            Screen(nameof(PresentController), presents, new PresentController
            {
                sorrin_panel_present = presents, levelArea = level, present1Area = first, present2Area = second, main_button_help = help,
            }),
            Screen(nameof(PresentLimitController), limitPanel, new PresentLimitController
            {
                sorrin_panel_present = limitPanel, levelArea = limit, present1Area = limitFirst, present2Area = limitSecond, main_button_help = limitHelp,
            }),
            PaidLimit(),
        ];
    }

    /// <summary>The breakthrough that costs certain presents.</summary>
    static SceneObject PaidLimit()
    {
        // Has the same kind of plate as the other limit screen, but no rows of presents to choose
        // from.
        SceneObject level = LimitPlate("main_limitBar"), help = Help();
        // Both places after the caption are empty objects of a fixed size, so the row keeps its
        // spacing before anything is put into them.
        var have = new SceneObject("haveArea")
        {
            Place = Place.Box(66, RoomStage.PageTop + 36, 300, 130),
            Components = { new Row { Spacing = 12, Alignment = new(0, 0.5f) } },
            Children = { Kit.Text("caption", "所持", Lettering.Caption with { Color = Palette.Washi }, Place.Centre(70, 60)), Empty("have1"), Empty("have2") },
        };
        // Three tiles of 186 and two gaps of 24 make 606, which fits the width of 640. A fourth
        // would not.
        var cost = new SceneObject("presentArea")
        {
            Place = Place.Box(380, RoomStage.PageTop + 36, 640, 130),
            Components = { new Row { Spacing = 24 } },
            Children = { Cost("cost1"), Cost("cost2"), Cost("cost3") },
        };
        // Starts 20 below the two areas above it, which end at 166. Nothing is bound to it here;
        // the controller receives it as button_limitBreak.
        var button = Kit.PrimaryButton("button_limitBreak", "限界突破", Place.Box(300, RoomStage.PageTop + 186, 480, Kit.ButtonHeight));
        // The tray comes first so that it lies behind the rest.
        var panel = Panel(level, help, Kit.GiftTray("tray", Tray), have, cost, button);
        // The two areas are handed over under two names each: as present1Area and present2Area,
        // like the rows of the other screens, and as haveArea and presentArea.
        return Screen(nameof(PresentLimit2Controller), panel, new PresentLimit2Controller
        {
            sorrin_panel_present = panel, levelArea = level, present1Area = have, present2Area = cost, main_button_help = help,
            haveArea = have, presentArea = cost, button_limitBreak = button,
        });
    }

    /// <summary>
    /// Passes the controller in ready made, so the screen's object and its controller share one
    /// name. The screen starts inactive, and CharacterPanel gives it to the room's controller as
    /// part of the present page.
    /// </summary>
    static SceneObject Screen(string name, SceneObject panel, PresentController controller)
    {
        var screen = new SceneObject(name) { Place = Place.Fill(), Components = { controller }, Children = { panel } };
        screen.ActiveSelf = false;
        return screen;
    }

    /// <summary>
    /// The plate and the help button stand beside main_panel and not in it, so whatever is done to
    /// main_panel alone leaves them as they are. The animator on the outer object moves all of
    /// them.
    /// </summary>
    static SceneObject Panel(SceneObject level, SceneObject help, params IEnumerable<SceneObject> contents) => new("sorrin_panel_present")
    {
        Place = Place.Fill(),
        Components = { new Animator(RoomMoves.Page) },
        Children =
        {
            new SceneObject("main_panel")
            {
                Place = Place.Fill(),
                Children = { new SceneObject("mainArea_forMainPanel") { Place = Place.Fill(), Children = { contents } }, },
            },
            level, help,
        },
    };

    /// <summary>
    /// Counts from 0 while the name counts from 1, so Row(0) is present1Area. Five tiles of 186 and
    /// four gaps of 10.5 fill the width of 972 exactly, and a step of 147 leaves 11 between rows
    /// that are 136 high. Change these numbers together with the size in GiftTiles.
    /// </summary>
    static SceneObject Row(int number) => new($"present{number + 1}Area")
    {
        Place = Place.Box(54, RoomStage.PageTop + 32 + number * 147, 972, GiftTiles.Height),
        Components = { new Grid { Columns = 5, CellSize = new(GiftTiles.Width, GiftTiles.Height), Spacing = new(10.5f, 0), Alignment = new(0, 1) } },
        Children = { Enumerable.Range(0, 5).Select(static _ => GiftTiles.Place()) },
    };

    static SceneObject Plate()
    {
        // The number lies over the bar from the same corner but is 22 narrower, which keeps its
        // right end off the bar's edge.
        var plate = Kit.Piece("levelArea", "ui/plate", Place.Box(0, RoomStage.PageTop - 248, 884, 116),
            Heart(24, 23),
            Kit.Text("levelTMP", "", Level, Place.Box(104, 22, 240, 72)),
            Bar("main_expBar", Place.Box(352, 38, 494, 40)),
            Kit.Text("expTMP", "", Numbers, Place.Box(352, 38, 472, 40)));
        // A child of the bar and anchored to its right end, so it moves and disappears with it.
        plate.Find("main_expBar")!.Children.Add(Kit.PrimaryButton("main_button_limit", "限界突破", Place.Anchored(1, 0.5f, 280, 104, -130, -2)));
        return plate;
    }

    /// <summary>
    /// Taller than Plate by 52 and begins 52 higher, so the lower edges of both are at PageTop -
    /// 132. The extra height puts the bar below the text and not beside it.
    /// </summary>
    static SceneObject LimitPlate(string bar) => Kit.Piece("levelArea", "ui/plate", Place.Box(0, RoomStage.PageTop - 300, 884, 168),
        Heart(24, 20),
        Kit.Text("levelTMP", "", Level with { Size = 30 }, Place.Box(104, 12, 740, 80)),
        Bar(bar, Place.Box(104, 104, 742, 40)),
        Kit.Text("expTMP", "", Numbers, Place.Box(104, 104, 720, 40)));

    static TextStyle Numbers => Lettering.Caption with { Color = Palette.White, Edge = new(Palette.Night, 3), Align = TextAlign.Right };

    static SceneObject Heart(float left, float top) => Kit.Piece("heart", "ui/icon-heart", Place.Box(left, top, 70, 70));

    /// <summary>Pale for what is being given, and red over it for what is certain.</summary>
    static SceneObject Bar(string name, Place place) => Kit.Piece(name, "ui/meter", place, Meter("fill", "ui/gain-fill"), Meter("confirmed", "ui/bond-fill"),
        new SceneObject("lock") { Place = Place.Centre(62, 62), ActiveSelf = false, Components = { new Picture("ui/sign-lock") { TakesTaps = false } } });

    /// <summary>
    /// Empty until a controller sets Fill. It takes no taps, so it can't catch those meant for what
    /// lies beneath.
    /// </summary>
    static SceneObject Meter(string name, string picture) => new(name) { Place = Place.Fill(), Components = { new Picture(picture) { Fill = 0, TakesTaps = false } } };

    /// <summary>
    /// Made anew for each screen, but in the same place, so the button seems to stay when the
    /// screens change.
    /// </summary>
    static SceneObject Help() => Kit.RoundButton("main_button_help", "ui/sign-question", Place.Box(948, 150, 104, 111));

    static SceneObject Empty(string name) => new(name) { Place = Place.Centre(104, 104) };

    /// <summary>
    /// Owned and needed stand on either side of the slash without a gap: 10 to 78, the slash to 98,
    /// then to 166. Wider numbers need all three boxes changed.
    /// </summary>
    static SceneObject Cost(string name) => Kit.Piece(name, GiftTiles.Ground, Place.Centre(GiftTiles.Width, GiftTiles.Height), new SceneObject("numberArea")
    {
        Place = Place.Bottom(40, 6, 4),
        Children =
        {
            Kit.Text("valueTMP", "", Count, Place.Box(10, 0, 68, 40)),
            Kit.Text("slash", "/", Lettering.Caption with { Color = Palette.Ink }, Place.Box(78, 0, 20, 40)),
            Kit.Text("needTMP", "", Count, Place.Box(98, 0, 68, 40)),
        },
    });

    static TextStyle Count => Lettering.Sum with { Size = 34, Color = Palette.Ink };
}

/*
 * Builds the object trees of three screens: the ranking of the players, that of the girls, and a
 * player's profile. Players and Girls make their parts first, have Panel put them together, and
 * then hand the same objects to a new controller; Period, List, Empty and Round serve both. Rows
 * are made by RankingRow and filled through the controller. Profile puts its tree together by
 * itself, with Plate, Badges, NoBadge and Dot. Positions are plain numbers in a layout 1080 wide.
 */
using SkiaSharp;

namespace Zuvanta.Rewards;

/// <summary>The steps up to the shrine, the girl who has climbed them, and below her everybody's places.</summary>
static class RankingPages
{
    /// <summary>Rows go out of sight at the edge of the ledge; the first one rests that far below it.</summary>
    const float ListTop = 694, FirstRow = 60;

    /// <summary>
    /// The list and the dusk behind the buttons both end here: the list is 1744 - 694 = 1050 high,
    /// the dusk 1744 - 1440 = 304. Moving it changes the height of both.
    /// </summary>
    const float BarTop = 1744;

    /// <summary>
    /// Players and Girls look up by these what Period has built. Title is a path, because the label
    /// hangs within the piece "period"; Period writes those two names out itself, so a change there
    /// has to be made here too, or the lookup finds nothing.
    /// </summary>
    const string Title = "period/main_panel_titleTMP", Earlier = "ranking_button_date_before", Later = "ranking_button_date_next";

    /// <summary>
    /// Other labels derive from these by "with", so a change here reaches each of them that doesn't
    /// set the same value itself.
    /// </summary>
    static readonly TextStyle Number = new() { Font = FontRole.SerifBold, Size = 118, MinSize = 60, Color = Palette.PaleGold },
        Pale = Lettering.Name with { Size = 30, Color = Palette.Washi, Align = TextAlign.Left };

    /// <summary>
    /// The order matters: the parts are made first, then the panel that holds them, then the
    /// controller that is given both.
    /// </summary>
    public static SceneObject Players()
    {
        // The list needs a way to fill its rows through the controller, and the controller needs
        // the list. So the variable comes first and the lambda captures it, reading it only when a
        // row is filled. No row may be filled before the controller is assigned below, as ranking
        // is null until then.
        RankingController ranking = null!;
        SceneObject own = Own(), girl = new("charaAdjust") { Place = GirlPlace.At(0.6f, 756, 1044) },
            list = List(RankingRow.Build, (row, index) => ranking.FillRow(row, index)), empty = Empty(), back = Round(0, "main_button_return", "ui/sign-back", ""),
            top = Round(1, "ranking_button_top20", "ui/icon-ranking", "上位"), before = Round(2, "ranking_button_before", "ui/sign-up", "前の20人"),
            mine = Round(3, "ranking_button_myRank", "ui/icon-characters", "自分"), next = Round(4, "ranking_button_next", "ui/sign-down", "次の20人");
        // The slip is 107 high and holds two lines here: the title ends at 8 + 48 = 56, and the
        // range below it runs from 55 to 89. Girls has no range and lets the title fill the slip.
        var period = Period(Place.Box(30, 8, 680, 48));
        var range = Kit.Text("rangeTMP", "", Lettering.Caption with { Size = 27, Color = Palette.PaleGold }, Place.Box(40, 55, 660, 34));
        // Hung within the slip itself and not beside it, so that the range keeps its place on the
        // slip; its box is measured from there.
        period.Find("period")!.Children.Add(range);
        var panel = Panel(girl, own, period, list, empty, back, top, before, mine, next);
        // The controller gets the very objects that now hang in the panel, not copies, so whatever
        // it changes on them shows on the screen.
        ranking = new()
        {
            ranking_panel = panel, main_panel_titleTMP = period.Find<Label>(Title)!, ranking_button_date_before = period.Find<Button>(Earlier)!,
            ranking_button_date_next = period.Find<Button>(Later)!,
            main_button_return = Press(back), ranking_scrollArea = list, text_onpresent = empty, rangeTMP = range.Get<Label>()!,
            playerArea = new() { area = own, charaAdjust = girl },
            buttonArea = new() { ranking_button_top20 = Press(top), ranking_button_myRank = Press(mine), ranking_button_before = Press(before), ranking_button_next = Press(next) },
        };
        return new("RankingController") { Place = Place.Fill(), Components = { ranking }, Children = { panel } };
    }

    /// <summary>
    /// Differs from Players in having neither the player's own place nor the buttons that step
    /// through it; the way to the players takes the rightmost slot, 4.
    /// </summary>
    public static SceneObject Girls()
    {
        // Captured before it is assigned, for the same reason as in Players.
        RankingSorrinController ranking = null!;
        // She is the same whatever the ranking shows, so her figure is put in here, while
        // charaAdjust in Players starts empty and is given to the controller.
        SceneObject keeper = new("keeper") { Place = GirlPlace.At(0.6f, 540, 1044), Components = { new FigureView("boar-willow") { InitialAnimation = "Idle/Smile1" } } },
            list = List(RankingRow.BuildGirl, (row, index) => ranking.FillRow(row, index)), empty = Empty(), back = Round(0, "main_button_return", "ui/sign-back", ""),
            players = Round(4, "ranking_button_players", "ui/icon-everybody", "プレイヤー"),
            help = Kit.RoundButton("main_button_help", "ui/sign-question", Place.Box(948, 152, 104, 111));
        var period = Period(Place.Fill(30, 8, 30, 14));
        // The help button goes where Players has the player's own place, and so comes in from the
        // left as that does.
        var panel = Panel(keeper, help, period, list, empty, back, players);
        ranking = new()
        {
            ranking_panel = panel, main_panel_titleTMP = period.Find<Label>(Title)!, ranking_button_date_before = period.Find<Button>(Earlier)!,
            ranking_button_date_next = period.Find<Button>(Later)!,
            main_button_return = Press(back), ranking_scrollArea = list, text_onpresent = empty, ranking_button_players = Press(players), main_button_help = Press(help),
        };
        return new("RankingSorrinController") { Place = Place.Fill(), Components = { ranking }, Children = { panel } };
    }

    /// <summary>
    /// The controller is made in place at the end, as nothing built here calls back into it. The
    /// areas for the girl and the records start empty.
    /// </summary>
    public static SceneObject Profile()
    {
        SceneObject records = new("profile_recordcard_area")
        {
            Place = Place.Fill(30, 12, 30, 70),
            Components = { new Fill(SKColors.Transparent), new Mask() },
        },
        back = Round(0, "main_button_return", "ui/sign-back", ""),
            left = Kit.PageArrow("main_button_triangleB_toLeft", "ui/sign-left", -17), right = Kit.PageArrow("main_button_triangleB_toRight", "ui/sign-right", 987);
        // The second argument is a count and not the last page: there are page_max - 1 dots,
        // numbered from page_min. They stand 40 apart about page 4, which gets 0; page 3 gets -40
        // and page 5 gets 40.
        SceneObject[] dots = [.. Enumerable.Range(RankingProfileController.CarouselArea.page_min, RankingProfileController.CarouselArea.page_max - 1)
            .Select(static page => Dot((page - 4) * 40))];
        var card = new SceneObject("profilecard")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("charaArea") { Place = GirlPlace.At(0.76f, 500, 1316), Components = { PanelMoves.Appear() } },
                new SceneObject("playerdata") { Place = Place.Fill(), Children = { Badges(), NoBadge(), Plate() } },
            },
        };
        var panel = new SceneObject("profile_panel")
        {
            Place = Place.Fill(),
            Children =
            {
                card,
                new SceneObject("page")
                {
                    Place = Place.Box(20, 1088, 1040, 626),
                    Components = { new Picture("ui/panel"), PanelMoves.FromBelow() },
                    Children = { records, left, right, new SceneObject("circle_group") { Place = Place.Bottom(40, 20), Children = { dots } } },
                },
                new SceneObject("back") { Place = Place.Fill(), Components = { PanelMoves.FromLeft(2) }, Children = { back } },
            },
        };
        return new("RankingProfileController")
        {
            Place = Place.Fill(),
            Components =
            {
                new RankingProfileController
                {
                    // The dots are handed over in the order of their pages, so index 0 belongs to
                    // page_min.
                    profile_panel = panel, profilecard = card, profile_recordcard_area = new() { area = records }, main_button_return = Press(back),
                    carousel = new() { main_button_triangleB_toLeft = left.Get<Button>()!, main_button_triangleB_toRight = right.Get<Button>()!, circleGroup = dots },
                },
            },
            Children = { panel },
        };
    }

    /// <summary>The steps, whoever stands before them, and on the ledge before her the list with its buttons.</summary>
    static SceneObject Panel(SceneObject girl, SceneObject beside, SceneObject period, SceneObject list, SceneObject empty, params SceneObject[] buttons) => new("ranking_panel")
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Part("steps", PanelMoves.Appear(), Kit.Piece("ground", "GameStory/ground_60050001", Place.Box(-150, 0, 1240, 2204).WithPivot(0.5f, 1)), girl),
            Kit.Part("beside", PanelMoves.FromLeft(1), beside),
            Kit.Part("main_panel", PanelMoves.FromBelow(), Kit.Piece("ledge", "ui/front-ledge", Place.Box(0, 656, 1080, 1298)), list, empty, period),
            Kit.Part("buttonArea", PanelMoves.FromBelow(2),
                new SceneObject("dusk") { Place = Place.Box(0, 1440, 1080, BarTop - 1440), Components = { new Dusk() } },
                new("buttons") { Place = Place.Fill(), Children = { buttons } }),
        },
    };

    /// <summary>
    /// Both rankings share this and differ only in how a row is made and filled. The buttons of
    /// Round begin at 1650 - 52 = 1598 and so lie over the last 146 of the list, which is less than
    /// its foot of 180.
    /// </summary>
    static SceneObject List(Func<SceneObject> newRow, Action<SceneObject, int> fill) =>
        Kit.List("ranking_scrollArea", Place.Box(0, ListTop, 1080, BarTop - ListTop), RankingRow.Step, 0, newRow, fill, foot: 180, head: FirstRow);

    /// <summary>
    /// Its box, from 1040 to 1120, lies within the area of the list, so the two share the same
    /// space.
    /// </summary>
    static SceneObject Empty() => Kit.Text("text_onpresent", "まだだれもいません", Lettering.Name with { Color = Palette.Washi }, Place.Box(140, 1040, 800, 80));

    /// <summary>What is shown, and the ways to what was before and after it.</summary>
    static SceneObject Period(Place title) => new("periods")
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Piece("period", "ui/period-slip", Place.Box(170, 622, 740, 107), Kit.Text("main_panel_titleTMP", "", Lettering.Title with { Size = 42, MinSize = 28 }, title)),
            Kit.RoundButton(Earlier, "ui/sign-left", Place.Box(44, 618, 104, 111)),
            Kit.RoundButton(Later, "ui/sign-right", Place.Box(932, 618, 104, 111)),
        },
    };

    /// <summary>The player's own place.</summary>
    static SceneObject Own() => Kit.Piece("playerArea", "ui/plate", Place.Box(0, 190, 430, 300),
        Kit.Text("rank_outofTMP", "", Pale, Place.Box(40, 20, 340, 44)),
        Kit.Icon("rankIcon", null, Place.Box(146, 58, 130, 140)),
        Kit.Text("rankTMP", "", Number, Place.Box(30, 58, 366, 136)),
        new SceneObject("line") { Place = Place.Box(40, 204, 346, 2), Components = { new Fill(Palette.Gold.WithAlpha(140)) { TakesTaps = false } } },
        Kit.Icon("icon", null, Place.Box(36, 216, 64, 64)),
        Kit.Text("scoreTMP", "", Number with { Size = 50, Color = Palette.Washi, Align = TextAlign.Right }, Place.Box(96, 214, 160, 66)),
        Kit.Icon("coins_label", null, Place.Box(266, 220, 124, 56)));

    /// <param name="number">From the left.</param>
    static SceneObject Round(int number, string name, string icon, string word)
    {
        // Slot 0 has its middle at 84 and slot 4 at 84 + 4 * 228 = 996, which leaves 84 on either
        // side of 1080. The box is a whole step wide to give the word room: that of slot 0 begins
        // at -30, but its button at -30 + 62 = 32.
        const float size = 104, step = 228, first = 84, middle = 1650;
        return new(name)
        {
            Place = Place.Box(first + number * step - step / 2, middle - size / 2, step, 140),
            Children =
            {
                Kit.RoundButton("button", icon, Place.Box((step - size) / 2, 0, size, 111)),
                Kit.Text("text", word, Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture }, Place.Box(0, 100, step, 40)),
            },
        };
    }

    /// <summary>
    /// Round puts the real button into a child named "button". The help button comes straight from
    /// Kit.RoundButton, so where there is no such child, the object itself has to bear the Button.
    /// </summary>
    static Button Press(SceneObject round) => (round.Find("button") ?? round).Get<Button>()!;

    /// <summary>Touches the right edge, as it is somebody else's.</summary>
    static SceneObject Plate() => new("plate")
    {
        Place = Place.Box(426, 852, 654, 196),
        Components = { PanelMoves.FromRight() },
        Children =
        {
            // The plate runs out of the left edge; turned over it comes from the right.
            Kit.Icon("ground", "ui/plate", Place.Fill() with { Scale = new(-1, 1) }),
            Kit.Text("shogo_1TMP", "", Number with { Size = 38, Align = TextAlign.Right }, Place.Box(40, 22, 428, 56)),
            Kit.Text("playernameTMP", "", Number with { Size = 68, Color = Palette.Washi, Align = TextAlign.Right, Tags = false }, Place.Box(40, 78, 428, 96)),
            Kit.Piece("level", "ui/seal-level", Place.Box(492, 30, 132, 136),
                Kit.Text("caption", "レベル", Lettering.Caption with { Size = 24, Color = Palette.Washi }, Place.Box(16, 24, 100, 30)),
                Kit.Text("levelTMP", "", Number with { Size = 54, MinSize = 34 }, Place.Box(16, 50, 100, 62))),
        },
    };

    /// <summary>
    /// Two by two, without pictures at first: the last one gets x = 132 and y = 128, and with its
    /// 118 just fits the width of 250.
    /// </summary>
    static SceneObject Badges() => new("icon_subscription")
    {
        Place = Place.Box(44, 816, 250, 250),
        Components = { PanelMoves.FromLeft(1) },
        Children = { Enumerable.Range(0, 4).Select(static place => Kit.Icon("badge", null, Place.Box(place % 2 * 132, place / 2 * 128, 118, 118))) },
    };

    /// <summary>
    /// Stands in the same corner as Badges. Both are built every time; which of them is to be seen
    /// isn't decided here.
    /// </summary>
    static SceneObject NoBadge() => Kit.Text("text_nothing", "サポーター\nバッジなし",
        Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture }, Place.Box(30, 900, 260, 100));

    /// <summary>
    /// A disc of 24 with one of 18 on it leaves a ring 3 wide. "now" has exactly the place and the
    /// radius of "hole", so it covers it whole when it is shown. x counts from the middle of the
    /// group.
    /// </summary>
    static SceneObject Dot(float x) => new("dot")
    {
        Place = Place.Centre(24, 24, x, 0),
        Components = { new Fill(Palette.SoftInk) { Radius = 12, TakesTaps = false } },
        Children =
        {
            new SceneObject("hole") { Place = Place.Fill(3, 3, 3, 3), Components = { new Fill(Palette.White) { Radius = 9, TakesTaps = false } } },
            new SceneObject("now") { Place = Place.Fill(3, 3, 3, 3), Components = { new Fill(Palette.Vermilion) { Radius = 9, TakesTaps = false } } },
        },
    };
}

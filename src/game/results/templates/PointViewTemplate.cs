/*
 * Builds the whole tree of objects for the end of a match and hands its parts to one PointView2,
 * which drives them. Build makes the pieces with the helpers below, ties the score bar to the
 * logos, and sets everything under a single view object. Arrays with an entry for each side hold
 * the own side at 0 and the other at 1, and PointView2 receives them in that order. Taps on the
 * main buttons come back through Pressed, while an item slot handles its own.
 */
namespace Zuvanta.Results;

/// <summary>
/// The end of a match: each side has its ground, girl, plate and rounds, the other above and the own below the slant on which
/// the rounds pass by and the outcome is stamped. The ways on are in a strip at the lower edge.
/// </summary>
public static class PointViewTemplate
{
    /// <summary>
    /// Both the round captions and the panels of each tally are made to this number; RoundTally
    /// hides the panels that a shorter match doesn't need.
    /// </summary>
    const int MostRounds = 12, ItemSlots = 5;
    const float FigureScale = 0.6f, PlateWidth = 560, PlateHeight = 270;

    /// <summary>
    /// Tags are off because the text is a player's name, which must not be read as markup.
    /// </summary>
    static readonly TextStyle Name = Lettering.Name with { Size = 44, Color = Palette.Washi, Tags = false };
    static readonly TextStyle Points = Lettering.Sum with { Size = 136, Color = Palette.PaleGold, EvenDigits = true };
    static readonly TextStyle RoundNumber = new() { Font = FontRole.SerifBold, Size = 92, Color = Palette.White };
    /// <summary>
    /// A gain may shrink from 46 to 30 to fit its panel, where margins of 10 on either side leave
    /// 72 of the 92 units.
    /// </summary>
    static readonly TextStyle Gain = new() { Font = FontRole.SerifBold, Size = 46, Color = Palette.White, MinSize = 30 };
    static readonly TextStyle Balance = Lettering.Name with { Size = 40, Color = Palette.Washi, Align = TextAlign.Right };

    /// <summary>Stamped onto the slant.</summary>
    static readonly AnimationStates Stamp = new()
    {
        ["stamp"] = new Clip(0.5f)
        {
            Track.Alpha("", new(0, 0), new(0.1f, 1)),
            Track.Scale("", new(0, 2.2f), new(0.18f, 0.95f, Ease.InQuad), new(0.3f, 1)),
        },
    };

    public static SceneObject Build()
    {
        // Heights count upwards from the middle of the screen, so −545 puts the own girl low and
        // 270 puts the other high.
        SceneObject own = Figure(-230, -545), other = Figure(210, 270);
        SceneObject[] plates = [Plate("own", 2), Plate("other", -6)];
        SceneObject[] tallies = [Tally(true), Tally(false)];
        SceneObject[] wins = [WinLabel(-24, -300), WinLabel(-2, 500)];
        // Only a win has petals. Their source is 1150 above the logo's middle; at the logo's scale
        // of 0.82 and its height of 62 that comes to about 1005, just over the upper edge at 960,
        // so they drift in from outside.
        SceneObject[] logos = [Logo("win", new SceneObject("petals") { Place = Place.Centre(1300, 40, 0, 1150), Components = { Petals() } }), Logo("lose"), Logo("draw")];
        // The captions lie on top of one another on the band, and the one for round n is at index
        // n − 1.
        var rounds = Enumerable.Range(1, MostRounds).Select(static round => Kit.Text("round", round.ToString() + "回戦", RoundNumber, Place.Fill(bottom: 12))).ToArray();
        var roundArea = new SceneObject("rounds")
        {
            Place = Place.Centre(1080, 200),
            Components = { new Group(), new Picture("fx/stroke-ink") { TakesTaps = false } },
            Children = { rounds },
        };
        // The first has two balances, the second adds the event's; both start hidden.
        SceneObject[] coins = [Coins(false), Coins(true)];
        SceneObject bar = ScoreBar.Build(24, 108, 1032, Kit.Piece("ground", "ui/bar-top", Place.Box(-24, 12, 1080, 228))), up = RankLogos.Up(), down = RankLogos.Down();
        // The score bar can be tied up only once both rank logos exist. Its resultLogos then run
        // win, lose, draw, up, down; for a change of rank the entry is the inner logoTarget, not
        // the object that holds the component.
        var score = bar.Get<PointViewScoreBar>()!;
        PointViewRankUpDownLogo rise = up.Get<PointViewRankUpDownLogo>()!, fall = down.Get<PointViewRankUpDownLogo>()!;
        (score.rankUpLogo, score.rankDownLogo, score.resultLogos) = (rise, fall, [.. logos, rise.logoTarget, fall.logoTarget]);
        SceneObject[] slots = [.. Enumerable.Range(0, ItemSlots).Select(static _ => Slot())];
        // Aligned to the right, so fewer items leave the gap on the left. Five slots take 5 × 150
        // + 4 × 14 = 806 of the 1000 units, and at a scale of 0.72 the row's right end is at 160 +
        // 360 = 520, within the 540 of half the screen.
        var items = new SceneObject("items")
        {
            Place = Place.Centre(1000, 150, 160, -718) with { Scale = new(0.72f) },
            Components = { new Row { Spacing = 14, Alignment = new(1, 0.5f) } },
            Children = { slots },
        };
        var move = new SceneObject("move") { Place = Place.Centre(1080, 400), Children = { coins } };
        var header = new SceneObject("head")
        {
            Place = Place.Centre(1080, 130),
            Children =
            {
                Kit.Piece("curtain", "ui/result-header", Place.Box(0, 0, 1080, 150),
                    Kit.Text("title", "最終結果", Lettering.Header with { Size = 46 }, Place.Centre(340, 80, 0, 10))),
            },
        };
        SceneObject end = Kit.PrimaryButton("main_button_end", "終わる", Place.Centre(480, Kit.ButtonHeight), Pressed);
        // It has the same object name as the end button of the other strip; PointView2 tells them
        // apart by its fields cancelButton and cancelButtonFriend.
        SceneObject back = Kit.SecondaryButton("main_button_end", "終わる", Place.Centre(300, Kit.ButtonHeight), Pressed);
        SceneObject again = Kit.PrimaryButton("main_button_retry", "もう一局", Place.Centre(430, Kit.ButtonHeight), Pressed);
        // One for each strip, as an object can stand under only one parent.
        SceneObject[] reports = [Report(), Report()];
        SceneObject buttons = Strip("buttons", end, reports[0]), buttonsFriend = Strip("buttonsFriend", reports[1], back, again);
        // The plain strip keeps its buttons where their places put them, at −432, 0 and 432. Here
        // four have to fit, so a row spreads them in the order of the children: 104 + 300 + 430 +
        // 104 and three gaps of 22 make 1004 of 1080.
        buttonsFriend.Add(new Row { Spacing = 22, Alignment = new(0.5f, 0.5f) });
        var hint = Kit.Piece("skip", "ui/bar-field", Place.Bottom(62, 40, 380),
            Kit.Text("text", "タップで早送り", Lettering.Caption with { Size = 34, Color = Palette.Washi }, Place.Fill(20, 0, 64, 2)),
            Kit.Icon("sign", "ui/sign-right", Place.Anchored(1, 0.5f, 30, 30, -42, 0), color: Palette.Washi));
        SceneObject[] balloons = [StampTemplates.Slot(true, -330, -120), StampTemplates.Slot(false, 330, 120)];
        // The halves overlap: the other's reaches from 0 to 1120 below the upper edge and the own
        // from 800 to 1920, which leaves 320 units for the slant. The own one comes later among
        // the view's children and so covers the other there.
        SceneObject[] grounds = [Ground("own", 800), Ground("other", 0)];
        var view = new SceneObject("view")
        {
            Place = Place.Fill(),
            Components = { new Group() },
            // Whoever throws up her arms does so before her plate.
            Children =
            {
                grounds[1], plates[1], other, grounds[0], plates[0], own, logos, tallies, wins, roundArea, move, items, up, down,
                bar, header, hint, buttons, buttonsFriend, balloons,
            },
        };
        return new("PointView2")
        {
            Place = Place.Fill(),
            Components =
            {
                new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU },
                new PointView2
                {
                    allParent = view,
                    charaParents = [own, other],
                    headBG = header,
                    centerWindowBGs = grounds, centerWindowBGFrames = tallies, pointWindowBGs = plates,
                    roundTallies = [.. tallies.Select(static tally => tally.Get<RoundTally>()!)],
                    roundArea = roundArea, roundNumPanels = rounds,
                    pointValues = [.. plates.Select(static plate => plate.Find<ValueText>("plate/points")!)],
                    nameTexts = [.. plates.Select(static plate => plate.Find<Label>("plate/name")!)],
                    winLabels = wins,
                    winLogo = logos[0], loseLogo = logos[1], drawLogo = logos[2],
                    pointViewScoreBar = score,
                    coinsArea = coins[0], coinsAreaEvent = coins[1],
                    moveParent = move,
                    itemTable = items, itemParents = slots,
                    skipHint = hint,
                    buttonParent = buttons, buttonParentFriend = buttonsFriend,
                    retryButton = again.Get<Button>()!, cancelButton = end.Get<Button>()!, cancelButtonFriend = back.Get<Button>()!,
                    reportButtons = reports,
                    endButtonText = end.Find<Label>("text")!,
                    gameStamps = [.. balloons.Select(static slot => slot.Get<GameStampObj>()!)],
                },
            },
            Children = { view },
        };
    }

    /// <summary>
    /// The view is looked up at the tap, since the buttons are made before PointView2 exists. A
    /// button that uses this has to stand somewhere below it.
    /// </summary>
    static void Pressed(SceneObject button) => button.GetInParents<PointView2>()!.OnButtonClick(button);

    /// <summary>
    /// An empty holder without a size; its scale applies to whatever is put into it.
    /// </summary>
    static SceneObject Figure(float x, float y) => new("figure") { Place = Place.Centre(0, 0, x, y) with { Scale = new(FigureScale) } };

    /// <summary>A half of the screen up to the slant.</summary>
    static SceneObject Ground(string side, float top) => new("ground_" + side)
    {
        Place = Place.Centre(1080, 1920),
        Children = { Kit.Piece("half", "Game/vs_" + side, Place.Box(0, top, 1080, 1120)) },
    };

    /// <summary>A player's name and points; the plate runs out of the screen's edge.</summary>
    static SceneObject Plate(string side, float x)
    {
        // Build finds this text as plate/points and the name as plate/name, so renaming either
        // object or the plate breaks the lookup.
        var points = Kit.Text("points", "", Points, Place.Box(40, 92, PlateWidth - 80, 150));
        // Number and unit share one label; at 38% of 136 the unit is about 52 high.
        points.Add(new ValueText { format = "{0}<size=38%> 文</size>" });
        points.Add(new LetterMarks("marks/points"));
        return new("points_" + side)
        {
            Place = Place.Centre(0, 0),
            Children =
            {
                Kit.Piece("plate", "Result/plate_" + side, Place.Centre(PlateWidth, PlateHeight, x),
                    Kit.Text("name", "", Name, Place.Box(78, 22, PlateWidth - 156, 60)),
                    new SceneObject("rule") { Place = Place.Box(60, 88, PlateWidth - 120, 2), Components = { new Fill(Palette.Gold.WithAlpha(150)) { TakesTaps = false } } },
                    points),
            },
        };
    }

    /// <summary>The rounds of a side, above its plate.</summary>
    static SceneObject Tally(bool isOwn)
    {
        // RoundTally.Show fetches a picture from each panel and a label from below it, so a panel
        // needs both.
        SceneObject[] panels = [.. Enumerable.Range(0, MostRounds).Select(static _ => Kit.Piece("round", "Result/round_open", Place.Centre(92, 100),
            Kit.Text("gain", "", Gain, Place.Fill(10, 8, 10, 12))))];
        // The same grid goes to RoundTally, which sets its columns. Twelve rounds make two rows of
        // six: 6 × 88 = 528 and 2 × 96 = 192, just within the 540 × 200 below.
        var grid = new Grid { CellSize = new(88, 96), Alignment = new(isOwn ? 0.94f : 0.06f, 0) };
        return new(isOwn ? "tally_own" : "tally_other")
        {
            Place = Place.Centre(0, 0),
            Components = { new RoundTally { panels = panels, grid = grid } },
            Children =
            {
                new SceneObject("panels")
                {
                    // Moved by 266, the own panels span −4 to 536 from the middle and so end near
                    // the right edge; the other's mirror them on the left.
                    Place = Place.Centre(540, 200, isOwn ? 266 : -266, isOwn ? -20 : 490),
                    Components = { grid },
                    Children = { panels },
                },
            },
        };
    }

    static SceneObject WinLabel(float x, float y) => new("win")
    {
        ActiveSelf = false,
        Place = Place.Centre(300, 320, x, y) with { Scale = new(0.55f) },
        Components = { new Group(), new Picture("Result/label_win") { TakesTaps = false } },
    };

    /// <summary>
    /// The petals or other extras stand beside the call, not in it, because the animator sits on
    /// the call and its stamp would scale and fade them too.
    /// </summary>
    static SceneObject Logo(string outcome, params SceneObject[] more) => new("logo_" + outcome)
    {
        ActiveSelf = false,
        Place = Place.Centre(900, 440, 0, 62) with { Scale = new(0.82f) },
        Children = { more, new SceneObject("call") { Place = Place.Fill(), Components = { new Picture("Result/logo_" + outcome) { TakesTaps = false }, new Animator(Stamp) } } },
    };

    /// <summary>
    /// Directions around 270 point down. At 14 a second and a life of about 7 seconds, some 98
    /// petals are in the air at once.
    /// </summary>
    static Particles Petals() => new("fx/petal") { Rate = 14, Life = (6, 8), Speed = (200, 320), Direction = (255, 285), Size = (0.6f, 1.2f), Sway = 70 };

    /// <summary>The balances with what was added, side by side, to the right of the own girl. Three of them share the room of two.</summary>
    static SceneObject Coins(bool isEvent)
    {
        // Two counters take 240 + 10 + 240 = 490 units, three take 196 + 146 + 146 + 2 × 8 = 504,
        // so both versions fill about the same width.
        var values = new PointCoinValues();
        var area = new SceneObject(isEvent ? "coinsEvent" : "coins")
        {
            ActiveSelf = false,
            Place = Place.Centre(1000, 130, 280, PointView2.CoinsOverItems),
            Components = { values, new Row { Spacing = isEvent ? 8 : 10 } },
        };
        (values.zeniValue, values.zeniPlusText) = Counter(area, isEvent ? 196 : 240, "ui/icon-coin", isEvent ? 64 : 80);
        (values.fudaValue, values.fudaPlusText) = Counter(area, isEvent ? 146 : 240, "ui/icon-gem", isEvent ? 64 : 80);
        // Without an event these two fields stay unset.
        if (isEvent) (values.eventValue, values.eventPlusText) = Counter(area, 146, "ui/icon-event", 64);
        return area;
    }

    static (ValueText Value, Label Plus) Counter(SceneObject area, float width, string icon, float iconSize)
    {
        // Room for the icon on the left and a margin on the right. An icon of 80 gives 70 and 20,
        // which leaves 150 of a width of 240 for the number.
        float left = iconSize - 10, right = iconSize / 4;
        var number = Kit.Text("value", "", Balance, Place.Fill(left, 0, right, 2));
        number.Add(new ValueText { format = "{0:N0}" });
        // It begins 10 further left than the balance but ends at the same right margin, so the
        // digits of both line up. Starting at 55 of the plate's 64, it hangs out below, hence the
        // edge around its letters.
        var plus = Kit.Text("plus", "", Balance with { Color = Palette.PaleGold, Edge = Lettering.OnPicture }, Place.Box(left - 10, 55, width - left - right + 10, 54));
        // Centred on the plate's height of 64: an icon of 80 starts at −8 and sticks out by 8
        // above and below.
        area.Children.Add(Kit.Piece("counter", "ui/bar-field", Place.Centre(width, 64), Kit.Piece("icon", icon, Place.Box(-6, 32 - iconSize / 2, iconSize, iconSize)), number, plus));
        return (number.Get<ValueText>()!, plus.Get<Label>()!);
    }

    static SceneObject Slot()
    {
        // Made first so that the button's handler can refer to it.
        var slot = new PointViewItemSlot();
        return new("item")
        {
            ActiveSelf = false,
            Place = Place.Centre(150, 150),
            Components = { new Picture("ui/tile"), new Button { Bound = _ => slot.OnPointerClick() }, slot },
        };
    }

    static SceneObject Report() => Kit.RoundButton("main_button_report", "ui/icon-letter", Place.Centre(104, 111, -432), Pressed);

    /// <summary>The strip at the lower edge with buttons and the stamps.</summary>
    static SceneObject Strip(string name, params SceneObject[] buttons) => new(name)
    {
        ActiveSelf = false,
        Place = Place.Bottom(178),
        Components = { new Group(), new Picture("ui/bar-result") },
        Children = { buttons, Kit.RoundButton("final_button_stamp", "ui/icon-stamp", Place.Centre(104, 111, 432), Pressed) },
    };
}

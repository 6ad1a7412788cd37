/*
 * Builds the tree of objects for the result of a round and hands its parts to one ResultView2,
 * which fills and moves them. Build makes variants for win, loss and draw next to each other, and
 * the view picks from them. The helpers below make the repeated parts: headers, labels, yaku rows,
 * seals and the two seats of a competition. Rows, seals and total wait in a resting state until
 * the view's show trigger reaches their animators.
 */
using SkiaSharp;

namespace Zuvanta.Results;

/// <summary>The result of a round: the girl before her disc, below her the window with the yaku, and a strip with the countdown.</summary>
public static class ResultViewTemplate
{
    /// <summary>Every yaku that can count.</summary>
    const int Rows = 16;

    /// <summary>
    /// Both the width of the name's box and the width StyleOf fits a name to, so the two can't
    /// drift apart.
    /// </summary>
    const float PlayerNameWidth = 190;

    /// <summary>
    /// Inside this class the name means this colour of the lines under the rows, not the class that
    /// holds the names of the yaku.
    /// </summary>
    static readonly SKColor Rule = new(0xC9, 0xA8, 0x73);
    static readonly TextStyle Header = new() { Font = FontRole.SerifBold, Size = 68, Color = Palette.Washi, MinSize = 40 };
    static readonly TextStyle PlayerName = Lettering.Name with { Color = Palette.Washi, Align = TextAlign.Left, Tags = false };
    static readonly TextStyle YakuName = Lettering.List with { Size = 60, Align = TextAlign.Left };
    /// <summary>
    /// Right alignment and digits of even width keep the points of all rows in columns.
    /// </summary>
    static readonly TextStyle YakuPoint = Lettering.List with { Size = 70, Align = TextAlign.Right, EvenDigits = true };

    // Shown at five thirds of its size, which brings the unit to a third of the number.
    static readonly TextStyle Total = Lettering.Sum with { Size = 126, Align = TextAlign.Right, Fit = false };

    /// <summary>
    /// Starts 660 above the window's upper edge and ends 340 above it. The title of a draw is
    /// placed from here as well: 34 + 22 = 56 and −660 + 666 = 6 with a width of 888 is just the
    /// place of the winner's name, which a draw doesn't have.
    /// </summary>
    static readonly Place LabelPlace = Place.Box(34, -660, 300, 320);

    /// <summary>
    /// Only the name slides in, from 50 to the left; the points and the line stay where they are.
    /// </summary>
    static readonly AnimationStates RowMoves = Once(Track.X("name", new(0, -50), new(0.35f, 0, Ease.OutCubic)));
    static readonly AnimationStates SealMoves = Once(Track.Scale("", new(0, 1.6f), new(0.12f, 0.96f), new(0.2f, 1)));
    static readonly AnimationStates TotalMoves = Once(Track.Scale("", new(0, 1.3f), new(0.3f, 1, Ease.OutCubic)));

    /// <summary>How a player's name is written beside the points.</summary>
    internal static TextStyle StyleOf(string name) => Lettering.ForName(name, PlayerName, PlayerNameWidth);

    public static SceneObject Build()
    {
        SceneObject win = Outcomes.Won(), lose = Outcomes.Lost(), draw = Outcomes.Drawn();
        // An empty holder for the girl, handed over as charaParent; its scale applies to what is
        // put into it.
        var figure = new SceneObject("figure") { Place = Place.Centre(0, 0, 50, 170) with { Scale = new(0.75f) } };
        SceneObject[] headers = [HeaderText("win"), HeaderText("lose"), HeaderText("draw")];
        // The fields of ResultView2 are filled from this array by index, so the order here has to
        // match the one below.
        SceneObject[] labels = [.. new[] { "win", "lose", "win_special", "lose_special", "draw" }.Select(Label)];
        var name = Kit.Text("name", "", Lettering.Title with { Tags = false }, Place.Top(125, 6, 56));
        // The 352 units hold three rows of 112 or four of the least height of 84, 336 either way.
        var rows = new SceneObject("yaku")
        {
            Place = Place.Box(76, 146, 860, 352),
            Components = { new ResultRows { RowHeight = 112, LeastHeight = 84 } },
            Children = { Enumerable.Range(0, Rows).Select(static _ => Row()) },
        };
        // Side by side the two take 156 + 14 + 156 = 326 of the 330 units given to them.
        SceneObject over7 = Seal("Result/seal_over7"), after = Seal("Result/seal_koikoi");
        var seals = new SceneObject("seals")
        {
            Place = Place.Box(76, 520, 330, 160),
            Components = { new Row { Alignment = new(0, 0.5f), Spacing = 14 } },
            Children = { over7, after },
        };
        // Lies over the place of the rows and is handed over as yakuNone, for a result that has no
        // yaku to list.
        var none = Kit.Text("none", "役なし", Lettering.List with { Color = Palette.SoftInk }, Place.Box(76, 200, 860, 200));
        // The pivot is on the right edge, so the scale lets the text grow to the left while its
        // end stays 64 from the window's side. The box of 340 comes out about 567 wide and the
        // letters of 126 at 210.
        var total = Kit.Text("total", "", Total,
            new Place
            {
                AnchorMin = new(1, 0), AnchorMax = new(1, 0), Pivot = new(1, 0.5f), Position = new(-64, 158),
                Size = new(340, 150), Scale = new(5 / 3f),
            });
        total.Add(new Animator(TotalMoves));
        var competition = CompetitionArea();
        var header = new SceneObject("head")
        {
            Place = Place.Centre(1080, 130),
            Children = { Kit.Piece("curtain", "ui/result-header", Place.Box(0, 0, 1080, 150)), headers },
        };
        // Later children are in front, so the labels come last.
        var window = new SceneObject("window")
        {
            Place = Place.Centre(1000, 760),
            Components = { new Picture("ui/window-title") },
            Children = { name, competition, rows, none, seals, total, labels },
        };

        // It stands still while the strip around it moves, so it needs no fade of its own.
        var timer = Countdown.Build(Place.Centre(132, 132, -58, 75));
        timer.Get<Group>()!.Destroy();
        // There is nothing to hurry for, and the winner is speaking.
        timer.Get<TimerObj2>()!.playSECount = 0;
        // The parts of the strip must not touch: this text spans −525 to −135 from the middle, the
        // countdown −124 to 8, the next button 29 to 359 and the stamp button 380 to 484.
        var next = Kit.Text("next", "", Lettering.Name with { Size = 42, Color = Palette.Washi, Align = TextAlign.Right }, Place.Centre(390, 80, -330, 75));
        var on = Kit.PrimaryButton("result_button_next", "次へ", Place.Centre(330, Kit.ButtonHeight, 194, 75), static button => button.GetInParents<ResultView2>()!.OnNext());
        // The button fills a holder of its own, which the view gets as stampButtonParent and can
        // switch without touching the rest of the strip.
        var stamps = new SceneObject("stamps")
        {
            Place = Place.Centre(104, 111, 432, 75),
            Children = { Kit.RoundButton("result_button_stamp_inner", "ui/icon-stamp", Place.Fill(), static button => button.GetInParents<ResultView2>()!.OnButtonClick(button)) },
        };
        var strip = new SceneObject("next")
        {
            Place = Place.Centre(0, 0),
            Children = { Kit.Piece("strip", "ui/bar-result", Place.Centre(1080, 178, 0, 80)), next, timer, on, stamps },
        };
        SceneObject[] balloons = [StampTemplates.Slot(true, -330, -520), StampTemplates.Slot(false, 330, 520)];
        // The order runs from back to front: the grounds of the outcomes, the girl, the window
        // that covers her lower part, then header, strip and balloons.
        var view = new SceneObject("view")
        {
            Place = Place.Fill(),
            Components = { new Group() },
            Children = { win, lose, draw, figure, window, header, strip, balloons },
        };
        // ResultView2 takes pairs for seals and names, but this layout has just one of each, so
        // the same object stands at both indices and either index reaches it.
        return new("ResultView2")
        {
            Place = Place.Fill(),
            Components =
            {
                new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU },
                new ResultView2
                {
                    allParent = view,
                    charaParent = figure,
                    headBG = header, mainWindowBG = window, resultNextBG = strip,
                    headWinText = headers[0].Get<Label>()!, headLoseText = headers[1].Get<Label>()!, headDrawText = headers[2].Get<Label>()!,
                    windowWin = win, windowLose = lose, windowDraw = draw,
                    labelWin = labels[0], labelLose = labels[1], labelWinSpecial = labels[2], labelLoseSpecial = labels[3], labelDraw = labels[4],
                    yakuGroup = rows,
                    Over7Images = [over7, over7], AfterImages = [after, after],
                    yakuNone = none,
                    totalPointObj = total, totalPointText = total.Get<Label>()!,
                    nameSpaceObjs = [name, name], nameTexts = [name.Get<Label>()!, name.Get<Label>()!],
                    competitionWinnerNameArea = competition.Get<ResultViewCompetitionWinnerNameArea>()!,
                    timerObj = timer.Get<TimerObj2>()!,
                    nextMessageText = next.Get<Label>()!,
                    stampButtonParent = stamps,
                    gameStamps = [.. balloons.Select(static slot => slot.Get<GameStampObj>()!)],
                },
            },
            Children = { view },
        };
    }

    /// <summary>
    /// The three headers share one place on the curtain. They start empty, and a long text may
    /// shrink from 68 to 40 to fit the 344 units.
    /// </summary>
    static SceneObject HeaderText(string outcome)
    {
        var text = Kit.Text("text_" + outcome, "", Header, Place.Centre(344, 100, 0, 4));
        text.Add(new LetterMarks("marks/round"));
        return text;
    }

    /// <summary>The brush call for the outcome, above the left end of the window. Who has lost is seen beside it, as the girl on the screen has won.</summary>
    static SceneObject Label(string outcome) => outcome switch
    {
        "lose" or "lose_special" => new("label_" + outcome)
        {
            Place = LabelPlace,
            Children =
            {
                new SceneObject("face") { Place = Place.Box(0, 0, 200, 200), Components = { new CharacterIconObj() } },
                Kit.Piece("call", "Result/label_" + outcome, Place.Box(110, 110, 180, 192)),
            },
        },
        "draw" => Kit.Piece("label_draw", "Result/label_draw", LabelPlace, Kit.Text("title", "引き分け", Lettering.Title, Place.Box(22, 666, 888, 125))),
        _ => Kit.Piece("label_" + outcome, "Result/label_" + outcome, LabelPlace),
    };

    /// <summary>
    /// Has no place of its own, as ResultRows lays the rows out. The names of the children matter:
    /// the animation moves the one called name, and ResultYakuTableObj looks for icon.
    /// </summary>
    static SceneObject Row()
    {
        // In a row of 860 the name may reach 690 and the points start at 560. The boxes overlap by
        // 130, which works because the texts are aligned to opposite sides.
        SceneObject name = Kit.Text("name", "", YakuName, Place.Fill(right: 170, bottom: 8)), points = Kit.Text("points", "", YakuPoint, Place.Fill(left: 560, bottom: 8));
        return new("row")
        {
            Components = { new ResultYakuTableObj { yakuNameText = name.Get<Label>()!, yakuPointText = points.Get<Label>()! }, new Animator(RowMoves) },
            Children =
            {
                name,
                Kit.Piece("icon", "ui/icon-event", Place.Anchored(1, 0.5f, 52, 52, -142, 4)),
                points,
                new SceneObject("rule") { Place = Place.Bottom(2, 6), Components = { new Fill(Rule) { TakesTaps = false } } },
            },
        };
    }

    /// <summary>Both players side by side in the place of the winner's name, each with the points and the gain below the band.</summary>
    static SceneObject CompetitionArea()
    {
        // The index is the seat, as ResultViewCompetitionWinnerNameArea expects after its calls of
        // GetSeat.
        SceneObject[] seats = [CompetitionSeat(0), CompetitionSeat(1)];
        return new("competition")
        {
            Place = Place.Top(125, 6, 40),
            Components =
            {
                new ResultViewCompetitionWinnerNameArea
                {
                    // These paths have to match the names given in CompetitionSeat.
                    winIcon = [.. seats.Select(static seat => seat.Find("crown")!)],
                    textName = [.. seats.Select(static seat => seat.Find<Label>("name")!)],
                    textPoint = [.. seats.Select(static seat => seat.Find<ValueText>("points")!)],
                    pointPlus = [.. seats.Select(static seat => seat.Find("plus")!)],
                    textPointPlus = [.. seats.Select(static seat => seat.Find<ValueText>("plus/text")!)],
                },
            },
            Children = { seats },
        };
    }

    /// <summary>
    /// The seats span 10 to 460 and 470 to 920, the full width of the area, which is the window's
    /// 1000 less 40 on each side. The gain's box starts 58 above the seat's upper edge and reaches
    /// 6 into it; its group is what the area fades in.
    /// </summary>
    static SceneObject CompetitionSeat(int seat) => new($"seat{seat}")
    {
        Place = Place.Box(10 + 460 * seat, 0, 450, 125),
        Children =
        {
            Kit.Piece("crown", "ui/icon-star", Place.Box(0, 34, 56, 56)),
            Kit.Text("name", "", PlayerName, Place.Box(62, 30, PlayerNameWidth, 64)),
            Number("points", "{0}<size=45%>文</size>",
                Lettering.Title with { Size = 62, Color = Palette.PaleGold, Align = TextAlign.Right, EvenDigits = true },
                Place.Box(250, 22, 180, 80)),
            new SceneObject("plus")
            {
                Place = Place.Box(250, -58, 180, 64),
                Components = { new Group() },
                Children = { Number("text", "{0:+#;-#;0}", Lettering.Title with { Color = Palette.White, Edge = Lettering.OnPicture, Align = TextAlign.Right }, Place.Fill()) },
            },
        },
    };

    /// <summary>
    /// The format belongs to the ValueText, which sits on the label's own object. With the one for
    /// gains, 5 reads +5, −3 reads -3 and 0 stays 0.
    /// </summary>
    static SceneObject Number(string name, string format, TextStyle style, Place place)
    {
        var text = Kit.Text(name, "", style, place);
        text.Add(new ValueText { format = format });
        return text;
    }

    static SceneObject Seal(string picture) => new("seal")
    {
        Place = Place.Centre(156, 160),
        Components = { new Picture(picture) { TakesTaps = false }, new Animator(SealMoves) },
    };

    /// <summary>
    /// The resting state has no tracks, so nothing moves before the trigger. The 0.4 seconds cover
    /// the longest track used here, which takes 0.35.
    /// </summary>
    static AnimationStates Once(Track track) => new AnimationStates
    {
        ["rest"] = new Clip(0),
        ["show"] = new Clip(0.4f) { track },
    }.OnTrigger(ResultView2.SHOW_ANIME_KEY, "show");
}

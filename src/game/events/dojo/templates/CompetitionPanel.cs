/*
 * Builds the tree of pieces for the practice hall and puts BattleCompeController at its root.
 * Texts that depend on the run are left empty here, and the controller's Fill writes them later.
 * The two are joined only by names: Fill and ShowFigure look pieces up by them, and OnButtonClick
 * tells buttons apart by them, so a name changed here has to be changed there too.
 */
namespace Zuvanta.Events;

/// <summary>The practice hall: its best girl, the board with the player's run, and the way to the next match.</summary>
static class CompetitionPanel
{
    /// <summary>
    /// The controller switches "content" on once it is filled, while "stage" stands outside it and
    /// needs no data. The three start buttons differ only in name and word, so they lie on top of
    /// each other until Fill leaves one active. "change" is an object of its own around its button
    /// because Fill hides it by that name.
    /// </summary>
    public static SceneObject Build() => new("Competition_Panel")
    {
        Place = Place.Fill(),
        Components = { new BattleCompeController() },
        Children =
        {
            // Stays while the rest comes and goes, so that nobody looks into the dark.
            Kit.Part("stage", PanelMoves.Appear(), Kit.Piece("ground", "Competition/hall", Place.Fill())),
            new SceneObject("content")
            {
                Place = Place.Fill(),
                Children =
                {
                    Kit.Part("contentTop", PanelMoves.Appear(3), new SceneObject("character") { Place = GirlPlace.At(0.79f, 560, 1400) }),
                    Kit.Part("titleBg", PanelMoves.FromLeft(1), Flag()),
                    Kit.Part("lanterns", PanelMoves.FromRight(1), FestivalParts.Lanterns("blue", 934,
                        ("main_button_help", "ui/icon-rules", "遊び方"), ("button_reward", "ui/icon-reward", "報酬"),
                        ("button_ranking", "ui/icon-ranking", "順位"), ("button_shop", "ui/icon-shop", "札絵"))),
                    Kit.Part("contentMain", PanelMoves.FromBelow(1),
                    [
                        Kit.Piece("rest", "ui/answer-rest", Place.Box(0, 1010, 1080, 910)),
                        Season(), Leader(), Run(),
                        FestivalParts.Plate(1366, 144, Kit.Icon("badge", null, Place.Box(458, 70, 68, 68), keepsAspect: true)),
                        new SceneObject("change") { Place = Place.Fill(), Children = { FestivalParts.Round("main_button_changeSetting", "ui/icon-characters", "交代", 595, 1362) } },
                        .. FestivalParts.Round("main_button_setCard", "ui/icon-battle", "札絵", 755, 1362),
                        .. FestivalParts.Round("main_button_setStamp", "ui/icon-stamp", "スタンプ", 916, 1362),
                        .. FestivalParts.Round("button_return", "ui/sign-back", "", 30, 1568),
                        Start("button_start", "対局する"), Start("button_restart", "つづける"), Start("button_hardFirst", "武者修行へ"),
                        Charms(),
                    ]),
                },
            },
        },
    };

    /// <summary>
    /// The word is wider than the cloth: it reaches from -19 to 201 on a flag of 180, so it stands
    /// out by about 20 on either side. Fill writes the last day and the hour into limitTMP as two
    /// lines, which have to fit into its height of 74.
    /// </summary>
    static SceneObject Flag() => Kit.Piece("flag", "ui/flag-blue", Place.Box(10, 130, 180, 520),
        Kit.Icon("word", "ui/word-dojo", Place.Box(-19, 38, 220, 400), keepsAspect: true),
        Kit.Text("limitTMP", "", FestivalParts.OnCloth, Place.Box(34, 424, 146, 74)));

    /// <summary>What counts double this month.</summary>
    static SceneObject Season() => Kit.Piece("season_info", "ui/slip-word", Place.Box(24, 858, 388, 116),
        Kit.Text("ruleTMP", "", Lettering.Caption with { Size = 31, Color = Palette.Ink }, Place.Fill(20, 6, 20, 12)));

    /// <summary>
    /// Lies flush with the right edge, as 664 + 416 = 1080. Fill hides the whole slip if nobody
    /// leads, so the text needs no wording for that case.
    /// </summary>
    static SceneObject Leader() => Kit.Piece("topRanker_info", "ui/name-slip", Place.Box(664, 880, 416, 76),
        Kit.Text("leaderTMP", "", Lettering.List with { Size = 38, Color = Palette.Washi }, Place.Fill(24, 4, 36, 4)));

    /// <summary>The board on the wall that tells how far the run has come; it opens its record.</summary>
    static SceneObject Run()
    {
        // Both rows of marks end at x = 330 + 350 = 680, and their labels begin at 690.
        // RunMarks.Show shrinks the stars of a long run to the width of the row, so a wider row
        // here would run into the labels.
        var board = Kit.Piece("button_record", "ui/run-board", Place.Box(24, 1062, 1032, 268),
            Kit.Text("seasonTMP", "", ContestPieces.OnWood with { Size = 36, Align = TextAlign.Centre }, Place.Box(60, 22, 260, 50)),
            Kit.Text("rankTMP", "", ContestPieces.OnWood with { Size = 150, Align = TextAlign.Centre, MinSize = 80 }, Place.Box(40, 66, 300, 170)),
            ContestPieces.Marks("wins", "ui/star-win", Place.Box(330, 18, 350, 112), 104),
            ContestPieces.Marks("losses", "ui/star-loss", Place.Box(330, 138, 350, 112), 104),
            Kit.Text("rankUpTMP", "", ContestPieces.OnWood, Place.Box(690, 40, 270, 70)),
            Kit.Text("failedTMP", "", ContestPieces.OnWood, Place.Box(690, 158, 270, 70)),
            Kit.Icon("arrow", "ui/sign-right", Place.Box(976, 112, 34, 34), color: Palette.White));
        // Makes the whole board clickable. OnWake binds each button it finds below the panel, and
        // the board's name, button_record, then leads to the record window.
        board.Add(new Button());
        return board;
    }

    /// <summary>How many the player has; no button, and it doesn't look like one.</summary>
    static SceneObject Charms() => new("ticketArea")
    {
        Place = Place.Box(892, 1542, 176, 165),
        Children =
        {
            Kit.Icon("icon", "items/20100001", Place.Box(6, 14, 92, 92), keepsAspect: true),
            Kit.Text("value", "", FestivalParts.Number with { Size = 62 }, Place.Box(102, 22, 72, 80)),
            Kit.Text("text", "お守り", FestivalParts.Light with { Size = 27 }, Place.Box(0, 108, 176, 40)),
        },
    };

    /// <summary>
    /// The two slips stand side by side, from 280 to 480 and from 500 to 700, because a hard run
    /// that costs something shows both at once; they rise 25 above the button's top. icon_ticket is
    /// an empty place into which the controller puts the icon of the price, and costTMP begins at
    /// 58, where that place ends.
    /// </summary>
    static SceneObject Start(string name, string word) => FestivalParts.Start(name, word,
        Kit.Piece("hardHead", "ui/slip-bonus", Place.Box(500, -25, 200, 61), Kit.Text("text", "武者修行", Lettering.Caption with { Color = Palette.Ink }, Place.Fill(14, 6, 14, 10))),
        Kit.Piece("battlesLeftBase", "ui/slip-bonus", Place.Box(280, -25, 200, 61),
            new SceneObject("icon_ticket") { Place = Place.Box(14, 6, 44, 44) },
            Kit.Text("costTMP", "", Lettering.Caption with { Color = Palette.Ink }, Place.Box(58, 6, 132, 44))));
}

/*
 * Fills the view from the state of the finished round. ShowCoroutine sets winTeban and isFlow,
 * then calls ShowOutcome, ShowCompetition and FillTable, and that order matters: the competition
 * plate replaces the name written just before, and the seals look at the ground that ShowOutcome
 * has switched on. FillTable leaves its pieces active but transparent and hands them over in a
 * list, which the fade-in works through, while the mission counters go to their sender.
 */
namespace Zuvanta.Results;

// What the view says about the round.
public sealed partial class ResultView2
{
    /// <summary>As what goals count each yaku; 0 for those that none counts.</summary>
    public static readonly Deed[] yakuMissionIDs =
        [.. Enumerable.Range(0, (int)Yakus.Yakus).Select(static yaku => Enum.TryParse(((Yakus)yaku).ToString(), out Deed deed) ? deed : 0)];

    /// <summary>Header, ground, label and name for a won, a lost or a drawn round.</summary>
    void ShowOutcome(bool isTeyaku)
    {
        // Exactly one of isWin, isLose and isFlow holds, so one header, one ground and one label
        // stay on. A win of seat 0 while the own seat is 1 gives isLose.
        bool isWin = !isFlow && winTeban == GlobalStates.GetPlayerTeban(), isLose = !isFlow && !isWin;
        ShowHeader(headWinText, isWin, HEAD_WIN_TEXT_BASE);
        ShowHeader(headLoseText, isLose, HEAD_LOSE_TEXT_BASE);
        ShowHeader(headDrawText, isFlow, HEAD_DRAW_TEXT_BASE);
        windowWin.ActiveSelf = isWin;
        windowLose.ActiveSelf = isLose;
        windowDraw.ActiveSelf = isFlow;
        labelWin.ActiveSelf = isWin && !isTeyaku;
        labelWinSpecial.ActiveSelf = isWin && isTeyaku;
        labelLose.ActiveSelf = isLose && !isTeyaku;
        labelLoseSpecial.ActiveSelf = isLose && isTeyaku;
        labelDraw.ActiveSelf = isFlow;
        // The losing label carries the own player's face, since the large figure is that of the
        // winner.
        if (isLose && (isTeyaku ? labelLoseSpecial : labelLose).GetInChildren<CharacterIconObj>() is { } face)
            Run(face.LoadCoroutine(GameKoikoi2.GetVariationID(GlobalStates.GetPlayerTeban())));
        foreach (var plate in nameSpaceObjs) plate.ActiveSelf = false;
        if (isFlow) return;
        nameSpaceObjs[isWin ? 0 : 1].ActiveSelf = true;
        nameTexts[isWin ? 0 : 1].Text = winTeban < 0 ? "" : GameKoikoi2.GetName(winTeban);
    }

    /// <summary>
    /// In round 3 the winning format "{0}r w" gives "3r w".
    /// </summary>
    static void ShowHeader(Label header, bool isShown, string format)
    {
        header.Object.ActiveSelf = isShown;
        header.Text = string.Format(format, GlobalStates.think.m_currentRound);
    }

    /// <summary>In a competition the match's points take the place of the winner's name.</summary>
    void ShowCompetition()
    {
        var rules = GlobalStates.gameStates.GetRuleSettingKoikoi();
        competitionWinnerNameArea.Object.ActiveSelf = rules.IsCompetition;
        if (!rules.IsCompetition) return;
        foreach (var plate in nameSpaceObjs) plate.ActiveSelf = false;
        var bw = GlobalStates.think.m_bw;
        int round = bw.GetCurrentRound();
        // Score index round - 1 stands for the state after this round and round - 2 for the one
        // before; up to round 2 the starting amount serves instead. In round 3, a seat with 12 at
        // index 1 and 19 at index 2 shows 12 and gains 7.
        int Before(int teban) => round <= 2 ? rules.startMon[teban] : bw.GetScore(round - 2, teban);
        int Gain(int teban) => bw.GetScore(round - 1, teban) - Before(teban);
        competitionWinnerNameArea.Init();
        competitionWinnerNameArea.SetName(GameKoikoi2.GetName(0), GameKoikoi2.GetName(1));
        competitionWinnerNameArea.SetWinner(isFlow ? -1 : winTeban);
        competitionWinnerNameArea.SetPoint(Before(0), Before(1));
        competitionWinnerNameArea.SetPointPlus(Gain(0), Gain(1));
    }

    /// <summary>Writes yaku, doublings and total, and hands back what is to appear, in this order, and the mission counters to report.</summary>
    List<SceneObject> FillTable(bool isTeyaku, out List<(Deed Deed, int Value)> missions)
    {
        var appearing = new List<SceneObject>();
        missions = [];
        int sum = 0;
        // Has to precede the rows, which are read for this seat; the mission check below and the
        // figure loaded afterwards follow it too.
        if (isTeyaku) winTeban = FindDealtWinner();
        foreach (var (yaku, points) in isFlow ? [] : isTeyaku ? GetDealtYaku() : GetYaku())
        {
            // Added before looking for a free row, so that the total and the missions include yaku
            // for which the table has no row left.
            sum += points;
            if (yakuMissionIDs[(int)yaku] > 0) missions.Add((yakuMissionIDs[(int)yaku], 1));
            if (appearing.Count >= yakuGroup.Children.Count) continue;
            // The list holds nothing but rows so far, so its length is the index of the next free
            // one. Seals and total may join only after the loop.
            var row = yakuGroup.Children[appearing.Count];
            var line = row.Get<ResultYakuTableObj>()!;
            line.SetValue(yaku, points);
            GlobalStates.gameStates.GetRuleSettingKoikoi().GetYakuPoints(yaku, out bool isOverride);
            line.SetIconActive(isOverride);
            Prepare(row, appearing);
        }
        yakuGroup.Get<ResultRows>()?.Arrange(appearing.Count);
        yakuNone.ActiveSelf = isFlow;

        // The engine pays a dealt hand as it is.
        var total = isTeyaku ? new(sum, false, false) : GetTotal(sum);
        ShowSeal(Over7Images, total.IsOver7, appearing);
        ShowSeal(AfterImages, total.IsAfter, appearing);
        totalPointText.Text = string.Format(TOTALPOINT_TEXT_BASE, total.Total);
        Prepare(totalPointObj, appearing);

        var states = GlobalStates.gameStates;
        // Only a network or raid battle round that the own player has won counts; otherwise even
        // the yaku gathered above are dropped.
        bool isCounted = (states.IsNetworkGame() || states.IsRaidBattleGame()) && !isFlow && winTeban == GlobalStates.GetPlayerTeban();
        if (isCounted) missions.Add((Deed.Points, total.Total));
        else missions.Clear();
        return appearing;
    }

    RoundPoints GetTotal(int sum)
    {
        var states = GlobalStates.gameStates;
        // 1 - winTeban is the other one of seats 0 and 1. For -1 it would give 2, hence the check.
        int opponentKoikoi = winTeban < 0 ? 0 : states.koikoiCount[1 - winTeban];
        return RoundPoints.Of(sum, states.GetRuleSettingKoikoi(), opponentKoikoi);
    }

    IEnumerable<(Yakus Yaku, int Points)> GetYaku()
    {
        if (winTeban < 0) yield break;
        var yaku = GlobalStates.think.m_yakuMatch;
        for (int i = 0; i < yaku.GetLength(1); i++)
            if (yaku[winTeban, i] > 0) yield return ((Yakus)i, yaku[winTeban, i]);
    }

    /// <summary>The player of the first dealt hand with a yaku, counted from the dealer.</summary>
    int FindDealtWinner()
    {
        var think = GlobalStates.think;
        // With two hands and the dealer in seat 1, hand 1 is checked before hand 0, so the dealer
        // comes first if both have a yaku. If neither has, the winner stays as it was.
        for (int i = 0; i < think.m_hand.Length; i++)
        {
            int teban = Tools.RepeatInt(think.m_oya + i, think.m_hand.Length);
            if (Rule.CheckTeshi(think.m_hand[teban]) || Rule.CheckKuttuki(think.m_hand[teban])) return teban;
        }
        return winTeban;
    }

    IEnumerable<(Yakus Yaku, int Points)> GetDealtYaku()
    {
        if (winTeban < 0) yield break;
        int[] points = GlobalStates.think.m_bw.GetRules().tDealtYakuPoints;
        ulong hand = GlobalStates.think.m_hand[winTeban];
        // One hand can yield both yaku; one that the rules give 0 points gets no row.
        if (Rule.CheckTeshi(hand) && points[(int)Yakus.Teshi] > 0) yield return (Yakus.Teshi, points[(int)Yakus.Teshi]);
        if (Rule.CheckKuttuki(hand) && points[(int)Yakus.Kuttsuki] > 0) yield return (Yakus.Kuttsuki, points[(int)Yakus.Kuttsuki]);
    }

    /// <summary>The first seal belongs to a round that the own player has won, the second to one she has lost.</summary>
    void ShowSeal(SceneObject[] seals, bool isShown, List<SceneObject> appearing)
    {
        // Both go off first, as one may still be on from an earlier round.
        foreach (var seal in seals) seal.ActiveSelf = false;
        if (isShown) Prepare(seals[windowWin.ActiveSelf ? 0 : 1], appearing);
    }

    static void Prepare(SceneObject piece, List<SceneObject> appearing)
    {
        // Transparent until its turn in the fade-in, which follows the order of the list.
        piece.ActiveSelf = true;
        SetAlpha(piece, 0);
        appearing.Add(piece);
    }
}

/*
 * Plays the part of the view that tells how the match ended. After a full match the points count
 * up round by round; after an early end by one player the totals stand at once, with a mark for
 * the one who left. ResultCoroutine follows with logo, faces and voice. The round count is a
 * routine of its own, kept in coRoundPoint with its counters in coRoundPointAdds, so that a tap
 * can stop them all and jump to the totals.
 */
using System.Numerics;

namespace Zuvanta.Results;

// How the match went: its rounds or its early end, and who has won.
public sealed partial class PointView2
{
    /// <summary>Marks in the writing of the points.</summary>
    const string DisconnectMark = "d", GiveUpMark = "r";

    const string PositionName = "position", AlphaName = "alpha";
    const float RoundDuration = 0.3f, RoundPause = 0.1f, VoiceDelay = 0.4f;

    /// <summary>Where the round comes from, where it is seen and where it goes.</summary>
    static readonly Vector2[] roundAreaPosition = [new(-200, 8), new(0, 8), new(200, 8)];

    /// <summary>
    /// Counters still running for the present round; emptied before the next one starts.
    /// </summary>
    readonly List<Routine> coRoundPointAdds = [];
    Routine? coRoundPoint;

    /// <summary>
    /// Needs a giveUpPlayer of 0 or more, which ShowCoroutine checks before it runs this.
    /// </summary>
    public Steps GiveUpCoroutine()
    {
        CommonSE.PlaySE(SEType.s_mon);
        ShowTotals();
        pointValues[GameKoikoi2.GetSeat(giveUpPlayer)].text!.Text = isNetworkDisconnect ? DisconnectMark : GiveUpMark;
        yield return Wait.Seconds(WAIT_LONG_DURATION);
    }

    /// <summary>Counts the points up, round by round.</summary>
    public Steps RoundPointCoroutine()
    {
        coRoundPoint = Run(RoundsCoroutine());
        yield return coRoundPoint;
        coRoundPoint = null;
    }

    /// <summary>Ends the count with the final totals.</summary>
    public void SetRoundPointSkip()
    {
        // Taps before the count has started or after it has ended change nothing.
        if (coRoundPoint is not { IsDone: false }) return;
        coRoundPoint.Stop();
        // The counters run on the value texts, not within the round routine, so they are stopped
        // one by one; a running one could write over the totals.
        foreach (var count in coRoundPointAdds) count.Stop();
        coRoundPointAdds.Clear();
        Tween.Stop(roundArea, PositionName);
        Tween.Stop(roundArea, AlphaName);
        SetAlpha(roundArea, 0);
        ShowTotals();
    }

    /// <summary>
    /// A negative winPlayer means that nobody has won, and is tested before isWin, which only tells
    /// whether the own player has.
    /// </summary>
    public Steps ResultCoroutine(int winPlayer, bool isWin)
    {
        (winPlayer < 0 ? drawLogo : isWin ? winLogo : loseLogo).ActiveSelf = true;
        if (!IsSkip) GameJingle.GetInstance()?.Play(winPlayer < 0 ? GameJingle.JingleType.j_draw : isWin ? GameJingle.JingleType.j_win : GameJingle.JingleType.j_lose, 1);
        for (int teban = 0; teban < charaParents.Length; teban++)
        {
            var girl = charaParents[GameKoikoi2.GetSeat(teban)];
            PlayFigure(girl, winPlayer < 0 ? "Neutral/Normal" : teban == winPlayer ? "Neutral/Smile1" : "Neutral/Sad");
            // The loser's effect goes on while the winner's plays once; without a winner there is
            // none.
            if (winPlayer >= 0) AddToFigure(girl, teban == winPlayer ? "Triumph" : "Defeat", loop: teban != winPlayer);
        }
        Routine? voice = null;
        if (winPlayer >= 0)
        {
            var label = winLabels[GameKoikoi2.GetSeat(winPlayer)];
            label.ActiveSelf = true;
            label.GetOrAdd<Group>().FadeTo(AlphaName, 0, 1, IsSkip ? 0 : POINT_IN_DURATION);
            if (!IsSkip) voice = Run(LastVoiceCoroutine(isWin ? GameVoice.VoiceType.Win_Last : GameVoice.VoiceType.Lose_Last));
        }
        if (!IsSkip) yield return Wait.Seconds(WAIT_LONG_DURATION);
        // The voice has been running beside the pause, so only its remainder is waited for, and a
        // tap gives up that wait.
        if (voice != null) yield return Wait.Until(() => voice.IsDone || IsSkip);
    }

    static Steps LastVoiceCoroutine(GameVoice.VoiceType type)
    {
        yield return Wait.Seconds(VoiceDelay);
        if (GameVoice.OfSeat(0) is { } own) yield return Wait.For(own.PlayCoroutine(type, 1));
    }

    Steps RoundsCoroutine()
    {
        var bw = GlobalStates.think.m_bw;
        // After the match the current round is one past the last played: at 4, rounds 1 to 3 are
        // shown.
        int rounds = bw.GetCurrentRound() - 1;
        for (int round = 1; round <= rounds; round++)
        {
            for (int i = 0; i < roundNumPanels.Length; i++) roundNumPanels[i].ActiveSelf = i == round - 1;
            CommonSE.PlaySE(SEType.s_mon);
            MoveRound(0, "easeOutCubic");
            yield return Wait.Seconds(RoundDuration);
            for (int seat = 0; seat < pointValues.Length; seat++)
            {
                // Scores are running totals, so the gain is the difference to what is shown: 12
                // shown and 19 after this round give 7. The counters must therefore end before the
                // next round.
                int gain = bw.GetScore(round, GameKoikoi2.GetSeat(seat)) - pointValues[seat].value;
                roundTallies[seat].Show(seat, round);
                if (gain != 0) coRoundPointAdds.Add(pointValues[seat].Run(pointValues[seat].AddValueCoroutine(gain, RoundDuration, false)));
            }
            // A round without gains takes as long as one with them.
            if (coRoundPointAdds.Count == 0) yield return Wait.Seconds(RoundDuration);
            foreach (var count in coRoundPointAdds) yield return count;
            coRoundPointAdds.Clear();
            yield return Wait.Seconds(RoundPause);
            MoveRound(1, "easeInCubic");
            yield return Wait.Seconds(RoundDuration);
        }
        yield return Wait.Seconds(WAIT_LONG_DURATION);
    }

    /// <summary>Moves the round's line in (0) or out (1).</summary>
    void MoveRound(int leg, string easeType)
    {
        // Leg 0 goes from −200 to 0 while alpha rises from 0 to 1; leg 1 goes from 0 to 200 while
        // it falls back.
        Tween.Value(roundArea, PositionName, roundAreaPosition[leg], roundAreaPosition[leg + 1], RoundDuration, place => roundArea.Rect.Position = place, Ease.Named(easeType));
        roundArea.GetOrAdd<Group>().FadeTo(AlphaName, leg, 1 - leg, RoundDuration);
    }

    void ShowTotals()
    {
        for (int teban = 0; teban < pointValues.Length; teban++)
        {
            int seat = GameKoikoi2.GetSeat(teban);
            roundTallies[seat].Show(seat, GlobalStates.think.m_bw.GetCurrentRound() - 1);
            // The place of the player who left is kept for the mark; with −1 both totals are set.
            if (teban != giveUpPlayer) pointValues[seat].SetValue(GameKoikoi2.GetScore(isGiveUp, teban));
        }
    }
}

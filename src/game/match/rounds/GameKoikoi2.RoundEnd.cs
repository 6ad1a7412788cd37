namespace Zuvanta.Match;

// The end of a round, from the first sign of it to the next deal.
public sealed partial class GameKoikoi2
{
    /// <summary>Whether the match has played all its rounds.</summary>
    public static bool IsEngineGameEnd() =>
        think().m_bw.GetGameState() == GameState.GameOver || think().m_bw.GetCurrentRound() > GetRuleSetting().GetRounds(true);

    /// <summary>The own total after the last finished round, or in the one that was given up.</summary>
    public static int GetScore(bool isGiveUp) => GetScore(isGiveUp, GlobalStates.GetPlayerTeban());

    /// <inheritdoc cref="GetScore(bool)"/>
    public static int GetScore(bool isGiveUp, int player) => think().m_bw.GetScore(think().m_bw.GetCurrentRound() - (isGiveUp ? 0 : 1), player);

    /// <summary>The points that a player won in each round, 0 for those to come.</summary>
    public static List<int> GetRoundScore(int teban)
    {
        var bw = think().m_bw;
        var points = new List<int>();
        int total = 0;
        for (int round = 1; round <= GetRuleSetting().GetRounds(true); round++)
        {
            int after = round <= bw.GetCurrentRound() ? bw.GetScore(round, teban) : total;
            points.Add(after - total);
            total = after;
        }
        return points;
    }

    /// <summary>A dealt hand has ended the round: it is laid open, and its yaku announced.</summary>
    Steps ModeEarlyRoundEndCoroutine()
    {
        yield return Wait.Seconds(Pause);
        yield return Wait.For(AnnounceDealtYakuCoroutine(think().GetTeshiPlayer(), Yakus.Teshi));
        yield return Wait.For(AnnounceDealtYakuCoroutine(think().GetKuttukiPlayer(), Yakus.Kuttsuki));
        RenewYakuPanel();
        SetRoundEnd(RouneEndType.YakuMatch);
    }

    Steps AnnounceDealtYakuCoroutine(int player, Yakus yaku)
    {
        if (player < 0) yield break;
        int seat = GetSeat(player);
        if (seat != 0) yield return Wait.For(tefudaParents[seat].FlipAllCoroutine(true, true));
        yield return Wait.Seconds(1);
        yield return Wait.For(ShowCoroutine(YakuAnime2.GetInstance(), (view, closed) => view.Show(player, yaku, 0, closed)));
    }

    /// <summary>The deal doesn't count.</summary>
    Steps ModeRoundCancelledCoroutine()
    {
        var reason = Rule.CheckTeshi(think().m_tableCards) ? CancelMessage.MessageType.SameMonth : CancelMessage.MessageType.SpecialYaku;
        yield return Wait.For(ShowCoroutine(CancelMessage.GetInstance(), (view, closed) => view.Show(reason, closed)));
        NoteYaku(Mover);
        SetRoundEnd(RouneEndType.Cancel);
    }

    Steps ModeRoundEndCoroutine(RouneEndType type)
    {
        SetMenuButtonEnabled(false);
        GameStampSelect.GetInstance()?.Hide();
        logoThinking.Hide();
        yield return Wait.Seconds(Pause);
        if (playingBGMType == PlayingBGMType.None) yield return Wait.For(BGM.AudioPlayCoroutine(this, BGM.Room, 1, 1, 1));
        SetPlayerActive(-1);
        if (type == RouneEndType.Cancel)
        {
            FadeCardLayer(1, 0);
            yield return Wait.Seconds(LayerFadeSeconds);
        }
        else
        {
            yield return Wait.For(CloseRoundCoroutine());
            if (!GetRuleSetting().isWins)
            {
                yield return Wait.For(ShowCoroutine(ResultView2.GetInstance(), (view, closed) =>
                    view.Show(think().IsTeYaku(), roundEndScoreDetails, type == RouneEndType.Flow, static () => { }, closed)));
                yield return Wait.Seconds(Pause);
                if (IsEngineGameEnd())
                {
                    IsGameEnd = true;
                    yield return Wait.For(MatchEndCoroutine());
                    if (isLeaving) yield break;
                }
            }
            KoikoiFirstAnime.GetInstance()?.StateReset();
        }
        SetCardLayer(false);
        ClearTable();
        SetMode(IsGameEnd || think().m_bw.GetGameState() == GameState.GameOver ? Mode.Branch : Mode.RoundStart);
    }

    /// <summary>The table withdraws, so that a result can be shown.</summary>
    Steps CloseRoundCoroutine()
    {
        SetStateButtonEnabled(false);
        if (KoikoiFirstAnime.GetInstance() is { } table) yield return Wait.For(table.EndOutCoroutine());
        yield return Wait.Seconds(Pause);
    }
}

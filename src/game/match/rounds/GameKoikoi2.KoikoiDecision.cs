namespace Zuvanta.Match;

// A yaku has been made, or the cards are used up: go on or stop?
public sealed partial class GameKoikoi2
{
    readonly CScoreDetails roundEndScoreDetails = new();

    /// <summary>Has the player to move decide between koi-koi and shobu, and follows the decision.</summary>
    public void SetRoundEnd(RouneEndType type)
    {
        think().m_bw.GetScoreDetails(roundEndScoreDetails);
        if (GetGameStates().IsNetworkGame()) Exchange.Decide(type);
        else modeRoutine = Run(GlobalStates.IsPlayerMove() && think().m_actionCount > 1 ? OwnDecisionCoroutine() : ComputerDecisionCoroutine(type));
    }

    /// <summary>Asks the own player whether the round goes on.</summary>
    internal Steps ChooseCoroutine(Action<bool> chosen) => ShowCoroutine(KoikoiSelect.GetInstance(), (view, closed) =>
        view.Show(roundEndScoreDetails, gameStateAreas[GetSeat(Mover)].pointNumObj.value, isKoikoi =>
        {
            chosen(isKoikoi);
            closed();
        }));

    Steps OwnDecisionCoroutine()
    {
        int player = Mover;
        bool isKoikoi = false;
        yield return Wait.For(ChooseCoroutine(choice => isKoikoi = choice));
        Run(PlayBGMCoroutine(PlayingBGMType.None));
        if (isKoikoi)
        {
            if (GetGameStates().IsRaidBattleGame()) Run(SendMissionCoroutine(Deed.Koikoi, 1));
            yield return Wait.For(ShowCoroutine(KoikoiAnime.GetInstance(), (view, closed) => view.Show(player, closed)));
            think().m_bw.MakeAction(Brimwell.ACTION_KOIKOI);
            CountKoikoi(player);
            GoOn();
        }
        else
        {
            yield return Wait.For(ShowCoroutine(ShobuAnime.GetInstance(), (view, closed) => view.Show(player, closed)));
            think().m_bw.MakeAction(Brimwell.ACTION_SYOBU);
            SetMode(Mode.YakuMatchRoundEnd);
        }
    }

    /// <summary>The computer decides; it also does what is left to do where there is no choice.</summary>
    Steps ComputerDecisionCoroutine(RouneEndType type)
    {
        yield return Wait.For(ThinkCoroutine());
        int player = Mover;
        ulong action = Brimwell.ACTION_SYOBU;
        yield return Wait.For(SelectActionCoroutine(selected => action = selected));
        think().m_bw.MakeAction(action);
        yield return Wait.For(FollowDecisionCoroutine(type, player, action));
    }

    /// <summary>Shows what a player has decided; the engine knows it already.</summary>
    Steps FollowDecisionCoroutine(RouneEndType type, int player, ulong action)
    {
        Run(PlayBGMCoroutine(PlayingBGMType.None));
        if (action != Brimwell.ACTION_SYOBU)
        {
            CountKoikoi(player);
            RuleExtraCheckKoikoi(player);
            yield return Wait.For(ShowCoroutine(KoikoiAnime.GetInstance(), (view, closed) => view.Show(player, closed)));
            GoOn();
        }
        else if (type == RouneEndType.YakuMatch)
        {
            yield return Wait.For(ShowCoroutine(ShobuAnime.GetInstance(), (view, closed) => view.Show(DealtYakuPlayer() ?? player, closed)));
            SetMode(Mode.YakuMatchRoundEnd);
        }
        else SetMode(type == RouneEndType.Cancel ? Mode.CancelRoundEnd : Mode.FlowRoundEnd);
    }

    static void CountKoikoi(int player)
    {
        GetGameStates().koikoiCount[player]++;
        GetGameStates().koikoiTotalCount[player]++;
    }

    /// <summary>After a call of koi-koi the round goes on, to quicker music.</summary>
    void GoOn()
    {
        Run(PlayBGMCoroutine(PlayingBGMType.Koikoi));
        SetMode(Mode.Branch);
    }

    /// <summary>Who has won the round by a dealt hand, if it ended that way.</summary>
    static int? DealtYakuPlayer()
    {
        if (!think().IsTeYaku()) return null;
        int player = think().GetKuttukiPlayer();
        if (player < 0) player = think().GetTeshiPlayer();
        return player < 0 ? null : player;
    }

    /// <summary>Shows a view and goes on when it has told that it is closed; at once where the scene has none.</summary>
    static Steps ShowCoroutine<T>(T? view, Action<T, Action> show) where T : Component
    {
        if (view == null) yield break;
        bool isClosed = false;
        show(view, () => isClosed = true);
        yield return Wait.Until(() => isClosed);
    }
}

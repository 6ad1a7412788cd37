namespace Zuvanta.Match;

// A yaku has been made, or the cards are used up: go on or stop?
public sealed partial class GameKoikoi2
{
    readonly CScoreDetails roundEndScoreDetails = new();

    /// <summary>In an online game, how the round is about to end.</summary>
    RouneEndType networkRoundEndType = RouneEndType.None;

    /// <summary>Has the player to move decide between koi-koi and shobu, and follows the decision.</summary>
    public void SetRoundEnd(RouneEndType type)
    {
        think().m_bw.GetScoreDetails(roundEndScoreDetails);
        networkRoundEndType = type;
        if (GetGameStates().IsNetworkGame()) DecideOnline(type);
        else if (GlobalStates.IsPlayerMove() && think().m_actionCount > 1) ChooseKoikoi(DecideOwn);
        else modeRoutine = Run(ComputerDecisionCoroutine(type));
    }

    /// <summary>Asks the own player.</summary>
    void ChooseKoikoi(Action<bool> decide) =>
        KoikoiSelect.GetInstance()!.Show(roundEndScoreDetails, gameStateAreas[GetSeat(Mover)].pointNumObj.value, decide);

    void DecideOwn(bool isKoikoi)
    {
        int player = Mover;
        Run(PlayBGMCoroutine(PlayingBGMType.None));
        if (!isKoikoi)
        {
            ShobuAnime.GetInstance()!.Show(player, () =>
            {
                think().m_bw.MakeAction(Brimwell.ACTION_SYOBU);
                SetMode(Mode.YakuMatchRoundEnd);
            });
            return;
        }
        if (GetGameStates().IsRaidBattleGame()) Run(SendMissionCoroutine(MissionKoikoi, 1));
        KoikoiAnime.GetInstance()!.Show(player, () =>
        {
            think().m_bw.MakeAction(Brimwell.ACTION_KOIKOI);
            CountKoikoi(player);
            GoOn();
        });
    }

    /// <summary>The computer decides; it also does what is left to do where there is no choice.</summary>
    Steps ComputerDecisionCoroutine(RouneEndType type)
    {
        yield return Wait.For(ThinkCoroutine());
        int player = Mover;
        ulong action = SelectAction();
        think().m_bw.MakeAction(action);
        Run(PlayBGMCoroutine(PlayingBGMType.None));
        if (action != Brimwell.ACTION_SYOBU)
        {
            CountKoikoi(player);
            KoikoiAnime.GetInstance()!.Show(player, GoOn);
        }
        else if (type == RouneEndType.YakuMatch) ShobuAnime.GetInstance()!.Show(DealtYakuPlayer() ?? player, () => SetMode(Mode.YakuMatchRoundEnd));
        else SetMode(type == RouneEndType.Cancel ? Mode.CancelRoundEnd : Mode.FlowRoundEnd);
    }

    void GoOn()
    {
        Run(PlayBGMCoroutine(PlayingBGMType.Koikoi));
        SetMode(Mode.Branch);
    }

    static void CountKoikoi(int player)
    {
        GetGameStates().koikoiCount[player]++;
        GetGameStates().koikoiTotalCount[player]++;
    }

    /// <summary>Who wins the round by the dealt hand, if it ended that way.</summary>
    static int? DealtYakuPlayer()
    {
        if (!think().IsTeYaku()) return null;
        int player = Math.Max(think().GetKuttukiPlayer(), -1);
        if (player < 0) player = think().GetTeshiPlayer();
        return player < 0 ? null : player;
    }
}

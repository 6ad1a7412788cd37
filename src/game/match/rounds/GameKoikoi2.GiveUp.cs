/*
 * Ends a match early, because the own player resigns or by a verdict given to EndByServer, and
 * shows the final result. An offline resignation goes straight to SetGiveUpCoroutine, while an
 * online one goes out through Exchange. A verdict waits in two fields until
 * ModeNetworkServerEndCoroutine turns its winner into the loser that SetGiveUpCoroutine expects.
 */
namespace Zuvanta.Match;

// Matches that end before their last round.
public sealed partial class GameKoikoi2
{
    NetworkGame.GameEndStatus serverGameEndStatus;

    /// <summary>Who has won by the server's verdict, −1 for nobody.</summary>
    int serverWinTeban = -1;

    /// <summary>The own player has resigned.</summary>
    Steps ModeGiveUpCoroutine()
    {
        IsGiveUp = true;
        if (GetGameStates().IsNetworkGame()) yield return Wait.For(Exchange.ResignCoroutine());
        else yield return Wait.For(SetGiveUpCoroutine(GlobalStates.GetPlayerTeban(), false));
    }

    /// <summary>Ends the match with the server's verdict.</summary>
    internal void EndByServer(NetworkGame.GameEndStatus status, int winTeban)
    {
        serverGameEndStatus = status;
        serverWinTeban = winTeban;
        IsGameEnd = true;
        SetMode(Mode.NetworkServerEnd);
    }

    /// <summary>
    /// Players are numbered 0 and 1, so 1 minus the winner is the loser: a win for 1 gives 0. A
    /// verdict without a winner has to stay −1, as the subtraction would make it 2.
    /// </summary>
    Steps ModeNetworkServerEndCoroutine() =>
        SetGiveUpCoroutine(serverWinTeban < 0 ? -1 : 1 - serverWinTeban, serverGameEndStatus == NetworkGame.GameEndStatus.Server_Timeout);

    /// <summary>Ends the match as given up by a player, −1 for neither.</summary>
    Steps SetGiveUpCoroutine(int giveUpTeban, bool isNetworkDisconnect)
    {
        // Set before the first wait, so that Branch follows the engine no further in the meantime.
        IsGameEnd = true;
        timerObj.Hide(true);
        logoThinking.Hide();
        GameStampSelect.GetInstance()?.Hide();
        yield return Wait.Seconds(Pause);
        SetPlayerActive(-1);
        yield return Wait.For(CloseRoundCoroutine());

        // With −1 this is false too, so the yaku missions below are sent as they are after a win.
        bool isOwn = giveUpTeban == GlobalStates.GetPlayerTeban();
        var states = GetGameStates();
        if (LeavesClosedCompetition()) yield break;
        if (states.IsNetworkGame()) yield return Wait.For(RequestResultCoroutine());
        else if (states.IsRaidBattleGame()) yield return Wait.For(ReportRaidCoroutine(NetworkGame.RaidBattleEndResultStatus.GiveUp, isWin: !isOwn));
        else if (states.IsStoryBattleGame()) GlobalStates.gameStoryState.SetVariableValue(GameStoryState.VARIABLE_KOIKOI_RESULT, isOwn ? -1 : 1);
        if (isLeaving) yield break;

        if (!isOwn) yield return Wait.For(SendYakuMissionsCoroutine());
        yield return Wait.For(BGM.AudioPlayCoroutine(this, ResultMusic, 0, 1, 1));
        yield return Wait.For(ShowCoroutine(PointView2.GetInstance(), (view, closed) => view.Show(true, giveUpTeban, isNetworkDisconnect, closed)));
        if (states.IsRaidBattleGame()) yield return Wait.For(RaidShowGameEndCoroutine(!isOwn, true));
        if (isLeaving) yield break;

        KoikoiFirstAnime.GetInstance()?.StateReset();
        SetCardLayer(false);
        ClearTable();
    }
}

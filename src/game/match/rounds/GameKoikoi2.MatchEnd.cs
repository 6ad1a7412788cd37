/*
 * Reports a match to the server, or to the story's variables, and then shows the final result.
 * MatchEndCoroutine serves matches that were played to the end; SetGiveUpCoroutine uses the same
 * two requests for those given up. Both requests go through AskServerCoroutine, which repeats them
 * until a valid reply is stored in networkResultData or raidBattleEndData. The player may leave
 * instead, so the callers check isLeaving before they show anything.
 */
namespace Zuvanta.Match;

// The end of the match: what is reported, and the final result.
public sealed partial class GameKoikoi2
{
    const string ResultMusic = "BGM/39970019";

    /// <summary>Requests in a row before the player is asked, and questions before there is a way out.</summary>
    const int MaxAttempts = 3, MaxRetries = 3;

    /// <summary>Result of the finished online game; none otherwise.</summary>
    public NetworkGame.ResutData? networkResultData { get; private set; }

    /// <summary>Result of the finished raid battle; none otherwise.</summary>
    public NetworkGame.RaidBattleEndData? raidBattleEndData { get; private set; }

    Steps MatchEndCoroutine()
    {
        int winner = PointView2.GetWinPlayerGameEnd();
        // 1 for a win, 0 for a draw, −1 for a loss: if the own player is 1, winner 0 gives −1.
        int outcome = winner < 0 ? 0 : winner == GlobalStates.GetPlayerTeban() ? 1 : -1;
        // A raid under competition rules is neither reported nor followed by the raid's own
        // ending, but the final result is still shown.
        bool isRaid = GetGameStates().IsRaidBattleGame() && !GetRuleSetting().IsCompetition;
        if (GetGameStates().IsNetworkGame()) yield return Wait.For(RequestResultCoroutine());
        else if (isRaid)
        {
            var status = outcome > 0 ? NetworkGame.RaidBattleEndResultStatus.Win
                : outcome < 0 ? NetworkGame.RaidBattleEndResultStatus.Lose : NetworkGame.RaidBattleEndResultStatus.Draw;
            yield return Wait.For(ReportRaidCoroutine(status, isWin: outcome > 0));
        }
        else if (GetGameStates().IsStoryBattleGame() && !GetRuleSetting().IsCompetition)
            GlobalStates.gameStoryState.SetVariableValue(GameStoryState.VARIABLE_KOIKOI_RESULT, outcome);
        if (isLeaving) yield break;

        yield return Wait.For(BGM.AudioPlayCoroutine(this, ResultMusic, 0, 1, 1));
        yield return Wait.For(ShowCoroutine(PointView2.GetInstance(), (view, closed) => view.Show(closed)));
        if (isRaid) yield return Wait.For(RaidShowGameEndCoroutine(outcome > 0, false));
    }

    /// <summary>Fetches what the online match has earned.</summary>
    Steps RequestResultCoroutine()
    {
        // Cleared first, as the validity test below only asks for a value and would accept the
        // result of an earlier match.
        networkResultData = null;
        yield return Wait.For(AskServerCoroutine(isAnswered => NetworkGame.ServerAPI_GetResultDataCoroutine(
            GlobalStates.networkDataRoomObj.room_id, GlobalStates.networkDataUserInfo.user_id, static () => { },
            reply =>
            {
                // A reply with an error leaves the data null but still counts as an answer: the
                // quick attempts stop, and the player is asked.
                networkResultData = reply is { err: 0 } ? reply : null;
                isAnswered();
            }), () => networkResultData != null));
    }

    /// <summary>Reports the damage done in a raid battle and fetches what it has earned.</summary>
    Steps ReportRaidCoroutine(NetworkGame.RaidBattleEndResultStatus status, bool isWin)
    {
        bool isGiveUp = status == NetworkGame.RaidBattleEndResultStatus.GiveUp;
        int own = GlobalStates.GetPlayerTeban(), score = GetScore(isGiveUp);
        var states = GetGameStates();
        states.raid_max_damage = RaidCalcDamagePoint(isWin, isGiveUp);
        raidBattleEndData = null;
        yield return Wait.For(AskServerCoroutine(isAnswered => NetworkGame.ServerAPI_PostRaidBattleEndCoroutine(
            Profile?.user_id ?? "", states.raid_event_id, score, states.raid_max_damage,
            Settings.raid_battle_pass, states.koikoiTotalCount[own], status, GetRoundScore(1 - own), GetRoundScore(own), score, static () => { },
            reply =>
            {
                // PeriodOver is kept as well, so that the request isn't repeated and the message
                // below can be shown.
                raidBattleEndData = reply is { err: 0 or NetworkDataSetting.PeriodOver } ? reply : null;
                isAnswered();
            }), () => raidBattleEndData != null));
        if (raidBattleEndData?.err == NetworkDataSetting.PeriodOver) NetworkErrorMsgBox(PeriodOverMessage, 0);
    }

    /// <summary>Repeats a request until it has brought something valid; after some time the player may leave instead.</summary>
    Steps AskServerCoroutine(Func<Action, Steps> request, Func<bool> isValid)
    {
        const string message = "サーバーに接続できませんでした";
        // Without any answer, a pass sends 3 requests with a second's pause after each. Passes 0
        // to 2 end in a box that only leads to another try; pass 3, after 12 requests, is the
        // first to offer the way out, and later passes offer it again.
        for (int retries = 0; ; retries++)
        {
            bool isAnswered = false;
            for (int attempt = 0; attempt < MaxAttempts && !isAnswered; attempt++)
            {
                yield return Wait.For(request(() => isAnswered = true));
                if (!isAnswered) yield return Wait.Seconds(1);
            }
            if (isValid()) yield break;
            if (retries < MaxRetries)
            {
                yield return Wait.For(NetworkErrorMsgBoxRetryCoroutine(message));
                continue;
            }
            int choice = 0;
            yield return Wait.For(NetworkErrorMsgBoxRetryCacelCoroutine(message, button => choice = button));
            // 0 means another try, also when the box closes without reporting a button.
            if (choice == 0) continue;
            SceneBack();
            yield break;
        }
    }
}

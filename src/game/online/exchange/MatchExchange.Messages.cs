/*
 * Turns the server's messages into steps of the match. The api name picks a handler, whose result
 * says whether the awaited thing has come; if so, Settle stops the pump and the clock. A relayed
 * action doesn't say what it answers, so OnPut goes by networkPutType, which Send or Await has set
 * before. Own actions were taken back after being tried out, so they too reach the engine only
 * here, through Make.
 */
using System.Text.Json;
using Put = Zuvanta.Match.GameKoikoi2.NETWORK_PUT_TYPE;

namespace Zuvanta.Online;

// What the server says during a match. Whatever ends the connection ends at the battle menu, which takes an unfinished match up again.
public sealed partial class MatchExchange
{
    const float ReconnectSeconds = 2;

    void NetworkRecieveEvent(NetworkRecieveEvents pump, string api, JsonElement json)
    {
        // False leaves the pump and the clock as they are, so the wait goes on; an unknown api
        // does the same.
        bool isSettled = api switch
        {
            "server_put" => OnPut(json),
            "response_send_put_ex" or "response_send_put" => OnSent(json),
            "response_resign" => OnResigned(json),
            "server_end_game" => OnEnd(json),
            "server_resign" => OnOtherLeft(isResignation: true),
            "server_user_disconnect" => OnOtherLeft(isResignation: false),
            "server_matching" => OnRematch(json),
            "server_rematching_cancel" => OnNoRematch(),
            "response_leave_room" => true,
            NetworkGame.API_SOCKET_EVENT_ERROR => Leave("再接続します...", ReconnectSeconds),
            "server_disconnect" => Leave("サーバーから切断されました"),
            "response_maintenance" => Leave("サーバーメンテナンス中です"),
            "server_other_login" => Leave("他端末でログインされました"),
            "server_start_core" => Leave("サーバーが再起動されました"),
            "server_timeout_init" => Leave("サーバーがタイムアウトしました"),
            "response_err" => Leave($"対戦が続行できません\n(Code={JsonRecord.FindNumber(json, "statusCode") ?? 0})"),
            _ => false,
        };
        if (isSettled) Settle();
    }

    void NetworkRecieveOtherEvent(NetworkRecieveOtherEvents pump, string api, JsonElement json)
    {
        // Stamps settle nothing, since they may come at any time. One whose uid gives a negative
        // seat is dropped.
        if (api != "server_room_data" || JsonRecord.Find(json, "room_data") is not { } data || JsonRecord.Find(data, "stamp") is not { } stamp) return;
        int teban = Room.GetTebanWithUID(JsonRecord.FindText(stamp, "uid"));
        if (teban >= 0 && JsonRecord.FindText(stamp, "stampID") is { Length: > 0 } id) Match.ShowStamp(teban, id, true);
    }

    /// <summary>Leaves the table: after some seconds, or, for 0, when the player has closed the message.</summary>
    bool Leave(string message, float seconds = 0)
    {
        // OnFrame calls this too and ignores the result, so the wait has to be settled here.
        // Settling again after a handler's true changes nothing.
        Settle();
        Match.SetMode(GameKoikoi2.Mode.None);
        Match.NetworkErrorMsgBox(message, seconds);
        return true;
    }

    bool OnPut(JsonElement json)
    {
        // Comes first, since the next Send takes now_teban from the room.
        RoomNews.ReadRoom(json, isUpdate: true);
        if (JsonRecord.Find(json, "put_data") is not { } data || !NetworkGame.ReadPutData(data, out var put)) return Reconnect(3);
        DebugLogger.LogFormat("sasite={0}, tesu={1}, game_end={2}, game_end_status={3}, winTeban={4}", put.sasite, put.tesu, put.game_end, put.game_end_status, put.winTeban);
        // A resignation ends the match whatever was awaited, so it is looked for before
        // networkPutType counts.
        if (put is { game_end: true, game_end_status: NetworkGame.GameEndStatus.GiveUp }) return End(put.game_end_status, put.winTeban);
        switch (networkPutType)
        {
            // Both sides start the engine from the relayed seed, even the one that drew it. A
            // larger number would lose its upper bits in the cast, 4294967296 becoming 0, so it
            // goes to default and reconnects.
            case Put.Seed when put.sasite <= uint.MaxValue:
                Think.Start(Think.RuleType.Koikoi, (uint)put.sasite);
                Match.SetDebugOutText();
                Match.SetMode(GameKoikoi2.Mode.OyaSelect);
                return true;
            // Make changes the engine as part of the guard, and is called only if the type fits.
            // When it refuses, the switch falls to default.
            case Put.ActionHandMove or Put.RecieveActionHandMove when Make(put):
                Match.PlayRelayedHand(put.sasite);
                return true;
            case Put.ActionPileMove or Put.RecieveActionPileMove when Make(put):
                Match.PlayRelayedPile(put.sasite);
                return true;
            case Put.RoundEnd or Put.RecieveRoundEnd when Make(put):
                Match.FollowRelayedDecision(networkRoundEndType, put.teban, put.sasite);
                return true;
            // Somebody else has played for this player, who must have been away.
            case Put.RecievePlayerTeban: return Reconnect(3);
            // After the own resignation the pump has to stay on for response_resign, so a put is
            // passed over.
            case Put.GiveUp or Put.None: return false;
            default:
                DebugLogger.LogError($"action not found: {networkPutType}={put.sasite}");
                // The code shows in the message what failed: 4 for a pile card, 3 for anything
                // else.
                return Reconnect(networkPutType is Put.ActionPileMove or Put.RecieveActionPileMove ? 4 : 3);
        }
    }

    /// <summary>Makes an action that is allowed now, by the player whose turn it is.</summary>
    static bool Make(NetworkGame.PutData put)
    {
        // Both checks come before MakeAction, so a refused action leaves the engine untouched.
        if (put.teban != Think.m_playerToMove || !Think.FindAction(put.sasite)) return false;
        Think.m_bw.MakeAction(put.sasite);
        return true;
    }

    bool Reconnect(int code) => Leave($"再接続します...\n(データ受信エラー{code})", ReconnectSeconds);

    /// <summary>
    /// The answer only confirms the sending; the action itself comes with server_put, so acceptance
    /// doesn't settle. A missing err counts as accepted.
    /// </summary>
    bool OnSent(JsonElement json)
    {
        const int accepted = 0, waitsLonger = 2, maintenanceComes = -3;
        if (Match.IsGameEnd || Match.IsGiveUp) return false;
        switch (JsonRecord.FindNumber(json, "err") ?? accepted)
        {
            case accepted or maintenanceComes: return false;
            case waitsLonger:
                // At 0 OnFrame no longer counts down, so the wait has no limit, while the pump
                // stays on.
                patience = 0;
                return false;
            default: return Leave("送信エラー");
        }
    }

    /// <summary>
    /// A missing err counts as -1 and so as a missing room. On 0 the other seat wins: if seat 0
    /// resigns, the winner is 1.
    /// </summary>
    bool OnResigned(JsonElement json) => (JsonRecord.FindNumber(json, "err") ?? -1) switch
    {
        0 => End(NetworkGame.GameEndStatus.GiveUp, 1 - Own),
        < 0 => Leave("ルームが存在しません"),
        _ => Leave("対戦が続行できません"),
    };

    bool OnEnd(JsonElement json)
    {
        // Has to be read before win_uid is looked up among the seats.
        RoomNews.ReadRoom(json, isUpdate: false);
        return End((NetworkGame.GameEndStatus)(JsonRecord.FindNumber(json, "game_end_status") ?? 0), Room.GetTebanWithUID(JsonRecord.FindText(json, "win_uid")));
    }

    bool End(NetworkGame.GameEndStatus status, int winTeban)
    {
        Match.EndByServer(status, winTeban);
        return true;
    }

    /// <summary>A friend's resignation ends the match; anybody else's seat is played on by the computer.</summary>
    bool OnOtherLeft(bool isResignation)
    {
        if (isResignation && GlobalStates.gameStates.gameMode == GameStates2.GameMode.NetworkFriends)
        {
            if (IsAwaitingOther) return End(NetworkGame.GameEndStatus.GiveUp, Own);
            // While an own action is under way the match isn't cut off here; only the flag is set.
            Match.IsNetworkFriendsEndGame = true;
            return false;
        }
        string uid = Room.GetUIDWithTeban(1 - Own);
        if (Room.GetUserDataWithUID(uid) is not { } other) return Leave("再接続します...", ReconnectSeconds);
        // A seat already played by the computer needs no second change. A disconnected one is
        // taken over only with auto_bot, a resigned one in either case.
        if (IsComputer(1 - Own) || !isResignation && !Room.auto_bot) return false;
        // Must precede the switch, because Decide asks IsComputer who plays the seat.
        if (isResignation) other.bot = true;
        else Room.SetDisconnect(uid);
        switch (networkPutType)
        {
            // The other's seed is no longer to be expected. If it was drawn here, its relay is
            // still awaited and default leaves that alone.
            case Put.Seed when !IsRollSeed:
                Match.SetMode(GameKoikoi2.Mode.Start);
                return true;
            case Put.RecieveRoundEnd:
                // Settles before Decide and returns false, since settling afterwards could stop
                // the pump and clock of the computer's newly sent decision.
                Settle();
                Decide(networkRoundEndType);
                return false;
            case Put.RecieveActionHandMove or Put.RecieveActionPileMove:
                Match.SetMode(GameKoikoi2.Mode.Branch);
                return true;
            default: return false;
        }
    }

    bool OnRematch(JsonElement json)
    {
        // PrepareGame takes the game mode and the computer levels from the room, so the new room
        // must be read first.
        RoomNews.ReadRoom(json, isUpdate: false);
        RoomNews.PrepareGame();
        Match.IsNetworkNotDisconnect = true;
        Match.ChangeScene("GameKoikoi");
        return true;
    }

    static bool OnNoRematch()
    {
        PointView2.GetInstance()?.OnNetworkRematchingCancel();
        MsgBox3.Note("対戦相手がフレンド\nバトルを終了しました。");
        return true;
    }
}

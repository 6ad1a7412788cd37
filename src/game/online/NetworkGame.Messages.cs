using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zuvanta.Online;

// What is said to the battle server. Each message names what it is about first and is signed last, and nobody hears of one that got lost.
public sealed partial class NetworkGame
{
    public const string CLIENT_ID = "zuvanta", PLATFORN_STR = "Android";
    public const int CLIENT_VERSION = 2;
    public const bool DEBUG_AUTH = true;

    /// <summary>Kinds of room: three rounds and six.</summary>
    public const string ROOMTYPE_NORMAL = "1", ROOMTYPE_6ROUNDS = "2";

    /// <summary>Seconds for a turn, and what the server waits beyond them.</summary>
    public const int MOTI_SEC = 120, DELAY_SEC = 15;

    /// <summary>Seconds for which a friend's room is kept open.</summary>
    public const int CREATEROOM_EXPIRE = 600;

    static NetworkDataRoomObj Room => GlobalStates.networkDataRoomObj;

    public static string GetRoomType(RuleSettingKoikoi.RoundMode mode) => mode == RuleSettingKoikoi.RoundMode.Month6 ? ROOMTYPE_6ROUNDS : ROOMTYPE_NORMAL;

    public void SendAlive()
    {
        sendAliveTimeCount = 0;
        Send("alive", []);
    }

    /// <summary>Says who is speaking.</summary>
    /// <param name="appUserKey">The present request token of the game server.</param>
    public void Init(string userID, string appUserKey) => SendSigned("init_authorize", new()
    {
        ["lang"] = "ja",
        ["client_id"] = CLIENT_ID,
        ["client_version"] = CLIENT_VERSION,
        ["platform"] = PLATFORN_STR,
        ["user_id"] = userID,
        ["app_user_key"] = appUserKey,
        ["option"] = new JsonObject { ["get_room_cnt"] = true },
        ["debug"] = DEBUG_AUTH,
    });

    /// <summary>Asks whether a kind of room is open.</summary>
    public void EntryRoomInfo(string roomType) => SendSigned("entry_room_info", new() { ["rooms_type"] = new JsonArray(roomType) });

    /// <summary>Looks for an opponent.</summary>
    public void Entry(string selectRating, bool useBot, string roomType, string eventID, BattleMode battleMode)
    {
        var message = new JsonObject { ["premium"] = false, ["use_com"] = useBot, ["room_type"] = roomType };
        if (eventID.Length > 0) message["event_id"] = eventID;
        message["battle_mode"] = (int)battleMode;
        message["select_rating"] = selectRating;
        message["rating"] = GlobalStates.networkDataUserInfo.rating.GetValueOrDefault(roomType)?.rating ?? 0;
        message["moti_sec"] = MOTI_SEC;
        SendSigned("entry_ex", message);
    }

    public void EntryCancel() => SendSigned("entry_ex_cancel", []);

    /// <summary>Opens a room for a friend; the server chooses a password where none is given.</summary>
    public void ReservedRoom(string password, string roomType)
    {
        var message = new JsonObject { ["room_type"] = roomType };
        if (password.Length > 0) message["password"] = password;
        message["expire"] = CREATEROOM_EXPIRE;
        message["moti_sec"] = MOTI_SEC;
        SendSigned("reserved_room", message);
    }

    public void JoinRoom(string password) => SendSigned("join_room", new() { ["password"] = password });

    public void RoomCancel() => SendSigned("reserved_room_cancel", []);

    /// <summary>Sends an action of a seat, or the seed of the match.</summary>
    /// <param name="extra">The table as this player sees it after the action.</param>
    public void SendPut(ulong sasite, int teban, int nextTeban, int remaining_time, bool game_end, GameEndStatus game_end_status, int winTeban, JsonObject? extra)
    {
        int seconds = Math.Min(Room.GetMotiSecLimitWithTeban(teban), remaining_time + DELAY_SEC);
        var data = new JsonObject
        {
            ["coord"] = new JsonArray(sasite.ToString()),
            ["now_uid"] = Room.GetUIDWithTeban(teban),
            ["next_uid"] = Room.GetUIDWithTeban(nextTeban),
            ["remaining_time"] = seconds,
            ["limit_time"] = seconds,
            ["game_end"] = game_end,
            ["game_end_status"] = (int)game_end_status,
        };
        if (game_end)
        {
            data["win_uid"] = winTeban < 0 ? "" : Room.GetUIDWithTeban(winTeban);
            data["result"] = new JsonObject();
        }
        if (extra != null) data["extra"] = extra;
        SendSigned("send_put_ex", new() { ["data"] = data });
    }

    /// <summary>Reads an action that the server relays; false if it can't be read.</summary>
    public static bool ReadPutData(JsonElement data, out PutData put)
    {
        var read = new PutData();
        put = read;
        return JsonRecord.TryRead(() =>
        {
            if (JsonRecord.Find(data, "coord") is { } words)
                foreach (var word in words.EnumerateArray()) read.sasite = ulong.Parse(word.GetString()!, NumberStyles.None, CultureInfo.InvariantCulture);
            read.tesu = JsonRecord.Find(data, "tesu")?.GetInt32() ?? read.tesu;
            if (JsonRecord.Find(data, "now_uid") is { } mover) read.teban = Room.GetTebanWithUID(JsonRecord.ReadText(mover));
            read.game_end = JsonRecord.Find(data, "game_end")?.GetBoolean() ?? false;
            if (!read.game_end) return;
            read.game_end_status = (GameEndStatus)(JsonRecord.Find(data, "game_end_status")?.GetInt32() ?? 0);
            if (JsonRecord.Find(data, "win_uid") is { } winner) read.winTeban = Room.GetTebanWithUID(JsonRecord.ReadText(winner));
        });
    }

    public void SendResign() => SendSigned("resign", []);

    /// <summary>Shows a stamp to everybody in the room, also to the own player.</summary>
    public void SendStamp(string uid, string stampID) =>
        Send("send_room_data", new() { ["room_data"] = new JsonObject { ["stamp"] = new JsonObject { ["uid"] = uid, ["stampID"] = stampID } } });

    /// <summary>Asks the friend for another match.</summary>
    public void Rematching() => SendSigned("rematching", new() { ["room_type"] = Room.room_type, ["moti_sec"] = MOTI_SEC });

    public void LeaveRoom() => SendSigned("leave_room", []);

    public void WatchRoom(int start, int max) => SendSigned("watch_room", new() { ["start"] = start, ["max"] = max });

    public void WatchJoinRoom(string roomID) => SendSigned("watch_join_room", new() { ["room_id"] = roomID });

    public void GetRankingData(int offset, int max, string roomType) =>
        SendSigned("get_ranking_data", new() { ["ranking_type"] = roomType, ["offset"] = offset, ["max"] = max });

    public void GetUserData(string userID) => SendSigned("get_user_data", new() { ["user_id"] = userID });

    public void HistoryUserRoomList(string userID) => SendSigned("history_user_room_list", new() { ["user_id"] = userID });

    public void HistoryUserRoom(string userID, string roomID) => SendSigned("history_user_room", new() { ["user_id"] = userID, ["room_id"] = roomID });

    void SendSigned(string api, JsonObject fields)
    {
        fields["token"] = csrf_token;
        Send(api, fields);
    }

    void Send(string api, JsonObject fields)
    {
        fields.Insert(0, "api", api);
        socket?.Emit(ServerData, fields.ToJsonString());
    }

    /// <summary>An action as the server relays it.</summary>
    public sealed class PutData
    {
        public ulong sasite;

        /// <summary>How many actions there were.</summary>
        public int tesu = -1;

        /// <summary>Who has moved; −1 for nobody in the room.</summary>
        public int teban;

        public bool game_end;
        public GameEndStatus game_end_status;

        /// <summary>−1 for nobody.</summary>
        public int winTeban = -1;
    }
}

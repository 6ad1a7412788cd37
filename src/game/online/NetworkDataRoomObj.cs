using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>The room of the present online game, as the battle server last told it.</summary>
public sealed partial class NetworkDataRoomObj
{
    const int CompetitionMode = 1;

    // The public fields are the keys of the server's object; what comes in another form has a property.
    public int version = 1;
    public string client_id = "";

    /// <summary>Empty when no game is under way.</summary>
    public string room_id = "";

    public string room_type = "";
    public string event_id = "";

    /// <summary>Rounds.</summary>
    public int game_count = RuleSettingKoikoi.GetRounds(RuleSettingKoikoi.RoundMode.Month3);

    public string owner_uid = "";
    public List<string> uid = [];
    public long create_time, last_access_time, start_time;
    public bool game_end;

    /// <summary>Whether the opponent is a computer player from the start.</summary>
    public bool bot;

    public int max_moti_sec = 60;

    /// <summary>Seconds for a turn by user: what the player has, and where the server draws the line.</summary>
    public Dictionary<string, int> moti_sec = [], moti_sec_limit = [];

    /// <summary>Starting points by turn index; fewer than two for the usual ones.</summary>
    public List<int> start_mon = [];

    public int battle_mode;

    /// <summary>Whether a computer player takes the seat of somebody who has left.</summary>
    public bool auto_bot;

    public Dictionary<string, UserData> user_data = [];
    public bool friend;
    public bool guest;
    public string bot_uid = "";
    public bool bot_change;
    public ClientParam client_param = new();
    public int game_end_status;
    public ClientResultParam client_result_param = new();
    public EngineRule engine_rule = new();

    /// <summary>Points of yaku that differ from the usual rules.</summary>
    public Dictionary<Yakus, int> rule { get; private set; } = [];

    public RuleExtra rule_extra { get; private set; } = new();

    /// <summary>Users who have lost the connection.</summary>
    public List<string> disconnect { get; private set; } = [];

    /// <param name="isUpdate">Keeps the rules, the players and the computer's settings, which later messages may leave out.</param>
    public void Clear(bool isUpdate = false)
    {
        var (players, engine) = (user_data, engine_rule);
        JsonRecord.Copy(new NetworkDataRoomObj(), this);
        disconnect = [];
        if (isUpdate)
        {
            (user_data, engine_rule) = (players, engine);
            return;
        }
        rule = [];
        rule_extra = new();
    }

    /// <summary>Takes over what the server tells. Of a damaged object it is what stands before the damage.</summary>
    /// <inheritdoc cref="Clear"/>
    public void ReadJson(JsonElement room, bool isUpdate)
    {
        Clear(isUpdate);
        JsonRecord.TryRead(() => JsonRecord.Fill(this, room, next =>
        {
            // What comes in another form has its turn where the server tells it.
            if (next == nameof(start_mon) && JsonRecord.Find(room, "rule") is { } told) ReadRule(told);
            if (next == nameof(client_param) && JsonRecord.Find(room, "disconnect") is { } users)
                disconnect = [.. users.EnumerateObject().Where(static user => user.Value.ValueKind == JsonValueKind.True).Select(static user => user.Name)];
        }));
    }

    public bool IsCompetition() => battle_mode == CompetitionMode;

    /// <summary>The turn index of a user; −1 if not in the room.</summary>
    public int GetTebanWithUID(string uid) => client_param.teban_uid.IndexOf(uid);

    public string GetUIDWithTeban(int teban) => client_param.teban_uid[teban];

    /// <summary>Who moves after a user; the first player after somebody who isn't seated, and nobody in an empty room.</summary>
    public string GetNextUID(string uid)
    {
        var seats = client_param.teban_uid;
        return seats.Count == 0 ? "" : seats[(GetTebanWithUID(uid) + 1) % seats.Count];
    }

    public UserData? GetUserDataWithUID(string uid) => user_data.GetValueOrDefault(uid);

    public UserData? GetUserDataWithTeban(int teban) => GetUserDataWithUID(FindUID(teban));

    public int GetMotiSecWithUID(string uid) => moti_sec.GetValueOrDefault(uid);

    public int GetMotiSecWithTeban(int teban) => GetMotiSecWithUID(FindUID(teban));

    public int GetMotiSecLimitWithUID(string uid) => moti_sec_limit.GetValueOrDefault(uid);

    public int GetMotiSecLimitWithTeban(int teban) => GetMotiSecLimitWithUID(FindUID(teban));

    public int GetComLevelWithTeban(int teban) => GetUserDataWithTeban(teban)?.com_level ?? 0;

    /// <summary>−1 when nobody has won.</summary>
    public int GetWinTeban() => GetTebanWithUID(client_result_param.win_uid);

    public bool GetDisconnectWithUID(string uid) => disconnect.Contains(uid);

    public bool GetDisconnectWithTeban(int teban) => GetDisconnectWithUID(FindUID(teban));

    public void SetDisconnect(string uid)
    {
        if (!disconnect.Contains(uid)) disconnect.Add(uid);
    }

    /// <summary>Whether a computer player has taken the seat of somebody who left.</summary>
    public bool IsBotWithUID(string uid) => auto_bot && GetDisconnectWithUID(uid);

    public bool IsBotWithTeban(int teban) => IsBotWithUID(FindUID(teban));

    /// <summary>Empty for an empty seat.</summary>
    string FindUID(int teban) => client_param.teban_uid.ElementAtOrDefault(teban) ?? "";

    /// <summary>Competitions have a task in place of points.</summary>
    void ReadRule(JsonElement told)
    {
        if (told.TryGetProperty("rule_type", out _))
        {
            rule_extra = JsonRecord.Read<RuleExtra>(told);
            if (JsonRecord.Find(told, "rule_yaku") is { } yaku) rule_extra.rule_yaku = NetworkDataSetting.GetYakuWithString(JsonRecord.ReadText(yaku));
            return;
        }
        rule = [];
        foreach (var yaku in told.EnumerateObject()) rule[NetworkDataSetting.GetYakuWithString(yaku.Name)] = yaku.Value.GetInt32();
    }

    /// <summary>The task of a competition.</summary>
    public sealed class RuleExtra
    {
        public int rule_type, rule_num;

        public Yakus rule_yaku { get; set; } = Yakus.Unknown;
    }

    /// <summary>Where the game in the room stands.</summary>
    public sealed class ClientParam
    {
        /// <summary>How many moves there were.</summary>
        public int tesu;

        public Dictionary<string, int> teban = [];

        /// <summary>The seed, then every move.</summary>
        public List<ulong> kifu = [];

        /// <summary>User to move.</summary>
        public string now_teban = "";

        /// <summary>Users by turn index.</summary>
        public List<string> teban_uid = [];

        /// <summary>The table as the last mover saw it.</summary>
        public NetworkPutExtraData extra = new();
    }
}

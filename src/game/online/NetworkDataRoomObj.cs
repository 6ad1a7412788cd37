namespace Zuvanta.Online;

/// <summary>The room of the present online game.</summary>
public sealed class NetworkDataRoomObj
{
    const int CompetitionMode = 1;

    readonly List<string> disconnected = [];

    public string room_id = "";
    public string room_type = "";
    public int game_count;
    public Dictionary<Yakus, int> rule = [];

    /// <summary>Starting points, the dealer's first.</summary>
    public List<int> start_mon = [];

    public int battle_mode;
    public bool friend;

    /// <summary>Whether the opponent is a computer player from the start.</summary>
    public bool bot;

    /// <summary>Whether a computer player takes the seat of somebody who has left.</summary>
    public bool auto_bot;

    public bool bot_change;
    public long start_time;
    public Dictionary<string, UserData> user_data = [];
    public ClientParam client_param = new();

    public void Clear()
    {
        room_id = "";
        room_type = "";
        game_count = 0;
        rule = [];
        start_mon = [];
        battle_mode = 0;
        friend = bot = auto_bot = bot_change = false;
        start_time = 0;
        user_data = [];
        client_param = new();
        disconnected.Clear();
    }

    public bool IsCompetition() => battle_mode == CompetitionMode;

    /// <summary>The turn index of a user; −1 if not in the room.</summary>
    public int GetTebanWithUID(string uid) => client_param.teban_uid.IndexOf(uid);

    public string GetUIDWithTeban(int teban) => client_param.teban_uid[teban];

    public UserData? GetUserDataWithTeban(int teban) =>
        teban >= 0 && teban < client_param.teban_uid.Count ? user_data.GetValueOrDefault(GetUIDWithTeban(teban)) : null;

    public bool GetDisconnectWithUID(string uid) => disconnected.Contains(uid);

    public void SetDisconnect(string uid)
    {
        if (!disconnected.Contains(uid)) disconnected.Add(uid);
    }

    public bool IsBotWithTeban(int teban) => auto_bot && GetDisconnectWithUID(GetUIDWithTeban(teban));

    public int GetComLevelWithTeban(int teban) => GetUserDataWithTeban(teban)?.com_level ?? 0;

    /// <summary>Somebody in the room.</summary>
    public sealed class UserData
    {
        public string name = "";
        public bool bot;
        public int com_level;
        public bool guest;
    }

    /// <summary>Where the game in the room stands.</summary>
    public sealed class ClientParam
    {
        /// <summary>User to move.</summary>
        public string now_teban = "";

        /// <summary>The seed, then every move.</summary>
        public List<ulong> kifu = [];

        public List<string> teban_uid = [];

        public Extra extra = new();
    }

    /// <summary>What the first message of a game tells beside the deal.</summary>
    public sealed class Extra
    {
        /// <summary>The cards by which the dealer was chosen, by turn index.</summary>
        public List<int> oyaSelect = [];
    }
}

using System.Text.Json;
using System.Text.Json.Serialization;
using Zuvanta.Online;

namespace Zuvanta.Server.Battle;

/// <summary>A room as games are told of it. The names are the keys of the messages.</summary>
sealed class RoomRecord
{
    public int version = 1;
    public string client_id = "zuvanta", room_id = "", room_type = "", event_id = "";

    /// <summary>Rounds.</summary>
    public int game_count;

    public string owner_uid = "";
    public string[] uid = [];

    /// <summary>In milliseconds.</summary>
    public long create_time, last_access_time, start_time;

    public bool game_end;

    /// <summary>Whether a computer player sits there from the start, and who.</summary>
    public bool bot;

    public string bot_uid = "";
    public bool bot_change;

    /// <summary>Seconds for a move: what players may take, and when the server stops waiting.</summary>
    public int max_moti_sec;

    public Dictionary<string, int> moti_sec = [], moti_sec_limit = [];
    public int[] start_mon = [];
    public int battle_mode;

    /// <summary>Whether whoever stays plays on for somebody who has gone.</summary>
    public bool auto_bot;

    public bool friend, guest;

    /// <summary>Who has lost the connection.</summary>
    public Dictionary<string, bool> disconnect = [];

    public Game client_param = new();
    public int game_end_status;
    public NetworkDataRoomObj.ClientResultParam client_result_param = new();

    // Games keep these from the start of the match, so that most messages leave them out.
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public Task? rule;

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public Dictionary<string, NetworkDataRoomObj.UserData>? user_data = [];

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public NetworkDataRoomObj.EngineRule? engine_rule = new();

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public Dictionary<string, NetworkDataSetting.Settings>? setting = [];

    /// <summary>The same without what games know since the match has begun.</summary>
    /// <param name="hasPlayers">Tells of the players anew, because one of them has changed.</param>
    public RoomRecord ToUpdate(bool hasPlayers)
    {
        var update = (RoomRecord)MemberwiseClone();
        (update.rule, update.engine_rule, update.setting) = (null, null, null);
        if (!hasPlayers) update.user_data = null;
        return update;
    }

    /// <summary>What makes a win count double.</summary>
    public sealed class Task
    {
        /// <summary>The kind; 1 is to make a yaku.</summary>
        public int rule_type;

        /// <summary>The yaku as players' settings name it, and how often.</summary>
        public string rule_yaku = "";

        public int rule_num;
    }

    /// <summary>How far the match has come.</summary>
    public sealed class Game
    {
        /// <summary>Number of moves.</summary>
        public int tesu;

        /// <summary>The deal and all moves, as texts: they are longer than the numbers of JSON.</summary>
        public List<string> kifu = [];

        public string now_teban = "";

        /// <summary>Who sits where.</summary>
        public Dictionary<string, int> teban = [];

        public string[] teban_uid = [];

        /// <summary>The table as the last mover saw it. It goes to the other side as it came.</summary>
        public JsonElement? extra;
    }
}

namespace Zuvanta.Online;

// The plain parts of a room on the battle server. The names are the keys of its messages.
public partial class NetworkDataRoomObj
{
    /// <summary>Somebody in the room.</summary>
    public sealed class UserData
    {
        public bool guest;
        public string name = "";

        /// <summary>By kind of room.</summary>
        public Dictionary<string, NetworkDataUserInfo.Rating> rating = [];

        public bool bot;
        public int com_level;
    }

    public sealed class ClientResultParam
    {
        public string win_uid = "";
        public List<Seat> user_data = [];

        public sealed class Seat
        {
            public string name = "";
            public int teban;
        }
    }

    /// <summary>How strong computer players are and which deals are fair; each value stands under "value0" and so on.</summary>
    public sealed class EngineRule
    {
        public Dictionary<string, float> engine_rule_playouts = [], engine_rule_win = [], engine_rule_lose = [], engine_rule_rank1 = [],
            engine_rule_normal = [], sheed_check_max = [], com_bias = [];

        /// <summary>By user.</summary>
        public Dictionary<string, Streaks> battle_record = [];
    }

    /// <summary>Matches lost and won in a row.</summary>
    public sealed class Streaks
    {
        public int renzoku_lose_cnt, renzoku_win_cnt;
    }
}

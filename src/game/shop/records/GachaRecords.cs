namespace Zuvanta.Api;

// Draws at the shrine. The names are the keys of the server's replies.
public partial class OutGameAPIDataManager
{
    /// <summary>What the shrine offers to a player now.</summary>
    public sealed class GachaInfoGroupFormat
    {
        public int err;
        public GachaInfoJSONFormat[] gacha_info = [];
        public GachaUsrData gacha_usr_data = new();

        /// <summary>Draws that cost nothing.</summary>
        public int free_gacha_cnt;

        public MaintenanceInfo? mente_info;
        public string csrf_token = "";

        /// <summary>What a draw may give this player now, in a few words.</summary>
        public GachaChance[] chances = [];

        /// <summary>The gauge that fills with the draws of a player.</summary>
        public sealed class GachaUsrData
        {
            public int reword_cnt;

            /// <summary>Draws until the gauge is full once more.</summary>
            public int reward_cnt;

            /// <summary>From 0 to 1, where it is full.</summary>
            public float gauge_value;

            /// <summary>1 when only outfits of three stars are left to be won.</summary>
            public int gauge_lv;

            /// <summary>When a full gauge is drawn for the player.</summary>
            public DateTime? gauge_limit_at;

            /// <summary>How often it is full.</summary>
            public int guage_save_cnt;
        }
    }

    /// <summary>How likely one kind of thing is.</summary>
    public sealed class GachaChance
    {
        public string name = "";

        /// <summary>Address of its picture.</summary>
        public string icon = "";

        public float percent;
    }

    public sealed class PostGachaExecuteResponse
    {
        /// <summary>The offer isn't open now.</summary>
        public const int PeriodOver = 5;

        public int err;
        public bool duplicate;
        public PostGachaSimulationResponse.Result[] result = [];
        public UserData user_data = new();
        public long proc_time;
        public MaintenanceInfo? mente_info;
        public string csrf_token = "";

        /// <summary>What the draw has changed of the player.</summary>
        public sealed class UserData
        {
            public int remain_paid_gem, remain_free_gem, remain_coin, reword_cnt;
            public float gauge_value;
            public JSONVariationData[] last_variation = [];
            public JSONCharacterLevelData[] last_chara_lv = [];
            public Dictionary<string, JSONEffects> last_effects = [];
            public JSONItem[] last_item = [];
            public int player_level;

            /// <summary>Below 0 if it hasn't changed.</summary>
            public int mission_item_cnt;
        }
    }

    /// <summary>What a draw would give, for trying the shrine out.</summary>
    public sealed partial class PostGachaSimulationResponse
    {
        public int err;
        public bool duplicate;
        public Result[] result = [];
        public long proc_time;
    }
}

namespace Zuvanta.Online;

// What finished matches bring, and what can be bought after them. The names are the keys of the server's replies.
public partial class NetworkGame
{
    /// <summary>What an online match earned.</summary>
    public sealed partial class ResutData
    {
        /// <summary>0 if the rest is valid.</summary>
        public int err;

        public int battle_rank;
        public int battle_score = -1;
        public List<BonusItem> bonus_item = [];
        public List<int> online_bonus = [];

        /// <summary>Coins.</summary>
        public int zeni;

        public int free_gem;
        public int event_point_A, event_point_B;
        public int last_mon;
        public BonusScoreInfo? bonus_score_info;
        public int renzoku_win_cnt, renzoku_lose_cnt;
        public GuardInfo? guard_info;
        public int battle_dan;
        public List<BonusItem> dan_up_bonus_item = [];
        public ReturnInfo? return_info;

        /// <summary>An item that the player gets.</summary>
        public sealed partial class BonusItem
        {
            public string item_id = "", item_name = "", item_type = "";
            public int quantity;
            public string description = "";
            public bool is_new;
            public int param;
            public string confirm_item = "";
            public bool is_bonus;
            public Extra? extra;
        }

        /// <summary>The character, outfit or effect that comes with an item.</summary>
        public sealed class Extra
        {
            public string category = "", some_id = "", some_name = "", some_description = "";
        }

        /// <summary>What multiplied the points.</summary>
        public sealed class BonusScoreInfo
        {
            public float win_value, koikoi_value, variation_value, support_value;
        }

        /// <summary>The price at which a lost match costs no rank score.</summary>
        public sealed class GuardInfo
        {
            public int free_cnt, cost_type, cost_value;
            public string cost_ticket = "";
        }

        /// <summary>The price of going on in a competition.</summary>
        public sealed class ReturnInfo
        {
            public int cost_type, cost_value;
            public string cost_ticket = "";
        }
    }

    public sealed class RaidBattleEndPostFormat
    {
        public string event_id = "";
        public int base_damage, max_damage;
        public string battle_pass = "";
        public int koikoi_cnt;

        /// <summary>0 won, 1 drawn, 2 lost, 3 resigned.</summary>
        public int result_status;

        public List<int> cpu_mon = [], player_mon = [];
        public int last_mon;
    }

    /// <summary>What a raid battle earned.</summary>
    public sealed class RaidBattleEndData
    {
        /// <summary>0 if the rest is valid, 3 when the event is over.</summary>
        public int err;

        public int count, total_count;
        public List<HitPoints> count_info = [];
        public List<ResutData.BonusItem> bonus_item = [];

        /// <summary>Coins.</summary>
        public int zeni;

        public sealed class HitPoints
        {
            public int remain_hp, max_hp;
        }
    }

    public sealed class BonusUpResultData
    {
        public int err;
        public List<ResutData.BonusItem> bonus_up_items = [];
    }

    public sealed class ScoreGuardResultData
    {
        public int err;
    }

    public sealed class ReturnDojoResultData
    {
        public int err;
    }
}

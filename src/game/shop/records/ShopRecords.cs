namespace Zuvanta.Api;

// What the stalls sell.
public partial class OutGameAPIDataManager
{
    public sealed class ShopItemsListResult
    {
        public int err;
        public long start_game_time;

        /// <summary>By the key of the stall: "0" gems, "1" presents, "2" for a time, "3" festivals, "4" supporters, "5" congratulations, "6" card art.</summary>
        public Dictionary<string, ShopItemJSONFormat[]> shop_item = [];

        public int now_event_type;

        /// <summary>Whoever buys something for money has to tell the month of birth first.</summary>
        public bool disp_iap_birth_dialog;

        public JSONSupport? support;
        public int free_gacha_cnt;

        /// <summary>Stalls that are closed, by their key.</summary>
        public Dictionary<string, MaintenanceInfo> mente_info = [];

        /// <summary>The series of the card art that is sold; their numbers are the third to the fifth digit of its ids.</summary>
        public FudaGroup[] fuda_group = [];

        /// <summary>What the player has spent this month, and the most that may be; 0 for no limit.</summary>
        public int now_price_count, max_price_count;

        public string csrf_token = "";
    }

    /// <summary>One line of a stall. Games send it back as it came, and the server finds it again by the stall and the number.</summary>
    public sealed class ShopItemJSONFormat
    {
        public string shop_id = "";
        public bool enable;

        /// <summary>For what is bought for a girl: by girl, whether that can be.</summary>
        public Dictionary<string, bool>? enable_char;

        public GameItem? game_item;

        /// <summary>Only what a store sells has it.</summary>
        public ShopIAPResultJSONFormat? iap_item;

        public int id;

        /// <summary>None to call it what the item is called.</summary>
        public string? display_name;

        /// <summary>The girl whom the player has chosen for it.</summary>
        public string? char_id;

        public string? imgUrl;

        public sealed class GameItem
        {
            /// <summary>Only what can be bought a certain number of times has one, and only one of it can be bought at a time.</summary>
            public string? unique_id;

            /// <summary>How many times it can still be bought.</summary>
            public int unique_cnt;

            /// <summary>A kind of price.</summary>
            public int cost_type;

            /// <summary>The item that has to be given, where it is one.</summary>
            public string ticket = "";

            public int price;
            public ItemDataJSONFormat item_data = new();

            /// <summary>What is in it if it is a set.</summary>
            public ItemDataJSONFormat[]? set_item_data;

            /// <summary>Milliseconds since 1970; 0 for no limit.</summary>
            public long start_date, end_date;
        }
    }

    /// <summary>What a store sells. Its price is told by the store itself.</summary>
    public sealed class ShopIAPResultJSONFormat
    {
        public const int Subscription = 1;

        public string iapid = "";
        public string ios_key = "", android_key = "", dmm_key = "";
        public int type;

        /// <summary>1 if it can be bought once only.</summary>
        public int limit;

        public int daylimit;
        public string price = "";
        public int paid, free;

        /// <summary>The girl whom it supports.</summary>
        public string? char_id;

        public ItemDataJSONFormat? item_data;
    }

    public sealed class ShopBuyItemResponseFormat
    {
        public const int BoxFull = 2, LimitReached = 3, Maintenance = 100;

        public int err;
        public ItemDataJSONFormat? item;
        public int remain_paid_gem, remain_free_gem, remain_coin;

        /// <summary>Below 0 if a store's purchase hasn't been credited.</summary>
        public int iap_response;

        public long iap_expire_time;
        public JSONSupport? support;
        public int free_gacha_cnt;
        public Dictionary<string, JSONEffects>? last_effects;
        public JSONItem[]? last_item;
        public MaintenanceInfo? mente_info;
        public string csrf_token = "";
    }

    /// <summary>A congratulation that comes by itself.</summary>
    public sealed class ShopOfferJSONFormat
    {
        /// <summary>All of them mean that there is nothing to show.</summary>
        public const int Unknown = -1, NotReached = 2, AlreadyShown = 3;

        public int err;
        public ShopItemJSONFormat? shop_item;
        public string csrf_token = "";
    }
}

namespace Zuvanta.Api;

// Everything that the server knows about the signed-in player.
public partial class OutGameAPIDataManager
{
    /// <summary>The answer to a sign-in.</summary>
    public sealed class AuthorizedUserDataJSONFormat
    {
        public string user_id = "";
        public UserDataJSONFormatChild user_data = new();

        /// <summary>Address of the film that explains the rules.</summary>
        public string movie_url = "";

        /// <summary>Address of the battle server.</summary>
        public string online_svr_url = "";

        public string csrf_token = "";
        public long authorize_time;
        public long server_time;
    }

    public sealed class UserDataJSONFormat
    {
        public UserDataJSONFormatChild user_data = new();
        public string csrf_token = "";
    }

    /// <summary>What changes with the main character.</summary>
    public sealed class UserDataCharChangeJSONFormat
    {
        public UserDataJSONFormatChild.JSONProfile profile = new();
        public JSONEffects effects = new();
    }

    /// <summary>What the player is, owns and has set.</summary>
    public sealed class UserDataJSONFormatChild
    {
        public JSONProfile profile = new();
        public JSONSaveData savedata = new();
        public JSONVariationData[] variation = [];
        public JSONCharacterLevelData[] chara_lv = [];
        public List<JSONItem> item = [];

        /// <summary>The main character's.</summary>
        public JSONEffects effects = new();

        public Dictionary<string, bool> use_random_effect = [];
        public JSONBoxItem[] box_item = [];
        public JSONBattleRecord battle_record = new();
        public string voice_id = "";

        /// <summary>Entry i is the experience at which level i + 2 begins.</summary>
        public int[] exp_tbl = [];

        public JSONLoginBonusInfo[] login_bonus_info = [];
        public ItemDataJSONFormat[] login_bonus = [];
        public JSONMission mission = new();

        /// <summary>Whether an online game is unfinished.</summary>
        public bool? resume_online;

        public int[] online_bonus = [];
        public JSONSupport support = [];
        public JSONRankScoreKeyTbl rank_score_key_tbl = [];
        public string home_bg_id = "";

        /// <summary>None from a server that leaves the ground of the house to the game.</summary>
        public HomeBGItem[]? home_bg_tbl;

        public HomeVoiceItem[] home_voice_tbl = [];
        public int box_item_cnt, mission_item_cnt, free_gacha_cnt, auto_exec_gacha_cnt;
        public PostGachaSimulationResponse.Result[] auto_exec_gacha_data = [];

        /// <summary>What the player has drawn while the reply to it may have been lost.</summary>
        public PostGachaSimulationResponse.Result[] lost_gacha_data = [];

        public int menu_disp_cnt;
        public Birthday birth = new() { month = Birthday.Unknown };
        public string title_name = "";

        /// <summary>By character.</summary>
        public Dictionary<string, JSONEffects> last_effects = [];

        public int home_story_cnt;
        public Dictionary<string, int> char_story_cnt = [];
        public int login_days;
        public string[] appeal = [];
        public ShopOfferTerms[] shop_offer_terms = [];
        public DateTime? sale_date_time;
        public FudaeDeck fuda_deck = new();

        /// <summary>Who the player is to others.</summary>
        public sealed class JSONProfile
        {
            public string user_id = "";
            public string player_name = "";
            public int player_level, player_score;

            /// <summary>The rank counts from 1, the class within it from 0.</summary>
            public int battle_rank, battle_class;

            public int battle_score, elo_rating;

            /// <summary>Id of the outfit in which the main character appears.</summary>
            public string main_character = "";

            public int max_battle_rank;
        }
    }

    /// <summary>Money and stamps.</summary>
    public sealed class JSONSaveData
    {
        public int coin, paid_gem, free_gem, total_paid_gem, total_free_gem, event_coin;
        public string stamp1 = "", stamp2 = "", stamp3 = "", stamp4 = "", stamp5 = "";

        /// <summary>All stamps that the player owns.</summary>
        public string[] stamps = [];
    }

    public sealed class JSONVariationData
    {
        public string variation_id = "";
        public string variation_name = "";
        public string present1 = "", present2 = "", present3 = "", present4 = "", present5 = "";
    }

    /// <summary>How close a character is to the player.</summary>
    public class CharPresentLv
    {
        public string char_id = "";
        public int level, exp, cap_level;
    }

    public sealed class JSONCharacterLevelData : CharPresentLv;

    public sealed class JSONItem : ItemDataJSONFormat;

    /// <summary>A present that waits to be taken.</summary>
    public sealed class JSONBoxItem
    {
        public string unique_id = "";

        /// <summary>0 for no limit.</summary>
        public long expire_time;

        public string description2 = "";
        public ItemDataJSONFormat item_data = new();
        public DateTime? recive_at;
    }

    public sealed class JSONBattleRecord
    {
        public int win_cnt, lose_cnt, draw_cnt;
    }

    /// <summary>A sheet of login bonuses on which a new day was stamped.</summary>
    public sealed class JSONLoginBonusInfo
    {
        public string bonus_id = "";
        public ItemDataJSONFormat[] bonus_item = [];

        /// <summary>Today's place in <see cref="bonus_item"/>.</summary>
        public int step;

        public string text = "";

        /// <summary>0 for the regular sheet.</summary>
        public int type;

        public long end_time;
    }

    /// <summary>Support by character.</summary>
    public sealed class JSONSupport : Dictionary<string, JSONSupportItem>;

    public sealed class JSONSupportItem
    {
        public bool flag;
        public long expire_time;
        public string store_name = "";

        /// <summary>From 1.</summary>
        public int grade;
    }

    /// <summary>Bounds of the rank score; the keys are the rank in two digits and the class.</summary>
    public sealed class JSONRankScoreKeyTbl : Dictionary<string, JSONRankScoreKeyTblItem>;

    public sealed class JSONRankScoreKeyTblItem
    {
        public int down, up;
    }

    /// <summary>What is offered when the player has reached something.</summary>
    public sealed class ShopOfferTerms
    {
        /// <summary>0 a battle rank, 1 a row of wins, 2 a character's level.</summary>
        public int conditions;

        public int conditions_id, value;
    }

    /// <summary>The chosen deck: one entry for each card, then the back.</summary>
    public sealed class FudaeDeck
    {
        /// <summary>From 1.</summary>
        public int deck_no;

        public FudaeData[] select_id = [];
    }

    public sealed class FudaeData
    {
        public int fuda_id, level;
    }

    public sealed class Birthday
    {
        public const int Unknown = -1;

        public int month, day;
    }
}

using Zuvanta.Engine;

namespace Zuvanta.Online;

// How the players of a match appear, as the server tells it. The names are the keys of its replies.
public partial class NetworkDataSetting
{
    /// <summary>Value of "err" when the event's time is over.</summary>
    public const int PeriodOver = 3;

    /// <summary>The occasions on which a girl speaks, in the order of the game's voice types.</summary>
    public static readonly string[] VoiceTypeKeys =
        ["match", "shoubu", "koikoi", "oya", "fuda", "kiken", "result_win", "last_result_win", "last_result_lose"];

    /// <summary>By number of the yaku; empty for those that aren't staged.</summary>
    public static readonly string[] YakuVoiceKeys =
    [
        "goko", "siko", "amesiko", "sanko", "", "", "hanami", "tukimi", "nomi", "inosika", "", "red", "blue", "", "", "book", "",
        "", "", "", "", "", "", "", "", "", "", "", "", "tane", "tan", "kasu", "tesi", "kuttuki",
    ];

    /// <summary>The yaku that a key stands for.</summary>
    public static Yakus GetYakuWithString(string key) => key.Length > 0 ? (Yakus)Array.IndexOf(YakuVoiceKeys, key) : Yakus.Unknown;

    /// <summary>One player's appearance.</summary>
    public sealed class Settings
    {
        public string main_character = "";

        /// <summary>The outfit in which the other side sees this player; empty for the same.</summary>
        public string original_main_character = "";

        public string title = "";

        /// <summary>Ids of voice files by occasion or yaku, one for each round.</summary>
        public Dictionary<string, List<string>> voice = [];

        /// <summary>How each yaku is staged.</summary>
        public Dictionary<string, Effect> effect = [];

        public string bgm = "";
        public string bg = "";

        /// <summary>The screen to which the player returns after the match: "event", "dojo" or, for anything else, the battle tab.</summary>
        public string back = "";

        public string user_event_id = "";
        public List<int> fuda_lv = [];

        /// <summary>Addresses of the 48 faces by card number, then of the back.</summary>
        public List<string> fuda = [];

        /// <summary>Grades of the supporter's badges by the girl's id.</summary>
        public Dictionary<string, int> badge_info = [];

        public List<string> stamp = [];
    }

    /// <summary>The staging of a yaku: movements of the girl and effects behind her, one for each round.</summary>
    public sealed class Effect
    {
        public List<string> move = [];
        public List<string> addon = [];
    }

    /// <summary>The terms of a story battle. They stand among the players, under the key "setting".</summary>
    public sealed class StoryBattle
    {
        public int com_level;
        public int rounds = 3;

        /// <summary>How the deal is chosen: −1 freely, 0 as for training, 1 as among friends, 2 in the player's favour.</summary>
        public int seed_mode;
    }

    public sealed class RaidBattleStartPostFormat
    {
        public string event_id = "", request_id = "";
    }

    /// <summary>The players and the terms of a raid battle.</summary>
    public sealed class RaidBattleStartResponse
    {
        /// <summary>0 if the rest is valid, 3 when the event is over.</summary>
        public int err;

        public Settings? user_setting, com_setting;
        public int com_level;
        public float damega_value = 1, support_damage_value;

        /// <summary>Comes back with the result.</summary>
        public string battle_pass = "";

        public int remain_hp, max_hp;
        public float win_bonus_value = 1, koikoi_bonus_value = 1, variation_bonus_value = 1;
        public int add_koikoi_cnt_bonus, add_last_bonus;
        public string csrf_token = "";
    }
}

namespace Zuvanta.Online;

/// <summary>How each player of the present game appears: figure, voice, effects, stage, card art and stamps.</summary>
public sealed partial class NetworkDataSetting
{
    /// <summary>Value of <see cref="err"/> when the event's time is over.</summary>
    public const int PeriodOver = 3;

    public bool IsRead { get; set; }

    public int err;
    public int story_com_level;
    public int story_rounds;
    public GameStates2.StorySeedMode story_seed_mode = GameStates2.StorySeedMode.None;
    public int raid_com_level;
    public string raid_battle_pass = "";
    public float raid_damega_value, raid_support_damage_value, raid_win_bonus_value, raid_koikoi_bonus_value, raid_variation_bonus_value;
    public int raid_add_koikoi_cnt_bonus, raid_add_last_bonus;

    /// <summary>By user id; the computer is "com".</summary>
    public Dictionary<string, Settings> setting = [];

    public void Clear()
    {
        IsRead = false;
        err = 0;
        story_com_level = story_rounds = raid_com_level = 0;
        story_seed_mode = GameStates2.StorySeedMode.None;
        raid_battle_pass = "";
        setting = [];
    }

    public Settings? GetSettingsWithUID(string uid) => setting.GetValueOrDefault(uid);

    public string GetBGMFileNameWithUID(string uid) => GetSettingsWithUID(uid)?.bgm ?? "";

    public string GetBGFileNameWithUID(string uid) => GetSettingsWithUID(uid)?.bg ?? "";

    public string GetBackStringWithUID(string uid) => GetSettingsWithUID(uid)?.back ?? "";

    public IReadOnlyDictionary<string, int> GetBadgeInfoWithUID(string uid) => GetSettingsWithUID(uid)?.badge_info ?? [];

    public string GetUserEventIDWithUID(string uid) => GetSettingsWithUID(uid)?.user_event_id ?? "";

    /// <summary>One player's appearance.</summary>
    public sealed class Settings
    {
        public string main_character = "";
        public string original_main_character = "";
        public string title = "";
        public string bgm = "";
        public string bg = "";
        public string back = "";
        public string user_event_id = "";
        public List<int> fuda_lv = [];

        /// <summary>Grades of the supporter's badges by the girl's id.</summary>
        public Dictionary<string, int> badge_info = [];

        /// <summary>Ids of voice files by occasion or yaku, one for each round.</summary>
        public Dictionary<string, List<string>> voice = [];

        /// <summary>How each yaku is staged.</summary>
        public Dictionary<string, Effect> effect = [];

        /// <summary>Addresses of the 48 faces by card number, then of the back.</summary>
        public List<string> fuda = [];

        public List<string> stamp = [];
    }

    /// <summary>The staging of a yaku: movements of the girl and effects behind her, one for each round.</summary>
    public sealed class Effect
    {
        public List<string> move = [];
        public List<string> addon = [];
    }
}

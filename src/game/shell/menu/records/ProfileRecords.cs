namespace Zuvanta.Api;

// Who a player is to others, and the player's birthday.
public partial class OutGameAPIDataManager
{
    public sealed class UserProfileResponseFormat
    {
        public UserProfileDataFormat profile = new();
        public string csrf_token = "";
    }

    /// <summary>What a player has reached. A number that isn't known is left out.</summary>
    public sealed class UserProfileDataFormat
    {
        public string user_id = "", player_name = "";
        public int? login_days;

        /// <summary>When the player began, in seconds.</summary>
        public long? start_game_time;

        public int? player_level, battle_cnt, variation_num, player_score;

        /// <summary>The most coins, points and wins in a row that there have ever been.</summary>
        public int? max_zeni, max_mon, max_renzoku_win_cnt;

        public int? win_cnt, draw_cnt, lose_cnt;

        // How often the player has made each yaku.
        public int? goko_cnt, siko_cnt, amesiko_cnt, sanko_cnt, inosika_cnt, book_cnt, red_cnt, blue_cnt, nomi_cnt, tsukimi_cnt, hanami_cnt, tane_cnt,
            tan_cnt, kasu_cnt, tesi_cnt, kuttuki_cnt;

        public string title = "", variation_id = "";

        /// <summary>The girls whom the player supports, and how much.</summary>
        public string[] badge = [];

        /// <inheritdoc cref="badge"/>
        public Dictionary<string, int> badge_info = [];
    }

    public sealed class BirthdayPostFormat
    {
        public int month, day;
    }

    public sealed class BirthdayResponseFormat
    {
        /// <summary>Below 0 if the day isn't one, or another has been registered already.</summary>
        public int err;

        public int month, day;

        /// <summary>What the main girl says at home from now on.</summary>
        public HomeVoiceItem[] home_voice_tbl = [];

        public string csrf_token = "";
    }
}

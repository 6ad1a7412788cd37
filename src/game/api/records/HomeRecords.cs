namespace Zuvanta.Api;

// What the home screen looks and sounds like at which time.
public partial class OutGameAPIDataManager
{
    public sealed class HomeBGItem
    {
        public string home_bg_id = "";
        public string front = "", back = "";
        public string bgm = "";
        public string event_story = "";
        public bool event_clear_flag;
        public string event_bg = "", event_bgm = "";
        public DateTime? datetime_start, datetime_end;

        /// <summary>Seconds after midnight; both 0 for all day.</summary>
        public long time_start, time_end;
    }

    public sealed class HomeVoiceItem
    {
        public string voice_id = "";

        /// <summary>1 is never said at home.</summary>
        public int type;

        /// <summary>Hours until it may be heard again.</summary>
        public int interval_hour;

        /// <summary>Lots in the draw.</summary>
        public int weight;

        public int char_rare, char_level;
        public string charactor_id = "";
        public string datetime_start = "", datetime_end = "";

        /// <summary>Seconds after midnight; both 0 for all day.</summary>
        public float time_start, time_end;

        /// <summary>The line in writing.</summary>
        public string serifu = "";
    }
}

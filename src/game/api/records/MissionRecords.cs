using System.Text.Json;

namespace Zuvanta.Api;

public partial class OutGameAPIDataManager
{
    /// <summary>Stands in place of a girl's id for all of them together.</summary>
    public const string AllGirls = "000";

    /// <summary>The missions and what counts towards them.</summary>
    public class JSONMission
    {
        public int err;
        public JSONMissionItem[] list = [];
        public JSONMissionData data = [];
        public bool recived;
        public Dictionary<string, JsonElement> clr_mission_id = [];
        public int player_level;
    }

    /// <summary>Counters by number, then by character; <see cref="AllGirls"/> is the player's own.</summary>
    public sealed class JSONMissionData : Dictionary<string, Dictionary<string, int>>;

    public sealed class JSONMissionItem
    {
        public string mission_id = "";
        public string any_id = "";
        public string mission_category = "";
        public string mission_text = "";
        public int[] variable_list = [];
        public int? comparison, standard_value1, standard_value2;
        public bool display;
        public string display_id = "";
        public long? start_date, end_date;
        public ItemDataJSONFormat item_data = new();
        public int achieved_cnt;
        public bool? clearFlag, recivedFlag;
        public DateTime? recive_at;
    }
}

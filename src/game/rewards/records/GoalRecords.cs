namespace Zuvanta.Api;

// The goals: what counts towards them, and what they bring.
public partial class OutGameAPIDataManager
{
    public sealed class MissionInfoResponseFormat : JSONMission
    {
        public string csrf_token = "";
    }

    public sealed class PostMissionUpdateFormat
    {
        /// <summary>What is added to which counters.</summary>
        public JSONMissionData check_data = [];
    }

    public sealed class MissionUpdateResponseFormat
    {
        public int err;

        /// <summary>Signs the next request, so that the same count again is no repetition of this one.</summary>
        public string csrf_token = "";

        /// <summary>The counters that have changed, with their new values.</summary>
        public JSONMissionData new_data = [];

        /// <summary>How many missions wait to be collected; below 0 when it isn't told.</summary>
        public int mission_item_cnt = -1;
    }

    public sealed class MissionReciveItemsPostFormat
    {
        public string[] mission_id = [];
    }

    public sealed class MissionReciveItemsResponseFormat
    {
        public int err;
        public Result[] result = [];

        /// <summary>The characters who can do more after the rewards.</summary>
        public Dictionary<string, JSONEffects> last_effects = [];

        public string csrf_token = "";

        public sealed class Result
        {
            public int err;
            public string mission_id = "";

            /// <summary>The reward has been given now.</summary>
            public bool recive;

            public ItemDataJSONFormat? recive_item;

            /// <summary>It lies in the present box and not with the player's things.</summary>
            public bool boxitem;
        }
    }
}

namespace Zuvanta.Api;

// What counts towards missions.
public partial class OutGameAPIDataManager
{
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
}

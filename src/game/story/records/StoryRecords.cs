namespace Zuvanta.Api;

// The stories, and what reading them brings.
public partial class OutGameAPIDataManager
{
    public sealed class GetStoryInfoResponse
    {
        public int err;

        /// <summary>By category: "1" the main story, "2" those of the girls, "3" those of events. Stories are shown in this order.</summary>
        public Dictionary<string, Dictionary<string, StoryData>> info = [];

        /// <summary>How many stories have opened since the player last asked.</summary>
        public int home_story_cnt;

        /// <summary>The same for each girl.</summary>
        public Dictionary<string, int> char_story_cnt = [];

        public string csrf_token = "";

        public sealed class StoryData
        {
            public string story_id = "";
            public int category;
            public int group_no;
            public string group_title = "";
            public int story_no;
            public string story_title = "", story_description = "";
            public bool side_story;
            public int priority;

            /// <summary>A girl's variation for her own stories, else the number of a place.</summary>
            public string icon_id = "";

            /// <summary>What the first reading brings.</summary>
            public ItemDataJSONFormat? item_data;

            /// <summary>When it was first read to its end.</summary>
            public DateTime? clear_at;

            /// <summary>Until when it can be read, in Unix milliseconds; 0 for ever.</summary>
            public long end;

            /// <summary>0 while it is locked.</summary>
            public int status;

            /// <summary>What opens it.</summary>
            public string conditions_description = "";
        }
    }

    public sealed class PostStoryClearResponse
    {
        /// <summary>2 if the story had been read before.</summary>
        public int err;

        public int remain_free_gem;
        public ItemDataJSONFormat? recive_item;
        public string csrf_token = "";
    }
}

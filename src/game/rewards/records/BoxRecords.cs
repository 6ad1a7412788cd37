/*
 * Shapes the requests and replies of the present box: listing it, taking one present, and taking
 * several at once. Arrays and strings begin empty, so a reply that leaves a field out can still be
 * read without a null check.
 */
namespace Zuvanta.Api;

// The present box.
public partial class OutGameAPIDataManager
{
    public sealed class GetBoxItemResponseFormat
    {
        public int err;

        /// <summary>What waits, and what has been taken out lately.</summary>
        public JSONBoxItem[] boxitem = [], recive_boxitem = [];

        public int player_level;

        /// <summary>Below 0 when it isn't told.</summary>
        public int mission_item_cnt = -1;

        public int max_box_item_cnt, max_box_recive_item_cnt;
        public string csrf_token = "";
    }

    public sealed class BoxItemPostFormat
    {
        public string unique_id = "";
        public int item_id, quantity;
    }

    public sealed class BoxItemResponseFormat
    {
        public ItemDataJSONFormat item = new();
        public string csrf_token = "";
    }

    public sealed class BoxItemAllPostFormat
    {
        public string[] unique_ids = [];
    }

    public sealed class BoxItemAllResponseFormat
    {
        public int err;
        /// <summary>
        /// One result for a present, told apart by unique_id. Each has its own err beside that of
        /// the whole reply, so one present can fail while another is received.
        /// </summary>
        public Result[] result = [];
        public string csrf_token = "";

        public sealed class Result
        {
            /// <summary>0 when the player has got it.</summary>
            public int err;

            public string unique_id = "";
            public ItemDataJSONFormat item = new();
        }
    }
}

namespace Zuvanta.Api;

// Things that the player owns, gets or may draw. The names are the keys of the server's replies.
public partial class OutGameAPIDataManager
{
    /// <summary>Something that the player owns, gets or is offered.</summary>
    public class ItemDataJSONFormat
    {
        /// <summary>Eight digits; the second to the fourth are the type.</summary>
        public string item_id = "";

        public string icon_id = "";
        public string item_name = "";
        public string item_type = "";
        public int quantity;
        public string description = "";
        public bool? is_new;
        public int? param;

        /// <summary>What was really granted in place of this one.</summary>
        public ItemDataJSONFormat? confirm_item;

        public bool is_bonus;
        public Extra? extra;
        public int? extra_id;
        public bool display;
        public DateTime? expire_at;

        /// <summary>The character, outfit or effect that comes with an item.</summary>
        public sealed class Extra
        {
            public string category = "";
            public string some_id = "";
            public string some_name = "";
            public string some_description = "";
            public string voice_id = "";
        }
    }

    /// <summary>What a draw at the shrine gave.</summary>
    public sealed partial class PostGachaSimulationResponse
    {
        /// <summary>One thing drawn: an item, a character or an effect.</summary>
        public sealed class Result
        {
            /// <summary>"char", "item" or "effect".</summary>
            public string category = "";

            public string some_id = "";
            public int quantity;
            public ItemDataJSONFormat? item_data;
            public NewCharaData? new_chara_data;
            public ExtraData? extra_data;

            /// <summary>1 for the special staging.</summary>
            public int gacha_performance;

            public string voice_id = "";

            /// <summary>Of the draw that gave it; the later the higher. A server may tell of a draw twice when a reply was lost. 0 if it doesn't number them.</summary>
            public long draw_no;
        }

        public sealed class NewCharaData
        {
            public JSONVariationData variation = new();
            public JSONCharacterLevelData level = new();
        }

        /// <summary>Name and description of what is no item.</summary>
        public sealed class ExtraData
        {
            public string name = "";
            public string description = "";
        }
    }

    /// <summary>One of the shrine's offers.</summary>
    public sealed class GachaInfoJSONFormat
    {
        public string gacha_id = "";
        public string group_id = "";
        public string name = "";
        public string imgUrl = "";
        public string linkUrl = "";
        public int daily_count, alltime_count;
        public int cost_type, cost_type_1, cost_type_10;
        public int gacha_type;
        public string char_id = "";
        public int? cost_1, cost_10;
        public string text_1 = "";
        public string text_10 = "";
        public string ticket = "";
        public bool disp_period;
        public long? start, end;
        public int remain_count;
        public int color_type;
        public int? step_cnt;
    }
}

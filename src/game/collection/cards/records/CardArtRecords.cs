namespace Zuvanta.Api;

// Art on the player's cards. An id tells what it is for: "62", series, month and place for a face; "61", series and number for a back.
public partial class OutGameAPIDataManager
{
    /// <summary>All art that the player owns, and the three decks made of it.</summary>
    public sealed class GetFudaeDataResponse
    {
        public int err;

        /// <summary>From 1.</summary>
        public int select_deck_no;

        public FrontFudaData[] front_fuda = [];
        public BackFudaData[] back_fuda = [];
        public string csrf_token = "";
        public FudaDeckData[] deck = [];
        public string help_id = "";

        public ExpTable exp_tbl = [];
    }

    /// <summary>By the keys that art names: entry i is the experience with which level i + 2 begins.</summary>
    public sealed class ExpTable : Dictionary<string, int[]>;

    /// <summary>One piece of art.</summary>
    public class FudaData
    {
        public int fuda_id;
        public string name = "", description = "";
        public int level, exp;
        public string use_exp_tbl_key = "";
        public int cap_level;

        /// <summary>Where there is a larger picture on the web.</summary>
        public string? img_url;
    }

    public sealed class FrontFudaData : FudaData;

    public sealed class BackFudaData : FudaData;

    /// <summary>Art as it is after it has been cared for.</summary>
    public sealed class UpdateFudae : FudaData;

    public sealed class FudaDeckData
    {
        /// <summary>One entry for each card, then the back.</summary>
        public FudaeData[] select_id = [];
    }

    public sealed class PostSelectFudaeDeckRequest
    {
        public int deck_no;
    }

    public sealed class PostSelectFudaeDeckResponce
    {
        public int err;
        public string csrf_token = "";
    }

    public sealed class PostSettingFudaeDeckRequest
    {
        public int set_deck_no;
        public int[] set_fuda_ids = [];
    }

    public sealed class PostBulkSelectFudaeDeckRequest
    {
        public int set_deck_no, set_fuda_group_id;
    }

    public sealed class PostSettingFudaeDeckResponce
    {
        public int err;
        public FudaeDeck last_deck = new();
        public string csrf_token = "";
    }

    /// <summary>The series that can be put into a deck as a whole.</summary>
    public sealed class GetBulkFudaeDeckDataResponse
    {
        public int err;
        public FudaGroup[] fuda_group = [];
        public string csrf_token = "";
    }

    public sealed class FudaGroup
    {
        /// <summary>One more than the series has in the ids of its art.</summary>
        public int fuda_group_id;

        public string description = "";

        /// <summary>The outfit of the girl who presents it.</summary>
        public string variation_id = "";
    }

    /// <summary>What art can be cared for with: five things that keep, and five that have to be used up in time.</summary>
    public sealed class GetFudaeLevelUpItemDataResponse
    {
        public int err;
        public PresentData? present01, present02, present03, present04, present05;
        public PresentData? present11, present12, present13, present14, present15;
        public string limit_item_expire_at = "";
        public string csrf_token = "";
    }

    public sealed class PresentData
    {
        public string item_id = "", icon_id = "", item_name = "", item_type = "";
        public int quantity;
        public string description = "";
        public bool is_new;

        /// <summary>The experience that one of it adds.</summary>
        public int param;

        public string confirm_item = "";
        public bool is_bonus;

        /// <inheritdoc cref="param"/>
        public int extra_id;

        public bool display, lose;
        public string expire_at = "";
    }

    public sealed class PostFudaePresentRequest
    {
        public int fuda_id;
        public FudaePresentData[] present = [];
    }

    public sealed class FudaePresentData
    {
        public string item_id = "", item_type = "";
        public int quantity;
    }

    public sealed class PostFudaePresentResponse
    {
        public int err;
        public UpdateFudae update_fuda = new();

        public GetData get_data = [];
        public string csrf_token = "";
    }

    /// <summary>What new levels of art have brought, by level.</summary>
    public sealed class GetData : Dictionary<string, GetDataItem[]>;

    public sealed class GetFudaeLevelUpDataResponse
    {
        public int err;
        public RewardData[] rewards = [];
        public string csrf_token = "";
    }

    public sealed class RewardData
    {
        /// <summary>The level.</summary>
        public int no;

        /// <summary>How brightly art shines from there on.</summary>
        public int get_fuda_effect_lv;

        public ItemData[] items = [];
    }

    public sealed class ItemData
    {
        public string item_id = "", item_name = "";
        public int quantity;
        public string description = "";
    }
}

/*
 * Carries data about characters between the server and the manager's requests: presents, outfits,
 * voice lines, levels and limit breaks. The records hold plain fields and no logic; the request
 * methods fill the bodies to post, and their Accept steps copy parts of a reply into the manager
 * or the player's data. Fields start out as empty objects, arrays or strings unless marked
 * nullable, so readers such as the Accept steps go through them without null checks.
 */
namespace Zuvanta.Api;

public partial class OutGameAPIDataManager
{
    /// <summary>All characters that there are.</summary>
    public sealed class CharacterJSONFormat
    {
        public int err;
        public CharacterJSONFormatChild[] character = [];

        /// <summary>By character: 1 if she is shown.</summary>
        public Dictionary<string, int> tamsu_ids = [];
    }

    public sealed class CharacterJSONFormatChild
    {
        /// <summary>
        /// Three characters cut from an outfit's id by CharacterOf: an outfit "10121" belongs to
        /// "012". Lookups compare it as text, so leading zeros count.
        /// </summary>
        public string char_id = "";
        public string name = "", name_kana = "";

        /// <summary>Her sign of the zodiac.</summary>
        public string name_tamsu = "";

        /// <summary>The outfit in which she comes, as a number.</summary>
        public int starter_img;

        public Birthday birth_day = new();
        public string friend1 = "", friend2 = "", friend3 = "", friend4 = "", friend5 = "";
        public string[] profiles = [];
        /// <summary>
        /// UpdateCharacterLevel writes to chara_lv in the player's data and leaves these as they
        /// were received.
        /// </summary>
        public int char_level, char_exp;
        public string cv = "";
        public bool starter;
        public DispInfo? disp_info;
    }

    /// <summary>When a character is shown to players who don't have her.</summary>
    public sealed class DispInfo
    {
        /// <summary>
        /// Both ends must be set for adjustTamsuIds to hide anyone; with one missing, the character
        /// is skipped. They are compared in universal time, and both ends belong to the span.
        /// </summary>
        public DateTime? disp_start_limit_time, disp_end_limit_time;
    }

    /// <summary>
    /// GetCharInfo unwraps info, so its caller's status receives the character and not this record.
    /// </summary>
    public sealed class AuthorizedCharacterJSONFormat
    {
        public CharacterJSONFormatChild info = new();
        public string csrf_token = "";
    }

    public sealed class CharChangePostFormat
    {
        public string variation_id = "";
    }

    /// <summary>
    /// TakeCharacterChange puts these parts in place of the player's own, the whole item list
    /// included. That happens only when err is 0, since the empty defaults of a refusal would
    /// otherwise wipe what the player has.
    /// </summary>
    public sealed class CharChangeResponseFormat
    {
        public int err;
        public UserDataCharChangeJSONFormat change = new();
        public HomeVoiceItem[] home_voice_tbl = [];
        public List<JSONItem> item = [];
        public JSONSaveData savedata = new();
        public string csrf_token = "";
    }

    public sealed class GetLvUpRewardListResponse
    {
        public int err;
        public RewardResponse[] rewards = [];
        public string csrf_token = "";
    }

    public sealed class RewardResponse
    {
        /// <summary>The level.</summary>
        public int no;

        public string[] reward_text = [];
    }

    public sealed class GetVoicePlayListResponse
    {
        public int err;
        public VoicePlayListItem[] home_voice = [], battle_voice = [];
        public string csrf_token = "";
    }

    public sealed class VoicePlayListItem
    {
        public string voice_id = "", voice_text = "", name = "";
        public bool locked, subsc, can, disp;
    }

    public sealed class PlayVoicePostFormat
    {
        public string voice_id = "";
    }

    public sealed class CharPresentPostFormat
    {
        public string variation_id = "";
        /// <summary>
        /// Must exist from the start: PresentOf fills this instance through a nested initializer,
        /// which creates no new one and would throw on null.
        /// </summary>
        public PresentDataJSONFormat present = new();
    }

    public sealed class PresentDataJSONFormat
    {
        public string item_id = "", item_type = "";
        public int quantity;
    }

    public sealed class CharPresentResponseJSON
    {
        public int err;
        /// <summary>
        /// CUtil.applyUserCharaLv takes this type, finds the owned entry by char_id and converts it
        /// by way of JSON, so its field names have to match those of JSONCharacterLevelData.
        /// </summary>
        public CharPresentLv char_lv = new();
        public string item_id = "";

        /// <summary>How many are left.</summary>
        public int quantity;

        public bool lv_cap;
        public Dictionary<string, GetDataItem[]> get_data = [];
        public JSONEffects effects = new();
        public int player_level;
        public string csrf_token = "";
    }

    /// <summary>Something that a new level brought.</summary>
    public sealed class GetDataItem
    {
        /// <summary>"profile" for a text about the character.</summary>
        public string category = "";

        public string some_id = "";
        public ItemDataJSONFormat? item_data;
        public PostGachaSimulationResponse.ExtraData? extra_data;
        public bool need_support;
    }

    /// <summary>
    /// The request names no character, so the answer concerns the main one.
    /// </summary>
    public sealed class GetCharLimitbreakInfoResponse
    {
        public int err;
        public int limit_level, limit_exp, now_limit_exp;

        /// <summary>1 while the break takes presents.</summary>
        public int mode;

        public JSONItem[] cost_present = [];
        public string csrf_token = "";
    }

    public sealed class PostCharPresentLimitbreakResponse
    {
        public int err;
        public int limit_level, limit_exp, now_limit_exp;

        /// <summary>The break is complete.</summary>
        public bool unlock;

        public string csrf_token = "";
    }

    public sealed class GetCharMVPResponseFormat
    {
        public int err;

        /// <summary>By battle rank from 1; "999" stands for all characters.</summary>
        public string[] mvp_char_id = [];

        public bool aggregate;
    }

    public sealed class VoiceInfoJSONFormat
    {
        public string text = "";
        public VoiceConditionJSONFormat condition = new();
    }

    public sealed class VoiceConditionJSONFormat
    {
        public int type, value;
    }

    public sealed class AddGemPostFormat
    {
        public int paid_gem, free_gem, coin;
    }

    public sealed class AddGemResponseFormat
    {
        public int paid_gem, free_gem, coin;
    }

    public sealed class PostDevelopResponseFormat
    {
        public int develop_level;
    }

    public sealed class AddItemPostFormat
    {
        public string item_id = "";
        /// <summary>
        /// A body built with only an item_id asks for one piece.
        /// </summary>
        public int quantity = 1;
    }

    public sealed class AddItemResponseJSON
    {
        public int err;
        public string item_id = "";
        public int quantity = 1;
    }

    public sealed class AddVariationResponseFormat
    {
        public int err;
        public string variation_id = "";
    }
}

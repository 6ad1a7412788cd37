namespace Zuvanta.Api;

// How a character appears and speaks in a match.
public partial class OutGameAPIDataManager
{
    /// <summary>A character's level, her chosen staging and what there is to choose from.</summary>
    public sealed class JSONEffects
    {
        public string char_id = "";

        /// <summary>None counts as 1.</summary>
        public int? char_level;

        public int? char_exp;
        public int cap_level;
        public JSONEffectItems ef_setting = new();
        public JSONVoiceItems get_voice = new();

        /// <summary>Owned entrance motions.</summary>
        public string[] get_effect = [];

        /// <summary>Owned background effects.</summary>
        public string[] get_effect_2 = [];
    }

    /// <summary>The staging chosen for each yaku, for the start of a match and for a won round.</summary>
    public sealed class JSONEffectItems
    {
        public JSONEffectSetting kasu = new(), tan = new(), tane = new(), book = new(), blue = new(), red = new(), inosika = new(), nomi = new(),
            tukimi = new(), hanami = new(), sanko = new(), amesiko = new(), siko = new(), goko = new(), tesi = new(), kuttuki = new();

        public string match_voice = JSONEffectSetting.None;
        public string result_win_voice = JSONEffectSetting.None;
    }

    public sealed class JSONEffectSetting
    {
        public const string None = "--", Random = "-1";

        /// <summary>Entrance motion.</summary>
        public string move = None;

        /// <summary>Background effect.</summary>
        public string addon = None;

        public string voice = None;
    }

    /// <summary>The voice lines that can be chosen, by occasion.</summary>
    public sealed class JSONVoiceItems
    {
        public string[] title = [], system = [], emotion = [], bonus = [], itembox = [], gacha = [], mission = [], newchar = [];
        public string[] match = [], shoubu = [], koikoi = [], oya = [], fuda = [], kiken = [];
        public string[] goko = [], siko = [], amesiko = [], sanko = [], hanami = [], tukimi = [], nomi = [], inosika = [],
            red = [], blue = [], book = [], tane = [], tan = [], kasu = [], tesi = [], kuttuki = [];
        public string[] result_win = [], last_result_win = [], last_result_lose = [], home = [];
    }

    /// <summary>A background effect among all that there are.</summary>
    public sealed class JSONBGEffect
    {
        /// <summary>Whether it takes part in the random choice.</summary>
        public bool use_random;

        public string[] char_list = [];
        public string name = "";
        public string exclusive = "";
    }

    public sealed class GetEffectResponse
    {
        public int err;
        public JSONEffects effect = new();
        public string csrf_token = "";
    }

    public sealed class SetEffectResponseFormat
    {
        public JSONEffectItems ef_setting = new();
        public string csrf_token = "";
    }

    public sealed class GetFullEffectResponse
    {
        public int err;
        public Dictionary<string, JSONEffects> effects = [];
        public string csrf_token = "";
    }

    public sealed class GetBGEffectResponse
    {
        public int err;
        public Dictionary<string, bool> enable_char = [];
        public Dictionary<string, JSONBGEffect> effect = [];
        public string csrf_token = "";
    }

    public sealed class PostBGEffectResponse
    {
        public int err;
        public bool use_random;
        public string csrf_token = "";
    }
}

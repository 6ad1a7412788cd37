using System.Text.Json.Serialization;

namespace Zuvanta.Api;

/// <summary>What the game remembers on this machine: volumes, what the player has seen, last choices. The names are the keys in the file.</summary>
public sealed class LocalSaveData
{
    const string FirstProfile = "1";

    /// <summary>From 0 to 1.</summary>
    public float seVolume = 0.5f, bgmVolume = 0.5f, voiceVolume = 0.5f;

    public int stampSetting = 1, notificationSetting = 1;

    /// <summary>How many texts about a character have been seen.</summary>
    public Dictionary<string, int> viewedCharacterProfileTotal = [];

    public Dictionary<string, bool> viewedNewsItems = [];

    /// <summary>The outfit last chosen for each character.</summary>
    public Dictionary<string, string> lastSelectedCharacterVariation = [];

    /// <summary>The player's battle rank when a page of help opened by itself.</summary>
    public Dictionary<string, int> showedAutoHelp = [];

    public Dictionary<string, int> newsIDs = [];

    /// <summary>What there was when a badge was last cleared.</summary>
    public Dictionary<string, string> actionButtonStatuses = [];

    /// <summary>When a voice may be heard at home again.</summary>
    public Dictionary<string, string> waitUntilVoiceHour = [];

    public Dictionary<string, int> characterEffectCounts = [], characterVariationCounts = [];

    // Everything that has been seen has the value 1.
    public Dictionary<string, int> viewedVariations = [], viewedCharacters = [], viewedVoices = [], viewedMotions = [], viewedBGs = [], missionIDs = [],
        presentBoxIDs = [], viewedPanels = [], viewedTitles = [];

    /// <summary>New texts by character.</summary>
    public Dictionary<string, Dictionary<string, int>> profileIDs = [];

    public GachaController.History.Data gachaHistoryData = new();
    public StoryMenuController.Viewed.Data storyViewedData = new();
    public BattleEventController.Data eventTopData = new();
    public HomeCanvas.Data homeData = new();
    public AppReview.Data appReviewData = new();
    public int userBirthdayMonth, userBirthdayDay = 1;

    /// <summary>The name with which the player signs in; empty when there is no account.</summary>
    [JsonIgnore]
    public string fbname
    {
        get => SettingsSaveDataManager.ad?.UserID ?? "";
        set
        {
            if (SettingsSaveDataManager.ad is { } account) account.UserID = value;
        }
    }

    [JsonIgnore]
    public string fbpass
    {
        get => SettingsSaveDataManager.ad?.Password ?? "";
        set
        {
            if (SettingsSaveDataManager.ad is { } account) account.Password = value;
        }
    }

    /// <summary>Marks texts about a character as new.</summary>
    public void addNewProfiles(string char_id, IEnumerable<OutGameAPIDataManager.GetDataItem> profiles)
    {
        var known = ProfilesOf(char_id);
        foreach (var profile in profiles) known.TryAdd(profile.some_id, 1);
    }

    public List<string> getNewProfiles(string char_id, bool clear)
    {
        var known = ProfilesOf(char_id);
        List<string> ids = [.. known.Keys];
        if (clear) known.Clear();
        return ids;
    }

    Dictionary<string, int> ProfilesOf(string character)
    {
        if (!profileIDs.TryGetValue(character, out var known)) profileIDs[character] = known = new() { [FirstProfile] = 1 };
        return known;
    }
}

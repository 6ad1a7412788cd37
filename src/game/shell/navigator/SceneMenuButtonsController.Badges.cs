using System.Globalization;

namespace Zuvanta.Shell;

// The badges that tell where something new waits. What the player has seen is kept on this machine.
public sealed partial class SceneMenuButtonsController
{
    const string ProfileStatus = "tamsuProfileActionButton", BirthdayPanel = "birthday";

    /// <summary>Texts about a character come with every tenth level.</summary>
    const int LevelsOfProfile = 10;

    readonly Dictionary<ActionButton, int> badges = [];

    /// <summary>Which characters have something new, by character.</summary>
    readonly Dictionary<string, bool> charEffectAlertDictionary = [], charProfileAlertDictionary = [], charVariationsAlertDictionary = [], charStoryAlertDictionary = [];

    /// <summary>How many outfits the player owns of each character.</summary>
    Dictionary<string, int> calculatedVariationCounts = [];

    /// <summary>The request token after which the badges were last worked out.</summary>
    string lastCSRFToken = "";

    /// <summary>The player's data after which they were; a request that only reads leaves the token as it is.</summary>
    UserDataJSONFormatChild? lastData;

    static UserDataJSONFormatChild? Data => Client?.userDataFromServer?.user_data;

    static LocalSaveData Saved => SettingsSaveDataManager.LoadLocalSaveData();

    /// <summary>How much is new at a place; 0 hides its badge.</summary>
    public int CountOf(ActionButton place) => badges.GetValueOrDefault(place);

    /// <summary>Whether a character has anything new.</summary>
    public bool HasNews(string character) => new[] { charEffectAlertDictionary, charProfileAlertDictionary, charVariationsAlertDictionary, charStoryAlertDictionary }
        .Any(alerts => alerts.GetValueOrDefault(character));

    /// <summary>The badges on the screen of the characters.</summary>
    public void UpdateTamsuActionButtons()
    {
        badges[ActionButton.tamsuPresentActionButton] = 0;
        UpdateCharacterEffectsActionDisplay();
        UpdateCharacterProfilesActionDisplay();
        UpdateCharacterVariationActionDisplay();
        UpdateCharacterStoryActionDisplay();
    }

    /// <summary>New ways for the characters to appear in matches.</summary>
    public void UpdateCharacterEffectsActionDisplay()
    {
        if (Data is not { } data) return;
        var seen = Saved.characterEffectCounts;
        var owned = Client!.calculatedCharacterEffectCounts;
        bool isChanged = false;
        foreach (var character in data.chara_lv)
        {
            string id = character.char_id;
            if (seen.TryGetValue(id, out int seenCount) && owned.TryGetValue(id, out int count))
            {
                charEffectAlertDictionary[id] = seenCount < count || seenCount == 0;
                continue;
            }
            bool isNew = seen.TryAdd(id, 0);
            isChanged |= isNew;
            charEffectAlertDictionary[id] = isNew;
            owned.TryAdd(id, 0);
        }
        ShowForMain(ActionButton.tamsuEffectActionButton, charEffectAlertDictionary);
        if (isChanged) SettingsSaveDataManager.SaveLocalSaveData();
    }

    /// <summary>New texts about the characters.</summary>
    public void UpdateCharacterProfilesActionDisplay()
    {
        if (Data is not { } data) return;
        foreach (var character in data.chara_lv)
        {
            bool isSeen = Saved.actionButtonStatuses.TryGetValue(ProfileStatus + character.char_id, out string? text)
                && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int seen) && seen >= character.level / LevelsOfProfile;
            charProfileAlertDictionary[character.char_id] = !isSeen;
        }
        ShowForMain(ActionButton.tamsuProfileActionButton, charProfileAlertDictionary);
    }

    /// <summary>New outfits.</summary>
    public void UpdateCharacterVariationActionDisplay()
    {
        if (Data is not { } data) return;
        calculatedVariationCounts = data.variation.CountBy(static outfit => outfit.variation_id.Substring(1, 3)).ToDictionary();
        foreach (var (id, count) in calculatedVariationCounts)
            charVariationsAlertDictionary[id] = !Saved.characterVariationCounts.TryGetValue(id, out int seen) || seen < count;
        ShowForMain(ActionButton.tamsuVariationActionButton, charVariationsAlertDictionary);
    }

    /// <summary>New stories of the characters, which count for the home screen too.</summary>
    public void UpdateCharacterStoryActionDisplay()
    {
        if (Data is not { } data) return;
        foreach (var character in data.chara_lv)
        {
            string id = character.char_id;
            bool isNew = charStoryAlertDictionary[id] = StoryMenuController.Viewed.isSorrinNew(id);
            if (!isNew || !data.char_story_cnt.TryAdd(id, 0) && data.char_story_cnt[id] != 0) continue;
            data.char_story_cnt[id] = 1;
            data.home_story_cnt++;
        }
        ShowForMain(ActionButton.tamsuStoryActionButton, charStoryAlertDictionary);
    }

    /// <summary>How many characters have something new. Their tiles ask <see cref="HasNews"/>.</summary>
    public void UpdateCharacterSelectorActionButton() =>
        badges[ActionButton.tamsuActionButton] = charEffectAlertDictionary.Keys.Count(HasNews);

    public void UpdateHomeActionButtons()
    {
        if (Data is not { } data) return;
        badges[ActionButton.mainMissionActionButton] = data.mission_item_cnt;
        badges[ActionButton.mainPresentActionButton] = data.box_item_cnt;
        badges[ActionButton.mainStoryActionButton] = StoryMenuController.Viewed.isHomeNew() ? 1 : 0;
    }

    public void UpdateBottomActionButtons()
    {
        if (Data is not { } data) return;
        badges[ActionButton.homeActionButton] =
            CountOf(ActionButton.mainMissionActionButton) + CountOf(ActionButton.mainPresentActionButton) + CountOf(ActionButton.mainStoryActionButton);
        badges[ActionButton.shopActionButton] = data.sale_date_time?.ToUniversalTime() > UtcNow ? 1 : 0;
        badges[ActionButton.menuActionButton] = Saved.viewedPanels.ContainsKey(BirthdayPanel) ? 0 : 1;
        badges[ActionButton.gachaActionButton] = data.free_gacha_cnt;
    }

    /// <summary>The player has seen how a character can appear in matches.</summary>
    public void ClearCharacterEffectActionDisplay(string character)
    {
        Saved.characterEffectCounts[character] = Client!.calculatedCharacterEffectCounts.GetValueOrDefault(character);
        SettingsSaveDataManager.SaveLocalSaveData();
        UpdateCharacterEffectsActionDisplay();
        UpdateCharacterSelectorActionButton();
    }

    /// <summary>The player has seen how the main character can appear in matches.</summary>
    public void ClearEffectActionButton()
    {
        ClearCharacterEffectActionDisplay(Client!.GetMainCharacterID());
        UpdateAllActionButtons();
    }

    /// <summary>The player has read about the main character.</summary>
    public void ClearTamsuProfileActionButton()
    {
        string main = Client!.GetMainCharacterID();
        if (Data!.chara_lv.FirstOrDefault(character => character.char_id == main) is { } bond)
            Saved.actionButtonStatuses[ProfileStatus + main] = (bond.level / LevelsOfProfile).ToString();
        SettingsSaveDataManager.SaveLocalSaveData();
        UpdateAllActionButtons();
    }

    /// <summary>The player has seen the main character's outfits.</summary>
    public void ClearTamsuVariationActionButton()
    {
        string main = Client!.GetMainCharacterID();
        Saved.characterVariationCounts[main] = calculatedVariationCounts.GetValueOrDefault(main);
        SettingsSaveDataManager.SaveLocalSaveData();
        UpdateAllActionButtons();
    }

    /// <summary>A new token or new data mean that the server has told something.</summary>
    void FollowReplies()
    {
        if (Client is not { } client || client.cachedCsrfToken == lastCSRFToken && Data == lastData) return;
        // Almost anything may have reached a goal.
        if (client.cachedCsrfToken != lastCSRFToken && Data == lastData) client.RefreshBadges();
        (lastCSRFToken, lastData) = (client.cachedCsrfToken, Data);
        UpdateAllActionButtons();
    }

    void UpdateAllActionButtons()
    {
        UpdateTamsuActionButtons();
        UpdateCharacterSelectorActionButton();
        UpdateHomeActionButtons();
        UpdateBottomActionButtons();
    }

    void ShowForMain(ActionButton place, Dictionary<string, bool> alerts) => badges[place] = alerts.GetValueOrDefault(Client!.GetMainCharacterID()) ? 1 : 0;
}

namespace Zuvanta.Api;

// The characters: all that there are, and those that the player owns.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>All characters; none until the server has been asked.</summary>
    public CharacterJSONFormat? characterData { get; set; }

    /// <summary>The character about whom the server was last asked.</summary>
    public CharacterJSONFormatChild? currentCharacterData { get; private set; }

    /// <summary>The character of honour by battle rank, from the first; "999" stands for all of them.</summary>
    public string[]? mvpData { get; set; }

    /// <summary>Characters that the player owns, in order.</summary>
    public List<string> unlockedCharacterIDs { get; private set; } = [];

    /// <summary>Outfits that the player owns, as the server lists them.</summary>
    public List<string> unlockedVariations { get; private set; } = [];

    UserDataJSONFormatChild OwnData => userDataFromServer!.user_data;

    public string GetMainCharacterID() => CharacterOf(GetFullMainCharacterID());

    /// <summary>The last digit of the main character's outfit.</summary>
    public string GetMainCharacterVariation() => GetFullMainCharacterID()[^1..];

    /// <summary>The outfit in which the main character appears.</summary>
    public string GetFullMainCharacterID() => OwnData.profile.main_character;

    public CharacterJSONFormatChild? GetCharacterProfileData(string charID) =>
        characterData?.character.FirstOrDefault(character => character.char_id == charID);

    public CharacterJSONFormatChild? GetCurrentCharacterProfileData() => GetCharacterProfileData(GetMainCharacterID());

    /// <summary>The outfit in which a character comes.</summary>
    public string? getVariationIDFromCharID(string charID) => GetCharacterProfileData(charID)?.starter_img.ToString();

    public bool HasCharacter(string charID) => unlockedCharacterIDs.Contains(charID);

    /// <summary>A character's outfits that the player owns.</summary>
    public List<string> GetCharacterVariations(string charID) => [.. unlockedVariations.Where(variation => CharacterOf(variation) == charID)];

    /// <summary>Reads from the player's data what is owned.</summary>
    public void UpdateUnlockedCharacterIDs()
    {
        unlockedVariations = [.. OwnData.variation.Select(static variation => variation.variation_id)];
        unlockedCharacterIDs = [.. unlockedVariations.Select(CharacterOf).Distinct().Order(StringComparer.Ordinal)];
    }

    public List<string> GetUnlockedCharacterIDs()
    {
        UpdateUnlockedCharacterIDs();
        return unlockedCharacterIDs;
    }

    public void UpdateCharacterLevel(string charID, int level)
    {
        foreach (var owned in OwnData.chara_lv)
            if (owned.char_id == charID) owned.level = level;
    }

    /// <summary>The experience with which the level after this one begins; levels beyond the table count as its last.</summary>
    public int GetLevelToMinExperience(int level)
    {
        int[] table = OwnData.exp_tbl;
        return level <= 0 || table.Length == 0 ? 0 : table[Math.Min(level, table.Length) - 1];
    }

    /// <summary>Hides characters whose time is over, or still to come, from players who don't own them.</summary>
    public void adjustTamsuIds()
    {
        if (characterData is not { } known) return;
        var now = UtcNow;
        foreach (var character in known.character)
        {
            if (character.disp_info is not { disp_start_limit_time: { } start, disp_end_limit_time: { } end }) continue;
            bool isShown = now >= start.ToUniversalTime() && now <= end.ToUniversalTime() || HasCharacter(character.char_id);
            if (!isShown && known.tamsu_ids.GetValueOrDefault(character.char_id) > 0) known.tamsu_ids[character.char_id] = 0;
        }
    }

    /// <summary>The character of honour in the player's battle rank; empty if there is none.</summary>
    public string CurrentMVPValue() => mvpData?.ElementAtOrDefault(OwnData.profile.battle_rank - 1) ?? "";

    /// <summary>The digits of an outfit's id that name the character.</summary>
    internal static string CharacterOf(string variationID) => variationID.Substring(1, 3);
}

namespace Zuvanta.Api;

// How the characters appear and speak in a match.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Voices and effects that the player owns, by character.</summary>
    readonly Dictionary<string, int> calculatedCharacterEffectCounts = [];

    /// <summary>The staging of the main character.</summary>
    public JSONEffectItems? effects { get; set; }

    /// <summary>Counts what the player owns for a character and can choose from.</summary>
    public void UpdateEffectCounts(JSONEffects effect, string charID)
    {
        var voice = effect.get_voice;
        string[][] lists =
        [
            effect.get_effect, effect.get_effect_2,
            voice.match, voice.shoubu, voice.koikoi, voice.oya, voice.fuda, voice.kiken,
            voice.goko, voice.siko, voice.amesiko, voice.sanko, voice.hanami, voice.tukimi, voice.nomi, voice.inosika,
            voice.red, voice.blue, voice.book, voice.tane, voice.tan, voice.kasu, voice.tesi, voice.kuttuki,
            voice.result_win, voice.last_result_win, voice.last_result_lose,
        ];
        SetEffectCounts(charID, lists.Sum(static list => list.Length));
    }

    public void SetEffectCounts(string charID, int count) => calculatedCharacterEffectCounts[charID] = count;

    public int GetEffectCounts(string charID) => calculatedCharacterEffectCounts.GetValueOrDefault(charID);
}

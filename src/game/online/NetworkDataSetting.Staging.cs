namespace Zuvanta.Online;

// Which voice, movement and effect belongs to a player, an occasion and a round.
public sealed partial class NetworkDataSetting
{
    /// <summary>Place of a round in a list with an entry for each round; the last one serves all later rounds. −1 for an empty list.</summary>
    public static int GetSettingValueIndex(int valueLen, int round)
    {
        valueLen = Math.Min(valueLen, GlobalStates.gameStates.GetRuleSettingKoikoi().GetRounds(true));
        if (valueLen <= 0) return -1;
        if (round <= 0) round = GlobalStates.think.m_currentRound;
        return Math.Clamp(round - 1, 0, valueLen - 1);
    }

    public List<string>? GetVoiceFileNamesWithUID(string uid, string key) => GetSettingsWithUID(uid)?.voice.GetValueOrDefault(key);

    public string GetVoiceFileNameWithUID(string uid, string key) => OfRound(GetVoiceFileNamesWithUID(uid, key), -1);

    public string GetYakuVoiceFileNameWithUID(string uid, Yakus yaku) => GetVoiceFileNameWithUID(uid, KeyOf(yaku));

    public string GetEffectFileNameWithUID(string uid, string key, int round) => OfRound(EffectOf(uid, key)?.addon, round);

    public string GetEffectFileNameWithUID(string uid, Yakus yaku, int round) => GetEffectFileNameWithUID(uid, KeyOf(yaku), round);

    public string GetCutinFileNameWithUID(string uid, string key) => OfRound(EffectOf(uid, key)?.move, -1);

    public string GetCutinFileNameWithUID(string uid, Yakus yaku) => GetCutinFileNameWithUID(uid, KeyOf(yaku));

    Effect? EffectOf(string uid, string key) => GetSettingsWithUID(uid)?.effect.GetValueOrDefault(key);

    static string KeyOf(Yakus yaku) => YakuVoiceKeys.ElementAtOrDefault((int)yaku) ?? "";

    static string OfRound(List<string>? values, int round) =>
        values != null && GetSettingValueIndex(values.Count, round) is >= 0 and var index ? values[index] : "";
}

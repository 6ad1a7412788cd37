namespace Zuvanta.Online;

// Which voice, movement and effect belongs to a player, an occasion and a round.
public sealed partial class NetworkDataSetting
{
    /// <summary>By <see cref="GameVoice.VoiceType"/>.</summary>
    public static readonly string[] VoiceTypeKeys =
        ["match", "shoubu", "koikoi", "oya", "fuda", "kiken", "result_win", "last_result_win", "last_result_lose"];

    /// <summary>By <see cref="Yakus"/>; empty for those that aren't staged.</summary>
    public static readonly string[] YakuVoiceKeys =
    [
        "goko", "siko", "amesiko", "sanko", "", "", "hanami", "tukimi", "nomi", "inosika", "", "red", "blue", "", "", "book", "",
        "", "", "", "", "", "", "", "", "", "", "", "", "tane", "tan", "kasu", "tesi", "kuttuki",
    ];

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

    public string GetEffectFileNameWithUID(string uid, Yakus yaku, int round) => OfRound(EffectOf(uid, yaku)?.addon, round);

    public string GetCutinFileNameWithUID(string uid, Yakus yaku) => OfRound(EffectOf(uid, yaku)?.move, -1);

    Effect? EffectOf(string uid, Yakus yaku) => GetSettingsWithUID(uid)?.effect.GetValueOrDefault(KeyOf(yaku));

    static string KeyOf(Yakus yaku) => (int)yaku >= 0 && (int)yaku < YakuVoiceKeys.Length ? YakuVoiceKeys[(int)yaku] : "";

    static string OfRound(List<string>? values, int round) =>
        values != null && GetSettingValueIndex(values.Count, round) is >= 0 and var index ? values[index] : "";
}

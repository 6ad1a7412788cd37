namespace Zuvanta.Api;

// How the main character appears and speaks in a match: one row for each yaku, one for the start and one for a won match.
public sealed partial class OutGameAPIDataManager
{
    const string MatchRow = "1010", WinRow = "1250";

    static readonly Dictionary<string, StagingRow> stagingRows = new()
    {
        [MatchRow] = new("match", static voices => voices.match),
        ["1020"] = new("shoubu"),
        ["1030"] = new("koikoi"),
        ["1040"] = new("oya"),
        ["1050"] = new("fuda"),
        ["1060"] = new("kiken"),
        ["1070"] = new("goko", static voices => voices.goko, static items => items.goko),
        ["1080"] = new("siko", static voices => voices.siko, static items => items.siko),
        ["1090"] = new("amesiko", static voices => voices.amesiko, static items => items.amesiko),
        ["1100"] = new("sanko", static voices => voices.sanko, static items => items.sanko),
        ["1110"] = new("hanami", static voices => voices.hanami, static items => items.hanami),
        ["1120"] = new("tukimi", static voices => voices.tukimi, static items => items.tukimi),
        ["1130"] = new("nomi", static voices => voices.nomi, static items => items.nomi),
        ["1140"] = new("inosika", static voices => voices.inosika, static items => items.inosika),
        ["1150"] = new("red", static voices => voices.red, static items => items.red),
        ["1160"] = new("blue", static voices => voices.blue, static items => items.blue),
        ["1170"] = new("book", static voices => voices.book, static items => items.book),
        ["1180"] = new("tane", static voices => voices.tane, static items => items.tane),
        ["1190"] = new("tan", static voices => voices.tan, static items => items.tan),
        ["1200"] = new("kasu", static voices => voices.kasu, static items => items.kasu),
        ["1210"] = new("tesi", static voices => voices.tesi, static items => items.tesi),
        ["1220"] = new("kuttuki", static voices => voices.kuttuki, static items => items.kuttuki),
        [WinRow] = new("result_win_voice", static voices => voices.result_win),
    };

    static readonly Dictionary<string, string> effectNameToIDDict = stagingRows.ToDictionary(static row => row.Value.Name, static row => row.Key);

    /// <summary>The main character's staging as the server last told it. After a sign-in it is the record in the player's data itself.</summary>
    public JSONEffectItems effects { get; set; } = new();

    /// <summary>How many voices, motions and effects the player owns, by character.</summary>
    public Dictionary<string, int> calculatedCharacterEffectCounts { get; set; } = [];

    /// <summary>Stays empty: presents aren't counted.</summary>
    public Dictionary<string, int> calculatedCharacterPresentCounts { get; set; } = [];

    /// <summary>Changes one row in the player's data. What isn't given stays as the server last told it.</summary>
    public JSONEffectItems UpdateEffects(string id, string? voice, string? move, string? addon)
    {
        var own = OwnData.effects.ef_setting;
        if (id == MatchRow) own.match_voice = voice ?? effects.match_voice;
        if (id == WinRow) own.result_win_voice = voice ?? effects.result_win_voice;
        if (stagingRows.GetValueOrDefault(id)?.Setting is { } settingOf)
        {
            var (setting, last) = (settingOf(own), settingOf(effects));
            setting.voice = voice ?? last.voice;
            setting.move = move ?? last.move;
            setting.addon = addon ?? last.addon;
        }
        return own;
    }

    /// <summary>A row of the player's data; those that are only a voice come as a copy.</summary>
    public JSONEffectSetting? GetEffectSetting(string id)
    {
        var own = OwnData.effects.ef_setting;
        return id switch
        {
            MatchRow => new() { voice = own.match_voice },
            WinRow => new() { voice = own.result_win_voice },
            _ => stagingRows.GetValueOrDefault(id)?.Setting?.Invoke(own),
        };
    }

    /// <summary>The voices that the player can choose for a row.</summary>
    public string[]? GetVoiceOptions(string id) => stagingRows.GetValueOrDefault(id)?.Voices?.Invoke(OwnData.effects.get_voice);

    public string[] GetMotionEffectOptions() => OwnData.effects.get_effect;

    public string[] GetBGEffectOptions() => OwnData.effects.get_effect_2;

    /// <summary>The row of a name; an unknown name as it is.</summary>
    public string EffectNameToID(string name) => effectNameToIDDict.GetValueOrDefault(name, name);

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

    public void UpdateEffectCounts(GetEffectResponse reply, string charID) => UpdateEffectCounts(reply.effect, charID);

    public void SetEffectCounts(string charID, int count) => calculatedCharacterEffectCounts[charID] = count;

    public void ResetEffectCounts() => calculatedCharacterEffectCounts = [];

    /// <summary>Has no effect: presents aren't counted.</summary>
    public void UpdatePresentCounts(string presentID, string charID, int count) { }

    /// <inheritdoc cref="UpdatePresentCounts"/>
    public void SetPresentCounts(string charID, int count) { }

    /// <inheritdoc cref="UpdatePresentCounts"/>
    public void ResetPresentCounts() { }

    /// <summary>What can be staged on an occasion.</summary>
    sealed record StagingRow(string Name, Func<JSONVoiceItems, string[]>? Voices = null, Func<JSONEffectItems, JSONEffectSetting>? Setting = null);
}

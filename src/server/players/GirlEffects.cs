namespace Zuvanta.Server.Players;

/// <summary>What a girl of a player's can do at a match: the staging that her level allows, and what was chosen of it.</summary>
static class GirlEffects
{
    /// <param name="girl">One whom the player hasn't met yet does what she can at the first level.</param>
    public static JSONEffects Of(GameTables tables, Player player, string girl)
    {
        var bond = player.Get<Companions>().bonds.GetValueOrDefault(girl) ?? new();
        int level = tables.LevelOf(bond);
        var voices = VoicesAt(tables, girl, level);
        return new()
        {
            char_id = girl,
            char_level = level,
            char_exp = bond.exp,
            cap_level = tables.Levels.Caps[bond.breaks],
            ef_setting = player.Get<StagingChoice>().chosen.GetValueOrDefault(girl) ?? Usual(voices),
            get_voice = voices,
            get_effect = IdsAt(tables.Staging.Movements, level),
            get_effect_2 = IdsAt(tables.Staging.Effects, level),
        };
    }

    /// <summary>Those of all the player's girls.</summary>
    public static Dictionary<string, JSONEffects> OfAll(GameTables tables, Player player) =>
        player.Get<Companions>().bonds.Keys.ToDictionary(static girl => girl, girl => Of(tables, player, girl));

    /// <summary>All that a girl can say at a level.</summary>
    public static JSONVoiceItems VoicesAt(GameTables tables, string girl, int level)
    {
        var voices = new JSONVoiceItems();
        foreach (var lines in tables.Voices.Where(line => line.Level <= level).GroupBy(static line => line.Occasion))
            StagingFields.SetVoices(voices, lines.Key, [.. lines.Select(line => GameTables.VoiceOf(girl, line.Number))]);
        return voices;
    }

    public static string[] IdsAt(StagingTable.Option[] options, int level) => [.. options.Where(option => option.Level <= level).Select(static option => option.Id)];

    /// <summary>She calls each yaku by its name, and comes on in another way each time.</summary>
    public static JSONEffectItems Usual(JSONVoiceItems voices)
    {
        var items = new JSONEffectItems { match_voice = First(voices.match), result_win_voice = First(voices.result_win) };
        foreach (var (yaku, setting) in StagingFields.OfYaku(items))
        {
            setting.voice = First(StagingFields.GetVoices(voices, yaku));
            setting.move = setting.addon = JSONEffectSetting.Random;
        }
        return items;
    }

    static string First(string[] voices) => voices.FirstOrDefault(JSONEffectSetting.None);
}

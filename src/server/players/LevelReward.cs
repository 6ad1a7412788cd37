/*
 * Gathers what one level of one girl brings by filtering voices, staging, profile texts and
 * stories for that level, and puts each into the same form of category, id and name.
 */
namespace Zuvanta.Server.Players;

/// <summary>Something that a girl's level brings.</summary>
/// <param name="Category">"profile" for a text about her, "story" for one of her own that opens.</param>
sealed record LevelReward(string Category, string Id, string Name)
{
    /// <summary>
    /// Matches the exact level, not those below it, so a rise over several levels needs a call for
    /// each. The girl must be in the tables, since her entry is looked up directly.
    /// </summary>
    public static IEnumerable<LevelReward> At(GameTables tables, string girl, int level) =>
    [
        .. tables.Voices.Where(line => line.Level == level)
            .Select(line => new LevelReward("voice", GameTables.VoiceOf(girl, line.Number), $"ボイス「{line.SaidBy(tables.Girls[girl])}」")),
        .. tables.Staging.Movements.Where(option => option.Level == level).Select(static option => new LevelReward("effect", option.Id, $"登場「{option.Name}」")),
        .. tables.Staging.Effects.Where(option => option.Level == level).Select(static option => new LevelReward("effect", option.Id, $"背景「{option.Name}」")),
        .. tables.Girls[girl].Profile.Where(text => text.Key == level).Select(text => new LevelReward("profile", $"{girl}{level:D2}", "プロフィール")),
        .. tables.Stories.Where(story => story.Value.Unlock.Level == level && Story.GirlOf(story.Key) == girl)
            .Select(static story => new LevelReward("story", story.Key, $"物語「{story.Value.Title}」")),
    ];
}

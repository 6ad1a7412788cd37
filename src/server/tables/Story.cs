namespace Zuvanta.Server.Tables;

/// <summary>A story: how it is listed, what opens it, and the matches in it.</summary>
/// <param name="Category">1 a chapter of the main story, 2 a girl's own, 3 one of an event.</param>
/// <param name="Teaser">Two lines that make one want to read it.</param>
/// <param name="Reward">What the first reading brings.</param>
/// <param name="Icon">An outfit of the girl, or the place that is shown.</param>
/// <param name="Battles">By their numbers in the script.</param>
sealed record Story(int Category, string Title, string Teaser, Story.Terms Unlock, Gift Reward, string Icon, Dictionary<string, Story.Battle> Battles)
{
    const string GirlPrefix = "612";

    /// <summary>The girl whose own story has this id; none for other stories.</summary>
    public static string? GirlOf(string id) => id.StartsWith(GirlPrefix, StringComparison.Ordinal) ? id.Substring(GirlPrefix.Length, 3) : null;

    /// <param name="Matches">Matches played to their end until now, those in other stories included.</param>
    /// <param name="After">The story that has to be read before.</param>
    /// <param name="Level">What the girl has to reach.</param>
    /// <param name="Event">The event to which it belongs; its matches are those that have been played there.</param>
    public sealed record Terms(int Matches = 0, string? After = null, int Level = 0, string? Event = null);

    /// <param name="Opponent">The outfit of the girl who plays against the player.</param>
    /// <param name="SeedMode">How the cards are dealt: 0 as they come, 2 kindly.</param>
    public sealed record Battle(string Opponent, int ComputerLevel, int Rounds, int SeedMode);
}

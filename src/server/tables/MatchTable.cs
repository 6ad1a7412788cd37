namespace Zuvanta.Server.Tables;

/// <summary>What a match against the computer looks and sounds like.</summary>
/// <param name="Story">The terms of a story battle.</param>
sealed record MatchTable(string Music, string Stage, MatchTable.StoryTerms Story)
{
    public sealed record StoryTerms(int ComputerLevel, int Rounds);
}

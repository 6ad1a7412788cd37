namespace Zuvanta.Server.Tables;

/// <summary>What a match against the computer looks and sounds like.</summary>
/// <param name="Stages">Each match is played at one of them.</param>
/// <param name="Story">The terms of a story battle.</param>
sealed record MatchTable(string Music, string[] Stages, MatchTable.StoryTerms Story)
{
    public sealed record StoryTerms(int ComputerLevel, int Rounds);
}

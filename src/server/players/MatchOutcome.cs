namespace Zuvanta.Server.Players;

/// <summary>How a match against others has ended for one of its players.</summary>
/// <param name="Lead">Her points less those of the other side. Whoever leaves has lost.</param>
/// <param name="IsRanked">Whether it counts for the rank.</param>
/// <param name="IsDeserted">The player wasn't there at the end.</param>
sealed record MatchOutcome(string Room, int Rounds, int Points, int Lead, bool IsRanked, bool IsDeserted);

namespace Zuvanta.Server.Players;

/// <summary>How a match against others has ended for one of its players.</summary>
/// <param name="Lead">Her points less those of the other side. Whoever leaves has lost.</param>
/// <param name="IsRanked">It was played against whoever came, and not among friends.</param>
/// <param name="IsDeserted">The player wasn't there at the end.</param>
/// <param name="RoundsWon">Of those that were played to their end.</param>
/// <param name="HasWonKoikoi">The player has won a round in which she had said koi-koi.</param>
/// <param name="Contest">The number of the festival or the competition to which it belongs; empty for any other match.</param>
/// <param name="IsForDan">It counts for the dan of the practice hall in place of the rank.</param>
/// <param name="HasDoneTask">The player has done what the match had set her besides winning.</param>
sealed record MatchOutcome(string Room, int Rounds, int Points, int Lead, bool IsRanked, bool IsDeserted, int RoundsWon = 0, bool HasWonKoikoi = false, string Contest = "",
    bool IsForDan = false, bool HasDoneTask = false);

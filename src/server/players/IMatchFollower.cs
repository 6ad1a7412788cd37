namespace Zuvanta.Server.Players;

/// <summary>Whatever goes on by matches: goals, rankings, festivals. A new one needs nothing but a class.</summary>
interface IMatchFollower
{
    /// <summary>Called once for each player of a match against others, in the change that ends it, after the match itself has brought what it brings.</summary>
    /// <param name="result">What the player is told and may still buy. More can be added to it.</param>
    void Follow(Work work, Player player, MatchOutcome match, MatchResults.Entry result);
}

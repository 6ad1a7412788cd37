namespace Zuvanta.Server.Players;

/// <summary>Brings players into the rankings by their matches against others. Those among friends don't count.</summary>
sealed class RankedResults : IMatchFollower
{
    public void Follow(Work work, Player player, MatchOutcome match, MatchResults.Entry result)
    {
        if (!match.IsRanked) return;
        Standings.Add(work, player, Standings.Wins, match is { Lead: > 0, IsDeserted: false } ? 1 : 0);
        Standings.Set(work, player, Standings.Score, player.Get<Career>().score);
    }
}

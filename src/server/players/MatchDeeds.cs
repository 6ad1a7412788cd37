namespace Zuvanta.Server.Players;

/// <summary>Counts matches for goals. Those that were left before their end don't count.</summary>
sealed class MatchDeeds : IMatchFollower
{
    public void Follow(Work work, Player player, MatchOutcome match, MatchResults.Entry result)
    {
        if (match.IsDeserted) return;
        void Count(Deed deed, int times = 1) => Deeds.Add(work, player, deed, times);

        Count(Deed.Matches);
        Count(Deed.MatchesOfWeek);
        if (match.Lead > 0) Count(Deed.WonMatches);
        if (match.Lead < 0) Count(Deed.Defeats);
        if (match.RoundsWon == 0) return;
        Count(Deed.WonRounds, match.RoundsWon);
        Count(Deed.WonRoundsOfWeek, match.RoundsWon);
    }
}

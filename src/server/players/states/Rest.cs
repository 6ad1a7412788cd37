namespace Zuvanta.Server.Players;

/// <summary>Rested matches: some a day bring more, and those that aren't played wait.</summary>
sealed class Rest : IPlayerState
{
    public static string Name => "rest";

    public int left;

    /// <summary>The last day whose matches have been counted; 0 for a player who has played none yet.</summary>
    public int last_day;

    public int CountOn(int today, RewardTable.RestTerms terms) =>
        last_day == 0 ? terms.ADay : Math.Min(terms.Most, left + Math.Max(0, today - last_day) * terms.ADay);

    /// <summary>Uses one up; false if there is none.</summary>
    public bool Take(int today, RewardTable.RestTerms terms)
    {
        (left, last_day) = (CountOn(today, terms), today);
        if (left == 0) return false;
        left--;
        return true;
    }
}

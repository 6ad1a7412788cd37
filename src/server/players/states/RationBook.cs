namespace Zuvanta.Server.Players;

/// <summary>How much a player has left of a <see cref="Ration"/>.</summary>
class RationBook
{
    public int left;

    /// <summary>The last day whose share has been counted; 0 for a player who has used nothing yet.</summary>
    public int last_day;

    public int CountOn(int today, Ration terms) =>
        last_day == 0 ? terms.ADay : Math.Min(terms.Most, left + Math.Max(0, today - last_day) * terms.ADay);

    /// <summary>Uses one up; false if there is none.</summary>
    public bool Take(int today, Ration terms)
    {
        (left, last_day) = (CountOn(today, terms), today);
        if (left == 0) return false;
        left--;
        return true;
    }
}

namespace Zuvanta.Server.Players;

/// <summary>How much money players may spend in a month. Minors have a limit.</summary>
static class Spending
{
    const int MostOfChildren = 5_000, MostOfTeenagers = 20_000, NoLimit = 0;

    const int Youngest = 3, Oldest = 130;

    public static int SpentIn(Purchases purchases, int month) => purchases.made.Where(purchase => purchase.month == month).Sum(static purchase => purchase.yen);

    /// <summary>0 for no limit.</summary>
    public static int MostOf(Purchases purchases, DateTimeOffset now) => purchases.birth_year == 0 ? NoLimit : AgeOf(purchases.birth_year, purchases.birth_month, now) switch
    {
        < 16 => MostOfChildren,
        < 20 => MostOfTeenagers,
        _ => NoLimit,
    };

    /// <summary>Whoever hasn't told the month of birth can spend nothing.</summary>
    public static bool Allows(Purchases purchases, DateTimeOffset now, int yen)
    {
        if (yen == 0) return true;
        int most = MostOf(purchases, now);
        return purchases.birth_year > 0 && (most == NoLimit || SpentIn(purchases, Stalls.MonthOf(now)) + yen <= most);
    }

    /// <summary>Keeps the month of birth, which is told once. False if nobody can be born then, or another one has been told before.</summary>
    public static bool TellBirth(Purchases purchases, int year, int month, DateTimeOffset now)
    {
        if (purchases.birth_year > 0) return (purchases.birth_year, purchases.birth_month) == (year, month);
        if (month is < 1 or > 12 || AgeOf(year, month, now) is < Youngest or > Oldest) return false;
        (purchases.birth_year, purchases.birth_month) = (year, month);
        return true;
    }

    /// <summary>Counts from the first of the month.</summary>
    static int AgeOf(int year, int month, DateTimeOffset now) => (int)Math.Floor((Stalls.MonthOf(now) - (year * 12L + month)) / 12.0);
}

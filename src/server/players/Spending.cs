namespace Zuvanta.Server.Players;

/// <summary>How much money players may spend in a month.</summary>
static class Spending
{
    public static int SpentIn(Purchases purchases, int month) => purchases.made.Where(purchase => purchase.month == month).Sum(static purchase => purchase.yen);

    /// <summary>0 for no limit.</summary>
    public static int MostOf(Purchases purchases, DateTimeOffset now) =>
        purchases.birth_year == 0 ? BuyerAge.NoLimit : BuyerAge.MostFor(purchases.birth_year, purchases.birth_month, DateOf(now));

    /// <summary>Whoever hasn't told the month of birth can spend nothing.</summary>
    public static bool Allows(Purchases purchases, DateTimeOffset now, int yen)
    {
        if (yen == 0) return true;
        int most = MostOf(purchases, now);
        return purchases.birth_year > 0 && (most == BuyerAge.NoLimit || SpentIn(purchases, Stalls.MonthOf(now)) + yen <= most);
    }

    /// <summary>Keeps the month of birth, which is told once. False if nobody can be born then, or another one has been told before.</summary>
    public static bool TellBirth(Purchases purchases, int year, int month, DateTimeOffset now)
    {
        if (purchases.birth_year > 0) return (purchases.birth_year, purchases.birth_month) == (year, month);
        if (!BuyerAge.IsPossible(year, month, DateOf(now))) return false;
        (purchases.birth_year, purchases.birth_month) = (year, month);
        return true;
    }

    /// <summary>The date in Japan.</summary>
    static DateTime DateOf(DateTimeOffset time) => time.ToOffset(Work.Zone).Date;
}

namespace Zuvanta.Shop;

/// <summary>What follows from the month in which a buyer was born. The game and its server reckon with it alike.</summary>
public static class BuyerAge
{
    public const int NoLimit = 0;

    const int Youngest = 3, Oldest = 130;

    /// <summary>Whether somebody can have been born then.</summary>
    public static bool IsPossible(int year, int month, DateTime today) => month is >= 1 and <= 12 && YearsOf(year, month, today) is >= Youngest and <= Oldest;

    /// <summary>The most money that may be spent in a month. Only minors have a limit.</summary>
    public static int MostFor(int year, int month, DateTime today) => YearsOf(year, month, today) switch
    {
        < 16 => 5_000,
        < 20 => 20_000,
        _ => NoLimit,
    };

    /// <summary>Full ones, counted from the first of the month.</summary>
    static int YearsOf(int year, int month, DateTime today) => (int)Math.Floor((today.Year * 12L + today.Month - (year * 12L + month)) / 12.0);
}

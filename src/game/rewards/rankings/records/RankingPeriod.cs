namespace Zuvanta.Rewards;

/// <summary>The days, weeks and seasons of the rankings, which the game and its server count alike. Each begins at midnight in Japan.</summary>
public static class RankingPeriod
{
    public const int Daily = 1, Weekly = 2, Term = 3;

    const int DaysPerWeek = 7, MonthsPerYear = 12;

    static readonly TimeSpan japan = TimeSpan.FromHours(9);

    /// <summary>The number of the period to which a time belongs. A ranking of another kind has only one, 0.</summary>
    /// <param name="utc">In UTC.</param>
    public static int NumberAt(int mode, DateTime utc)
    {
        var now = utc + japan;
        int day = (int)(now.Ticks / TimeSpan.TicksPerDay);
        return mode switch
        {
            Daily => day,
            Weekly => day / DaysPerWeek,
            Term => now.Year * MonthsPerYear + now.Month - 1,
            _ => 0,
        };
    }

    /// <summary>The numbers of its first and its last day.</summary>
    public static (int First, int Last) DaysOf(int mode, int number)
    {
        return mode switch
        {
            Daily => (number, number),
            Weekly => (number * DaysPerWeek, (number + 1) * DaysPerWeek - 1),
            Term => (FirstOf(number), FirstOf(number + 1) - 1),
            _ => (0, 0),
        };

        static int FirstOf(int month) => new DateOnly(month / MonthsPerYear, month % MonthsPerYear + 1, 1).DayNumber;
    }
}

namespace Zuvanta.Server.Battle;

/// <summary>A month of the practice hall, as it is in Japan.</summary>
readonly record struct DojoSeason(DateTimeOffset Start)
{
    public static DojoSeason At(DateTimeOffset now)
    {
        var there = now.ToOffset(Work.Zone);
        return new(new(there.Year, there.Month, 1, 0, 0, 0, Work.Zone));
    }

    public string Id => Start.ToString("yyyyMM");

    public int Month => Start.Month;

    /// <summary>The last second that belongs to it.</summary>
    public DateTimeOffset End => Start.AddMonths(1).AddSeconds(-1);

    /// <summary>Whether one girl has to play a whole run.</summary>
    public bool IsHard(Work work) => work.Tables.Get<CompetitionTable>().HardMonths.Contains(Month);
}

/*
 * Checks HomeEffect.checkTime at the edges of seasons and hours, by taking the first ground in a
 * list that fits a moment.
 */
namespace Zuvanta.Tests;

/// <summary>Which ground the house has at a moment.</summary>
public sealed class HomeGroundTests
{
    const int Hour = 3600;

    /// <summary>
    /// Order counts, as the first match wins: the last ground has no bounds, fits at every tested
    /// moment and would hide those behind it. The year 2000 is ignored. Hours are seconds of the
    /// day, so evening begins at 64800 and 17:59:59, which is 64799, is still usual.
    /// </summary>
    static readonly HomeBGItem[] grounds =
    [
        new() { home_bg_id = "winter", datetime_start = new(2000, 12, 1), datetime_end = new(2000, 12, 31, 23, 59, 59) },
        new() { home_bg_id = "evening", datetime_start = new(2000, 7, 1), datetime_end = new(2000, 9, 30, 23, 59, 59), time_start = 18 * Hour, time_end = 24 * Hour },
        new() { home_bg_id = "usual" },
    ];

    [Theory]
    [InlineData("2026-08-10 17:59:59", "usual")]
    [InlineData("2026-08-10 18:00:00", "evening")]
    [InlineData("2026-08-10 23:59:59", "evening")]
    [InlineData("2026-08-11 00:00:00", "usual")]
    [InlineData("2026-10-01 20:00:00", "usual")]
    [InlineData("2026-12-31 23:59:59", "winter")]
    public void The_first_ground_whose_season_and_hour_it_is_counts(string now, string ground) =>
        Assert.Equal(ground, grounds.First(item => HomeEffect.checkTime(item, ParseDateTime(now))).home_bg_id);
}

/*
 * Checks how a span of dates is compared with a moment, and how the server's time becomes the
 * client's clock.
 */
namespace Zuvanta.Tests;

public sealed class ClockTests : ServerStage
{
    /// <summary>
    /// A span in the year 2000 ignores the year of the moment; one in 2031 doesn't hold in 2032. An
    /// empty or unreadable start makes the span invalid.
    /// </summary>
    [Theory]
    [InlineData("2000-12-20 00:00:00", "2000-12-31 23:59:59", "2031-12-25 12:00:00", true)]
    [InlineData("2000-12-20 00:00:00", "2000-12-31 23:59:59", "2031-12-19 12:00:00", false)]
    [InlineData("2000-2-1T0:0:0", "2000-2-29T0:0:0", "2031-02-28 00:00:00", true)]
    [InlineData("2031-12-20 00:00:00", "2031-12-31 23:59:59", "2032-12-25 12:00:00", false)]
    [InlineData("", "2031-12-31 23:59:59", "2031-12-25 12:00:00", false)]
    [InlineData("soon", "2031-12-31 23:59:59", "2031-12-25 12:00:00", false)]
    public void Dates_of_the_year_2000_come_round_every_year(string start, string end, string now, bool isValid) =>
        Assert.Equal(isValid, IsValidDate(start, end, ParseDateTime(now)));

    [Fact]
    public void The_clock_is_the_servers()
    {
        // Five hours ahead, so that the machine's own time would fail the range below.
        var later = DateTimeOffset.UtcNow.AddHours(5);
        Replies["check/system"] = $$"""{"server_time":{{later.ToUnixTimeMilliseconds()}}}""";
        Finish(client.CheckServerStatus());
        Assert.Equal(0, UtcNow.Ticks % TimeSpan.TicksPerSecond);
        // The clock has whole seconds, so it may lie up to one second below.
        Assert.InRange(UtcNow, later.UtcDateTime.AddSeconds(-1), later.UtcDateTime.AddMinutes(5));
        Assert.Equal("2024-3-5T7:4:9", DateTimeToString(ParseDateTime("2024-03-05 07:04:09")));
    }
}

/*
 * Checks which lines HomeCanvas.DrawLots puts into the draw for a moment, a level and a rarity.
 * Draw builds the player around the shared table and returns the lots as short numbers, a line
 * appearing as many times as its weight. The saved and pending fields carry the rest of a spoken
 * line from one draw to the next within a test.
 */
namespace Zuvanta.Tests;

/// <summary>Which lines a girl may say at a moment.</summary>
public sealed class HomeVoiceTests
{
    /// <summary>
    /// The times are seconds of the day, so 18000 to 39599 is 05:00:00 to 10:59:59. The last line
    /// belongs to another girl: were it drawn, its number would show as a fourth 2010.
    /// </summary>
    static readonly HomeVoiceItem[] lines =
    [
        Line("2010", weight: 3),
        Line("2020", from: 18000, to: 39599),
        Line("2030", dates: ("2000-12-01 00:00:00", "2000-12-31 23:59:59"), hours: 8),
        Line("2050", level: 10, hours: 6),
        Line("2060", rarity: 3),
        Line("2330", type: 1),
        new() { voice_id = "30022010", weight = 1 },
    ];

    readonly LocalSaveData saved = new();
    readonly Dictionary<string, DateTime> pending = [];

    /// <summary>
    /// On the birthday, 5 May, level 25 replaces the whole draw by 2340, which is not in the table;
    /// at level 24 the usual lines stay.
    /// </summary>
    [Theory]
    [InlineData("2026-07-01 12:00:00", 1, 1, "2010 2010 2010")]
    [InlineData("2026-07-01 08:00:00", 1, 1, "2010 2010 2010 2020")]
    [InlineData("2026-12-24 12:00:00", 1, 1, "2010 2010 2010 2030")]
    [InlineData("2026-07-01 12:00:00", 10, 3, "2010 2010 2010 2050 2060")]
    [InlineData("2026-05-05 12:00:00", 24, 1, "2010 2010 2010 2050")]
    [InlineData("2026-05-05 12:00:00", 25, 1, "2340")]
    public void A_line_fits_the_season_the_hour_and_how_well_she_knows_the_player(string now, int level, int rarity, string lots) =>
        Assert.Equal(lots, Draw(now, level, rarity));

    [Fact]
    public void A_line_rests_after_it_was_said()
    {
        Assert.Equal("2010 2010 2010 2030", Draw("2026-12-24 12:00:00"));
        // The draw at 12:00 has put into pending when 2030 may come again, 8 hours later. Storing
        // it is what makes the line rest, until 20:00:00 exactly.
        saved.waitUntilVoiceHour["30012030"] = DateTimeToString(pending["30012030"]);
        Assert.Equal("2010 2010 2010", Draw("2026-12-24 19:59:59"));
        Assert.Equal("2010 2010 2010 2030", Draw("2026-12-24 20:00:00"));
        Assert.Equal("2030", Draw("2026-12-24 20:00:00", played: ["30012010"]));
    }

    string Draw(string now, int level = 1, int rarity = 1, params string[] played)
    {
        var data = new UserDataJSONFormatChild { profile = new() { main_character = "10010011" }, effects = new() { char_level = level }, home_voice_tbl = lines, birth = new() { month = 5, day = 5 } };
        // Cuts off the first four digits, so 30012010 becomes 2010.
        return string.Join(' ', HomeCanvas.DrawLots(data, ParseDateTime(now), rarity, played, saved, pending).Select(static id => id[4..]));
    }

    static HomeVoiceItem Line(string number, int weight = 1, int level = 1, int rarity = 0, int type = 0, int hours = 0, float from = 0, float to = 0, (string From, string To) dates = default) => new()
    {
        voice_id = "3001" + number, weight = weight, char_level = level, char_rare = rarity, type = type, interval_hour = hours,
        time_start = from, time_end = to, datetime_start = dates.From ?? "", datetime_end = dates.To ?? "",
    };
}

namespace Zuvanta.Server.Players;

/// <summary>What players have done on each day, for the rankings. Whoever causes something that a ranking counts adds it here.</summary>
static class Standings
{
    /// <summary>Deeds, as the table of rankings names them.</summary>
    public const string Wins = "wins", Score = "score", Medals = "medals", Dans = "dans";

    /// <summary>The same dans, by the girls with whom they were reached.</summary>
    public const string DansOfGirls = "dansOfGirls";

    public static readonly string[] All = [Wins, Score, Medals, Dans, DansOfGirls];

    /// <summary>The day of what doesn't belong to any.</summary>
    const int Always = 0;

    /// <summary>Counts something for the player and the girl who plays for her. Even 0 brings her into the ranking.</summary>
    /// <param name="girl">None for the main one.</param>
    public static void Add(Work work, Player player, string deed, int count, string? girl = null) => work.Data.Execute(
        "INSERT INTO standings VALUES (@1, @2, @3, @4, @5) ON CONFLICT DO UPDATE SET count = count + excluded.count",
        deed, work.Today, player.Id, girl ?? player.Get<Companions>().MainGirl, count);

    /// <summary>Keeps what isn't counted by days but simply is so now.</summary>
    public static void Set(Work work, Player player, string deed, int count) =>
        work.Data.Execute("INSERT OR REPLACE INTO standings VALUES (@1, @2, @3, '', @4)", deed, Always, player.Id, count);

    /// <summary>What everybody has done in some days, in no order.</summary>
    public static List<Place> List(Work work, string deed, int first, int last)
    {
        bool isOfGirls = deed == DansOfGirls;
        var places = work.Data.List(
            $"SELECT user_id, max(girl), sum(count) FROM standings WHERE deed = @1 AND day BETWEEN @2 AND @3 GROUP BY user_id{(isOfGirls ? ", girl" : "")}",
            static row => new Place(row.GetString(0), row.GetString(1), row.GetInt64(2)), isOfGirls ? Dans : deed, first, last);
        foreach (var computer in ComputerPlayer.All(work.Tables))
            if (computer.CountOf(work, deed, first, last) is { } count) places.Add(new(computer.Id, isOfGirls ? computer.Girl : "", count));
        return places;
    }

    /// <param name="Girl">With whom it was done; of use only where girls are compared.</param>
    public readonly record struct Place(string User, string Girl, long Count);
}

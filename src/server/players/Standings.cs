namespace Zuvanta.Server.Players;

/// <summary>What players have done on each day, for the rankings. Whoever causes something that a ranking counts adds it here.</summary>
static class Standings
{
    /// <summary>Deeds, as the table of rankings names them.</summary>
    public const string Wins = "wins", Score = "score", Medals = "medals", Dans = "dans";

    /// <summary>The day of what doesn't belong to any.</summary>
    const int Always = 0;

    /// <summary>Counts something for the player and the girl who plays for her. Even 0 brings her into the ranking.</summary>
    public static void Add(Work work, Player player, string deed, int count) => work.Data.Execute(
        "INSERT INTO standings VALUES (@1, @2, @3, @4, @5) ON CONFLICT DO UPDATE SET count = count + excluded.count",
        deed, work.Today, player.Id, player.Get<Companions>().MainGirl, count);

    /// <summary>Keeps what isn't counted by days but simply is so now.</summary>
    public static void Set(Work work, Player player, string deed, int count) =>
        work.Data.Execute("INSERT OR REPLACE INTO standings VALUES (@1, @2, @3, '', @4)", deed, Always, player.Id, count);
}

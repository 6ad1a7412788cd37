namespace Zuvanta.Server.Tables;

/// <summary>A festival in its turn.</summary>
/// <param name="Turn">Counts all festivals that there have been.</param>
/// <param name="End">When the next one begins.</param>
sealed record Festival(FestivalTable.Kind Kind, int Turn, DateTimeOffset Start, DateTimeOffset End)
{
    /// <summary>The girl who brings most medals this time, and the one who comes second.</summary>
    public (string First, string Second) GirlsOf(GameTables tables)
    {
        string[] girls = [.. tables.Girls.Keys.Order(StringComparer.Ordinal)];
        int first = (Turn % girls.Length + girls.Length) % girls.Length;
        return (girls[first], girls[(first + 1) % girls.Length]);
    }
}

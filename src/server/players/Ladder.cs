namespace Zuvanta.Server.Players;

/// <summary>How ranks and their classes follow from the score.</summary>
static class Ladder
{
    /// <summary>Adds to the score or takes from it. The rank rises or falls by one at most.</summary>
    public static void Move(GameTables tables, Career career, int score)
    {
        career.score = Math.Max(0, career.score + score);
        int[][] classes = ClassesOf(tables, career.rank);
        if (career.score >= classes[^1][1] && ClassesOf(tables, career.rank + 1).Length > 0) career.rank++;
        // The bar on the screen reaches its lower end a point above it.
        else if (career.score <= classes[0][0] + 1 && career.rank > 1) career.rank--;
        career.highest_rank = Math.Max(career.highest_rank, career.rank);
        Settle(tables, career);
    }

    /// <summary>Finds the class within the rank.</summary>
    public static void Settle(GameTables tables, Career career)
    {
        int[][] classes = ClassesOf(tables, career.rank);
        career.rank_class = Math.Min(classes.Count(bounds => career.score >= bounds[1]), classes.Length - 1);
    }

    static int[][] ClassesOf(GameTables tables, int rank)
    {
        string key = rank.ToString("D2");
        return [.. tables.Ranks.Where(row => row.Key.StartsWith(key, StringComparison.Ordinal)).OrderBy(static row => row.Key, StringComparer.Ordinal)
            .Select(static row => row.Value)];
    }
}

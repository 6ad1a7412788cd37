namespace Zuvanta.Server.Tables;

/// <summary>Lower and upper bound of the score by rank (two digits) and class.</summary>
sealed class RankTable : Dictionary<string, int[]>, ITable
{
    public static string Name => "ranks";

    /// <summary>The score with which nothing is left to reach.</summary>
    public int Highest => Values.Max(static bounds => bounds[1]);

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        foreach (var (key, bounds) in this)
            if (bounds is not [var down, var up] || down >= up) yield return $"{key} needs a lower and a higher score.";
        if (!ContainsKey("010")) yield return "The first rank is missing.";
    }
}

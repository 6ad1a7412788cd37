namespace Zuvanta.Server.Tables;

/// <summary>Halves of titles by their ids.</summary>
sealed class TitleTable : Dictionary<string, Title>, ITable
{
    public static string Name => "titles";

    /// <summary>All first halves, or all second ones.</summary>
    public Title[] HalvesOf(int half) => [.. Values.Where(title => title.Half == half)];
}

/*
 * Looks up the ids of the starting items and titles in the tables that define them and yields a
 * sentence for each one missing there; amounts aren't checked.
 */
namespace Zuvanta.Server.Tables;

/// <summary>What a new player has.</summary>
sealed record StartTable(int Coins, int Gems, Dictionary<string, int> Items, string[] Titles) : ITable
{
    public static string Name => "start";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        foreach (string item in Items.Keys)
            if (!tables.Items.ContainsKey(item)) yield return $"There is no item {item}.";
        foreach (string title in Titles)
            if (!tables.Titles.ContainsKey(title)) yield return $"There is no title {title}.";
    }
}

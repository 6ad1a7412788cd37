/*
 * Holds the raids under the ids of festival kinds; FestivalTable looks here for each kind of mode
 * 2.
 */
namespace Zuvanta.Server.Tables;

/// <summary>The raids by the number of their event.</summary>
sealed class RaidTable : Dictionary<string, Raid>, ITable
{
    public static string Name => "raids";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        // One message covers both an unknown reward and Hp of 0 or less.
        foreach (var (id, raid) in this)
            if (!tables.Items.ContainsKey(raid.Reward) || raid.Hp <= 0) yield return $"{id} needs a reward of items.json and something to strike at.";
    }
}

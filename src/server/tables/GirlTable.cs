/*
 * Holds the girls by id and checks each against the outfits drawn for her and the items that can
 * be presents.
 */
namespace Zuvanta.Server.Tables;

/// <summary>The girls by their ids.</summary>
sealed class GirlTable : Dictionary<string, Girl>, ITable
{
    public static string Name => "characters";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        foreach (var (id, girl) in this)
        {
            if (!tables.Outfits.ContainsKey(GameTables.FirstOutfitOf(id))) yield return $"{id} has no figure.";
            // Only exactly two numbers fit, so [3] and [3, 5, 1] are reported as well.
            if (girl.Birthday is not [>= 1 and <= 12, >= 1 and <= 31]) yield return $"The birthday of {id} isn't a month and a day.";
            if (girl.Presents.Length != 5) yield return $"{id} must like five presents best.";
            // An unknown item gives null, which fails the pattern just as Exp 0 does.
            foreach (string present in girl.Presents)
                if (tables.Items.GetValueOrDefault(present) is not { Exp: > 0 }) yield return $"{id} likes {present}, which is no present in items.json.";
        }
    }
}

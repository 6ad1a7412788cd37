/*
 * Holds the items by id and checks the form of the ids and that the currencies exist.
 */
namespace Zuvanta.Server.Tables;

/// <summary>Everything of which players can own a number, by its id.</summary>
sealed class ItemTable : Dictionary<string, Item>, ITable
{
    public static string Name => "items";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        // Item.TypeOf cuts the kind out of the second to fourth digit, so ids need this form.
        foreach (string id in Keys)
            if (id.Length != 8 || !id.All(char.IsAsciiDigit)) yield return $"{id} isn't an id of eight digits.";
        foreach (string currency in (string[])[Item.Coins, Item.FreeGems, Item.PaidGems])
            if (!ContainsKey(currency)) yield return $"The currency {currency} is missing.";
    }
}

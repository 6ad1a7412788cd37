namespace Zuvanta.Server.Tables;

/// <summary>Some of an item, as the tables give it away.</summary>
sealed record Gift(string Item, int Count)
{
    /// <summary>For tables that give something away.</summary>
    public static IEnumerable<string> FindFaults(GameTables tables, IEnumerable<Gift> gifts) =>
        gifts.Where(gift => !Gifts.CanBeGiven(tables, gift.Item) || gift.Count <= 0).Select(static gift => $"{gift.Count} of {gift.Item} can't be given.");
}

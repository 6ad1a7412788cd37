namespace Zuvanta.Server.Players;

/// <summary>How many of each item the player owns.</summary>
sealed class Bag : IPlayerState
{
    public static string Name => "bag";

    public SortedDictionary<string, int> items = new(StringComparer.Ordinal);

    /// <summary>Kinds that the player has been given for the first time and hasn't used yet.</summary>
    public SortedSet<string> unused = new(StringComparer.Ordinal);

    public int Count(string item) => items.GetValueOrDefault(item);

    public void Give(string item, int count)
    {
        if (items.TryAdd(item, 0)) unused.Add(item);
        items[item] = (int)Math.Min((long)items[item] + count, int.MaxValue);
    }

    /// <summary>False if there aren't as many; nothing is taken then.</summary>
    public bool Take(string item, int count)
    {
        if (count <= 0 || count > Count(item)) return false;
        items[item] -= count;
        unused.Remove(item);
        return true;
    }
}

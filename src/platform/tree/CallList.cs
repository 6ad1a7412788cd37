namespace Zuvanta.Platform;

/// <summary>Things to go through once a frame, in the order in which they came; they may come and go meanwhile.</summary>
sealed class CallList<T> where T : class
{
    readonly List<T?> items = [];
    readonly Dictionary<T, int> places = [];
    bool hasGaps;

    public int Count => items.Count;

    /// <summary>None where the item has left.</summary>
    public T? this[int index] => items[index];

    public void Add(T item)
    {
        if (places.TryAdd(item, items.Count)) items.Add(item);
    }

    public void Remove(T item)
    {
        if (!places.Remove(item, out int place)) return;
        items[place] = null;
        hasGaps = true;
    }

    /// <summary>Closes the gaps; only while nobody goes through the list.</summary>
    public void Tidy()
    {
        if (!hasGaps) return;
        hasGaps = false;
        items.RemoveAll(static item => item == null);
        for (int i = 0; i < items.Count; i++) places[items[i]!] = i;
    }
}

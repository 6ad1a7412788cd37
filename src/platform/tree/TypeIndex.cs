/*
 * Files each component under its class, base classes and interfaces, so that a lookup reads a
 * single entry. Add and Remove both take their keys from KeysOf, which keeps the entries in step.
 * An entry lists its components in the order they were added and makes an array of them on demand.
 */
namespace Zuvanta.Platform;

/// <summary>All active components by type, base type and interface, so that looking one up is no walk over the tree.</summary>
sealed class TypeIndex
{
    /// <summary>
    /// Shared by all indexes, as the keys depend on the type alone.
    /// </summary>
    static readonly Dictionary<Type, Type[]> TypesOf = [];

    readonly Dictionary<Type, Entry> entries = [];

    public void Add(Component component)
    {
        foreach (var type in KeysOf(component.GetType())) Get(type).Add(component);
    }

    public void Remove(Component component)
    {
        foreach (var type in KeysOf(component.GetType())) Get(type).Remove(component);
    }

    /// <summary>
    /// An entry outlives its last component, hence the check of the count.
    /// </summary>
    public T? First<T>() where T : class =>
        entries.TryGetValue(typeof(T), out var entry) && entry.Components.Count > 0 ? (T)(object)entry.Components[0] : null;

    /// <summary>In the order of activation. The array is never changed, so it may be walked while objects come and go.</summary>
    public T[] All<T>() where T : class => entries.TryGetValue(typeof(T), out var entry) ? entry.Snapshot<T>() : [];

    Entry Get(Type type)
    {
        if (!entries.TryGetValue(type, out var entry)) entries[type] = entry = new Entry();
        return entry;
    }

    static Type[] KeysOf(Type type)
    {
        if (TypesOf.TryGetValue(type, out var known)) return known;
        var keys = new List<Type>();
        for (var up = type; up != null && up != typeof(object); up = up.BaseType) keys.Add(up);
        // Interfaces of the core library get no key: asking for IDisposable finds nothing.
        var system = typeof(object).Assembly;
        keys.AddRange(type.GetInterfaces().Where(face => face.Assembly != system));
        return TypesOf[type] = [.. keys];
    }

    sealed class Entry
    {
        /// <summary>
        /// Null after a change; otherwise a T[] for the very type that is the entry's key, so the
        /// cast in Snapshot holds.
        /// </summary>
        Array? snapshot;

        public List<Component> Components { get; } = [];

        public void Add(Component component)
        {
            Components.Add(component);
            snapshot = null;
        }

        public void Remove(Component component)
        {
            Components.Remove(component);
            // Dropped, not edited, so a loop over the old array goes on undisturbed.
            snapshot = null;
        }

        public T[] Snapshot<T>() where T : class
        {
            if (snapshot != null) return (T[])snapshot;
            var all = new T[Components.Count];
            for (int i = 0; i < all.Length; i++) all[i] = (T)(object)Components[i];
            snapshot = all;
            return all;
        }
    }
}

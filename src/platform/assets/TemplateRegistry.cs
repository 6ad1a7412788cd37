/*
 * Maps a type and an address to a function that builds the asset; a lookup itself builds nothing.
 * Types are compared exactly, so asking for a base class of the registered type finds nothing.
 */
namespace Zuvanta.Platform;

/// <summary>The assets that code builds: by exact address, or a whole family by pattern.</summary>
sealed class TemplateRegistry
{
    readonly Dictionary<(Type Type, string Address), Func<object>> exact = [];
    readonly List<(Type Type, AddressPattern Pattern, Func<IReadOnlyDictionary<string, string>, object> Build)> patterns = [];

    public void Add<T>(string address, Func<T> build) where T : class
    {
        if (!exact.TryAdd((typeof(T), address), build)) throw new ArgumentException($"{address} is already registered.");
    }

    public void Add<T>(string pattern, Func<IReadOnlyDictionary<string, string>, T> build) where T : class =>
        patterns.Add((typeof(T), new AddressPattern(pattern), build));

    public Func<object>? FindExact(Type type, string address) => exact.GetValueOrDefault((type, address));

    public Func<object>? FindPattern(Type type, string address)
    {
        // Patterns are tried in the order of registration and the first match wins, so a narrower
        // one must be added before a wider one.
        foreach (var (built, pattern, build) in patterns)
            if (built == type && pattern.Match(address) is { } values) return () => build(values);
        return null;
    }
}

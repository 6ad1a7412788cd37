using System.Text;

namespace Zuvanta.Server.Players;

/// <summary>What is kept of one player, read when it is needed. Changes are stored by <see cref="Save"/>.</summary>
sealed class Player(Transaction data, string id)
{
    readonly Dictionary<string, (object State, string? Stored)> states = [];
    Dictionary<string, string>? stored;

    public string Id => id;

    /// <summary>A state in which nothing has been stored yet is a new one.</summary>
    public T Get<T>() where T : class, IPlayerState, new()
    {
        if (states.TryGetValue(T.Name, out var known)) return (T)known.State;
        stored ??= data.List("SELECT name, value FROM states WHERE user_id = @1", static row => (row.GetString(0), row.GetString(1)), id).ToDictionary();
        string? text = stored.GetValueOrDefault(T.Name);
        var state = text == null ? new T() : (T)Json.Read(Encoding.UTF8.GetBytes(text), typeof(T))!;
        states[T.Name] = (state, text);
        return state;
    }

    public void Save()
    {
        foreach (var (name, (state, before)) in states)
        {
            string now = Encoding.UTF8.GetString(Json.Write(state));
            if (now != before) data.Execute("INSERT OR REPLACE INTO states VALUES (@1, @2, @3)", id, name, now);
        }
    }

    /// <summary>Fails if there is anything to save.</summary>
    public void ExpectNoChange()
    {
        foreach (var (name, (state, before)) in states)
        {
            object untouched = before == null ? Activator.CreateInstance(state.GetType())! : Json.Read(Encoding.UTF8.GetBytes(before), state.GetType())!;
            if (!Json.Write(untouched).AsSpan().SequenceEqual(Json.Write(state)))
                throw new InvalidOperationException($"A reading changes \"{name}\", which isn't kept. Requests that change something are declared with Post or Delete.");
        }
    }
}

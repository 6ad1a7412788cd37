using System.Collections.Concurrent;

namespace Zuvanta.Server.Hosting;

/// <summary>When each player was last heard of: nobody need wait for others where there are none.</summary>
sealed class Presence
{
    /// <summary>Whoever hasn't been heard of for so long has gone.</summary>
    static readonly TimeSpan longestSilence = TimeSpan.FromMinutes(10);

    readonly ConcurrentDictionary<string, long> players = [];

    public void Note(string user) => players[user] = Environment.TickCount64;

    /// <summary>Whoever has been signed out everywhere is gone at once.</summary>
    public void Forget(string user) => players.TryRemove(user, out _);

    public bool Knows(string user) => players.ContainsKey(user);

    public bool HasOthers(string user) => players.Any(other => other.Key != user && !Pace.IsOver(other.Value, longestSilence));
}

using System.Collections.Concurrent;

namespace Zuvanta.Server.Hosting;

/// <summary>Who has a match to go back to, or a room that waits for a friend. The battle rooms keep it, and games are told of it when they sign in.</summary>
sealed class OpenMatches
{
    readonly ConcurrentDictionary<string, bool> players = [];

    public bool IsAwaited(string user) => players.ContainsKey(user);

    public void Set(string user, bool isAwaited)
    {
        if (isAwaited) players[user] = true;
        else players.TryRemove(user, out _);
    }
}

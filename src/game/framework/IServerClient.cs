namespace Zuvanta.Framework;

/// <summary>Talks to the game server for all screens; without one the game is played alone.</summary>
public interface IServerClient
{
    bool IsSignedIn { get; }

    bool KnowsPlayer { get; }
}

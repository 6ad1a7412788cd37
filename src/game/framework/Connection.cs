namespace Zuvanta.Framework;

/// <summary>What screens have to know of the game server.</summary>
public static class Connection
{
    /// <summary>The server's address without a path.</summary>
    public static string ServerURL { get; set; } = "http://localhost";

    /// <summary>A sign-in is still to be answered.</summary>
    public static bool IsSigningIn => Stage.Find<IServerClient>() is { IsSignedIn: false };

    /// <summary>Nothing is known of the player yet, but will be.</summary>
    public static bool AwaitsPlayer => Stage.Find<IServerClient>() is { KnowsPlayer: false };
}

namespace Zuvanta.Api;

/// <summary>Lets every screen call the client of the game server by one name.</summary>
public static class ServerClient
{
    /// <summary>The title makes it, so that it is there wherever somebody has signed in.</summary>
    public static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;
}

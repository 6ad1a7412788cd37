namespace Zuvanta.Online;

/// <summary>A friends' room that waits for the player.</summary>
public sealed class NetworkReservedRoom
{
    /// <summary>Empty when no room is reserved.</summary>
    public string password = "";
}

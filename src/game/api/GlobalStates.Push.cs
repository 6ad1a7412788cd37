namespace Zuvanta.Api;

// Messages to this device while the game is closed. The token comes from a service that desktops don't have; until one does, it stays empty.
public static partial class GlobalStates
{
    /// <summary>Where the server can send messages for this device.</summary>
    public static string PushToken { get; private set; } = "";

    /// <summary>The server has been told in this run.</summary>
    public static bool IsSendPushToken { get; private set; }

    public static void OnTokenReceived(object? sender, string token) => PushToken = token;

    /// <summary>Tells the server once, as soon as there is a token.</summary>
    public static void SendPushToken()
    {
        if (IsSendPushToken || PushToken.Length == 0 || OutGameAPIDataManager.instance is not { } client) return;
        IsSendPushToken = true;
        client.PostPushToken(PushToken, null);
    }
}

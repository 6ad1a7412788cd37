namespace Zuvanta;

// Messages to this device while the game is closed.
public static partial class GlobalStates
{
    /// <summary>The service of the system on which the game runs; none if it has none.</summary>
    public static IPushService? SystemPushService { get; set; }

    /// <summary>The service as soon as it is in use.</summary>
    public static IPushService? pushServiceApp { get; private set; }

    /// <summary>Where the server can send messages for this device.</summary>
    public static string PushToken { get; private set; } = "";

    /// <summary>The server has been told in this run.</summary>
    public static bool IsSendPushToken { get; private set; }

    public static void InitPushService()
    {
        if (pushServiceApp != null || SystemPushService is not { } service) return;
        pushServiceApp = service;
        service.TokenReceived += OnTokenReceived;
        service.MessageReceived += OnMessageReceived;
        service.RequestPermission();
    }

    public static void OnTokenReceived(object? sender, string token) => PushToken = token;

    /// <summary>The system shows messages; the game has nothing to do with them.</summary>
    public static void OnMessageReceived(object? sender, string message) { }

    /// <summary>Tells the server once, as soon as there is a token.</summary>
    public static void SendPushToken()
    {
        if (IsSendPushToken || PushToken.Length == 0 || OutGameAPIDataManager.instance is not { } client) return;
        IsSendPushToken = true;
        client.PostPushToken(PushToken, null);
    }
}

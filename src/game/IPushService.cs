namespace Zuvanta;

/// <summary>Brings messages to this device while the game is closed. Telephones have such a service, desktops don't.</summary>
public interface IPushService
{
    /// <summary>Tells the token with which a server can reach this device, and each new one.</summary>
    event EventHandler<string> TokenReceived;

    event EventHandler<string> MessageReceived;

    /// <summary>Asks the player whether messages may be shown; the game goes on the same either way.</summary>
    void RequestPermission();
}

namespace Zuvanta.Api;

/// <summary>What this copy of the game shares with its server. Nothing of it stands in the code.</summary>
public sealed record ApiSettings
{
    /// <summary>The game server's address without a path.</summary>
    public string Address { get; init; } = "";

    /// <summary>Another one, to which developers can switch.</summary>
    public string LocalAddress { get; init; } = "";

    /// <summary>Where there may be newer content than that of this copy.</summary>
    public string? ContentAddress { get; init; }

    public string ApiKey { get; init; } = "";

    public string DeveloperWord { get; init; } = "";

    /// <summary>Whom developers ask about when they try out a server.</summary>
    public string TestUserID { get; init; } = "";

    /// <summary>Cipher the files on this machine; see <see cref="Crypto.guids"/>.</summary>
    public string[] FileKeys { get; init; } = ["", "", "", ""];

    /// <summary>Where the players' data lie if the game has brought the server itself.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The game's own server lets no other machine in.</summary>
    public bool IsAlone => DataFolder != null;

    /// <summary>Names this device to the server, where the device has such a name.</summary>
    public string? AdvertisingID { get; init; }

    public static ApiSettings Current { get; private set; } = new();

    /// <summary>Before this, the files on this machine can't be read either.</summary>
    public static bool AreKnown { get; private set; }

    public static void Use(ApiSettings settings)
    {
        (Current, AreKnown) = (settings, true);
        OutGameAPIDataManager.serverURL = settings.Address;
        Crypto.guids = settings.FileKeys;
    }
}

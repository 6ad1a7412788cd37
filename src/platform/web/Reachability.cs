using System.Net.NetworkInformation;

namespace Zuvanta.Platform;

/// <summary>Tells whether this machine is connected to anything, without sending a request.</summary>
public static class Reachability
{
    public static bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>The address can be asked at all; a server on this machine needs no network.</summary>
    public static bool CanReach(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var uri) && (uri.IsLoopback || HasNetwork);
}

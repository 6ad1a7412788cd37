using System.Net;

namespace Zuvanta.Platform;

/// <summary>The system's web proxy, but never for a server on this machine, which a proxy elsewhere can't reach.</summary>
public sealed class RemoteProxy : IWebProxy
{
    public static readonly RemoteProxy Instance = new();

    public ICredentials? Credentials
    {
        get => HttpClient.DefaultProxy.Credentials;
        set => HttpClient.DefaultProxy.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => destination.IsLoopback ? null : HttpClient.DefaultProxy.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
}

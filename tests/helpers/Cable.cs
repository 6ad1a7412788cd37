using System.Net;
using System.Net.Sockets;

namespace Zuvanta.Tests;

/// <summary>A way to a server on this machine that can be cut.</summary>
public sealed class Cable : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly List<TcpClient> ends = [];
    volatile int silences;

    public Cable()
    {
        listener.Start();
        Url = $"http://{listener.LocalEndpoint}";
        _ = Serve();
    }

    public string Url { get; }

    /// <summary>Address of the server; nobody gets anywhere before it is known.</summary>
    public Uri? Target { get; set; }

    /// <summary>Ends all connections without a word; new ones can be made.</summary>
    public void Cut()
    {
        lock (ends)
        {
            foreach (var end in ends) end.Close();
            ends.Clear();
        }
    }

    /// <summary>Lets nothing through any more, while both ends believe in their connections; new ones can be made.</summary>
    public void Silence() => silences++;

    public void Dispose()
    {
        listener.Dispose();
        Cut();
    }

    async Task Serve()
    {
        try
        {
            while (true)
            {
                var near = await listener.AcceptTcpClientAsync();
                if (Target == null)
                {
                    near.Close();
                    continue;
                }
                var far = new TcpClient();
                await far.ConnectAsync(Target.Host, Target.Port);
                lock (ends) ends.AddRange([near, far]);
                _ = Carry(near, far);
                _ = Carry(far, near);
            }
        }
        catch (Exception end) when (end is SocketException or ObjectDisposedException)
        {
            // Nobody needs it any more.
        }
    }

    async Task Carry(TcpClient from, TcpClient to)
    {
        int before = silences;
        byte[] buffer = new byte[16384];
        try
        {
            while (await from.GetStream().ReadAsync(buffer) is > 0 and var count)
            {
                if (silences == before) await to.GetStream().WriteAsync(buffer.AsMemory(0, count));
            }
        }
        catch (Exception end) when (end is IOException or InvalidOperationException)
        {
            // It has been cut.
        }
        to.Close();
    }
}

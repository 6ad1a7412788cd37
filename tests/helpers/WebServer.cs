/*
 * Answers web requests on a free local port with a callback, from construction until Dispose
 * closes the listener.
 */
using System.Net;
using System.Net.Sockets;

namespace Zuvanta.Tests;

/// <summary>A small web server on this machine whose answers the test decides.</summary>
public sealed class WebServer : IDisposable
{
    readonly HttpListener listener = new();

    public string Url { get; }

    public WebServer(Action<HttpListenerContext> answer)
    {
        // The listener needs a definite port, so a probe lets the system choose one and releases
        // it before the listener starts.
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Url = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        }
        listener.Prefixes.Add(Url);
        listener.Start();
        _ = Serve(answer);
    }

    public void Dispose() => listener.Close();

    async Task Serve(Action<HttpListenerContext> answer)
    {
        while (listener.IsListening)
        {
            try
            {
                var context = await listener.GetContextAsync();
                // Runs apart from the loop, so a slow answer doesn't hold up the next request.
                _ = Task.Run(() => answer(context));
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
            {
                // Closing the listener makes the pending wait fail, which ends the loop.
                return;
            }
        }
    }
}

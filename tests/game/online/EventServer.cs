/*
 * Plays a Socket.IO server over a real loopback socket, with the WebSocket upgrade done by hand.
 * Serve runs in the background from the constructor on and takes one client after another, and
 * Listen greets a client and puts each text it sends into packets. The tests take them out in
 * order with Next and answer with Send or Say. How a connection ended is queued as well: "end" for
 * a proper close, "broken" for a lost one, "closed" when the listener is gone. client and socket
 * belong to the latest connection.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Text;

namespace Zuvanta.Tests;

/// <summary>The other end of a Socket.IO connection, which says only what the test wants it to.</summary>
sealed class EventServer : IDisposable
{
    /// <summary>
    /// The opening packet of Engine.IO: type 0, then the session and the ping times in
    /// milliseconds.
    /// </summary>
    const string Handshake = """0{"sid":"s","upgrades":[],"pingInterval":25000,"pingTimeout":20000,"maxPayload":1000000}""";

    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly BlockingCollection<string> packets = [];
    readonly string greeting;
    TcpClient? client;
    WebSocket? socket;

    /// <param name="greeting">The first packet; none for a server that only listens.</param>
    public EventServer(string greeting = Handshake)
    {
        this.greeting = greeting;
        listener.Start();
        // Port 0 lets the system choose a free one, so the address is known only after Start.
        Url = $"http://{listener.LocalEndpoint}";
        _ = Serve();
    }

    public string Url { get; }

    /// <summary>
    /// There is a socket only after the upgrade. Wait for a packet from the client first, as Admit
    /// does.
    /// </summary>
    public void Send(string packet) => socket!.SendAsync(Encoding.UTF8.GetBytes(packet), WebSocketMessageType.Text, true, default).Wait();

    /// <summary>
    /// 4 is a message and 2 an event. The value is put in as it stands, so a test can send what it
    /// likes.
    /// </summary>
    public void Say(string json) => Send($"""42["server_data",{json}]""");

    /// <summary>The next packet that has come in.</summary>
    public string Next()
    {
        Assert.True(packets.TryTake(out string? packet, TimeSpan.FromSeconds(20)), "Nothing has come.");
        return packet;
    }

    /// <summary>The value of the next event.</summary>
    public string NextValue()
    {
        const string start = """42["server_data",""";
        string packet = Next();
        Assert.StartsWith(start, packet);
        // Cuts off the event's name and the closing bracket: 42["server_data",{"api":"alive"}]
        // gives {"api":"alive"}.
        return packet[start.Length..^1];
    }

    /// <summary>Lets the next player in.</summary>
    public void Admit()
    {
        // 40 asks to join, and the same number with a session id grants it.
        Assert.Equal("40", Next());
        Send("""40{"sid":"t"}""");
    }

    /// <summary>The cable is pulled.</summary>
    public void Cut() => client!.Close();

    /// <summary>
    /// Stops the listening, not a connection that is already open. A pending accept fails and ends
    /// Serve.
    /// </summary>
    public void Dispose() => listener.Dispose();

    async Task Serve()
    {
        try
        {
            while (true)
            {
                client = await listener.AcceptTcpClientAsync();
                // The next client is taken only when this one has finished.
                await Listen(client.GetStream());
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            packets.Add("closed");
        }
    }

    async Task Listen(Stream stream)
    {
        const string secret = "258EAFA5-E914-47DA-95CA-C5AB0DC85B11", keyHeader = "Sec-WebSocket-Key: ";
        byte[] buffer = new byte[1 << 16];
        try
        {
            string[] request = Encoding.ASCII.GetString(buffer, 0, await stream.ReadAsync(buffer)).Split("\r\n");
            Assert.Equal("GET /socket.io/?EIO=4&transport=websocket HTTP/1.1", request[0]);
            string key = request.Single(static line => line.StartsWith(keyHeader, StringComparison.Ordinal))[keyHeader.Length..];
            // The client checks this answer to its key: key and fixed text joined, hashed with
            // SHA-1, in Base64.
            string accept = Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + secret)));
            await stream.WriteAsync(Encoding.ASCII.GetBytes(
                $"HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: {accept}\r\n\r\n"));
            socket = WebSocket.CreateFromStream(stream, new WebSocketCreationOptions { IsServer = true });
            // Without a greeting the client has a WebSocket but no session, and must run into its
            // own timeout.
            if (greeting.Length > 0) Send(greeting);
            // Anything but text ends the loop; for a close, the answer below completes it.
            while (await socket.ReceiveAsync(buffer, default) is { MessageType: WebSocketMessageType.Text } part)
                packets.Add(Encoding.UTF8.GetString(buffer, 0, part.Count));
            await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, default);
            packets.Add("end");
        }
        catch (Exception e) when (e is WebSocketException or IOException or OperationCanceledException)
        {
            packets.Add("broken");
        }
    }
}

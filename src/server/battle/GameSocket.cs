using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using System.Threading.Channels;

namespace Zuvanta.Server.Battle;

/// <summary>
/// One game's connection. It speaks Socket.IO (protocol 5 on Engine.IO 4) over a plain WebSocket, as far as games need it: the one event with
/// which all messages travel in both directions.
/// </summary>
sealed class GameSocket(WebSocket web, Pace pace)
{
    /// <summary>Where games connect.</summary>
    public const string Path = "/socket.io/";

    /// <summary>Version of Engine.IO that games have to name.</summary>
    public const string Version = "4";

    const string Event = "server_data";
    const int LargestMessage = 128 * 1024, MostWaiting = 1000;

    const string Open = "0", Close = "1", Ping = "2", Connect = "40", ConnectElsewhere = "40/", Disconnect = "41", Message = "42", Refuse = "44";

    readonly Channel<string> outgoing = Channel.CreateBounded<string>(MostWaiting);
    long lastHeard = Environment.TickCount64, lastPing = Environment.TickCount64;

    /// <summary>Writes a message, which can go to any number of games.</summary>
    /// <param name="content">Its other fields; none without any.</param>
    public static string Compose(string api, object? content = null)
    {
        string fields = content == null ? "}" : Encoding.UTF8.GetString(Json.Write(content))[1..];
        return $"{Message}[\"{Event}\",{{\"api\":\"{api}\"{(fields == "}" ? "" : ",")}{fields}]";
    }

    /// <summary>Closes the connection when everything has been sent.</summary>
    public void End() => outgoing.Writer.TryComplete();

    /// <summary>Asks now and then whether the game is still there, and gives it up when it says nothing any more.</summary>
    public void KeepAlive()
    {
        long now = Environment.TickCount64;
        if (now - lastHeard > (pace.Ping + pace.Pong).TotalMilliseconds) web.Abort();
        if (now - lastPing < pace.Ping.TotalMilliseconds) return;
        lastPing = now;
        Send(Ping);
    }

    /// <summary>Serves the connection until it ends, one message after the other.</summary>
    /// <param name="connected">Is called once, when the game can be told something.</param>
    public async Task Run(Action connected, Func<JsonElement, Task> receive)
    {
        string id = Secret.NewToken();
        var sending = SendAll();
        Send(Open + JsonSerializer.Serialize(new
        {
            sid = id,
            upgrades = Array.Empty<string>(),
            pingInterval = (int)pace.Ping.TotalMilliseconds,
            pingTimeout = (int)pace.Pong.TotalMilliseconds,
            maxPayload = LargestMessage,
        }));
        try
        {
            bool isConnected = false;
            while (await Receive() is { } packet and not (Close or Disconnect))
            {
                if (packet.StartsWith(ConnectElsewhere, StringComparison.Ordinal)) Send($"{Refuse}{packet[2..].Split(',')[0]},{{\"message\":\"Invalid namespace\"}}");
                else if (packet.StartsWith(Connect, StringComparison.Ordinal) && !isConnected)
                {
                    isConnected = true;
                    Send($"{Connect}{{\"sid\":\"{id}\"}}");
                    connected();
                }
                else if (isConnected && packet.StartsWith(Message, StringComparison.Ordinal) && Read(packet) is { } message) await receive(message);
            }
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or IOException)
        {
            // The game has gone without a word.
        }
        finally
        {
            End();
            await sending;
        }
    }

    /// <summary>What the event carries; none if the packet is anything else. A number before it only asks for a receipt, which games don't do.</summary>
    static JsonElement? Read(string packet)
    {
        try
        {
            using var content = JsonDocument.Parse(packet.AsMemory(Message.Length).TrimStart("0123456789"));
            return content.RootElement is { ValueKind: JsonValueKind.Array } parts && parts.GetArrayLength() >= 2 && parts[0].ValueEquals(Event)
                && parts[1].ValueKind == JsonValueKind.Object ? parts[1].Clone() : null;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>A game that doesn't listen any more is given up before it fills the memory.</summary>
    public void Send(string packet)
    {
        if (!outgoing.Writer.TryWrite(packet) && outgoing.Reader.Count >= MostWaiting) web.Abort();
    }

    async Task SendAll()
    {
        try
        {
            await foreach (string packet in outgoing.Reader.ReadAllAsync())
                await web.SendAsync(Encoding.UTF8.GetBytes(packet), WebSocketMessageType.Text, endOfMessage: true, CancellationToken.None);
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(1));
            await web.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, patience.Token);
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or IOException or ObjectDisposedException)
        {
            outgoing.Writer.TryComplete();
        }
    }

    /// <summary>The next packet; none when the game closes the connection.</summary>
    async Task<string?> Receive()
    {
        using var text = new MemoryStream();
        byte[] buffer = new byte[4096];
        while (true)
        {
            var part = await web.ReceiveAsync(buffer.AsMemory(), CancellationToken.None);
            lastHeard = Environment.TickCount64;
            if (part.MessageType != WebSocketMessageType.Text) return null;
            text.Write(buffer, 0, part.Count);
            if (text.Length > LargestMessage) return null;
            if (part.EndOfMessage) return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
        }
    }
}

using System.Buffers;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using System.Threading.Channels;

namespace Zuvanta.Online;

/// <summary>
/// A connection by Socket.IO (version 4, over WebSocket only) that carries named events, each with one JSON value. When it breaks,
/// it is over: whoever needs it opens another. What it hears it tells on a thread of its own.
/// </summary>
public sealed class EventSocket
{
    public const string Connected = "connect", ConnectError = "connect_error", ConnectTimeout = "connect_timeout", Disconnected = "disconnect";

    const string Ping = "2", Pong = "3", Join = "40", Leave = "41", Event = "42", Refused = "44";
    const char Handshake = '0';

    /// <summary>No honest message comes near it.</summary>
    const int LongestPacket = 4 << 20;

    static readonly TimeSpan farewell = TimeSpan.FromSeconds(2);

    readonly Action<string, JsonElement> heard;
    readonly Channel<string> outbox = Channel.CreateUnbounded<string>(new() { SingleReader = true });

    /// <summary>Runs out when the other side has been silent for too long.</summary>
    readonly CancellationTokenSource silence;

    /// <summary>How long the other side may be silent; until the connection stands, all of its steps together.</summary>
    TimeSpan patience;

    bool isConnected;
    volatile bool isClosed;

    /// <param name="heard">Gets the events of the server by their names, and those of the connection itself, which have no value.</param>
    EventSocket(TimeSpan timeout, Action<string, JsonElement> heard)
    {
        this.heard = heard;
        patience = timeout;
        silence = new(timeout);
    }

    /// <summary>Begins to connect. After a failure, as after the end, there is one last event, unless the connection was closed from here.</summary>
    /// <inheritdoc cref="EventSocket(TimeSpan, Action{string, JsonElement})"/>
    public static EventSocket Open(string address, TimeSpan timeout, Action<string, JsonElement> heard)
    {
        var socket = new EventSocket(timeout, heard);
        _ = Task.Run(() => socket.Run(address));
        return socket;
    }

    /// <summary>Sends an event; nothing once the connection is over.</summary>
    /// <param name="json">Its value.</param>
    public void Emit(string name, string json) => outbox.Writer.TryWrite($"{Event}[{JsonSerializer.Serialize(name)},{json}]");

    /// <summary>Ends the connection when all has been sent. Nothing is heard of it any more.</summary>
    public void Close()
    {
        isClosed = true;
        outbox.Writer.TryComplete();
        silence.CancelAfter(farewell);
    }

    async Task Run(string address)
    {
        string end = ConnectError;
        using var socket = new ClientWebSocket();
        try
        {
            await socket.ConnectAsync(FindEntrance(address), silence.Token);
            var sending = Send(socket);
            await Listen(socket);
            outbox.Writer.TryComplete();
            await sending;
        }
        catch (OperationCanceledException)
        {
            end = ConnectTimeout;
        }
        catch (Exception e)
        {
            // Whatever the other side has sent, the end is told.
            if (!isClosed) DebugLogger.LogWarning($"The connection to {address} has broken: {e.Message}");
        }
        outbox.Writer.TryComplete();
        Tell(isConnected ? Disconnected : end, default);
    }

    /// <summary>Where a server is spoken to over WebSocket.</summary>
    static Uri FindEntrance(string address)
    {
        var url = new UriBuilder(new Uri(address)) { Path = "/socket.io/", Query = "EIO=4&transport=websocket" };
        url.Scheme = url.Scheme is "https" or "wss" ? "wss" : "ws";
        return url.Uri;
    }

    async Task Send(WebSocket socket)
    {
        await foreach (string packet in outbox.Reader.ReadAllAsync(silence.Token)) await Send(packet);
        if (socket.State != WebSocketState.Open) return;
        await Send(Leave);
        await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, silence.Token);

        ValueTask Send(string packet) => socket.SendAsync(Encoding.UTF8.GetBytes(packet).AsMemory(), WebSocketMessageType.Text, endOfMessage: true, silence.Token);
    }

    /// <summary>Reads until the other side leaves.</summary>
    async Task Listen(WebSocket socket)
    {
        var buffer = new ArrayBufferWriter<byte>(8192);
        while (await Read(socket, buffer) is { } packet)
        {
            if (packet.StartsWith(Handshake))
            {
                var terms = JsonElement.Parse(packet.AsSpan(1));
                patience = TimeSpan.FromMilliseconds(terms.GetProperty("pingInterval").GetInt32() + terms.GetProperty("pingTimeout").GetInt32());
                outbox.Writer.TryWrite(Join);
            }
            else if (packet == Ping) outbox.Writer.TryWrite(Pong);
            else if (packet.StartsWith(Join, StringComparison.Ordinal))
            {
                isConnected = true;
                Tell(Connected, default);
            }
            else if (packet.StartsWith(Event, StringComparison.Ordinal))
            {
                // A number may stand before the event, for a server that wants to be told of its arrival.
                var told = JsonElement.Parse(packet.AsSpan(packet.IndexOf('[')));
                Tell(told[0].GetString()!, told.GetArrayLength() > 1 ? told[1] : default);
            }
            else if (packet.StartsWith(Leave, StringComparison.Ordinal) || packet.StartsWith(Refused, StringComparison.Ordinal)) return;
            if (isConnected && !isClosed) silence.CancelAfter(patience);
        }
    }

    /// <summary>The next packet; none at the end.</summary>
    async Task<string?> Read(WebSocket socket, ArrayBufferWriter<byte> buffer)
    {
        buffer.ResetWrittenCount();
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer.GetMemory(), silence.Token);
            if (part.MessageType == WebSocketMessageType.Close) return null;
            buffer.Advance(part.Count);
            if (part.EndOfMessage) return Encoding.UTF8.GetString(buffer.WrittenSpan);
            if (buffer.WrittenCount > LongestPacket) throw new InvalidOperationException("A message has no end.");
        }
    }

    void Tell(string name, JsonElement value)
    {
        if (!isClosed) heard(name, value);
    }
}

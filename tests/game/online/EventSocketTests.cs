/*
 * Tests EventSocket alone, packet by packet, against an EventServer. Open passes a callback that
 * puts what the socket tells into heard, and NextEvent takes it out again, waiting in real time.
 * Admit must come before the first event, since "connect" is told only when the server has let the
 * client in.
 */
using System.Collections.Concurrent;
using System.Text.Json;

namespace Zuvanta.Tests;

public sealed class EventSocketTests
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(20);

    readonly BlockingCollection<string> heard = [];

    [Fact]
    public void Events_go_both_ways_until_one_side_leaves()
    {
        using var server = new EventServer();
        var socket = Open(server.Url, patience);
        server.Admit();
        Assert.Equal("connect", NextEvent());

        socket.Emit("greet \"all\"", """{"n":1}""");
        Assert.Equal("""42["greet \u0022all\u0022",{"n":1}]""", server.Next());
        // 2 is a ping and must be answered with the pong 3, without an event being told.
        server.Send("2");
        Assert.Equal("3", server.Next());
        server.Send("""42["first",{"text":"花札"}]""");
        // The 17 after 42 is an acknowledgement number, which is skipped. The event has no value,
        // so its name stands alone.
        server.Send("""4217["second"]""");
        Assert.Equal(["""first {"text":"花札"}""", "second"], [NextEvent(), NextEvent()]);

        socket.Emit("last", "1");
        socket.Close();
        // What was emitted before Close still goes out ahead of the goodbye, 41, and the closing
        // of the WebSocket. Leaving by oneself is not told as an event.
        Assert.Equal(["""42["last",1]""", "41", "end"], [server.Next(), server.Next(), server.Next()]);
        Assert.Empty(heard);
    }

    /// <summary>
    /// The server says goodbye, sends a packet that can't be read, or is cut off. Each must give
    /// one disconnect, and the short wait at the end catches a second.
    /// </summary>
    [Theory]
    [InlineData("41")]
    [InlineData("42[")]
    [InlineData("42")]
    [InlineData("cut")]
    public void The_end_is_told_once(string end)
    {
        using var log = new LogCapture();
        using var server = new EventServer();
        Open(server.Url, patience);
        server.Admit();
        Assert.Equal("connect", NextEvent());
        if (end == "cut") server.Cut();
        else server.Send(end);
        Assert.Equal("disconnect", NextEvent());
        Assert.False(heard.TryTake(out _, 50));
    }

    [Fact]
    public void A_server_that_falls_silent_is_lost()
    {
        // No ping is ever sent, so the connection is given up once 100 + 50 milliseconds have
        // passed.
        using var server = new EventServer("""0{"sid":"s","pingInterval":100,"pingTimeout":50}""");
        Open(server.Url, patience);
        server.Admit();
        Assert.Equal(["connect", "disconnect"], [NextEvent(), NextEvent()]);
    }

    [Fact]
    public void Whoever_can_not_connect_hears_why()
    {
        using var log = new LogCapture();
        using var silent = new EventServer("");
        using var closed = new EventServer();
        // Disposed early so that its address leads to a port where nobody listens.
        closed.Dispose();
        Open(silent.Url, TimeSpan.FromMilliseconds(200));
        Assert.Equal("connect_timeout", NextEvent());
        foreach (string address in (string[])["", "nowhere", closed.Url])
        {
            Open(address, patience);
            Assert.Equal("connect_error", NextEvent());
        }
        using var strict = new EventServer();
        Open(strict.Url, patience);
        Assert.Equal("40", strict.Next());
        // 44 is a refusal to let the client in, after the connection itself has worked.
        strict.Send("""44{"message":"no"}""");
        Assert.Equal("connect_error", NextEvent());
    }

    /// <summary>
    /// An event without a value comes with an undefined element, which can't be written out.
    /// </summary>
    EventSocket Open(string address, TimeSpan timeout) =>
        EventSocket.Open(address, timeout, (name, value) => heard.Add(value.ValueKind == JsonValueKind.Undefined ? name : $"{name} {value}"));

    string NextEvent()
    {
        Assert.True(heard.TryTake(out string? name, patience), "Nothing was heard.");
        return name;
    }
}

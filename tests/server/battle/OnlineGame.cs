using System.Globalization;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using System.Threading.Channels;
using Zuvanta.Engine;
using Zuvanta.Engine.Tests;
using Zuvanta.Online;

namespace Zuvanta.Server.Tests.Battle;

/// <summary>A player's game as far as the battle rooms see it. It knows only what it is told, and plays the first move that is allowed.</summary>
public sealed class OnlineGame(GameClient player) : IAsyncDisposable
{
    /// <summary>Where points are won from each other, the match ends after so many rounds at the latest.</summary>
    const int MostRounds = 8;

    static readonly JsonSerializerOptions options = new() { IncludeFields = true };
    static readonly TimeSpan patience = TimeSpan.FromSeconds(60);

    readonly ClientWebSocket web = new();
    readonly Channel<JsonElement> told = Channel.CreateUnbounded<JsonElement>();
    ulong seed = 20260401;
    Brimwell? match;
    Yakus task;
    Task listening = Task.CompletedTask;

    public GameClient Player => player;

    public string User => player.User;

    /// <summary>Stands in each message.</summary>
    public string Token { get; set; } = "";

    /// <summary>The room as it was last told.</summary>
    public JsonElement Room { get; private set; }

    public string[] Seats { get; private set; } = [];

    public string RoomId => Room.GetProperty("room_id").GetString()!;

    /// <summary>The deal counts as one.</summary>
    public int MoveCount => Room.GetProperty("client_param").GetProperty("tesu").GetInt32();

    public int[] Points => [match!.State.PreviousTotals[0], match.State.PreviousTotals[1]];

    public bool IsOver => match != null && HasEnded(match);

    public string ToMove => Seats[match?.State.PlayerToMove ?? 0];

    public GameState? State => match?.State.State;

    /// <summary>Whether the seat to move has just made the yaku that the room asks for.</summary>
    public bool HasDoneTask => State == GameState.RoundEnd && match!.YakuMatch(task, match.State.Captured[match.State.PlayerToMove]) > 0;

    /// <summary>Whether this game plays the seat to move: its own, a computer's, or that of somebody who has gone.</summary>
    public bool IsOwnTurn => ToMove == User || Others.Contains(ToMove);

    /// <summary>The seats that this game has to play besides its own.</summary>
    public HashSet<string> Others { get; } = [];

    public async Task<OnlineGame> Connect(string address)
    {
        await web.ConnectAsync(new Uri($"{address.Replace("http", "ws")}/socket.io/?EIO=4&transport=websocket"), default);
        listening = Listen();
        await SendText("40");
        Token = (await Expect("response_connect")).GetProperty("token").GetString()!;
        return this;
    }

    /// <summary>Connects and says who plays; takes up the match that the server tells of.</summary>
    public async Task<JsonElement> SignIn(string address)
    {
        await Connect(address);
        await Send("init_authorize", new { user_id = player.User, app_user_key = player.Token });
        var reply = await Expect("response_init_authorize");
        if (reply.TryGetProperty("room_obj", out var room)) Take(room);
        return reply;
    }

    /// <summary>Looks for a match against anybody and waits until there is one.</summary>
    public async Task Enter(string roomType = "1", bool takesComputer = true, string contest = "")
    {
        Assert.True(await TryEnter(roomType, takesComputer, contest));
        await Begin();
    }

    /// <summary>The same for a match of the practice hall.</summary>
    public async Task EnterDojo(string season, bool takesComputer = true)
    {
        Assert.True(await TryEnter("1", takesComputer, season, 1));
        await Begin();
    }

    /// <summary>False if the server refuses.</summary>
    public async Task<bool> TryEnter(string roomType = "1", bool takesComputer = true, string contest = "", int mode = 0)
    {
        await Send("entry_ex", new { premium = false, use_com = takesComputer, room_type = roomType, event_id = contest, battle_mode = mode, select_rating = "", rating = 0, moti_sec = 120 });
        return (await Expect("response_entry_ex")).GetProperty("result").GetBoolean();
    }

    /// <summary>Opens a room for a friend; gives its password.</summary>
    public async Task<string> Reserve()
    {
        await Send("reserved_room", new { room_type = "1", expire = 600, moti_sec = 120 });
        var reply = await Expect("response_reserved_room");
        Assert.Equal(0, reply.GetProperty("err").GetInt32());
        return reply.GetProperty("password").GetString()!;
    }

    public async Task<int> Join(string password)
    {
        await Send("join_room", new { password });
        return (await Expect("response_join_room")).GetProperty("err").GetInt32();
    }

    /// <summary>Waits for the match.</summary>
    public async Task Begin()
    {
        match = null;
        Others.Clear();
        Take((await Expect("server_matching")).GetProperty("room_obj"));
    }

    /// <summary>Plays until the match is over, or until the condition holds before a move.</summary>
    public async Task Play(Func<bool>? until = null)
    {
        while (!IsOver && until?.Invoke() != true)
        {
            if (!IsOwnTurn)
            {
                await Follow();
                continue;
            }
            await Move();
        }
    }

    /// <summary>Makes a move, or deals the cards, and hears of it.</summary>
    public async Task Move()
    {
        await Put(match == null ? seed : Choose());
        Assert.Equal(0, (await Expect("response_send_put_ex")).GetProperty("err").GetInt32());
        await Follow();
    }

    /// <summary>Sends a move for the seat to move.</summary>
    public Task Put(ulong word, string? mover = null) => Send("send_put_ex", new
    {
        data = new
        {
            coord = new[] { word.ToString() },
            now_uid = mover ?? ToMove,
            next_uid = "",
            remaining_time = 120,
            limit_time = 120,
            game_end = false,
            game_end_status = 0,
            extra = new { koikoi = new[] { 1, 2 }, score = new[] { 999, 0 } },
        },
    });

    /// <summary>Plays a match against the computer with cards by which the player wins or loses, and does what the room sets her or doesn't.</summary>
    public async Task PlayOut(bool isWin, bool doesTask = false)
    {
        Stack(isWin, doesTask);
        await Play();
    }

    /// <summary>Chooses cards for the deal by which that happens.</summary>
    public void Stack(bool isWin, bool doesTask)
    {
        for (seed = 1; !LeadsTo(isWin, doesTask); seed++) { }
    }

    /// <summary>The first of the moves that are allowed, or one that isn't.</summary>
    public ulong Choose(bool isAllowed = true) => Choose(match!, isAllowed);

    static ulong Choose(Brimwell match, bool isAllowed = true)
    {
        Span<ulong> actions = stackalloc ulong[LibBrimwell.MaxActions];
        int count = match.State.GetActions(actions);
        return isAllowed ? actions[0] : actions[..count].Contains(3UL) ? 5UL : 3UL;
    }

    /// <summary>Hears of the next move, or that somebody has gone.</summary>
    public async Task Follow()
    {
        var message = await Next();
        switch (message.GetProperty("api").GetString())
        {
            case "server_put":
                ulong word = ulong.Parse(message.GetProperty("put_data").GetProperty("coord")[0].GetString()!, CultureInfo.InvariantCulture);
                if (match == null) match = NewMatch(word);
                else match.MakeAction(word);
                Note(message.GetProperty("room_obj"));
                Assert.Equal(ToMove, Room.GetProperty("client_param").GetProperty("now_teban").GetString());
                break;
            case "server_user_disconnect" or "server_resign":
                Others.Add(ToMove);
                break;
        }
    }

    public async Task Send(string api, object? content = null)
    {
        var message = JsonSerializer.SerializeToNode(content ?? new { }, options)!.AsObject();
        (message["api"], message["token"]) = (api, Token);
        await SendText($"42[\"server_data\",{message.ToJsonString()}]");
    }

    /// <summary>The next message of a kind; others before it are passed over.</summary>
    public async Task<JsonElement> Expect(string api)
    {
        while (true)
        {
            var message = await Next();
            if (message.GetProperty("api").GetString() == api) return message;
        }
    }

    public async Task<JsonElement> Next()
    {
        using var time = new CancellationTokenSource(patience);
        return await told.Reader.ReadAsync(time.Token);
    }

    /// <summary>Goes without a word, as when a game is killed.</summary>
    public async Task Cut()
    {
        web.Abort();
        await listening;
    }

    public async ValueTask DisposeAsync()
    {
        await Cut();
        web.Dispose();
    }

    void Take(JsonElement room)
    {
        Seats = [.. room.GetProperty("client_param").GetProperty("teban_uid").EnumerateArray().Select(static seat => seat.GetString()!)];
        (match, Room) = (null, room);
        task = room.TryGetProperty("rule", out var rule) ? NetworkDataSetting.GetYakuWithString(rule.GetProperty("rule_yaku").GetString()!) : Yakus.Unknown;
        foreach (var word in room.GetProperty("client_param").GetProperty("kifu").EnumerateArray())
        {
            ulong action = ulong.Parse(word.GetString()!, CultureInfo.InvariantCulture);
            if (match == null) match = NewMatch(action);
            else match.MakeAction(action);
        }
        Note(room);
    }

    static bool HasEnded(Brimwell match) => match.State.State == GameState.GameOver || match.State.Round > MostRounds;

    bool LeadsTo(bool isWin, bool doesTask)
    {
        var match = NewMatch(seed);
        int own = Array.IndexOf(Seats, User);
        bool hasYaku = false;
        while (!HasEnded(match))
        {
            match.MakeAction(Choose(match));
            hasYaku |= match.State.State != GameState.PileMove && match.YakuMatch(task, match.State.Captured[own]) > 0;
        }
        int lead = match.State.PreviousTotals[own] - match.State.PreviousTotals[1 - own];
        return hasYaku == doesTask && (isWin ? lead > 0 : lead < 0);
    }

    Brimwell NewMatch(ulong seed)
    {
        const int roundsOfRules = 3, stakeOfRules = 8, dealerOfRules = 11, rotates = 1;
        int[] stakes = [.. Room.GetProperty("start_mon").EnumerateArray().Select(static stake => stake.GetInt32())];
        var rules = stakes is [var one, var other]
            ? TestRules.Match().With((roundsOfRules, 0), (stakeOfRules, one), (stakeOfRules + 1, other), (dealerOfRules, rotates))
            : TestRules.Match().With((roundsOfRules, Room.GetProperty("game_count").GetInt32()));
        return new(rules, (uint)seed);
    }

    /// <summary>Only a room that can do without its players says who is gone.</summary>
    void Note(JsonElement room)
    {
        Room = room;
        Others.Clear();
        if (room.GetProperty("auto_bot").GetBoolean())
            foreach (var gone in room.GetProperty("disconnect").EnumerateObject()) Others.Add(gone.Name);
        if (room.TryGetProperty("user_data", out var users))
            foreach (var user in users.EnumerateObject())
                if (user.Value.GetProperty("bot").GetBoolean()) Others.Add(user.Name);
        if (room.GetProperty("bot").GetBoolean()) Others.Add(room.GetProperty("bot_uid").GetString()!);
    }

    async Task Listen()
    {
        byte[] buffer = new byte[256 * 1024];
        try
        {
            for (int length = 0; ;)
            {
                var part = await web.ReceiveAsync(buffer.AsMemory(length), default);
                if (part.MessageType == WebSocketMessageType.Close) break;
                length += part.Count;
                if (!part.EndOfMessage) continue;
                string text = Encoding.UTF8.GetString(buffer, 0, length);
                length = 0;
                if (text == "2") await SendText("3");
                if (text.StartsWith("42", StringComparison.Ordinal)) told.Writer.TryWrite(JsonDocument.Parse(text[2..]).RootElement[1].Clone());
            }
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or ObjectDisposedException or IOException)
        {
            // The connection has ended.
        }
        told.Writer.TryComplete();
    }

    Task SendText(string text) => web.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, default);
}

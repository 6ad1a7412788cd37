/*
 * Accepts WebSocket connections from games, signs their players in and passes what they ask to the
 * lobby, where players wait, or to the matches, where they play. Serve registers a connection and
 * runs its socket; each message then takes a turn in Receive, which checks the sender and hands
 * over to Authorize or Answer. The constructor loads the stored matches and starts Watch, which
 * runs beside this until DisposeAsync stops it and saves. The lists, the lobby and the matches
 * have no locks, so new entry points have to go through InTurn.
 */
using System.Net;
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace Zuvanta.Server.Battle;

/// <summary>
/// Where games connect to play against others. Everything in here happens one after the other, in turns of one scheduler, so that nothing needs a
/// lock; what takes time is awaited, and others have their turn meanwhile.
/// </summary>
sealed class BattleHall : IAsyncDisposable
{
    /// <summary>
    /// Sent to games as err, so the numbers are part of the protocol.
    /// </summary>
    const int Accepted = 0, Refused = 1, NoSuchRoom = 2;

    /// <summary>With nobody here there is little to look after, and a game that brings its own server should cost nothing while it rests.</summary>
    static readonly TimeSpan watchInterval = TimeSpan.FromMilliseconds(100), quietInterval = TimeSpan.FromSeconds(2);

    readonly PlayerData playerData;
    readonly Matches matches;
    readonly Lobby lobby;
    readonly List<Connection> connections = [];

    /// <summary>From where the password of a room is just being tried.</summary>
    readonly HashSet<IPAddress?> trying = [];

    /// <summary>
    /// Code after an await comes back to this scheduler as well. State therefore holds still
    /// between two awaits but can change across one, and whatever was checked before an await may
    /// need checking again.
    /// </summary>
    readonly TaskFactory turns = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);
    /// <summary>
    /// Ends the wait in Watch, and also marks that DisposeAsync has begun.
    /// </summary>
    readonly CancellationTokenSource closing = new();
    readonly Task watching;

    public BattleHall(PlayerData playerData)
    {
        this.playerData = playerData;
        matches = new(playerData, closing.Token);
        lobby = new(playerData, matches);
        // Runs outside a turn, which works because nothing else can reach the matches yet. It has
        // to come before the watch starts, whose first pass may already save.
        matches.Load();
        watching = InTurn(Watch);
    }

    /// <summary>Serves a game for as long as it stays connected.</summary>
    public async Task Serve(HttpContext context)
    {
        if (!context.WebSockets.IsWebSocketRequest || context.Request.Query["EIO"] != GameSocket.Version)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            await context.Response.WriteAsync("""{"code":0,"message":"Transport unknown"}""");
            return;
        }
        using var web = await context.WebSockets.AcceptWebSocketAsync();
        var socket = new GameSocket(web, playerData.Settings.Pace);
        var connection = new Connection(socket, context.Connection.RemoteIpAddress);
        // Registered before the socket runs, so that the watch pings this connection and counts
        // its time to sign in from the start.
        await InTurn(() => connections.Add(connection));
        // The socket awaits each message's turn before it reads the next, so one game's messages
        // are answered in order. Those of other games can come in between at any await.
        await socket.Run(() => connection.Tell("response_connect", new { message = "", token = connection.Token }), message => InTurn(() => Receive(connection, message)));
        // Run also returns normally when the connection breaks, so this is reached then too. After
        // a Dismiss it is the second Leave, which finds the connection already off the list.
        await InTurn(() => Leave(connection));
    }

    /// <summary>Sends everybody away and stores where their matches stand.</summary>
    public async ValueTask DisposeAsync()
    {
        if (closing.IsCancellationRequested) return;
        await closing.CancelAsync();
        // The loop has to be over before the last save, or both could be at work in alternating
        // turns.
        await watching;
        await InTurn(async () =>
        {
            matches.Wake();
            // There is no await in this loop, so no other turn can change the list meanwhile.
            foreach (var connection in connections)
            {
                connection.Tell("server_disconnect");
                // End closes the queue but lets what is in it go out; a message told after it
                // would be dropped.
                connection.Socket.End();
            }
            await matches.EndWatch();
            await matches.Save();
        });
    }

    /// <summary>
    /// StartNew alone would count as done at the first await of the work; Unwrap makes the caller
    /// wait for its real end.
    /// </summary>
    Task InTurn(Func<Task> work) => turns.StartNew(work).Unwrap();

    Task InTurn(Action work) => turns.StartNew(work);

    async Task Receive(Connection connection, JsonElement message)
    {
        try
        {
            string api = message.GetProperty("api").GetString()!;
            // Needs no answer and no sign-in: the socket has noted the time of arrival already,
            // which is what KeepAlive looks at.
            if (api == "alive") return;
            // Signing in is the one request that works without a user. After it, each message must
            // carry the connection's token, except send_room_data, which needs just the signed-in
            // user.
            if (api == "init_authorize") await Authorize(connection, Read<AuthorizeInput>(message));
            else if (connection.User == null || api != "send_room_data" && !Secret.AreEqual(message.GetProperty("token").GetString()!, connection.Token))
                connection.Refuse(Refusal.NotSignedIn);
            else await Answer(connection, api, message);
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException or ArgumentNullException)
        {
            // A missing field, a field of the wrong kind or content that doesn't fit its type ends
            // up here; the connection stays open.
            connection.Refuse(Refusal.Unreadable);
        }
        catch (Exception error)
        {
            await Console.Error.WriteLineAsync($"A game's message to the battle rooms failed: {error}");
            connection.Refuse(StatusCodes.Status500InternalServerError);
        }
    }

    async Task Answer(Connection connection, string api, JsonElement message)
    {
        // Receive has checked the user in this same turn, so User isn't null on entry. An unknown
        // api matches no case and gets no reply.
        switch (api)
        {
            case "entry_room_info":
                // True means that a type is closed. Distinct is needed because ToDictionary throws
                // on a repeated key.
                connection.Tell("response_entry_room_info",
                    new { rooms_type = Read<RoomInfoInput>(message).rooms_type.Distinct().ToDictionary(static type => type, static type => !MatchTerms.IsOpen(type)) });
                break;
            case "entry_ex":
                await Enter(connection, Read<EntryInput>(message));
                break;
            case "entry_ex_cancel":
                connection.Tell("response_entry_ex_cancel", new { result = lobby.Cancel(connection) });
                break;
            case "reserved_room":
                Reserve(connection, Read<EntryInput>(message));
                break;
            case "reserved_room_cancel":
                // Looked up first, since CloseOf removes the room and doesn't say whether there
                // was one.
                bool isOpen = lobby.FindOf(connection.User!) != null;
                lobby.CloseOf(connection.User!);
                connection.Tell("response_reserved_room_cancel", new { err = isOpen ? Accepted : Refused });
                break;
            case "join_room":
                await Join(connection, Read<EntryInput>(message).password);
                break;
            case "send_put_ex":
                await matches.Play(connection, Read<PutMessage>(message).data);
                break;
            case "resign":
                await matches.Resign(connection);
                break;
            case "send_room_data":
                matches.Stamp(connection, Read<RoomDataMessage>(message).room_data.stamp.stampID);
                connection.Tell("response_send_room_data");
                break;
            case "rematching":
                // Withdraw sets WantsRematch to false, so after PlayAgain it would wipe out a wish
                // just noted.
                lobby.Withdraw(connection);
                await matches.PlayAgain(connection);
                break;
            case "leave_room":
                matches.Leave(connection);
                connection.Tell("response_leave_room");
                break;
        }
    }

    /// <summary>Lets a player in who is signed in to the game server, and takes her back to where she was.</summary>
    async Task Authorize(Connection connection, AuthorizeInput input)
    {
        object? player = playerData.Read(work => Sessions.FindToken(work.Data, new(input.user_id, input.app_user_key)) == null ? null : RoomMaker.Describe(work, input.user_id));
        if (player == null)
        {
            // The connection stays open, so the game can try again until its time to sign in is
            // over.
            connection.Tell("response_init_authorize", new { auth = false });
            return;
        }
        // Copied because Dismiss takes connections off the list. The earlier ones let go of their
        // room and match before Return looks for the player's match.
        foreach (var earlier in connections.Where(other => other != connection && other.User == input.user_id).ToArray()) Dismiss(earlier);
        connection.User = input.user_id;
        playerData.Presence.Note(input.user_id);
        var room = await matches.Return(connection);
        var reservation = room == null ? lobby.FindOf(input.user_id) : null;
        var reply = new Dictionary<string, object> { ["auth"] = true, ["ng_level"] = 0, ["user_info"] = player };
        if (room != null) reply["room_obj"] = room.Record;
        if (reservation != null) reply["reserved_room"] = new { password = reservation.Password, expire = reservation.End.ToUnixTimeMilliseconds() };
        connection.Tell("response_init_authorize", reply);
        if (reservation == null) return;
        // The lobby cleared the host when the old connection went. If a friend has joined since,
        // the match begins right now, after the sign-in reply.
        reservation.Host = connection;
        await lobby.BeginIfComplete(reservation);
    }

    async Task Enter(Connection connection, EntryInput input)
    {
        // Without an event only battle mode 0 is let in. With one, its contest must be open and
        // admit the player; if none is open, the comparison with true turns null into a refusal.
        bool isOpen = MatchTerms.IsOpen(input.room_type) && !matches.IsTaken(connection.User!)
            && (input.event_id.Length == 0 ? input.battle_mode == 0 : playerData.Read(work => Contest.Find(work, input.event_id)?.Admits(work, work.Find(connection.User!)) == true));
        // Replied before entering, because Enter may start a match at once.
        connection.Tell("response_entry_ex", new { result = isOpen, err = isOpen ? Accepted : Refused });
        if (!isOpen) return;
        await lobby.Enter(connection, new(input.room_type, Contest: input.event_id), input.use_com);
    }

    void Reserve(Connection connection, EntryInput input)
    {
        bool isOpen = MatchTerms.IsOpen(input.room_type) && !matches.IsTaken(connection.User!);
        // Null also when the password is in use; by then the lobby has already withdrawn the
        // player from whatever she waited for. An empty password makes the lobby draw one.
        var room = isOpen ? lobby.Reserve(connection, new(input.room_type, IsFriendly: true), input.password.Trim(), input.expire) : null;
        connection.Tell("response_reserved_room", new { err = room == null ? Refused : Accepted, password = room?.Password ?? "" });
    }

    /// <summary>Each machine has one try at a time, however many connections it has, and a wrong one takes long: else somebody could try all passwords.</summary>
    async Task Join(Connection connection, string password)
    {
        while (!trying.Add(connection.Machine)) await Task.Delay(watchInterval);
        // Looked at after the waiting above, during which the player may have left or got a match.
        var room = connection.User is { } user && !matches.IsTaken(user) ? lobby.Join(connection, password) : null;
        if (room == null) await Task.Delay(playerData.Settings.Pace.WrongPassword);
        trying.Remove(connection.Machine);
        connection.Tell("response_join_room", new { err = room == null ? NoSuchRoom : Accepted });
        if (room != null) await lobby.BeginIfComplete(room);
    }

    /// <summary>Sends away whoever has come from elsewhere, or been signed out everywhere.</summary>
    void Dismiss(Connection connection)
    {
        connection.Tell("server_other_login");
        connection.Socket.End();
        // Done here and not left to Serve, so that the player's place is free at once.
        Leave(connection);
    }

    void Leave(Connection connection)
    {
        connection.IsClosed = true;
        lobby.Leave(connection);
        matches.Leave(connection);
        // Cleared after the lobby and the matches have been told, so that they still see who is
        // leaving.
        connection.User = null;
        connections.Remove(connection);
    }

    /// <summary>Looks after everybody who keeps others waiting.</summary>
    async Task Watch()
    {
        // With somebody connected, 20 passes of 100 ms make a save about every 2 seconds; with
        // nobody, each pass saves, and passes are 2 seconds apart.
        const int saveEvery = 20;
        for (int turn = 1; !closing.IsCancellationRequested; turn++)
        {
            try
            {
                foreach (var connection in connections.ToArray())
                {
                    connection.Socket.KeepAlive();
                    if (connection.User is { } user && !playerData.Presence.Knows(user)) Dismiss(connection);
                    // Whoever was dismissed just above has no user any more, but IsClosed keeps
                    // her from being told of a timeout too.
                    if (connection.User != null || connection.IsClosed || !Pace.IsOver(connection.Since, playerData.Settings.Pace.SignIn)) continue;
                    connection.Tell("server_timeout_init");
                    // Until Serve removes the connection, later passes may come here again; the
                    // closed queue then takes no further message.
                    connection.Socket.End();
                }
                await lobby.Watch();
                matches.Watch();
                if (turn % saveEvery == 0 || connections.Count == 0) await matches.Save();
                // Cancelling cuts the wait short, and the exception leads to the return below.
                await Task.Delay(connections.Count > 0 ? watchInterval : quietInterval, closing.Token);
            }
            catch (OperationCanceledException)
            {
                return;
            }
            catch (Exception error)
            {
                await Console.Error.WriteLineAsync($"The watch over the battle rooms failed: {error}");
            }
        }
    }

    /// <summary>
    /// The socket passes on nothing but JSON objects, so the message isn't a JSON null, for which
    /// Deserialize would return null.
    /// </summary>
    static T Read<T>(JsonElement message) => message.Deserialize<T>(Json.Options)!;
}

using System.Globalization;
using Microsoft.AspNetCore.Http;

namespace Zuvanta.Server.Battle;

/// <summary>The running matches: passes moves on, lets players come back, and gives everybody what a match has brought.</summary>
sealed class Matches(PlayerData playerData, CancellationToken closing)
{
    const int Accepted = 0, Refused = 1, OtherMoves = 2, NoRoom = -1;

    const int GaveUp = 1, TimedOut = 3;

    const string Absent = "server_user_disconnect", Resigned = "server_resign";

    static readonly TimeSpan storeInterval = TimeSpan.FromSeconds(0.5);

    readonly Dictionary<string, Room> rooms = [];

    /// <summary>The match to which each player belongs until it is over for her; none yet while it is being made.</summary>
    readonly Dictionary<string, Room?> ofPlayers = [];

    /// <summary>What is still being done for matches in which somebody is missed.</summary>
    readonly List<Task> pending = [];

    Pace Pace => playerData.Settings.Pace;

    public Room? Find(string user) => ofPlayers.GetValueOrDefault(user);

    /// <summary>Whether a player has a match, or is just getting one.</summary>
    public bool IsTaken(string user) => ofPlayers.ContainsKey(user);

    /// <summary>Takes up the matches that were running when the server went away.</summary>
    public void Load()
    {
        foreach (var room in playerData.Database.Read(RoomStore.Load)) Open(room);
    }

    /// <param name="guest">None for a match against a computer player.</param>
    public async Task Start(MatchTerms terms, Connection owner, Connection? guest)
    {
        Connection[] players = guest == null ? [owner] : [owner, guest];
        string[] users = [.. players.Select(static player => player.User!)];
        foreach (string user in users) ofPlayers[user] = null;
        try
        {
            var record = await InBackground(work =>
            {
                var made = RoomMaker.Make(work, terms, users[0], users.ElementAtOrDefault(1));
                RoomStore.Add(work.Data, made);
                return made;
            });
            var room = new Room(record);
            Open(room);
            foreach (var player in players) TrySit(room, player);
            Tell(room, "server_matching", new { record.room_id, room_obj = record });
        }
        catch (Exception error) when (error is TimeoutException or DatabaseException)
        {
            foreach (var player in players) player.Refuse(StatusCodes.Status503ServiceUnavailable);
        }
        finally
        {
            foreach (string user in users)
                if (Find(user) == null) ofPlayers.Remove(user);
        }
    }

    /// <summary>Lets a player take her seat again, as soon as nobody is about to move for her.</summary>
    public async Task<Room?> Return(Connection connection)
    {
        if (Find(connection.User!) is not { } room || room.Find(connection.User) is not { } seat) return null;
        long since = Environment.TickCount64;
        bool IsPlayed() => seat.IsAbsent && !room.IsSettled && room.HasBegun && room.ToMove == seat && room.OtherThan(seat).Connection != null;
        while (IsPlayed() && !Pace.IsOver(since, Pace.Turn) && !closing.IsCancellationRequested) await room.News;
        return !room.IsSettled && TrySit(room, connection) ? room : null;
    }

    public async Task Play(Connection connection, PutInput put)
    {
        var room = connection.Room;
        bool isRight = room?.Find(connection.User) is { } seat && seat.Connection == connection
            && ulong.TryParse(put.coord.LastOrDefault(), NumberStyles.None, CultureInfo.InvariantCulture, out ulong word)
            && room.Play(seat, put.now_uid, word, put.extra);
        if (isRight && room!.IsOver) await Settle(room);
        // Whoever has played for somebody hears only by the next move that she is back, and has to wait for it.
        bool isBack = room?.Find(put.now_uid)?.Connection is { } mover && mover != connection;
        connection.Tell("response_send_put_ex", new { err = isRight ? Accepted : isBack ? OtherMoves : Refused });
        if (isRight) PassOn(room!, put.now_uid);
    }

    public async Task Resign(Connection connection)
    {
        if (connection.Room is not { IsSettled: false } room || room.Find(connection.User) is not { } seat)
        {
            connection.Tell("response_resign", new { err = NoRoom });
            return;
        }
        room.NoteResignation(seat);
        int moves = room.Record.client_param.tesu;
        var other = room.OtherThan(seat);
        if (room.IsFriendly || !other.IsAwaited) await Settle(room);
        else
        {
            (seat.Connection, seat.IsRewarded) = (null, true);
            var outcome = OutcomeOf(room, seat);
            await Store(work => Reward(work, seat.Uid, outcome));
            Forget(room, seat);
        }
        connection.Tell("response_resign", new { err = Accepted });
        if (!room.IsFriendly)
        {
            // A move that was made meanwhile has told the other side already.
            if (room.Record.client_param.tesu == moves) await HandOver(room, seat, Resigned);
        }
        else if (room.HasBegun) other.Connection?.Tell(Resigned);
        else EndByServer(room, other, GaveUp);
    }

    /// <summary>Shows a stamp to both sides; the sender waits for it too.</summary>
    public void Stamp(Connection connection, string stamp)
    {
        if (connection.Room is { } room && stamp.Length == 8 && stamp.All(char.IsAsciiDigit))
            Tell(room, "server_room_data", new { room_data = new { stamp = new { uid = connection.User, stampID = stamp } } });
    }

    /// <summary>Begins another match between friends when both want one.</summary>
    public async Task PlayAgain(Connection connection)
    {
        connection.WantsRematch = true;
        var other = connection.Room is { IsFriendly: true, IsSettled: true } room && room.Find(connection.User) is { } seat ? room.OtherThan(seat).Connection : null;
        if (other == null) connection.Tell("server_rematching_cancel");
        else if (other.WantsRematch) await Start(new(connection.Room!.Record.room_type, IsFriendly: true), connection, other);
    }

    public void Leave(Connection connection)
    {
        if (connection.Room is not { } room || room.Seats.FirstOrDefault(seat => seat.Connection == connection) is not { } seat) return;
        (seat.Connection, seat.LostSince) = (null, Environment.TickCount64);
        (room.Record.last_access_time, room.IsChanged) = (playerData.Now.ToUnixTimeMilliseconds(), true);
        if (room.IsSettled && room.OtherThan(seat).Connection is { WantsRematch: true } other) other.Tell("server_rematching_cancel");
    }

    /// <summary>Looks after matches in which somebody is missed. Where an end can't be stored yet, only that match waits for it.</summary>
    public void Watch()
    {
        Wake();
        pending.RemoveAll(static task => task.IsCompleted);
        pending.AddRange(rooms.Values.ToArray().Select(LookAfter));
    }

    /// <summary>Ends when nothing is done any more for matches in which somebody is missed.</summary>
    public Task EndWatch() => Task.WhenAll(pending);

    /// <summary>Has players who wait for their seats look again, at the end of the server too.</summary>
    public void Wake()
    {
        foreach (var room in rooms.Values) room.Wake();
    }

    /// <summary>Stores what has changed since the last time.</summary>
    public async Task Save()
    {
        var changed = rooms.Values.Where(static room => room.IsChanged).ToArray();
        if (changed.Length == 0) return;
        foreach (var room in changed) room.IsChanged = false;
        var texts = changed.Select(static room => (room.Record.room_id, RoomStore.Write(room.GetProgress()))).ToArray();
        bool isStored = await TryStore(work =>
        {
            foreach (var (room, progress) in texts) RoomStore.Save(work.Data, room, progress);
        });
        if (!isStored)
            foreach (var room in changed) room.IsChanged = true;
    }

    void Open(Room room)
    {
        rooms[room.Record.room_id] = room;
        foreach (var seat in room.Seats.Where(static seat => seat.IsAwaited))
        {
            ofPlayers[seat.Uid] = room;
            playerData.OpenMatches.Set(seat.Uid, true);
        }
    }

    /// <summary>False if the game has gone meanwhile.</summary>
    static bool TrySit(Room room, Connection connection)
    {
        if (connection.IsClosed || room.Find(connection.User) is not { } seat) return false;
        seat.Connection = connection;
        room.NoteAbsence(seat, isAbsent: false);
        (connection.Room, connection.WantsRematch) = (room, false);
        // Of two who have both been away the second one gets her time too, and whoever is to move.
        room.OtherThan(seat).LostSince = room.LastMove = Environment.TickCount64;
        return true;
    }

    async Task LookAfter(Room room)
    {
        try
        {
            bool isEmpty = room.Seats.All(static seat => seat.Connection == null);
            if (isEmpty && playerData.Now.ToUnixTimeMilliseconds() - room.Record.last_access_time > Pace.Forgotten.TotalMilliseconds) await Settle(room);
            foreach (var seat in room.Seats)
                if (!room.IsSettled && seat is { IsAwaited: true, IsAbsent: false, Connection: null }
                    && Pace.IsOver(seat.LostSince, room.IsFriendly ? Pace.Friend : Pace.Return)) await Miss(room, seat);
            if (!isEmpty) HurryUp(room);
        }
        catch (Exception error)
        {
            await Console.Error.WriteLineAsync($"The watch over a match failed: {error}");
        }
    }

    /// <summary>Whoever stays plays on for somebody who is gone; among friends the match ends.</summary>
    async Task Miss(Room room, Seat seat)
    {
        var other = room.OtherThan(seat);
        if (!room.IsFriendly)
        {
            room.NoteAbsence(seat, isAbsent: true);
            await HandOver(room, seat, Absent);
        }
        else if (other.Connection != null)
        {
            await Settle(room);
            EndByServer(room, other, TimedOut);
        }
    }

    /// <summary>Tells the other side that a seat is its own now. It takes the seat to move for that one, and learns of any other with the next move.</summary>
    async Task HandOver(Room room, Seat seat, string api)
    {
        if (room.ToMove != seat || room.IsSettled || room.OtherThan(seat).Connection is not { } other) return;
        if (room.AwaitsDecision)
        {
            // Games don't expect to answer this for somebody else after they have begun to wait.
            room.Decide();
            if (room.IsOver) await Settle(room);
            PassOn(room, seat.Uid);
        }
        else if (room.HasBegun) other.Tell(api);
        else
        {
            room.NoteAbsence(seat, isAbsent: true);
            other.Tell(Absent);
        }
    }

    /// <summary>A game that does nothing for long while somebody waits for it counts as gone.</summary>
    void HurryUp(Room room)
    {
        var mover = room.ToMove.IsPlayedByOther ? room.OtherThan(room.ToMove) : room.ToMove;
        if (!room.IsSettled && room.OtherThan(mover).Connection != null && Pace.IsOver(room.LastMove, Pace.Move)) mover.Connection?.Socket.End();
    }

    void PassOn(Room room, string mover)
    {
        var record = room.Record;
        var game = record.client_param;
        string[] coord = [game.kifu[^1]];
        Tell(room, "server_put", new
        {
            room_obj = record.ToUpdate(hasPlayers: room.Seats.Any(static seat => seat.HasResigned)),
            put_data = new { coord, game.tesu, now_uid = mover, game_end = room.IsOver, record.game_end_status, record.client_result_param.win_uid },
        });
    }

    static void EndByServer(Room room, Seat winner, int status)
    {
        room.Record.game_end_status = status;
        winner.Connection?.Tell("server_end_game", new { room_obj = room.Record, win_uid = winner.Uid, game_end_status = status });
    }

    static void Tell(Room room, string api, object content)
    {
        string packet = GameSocket.Compose(api, content);
        foreach (var seat in room.Seats)
            if (seat.Connection is { } connection && connection.Room == room) connection.Socket.Send(packet);
    }

    /// <summary>Ends a match for good. Everybody gets her part in one change with the end itself, so that nobody gets it twice.</summary>
    async Task Settle(Room room)
    {
        if (room.IsSettled) return;
        room.IsSettled = room.Record.game_end = true;
        room.Record.client_result_param.win_uid = room.Winner?.Uid ?? "";
        rooms.Remove(room.Record.room_id);
        room.Wake();
        var outcomes = room.Seats.Where(static seat => seat is { IsComputer: false, IsRewarded: false }).Select(seat => (seat.Uid, OutcomeOf(room, seat))).ToArray();
        await Store(work =>
        {
            if (!RoomStore.Remove(work.Data, room.Record.room_id)) return;
            foreach (var (player, outcome) in outcomes) Reward(work, player, outcome);
        });
        foreach (var seat in room.Seats) Forget(room, seat);
    }

    static MatchOutcome OutcomeOf(Room room, Seat seat) =>
        new(room.Record.room_id, room.Rounds, room.GainOf(seat), room.LeadOf(seat), !room.IsFriendly, seat.HasResigned || seat.Connection == null,
            room.RoundsWonBy(seat), room.HasWonKoikoi(seat), room.Record.event_id, room.HasStakes, room.HasDoneTask(seat));

    /// <summary>An account may have been deleted meanwhile.</summary>
    static void Reward(Work work, string player, MatchOutcome outcome)
    {
        if (Account.Exists(work.Data, player)) MatchRewards.Grant(work, work.Find(player), outcome);
    }

    /// <summary>Whoever has resigned may be in another match by now.</summary>
    void Forget(Room room, Seat seat)
    {
        if (Find(seat.Uid) != room) return;
        ofPlayers.Remove(seat.Uid);
        playerData.OpenMatches.Set(seat.Uid, false);
    }

    /// <summary>Stores what must not be lost, however long that can't be done.</summary>
    async Task Store(Action<Work> change)
    {
        while (!await TryStore(change) && !closing.IsCancellationRequested) await Task.Delay(storeInterval);
    }

    /// <summary>False while the data are locked or the disk is full.</summary>
    async Task<bool> TryStore(Action<Work> change)
    {
        try
        {
            return await InBackground(work =>
            {
                change(work);
                return true;
            });
        }
        catch (Exception error) when (error is TimeoutException or DatabaseException)
        {
            await Console.Error.WriteLineAsync($"A match can't be stored yet: {error.Message}");
            return false;
        }
    }

    /// <summary>Storing takes time, in which other matches go on.</summary>
    Task<T> InBackground<T>(Func<Work, T> change) => Task.Run(() => playerData.Change(change));
}

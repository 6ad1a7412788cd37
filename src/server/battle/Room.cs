using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Zuvanta.Online;

namespace Zuvanta.Server.Battle;

/// <summary>A match: who sits there, and how far it has come. What it accepts is right by the rules, whoever sends it.</summary>
sealed class Room(RoomRecord record)
{
    readonly Seat[] seats = [.. record.client_param.teban_uid.Index().Select(seat => new Seat(seat.Index, seat.Item, seat.Item == record.bot_uid))];
    Referee? referee;
    TaskCompletionSource news = NewNews();

    public RoomRecord Record => record;

    public Seat[] Seats => seats;

    public bool IsFriendly => record.friend;

    /// <summary>The last round has been played.</summary>
    public bool IsOver => referee is { IsOver: true };

    /// <summary>The players have got what the match brings, and nobody comes back to it.</summary>
    public bool IsSettled { get; set; }

    public bool HasBegun => referee != null;

    /// <summary>Before the deal it is the first seat, which draws it.</summary>
    public Seat ToMove => seats[referee?.SeatToMove ?? 0];

    public bool AwaitsDecision => referee is { AwaitsDecision: true };

    /// <summary>When something was last done here.</summary>
    public long LastMove { get; set; } = Environment.TickCount64;

    /// <summary>There is something that hasn't been stored.</summary>
    public bool IsChanged { get; set; } = true;

    /// <summary>Ends with the next move, and now and then without one. Whoever awaits it in the hall is there before anybody can answer that move.</summary>
    public Task News => news.Task;

    public Seat? Find(string? uid) => seats.FirstOrDefault(seat => seat.Uid == uid);

    public Seat OtherThan(Seat seat) => seats[1 - seat.Number];

    /// <summary>Whether the players win their points from each other.</summary>
    public bool HasStakes => record.start_mon.Length > 0;

    /// <summary>How long the match is, or was where it may end earlier.</summary>
    public int Rounds => HasStakes && referee != null ? referee.RoundsPlayed : record.game_count;

    public int PointsOf(Seat seat) => referee?.PointsOf(seat.Number) ?? 0;

    /// <summary>What a seat has won, without what it had from the start.</summary>
    public int GainOf(Seat seat) => Math.Max(0, PointsOf(seat) - record.start_mon.ElementAtOrDefault(seat.Number));

    public int RoundsWonBy(Seat seat) => referee?.RoundsWonBy(seat.Number) ?? 0;

    public bool HasWonKoikoi(Seat seat) => referee?.HasWonKoikoi(seat.Number) == true;

    public bool HasDoneTask(Seat seat) => referee?.HasDoneTask(seat.Number) == true;

    /// <summary>Begins the match with the deal, or makes a move; false, with nothing changed, if that isn't allowed.</summary>
    /// <param name="sender">Moves for herself, or for a seat that she plays.</param>
    public bool Play(Seat sender, string mover, ulong word, JsonElement? extra)
    {
        if (sender.HasResigned || Find(mover) is not { } seat || seat != ToMove || seat != sender && !(seat.IsPlayedByOther && !sender.IsPlayedByOther)) return false;
        if (referee == null)
        {
            if (word > uint.MaxValue) return false;
            referee = NewReferee(word);
        }
        else if (!referee.Play(word)) return false;
        Note(word, extra);
        return true;
    }

    /// <summary>Ends the round for a player who is gone and should say how it goes on.</summary>
    public void Decide()
    {
        const ulong stop = 0;
        referee!.Play(stop);
        Note(stop, LayOut());
    }

    /// <summary>Plays a stored match up to where it was.</summary>
    public void Replay(RoomProgress progress)
    {
        foreach (string word in progress.kifu)
        {
            ulong action = ulong.Parse(word, CultureInfo.InvariantCulture);
            if (referee == null) referee = NewReferee(action);
            else if (!referee.Play(action)) break;
            Note(action, progress.extra);
        }
        foreach (var seat in seats.Where(seat => progress.resigned.Contains(seat.Uid)))
        {
            NoteResignation(seat);
            seat.IsRewarded = true;
        }
        record.last_access_time = progress.last_access_time;
        IsChanged = false;
    }

    public RoomProgress GetProgress() => new()
    {
        kifu = record.client_param.kifu,
        extra = record.client_param.extra,
        last_access_time = record.last_access_time,
        resigned = [.. seats.Where(static seat => seat.HasResigned).Select(static seat => seat.Uid)],
    };

    /// <summary>Whoever is ahead, or stays when the other one leaves; nobody if both have the same.</summary>
    public Seat? Winner => seats.FirstOrDefault(seat => LeadOf(seat) > 0);

    /// <summary>How far a seat is ahead. Whoever has left is behind, and a match that is broken off goes to whoever has stayed.</summary>
    public int LeadOf(Seat seat)
    {
        var other = OtherThan(seat);
        if (seat.HasResigned) return -1;
        if (IsOver) return PointsOf(seat) - PointsOf(other);
        return other.HasResigned || seat.Connection != null ? 1 : -1;
    }

    /// <summary>From now on the seat is a computer player's for the other side.</summary>
    public void NoteResignation(Seat seat)
    {
        seat.HasResigned = true;
        record.user_data![seat.Uid].bot = true;
        IsChanged = true;
    }

    /// <summary>Notes who is gone, as both sides have to know it.</summary>
    public void NoteAbsence(Seat seat, bool isAbsent)
    {
        seat.IsAbsent = isAbsent;
        record.disconnect = seats.Where(static other => other.IsAbsent).ToDictionary(static other => other.Uid, static _ => true);
    }

    /// <summary>Has whoever waits for something here look again.</summary>
    public void Wake()
    {
        var told = news;
        news = NewNews();
        told.SetResult();
    }

    Referee NewReferee(ulong seed) => new(record.game_count, (uint)seed, record.start_mon, NetworkDataSetting.GetYakuWithString(record.rule?.rule_yaku ?? ""));

    static TaskCompletionSource NewNews() => new(TaskCreationOptions.RunContinuationsAsynchronously);

    void Note(ulong word, JsonElement? extra)
    {
        var game = record.client_param;
        game.kifu.Add(word.ToString());
        game.tesu = game.kifu.Count;
        game.extra = extra;
        game.now_teban = ToMove.Uid;
        LastMove = Environment.TickCount64;
        IsChanged = true;
        Wake();
    }

    /// <summary>The last mover's table with the cards as they lie now, in any order.</summary>
    JsonElement LayOut()
    {
        var table = JsonSerializer.SerializeToNode(record.client_param.extra) as JsonObject ?? [];
        int[] cards = Shuffled(referee!.Table);
        table["koikoi"] = JsonSerializer.SerializeToNode(new int[Referee.Seats]);
        // What the last mover told of the table is older than what her capture made.
        table["ruleExtraComplete"] = JsonSerializer.SerializeToNode(seats.Select(HasDoneTask));
        table["tefuda"] = JsonSerializer.SerializeToNode(seats.Select(seat => Shuffled(referee.HandOf(seat.Number))));
        table["bafuda"] = JsonSerializer.SerializeToNode(new[] { cards[..(cards.Length / 2)], cards[(cards.Length / 2)..] });
        return JsonSerializer.SerializeToElement(table);
    }

    static int[] Shuffled(ulong cards)
    {
        int[] numbers = [.. Enumerable.Range(0, 48).Where(card => (cards >> card & 1) != 0)];
        Random.Shared.Shuffle(numbers);
        return numbers;
    }
}

using System.Security.Cryptography;

namespace Zuvanta.Server.Battle;

/// <summary>Where players wait for others: for anybody, or for the friend who has the password of their room.</summary>
sealed class Lobby(PlayerData playerData, Matches matches)
{
    const int PasswordLength = 6;
    static readonly TimeSpan longestReservation = TimeSpan.FromMinutes(10);

    readonly List<Waiting> waiting = [];

    /// <summary>By password.</summary>
    readonly Dictionary<string, Reservation> reservations = [];

    /// <summary>Brings two players together who want the same kind of match.</summary>
    /// <param name="takesComputer">A computer player will do if nobody comes, and sits down at once where nobody can.</param>
    public async Task Enter(Connection player, MatchTerms terms, bool takesComputer)
    {
        Withdraw(player);
        int place = waiting.FindIndex(other => other.Terms == terms && other.Player.User != player.User);
        if (place < 0)
        {
            if (takesComputer && !playerData.Presence.HasOthers(player.User!)) await matches.Start(terms, player, guest: null);
            else waiting.Add(new(player, terms, takesComputer, Environment.TickCount64));
            return;
        }
        var opponent = waiting[place].Player;
        waiting.RemoveAt(place);
        await matches.Start(terms, opponent, player);
    }

    /// <summary>False if the player doesn't wait any more, because a match has just been made.</summary>
    public bool Cancel(Connection player)
    {
        var joined = reservations.Values.FirstOrDefault(room => room.Guest == player);
        if (joined != null) joined.Guest = null;
        return waiting.RemoveAll(place => place.Player == player) > 0 || joined != null;
    }

    /// <summary>Opens a room for a friend; none if the password is taken.</summary>
    /// <param name="password">Empty to get one.</param>
    public Reservation? Reserve(Connection host, MatchTerms terms, string password, int seconds)
    {
        Withdraw(host);
        if (reservations.ContainsKey(password)) return null;
        while (password.Length == 0 || reservations.ContainsKey(password)) password = RandomNumberGenerator.GetString("0123456789", PasswordLength);
        var life = TimeSpan.FromSeconds(Math.Clamp(seconds, 1, longestReservation.TotalSeconds));
        playerData.OpenMatches.Set(host.User!, true);
        return reservations[password] = new(password, host.User!, terms, playerData.Now + life) { Host = host };
    }

    public void CloseOf(string user)
    {
        if (FindOf(user) is not { } room) return;
        reservations.Remove(room.Password);
        playerData.OpenMatches.Set(user, matches.Find(user) != null);
    }

    public Reservation? FindOf(string user) => reservations.Values.FirstOrDefault(room => room.User == user);

    /// <summary>The room that a password opens; none if nobody waits there.</summary>
    public Reservation? Join(Connection guest, string password)
    {
        if (reservations.GetValueOrDefault(password.Trim()) is not { Guest: null } room || room.User == guest.User) return null;
        Withdraw(guest);
        room.Guest = guest;
        return room;
    }

    /// <summary>Whoever wants another match doesn't wait for the one before any more, so that nobody gets two.</summary>
    public void Withdraw(Connection player)
    {
        Cancel(player);
        CloseOf(player.User!);
        player.WantsRematch = false;
    }

    /// <summary>Begins when both are there: a host may just be connecting anew.</summary>
    public async Task BeginIfComplete(Reservation room)
    {
        if (room is not { Host: { } host, Guest: { } guest } || !reservations.Remove(room.Password)) return;
        await matches.Start(room.Terms, host, guest);
    }

    public void Leave(Connection player)
    {
        Cancel(player);
        foreach (var room in reservations.Values)
            if (room.Host == player) room.Host = null;
    }

    /// <summary>Seats a computer player where nobody comes, and closes rooms whose time is over.</summary>
    public async Task Watch()
    {
        foreach (var room in reservations.Values.Where(room => playerData.Now >= room.End).ToArray())
        {
            CloseOf(room.User);
            foreach (var player in new[] { room.Host, room.Guest }) player?.Tell("server_expired_reserved", new { password = room.Password });
        }
        foreach (var place in waiting.Where(place => place.TakesComputer && Pace.IsOver(place.Since, playerData.Settings.Pace.Opponent)).ToArray())
            if (waiting.Remove(place)) await matches.Start(place.Terms, place.Player, guest: null);
    }

    sealed record Waiting(Connection Player, MatchTerms Terms, bool TakesComputer, long Since);

    public sealed record Reservation(string Password, string User, MatchTerms Terms, DateTimeOffset End)
    {
        /// <summary>None while the connection is lost: the room stays open.</summary>
        public Connection? Host { get; set; }

        public Connection? Guest { get; set; }
    }
}

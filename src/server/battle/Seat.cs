namespace Zuvanta.Server.Battle;

/// <summary>Somebody's place in a match.</summary>
sealed class Seat(int number, string uid, bool isComputer)
{
    public int Number => number;

    public string Uid => uid;

    public bool IsComputer => isComputer;

    /// <summary>Where the player sits; none while the connection is lost.</summary>
    public Connection? Connection { get; set; }

    /// <summary>Since when there is no connection.</summary>
    public long LostSince { get; set; } = Environment.TickCount64;

    /// <summary>The player has been gone for so long that the other side plays on for her.</summary>
    public bool IsAbsent { get; set; }

    public bool HasResigned { get; set; }

    /// <summary>The player has got what the match brings her, before its end.</summary>
    public bool IsRewarded { get; set; }

    /// <summary>A player who may come back.</summary>
    public bool IsAwaited => !isComputer && !HasResigned;

    /// <summary>Whoever stays at the table plays this seat.</summary>
    public bool IsPlayedByOther => !IsAwaited || IsAbsent;
}

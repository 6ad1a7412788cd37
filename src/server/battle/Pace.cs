namespace Zuvanta.Server.Battle;

/// <summary>How long the battle rooms wait for people.</summary>
sealed record Pace
{
    /// <summary>Until a computer player sits down, while there is somebody else who may come.</summary>
    public TimeSpan Opponent { get; init; } = TimeSpan.FromSeconds(4);

    /// <summary>Until the other side plays on for somebody who has lost the connection.</summary>
    public TimeSpan Return { get; init; } = TimeSpan.FromSeconds(10);

    /// <summary>The same among friends, whose match ends then.</summary>
    public TimeSpan Friend { get; init; } = TimeSpan.FromSeconds(60);

    /// <summary>For the other side to end a turn that it plays for somebody who is back.</summary>
    public TimeSpan Turn { get; init; } = TimeSpan.FromSeconds(10);

    /// <summary>For a move while somebody waits for it. Games play by themselves long before that.</summary>
    public TimeSpan Move { get; init; } = TimeSpan.FromSeconds(150);

    /// <summary>Until somebody hears that a room's password is wrong, and can try another.</summary>
    public TimeSpan WrongPassword { get; init; } = TimeSpan.FromSeconds(0.5);

    /// <summary>For a game that has connected and doesn't say who it is.</summary>
    public TimeSpan SignIn { get; init; } = TimeSpan.FromSeconds(30);

    /// <summary>Until a game is asked whether it is still there.</summary>
    public TimeSpan Ping { get; init; } = TimeSpan.FromSeconds(10);

    /// <summary>For its answer; it gives up a silent server after the same time.</summary>
    public TimeSpan Pong { get; init; } = TimeSpan.FromSeconds(20);

    /// <summary>For a match to which nobody comes back.</summary>
    public TimeSpan Forgotten { get; init; } = TimeSpan.FromDays(1);

    public static bool IsOver(long since, TimeSpan time) => Environment.TickCount64 - since >= time.TotalMilliseconds;
}

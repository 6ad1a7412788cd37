namespace Zuvanta.Server.Players;

/// <summary>On how many days the player has come, and what each of them brought.</summary>
sealed class Attendance : IPlayerState
{
    public static string Name => "attendance";

    public int days;

    /// <summary>Numbers of the last day on which the player came, and of the one before.</summary>
    public int last_day, day_before;

    /// <summary>The days that have brought their bonus.</summary>
    public List<int> paid = [];

    /// <summary>When the last bonus was given, in milliseconds, and on which place of the sheet.</summary>
    public long given;

    public int step = -1;

    /// <summary>Boards that have begun and aren't full, with their next place.</summary>
    public Dictionary<string, int> boards = [];

    /// <summary>What the boards have brought on the last day, by their places.</summary>
    public Dictionary<string, int> stamped = [];

    /// <summary>Begins a day; false if it has been there before.</summary>
    public bool Begin(int today)
    {
        if (today == last_day || !Periods.Begin(paid, today)) return false;
        days++;
        (day_before, last_day) = (last_day, today);
        return true;
    }
}

namespace Zuvanta.Server.Players;

/// <summary>On how many days the player has come, and what each of them brought.</summary>
sealed class Attendance : IPlayerState
{
    public static string Name => "attendance";

    public int days;

    /// <summary>Number of the last day on which the player came.</summary>
    public int last_day;

    /// <summary>When the last bonus was given, in milliseconds, and on which place of the sheet.</summary>
    public long given;

    public int step = -1;
}

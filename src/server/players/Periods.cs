namespace Zuvanta.Server.Players;

/// <summary>
/// Keeps which days or weeks have begun for a player, the last one at the end. A clock that is put back and forth begins none of them again, and one
/// that was ahead once keeps nobody waiting.
/// </summary>
static class Periods
{
    const int Remembered = 100;

    /// <summary>False if it has been there before.</summary>
    public static bool Begin(List<int> begun, int period)
    {
        if (begun.Contains(period)) return false;
        begun.Add(period);
        if (begun.Count > Remembered) begun.RemoveAt(0);
        return true;
    }

    /// <summary>The one that goes on while the clock shows a period.</summary>
    public static int Find(List<int> begun, int period) => begun.Contains(period) ? begun[^1] : period;
}

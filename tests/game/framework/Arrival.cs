namespace Zuvanta.Tests;

/// <summary>Goes through everything that a player sees on coming home.</summary>
static class Arrival
{
    /// <summary>What closes or turns a page, the topmost first.</summary>
    static readonly string[] ways = ["MainCover", "button_close", "button_right", "button0"];

    /// <summary>Taps until the way to the table can be tapped; false if that never happens.</summary>
    public static bool Pass(Driver driver) => driver.WaitUntil(() =>
    {
        if (IsReachable("home_button_battle")) return true;
        foreach (string way in ways)
        {
            if (!IsReachable(way)) continue;
            driver.Tap(way);
            break;
        }
        return false;
    }, 60);

    static bool IsReachable(string name) => Driver.Find(name) is { } found && Driver.IsReachable(found);
}

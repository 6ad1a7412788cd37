namespace Zuvanta.Shell;

/// <summary>How the numbers of a profile are written. One that isn't known stays empty.</summary>
public static class ProfileTexts
{
    public static string Plain(int? number) => number?.ToString() ?? "";

    public static string Grouped(int? number) => number?.ToString("N0") ?? "";

    /// <summary>The day on this machine's calendar.</summary>
    /// <param name="seconds">Counted as Unix does.</param>
    public static string DateOf(long? seconds) =>
        seconds is { } time ? DateTimeOffset.FromUnixTimeSeconds(time).ToLocalTime().ToString("yyyy/M/d") : "";

    /// <summary>How many of the decided matches were won.</summary>
    public static string WinRate(int? matches, int? wins, int? losses)
    {
        float decided = (wins ?? 0) + (losses ?? 0), rate = matches is not >= 1 || decided == 0 ? 0 : (wins ?? 0) / decided;
        return (rate * 100).ToString("F2") + "%";
    }
}

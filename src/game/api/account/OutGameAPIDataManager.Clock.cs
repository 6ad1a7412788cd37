using System.Globalization;

namespace Zuvanta.Api;

// The server's time, and the dates that it tells.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>A window whose last year is this one comes round every year.</summary>
    const int EveryYear = 2000;

    static readonly TimeSpan japan = TimeSpan.FromHours(9);

    /// <summary>Seconds by which the server's clock is ahead of this machine's.</summary>
    static double offsetTime;

    /// <summary>The server's time in whole seconds.</summary>
    public static DateTime UtcNow
    {
        get
        {
            var now = DateTime.UtcNow.AddSeconds(offsetTime);
            return now.AddTicks(-(now.Ticks % TimeSpan.TicksPerSecond));
        }
    }

    /// <summary>The same as replies tell times: in milliseconds since 1970.</summary>
    public static long UnixNow => new DateTimeOffset(UtcNow).ToUnixTimeMilliseconds();

    /// <summary>The time of the last sign-in, in Japan.</summary>
    public DateTime GetAuthorizedTimeAndDate() => ConvertUnixTime(userDataFromServer!.server_time, true);

    /// <param name="addUTC">Gives the time in Japan.</param>
    public static DateTime ConvertUnixTime(long milliseconds, bool addUTC)
    {
        var time = DateTime.UnixEpoch.AddMilliseconds(milliseconds);
        return addUTC ? time + japan : time;
    }

    /// <summary>Until when something lasts, as players read it.</summary>
    public static string LimitText(long milliseconds)
    {
        var end = ConvertUnixTime(milliseconds, false).ToLocalTime();
        return $"{end.Month}月{end.Day}日 {end.Hour:D2}:{end.Minute:D2}まで";
    }

    /// <summary>Whether a time lies between two dates written as texts; false if one of them can't be read.</summary>
    public static bool IsValidDate(string start, string end, DateTime now)
    {
        if (ReadDate(start) is not { } first || ReadDate(end) is not { } last) return false;
        return last.Year == EveryYear
            ? IsValidDate(first.AddYears(now.Year - first.Year), last.AddYears(now.Year - last.Year), now)
            : IsValidDate(first, last, now);
    }

    public static bool IsValidDate(DateTime start, DateTime end, DateTime now) => start <= now && now <= end;

    /// <summary>Whether the last sign-in lies between two times in milliseconds.</summary>
    public bool IsValidDateMilli(long start, long end) => userDataFromServer is { server_time: var now } && start <= now && now <= end;

    /// <summary>The earliest date there is if the text isn't one.</summary>
    public static DateTime ParseDateTime(string text) => ReadDate(text) ?? default;

    public static string DateTimeToString(DateTime time) => time.ToString("yyyy-M-dTH:m:s");

    static DateTime? ReadDate(string text) =>
        DateTime.TryParseExact(text, ["yyyy-M-d H:m:s", "yyyy-M-dTH:m:s"], CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;

    static void SetClock(long serverTime) => offsetTime = (ConvertUnixTime(serverTime, false) - DateTime.UtcNow).TotalSeconds;
}

namespace Zuvanta.Tests;

/// <summary>Goes on like any clock, from another day.</summary>
sealed class DayClock(DateTimeOffset start) : TimeProvider
{
    readonly long begun = Environment.TickCount64;

    /// <summary>How far it has been put forward since.</summary>
    public TimeSpan Ahead { get; set; }

    public override DateTimeOffset GetUtcNow() => start + Ahead + TimeSpan.FromMilliseconds(Environment.TickCount64 - begun);

    /// <summary>The third day of a festival.</summary>
    public static DayClock AtFestival(string id) => new(new DateTimeOffset(2026, 3, 25, 3, 0, 0, TimeSpan.Zero).AddDays(id switch { "7" => 7, "19" => 14, _ => 0 }));
}

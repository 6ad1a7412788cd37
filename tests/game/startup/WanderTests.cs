using System.Globalization;

namespace Zuvanta.Tests;

/// <summary>Somebody without a plan finds nothing that breaks or gets stuck.</summary>
public sealed class WanderTests
{
    const double SecondsOfSeed = 240;

    [Fact]
    public void Nobody_gets_lost()
    {
        // ./test names the first seed before it begins, and may ask for one alone.
        int? minutes = Asked("MINUTES"), only = Asked("SEED");
        var end = DateTime.UtcNow.AddMinutes(minutes ?? 0);
        var faults = new List<string>();
        int seed = only ?? Asked("FIRST") ?? 1;
        do
        {
            using var wanderer = new Wanderer(seed++);
            if (wanderer.Wander(minutes != null || only != null ? SecondsOfSeed : 30) is { } fault) faults.Add(fault);
        }
        while (only == null && DateTime.UtcNow < end && faults.Count < 8);
        Assert.True(faults.Count == 0, string.Join("\n\n", faults));
    }

    static int? Asked(string what) =>
        int.TryParse(Environment.GetEnvironmentVariable("WANDER_" + what), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : null;
}

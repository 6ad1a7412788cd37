using System.Globalization;

namespace Zuvanta.Tests;

/// <summary>Somebody without a plan finds nothing that breaks or gets stuck.</summary>
public sealed class WanderTests
{
    const double SecondsOfSeed = 240;

    [Fact]
    public void Nobody_gets_lost()
    {
        bool isLong = int.TryParse(Environment.GetEnvironmentVariable("WANDER_MINUTES"), NumberStyles.None, CultureInfo.InvariantCulture, out int minutes);
        bool isChosen = int.TryParse(Environment.GetEnvironmentVariable("WANDER_SEED"), NumberStyles.None, CultureInfo.InvariantCulture, out int chosen);
        var end = DateTime.UtcNow.AddMinutes(minutes);
        var faults = new List<string>();
        int seed = isChosen ? chosen : isLong ? Random.Shared.Next(1, 1_000_000) : 1;
        do
        {
            using var wanderer = new Wanderer(seed++);
            if (wanderer.Wander(isLong || isChosen ? SecondsOfSeed : 30) is { } fault) faults.Add(fault);
        }
        while (!isChosen && DateTime.UtcNow < end && faults.Count < 8);
        Assert.True(faults.Count == 0, string.Join("\n\n", faults));
    }
}

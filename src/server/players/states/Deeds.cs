using System.Globalization;

namespace Zuvanta.Server.Players;

/// <summary>What the player has done, counted towards missions: by counter, then by girl, where "000" stands for all.</summary>
sealed class Deeds : IPlayerState
{
    /// <summary>Games may report these; the others are counted here.</summary>
    const int First = 13, LastOfMany = 89, Points = 95;

    /// <summary>Of four counters in a row, the second and the fourth begin anew each day.</summary>
    const int BlockSize = 4, LastBlock = 84;

    public static string Name => "deeds";

    public Dictionary<string, Dictionary<string, int>> counters = [];

    /// <summary>Number of the day to which the counters of a day belong.</summary>
    public int day;

    public static bool MayReport(int counter) => counter is >= First and <= LastOfMany or Points;

    public void Add(string counter, string girl, int value)
    {
        if (!counters.TryGetValue(counter, out var values)) counters[counter] = values = [];
        values[girl] = (int)Math.Min((long)values.GetValueOrDefault(girl) + value, int.MaxValue);
    }

    public void BeginDay(int today)
    {
        if (day == today) return;
        day = today;
        foreach (string counter in counters.Keys.Where(IsOfDay).ToArray()) counters.Remove(counter);
    }

    static bool IsOfDay(string counter) => int.Parse(counter, CultureInfo.InvariantCulture) is var number && number <= LastBlock && (number - 1) % BlockSize % 2 == 1;
}

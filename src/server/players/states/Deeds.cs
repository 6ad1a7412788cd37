using System.Globalization;
using static Zuvanta.Rewards.MissionManager;

namespace Zuvanta.Server.Players;

/// <summary>What the player has done, counted towards goals: by counter, then by girl or for all of them.</summary>
sealed class Deeds : IPlayerState
{
    const int DaysOfWeek = 7;

    public static string Name => "deeds";

    public Dictionary<string, Dictionary<string, int>> counters = [];

    /// <summary>Numbers of the days and weeks that have begun, the one whose counters these are at the end.</summary>
    public List<int> days = [], weeks = [];

    /// <summary>Counts something that a player has done.</summary>
    public static void Add(Work work, Player player, Deed deed, int times = 1)
    {
        Goals.Begin(work, player);
        var deeds = player.Get<Deeds>();
        int counter = (int)deed;
        deeds.Add(KeyOf(counter), AllGirls, times);
        if (deed > Deed.Kuttsuki) return;
        string girl = player.Get<Companions>().MainGirl;
        deeds.Add(KeyOf(counter + 1), AllGirls, times);
        deeds.Add(KeyOf(counter + 2), girl, times);
        deeds.Add(KeyOf(counter + 3), girl, times);
    }

    /// <summary>Adds to a single counter, as games report it.</summary>
    public void Add(string counter, string girl, int times)
    {
        if (!counters.TryGetValue(counter, out var values)) counters[counter] = values = [];
        values[girl] = (int)Math.Min((long)values.GetValueOrDefault(girl) + times, int.MaxValue);
    }

    /// <summary>What a counter shows on a day.</summary>
    public int Count(int counter, string girl, int day) => Ends(counter, day) ? 0 : counters.GetValueOrDefault(KeyOf(counter))?.GetValueOrDefault(girl) ?? 0;

    /// <summary>Everything that still counts on a day.</summary>
    public IEnumerable<KeyValuePair<string, Dictionary<string, int>>> On(int day) => counters.Where(counter => !Ends(int.Parse(counter.Key, CultureInfo.InvariantCulture), day));

    public bool HasBegun(int day) => days.Contains(day) && weeks.Contains(day / DaysOfWeek);

    /// <summary>Whether a counter begins anew on a day.</summary>
    public bool Ends(int counter, int day) => IsOfDay(counter) && !days.Contains(day) || IsOfWeek(counter) && !weeks.Contains(day / DaysOfWeek);

    /// <summary>Lets what is counted by the day and by the week begin anew if it is time.</summary>
    public void Begin(int day)
    {
        foreach (string counter in counters.Keys.Except(On(day).Select(static counter => counter.Key)).ToArray()) counters.Remove(counter);
        Periods.Begin(days, day);
        Periods.Begin(weeks, day / DaysOfWeek);
    }

    /// <summary>The day or week to which a counter belongs; 0 for one that goes on for ever.</summary>
    public int PeriodOf(int counter, int day) => IsOfDay(counter) ? Periods.Find(days, day) : IsOfWeek(counter) ? Periods.Find(weeks, day / DaysOfWeek) : 0;

    /// <summary>The day on which a counter will begin anew; none for one that goes on for ever.</summary>
    public static int? EndOf(int counter, int day) => IsOfDay(counter) ? day + 1 : IsOfWeek(counter) ? (day / DaysOfWeek + 1) * DaysOfWeek : null;

    static string KeyOf(int counter) => counter.ToString();
}

using System.Globalization;

namespace Zuvanta.Server.Players;

/// <summary>What the player has done, counted towards goals: by counter, then by girl, where "000" stands for all.</summary>
sealed class Deeds : IPlayerState
{
    public const string Everybody = "000";

    /// <summary>Of the counters that stand for one deed in fours.</summary>
    const int LastOfFours = 84;

    const int DaysOfWeek = 7;

    public static string Name => "deeds";

    public Dictionary<string, Dictionary<string, int>> counters = [];

    /// <summary>Numbers of the days and weeks that have begun, the one whose counters these are at the end.</summary>
    public List<int> days = [], weeks = [];

    /// <summary>Counts something that a player has done.</summary>
    public static void Add(Work work, Player player, Deed deed, int times = 1)
    {
        var deeds = player.Get<Deeds>();
        deeds.Begin(work.Today);
        int count = (int)deed > LastOfFours ? 1 : 4;
        for (int i = 0; i < count; i++) deeds.Add(KeyOf((int)deed + i), i < 2 ? Everybody : player.Get<Companions>().MainGirl, times);
    }

    /// <summary>Adds to a single counter, as games report it.</summary>
    public void Add(string counter, string girl, int times)
    {
        if (!counters.TryGetValue(counter, out var values)) counters[counter] = values = [];
        values[girl] = (int)Math.Min((long)values.GetValueOrDefault(girl) + times, int.MaxValue);
    }

    public int Count(int counter, string girl) => counters.GetValueOrDefault(KeyOf(counter))?.GetValueOrDefault(girl) ?? 0;

    /// <summary>Lets what is counted by the day and by the week begin anew if it is time.</summary>
    public void Begin(int today)
    {
        if (Periods.Begin(days, today)) Forget(IsOfDay);
        if (Periods.Begin(weeks, today / DaysOfWeek)) Forget(IsOfWeek);
    }

    public static bool IsOfDay(int counter) => counter <= LastOfFours && counter % 2 == 0;

    public static bool IsOfWeek(int counter) => counter is >= (int)Deed.FestivalMedals and <= (int)Deed.WonRoundsOfWeek;

    static string KeyOf(int counter) => counter.ToString(CultureInfo.InvariantCulture);

    void Forget(Func<int, bool> isOver)
    {
        foreach (string counter in counters.Keys.Where(counter => isOver(int.Parse(counter, CultureInfo.InvariantCulture))).ToArray()) counters.Remove(counter);
    }
}

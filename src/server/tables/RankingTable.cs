namespace Zuvanta.Server.Tables;

/// <summary>What players are compared by, and the computer players among them.</summary>
/// <param name="Begin">The first day of the first week, a Monday.</param>
sealed record RankingTable(DateOnly Begin, RankingTable.Ranking[] Rankings, RankingTable.Ranking[] CompetitionRankings, RankingTable.ComputerTable Computers) : ITable
{
    const int YakuKinds = 16;

    public static string Name => "rankings";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (Computers.Names.First.Length * Computers.Names.Second.Length < Computers.Count) yield return "There are more computer players than names.";
        if (Begin.DayOfWeek != DayOfWeek.Monday) yield return "Weeks begin on Mondays.";
        if (Computers.Habits.Sum(static habit => habit.Percent) != 100) yield return "The habits of computer players don't add up to 100 %.";
        if (Computers.Yaku.Length != YakuKinds) yield return $"There are {YakuKinds} yaku.";
        foreach (string deed in Rankings.Concat(CompetitionRankings).Select(static ranking => ranking.Counts).Except(Standings.All)) yield return $"Nobody counts {deed}.";
    }

    /// <param name="Mode">By days, weeks or seasons, as <see cref="RankingPeriod"/> numbers them; 0 for how things are now.</param>
    /// <param name="Counts">What decides about the place: one of <see cref="Standings"/>.</param>
    public sealed record Ranking(string Type, string Text, int Mode, int Icon, string Counts);

    /// <param name="Habits">How much computer players play, by their share.</param>
    /// <param name="Wins">The least and the greatest share of matches that one wins.</param>
    /// <param name="Hours">How many play in each hour of the day.</param>
    /// <param name="Weekend">How much more they play then.</param>
    /// <param name="Festivals">The share of matches that are played there.</param>
    /// <param name="Competitions">The share of those in the practice hall.</param>
    /// <param name="Yaku">How often one makes each yaku in a match.</param>
    public sealed record ComputerTable(int Count, Habit[] Habits, double[] Wins, int[] Hours, double Weekend, double Festivals, double Competitions, double[] Yaku, NameParts Names)
    {
        /// <summary>Each computer player has a name of its own, which stays.</summary>
        public string NameOf(int number) => Names.First[number % Names.First.Length] + Names.Second[number / Names.First.Length % Names.Second.Length];
    }

    /// <param name="Days">The share of days on which one plays.</param>
    /// <param name="Matches">The fewest and the most on such a day.</param>
    public sealed record Habit(int Percent, double Days, int[] Matches);

    public sealed record NameParts(string[] First, string[] Second);
}

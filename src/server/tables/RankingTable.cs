namespace Zuvanta.Server.Tables;

/// <summary>What players are compared by, and the computer players among them.</summary>
sealed record RankingTable(RankingTable.Ranking[] Rankings, RankingTable.Ranking[] CompetitionRankings, RankingTable.ComputerTable Computers) : ITable
{
    public static string Name => "rankings";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (Computers.Names.First.Length * Computers.Names.Second.Length < Computers.Count) yield return "There are more computer players than names.";
    }

    /// <param name="Counts">What decides about the place.</param>
    public sealed record Ranking(string Type, string Text, int Mode, int Icon, string Counts);

    /// <param name="Habits">How much computer players play, by their share.</param>
    /// <param name="Wins">The least and the greatest share of matches that one wins.</param>
    /// <param name="Hours">How many play in each hour of the day.</param>
    /// <param name="Weekend">How much more they play then.</param>
    public sealed record ComputerTable(int Count, Habit[] Habits, double[] Wins, int[] Hours, double Weekend, NameParts Names)
    {
        /// <summary>Each computer player has a name of its own, which stays.</summary>
        public string NameOf(int number) => Names.First[number % Names.First.Length] + Names.Second[number / Names.First.Length % Names.Second.Length];
    }

    /// <param name="Days">The share of days on which one plays.</param>
    /// <param name="Matches">The fewest and the most on such a day.</param>
    public sealed record Habit(int Percent, double Days, int[] Matches);

    public sealed record NameParts(string[] First, string[] Second);
}

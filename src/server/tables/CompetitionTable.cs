using Zuvanta.Engine;
using Zuvanta.Online;

namespace Zuvanta.Server.Tables;

/// <summary>The practice hall, where players rise by dan.</summary>
/// <param name="Season">What a month is called; {0} is its number.</param>
/// <param name="Rule">What makes a win count double; {0} is the yaku of the month.</param>
/// <param name="Tasks">That yaku for each month.</param>
/// <param name="Wins">So many raise the dan if they come before so many losses.</param>
/// <param name="HardMonths">In these one girl plays a whole run.</param>
/// <param name="Entry">What a run costs.</param>
/// <param name="Return">For what the defeat that ends a run is taken back.</param>
/// <param name="Computers">How strong the computer plays by dan; the last one holds for all above.</param>
/// <param name="Rewards">By dan in the same way, from the first.</param>
sealed record CompetitionTable(
    string Title, string Season, string Rule, string Help, string Music, CompetitionTable.Task[] Tasks, int Wins, int Losses, int[] HardMonths,
    Price Entry, Price Return, int[] Computers,
    Gift[][] Rewards) : ITable
{
    const int Months = 12;

    public static string Name => "competitions";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (Wins < 1 || Losses < 1) yield return "A run needs wins and losses.";
        if (Tasks.Length != Months || Tasks.Any(static task => NetworkDataSetting.GetYakuWithString(task.Yaku) == Yakus.Unknown))
            yield return "Each month needs a yaku that there is.";
        if (Computers.Length == 0 || Rewards.Length == 0) yield return "There must be computers and rewards for the first dan.";
        foreach (string fault in Gift.FindFaults(tables, Rewards.SelectMany(static gifts => gifts))) yield return fault;
    }

    /// <param name="month">From 1.</param>
    public Task TaskOf(int month) => Tasks[month - 1];

    public int ComputerAt(int dan) => Computers[Math.Min(dan, Computers.Length - 1)];

    /// <summary>What the dan brings, from 1.</summary>
    public Gift[] RewardsOf(int dan) => Rewards[Math.Min(dan, Rewards.Length) - 1];

    /// <param name="Yaku">As players' settings name it.</param>
    /// <param name="Name">As players know it.</param>
    public sealed record Task(string Yaku, string Name);
}

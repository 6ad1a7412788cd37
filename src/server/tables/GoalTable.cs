/*
 * Keeps the goals in listing order and checks that their ids, steps and rewards can work.
 */
namespace Zuvanta.Server.Tables;

/// <summary>All goals, in the order in which they are listed.</summary>
sealed class GoalTable : List<Goal>, ITable
{
    public static string Name => "missions";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        // Only fills {girl} in rewards, so that they become real item ids to look up.
        string anybody = tables.Girls.Keys.First();
        foreach (var goal in this)
        {
            // Goal.Tab divides by 100, so 100 to 699 give the tabs 1 to 6.
            if (goal.Id is < 100 or > 699) yield return $"{goal.Id} isn't a number of three digits that begins with its tab.";
            // Pairs each number with the next: 5, 10, 10 gives (10, 10) and is reported.
            if (goal.At.Length == 0 || goal.At.Zip(goal.At.Skip(1), static (one, next) => one >= next).Contains(true)) yield return $"{goal.Id} needs numbers that rise.";
            // RewardAt looks special rewards up by this very text, so a key that matches no step
            // would never be given out.
            if (goal.Instead?.Keys.FirstOrDefault(place => !goal.At.Any(at => Goal.KeyOf(at) == place)) is { } lost) yield return $"{goal.Id} is never at {lost}.";
            foreach (string fault in Gift.FindFaults(tables, goal.At.Select((_, step) => goal.RewardAt(step, anybody)))) yield return $"{goal.Id}: {fault}";
        }
        if (this.DistinctBy(static goal => goal.Id).Count() < Count) yield return "Two goals have the same number.";
    }
}

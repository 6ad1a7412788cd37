using System.Globalization;

namespace Zuvanta.Server.Players;

/// <summary>One of the numbers at which a goal brings something, for everybody or for one girl.</summary>
sealed record Milestone(Goal Goal, int Step, string Girl)
{
    const char Mark = '7';

    /// <summary>Games find the tab in its second digit.</summary>
    public string Id => $"{Mark}{Goal.Id}{Step:D2}{Girl}";

    public int Target => Goal.At[Step];

    public Gift Reward => Goal.RewardAt(Step, Girl);

    /// <summary>None if the tables don't know it, or not any more.</summary>
    public static Milestone? Find(GameTables tables, string id)
    {
        if (id is not [Mark, ..] || id.Length != 9 || !int.TryParse(id.AsSpan(1, 3), NumberStyles.None, CultureInfo.InvariantCulture, out int number)
            || !int.TryParse(id.AsSpan(4, 2), NumberStyles.None, CultureInfo.InvariantCulture, out int step)) return null;
        string girl = id[6..];
        return tables.Get<GoalTable>().Find(goal => goal.Id == number) is { } goal && step < goal.At.Length && (goal.OfGirl ? tables.Girls.ContainsKey(girl) : girl == AllGirls)
            ? new(goal, step, girl) : null;
    }
}

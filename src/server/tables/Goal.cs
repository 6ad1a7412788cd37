namespace Zuvanta.Server.Tables;

/// <summary>Something to be done again and again, with a reward at certain numbers.</summary>
/// <param name="Id">Its first digit is the tab on which it is listed.</param>
/// <param name="Text">{0} stands for the number.</param>
/// <param name="Counter">Of a <see cref="Deed"/>: its number, or one of the three after it.</param>
/// <param name="Instead">Special rewards by the number that brings them.</param>
/// <param name="OfGirl">Each girl has it for herself.</param>
sealed record Goal(int Id, string Text, int Counter, int[] At, string Item, int Count, Dictionary<string, string>? Instead = null, bool OfGirl = false)
{
    const string Girl = "{girl}";

    public GoalTab Tab => (GoalTab)(Id / 100);

    public Gift RewardAt(int step, string girl) =>
        Instead?.GetValueOrDefault(KeyOf(At[step])) is { } special ? new(special.Replace(Girl, girl), 1) : new(Item.Replace(Girl, girl), Count);

    public static string KeyOf(int number) => number.ToString();
}

namespace Zuvanta.Server.Tables;

/// <summary>How girls rise.</summary>
/// <param name="Exp">Entry i is the experience with which level i + 2 begins.</param>
/// <param name="Caps">The highest level before the first break, after it, and so on.</param>
/// <param name="BreakExp">What each break takes; one less than there are caps.</param>
sealed record LevelTable(int[] Exp, int[] Caps, int[] BreakExp) : ITable
{
    public static string Name => "levels";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (!IsRising(Exp)) yield return "Each level must take more experience than the one before.";
        if (Caps.Length != BreakExp.Length + 1) yield return "Each break needs a highest level after it.";
        if (Caps.Length == 0 || Caps.Max() > Exp.Length + 1) yield return "The highest level is beyond the table of experience.";
    }

    public int LevelAt(int exp, int breaks)
    {
        int index = Array.BinarySearch(Exp, exp);
        return Math.Min((index >= 0 ? index + 1 : ~index) + 1, Caps[breaks]);
    }

    /// <summary>The experience with which a level begins.</summary>
    public int Begin(int level) => level <= 1 ? 0 : Exp[level - 2];

    /// <summary>Whether every number is above 0 and above the one before.</summary>
    public static bool IsRising(int[] exp) => exp.SequenceEqual(exp.Distinct().Where(static exp => exp > 0).Order());
}

namespace Zuvanta.Server.Tables;

/// <summary>What each day on which a player comes brings. After the last day the sheet begins anew.</summary>
sealed record LoginBonus(string Id, Gift[] Days) : ITable
{
    public static string Name => "login-bonus";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (Days.Length == 0) yield return "There are no days.";
        foreach (string fault in Gift.FindFaults(tables, Days)) yield return fault;
    }
}

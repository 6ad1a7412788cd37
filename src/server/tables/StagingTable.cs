namespace Zuvanta.Server.Tables;

/// <summary>How girls can come on for a yaku, and what can be seen behind them.</summary>
/// <param name="AlwaysRandom">The effect that stays in the random choice when all others have been left out.</param>
sealed record StagingTable(StagingTable.Option[] Movements, StagingTable.Option[] Effects, string AlwaysRandom) : ITable
{
    public static string Name => "staging";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (Effects.All(effect => effect.Id != AlwaysRandom)) yield return $"There is no effect {AlwaysRandom}.";
        if (Movements.All(static option => option.Level > 1)) yield return "A new girl has no movement.";
        if (Effects.All(static option => option.Level > 1)) yield return "A new girl has no effect.";
    }

    /// <param name="Level">From which level of a girl on she has it.</param>
    public sealed record Option(string Id, string Name, int Level);
}

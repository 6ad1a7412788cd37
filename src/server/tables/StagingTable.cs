namespace Zuvanta.Server.Tables;

/// <summary>How girls can come on for a yaku, and what can be seen behind them.</summary>
/// <param name="AlwaysRandom">The effect that stays in the random choice when all others have been left out.</param>
sealed record StagingTable(StagingTable.Option[] Movements, StagingTable.Option[] Effects, string AlwaysRandom)
{
    /// <param name="Level">From which level of a girl on she has it.</param>
    public sealed record Option(string Id, string Name, int Level);
}

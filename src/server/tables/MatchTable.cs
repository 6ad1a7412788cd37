namespace Zuvanta.Server.Tables;

/// <summary>What a match against the computer looks and sounds like.</summary>
/// <param name="Stages">Each match is played at one of them.</param>
sealed record MatchTable(string Music, string[] Stages) : ITable
{
    public static string Name => "matches";
}

namespace Zuvanta.Server.Tables;

/// <summary>The pages of each help, by its number.</summary>
sealed class HelpTable : Dictionary<string, GetHelpResponse.HelpData[]>, ITable
{
    public static string Name => "help";

    public static bool IsOfRecords => true;
}

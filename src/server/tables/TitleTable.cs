namespace Zuvanta.Server.Tables;

/// <summary>Halves of titles by their ids.</summary>
sealed class TitleTable : Dictionary<string, Title>, ITable
{
    public static string Name => "titles";
}

namespace Zuvanta.Server.Tables;

/// <summary>The boards beside the sheet for every day.</summary>
sealed class BoardTable : List<Board>, ITable
{
    public static string Name => "boards";

    public IEnumerable<string> FindFaults(GameTables tables) => Gift.FindFaults(tables, this.SelectMany(static board => board.Days));
}

namespace Zuvanta.Server.Tables;

/// <summary>The grounds of the home screen. The first background whose time it is counts.</summary>
sealed record HomeTable(HomeTable.Background[] Backgrounds) : ITable
{
    public static string Name => "home";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (Backgrounds is not [.., { From: null }]) yield return "The last background must be there all year.";
    }

    /// <summary>The year that stands for every year.</summary>
    public const int EveryYear = 2000;

    /// <param name="From">Month and day, every year; all year without them.</param>
    /// <param name="Hours">From which hour to which; all day without them.</param>
    public sealed record Background(string Id, string Front, string Back, string Music, int[]? From = null, int[]? To = null, int[]? Hours = null);
}

namespace Zuvanta.Server.Players;

/// <summary>The girl who leads each battle rank. Every week another one does, and no girl two ranks.</summary>
static class Leaders
{
    /// <summary>Neighbours in the zodiac don't stand beside each other.</summary>
    const int Stride = 5;

    public static string[] Of(GameTables tables, DateTimeOffset now)
    {
        string[] girls = [.. tables.Girls.Keys.Order(StringComparer.Ordinal)];
        int week = (now.ToOffset(Work.Zone).Date - DateTime.UnixEpoch).Days / 7;
        // A rank has a first class.
        int ranks = tables.Ranks.Keys.Count(static key => key.EndsWith('0'));
        return [.. Enumerable.Range(0, ranks).Select(rank => girls[(rank * Stride + week) % girls.Length])];
    }
}

namespace Zuvanta.Server.Tables;

/// <summary>A file of content/tables. A new one needs nothing but such a type: it is read and checked with all others, and found by <see cref="GameTables.Get"/>.</summary>
interface ITable
{
    /// <summary>Of the file, without its ending.</summary>
    static abstract string Name { get; }

    /// <summary>It holds the very records that games are sent.</summary>
    static virtual bool IsOfRecords => false;

    /// <summary>One sentence for each thing that can't be, also for what isn't in another table.</summary>
    IEnumerable<string> FindFaults(GameTables tables) => [];
}

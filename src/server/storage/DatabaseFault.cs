namespace Zuvanta.Server.Storage;

/// <summary>What is wrong with the players' data.</summary>
public enum DatabaseFault
{
    Other,
    Damaged,

    /// <summary>The disk is full.</summary>
    NoRoom,
}

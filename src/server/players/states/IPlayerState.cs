namespace Zuvanta.Server.Players;

/// <summary>Something that is kept of every player. A new kind needs nothing but a class with a name of its own.</summary>
interface IPlayerState
{
    /// <summary>The name under which it is stored.</summary>
    static abstract string Name { get; }
}

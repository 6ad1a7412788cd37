namespace Zuvanta.Bridge;

/// <summary>What a player or a room has chosen for one kind of game.</summary>
public abstract class RuleSetting
{
    public bool IsLoaded { get; protected set; }

    /// <summary>Whether these are the settings of a game of consecutive wins.</summary>
    public bool isWins;

    public abstract string GetFileName();

    public virtual void Clear() { }
}

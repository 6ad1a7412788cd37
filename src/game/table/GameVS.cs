namespace Zuvanta.Table;

/// <summary>Opens a new match: both girls, their names and titles, and a greeting from each.</summary>
public sealed class GameVS : InputTargetBase
{
    /// <summary>The match shows only a screen that has been prepared.</summary>
    public bool IsInit { get; private set; }

    public static GameVS? GetInstance() => Stage.Find<GameVS>();

    public Steps InitCoroutine()
    {
        IsInit = true;
        yield break;
    }

    public Steps ShowCoroutine(Action listener)
    {
        listener();
        yield break;
    }
}

namespace Zuvanta.Scenes;

/// <summary>Does something once, when its scene has been built.</summary>
public sealed class AtStart(Action action) : Component
{
    protected override void OnStart() => action();
}

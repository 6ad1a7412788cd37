namespace Zuvanta.Shell;

/// <summary>Begins with the screen of matches, and without that of the characters.</summary>
public sealed class OutGamePanelsController : Component
{
    public required SceneObject BattlePanel { get; init; }
    public required SceneObject SorrinPanel { get; init; }

    protected override void OnStart()
    {
        BattlePanel.ActiveSelf = true;
        SorrinPanel.ActiveSelf = false;
    }
}

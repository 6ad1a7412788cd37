namespace Zuvanta.Rewards;

/// <summary>A tab with a sign that something waits behind it.</summary>
public sealed class OutGameMissionTab : Component
{
    public Label? tabText;
    public SceneObject? alertIcon;
    public bool alertOn = true;

    protected override void OnStart()
    {
        if (alertIcon != null) alertIcon.ActiveSelf = alertOn;
    }
}

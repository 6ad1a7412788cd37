namespace Zuvanta.Shell;

/// <summary>Leads from panel to panel outside the matches; there is one while such a scene is shown.</summary>
public sealed partial class SceneMenuButtonsController : Component
{
    public static SceneMenuButtonsController? instance { get; private set; }

    /// <summary>Lies over the panels and holds the small panel that is open.</summary>
    public SceneObject? MiniPanelHolder { get; init; }

    /// <summary>The panel of the player's characters, with its <see cref="MainTamsuCanvasController"/>.</summary>
    public SceneObject? SorrinPanel { get; init; }

    /// <summary>While it is set, the bottom bar refuses to change the panel.</summary>
    public bool clickBlockerEnabled { get; private set; }

    public void EnableClickBlocker() => clickBlockerEnabled = true;

    public void DisableClickBlocker() => clickBlockerEnabled = false;

    protected override void OnWake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}

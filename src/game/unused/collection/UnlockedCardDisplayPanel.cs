/*
 * Shows its content with a sliding banner for closePanelTimer seconds, then hides it. It starts by
 * itself in OnStart and can be started again through ActivatePanel, which does nothing while
 * active is set.
 */
namespace Zuvanta.Collection;

/// <summary>Shows for some seconds who has just been won.</summary>
public sealed class UnlockedCardDisplayPanel : Component
{
    /// <summary>What is seen of the panel.</summary>
    public required SceneObject Content { get; init; }

    public required SlideBanner characterSlider { get; init; }

    public float closePanelTimer = 3;

    public bool active { get; private set; }

    public void ActivatePanel()
    {
        if (active) return;
        Content.ActiveSelf = true;
        characterSlider.ResetObject();
        Run(ShowForAWhile());
    }

    protected override void OnStart() => ActivatePanel();

    /// <summary>
    /// Clears the flag without waiting for ShowForAWhile to end, so that a later ActivatePanel is
    /// not refused.
    /// </summary>
    protected override void OnDisable() => active = false;

    Steps ShowForAWhile()
    {
        active = true;
        yield return Wait.Seconds(closePanelTimer);
        Content.ActiveSelf = false;
        active = false;
    }
}

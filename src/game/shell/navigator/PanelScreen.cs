namespace Zuvanta.Shell;

/// <summary>Base for the screens of the house: opens anew whenever the navigator shows it, and slides out when it shows another.</summary>
public abstract class PanelScreen : ControllerBase, IPanel
{
    public const int MODE_HIDE = 10;

    public bool isHideBusy => m_mode == MODE_HIDE && Object.IsActive;

    public virtual void hide()
    {
        if (!Object.IsActive || m_mode == MODE_HIDE) return;
        StopRoutines();
        setMode(MODE_HIDE);
        Run(Leave());
    }

    public override void stop() => hide();

    public virtual void ResetDisplay() { }

    protected override void OnEnable() => Run(OpenUp());

    /// <summary>Fetches and fills what the screen shows. When the steps end, the player may act.</summary>
    protected abstract Steps Open();

    Steps OpenUp()
    {
        setMode(MODE_IN);
        // The parts of the screen are switched on after it.
        yield return Wait.Frame;
        yield return Wait.For(Open());
        setMode(MODE_MAIN);
    }

    Steps Leave()
    {
        yield return Wait.For(PanelMoves.SlideOut(Object));
        Object.ActiveSelf = false;
    }
}

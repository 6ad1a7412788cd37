namespace Zuvanta.Shell;

/// <summary>Base for the screens of the house: opens anew whenever the navigator shows it, and slides out when it shows another.</summary>
public abstract class PanelScreen : ControllerBase, IPanel
{
    public const int MODE_HIDE = 10;

    public bool isHideBusy => m_mode == MODE_HIDE && Object.IsActive;

    public void show() => Object.ActiveSelf = true;

    public virtual void hide() => Leave(MODE_HIDE);

    public override void stop() => hide();

    public virtual void ResetDisplay() { }

    protected override void OnEnable() => Run(OpenUp());

    /// <summary>Lets the screen slide out in a mode that tells what becomes of it; nothing while it is off or leaving so already.</summary>
    protected void Leave(int mode)
    {
        if (!Object.IsActive || m_mode == mode) return;
        StopRoutines();
        setMode(mode);
        Run(SlideOut());
    }

    /// <summary>Fetches and fills what the screen shows. When the steps end, the player may act.</summary>
    protected abstract Steps Open();

    /// <summary>Shows another screen, as soon as no request keeps the navigator from it.</summary>
    protected static Steps LeaveFor(string panel)
    {
        yield return Wait.Until(static () => OutGameAPIDataManager.instance is not { } client || client.RequestIDsEmpty());
        SceneMenuButtonsController.instance?.ChangePanel(panel);
    }

    Steps OpenUp()
    {
        setMode(MODE_IN);
        // The parts of the screen are switched on after it.
        yield return Wait.Frame;
        yield return Wait.For(Open());
        setMode(MODE_MAIN);
    }

    Steps SlideOut()
    {
        yield return Wait.For(PanelMoves.SlideOut(Object));
        Object.ActiveSelf = false;
    }
}

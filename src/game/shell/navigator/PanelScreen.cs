namespace Zuvanta.Shell;

/// <summary>
/// Base for the screens of the house: opens anew whenever the navigator shows it, with what the player has now, and slides out when
/// it shows another. Closing it leads back to the screen before.
/// </summary>
public abstract class PanelScreen : ControllerBase, IPanel
{
    public const int MODE_HIDE = 10;

    public bool isHideBusy => m_mode == MODE_HIDE && Object.IsActive;

    /// <summary>Hidden until <see cref="Open"/> knows what to show, and shows it. None for a screen that fills before the player's eyes.</summary>
    protected virtual SceneObject? Content => null;

    /// <summary>The screen to which the way back leads.</summary>
    protected virtual string PanelBefore => "home";

    public void show() => Object.ActiveSelf = true;

    public virtual void hide() => Leave(MODE_HIDE);

    /// <summary>Goes back.</summary>
    public override void stop() => Run(LeaveFor(PanelBefore));

    public virtual void ResetDisplay() { }

    /// <summary>Happens as soon as the screen leaves, since it may be asked for again before it has gone.</summary>
    public virtual void Forget() { }

    protected override void OnEnable()
    {
        Content?.ActiveSelf = false;
        Run(OpenUp());
    }

    /// <summary>Lets the screen slide out in a mode that tells what becomes of it; nothing while it is off or leaving so already.</summary>
    protected void Leave(int mode)
    {
        if (!Object.IsActive || m_mode == mode) return;
        StopRoutines();
        setMode(mode);
        Forget();
        Run(SlideOut());
    }

    /// <summary>Gives back what the screen has loaded. It loads it again when it opens.</summary>
    protected override void OnDisable()
    {
        // The house can be left while the screen is open.
        if (m_mode != MODE_HIDE) Forget();
        // What the screen still has up holds what it shows itself.
        aap().release(true);
        ap().release(true);
    }

    /// <summary>Fetches and fills what the screen shows. When the steps end, the player may act.</summary>
    protected abstract Steps Open();

    /// <summary>Asks until there is an answer, and takes it. Whoever gives up stays with what was there; while the screen opens, she goes back.</summary>
    /// <inheritdoc cref="OutGameAPIDataManager.AskUntilDone"/>
    protected Steps Fetch<TReply>(Func<OutGameAPIRequestStatus<TReply>, Steps> request, Func<TReply, int> errorOf, Action<TReply> take) where TReply : class
    {
        yield return Wait.For(Client.AskUntilDone(request, errorOf, out var status));
        if (status.returnData is { } reply) take(reply);
        else if (m_mode == MODE_IN) yield return Wait.For(GiveUp());
    }

    /// <summary>There is nothing to show: goes back, and whatever would follow doesn't happen.</summary>
    protected Steps GiveUp()
    {
        stop();
        yield return Wait.Until(static () => false);
    }

    /// <summary>Shows another screen, as soon as no request keeps the navigator from it.</summary>
    protected Steps LeaveFor(string panel)
    {
        yield return Wait.Until(static () => Client.RequestIDsEmpty());
        SceneMenuButtonsController.instance?.ChangePanel(panel);
        // Even where that can't be, an empty screen doesn't stay.
        hide();
    }

    Steps OpenUp()
    {
        setMode(MODE_IN);
        // The parts of the screen are switched on after it.
        yield return Wait.Frame;
        yield return Wait.Until(static () => Client.userDataFromServer != null);
        if (Client.returnToBattle)
        {
            // A match has changed what the player has.
            yield return Wait.For(ConnectEffect.During(Client.Ask<UserDataJSONFormatChild>(Client.GetUserData)));
            Client.ReturnToBattleMenu(false, Client.returnToBattleString);
        }
        yield return Wait.For(Open());
        setMode(MODE_MAIN);
    }

    Steps SlideOut()
    {
        yield return Wait.For(PanelMoves.SlideOut(Object));
        Object.ActiveSelf = false;
    }
}

namespace Zuvanta.Framework;

/// <summary>
/// A screen made from one template. It fetches what it needs, opens over what was there, and closes by its button or the
/// back key. It can't be left half-open: if anything fails on the way, it goes and the player can use what lies below.
/// </summary>
public abstract class LoadedScreen(string address) : ControllerBase
{
    protected InputBlocker? inputBlocker;
    protected Routine? runningRoutine;

    /// <summary>The copy of the template.</summary>
    protected SceneObject? content;

    /// <summary>Of the template; a screen with several looks chooses one when it opens.</summary>
    protected virtual string Address => address;

    /// <summary>It shows something of the player; what opens before anybody has signed in must not wait for that.</summary>
    protected virtual bool NeedsPlayer => true;

    public override void stop()
    {
        if (isDone() || m_mode == MODE_OUT) return;
        bool isSeen = Object.IsActive && content != null;
        setMode(MODE_OUT);
        stopCoroutine(ref runningRoutine);
        stopController(ref inputBlocker);
        if (isSeen) runningRoutine = Run(Close());
        else done();
    }

    protected override void OnStart()
    {
        inputBlocker = InputBlocker.start(true, m_root);
        var opening = Run(Open());
        if (m_mode != MODE_OUT) runningRoutine = opening;
    }

    /// <summary>Fetches what the screen is about to show; it may call <see cref="stop"/> if there is nothing.</summary>
    protected virtual Steps Prepare()
    {
        yield break;
    }

    /// <summary>Fills the screen as it begins to appear, and names its close button.</summary>
    protected abstract Button Build(SceneObject window);

    protected abstract Steps PlayView();

    protected abstract Steps PlayHide();

    protected Steps Open()
    {
        setMode(MODE_IN);
        try
        {
            m_root!.ActiveSelf = false;
            if (NeedsPlayer) yield return Patience.Until(static () => !Connection.AwaitsPlayer);
            yield return Wait.For(Prepare());
            if (m_mode != MODE_IN) yield break;
            if (content == null)
            {
                var loaded = new SceneObject?[1];
                yield return Wait.For(loadPrefabsAsync([Address], loaded));
                content = loaded[0];
            }
            if (content == null) yield break;
            m_root.ActiveSelf = true;
            var view = Run(PlayView());
            LetClose(Build(content.Find("window") ?? content));
            yield return view;
            setMode(MODE_MAIN);
        }
        finally
        {
            // The dimmed screen must not be all that is left. One that was only switched off may be opened again.
            if (m_mode == MODE_IN && Object.IsActive) done();
        }
    }

    Steps Close()
    {
        yield return Wait.For(PlayHide());
        done();
    }
}

namespace Zuvanta.Framework;

/// <summary>A window made from one template that opens over a dimmed screen and has a close button; the back key presses it too.</summary>
public abstract class SmallWindow(string address) : ControllerBase
{
    protected InputBlocker? inputBlocker;
    protected Routine? runningRoutine;

    /// <summary>The copy of the template, with its animator.</summary>
    protected SceneObject? content;

    public override void stop()
    {
        if (isDone() || m_mode == MODE_OUT) return;
        stopCoroutine(ref runningRoutine);
        stopController(ref inputBlocker);
        if (Object.IsActive) runningRoutine = Run(Close());
        else done();
    }

    protected override void OnStart()
    {
        inputBlocker = InputBlocker.start(true, m_root);
        runningRoutine = Run(Open());
    }

    /// <summary>Fills the window, which the opening animation is revealing, and names its close button.</summary>
    protected abstract Button Build(SceneObject window);

    protected Steps Open()
    {
        setMode(MODE_IN);
        m_root!.ActiveSelf = false;
        yield return Patience.Until(static () => OutGameAPIDataManager.instance is not { userDataFromServer: null });
        if (content == null)
        {
            var loaded = new SceneObject?[1];
            yield return Wait.For(loadPrefabsAsync([address], loaded));
            content = loaded[0];
        }
        if (content == null)
        {
            // Nothing to show: the dimmed screen must not be all that is left.
            stopController(ref inputBlocker);
            done();
            yield break;
        }
        m_root.ActiveSelf = true;
        content.Get<Animator>()!.Play("view");
        LetClose(Build(content.Find("window")!));
        setMode(MODE_MAIN);
    }

    /// <summary>Plays the closing animation; what comes after it differs.</summary>
    protected Steps PlayHide()
    {
        if (content?.Get<Animator>() is not { } animator) yield break;
        animator.Play("hide");
        yield return Wait.Seconds(animator.Length);
    }

    Steps Close()
    {
        setMode(MODE_OUT);
        yield return Wait.For(PlayHide());
        done();
    }
}

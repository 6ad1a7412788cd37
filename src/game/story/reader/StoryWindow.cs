namespace Zuvanta.Story;

/// <summary>A window over a story. It takes presses only while it stands still, and tells by what it was closed once it is gone.</summary>
/// <typeparam name="T">By what the pressed button is known.</typeparam>
public abstract class StoryWindow<T> : InputLayer
{
    Routine? coShow;

    /// <summary>Keeps taps from the story, and switches the window's buttons.</summary>
    public required Group windowCanvasGroup { get; init; }

    public Action<T>? OnSelect { get; private set; }

    public bool IsShow { get; protected set; }

    public Mode activeMode { get; private set; } = Mode.None;

    /// <summary>Opens the window; nothing while it is open.</summary>
    protected void Open(Action<T> listener)
    {
        if (!IsShow) coShow = Run(ShowCoroutine(listener));
    }

    public void Hide(T pressed) => Run(HideCoroutine(pressed));

    protected override void OnWake()
    {
        base.OnWake();
        windowCanvasGroup.Interactable = windowCanvasGroup.CatchesTaps = false;
    }

    /// <summary>Makes the window ready to be seen.</summary>
    protected virtual void Prepare() { }

    /// <summary>Starts to show the window or to take it away, and tells how many seconds that takes.</summary>
    protected abstract float Move(bool show);

    /// <summary>The window begins to close.</summary>
    protected virtual void OnClosing() { }

    /// <summary>The listener has been told.</summary>
    protected virtual void OnClosed() { }

    Steps ShowCoroutine(Action<T> listener)
    {
        IsShow = true;
        OnSelect = listener;
        Claim(true, false);
        windowCanvasGroup.CatchesTaps = true;
        Prepare();
        yield return Wait.Seconds(Move(true));
        Claim(true, true);
        windowCanvasGroup.Interactable = true;
        activeMode = Mode.Wait;
        coShow = null;
    }

    Steps HideCoroutine(T pressed)
    {
        if (!IsShow) yield break;
        OnClosing();
        coShow?.Stop();
        coShow = null;
        activeMode = Mode.None;
        Claim(true, false);
        windowCanvasGroup.Interactable = false;
        yield return Wait.Seconds(Move(false));
        windowCanvasGroup.CatchesTaps = false;
        Claim(false, false);
        OnSelect?.Invoke(pressed);
        OnClosed();
    }

    public enum Mode { None = -1, Wait }
}

namespace Zuvanta.Table;

/// <summary>
/// A window that opens over the running game and tells by which button it was closed. While it covers the table,
/// a countdown of its own goes on with the time that is left for the turn.
/// </summary>
public abstract class TableWindow : InputLayer
{
    public const string showAnimationTrigger = "viewTrigger";
    public const string hideAnimationTrigger = "hideTrigger";
    public const float showAnimationDuration = 0.16666667f;
    public const float hideAnimationDuration = 0.16666667f;

    /// <summary>Keeps the pointer from the table and switches the window's buttons.</summary>
    public Group windowCanvasGroup = null!;

    public Animator animator = null!;
    public Animator coverAnimator = null!;

    /// <summary>The window's own countdown.</summary>
    public TimerObj2 timerObj = null!;

    /// <summary>The countdown of the turn.</summary>
    public TimerObj2? originalTimerObj;

    /// <summary>What the back key presses.</summary>
    public Button cancelButton = null!;

    Routine? coShow;

    /// <summary>Gets the name of the button that closed the window, once it has closed.</summary>
    public Action<string>? OnSelect { get; private set; }

    public bool IsShow { get; private set; }
    public Mode activeMode { get; private set; } = Mode.None;

    static bool HasTimer => GlobalStates.gameStates.GetRuleSettingKoikoi().timerMode != RuleSettingKoikoi.TimerMode.None;

    /// <summary>Opens the window; nothing while it is open.</summary>
    public void Show(Action<string> listener)
    {
        if (!IsShow) coShow = Run(ShowCoroutine(listener));
    }

    /// <summary>Closes the window; nothing while it is closed.</summary>
    public void Hide(string buttonName) => Run(HideCoroutine(buttonName));

    /// <summary>Bound to every button that closes the window.</summary>
    public void OnButtonClick(SceneObject obj)
    {
        CommonSE.PlaySE(GetClickSE(obj.Name));
        Hide(obj.Name);
    }

    protected override void OnWake()
    {
        base.OnWake();
        windowCanvasGroup.Interactable = false;
        windowCanvasGroup.CatchesTaps = false;
    }

    protected virtual SEType GetClickSE(string buttonName) => SEType.s_cancel;

    /// <summary>Fills the window before it appears.</summary>
    protected virtual void Fill(RuleSettingKoikoi rules)
    {
    }

    /// <summary>Closes what was opened from the window, before it closes itself.</summary>
    protected virtual void OnHide()
    {
    }

    Steps ShowCoroutine(Action<string> listener)
    {
        IsShow = true;
        OnSelect = listener;
        Claim(true, false);
        windowCanvasGroup.CatchesTaps = true;
        Fill(GlobalStates.gameStates.GetRuleSettingKoikoi());
        BackKeyManager.Regist(cancelButton, BackKeyManager.DELAY);
        timerObj.Object.ActiveSelf = false;
        coverAnimator.SetTrigger(showAnimationTrigger);
        animator.SetTrigger(showAnimationTrigger);
        yield return Wait.Seconds(showAnimationDuration);
        if (HasTimer) yield return Wait.For(CopyTimerCoroutine());
        Claim(true, true);
        windowCanvasGroup.Interactable = true;
        activeMode = Mode.Wait;
        coShow = null;
    }

    Steps CopyTimerCoroutine()
    {
        timerObj.Object.ActiveSelf = true;
        // A countdown hides itself when it starts, which is in the next frame.
        yield return Wait.Frame;
        bool isRunning = originalTimerObj is { IsTimerActive: true };
        timerObj.Object.GetOrAdd<Group>().Alpha = isRunning ? 1 : 0;
        if (!isRunning) yield break;
        timerObj.ResetTimer(originalTimerObj!.maxTime, originalTimerObj.elapseTime);
        timerObj.StartTimer();
    }

    Steps HideCoroutine(string buttonName)
    {
        if (!IsShow) yield break;
        IsShow = false;
        OnHide();
        coShow?.Stop();
        coShow = null;
        if (HasTimer) timerObj.StopTimer();
        activeMode = Mode.None;
        Claim(true, false);
        windowCanvasGroup.Interactable = false;
        coverAnimator.SetTrigger(hideAnimationTrigger);
        animator.SetTrigger(hideAnimationTrigger);
        var listener = OnSelect;
        yield return Wait.Seconds(hideAnimationDuration);
        // It may have been opened again meanwhile.
        if (!IsShow)
        {
            windowCanvasGroup.CatchesTaps = false;
            Claim(false, false);
        }
        listener?.Invoke(buttonName);
    }

    public enum Mode { None = -1, Wait, Max }
}

namespace Zuvanta.Story;

/// <summary>The small menu of a running story: skip it, leave it, go on.</summary>
public sealed class StoryMenuSelect : StoryWindow<string>
{
    public const string SkipButton = "skip", EndButton = "end", CloseButton = "close";
    public const string showAnimationTrigger = "viewTrigger", hideAnimationTrigger = "hideTrigger";
    public const float showAnimationDuration = 1 / 6f, hideAnimationDuration = 1 / 6f;

    public required Animator animator { get; init; }

    public required Animator coverAnimator { get; init; }

    /// <summary>What the back key presses.</summary>
    public required Button cancelButton { get; init; }

    public static StoryMenuSelect? GetInstance() => Stage.Find<StoryMenuSelect>();

    /// <summary>Opens the menu; the listener gets the name of the button that closes it.</summary>
    public void Show(Action<string> listener) => Open(listener);

    /// <summary>Bound to every button of the menu.</summary>
    public void OnButtonClick(SceneObject button)
    {
        CommonSE.PlaySE(button.Name == CloseButton ? SEType.s_cancel : SEType.s_ok01);
        Hide(button.Name);
    }

    protected override void Prepare() => BackKeyManager.Regist(cancelButton, BackKeyManager.DELAY);

    protected override float Move(bool show)
    {
        string trigger = show ? showAnimationTrigger : hideAnimationTrigger;
        coverAnimator.SetTrigger(trigger);
        animator.SetTrigger(trigger);
        return show ? showAnimationDuration : hideAnimationDuration;
    }

    protected override void OnClosing() => IsShow = false;
}

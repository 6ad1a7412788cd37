namespace Zuvanta.Framework;

/// <summary>A cover for table scenes: while it is shown, no window below it takes input.</summary>
public sealed class WindowCover : InputLayer
{
    public const string showAnimationTrigger = "viewTrigger";
    public const string hideAnimationTrigger = "hideTrigger";
    public const float showAnimationDuration = 0.16666667f;
    public const float hideAnimationDuration = 0.16666667f;

    /// <summary>Everything that the cover shows; it has a group.</summary>
    public required SceneObject allParent { get; init; }

    public required Animator animator { get; init; }

    public Mode activeMode { get; private set; } = Mode.None;

    /// <summary>The latest call counts, also while the cover still comes or goes.</summary>
    Routine? moving;

    Group AllGroup => allParent.GetOrAdd<Group>();

    public static WindowCover? GetInstance() => Stage.Find<WindowCover>();

    /// <summary>Shows the cover; what lies below takes no input from this moment on.</summary>
    public Routine Show() => Move(ShowCoroutine());

    public Routine Hide() => Move(HideCoroutine());

    public void SetMode(Mode mode) => activeMode = mode;

    protected override void OnWake()
    {
        base.OnWake();
        AllGroup.Interactable = false;
        AllGroup.CatchesTaps = false;
    }

    Routine Move(Steps steps)
    {
        moving?.Stop();
        return moving = Run(steps);
    }

    Steps ShowCoroutine()
    {
        Claim(true, false);
        AllGroup.CatchesTaps = true;
        animator.SetTrigger(showAnimationTrigger);
        yield return Wait.Seconds(showAnimationDuration);
        Claim(true, true);
        AllGroup.Interactable = true;
        SetMode(Mode.Wait);
    }

    Steps HideCoroutine()
    {
        SetMode(Mode.None);
        Claim(true, false);
        AllGroup.Interactable = false;
        animator.SetTrigger(hideAnimationTrigger);
        yield return Wait.Seconds(hideAnimationDuration);
        AllGroup.CatchesTaps = false;
        Claim(false, false);
    }

    public enum Mode { None = -1, Wait, Max }
}

/*
 * Shows and hides a cover through two timed routines that switch a GameInputTarget, the group of
 * allParent and an animator in step. Showing claims input first, plays the animation and only then
 * lets the cover's own controls work. Hiding shuts those controls first and gives input back last.
 */
namespace Zuvanta.Framework;

/// <summary>A cover for table scenes: while it is shown, no window below it takes input.</summary>
public sealed class WindowCover : InputTargetBase
{
    public const string showAnimationTrigger = "viewTrigger";
    public const string hideAnimationTrigger = "hideTrigger";
    /// <summary>
    /// The routine waits this long and doesn't ask the animator, so it has to match the clip that
    /// the trigger starts.
    /// </summary>
    public const float showAnimationDuration = 0.16666667f;
    public const float hideAnimationDuration = 0.16666667f;

    GameInputTarget? gameInputTarget;

    public enum Mode { None = -1, Wait, Max }

    /// <summary>Everything that the cover shows; it has a group.</summary>
    public required SceneObject allParent { get; init; }

    public required Animator animator { get; init; }

    public Mode activeMode { get; private set; } = Mode.None;

    public static WindowCover? GetInstance() => Stage.Find<WindowCover>();

    /// <summary>Shows the cover; what lies below takes no input from this moment on.</summary>
    public Routine Show() => Run(ShowCoroutine());

    public Routine Hide() => Run(HideCoroutine());

    /// <summary>
    /// Changes the recorded mode alone; the input flags and the animation stay as they are.
    /// </summary>
    public void SetMode(Mode mode) => activeMode = mode;

    protected override void OnWake()
    {
        base.OnWake();
        gameInputTarget = Get<GameInputTarget>()!;
        gameInputTarget.targetEnable = false;
        AllGroup.Interactable = false;
        AllGroup.CatchesTaps = false;
    }

    Group AllGroup => allParent.Require<Group>();

    Steps ShowCoroutine()
    {
        gameInputTarget!.targetEnable = true;
        gameInputTarget.inputEnable = false;
        AllGroup.CatchesTaps = true;
        animator.SetTrigger(showAnimationTrigger);
        yield return Wait.Seconds(showAnimationDuration);
        gameInputTarget.inputEnable = true;
        AllGroup.Interactable = true;
        SetMode(Mode.Wait);
    }

    Steps HideCoroutine()
    {
        SetMode(Mode.None);
        gameInputTarget!.inputEnable = false;
        AllGroup.Interactable = false;
        animator.SetTrigger(hideAnimationTrigger);
        yield return Wait.Seconds(hideAnimationDuration);
        // Held until the animation is over, so that a tap on the vanishing cover doesn't fall
        // through to what lies below.
        AllGroup.CatchesTaps = false;
        gameInputTarget.targetEnable = false;
    }
}

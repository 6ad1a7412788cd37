/*
 * Gives the checked variants of highlighted, pressed and disabled triggers of their own; the other
 * states, plain Checked included, fall through to the base class, which plays the trigger's clip
 * or sets it on the animator.
 */
namespace Zuvanta.Framework;

/// <summary>A button that also shows each of its checked states by an animation.</summary>
public sealed class CheckedAnimationButton : CustomAnimationButton
{
    public string checkedHighlightedTrigger = "CheckedHighlighted", checkedPressedTrigger = "CheckedPressed", checkedDisabledTrigger = "CheckedDisabled";

    protected override void OnStart()
    {
        checkedStateEnable = true;
        base.OnStart();
    }

    protected override string? TriggerOf(State state) => state switch
    {
        State.CheckedHighrighted => checkedHighlightedTrigger,
        State.CheckedPressed => checkedPressedTrigger,
        State.CheckedDisabled => checkedDisabledTrigger,
        _ => base.TriggerOf(state),
    };
}

namespace Zuvanta.Framework;

/// <summary>A button that shows its state by an animation.</summary>
public class CustomAnimationButton : CustomButtonBase
{
    public string normalTrigger = "Normal", highlightedTrigger = "Highlighted", pressedTrigger = "Pressed", disabledTrigger = "Disabled", checkedTrigger = "Checked";

    /// <summary>The clip that stands for the normal look.</summary>
    const string DefaultClip = "Default";

    Animator? animator;
    ClipPlayer? clips;

    protected override void OnWake()
    {
        base.OnWake();
        animator = Get<Animator>();
        clips = Get<ClipPlayer>();
    }

    protected override void OnChangeState(State state)
    {
        if (TriggerOf(state) is { } trigger) Play(trigger, trigger);
        else Play(DefaultClip, normalTrigger);
    }

    /// <summary>The trigger of a state; none where it looks normal.</summary>
    protected virtual string? TriggerOf(State state) => state switch
    {
        State.Highrighted => highlightedTrigger,
        State.Pressed => pressedTrigger,
        State.Disabled => disabledTrigger,
        State.Checked => checkedTrigger,
        _ => null,
    };

    void Play(string clip, string trigger)
    {
        if (clips != null) clips.Play(clip);
        else animator?.SetTrigger(trigger);
    }
}

namespace Zuvanta.Platform;

/// <summary>
/// Plays the states of an <see cref="AnimationStates"/> on its object. Every activation starts it anew, parameters included.
/// </summary>
public sealed class Animator(AnimationStates states) : Component
{
    readonly HashSet<string> triggers = [];
    readonly Dictionary<string, bool> switches = [];
    ClipPlayback? playback;
    Clip? clip;
    float time;
    long changed;

    /// <summary>Factor on the passing of time: 0 pauses, and unlike <see cref="SpeedParameter"/> it outlives an activation.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The float "speed" of the states: −1 runs them backwards.</summary>
    public float SpeedParameter { get; set; } = 1;

    /// <summary>Name of the present state; empty when there is none.</summary>
    public string State { get; private set; } = "";

    /// <summary>Seconds that the present state lasts; 0 for one that doesn't exist.</summary>
    public float Length => clip?.Length ?? 0;

    /// <summary>0 at the start of the state, 1 at its end; a loop goes on counting, and backwards it really reaches 0.</summary>
    public float NormalizedTime => clip is { Length: > 0 } ? time / clip.Length : SpeedParameter < 0 ? 0 : 1;

    /// <summary>Whether the present state has run to its end in the direction of time.</summary>
    public bool HasEnded => SpeedParameter < 0 ? NormalizedTime <= 0 : NormalizedTime >= 1;

    public bool HasState(string state) => states.Find(state) != null;

    /// <summary>Shows a state from a part of its length on. One that doesn't exist has no length and changes nothing.</summary>
    public void Play(string state, float normalizedTime = 0)
    {
        clip = states.Find(state);
        State = state;
        time = Length * normalizedTime;
        changed = Stage.Frame;
        if (clip == null) Log.Warning($"{this} has no state \"{state}\".");
        Show();
    }

    public void SetTrigger(string trigger)
    {
        triggers.Add(trigger);
        if (IsOn) FollowTransitions();
    }

    public void ResetTrigger(string trigger) => triggers.Remove(trigger);

    public void SetSwitch(string name, bool value)
    {
        switches[name] = value;
        if (IsOn) FollowTransitions();
    }

    public bool GetSwitch(string name) => switches.GetValueOrDefault(name);

    /// <summary>Back to the start state with all parameters at their defaults.</summary>
    public void Rebind()
    {
        triggers.Clear();
        switches.Clear();
        SpeedParameter = 1;
        if (states.StartState.Length > 0) Play(states.StartState);
    }

    protected override void OnEnable()
    {
        // Triggers set while the object was off belong to this activation.
        string[] kept = [.. triggers];
        Rebind();
        foreach (string trigger in kept) SetTrigger(trigger);
    }

    protected override void OnDisable()
    {
        triggers.Clear();
        switches.Clear();
        SpeedParameter = 1;
    }

    internal void Advance(float delta)
    {
        if (clip == null || changed == Stage.Frame) return;
        float before = time;
        time += delta * Speed * SpeedParameter;
        if (!clip.Loops) time = Math.Clamp(time, 0, clip.Length);
        if (time != before) Show();
        FollowTransitions();
    }

    void Show()
    {
        if (clip == null) return;
        float shown = clip.Loops && clip.Length > 0 ? time - clip.Length * MathF.Floor(time / clip.Length) : time;
        (playback ??= new ClipPlayback(Object)).Apply(clip, shown);
    }

    void FollowTransitions()
    {
        // A chain of transitions is followed in one go; its length is bounded so that a circle can't hang the frame.
        for (int i = 0; i < 8; i++)
        {
            if (Next() is not { } next) return;
            if (next.Value == null && next.Parameter != null) triggers.Remove(next.Parameter);
            Play(next.To);
        }
    }

    AnimationStates.Transition? Next()
    {
        foreach (var transition in states.Transitions)
        {
            if (transition.From.Length > 0 && transition.From != State) continue;
            if (transition.AtEnd)
            {
                if (State == transition.From && HasEnded && SpeedParameter > 0) return transition;
            }
            else if (transition.Value is { } value)
            {
                if (State != transition.To && switches.GetValueOrDefault(transition.Parameter!) == value) return transition;
            }
            else if (triggers.Contains(transition.Parameter!)) return transition;
        }
        return null;
    }
}

namespace Zuvanta.Platform;

/// <summary>
/// What an <see cref="Animator"/> can do, as data that all objects of a template share: states by name,
/// and what leads from one to another.
/// </summary>
public sealed class AnimationStates
{
    readonly Dictionary<string, Clip> states = [];
    readonly List<Transition> transitions = [];

    /// <summary>The state at every activation; the first one unless told otherwise.</summary>
    public string Start { get; init; } = "";

    public string FirstState { get; private set; } = "";

    /// <summary>Adds a state with its clip; for initialisers.</summary>
    public Clip this[string state]
    {
        set
        {
            if (states.Count == 0) FirstState = state;
            states[state] = value;
        }
    }

    public string StartState => Start.Length > 0 ? Start : FirstState;

    internal List<Transition> Transitions => transitions;

    /// <summary>A trigger leads to a state, from one state or (empty) from any.</summary>
    public AnimationStates OnTrigger(string trigger, string to, string from = "") => With(new(from, to, trigger, null, false));

    /// <summary>A switch leads to a state as long as it has the value.</summary>
    public AnimationStates OnSwitch(string name, bool value, string to, string from = "") => With(new(from, to, name, value, false));

    /// <summary>The end of a state leads to another.</summary>
    public AnimationStates AtEnd(string of, string to) => With(new(of, to, null, null, true));

    internal Clip? Find(string state) => states.GetValueOrDefault(state);

    AnimationStates With(Transition transition)
    {
        transitions.Add(transition);
        return this;
    }

    internal sealed record Transition(string From, string To, string? Parameter, bool? Value, bool AtEnd);
}

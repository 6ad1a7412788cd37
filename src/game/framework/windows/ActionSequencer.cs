namespace Zuvanta.Framework;

/// <summary>
/// Runs queued actions one after another, as soon as message boxes can be shown and the screen isn't fading,
/// and keeps all taps back meanwhile. It comes with the first action and goes after the last.
/// </summary>
public sealed class ActionSequencer : Component
{
    readonly Queue<ActionInfo> actions = new();
    InputBlocker? inputBlocker;

    public static ActionSequencer Instance => Only.Get<ActionSequencer>(Stage.Persistent);

    /// <summary>The actions that haven't been started.</summary>
    public static int actionCount => Only<ActionSequencer>.Current?.actions.Count ?? 0;

    /// <summary>Queues an action that sets <see cref="ActionInfo.isDone"/> when it has finished.</summary>
    public static void addAction(Action<ActionInfo> action) => Instance.actions.Enqueue(new(action, null));

    /// <summary>Queues an action that has finished when its routine has.</summary>
    public static void addAction(Func<ActionInfo, Steps> action) => Instance.actions.Enqueue(new(action, null));

    /// <summary>Queues a call with arguments; it has to return a routine.</summary>
    public static void addAction(Delegate action, params object?[] args) => Instance.actions.Enqueue(new(action, args));

    protected override void OnWake() => Only<ActionSequencer>.Enter(this);

    protected override void OnStart()
    {
        inputBlocker = InputBlocker.start(false, null);
        Run(Main());
    }

    protected override void OnDestroy() => Only<ActionSequencer>.Leave(this);

    Steps Main()
    {
        yield return Patience.Until(static () => GlobalStates.msgBoxPrefabs.All(static template => template != null));
        yield return Patience.Until(static () => Fade3.GetInstance() != null);
        yield return Wait.Until(static () => Fade3.GetInstance() is not { isFadeActive: true });
        while (actions.TryDequeue(out var next))
        {
            // A change of scene takes the blocker along.
            if (!inputBlocker.Exists()) inputBlocker = InputBlocker.start(false, null);
            // On its own, so that an action that fails doesn't end the queue.
            yield return Run(next.Invoke());
        }
        ControllerBase.stopController(ref inputBlocker);
        Object.Destroy();
    }

    /// <summary>One queued action.</summary>
    public sealed class ActionInfo(Delegate action, object?[]? args)
    {
        /// <summary>Set by an action that returns no routine, when it has finished.</summary>
        public bool isDone { get; set; }

        public Steps Invoke()
        {
            var parameters = action.Method.GetParameters();
            bool takesThis = parameters.Length == 1 && parameters[0].ParameterType == typeof(ActionInfo);
            if (action.DynamicInvoke(takesThis ? [this] : args) is Steps steps)
            {
                yield return Wait.For(steps);
                yield break;
            }
            // What the action has put up goes with its scene, and then nobody is left to report its end.
            var scene = Stage.Scene;
            yield return Wait.Until(() => isDone || Stage.Scene != scene);
        }
    }
}

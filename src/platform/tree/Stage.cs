using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>
/// The world in which everything happens: the clock, the living objects and the order of a frame.
/// A window drives it in real time, a test by hand.
/// </summary>
public static partial class Stage
{
    /// <summary>Size of every canvas in layout units.</summary>
    public static readonly Vector2 CanvasSize = new(1080, 1920);

    /// <summary>A frame never counts for more than this, so that a hitch doesn't skip an animation.</summary>
    const float LongestFrame = 0.1f;

    static TypeIndex index = new();
    static CallList<Component> starting = new();
    static CallList<Component> framed = new();
    static CallList<Component> lateFramed = new();
    static CallList<Routine> routines = new();

    /// <summary>Seconds of stage time since the start.</summary>
    public static double Time { get; private set; }

    /// <summary>Seconds that this frame counts for.</summary>
    public static float Delta { get; private set; }

    /// <summary>Seconds that really passed since the last frame, whatever <see cref="TimeScale"/> says.</summary>
    public static float UnscaledDelta { get; private set; }

    public static float TimeScale { get; set; } = 1;

    /// <summary>Number of the present frame.</summary>
    public static long Frame { get; private set; }

    /// <summary>Receives every exception that a component, a routine or a template lets out; the frame goes on. Tests let it throw.</summary>
    public static Action<Exception, object>? ErrorHandler { get; set; }

    /// <summary>Runs one frame: devices, starts, frame calls, motion, routines, late calls, layout.</summary>
    public static void Step(float seconds)
    {
        Frame++;
        UnscaledDelta = seconds;
        Delta = Math.Min(seconds, LongestFrame) * TimeScale;
        Time += Delta;

        Mixer.Advance(Delta);
        Input.NextFrame();
        Dispatcher.RunPending();
        ActivateScene();
        RunStarts();
        Pointers.Step();
        for (int i = 0; i < framed.Count; i++)
            if (framed[i] is { HasStarted: true } component) component.Frame();
        // Motions come first: whoever waits as long as a motion takes finds it at its end.
        Motions.Step(Delta);
        Wings.Advance(Delta);
        RunRoutines(atFrameEnd: false);
        for (int i = 0; i < lateFramed.Count; i++)
            if (lateFramed[i] is { HasStarted: true } component) component.LateFrame();
        Layouts.Refresh();
        RunRoutines(atFrameEnd: true);

        starting.Tidy();
        framed.Tidy();
        lateFramed.Tidy();
        routines.Tidy();
    }

    /// <summary>The first active component of a type in the loaded scenes.</summary>
    public static T? Find<T>() where T : class => index.First<T>();

    /// <summary>All active components of a type in the loaded scenes, in the order of activation.</summary>
    public static T[] FindAll<T>() where T : class => index.All<T>();

    internal static void Add(Component component)
    {
        index.Add(component);
        if (!component.HasStarted) starting.Add(component);
        var calls = FrameCalls.Of(component);
        if (calls.Frame) framed.Add(component);
        if (calls.Late) lateFramed.Add(component);
    }

    internal static void Remove(Component component)
    {
        index.Remove(component);
        starting.Remove(component);
        framed.Remove(component);
        lateFramed.Remove(component);
    }

    internal static void Schedule(Routine routine) => routines.Add(routine);

    internal static void Report(Exception error, object source)
    {
        if (ErrorHandler != null) ErrorHandler(error, source);
        else Log.Error($"{source}: {error}");
    }

    static void RunStarts()
    {
        // What wakes during these starts gets its own start in the next frame.
        int count = starting.Count;
        for (int i = 0; i < count; i++)
        {
            if (starting[i] is not { } component) continue;
            starting.Remove(component);
            component.Start();
        }
    }

    static void RunRoutines(bool atFrameEnd)
    {
        for (int i = 0; i < routines.Count; i++)
        {
            if (routines[i] is not { } routine) continue;
            if (!routine.IsDone && routine.WaitsForFrameEnd == atFrameEnd) routine.Resume();
            if (!routine.IsDone) continue;
            routines.Remove(routine);
            if (routine.Owner.Exists()) routine.Owner.Object.Routines.RemoveDone();
        }
    }
}

using System.Numerics;
using System.Runtime.CompilerServices;

namespace Zuvanta.Framework;

/// <summary>
/// Base of every screen, window and staged effect: a mode, a root for its content, and what it has loaded, which is given
/// back when it ends. A screen is made by <see cref="start{T}"/>, gets its fields set by the caller, and builds itself
/// in <see cref="Component.OnStart"/>; <see cref="stop"/> asks it to close. A routine waits for its end with <c>yield return</c>.
/// </summary>
public abstract partial class ControllerBase : Component, IWaitable
{
    /// <summary>Created, opening, closing, gone, and open. Screens add positive modes of their own.</summary>
    public const int MODE_NONE = -10, MODE_IN = -20, MODE_OUT = -30, MODE_DONE = -40, MODE_MAIN = 0;

    /// <summary>Usual length of a fade.</summary>
    public const float FADE_SECONDS = 0.33333334f;

    public int m_mode { get; private set; } = MODE_NONE;

    /// <summary>For screens that count the frames of a mode; each change of mode sets it to 0.</summary>
    public int m_frame { get; protected set; }

    /// <summary>Holds the content; none for a screen that was placed in a scene by hand.</summary>
    public SceneObject? m_root { get; protected set; }

    /// <summary>Makes a screen under a parent, or in the scene's safe area.</summary>
    public static T start<T>(SceneObject? parent = null) where T : ControllerBase, new()
    {
        parent ??= getSafeArea();
        var place = Place.Centre(parent.Rect.Width, parent.Rect.Height);
        var screen = new T();
        // It wakes at the top of the scene, so that what it puts up on waking lies behind it.
        var subject = Stage.Place(new SceneObject(typeof(T).Name) { Place = place, Components = { screen } });
        subject.Parent = parent;
        screen.m_root = new SceneObject("root") { Place = place, Parent = subject };
        return screen;
    }

    /// <summary>Asks a screen to close and forgets it.</summary>
    public static void stopController<T>(ref T? controller) where T : ControllerBase
    {
        if (controller.Exists()) controller.stop();
        controller = null;
    }

    /// <summary>Where screens of the present scene belong.</summary>
    public static SceneObject getSafeArea()
    {
        foreach (var area in Stage.FindAll<SetSafeArea>())
            if (area.Name is "safeArea" or "SharedComponents" && IsInScene(area)) return area.Object;
        return getCanvas();
    }

    /// <summary>The present scene's topmost canvas, or the scene itself. Message boxes and blockers are left out: they take along what lies on them.</summary>
    public static SceneObject getCanvas()
    {
        Canvas? top = null;
        foreach (var canvas in Stage.FindAll<Canvas>())
            if (!canvas.IsModal && IsInScene(canvas) && (top == null || canvas.Order > top.Order)) top = canvas;
        return top?.Object ?? Stage.Scene;
    }

    public static T getOrAddComponent<T>(SceneObject subject) where T : Component, new() => subject.GetOrAdd<T>();

    /// <summary>Writes a line that names the screen's code.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void log(string format, params object?[] args) => CUtil.log(2, format, args);

    public static T[] array<T>(params T[] values) => values;

    public static List<T> list<T>(params T[] values) => [.. values];

    public void setMode(int mode)
    {
        m_mode = mode;
        m_frame = 0;
    }

    public bool isDone() => m_mode == MODE_DONE;

    /// <summary>A screen that has gone with its scene is over too.</summary>
    bool IWaitable.IsDone => isDone() || !this.Exists();

    public static implicit operator Wait(ControllerBase screen) => Wait.For(screen);

    /// <summary>Ends the screen at once.</summary>
    public void done()
    {
        if (isDone()) return;
        setMode(MODE_DONE);
        Object.Destroy();
    }

    /// <summary>Asks the screen to close; screens override it to play their closing first.</summary>
    public virtual void stop() => done();

    public void stopCoroutine(ref Routine? routine)
    {
        routine?.Stop();
        routine = null;
    }

    /// <summary>What is heard when the player closes the screen.</summary>
    protected virtual SEType CloseSound => SEType.s_return;

    /// <summary>Lets a button, and with it the back key, close the screen while it is open.</summary>
    protected void LetClose(Button button)
    {
        Let(button, CloseSound, stop);
        BackKeyManager.Regist(button, BackKeyManager.DELAY);
    }

    /// <summary>Lets a button do something, with its sound, while the screen is open; whatever it did before is forgotten.</summary>
    /// <inheritdoc cref="WhenOpen"/>
    protected internal void Let(Button button, SEType? sound, Action action) => button.Bound = _ => WhenOpen(sound, action);

    /// <summary>Does something, with its sound; nothing while the screen opens, closes or moves.</summary>
    /// <param name="sound">None for what is heard anyway.</param>
    internal void WhenOpen(SEType? sound, Action action)
    {
        if (m_mode != MODE_MAIN) return;
        if (sound is { } heard) CommonSE.PlaySE(heard);
        action();
    }

    /// <summary>Fades an object's group; a negative start is its present opacity.</summary>
    public static Steps fadeAnimAsync(SceneObject subject, float from, float to, float len, Action? completed = null)
    {
        var group = subject.GetOrAdd<Group>();
        if (from < 0) from = group.Alpha;
        for (float t = 0; t < len; t += Stage.Delta)
        {
            group.Alpha = from + easeOutSine(t / len) * (to - from);
            yield return Wait.Frame;
        }
        group.Alpha = to;
        completed?.Invoke();
    }

    /// <summary>Fades several objects together.</summary>
    public Steps fadeAnimsAsync(IReadOnlyList<SceneObject> subjects, float from, float to, float len, Action? completed = null)
    {
        var fades = subjects.Select(subject => Run(fadeAnimAsync(subject, from, to, len))).ToArray();
        foreach (var fade in fades) yield return fade;
        completed?.Invoke();
    }

    /// <summary>Moves an object from a place, or from where it is.</summary>
    public static Steps moveAnimAsync(SceneObject subject, Vector2? start, Vector2 end, float len, Action? completed = null)
    {
        var from = start ?? subject.Rect.Position;
        for (float t = 0; t < len; t += Stage.Delta)
        {
            subject.Rect.Position = Vector2.Lerp(from, end, easeInOutSine(t / len));
            yield return Wait.Frame;
        }
        subject.Rect.Position = end;
        completed?.Invoke();
    }

    static bool IsInScene(Component component)
    {
        for (var up = component.Object; up != null; up = up.Parent)
            if (up == Stage.Scene) return true;
        return false;
    }
}

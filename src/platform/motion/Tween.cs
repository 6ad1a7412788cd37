using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Changes a value of an object over time and ends exactly on its target. Starting one doesn't stop others;
/// a stopped one leaves the value where it stands and never reports its end. While its object is switched off, it is at its end at once.
/// </summary>
public sealed class Tween : IWaitable
{
    readonly SceneObject target;
    readonly float seconds;
    readonly Func<float, float> ease;
    readonly Action<float> apply;
    readonly Action? completed;
    readonly long born = Stage.Frame;
    float time;

    public string Name { get; }

    /// <summary>True at the end of the way and after a stop.</summary>
    public bool IsDone { get; private set; }

    Tween(SceneObject target, string name, float seconds, float delay, Func<float, float>? ease, Action<float> apply, Action? completed)
    {
        this.target = target;
        this.seconds = seconds;
        this.ease = ease ?? Ease.Linear;
        this.apply = apply;
        this.completed = completed;
        Name = name;
        time = -delay;
        if (!target.IsActive || seconds <= 0 && delay <= 0)
        {
            Finish();
            return;
        }
        // The start value shows at once, so that nothing flashes for a frame.
        if (delay <= 0) apply(this.ease(0));
        Motions.Add(this);
    }

    public static Tween Value(SceneObject target, string name, float from, float to, float seconds, Action<float> set,
        Func<float, float>? ease = null, float delay = 0, Action? completed = null) =>
        new(target, name, seconds, delay, ease, x => set(from + (to - from) * x), completed);

    public static Tween Value(SceneObject target, string name, Vector2 from, Vector2 to, float seconds, Action<Vector2> set,
        Func<float, float>? ease = null, float delay = 0, Action? completed = null) =>
        new(target, name, seconds, delay, ease, x => set(from + (to - from) * x), completed);

    public static Tween Value(SceneObject target, string name, SKColor from, SKColor to, float seconds, Action<SKColor> set,
        Func<float, float>? ease = null, float delay = 0, Action? completed = null) =>
        new(target, name, seconds, delay, ease, x => set(Mix(from, to, x)), completed);

    /// <summary>Stops the tweens of an object that have this name.</summary>
    public static void Stop(SceneObject target, string name) => Motions.Stop(target, name);

    /// <summary>Stops all tweens of an object.</summary>
    public static void StopAll(SceneObject target) => Motions.Stop(target, null);

    public void Stop() => IsDone = true;

    internal bool BelongsTo(SceneObject subject, string? name) => target == subject && (name == null || Name == name);

    internal void Advance(float delta)
    {
        if (IsDone || born == Stage.Frame) return;
        if (!target.IsActive)
        {
            // Nobody sees the rest of the way, and whoever comes back must not find the object in the middle of it.
            if (target.Exists()) Finish();
            else Stop();
            return;
        }
        time += delta;
        if (time < 0) return;
        if (time >= seconds - 1e-5f) Finish();
        else apply(ease(time / seconds));
    }

    void Finish()
    {
        // Also for a curve that swings back to where it began.
        apply(1);
        IsDone = true;
        completed?.Invoke();
    }

    static SKColor Mix(SKColor from, SKColor to, float x)
    {
        byte Part(byte a, byte b) => (byte)Math.Clamp(a + (b - a) * x + 0.5f, 0, 255);
        return new(Part(from.Red, to.Red), Part(from.Green, to.Green), Part(from.Blue, to.Blue), Part(from.Alpha, to.Alpha));
    }
}

using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>Keeps taps from everything behind a window, or from the whole scene; dimmed or invisible.</summary>
public sealed class InputBlocker : ControllerBase
{
    SKColor color = new(0, 0, 0, 128);
    Action? action;
    Routine? runningRoutine;
    Fill? image;

    /// <summary>Dimmed, not invisible.</summary>
    public bool isTranslucent { get; private set; }

    /// <summary>Puts a blocker right behind a target, or over the whole scene.</summary>
    public static InputBlocker start(bool isTranslucent, SceneObject? target)
    {
        var blocker = start<InputBlocker>(target?.Parent);
        blocker.isTranslucent = isTranslucent;
        if (target != null) blocker.setTarget(target);
        else blocker.Object.Add(new Canvas(Layer.Blocker) { IsModal = true });
        blocker.Build();
        return blocker;
    }

    public void setTarget(SceneObject target)
    {
        Object.SetParent(target.Parent, keepWorld: true);
        Object.SiblingIndex = target.SiblingIndex;
    }

    /// <summary>Switches between dimmed and invisible; taps are kept back in both states.</summary>
    public void setTranslucent(bool translucent)
    {
        if (translucent == isTranslucent) return;
        isTranslucent = translucent;
        Fade(translucent ? 0 : -1, translucent ? 1 : 0);
    }

    public void setColor(SKColor newColor)
    {
        color = newColor;
        if (image != null) image.Color = newColor;
    }

    /// <summary>What a tap on the blocker does, instead of any earlier action.</summary>
    public void setAction(Action newAction) => action = newAction;

    /// <summary>Fades the blocker out and takes it away.</summary>
    public override void stop()
    {
        if (isDone()) return;
        stopCoroutine(ref runningRoutine);
        if (Object.IsActive) runningRoutine = Run(fadeAnimAsync(Object, -1, 0, FADE_SECONDS, done));
        else done();
    }

    /// <summary>At once, and not with its first frame: until then a tap would seem to reach what lies behind.</summary>
    void Build()
    {
        Rect.Size = Vector2.Max(Rect.Size, Stage.CanvasSize);
        var root = m_root!;
        root.Rect.Place = Place.Fill(-300, -500, -300, -500);
        image = root.Add(new Fill(color));
        root.Add(new Button()).Bound = _ => action?.Invoke();
        Fade(0, isTranslucent ? 1 : 0);
    }

    void Fade(float from, float to)
    {
        stopCoroutine(ref runningRoutine);
        runningRoutine = Run(fadeAnimAsync(Object, from, to, FADE_SECONDS));
    }
}

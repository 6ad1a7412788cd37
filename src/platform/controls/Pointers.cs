using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>
/// Brings the pointer to the objects: the topmost graphic under it is hit, and the nearest object from there upwards
/// that has components which care for the event gets it.
/// </summary>
public static class Pointers
{
    /// <summary>Enough for a drag, in layout units, where the screen has up to so many dots per inch.</summary>
    const float LeastDragThreshold = 16, UsualDots = 160;

    /// <summary>Seconds in which a second tap at the same place isn't meant for what has come up there since the first.</summary>
    const double DoubleTapSeconds = 0.3;

    static Vector2 pressPosition, tapPosition;
    static double tapTime = double.NegativeInfinity;

    /// <summary>Clicked last; held loosely, or it would keep its whole scene in memory.</summary>
    static readonly WeakReference<SceneObject?> tapped = new(null);

    static SceneObject? pressed;
    static SceneObject? clicked;
    static SceneObject? dragged;
    static SceneObject? hovered;

    /// <summary>Where the pointer is, in the world.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>The object that the pointer would hit now; none where taps fall through everything.</summary>
    public static SceneObject? Over { get; private set; }

    /// <summary>Whether a drag is going on.</summary>
    public static bool IsDragging { get; private set; }

    /// <summary>Layout units that a held pointer may stray before it drags; more on a screen of small dots.</summary>
    public static float DragThreshold => MathF.Max(LeastDragThreshold, MathF.Round(LeastDragThreshold * Desktop.DotsPerInch / UsualDots));

    /// <summary>The object that keeps the focus, for keys and for looks such as a chosen tab.</summary>
    public static SceneObject? Selected { get; set; }

    /// <summary>Presses, releases and clicks an object as if it had been tapped. False if nothing there can be clicked.</summary>
    public static bool Click(SceneObject subject)
    {
        if (HolderOf<IClickable>(subject) == null) return false;
        var pointer = new PointerEvent(subject.Rect.WorldPosition, default, subject.Rect.WorldPosition);
        Hold(subject, pointer);
        LetGo(subject, pointer, clicks: true);
        return true;
    }

    /// <summary>Presses an object as a finger would, until <see cref="LetGo"/>.</summary>
    public static void Hold(SceneObject subject, PointerEvent pointer) =>
        Tell<IPressable>(HolderOf<IPressable>(subject), pointer, static (part, at) => part.OnPress(at));

    /// <summary>Ends a press: as a click, or as if the finger had strayed.</summary>
    public static void LetGo(SceneObject subject, PointerEvent pointer, bool clicks)
    {
        Tell<IPressable>(HolderOf<IPressable>(subject), pointer, static (part, at) => part.OnRelease(at));
        if (clicks) Tell<IClickable>(HolderOf<IClickable>(subject), pointer, static (part, at) => part.OnClick(at));
    }

    internal static void Step()
    {
        var before = Position;
        Position = Stage.ScreenToWorld(Input.Pointer);
        Over = Stage.ObjectAt(Position);
        // It would keep its whole scene in memory.
        if (!Selected.Exists()) Selected = null;
        var pointer = new PointerEvent(Position, Position - before, pressPosition, Input.Wheel);
        Hover(HolderOf<IHoverable>(Over), pointer);
        if (pointer.Wheel != 0) Tell<IScrollable>(HolderOf<IScrollable>(Over), pointer, static (part, at) => part.OnScroll(at));
        if (Input.WasPressed(PointerButton.Left)) Press(pointer with { PressPosition = Position });
        if (Input.IsHeld(PointerButton.Left)) Drag(pointer with { PressPosition = pressPosition });
        if (Input.WasReleased(PointerButton.Left)) Release(pointer with { PressPosition = pressPosition });
    }

    internal static void Reset()
    {
        pressed = null;
        clicked = null;
        dragged = null;
        hovered = null;
        tapTime = double.NegativeInfinity;
        Over = null;
        Selected = null;
        IsDragging = false;
    }

    static void Hover(SceneObject? now, PointerEvent pointer)
    {
        if (now == hovered) return;
        var before = hovered;
        hovered = now;
        Tell<IHoverable>(before, pointer, static (part, _) => part.OnHover(false));
        Tell<IHoverable>(now, pointer, static (part, _) => part.OnHover(true));
    }

    static void Press(PointerEvent pointer)
    {
        pressPosition = Position;
        pressed = HolderOf<IPressable>(Over);
        clicked = HolderOf<IClickable>(Over);
        dragged = HolderOf<IDraggable>(Over);
        Selected = Over;
        Tell<IPressable>(pressed, pointer, static (part, at) => part.OnPress(at));
    }

    static void Drag(PointerEvent pointer)
    {
        if (dragged == null) return;
        if (IsDragging)
        {
            if (pointer.Delta != Vector2.Zero) Tell<IDraggable>(dragged, pointer, static (part, at) => part.OnDrag(at));
            return;
        }
        if (Vector2.Distance(Position, pressPosition) < DragThreshold) return;
        IsDragging = true;
        // Whoever was pressed only lies on what is being dragged: that press is over and is no click.
        if (pressed != dragged) EndPress(pointer);
        clicked = null;
        Tell<IDraggable>(dragged, pointer, static (part, at) => part.OnDragBegin(at));
    }

    static void Release(PointerEvent pointer)
    {
        SceneObject? target = clicked, moved = IsDragging ? dragged : null;
        clicked = null;
        dragged = null;
        IsDragging = false;
        EndPress(pointer);
        Tell<IDraggable>(moved, pointer, static (part, at) => part.OnDragEnd(at));
        if (target == null || HolderOf<IClickable>(Over) != target || IsMeantForAnother(target)) return;
        tapped.SetTarget(target);
        (tapPosition, tapTime) = (Position, Stage.Time);
        Tell<IClickable>(target, pointer, static (part, at) => part.OnClick(at));
    }

    /// <summary>The player has tapped twice on what lay here before.</summary>
    static bool IsMeantForAnother(SceneObject target) =>
        Stage.Time - tapTime < DoubleTapSeconds
        && Vector2.Distance(Position, tapPosition) < DragThreshold
        && !(tapped.TryGetTarget(out var first) && first == target);

    static void EndPress(PointerEvent pointer)
    {
        var held = pressed;
        pressed = null;
        Tell<IPressable>(held, pointer, static (part, at) => part.OnRelease(at));
    }

    /// <summary>The nearest object, from one upwards, with a component that cares for an event.</summary>
    static SceneObject? HolderOf<T>(SceneObject? subject) where T : class
    {
        while (subject != null && subject.Get<T>() == null) subject = subject.Parent;
        return subject;
    }

    /// <summary>Calls all components of an object that care, as long as they live and are switched on.</summary>
    static void Tell<T>(SceneObject? subject, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        if (!subject.Exists()) return;
        for (int i = 0; i < subject.Components.Count; i++)
            if (subject.Components[i] is { IsOn: true } component && component is T part) call(part, pointer);
    }
}

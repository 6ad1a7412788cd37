using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>
/// Brings the pointer to the objects: the topmost graphic under it is hit, and the nearest component at or above
/// that object which cares for the event gets it.
/// </summary>
public static class Pointers
{
    /// <summary>Layout units that a held pointer may stray before it drags.</summary>
    public const float DragThreshold = 16;

    static Vector2 pressPosition;
    static IPressable? pressed;
    static IClickable? clicked;
    static IDraggable? draggable;
    static IHoverable? hovered;

    /// <summary>Where the pointer is, in the world.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>The object that the pointer would hit now; none where taps fall through everything.</summary>
    public static SceneObject? Over { get; private set; }

    /// <summary>Whether a drag is going on.</summary>
    public static bool IsDragging { get; private set; }

    /// <summary>The object that keeps the focus, for keys and for looks such as a chosen tab.</summary>
    public static SceneObject? Selected { get; set; }

    /// <summary>Presses, releases and clicks an object as if it had been tapped. False if nothing there can be clicked.</summary>
    public static bool Click(SceneObject subject)
    {
        var pointer = new PointerEvent(subject.Rect.WorldPosition, default, subject.Rect.WorldPosition);
        if (subject.GetInParents<IClickable>() is not { } target) return false;
        subject.GetInParents<IPressable>()?.OnPress(pointer);
        subject.GetInParents<IPressable>()?.OnRelease(pointer);
        target.OnClick(pointer);
        return true;
    }

    internal static void Step()
    {
        var before = Position;
        Position = Stage.ScreenToWorld(Input.Pointer);
        Over = Stage.ObjectAt(Position);
        var pointer = new PointerEvent(Position, Position - before, pressPosition, Input.Wheel);
        Hover(Over?.GetInParents<IHoverable>());
        if (pointer.Wheel != 0) Over?.GetInParents<IScrollable>()?.OnScroll(pointer);
        if (Input.WasPressed(PointerButton.Left)) Press(pointer with { PressPosition = Position });
        if (Input.IsHeld(PointerButton.Left)) Drag(pointer with { PressPosition = pressPosition });
        if (Input.WasReleased(PointerButton.Left)) Release(pointer with { PressPosition = pressPosition });
    }

    internal static void Reset()
    {
        pressed = null;
        clicked = null;
        draggable = null;
        hovered = null;
        Over = null;
        Selected = null;
        IsDragging = false;
    }

    static void Hover(IHoverable? now)
    {
        if (now == hovered) return;
        if (IsAlive(hovered)) hovered!.OnHover(false);
        hovered = now;
        hovered?.OnHover(true);
    }

    static void Press(PointerEvent pointer)
    {
        pressPosition = Position;
        pressed = Over?.GetInParents<IPressable>();
        clicked = Over?.GetInParents<IClickable>();
        draggable = Over?.GetInParents<IDraggable>();
        Selected = Over;
        pressed?.OnPress(pointer);
    }

    static void Drag(PointerEvent pointer)
    {
        if (!IsAlive(draggable)) return;
        if (IsDragging)
        {
            if (pointer.Delta != Vector2.Zero) draggable!.OnDrag(pointer);
            return;
        }
        if (Vector2.Distance(Position, pressPosition) < DragThreshold) return;
        IsDragging = true;
        // Whoever was pressed only lies on what is being dragged: that press is over and is no click.
        if (!ReferenceEquals(pressed, draggable)) EndPress(pointer);
        clicked = null;
        draggable!.OnDragBegin(pointer);
    }

    static void Release(PointerEvent pointer)
    {
        var target = clicked;
        clicked = null;
        EndPress(pointer);
        if (IsDragging && IsAlive(draggable)) draggable!.OnDragEnd(pointer);
        IsDragging = false;
        draggable = null;
        if (IsAlive(target) && Over?.GetInParents<IClickable>() == target) target!.OnClick(pointer);
    }

    static void EndPress(PointerEvent pointer)
    {
        if (IsAlive(pressed)) pressed!.OnRelease(pointer);
        pressed = null;
    }

    static bool IsAlive(object? target) => target is Component { IsDestroyed: false, IsOn: true };
}

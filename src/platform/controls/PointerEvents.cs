using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>What a pointer does, told to the components it concerns. Points are in the world.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Delta, Vector2 PressPosition, float Wheel = 0);

/// <summary>Is told when the pointer goes down on its object and when that press ends, wherever that is.</summary>
public interface IPressable
{
    void OnPress(PointerEvent pointer);

    void OnRelease(PointerEvent pointer);
}

/// <summary>Is told when the pointer goes down and up on its object without dragging anything else.</summary>
public interface IClickable
{
    void OnClick(PointerEvent pointer);
}

/// <summary>Is told when the pointer comes over its object and when it leaves.</summary>
public interface IHoverable
{
    void OnHover(bool isOver);
}

/// <summary>Is told when the pointer is moved while it is held on its object.</summary>
public interface IDraggable
{
    void OnDragBegin(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}

/// <summary>Is told when the wheel turns over its object.</summary>
public interface IScrollable
{
    void OnScroll(PointerEvent pointer);
}

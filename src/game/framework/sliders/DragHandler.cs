using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Hands the drags on its object to whoever binds them.</summary>
public sealed class DragHandler : Component, IDraggable
{
    public Action<PointerEvent>? onDragBegin, onDragUpdate, onDragEnd;

    public void OnDragBegin(PointerEvent pointer) => onDragBegin?.Invoke(pointer);

    public void OnDrag(PointerEvent pointer) => onDragUpdate?.Invoke(pointer);

    public void OnDragEnd(PointerEvent pointer) => onDragEnd?.Invoke(pointer);

    /// <summary>Whether a drag that begins at a point of the window (from its lower left corner) would come to this object.</summary>
    public bool isRaycastHit(Vector2 screenPosition) =>
        Stage.ObjectAt(Tools.ScreenToWorld(screenPosition))?.GetInParents<IDraggable>() is Component receiver && receiver.Object == Object;
}

/// <summary>Hands the pointer's comings and goings on its object to whoever binds them.</summary>
public sealed class PointerHandler : Component, IPressable, IHoverable
{
    public Action<PointerEvent>? onDown, onUp;
    public Action? onEnter, onExit;

    public void OnPress(PointerEvent pointer) => onDown?.Invoke(pointer);

    public void OnRelease(PointerEvent pointer) => onUp?.Invoke(pointer);

    public void OnHover(bool isOver) => (isOver ? onEnter : onExit)?.Invoke();
}

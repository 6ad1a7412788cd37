using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Hands the drags on its object to whoever binds them.</summary>
public sealed class DragHandler : Component, IDraggable
{
    public Action<PointerEvent>? onDragBegin, onDragUpdate, onDragEnd;

    public void OnDragBegin(PointerEvent pointer) => onDragBegin?.Invoke(pointer);

    public void OnDrag(PointerEvent pointer) => onDragUpdate?.Invoke(pointer);

    public void OnDragEnd(PointerEvent pointer) => onDragEnd?.Invoke(pointer);

    /// <summary>Whether a drag that begins at a point of the window (pixels from its upper left corner) would come to this object.</summary>
    public bool isRaycastHit(Vector2 screenPosition) =>
        Stage.ObjectAt(Stage.ScreenToWorld(screenPosition))?.GetInParents<IDraggable>() is Component receiver && receiver.Object == Object;
}

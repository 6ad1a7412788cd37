namespace Zuvanta.Platform;

/// <summary>Is told when the pointer is moved while it is held on its object.</summary>
public interface IDraggable
{
    void OnDragBegin(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}

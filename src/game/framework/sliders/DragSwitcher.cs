namespace Zuvanta.Framework;

/// <summary>Passes a drag to one of two enclosing scroll areas, by the direction in which it begins.</summary>
public sealed class DragSwitcher : DragRelay
{
    int m_indexForHorizontal = 1, m_indexForVertical;
    IDraggable? chosen;

    public void setIndexs(int horizontal, int vertical)
    {
        m_indexForHorizontal = horizontal;
        m_indexForVertical = vertical;
    }

    public override void OnDragBegin(PointerEvent pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        chosen = m_parentDragHandlers.ElementAtOrDefault(MathF.Abs(way.X) > MathF.Abs(way.Y) ? m_indexForHorizontal : m_indexForVertical);
        chosen?.OnDragBegin(pointer);
    }

    public override void OnDrag(PointerEvent pointer) => chosen?.OnDrag(pointer);

    public override void OnDragEnd(PointerEvent pointer) => chosen?.OnDragEnd(pointer);
}

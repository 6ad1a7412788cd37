namespace Zuvanta.Framework;

/// <summary>Lets a drag move every enclosing scroll area at once.</summary>
public sealed class MultiScroller : DragRelay
{
    public override void OnDragBegin(PointerEvent pointer) => Array.ForEach(m_parentDragHandlers, receiver => receiver.OnDragBegin(pointer));

    public override void OnDrag(PointerEvent pointer) => Array.ForEach(m_parentDragHandlers, receiver => receiver.OnDrag(pointer));

    public override void OnDragEnd(PointerEvent pointer) => Array.ForEach(m_parentDragHandlers, receiver => receiver.OnDragEnd(pointer));

    /// <summary>One further out would move the same areas a second time.</summary>
    protected override bool PassesTo(IDraggable receiver) => receiver is not MultiScroller;
}

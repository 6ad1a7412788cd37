namespace Zuvanta.Framework;

/// <summary>Passes drags on to what encloses its object.</summary>
public abstract class DragRelay : Component, IDraggable
{
    /// <summary>Everything above that can be dragged, the nearest first.</summary>
    protected IDraggable[] Receivers { get; private set; } = [];

    public abstract void OnDragBegin(PointerEvent pointer);

    public abstract void OnDrag(PointerEvent pointer);

    public abstract void OnDragEnd(PointerEvent pointer);

    protected override void OnStart()
    {
        var found = new List<IDraggable>();
        for (var up = Object.Parent; up != null; up = up.Parent)
            foreach (var component in up.Components)
                if (component is IDraggable receiver && PassesTo(receiver)) found.Add(receiver);
        Receivers = [.. found];
    }

    protected virtual bool PassesTo(IDraggable receiver) => true;
}

/// <summary>Lets a drag move every enclosing scroll area at once.</summary>
public sealed class MultiScroller : DragRelay
{
    public override void OnDragBegin(PointerEvent pointer) => Array.ForEach(Receivers, receiver => receiver.OnDragBegin(pointer));

    public override void OnDrag(PointerEvent pointer) => Array.ForEach(Receivers, receiver => receiver.OnDrag(pointer));

    public override void OnDragEnd(PointerEvent pointer) => Array.ForEach(Receivers, receiver => receiver.OnDragEnd(pointer));

    /// <summary>One further out would move the same areas a second time.</summary>
    protected override bool PassesTo(IDraggable receiver) => receiver is not MultiScroller;
}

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
        chosen = Receivers.ElementAtOrDefault(MathF.Abs(way.X) > MathF.Abs(way.Y) ? m_indexForHorizontal : m_indexForVertical);
        chosen?.OnDragBegin(pointer);
    }

    public override void OnDrag(PointerEvent pointer) => chosen?.OnDrag(pointer);

    public override void OnDragEnd(PointerEvent pointer) => chosen?.OnDragEnd(pointer);
}

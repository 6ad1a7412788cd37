namespace Zuvanta.Framework;

/// <summary>Passes drags on to what encloses its object.</summary>
public abstract class DragRelay : Component, IDraggable
{
    /// <summary>Everything above that can be dragged, the nearest first.</summary>
    protected IDraggable[] m_parentDragHandlers { get; private set; } = [];

    public abstract void OnDragBegin(PointerEvent pointer);

    public abstract void OnDrag(PointerEvent pointer);

    public abstract void OnDragEnd(PointerEvent pointer);

    protected override void OnStart()
    {
        var found = new List<IDraggable>();
        for (var up = Object.Parent; up != null; up = up.Parent)
            foreach (var component in up.Components)
                if (component is IDraggable receiver && PassesTo(receiver)) found.Add(receiver);
        m_parentDragHandlers = [.. found];
    }

    protected virtual bool PassesTo(IDraggable receiver) => true;
}

using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Places the active children of its object by a rule.</summary>
public abstract class LayoutGroup : Component, IPreferredSize
{
    Vector2 seenSize = new(float.NaN);

    /// <summary>Free space at left, top, right and bottom.</summary>
    public SKRect Padding { get; set; }

    /// <summary>Where the whole sits when there is room: 0, 0 is the lower left corner, 1, 1 the upper right one.</summary>
    public Vector2 Alignment { get; set; } = new(0.5f, 0.5f);

    protected IEnumerable<SceneObject> Members => Object.ChildList.Where(static child => child.ActiveSelf && child.Get<IgnoresLayout>() == null);

    protected Vector2 PaddingSize => new(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom);

    public abstract Vector2 GetPreferredSize();

    internal abstract void Arrange();

    /// <summary>Gives children the width that they take from this group, before they are asked for their height.</summary>
    internal virtual void SetWidths() { }

    internal void NoticeSize()
    {
        var size = Rect.Size;
        if (size == seenSize) return;
        seenSize = size;
        Layouts.Mark(Object);
    }

    protected override void OnEnable() => Layouts.Mark(Object);

    /// <summary>Puts a child's lower left corner at a point counted from this rectangle's lower left corner.</summary>
    protected static void PlaceAt(SceneObject child, Vector2 corner, Vector2 size)
    {
        var rect = child.Rect;
        if (rect.AnchorMin != Vector2.Zero) rect.AnchorMin = Vector2.Zero;
        if (rect.AnchorMax != Vector2.Zero) rect.AnchorMax = Vector2.Zero;
        rect.SizeDelta = size;
        rect.Position = corner + rect.Pivot * size * rect.Scale;
    }
}

using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>Places children one after another: a <see cref="Row"/> from the left, a <see cref="Column"/> from above.</summary>
public abstract class Line(bool isRow) : LayoutGroup
{
    public float Spacing { get; set; }

    /// <summary>Gives every child the group's full extent across the line.</summary>
    public bool StretchesAcross { get; set; }

    /// <summary>Shares the free room along the line among the children.</summary>
    public bool FillsLine { get; set; }

    public override Vector2 GetPreferredSize()
    {
        float along = 0, across = 0;
        int count = 0;
        foreach (var child in Members)
        {
            var size = child.Rect.Size * child.Rect.Scale;
            along += Along(size);
            across = Math.Max(across, Across(size));
            count++;
        }
        return Point(along + Spacing * Math.Max(0, count - 1), across) + PaddingSize;
    }

    internal override void SetWidths()
    {
        if (!StretchesAcross || isRow) return;
        foreach (var child in Members) child.Rect.Width = Rect.Width - PaddingSize.X;
    }

    internal override void Arrange()
    {
        var room = Rect.Size - PaddingSize;
        var content = GetPreferredSize() - PaddingSize;
        float free = Along(room) - Along(content);
        int count = Members.Count();
        float more = FillsLine && count > 0 ? free / count : 0;
        // A row runs with its coordinate, a column against it.
        float start = FillsLine ? 0 : free * (isRow ? Alignment.X : 1 - Alignment.Y);
        foreach (var child in Members)
        {
            var size = child.Rect.Size;
            if (StretchesAcross) size = isRow ? size with { Y = room.Y } : size with { X = room.X };
            if (FillsLine) size += Point(more, 0);
            var seen = size * child.Rect.Scale;
            float across = (Across(room) - Across(seen)) * (isRow ? Alignment.Y : Alignment.X);
            var corner = isRow ? new Vector2(start, across) : new Vector2(across, room.Y - start - seen.Y);
            PlaceAt(child, corner + new Vector2(Padding.Left, Padding.Bottom), size);
            start += Along(seen) + Spacing;
        }
    }

    float Along(Vector2 size) => isRow ? size.X : size.Y;

    float Across(Vector2 size) => isRow ? size.Y : size.X;

    Vector2 Point(float along, float across) => isRow ? new(along, across) : new(across, along);
}

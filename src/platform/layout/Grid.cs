/*
 * Lays out active children in equal cells. ColumnCount turns the width into a number of columns,
 * GetPreferredSize measures the block of cells from it, and Arrange uses both to align that block
 * and place each child.
 */
using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>Places children in cells of one size, row by row from the upper left.</summary>
public sealed class Grid : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100, 100);

    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 for as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>
    /// Each cell but the last carries a spacing, so one spacing is added to the room before
    /// dividing: (320 + 10) / (100 + 10) gives 3. At least 1, since the callers divide by it.
    /// </summary>
    int ColumnCount => Columns > 0 ? Columns : Math.Max(1, (int)((Rect.Width - PaddingSize.X + Spacing.X) / (CellSize.X + Spacing.X)));

    public override Vector2 GetPreferredSize()
    {
        int count = Members.Count();
        int columns = Math.Min(ColumnCount, Math.Max(count, 1));
        // Rounds up: 7 children in 3 columns make 3 rows, none make 0.
        int rows = (count + ColumnCount - 1) / ColumnCount;
        return new Vector2(Extent(columns, CellSize.X, Spacing.X), Extent(rows, CellSize.Y, Spacing.Y)) + PaddingSize;
    }

    internal override void Arrange()
    {
        var room = Rect.Size - PaddingSize;
        var free = room - (GetPreferredSize() - PaddingSize);
        int i = 0;
        foreach (var child in Members)
        {
            int column = i % ColumnCount, row = i / ColumnCount;
            float left = free.X * Alignment.X + column * (CellSize.X + Spacing.X);
            float top = free.Y * (1 - Alignment.Y) + row * (CellSize.Y + Spacing.Y);
            // Top counts downwards but positions count upwards, hence the subtraction from the
            // room's height.
            PlaceAt(child, new(Padding.Left + left, Padding.Bottom + room.Y - top - CellSize.Y), CellSize);
            i++;
        }
    }

    static float Extent(int count, float cell, float spacing) => count * cell + Math.Max(0, count - 1) * spacing;
}

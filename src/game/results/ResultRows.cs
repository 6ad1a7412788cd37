using System.Numerics;

namespace Zuvanta.Results;

/// <summary>Shares a table's room among its rows: large ones while they are few, two columns when they are many.</summary>
public sealed class ResultRows : Component
{
    /// <summary>The most rows that stand below one another.</summary>
    const int LongestColumn = 6;

    const float ColumnGap = 40;

    /// <summary>Height of a row while there is room, and the least that it needs at full size.</summary>
    public required float RowHeight { get; init; }

    /// <inheritdoc cref="RowHeight"/>
    public required float LeastHeight { get; init; }

    /// <summary>Places the first rows from above.</summary>
    public void Arrange(int count)
    {
        if (count == 0) return;
        int columns = count > LongestColumn ? 2 : 1, lines = (count + columns - 1) / columns;
        float step = Math.Min(RowHeight, Rect.Height / lines), scale = Math.Min(1, step / LeastHeight);
        float width = (Rect.Width - ColumnGap * (columns - 1)) / columns;
        for (int i = 0; i < count; i++)
        {
            int column = i / lines, line = i % lines;
            Object.Children[i].Place = Place.Box(column * (width + ColumnGap), line * step, width, step) with
            {
                // Smaller rows keep their width: only what stands on them shrinks.
                Size = new Vector2(width, step) / scale,
                Scale = new Vector2(scale),
            };
        }
    }
}

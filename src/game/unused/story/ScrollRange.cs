namespace Zuvanta.Story;

/// <summary>
/// Builds the rows of a long list as they come into sight. Unlike those of a <see cref="RowList"/> they stay, and belong to whoever has the list.
/// </summary>
/// <param name="height">Of a row.</param>
/// <param name="spacing">Between two rows.</param>
/// <param name="margin">Above the first and below the last one.</param>
public sealed class ScrollRange(ScrollView sr, float height, float spacing, float margin)
{
    const int None = -1;

    /// <summary>The category whose rows were last in sight.</summary>
    public int cid { get; private set; } = None;

    /// <summary>The first and the last row that were in sight.</summary>
    public int top { get; private set; }

    /// <inheritdoc cref="top"/>
    public int btm { get; private set; }

    /// <summary>Shows the part of a category to which the list is scrolled.</summary>
    /// <param name="rowOf">Finds or builds the row of an entry.</param>
    public void onScroll(int category, int count, Func<int, SceneObject> rowOf)
    {
        if (count == 0)
        {
            Reset();
            return;
        }
        float step = height + spacing, begin = (sr.Offset.Y - margin) / step;
        int first = Math.Max(0, (int)MathF.Floor(begin)), last = Math.Min(count - 1, (int)MathF.Floor(begin + sr.Object.Rect.Height / step));
        if (category == cid && first >= top && last <= btm) return;
        (cid, top, btm) = (category, first, last);
        sr.Content.Rect.Height = step * count - spacing + 2 * margin;
        for (int i = first; i <= last; i++)
        {
            var row = rowOf(i);
            if (row.Parent != sr.Content) Stage.Place(row, sr.Content);
            row.Rect.AnchorMin = row.Rect.AnchorMax = new(0.5f, 1);
            row.Rect.Position = new(0, -(margin + step * i + height * (1 - row.Rect.Pivot.Y)));
            row.ActiveSelf = true;
        }
    }

    /// <summary>Lets the next call begin anew, for a category that has changed.</summary>
    public void Reset() => cid = None;
}

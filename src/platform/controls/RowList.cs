using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>
/// A long list in a <see cref="ScrollView"/> that builds only the rows in sight and uses them again for others.
/// </summary>
public sealed class RowList : Component
{
    readonly Dictionary<int, SceneObject> rows = [];
    readonly Stack<SceneObject> spare = new();
    readonly List<int> leaving = [];
    ScrollView? scroll;
    int count;

    /// <summary>Builds an empty row.</summary>
    public required Func<SceneObject> NewRow { get; init; }

    /// <summary>Fills a row with the entry of a number.</summary>
    public required Action<SceneObject, int> Fill { get; init; }

    public required float RowHeight { get; init; }

    /// <summary>Room above the first row, for what looks out of it.</summary>
    public float Head { get; init; }

    /// <summary>Room below the last row, for what lies over the end of the list.</summary>
    public float Foot { get; init; }

    /// <summary>Number of entries; setting it fills all rows in sight anew.</summary>
    public int Count
    {
        get => count;
        set
        {
            count = value;
            if (scroll == null) return;
            scroll.Content.Rect.Height = value * RowHeight + (value > 0 ? Head + Foot : 0);
            foreach (int number in rows.Keys.ToArray())
            {
                if (number < value) Fill(rows[number], number);
                else Release(number);
            }
            Refresh();
        }
    }

    /// <summary>The rows in sight with the numbers of their entries.</summary>
    public IEnumerable<(int Number, SceneObject Row)> Shown => rows.Select(static row => (row.Key, row.Value));

    protected override void OnWake()
    {
        scroll = Get<ScrollView>() ?? throw new InvalidOperationException($"{this} needs a {nameof(ScrollView)} on its object.");
        scroll.Moved += Refresh;
        Count = count;
    }

    void Refresh()
    {
        float top = scroll!.Offset.Y - Head;
        int first = Math.Max(0, (int)(top / RowHeight));
        int last = Math.Min(count - 1, (int)((top + Rect.Height) / RowHeight));
        leaving.Clear();
        foreach (int number in rows.Keys)
            if (number < first || number > last) leaving.Add(number);
        foreach (int number in leaving) Release(number);
        for (int number = first; number <= last; number++)
            if (!rows.ContainsKey(number)) rows[number] = Take(number);
    }

    SceneObject Take(int number)
    {
        if (!spare.TryPop(out var row))
        {
            row = Stage.Place(NewRow(), scroll!.Content);
            row.Rect.AnchorMin = new(0.5f, 1);
            row.Rect.AnchorMax = new(0.5f, 1);
        }
        row.Rect.Position = new Vector2(0, -Head - (number + 1 - row.Rect.Pivot.Y) * RowHeight);
        row.ActiveSelf = true;
        Fill(row, number);
        return row;
    }

    void Release(int number)
    {
        rows.Remove(number, out var row);
        row!.ActiveSelf = false;
        spare.Push(row);
    }
}

using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// The places in which two frames differ. Outside of them exactly the same steps have left their marks in the same order,
/// so the old picture is also the new one there, whatever the steps are.
/// </summary>
sealed class ChangedAreas
{
    const int MostAreas = 40;

    /// <summary>How many steps may have come or gone in one place before what follows counts as changed too.</summary>
    const int Farthest = 64;

    /// <summary>Pixels that are rather drawn for nothing than in a pass of their own.</summary>
    const int CheapPixels = 6_000;

    readonly List<SKRectI> areas = [];

    /// <summary>None of them overlap: what is translucent may be drawn only once above the still ground.</summary>
    public IReadOnlyList<SKRectI> Areas => areas;

    /// <summary>How many marks are the same up to the first that isn't.</summary>
    public int Still { get; private set; }

    public void Find(ReadOnlySpan<DrawingMark> before, ReadOnlySpan<DrawingMark> now)
    {
        areas.Clear();
        for (Still = 0; Still < before.Length && Still < now.Length && before[Still].LooksLike(now[Still]);) Still++;
        before = before[Still..];
        now = now[Still..];
        while (before.Length > 0 && now.Length > 0)
        {
            if (before[0].LooksLike(now[0]))
            {
                before = before[1..];
                now = now[1..];
                continue;
            }
            var (gone, come) = FindNextCommon(before, now, static (a, b) => a.LooksLike(b));
            AddAll(before[..gone]);
            AddAll(now[..come]);
            before = before[gone..];
            now = now[come..];
        }
        AddAll(before);
        AddAll(now);
        Separate();
    }

    /// <summary>How many marks have gone and come before the next that both frames share.</summary>
    public static (int Gone, int Come) FindNextCommon(ReadOnlySpan<DrawingMark> before, ReadOnlySpan<DrawingMark> now, Func<DrawingMark, DrawingMark, bool> isCommon)
    {
        for (int k = 1; k <= Farthest; k++)
        {
            if (k < before.Length && k < now.Length && isCommon(before[k], now[k])) return (k, k);
            if (k < before.Length && isCommon(before[k], now[0])) return (k, 0);
            if (k < now.Length && isCommon(before[0], now[k])) return (0, k);
        }
        return (1, 1);
    }

    void AddAll(ReadOnlySpan<DrawingMark> marks)
    {
        foreach (ref readonly var mark in marks)
            if (mark.Bounds.HasPixels()) Add(mark.Bounds);
    }

    /// <summary>Joins areas that lie close together, and always some when there are too many.</summary>
    void Add(SKRectI area)
    {
        while (true)
        {
            int nearest = -1;
            long least = long.MaxValue;
            for (int i = 0; i < areas.Count; i++)
            {
                long waste = PixelsOf(SKRectI.Union(areas[i], area)) - PixelsOf(areas[i]) - PixelsOf(area);
                if (waste >= least) continue;
                least = waste;
                nearest = i;
            }
            if (nearest < 0 || least > CheapPixels && areas.Count < MostAreas) break;
            var joined = SKRectI.Union(areas[nearest], area);
            if (joined == areas[nearest]) return;
            areas.RemoveAt(nearest);
            area = joined;
        }
        areas.Add(area);
    }

    /// <summary>Leaves what several areas share to the first of them.</summary>
    void Separate()
    {
        for (int i = 0; i < areas.Count; i++)
        {
            var first = areas[i];
            for (int j = areas.Count - 1; j > i; j--)
            {
                var area = areas[j];
                if (!area.IntersectsWith(first)) continue;
                areas.RemoveAt(j);
                int top = Math.Max(area.Top, first.Top), bottom = Math.Min(area.Bottom, first.Bottom);
                AddPiece(new(area.Left, area.Top, area.Right, top));
                AddPiece(new(area.Left, top, first.Left, bottom));
                AddPiece(new(first.Right, top, area.Right, bottom));
                AddPiece(new(area.Left, bottom, area.Right, area.Bottom));
            }
        }

        void AddPiece(SKRectI piece)
        {
            if (piece.HasPixels()) areas.Add(piece);
        }
    }

    static long PixelsOf(SKRectI area) => (long)area.Width * area.Height;
}

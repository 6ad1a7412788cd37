using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Draws large changes in plain memory on several processors at once, so that the frame is ready in time.</summary>
sealed class DrawingTeam
{
    /// <summary>
    /// If the last change has drawn fewer pixels than this, one over the other, one processor will have the next ready in time too. Waking
    /// the others costs something.
    /// </summary>
    const long LeastPixels = 1_200_000;

    /// <summary>Pieces for each processor, as some take longer than others.</summary>
    const int PiecesForEach = 4;

    readonly DrawingPlayer[] players = [.. Enumerable.Range(0, Math.Clamp(Environment.ProcessorCount / 2, 1, 3)).Select(static _ => new DrawingPlayer())];
    readonly List<SKRectI> pieces = [];
    PixelSheet? target;
    PixelSheet[] views = [];

    /// <summary>How many pixels the last change has drawn, one over the other.</summary>
    public long Pixels { get; private set; }

    /// <summary>Draws all steps from one on in areas that don't overlap.</summary>
    public void Play(Drawing drawing, PixelSheet onto, IReadOnlyList<SKRectI> areas, int from)
    {
        foreach (var player in players)
        {
            player.Tidy();
            player.Pixels = 0;
        }
        if (players.Length == 1 || Pixels < LeastPixels)
            foreach (var area in areas) players[0].Play(drawing, onto, area, from);
        else
        {
            Cut(areas, areas.Sum(static area => area.Width * area.Height) / (players.Length * PiecesForEach));
            if (target != onto) (target, views) = (onto, [.. players.Select(_ => onto.Share())]);
            int next = -1;
            Parallel.For(0, players.Length, i =>
            {
                for (int piece; (piece = Interlocked.Increment(ref next)) < pieces.Count;) players[i].Play(drawing, views[i], pieces[piece], from);
            });
        }
        Pixels = players.Sum(static player => player.Pixels);
    }

    /// <summary>Cuts the areas into pieces of whole rows with about so many pixels.</summary>
    void Cut(IReadOnlyList<SKRectI> areas, int pixels)
    {
        pieces.Clear();
        foreach (var area in areas)
        {
            int rows = Math.Max(1, pixels / area.Width);
            for (int top = area.Top; top < area.Bottom; top += rows) pieces.Add(new(area.Left, top, area.Right, Math.Min(top + rows, area.Bottom)));
        }
    }
}

using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Triangles with a colour at each corner. Made once and drawn often: without a graphics card they cost a fraction of a picture of the same size.</summary>
public sealed class Mesh
{
    static int lastNumber;

    internal SKVertices Vertices { get; }

    internal IReadOnlyList<(Vector2 Place, SKColor Color)> Points { get; }

    /// <summary>Three for each triangle.</summary>
    internal IReadOnlyList<int> Corners { get; }

    /// <summary>No other has the same.</summary>
    internal int Number { get; } = Interlocked.Increment(ref lastNumber);

    public SKRect Bounds { get; }

    /// <param name="corners">Each triangle names three of the points.</param>
    public Mesh(IReadOnlyList<(Vector2 Place, SKColor Color)> points, IReadOnlyList<int> corners)
    {
        (Points, Corners) = (points, corners);
        SKPoint[] places = [.. points.Select(static point => new SKPoint(point.Place.X, point.Place.Y))];
        Vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, places, null, [.. points.Select(static point => point.Color)],
            [.. corners.Select(static corner => (ushort)corner)]);
        Bounds = new(places.Min(static place => place.X), places.Min(static place => place.Y), places.Max(static place => place.X), places.Max(static place => place.Y));
    }
}

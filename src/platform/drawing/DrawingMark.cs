using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>What one step leaves on the picture.</summary>
/// <param name="Shape">Differs for everything that looks different apart from its colour.</param>
record struct DrawingMark(ulong Shape, SKColor Color, SKRectI Bounds)
{
    public readonly bool LooksLike(in DrawingMark other) => Shape == other.Shape && Color == other.Color;

    /// <summary>The same in a shade so near that the eye doesn't miss the change for a moment.</summary>
    public readonly bool IsNear(in DrawingMark other)
    {
        const int near = 18;
        return Shape == other.Shape
            && Math.Abs(Color.Alpha - other.Color.Alpha) <= near
            && Math.Abs(Color.Red - other.Color.Red) <= near
            && Math.Abs(Color.Green - other.Color.Green) <= near
            && Math.Abs(Color.Blue - other.Color.Blue) <= near;
    }
}

using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Gives the stage's values the form in which drawing takes them.</summary>
public static class SkiaExtensions
{
    /// <summary>The colour with only a part (0 to 1) of its opacity.</summary>
    public static SKColor Faded(this SKColor color, float part) => color.WithAlpha((byte)(color.Alpha * Math.Clamp(part, 0, 1) + 0.5f));

    /// <summary>The same place in an image with so many times fewer pixels across and down.</summary>
    internal static SKRect Shrunk(this SKRect place, int coarseness) =>
        new(place.Left / coarseness, place.Top / coarseness, place.Right / coarseness, place.Bottom / coarseness);

    /// <summary>Two areas that only touch share one without pixels, which Skia doesn't call empty.</summary>
    internal static bool HasPixels(this SKRectI area) => area is { Width: > 0, Height: > 0 };

    internal static SKMatrix ToSkia(this in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}

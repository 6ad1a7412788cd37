using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>Large lights behind what is celebrated.</summary>
public static class Lights
{
    static readonly Mesh rays = Beams.Wheel(20, 8,
        (0, new SKColor(0xFF, 0xF3, 0xC4).Faded(0.9f)), (0.4f, new SKColor(0xF3, 0xD5, 0x8A).Faded(0.5f)), (1, new SKColor(0xE0, 0xA5, 0x2C).Faded(0)));

    /// <summary>A whole wheel of rays, to turn slowly. It looks like the picture "fx/rays", which is there for small ones.</summary>
    public static Beams Rays(SKColor color) => new(rays) { Color = color };
}

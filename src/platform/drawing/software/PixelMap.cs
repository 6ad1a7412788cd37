using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Pixels in plain memory, row by row without gaps, their colours multiplied by their opacity.</summary>
readonly record struct PixelMap(nint Data, int Width, int Height)
{
    public const int PixelBytes = 4;

    /// <summary>In this order windows that are drawn without a graphics card want them.</summary>
    public const SKColorType Order = SKColorType.Bgra8888;
}

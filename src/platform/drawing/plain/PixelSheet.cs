using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A picture in plain memory, on which the processor draws where there is no graphics card.</summary>
sealed unsafe class PixelSheet : IDisposable
{
    readonly uint[] memory;

    public PixelMap Pixels { get; }

    /// <summary>For drawing on the same pixels with Skia.</summary>
    public SKSurface Surface { get; }

    // Memory that Skia had taken itself would move as soon as somebody keeps what the surface shows.
    public PixelSheet(int width, int height) : this(GC.AllocateArray<uint>(width * height, pinned: true), width, height)
    {
    }

    PixelSheet(uint[] memory, int width, int height)
    {
        this.memory = memory;
        Pixels = new(Marshal.UnsafeAddrOfPinnedArrayElement(memory, 0), width, height);
        Surface = SKSurface.Create(new SKImageInfo(width, height, PixelMap.Order), Pixels.Data, width * PixelMap.PixelBytes);
    }

    /// <summary>The same pixels with a surface of their own, for drawing on another thread.</summary>
    public PixelSheet Share() => new(memory, Pixels.Width, Pixels.Height);

    /// <summary>Copies areas to the same places of a sheet of the same size.</summary>
    public void CopyTo(PixelSheet other, IReadOnlyList<SKRectI> areas)
    {
        foreach (var area in areas)
            for (int y = area.Top; y < area.Bottom; y++)
            {
                nint start = ((nint)y * Pixels.Width + area.Left) * PixelMap.PixelBytes, length = area.Width * PixelMap.PixelBytes;
                Buffer.MemoryCopy((byte*)Pixels.Data + start, (byte*)other.Pixels.Data + start, length, length);
            }
    }

    public void Dispose() => Surface.Dispose();
}

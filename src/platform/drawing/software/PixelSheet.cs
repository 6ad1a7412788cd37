using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A picture in plain memory, on which the processor draws where there is no graphics card.</summary>
sealed unsafe class PixelSheet : IDisposable
{
    /// <summary>The sheet that has the memory; none for that one itself.</summary>
    readonly PixelSheet? owner;

    public PixelMap Pixels { get; private set; }

    /// <summary>For drawing on the same pixels with Skia.</summary>
    public SKSurface Surface { get; }

    // Memory that Skia had taken itself would move as soon as somebody keeps what the surface shows. The collector would keep sheets of old sizes for long.
    public PixelSheet(int width, int height) : this(null, new((nint)NativeMemory.AllocZeroed((nuint)width * (nuint)height, PixelMap.PixelBytes), width, height))
    {
    }

    PixelSheet(PixelSheet? owner, PixelMap pixels)
    {
        (this.owner, Pixels) = (owner, pixels);
        Surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, PixelMap.Order), pixels.Data, pixels.Width * PixelMap.PixelBytes);
    }

    ~PixelSheet() => Free();

    /// <summary>The same pixels with a surface of their own, for drawing on another thread as long as this one is there.</summary>
    public PixelSheet Share() => new(this, Pixels);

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

    public void Dispose()
    {
        Surface.Dispose();
        Free();
        GC.SuppressFinalize(this);
    }

    void Free()
    {
        if (owner == null) NativeMemory.Free((void*)Pixels.Data);
        Pixels = default;
    }
}

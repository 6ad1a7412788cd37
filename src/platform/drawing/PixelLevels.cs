using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A decoded image, and for a graphics card all its smaller copies, each half as wide and high.</summary>
sealed unsafe class PixelLevels : IDisposable
{
    byte* data;

    public int Width { get; }

    public int Height { get; }

    public int Count { get; }

    /// <inheritdoc cref="Pixels.Coarseness"/>
    public int Coarseness { get; }

    /// <summary>All levels one after the other; four bytes for a pixel.</summary>
    public nint Data => (nint)data;

    /// <summary>Makes room; the first level is to be filled in.</summary>
    /// <param name="hasSmaller">There will be smaller copies.</param>
    public PixelLevels(int width, int height, int coarseness = 1, bool hasSmaller = true)
    {
        (Width, Height, Coarseness) = (width, height, coarseness);
        nuint size = 0;
        for (var (w, h) = (width, height); ; (w, h) = Half(w, h))
        {
            Count++;
            size += (nuint)w * (nuint)h * PixelMap.PixelBytes;
            if (w == 1 && h == 1 || !hasSmaller) break;
        }
        data = (byte*)NativeMemory.Alloc(size);
    }

    ~PixelLevels() => Free();

    public void FillSmallerLevels()
    {
        var level = data;
        var (w, h) = (Width, Height);
        for (int i = 1; i < Count; i++, (w, h) = Half(w, h))
        {
            var next = level + (long)w * h * PixelMap.PixelBytes;
            Shrink(level, w, h, next);
            level = next;
        }
    }

    /// <summary>Hands the first level over as an image, without copying it.</summary>
    public SKImage ToImage(SKAlphaType alpha)
    {
        using var pixels = new SKPixmap(new SKImageInfo(Width, Height, PixelMap.Order, alpha), Data, Width * PixelMap.PixelBytes);
        data = null;
        return SKImage.FromPixels(pixels, static (place, _) => NativeMemory.Free((void*)place));
    }

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    /// <summary>Width and height of the next smaller level.</summary>
    public static (int, int) Half(int width, int height) => (Math.Max(1, width / 2), Math.Max(1, height / 2));

    /// <summary>A copy half as wide and high, in memory that the owner holds.</summary>
    public static (PixelMap Map, uint[]? Owner) Halve(PixelMap map)
    {
        var (width, height) = Half(map.Width, map.Height);
        var owner = GC.AllocateUninitializedArray<uint>(width * height, pinned: true);
        var half = new PixelMap(Marshal.UnsafeAddrOfPinnedArrayElement(owner, 0), width, height);
        Shrink((byte*)map.Data, map.Width, map.Height, (byte*)half.Data);
        return (half, owner);
    }

    /// <summary>Makes one pixel of each four.</summary>
    static void Shrink(byte* from, int width, int height, byte* to)
    {
        var (halfWidth, halfHeight) = Half(width, height);
        int right = width > 1 ? PixelMap.PixelBytes : 0, below = height > 1 ? width * PixelMap.PixelBytes : 0;
        for (int y = 0; y < halfHeight; y++)
        {
            byte* row = from + (long)y * 2 * width * PixelMap.PixelBytes;
            int x = 0;
            for (; x + 2 <= halfWidth; x += 2, row += 4 * PixelMap.PixelBytes, to += 2 * PixelMap.PixelBytes)
            {
                var (a, b) = Vector128.Widen(Vector128.Load(row));
                var (c, d) = Vector128.Widen(Vector128.Load(row + below));
                Vector128<ushort> first = a + c, second = b + d, two = Vector128.Create((ushort)2);
                var sums = Vector128.Create(first.GetLower() + first.GetUpper(), second.GetLower() + second.GetUpper()) + two >> 2;
                Vector128.Narrow(sums, sums).GetLower().Store(to);
            }
            for (; x < halfWidth; x++, row += 2 * PixelMap.PixelBytes)
                for (int i = 0; i < PixelMap.PixelBytes; i++) *to++ = (byte)(row[i] + row[i + right] + row[i + below] + row[i + below + right] + 2 >> 2);
        }
    }

    void Free()
    {
        NativeMemory.Free(data);
        data = null;
    }
}

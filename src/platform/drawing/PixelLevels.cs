using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Zuvanta.Platform;

/// <summary>A decoded image with all its smaller copies, each half as wide and high, as graphics cards want them.</summary>
sealed unsafe class PixelLevels : IDisposable
{
    public const int PixelBytes = 4;

    byte* data;

    public int Width { get; }

    public int Height { get; }

    public int Count { get; }

    /// <inheritdoc cref="Pixels.Coarseness"/>
    public int Coarseness { get; }

    /// <summary>All levels one after the other; four bytes for a pixel.</summary>
    public nint Data => (nint)data;

    /// <summary>Makes room; the first level is to be filled in.</summary>
    public PixelLevels(int width, int height, int coarseness = 1)
    {
        (Width, Height, Coarseness) = (width, height, coarseness);
        nuint size = 0;
        for (var (w, h) = (width, height); ; (w, h) = Half(w, h))
        {
            Count++;
            size += (nuint)w * (nuint)h * PixelBytes;
            if (w == 1 && h == 1) break;
        }
        data = (byte*)NativeMemory.Alloc(size);
    }

    ~PixelLevels() => Free();

    public void FillSmallerLevels()
    {
        var level = data;
        for (var (w, h) = (Width, Height); w > 1 || h > 1; (w, h) = Half(w, h))
        {
            var next = level + (long)w * h * PixelBytes;
            Shrink(level, w, h, next);
            level = next;
        }
    }

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    /// <summary>Width and height of the next smaller level.</summary>
    public static (int, int) Half(int width, int height) => (Math.Max(1, width / 2), Math.Max(1, height / 2));

    /// <summary>Makes one pixel of each four.</summary>
    static void Shrink(byte* from, int width, int height, byte* to)
    {
        var (halfWidth, halfHeight) = Half(width, height);
        int right = width > 1 ? PixelBytes : 0, below = height > 1 ? width * PixelBytes : 0;
        for (int y = 0; y < halfHeight; y++)
        {
            byte* row = from + (long)y * 2 * width * PixelBytes;
            int x = 0;
            for (; x + 2 <= halfWidth; x += 2, row += 4 * PixelBytes, to += 2 * PixelBytes)
            {
                var (a, b) = Vector128.Widen(Vector128.Load(row));
                var (c, d) = Vector128.Widen(Vector128.Load(row + below));
                Vector128<ushort> first = a + c, second = b + d, two = Vector128.Create((ushort)2);
                var sums = Vector128.Create(first.GetLower() + first.GetUpper(), second.GetLower() + second.GetUpper()) + two >> 2;
                Vector128.Narrow(sums, sums).GetLower().Store(to);
            }
            for (; x < halfWidth; x++, row += 2 * PixelBytes)
                for (int i = 0; i < PixelBytes; i++) *to++ = (byte)(row[i] + row[i + right] + row[i + below] + row[i + below + right] + 2 >> 2);
        }
    }

    void Free()
    {
        NativeMemory.Free(data);
        data = null;
    }
}

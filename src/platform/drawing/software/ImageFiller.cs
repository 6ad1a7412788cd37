using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Draws images into plain memory where there is no graphics card: moved, turned, scaled and tinted, with soft edges, many times
/// faster than Skia does it there. Eight pixels of a row are worked out at a time.
/// </summary>
[SkipLocalsInit]
static unsafe class ImageFiller
{
    /// <summary>Pixels of a step.</summary>
    public const int Step = 8;

    /// <summary>Steps that are drawn at once.</summary>
    const int MostSteps = 32;

    /// <summary>Whoever reads a pixel reads its neighbours too, so smaller images get empty ones beside them.</summary>
    const int LeastWidth = 4, LeastHeight = 2;

    /// <summary>Whether this processor can do it.</summary>
    public static bool IsSupported => Avx2.IsSupported;

    /// <summary>Draws a part of an image within an area of the target.</summary>
    /// <param name="place">From pixels of the image to those of the target.</param>
    /// <param name="adds">Adds light instead of covering what is there.</param>
    public static void Draw(PixelMap image, SKRect part, Matrix3x2 place, SKColor tint, bool adds, PixelMap onto, SKRectI area)
    {
        if (!Matrix3x2.Invert(place, out var back)) return;
        area = Touched(part, place, area);
        if (area.IsEmpty) return;
        var across = new ImageAxis(part.Left, part.Right, image.Width, back.M11, back.M21, back.M31);
        var down = new ImageAxis(part.Top, part.Bottom, image.Height, back.M12, back.M22, back.M32);
        if (image.Width < LeastWidth || image.Height < LeastHeight)
        {
            int width = Math.Max(image.Width, LeastWidth);
            uint[] pixels = new uint[width * (image.Height + 1)];
            for (int y = 0; y < image.Height; y++) new Span<uint>((uint*)image.Data + y * image.Width, image.Width).CopyTo(pixels.AsSpan(y * width));
            fixed (uint* data = pixels) DrawRows(new((nint)data, width, image.Height + 1), across, down, new(tint, adds), onto, area);
        }
        else DrawRows(image, across, down, new(tint, adds), onto, area);
    }

    /// <summary>What a part touches of an area, and perhaps a little more.</summary>
    static SKRectI Touched(SKRect part, Matrix3x2 place, SKRectI area)
    {
        Vector2 first = Vector2.Transform(new(part.Left, part.Top), place), across = Vector2.TransformNormal(new(part.Width, 0), place),
            down = Vector2.TransformNormal(new(0, part.Height), place);
        Vector2 low = first + Vector2.Min(across, Vector2.Zero) + Vector2.Min(down, Vector2.Zero) - Vector2.One,
            high = first + Vector2.Max(across, Vector2.Zero) + Vector2.Max(down, Vector2.Zero) + Vector2.One;
        low = Vector2.Clamp(low, new(area.Left, area.Top), new(area.Right, area.Bottom));
        high = Vector2.Clamp(high, new(area.Left, area.Top), new(area.Right, area.Bottom));
        return new((int)low.X, (int)low.Y, (int)MathF.Ceiling(high.X), (int)MathF.Ceiling(high.Y));
    }

    static void DrawRows(in PixelMap image, in ImageAxis across, in ImageAxis down, in ImageMixer mixer, PixelMap onto, SKRectI area)
    {
        if (UprightFiller.CanDraw(across, down, area)) UprightFiller.Draw(image, across, down, mixer, onto, area);
        else
            for (int y = area.Top; y < area.Bottom; y++) DrawRow(image, across, down, mixer, (uint*)onto.Data + (nint)y * onto.Width, y, area.Left, area.Right);
    }

    static void DrawRow(in PixelMap image, in ImageAxis across, in ImageAxis down, in ImageMixer mixer, uint* row, int y, int first, int end)
    {
        float u = across.StartOf(y), v = down.StartOf(y);
        across.LimitToTouched(u, ref first, ref end);
        down.LimitToTouched(v, ref first, ref end);
        int inner = first, innerEnd = end;
        across.LimitToInner(u, ref inner, ref innerEnd);
        down.LimitToInner(v, ref inner, ref innerEnd);
        for (int x = first; x < end;)
        {
            int steps = x < inner ? 0 : Math.Min((innerEnd - x) / Step, MostSteps);
            if (steps > 0)
            {
                DrawInner(image, mixer, row + x, steps, across.PlacesFrom(u, x), down.PlacesFrom(v, x), across.StepRight, down.StepRight);
                x += steps * Step;
            }
            else
            {
                DrawEdge(image, across, down, mixer, row + x, x, Math.Min(end - x, Step), u, v);
                x += Step;
            }
        }
    }

    /// <summary>Draws steps that the image fills wholly.</summary>
    // Compiled well at once: the first frames would take too long otherwise.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void DrawInner(in PixelMap image, in ImageMixer mixer, uint* to, int steps, Vector256<int> us, Vector256<int> vs, int stepU, int stepV)
    {
        Vector256<int> nextU = Vector256.Create(stepU), nextV = Vector256.Create(stepV);
        var strength = mixer.Strength;
        var opacities = mixer.Opacities;
        // All places first: the processor would have to wait for each otherwise.
        int* places = stackalloc int[MostSteps * Step];
        Vector256<int> nearU = us, nearV = vs;
        for (int i = 0; i < steps; i++, nearU += nextU, nearV += nextV) PlacesOf(image, nearU, nearV).Store(places + i * Step);
        for (uint* end = to + steps * Step; to < end; to += Step, places += Step, us += nextU, vs += nextV)
            if (Find(image, us, vs, places, out var outer, out var inner))
                ImageMixer.Lay(to, Step, outer, inner, strength, strength, opacities);
    }

    /// <summary>Draws a step of which the image fills only a part, or that ends early.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void DrawEdge(in PixelMap image, in ImageAxis across, in ImageAxis down, in ImageMixer mixer, uint* to, int x, int count, float u, float v)
    {
        Vector256<int> us = across.Inside(across.PlacesFrom(u, x)), vs = down.Inside(down.PlacesFrom(v, x));
        int* places = stackalloc int[Step];
        PlacesOf(image, us, vs).Store(places);
        if (!Find(image, us, vs, places, out var outer, out var inner)) return;
        var (strengthOuter, strengthInner) = mixer.StrengthOf(across.Shares(u, x) * down.Shares(v, x));
        ImageMixer.Lay(to, count, outer, inner, strengthOuter, strengthInner, mixer.Opacities);
    }

    /// <summary>Where in the image's memory pixels lie.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<int> PlacesOf(in PixelMap image, Vector256<int> us, Vector256<int> vs)
    {
        // Whole pixels: those across in the lower half of each number, those down in the upper one, so that one step makes a place of them.
        var pixels = Avx2.Blend((us >>> 16).AsInt16(), vs.AsInt16(), 0b10101010);
        return Avx2.MultiplyAddAdjacent(pixels, Vector256.Create(image.Width << 16 | 1).AsInt16());
    }

    /// <summary>Finds the colours of the image at eight places, in the order that <see cref="ImageMixer"/> wants; false if they are all transparent.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static bool Find(in PixelMap image, Vector256<int> us, Vector256<int> vs, int* places, out Vector256<short> outer, out Vector256<short> inner)
    {
        uint* above = (uint*)image.Data, below = above + image.Width;
        Vector256<byte> outerAbove = Pairs(above, places), innerAbove = Pairs(above, places + 2), outerBelow = Pairs(below, places), innerBelow = Pairs(below, places + 2);
        if ((outerAbove | innerAbove | outerBelow | innerBelow) == Vector256<byte>.Zero)
        {
            outer = inner = default;
            return false;
        }

        var aside = (us >>> 9 & Vector256.Create(0x7F)).AsByte();
        var beneath = (vs >>> 1 & Vector256.Create(0x7FFF)).AsByte();
        var asideOuter = Avx2.Shuffle(aside, Each(0, 0, 0, 0, 0, 0, 0, 0, 4, 4, 4, 4, 4, 4, 4, 4)) ^ Vector256.Create((short)0x7F).AsByte();
        var asideInner = Avx2.Shuffle(aside, Each(8, 8, 8, 8, 8, 8, 8, 8, 12, 12, 12, 12, 12, 12, 12, 12)) ^ Vector256.Create((short)0x7F).AsByte();
        var beneathOuter = Avx2.Shuffle(beneath, Each(0, 1, 0, 1, 0, 1, 0, 1, 4, 5, 4, 5, 4, 5, 4, 5)).AsInt16();
        var beneathInner = Avx2.Shuffle(beneath, Each(8, 9, 8, 9, 8, 9, 8, 9, 12, 13, 12, 13, 12, 13, 12, 13)).AsInt16();
        var neighbours = Each(0, 4, 1, 5, 2, 6, 3, 7, 8, 12, 9, 13, 10, 14, 11, 15);
        outer = ImageMixer.Between(Avx2.Shuffle(outerAbove, neighbours), Avx2.Shuffle(outerBelow, neighbours), asideOuter.AsSByte(), beneathOuter);
        inner = ImageMixer.Between(Avx2.Shuffle(innerAbove, neighbours), Avx2.Shuffle(innerBelow, neighbours), asideInner.AsSByte(), beneathInner);
        return true;
    }

    /// <summary>The pixels at the first two places and at the fifth and sixth, each with its right neighbour.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<byte> Pairs(uint* from, int* places) => Vector256.Create(
        Sse2.LoadHigh(Sse2.LoadScalarVector128((double*)(from + places[0])), (double*)(from + places[1])),
        Sse2.LoadHigh(Sse2.LoadScalarVector128((double*)(from + places[4])), (double*)(from + places[5]))).AsByte();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<byte> Each(byte a, byte b, byte c, byte d, byte e, byte f, byte g, byte h, byte i, byte j, byte k, byte l, byte m, byte n, byte o, byte p) =>
        Vector256.Create(a, b, c, d, e, f, g, h, i, j, k, l, m, n, o, p, a, b, c, d, e, f, g, h, i, j, k, l, m, n, o, p);
}

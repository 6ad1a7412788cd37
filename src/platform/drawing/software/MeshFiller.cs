using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Draws coloured triangles into plain memory where there is no graphics card, many times faster than Skia does it there.</summary>
static unsafe class MeshFiller
{
    /// <summary>Draws a mesh within an area of the target; <see cref="ImageFiller.IsSupported"/> must hold.</summary>
    /// <inheritdoc cref="ImageFiller.Draw"/>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Draw(Mesh mesh, Matrix3x2 place, SKColor tint, bool adds, PixelMap onto, SKRectI area)
    {
        var mixer = new ImageMixer(tint, adds);
        var corners = new Corner[mesh.Points.Count];
        for (int i = 0; i < corners.Length; i++)
        {
            var (point, color) = mesh.Points[i];
            corners[i] = new(Vector2.Transform(point, place), ColourOf(color));
        }
        for (int i = 0; i < mesh.Corners.Count; i += 3)
            Fill(corners[mesh.Corners[i]], corners[mesh.Corners[i + 1]], corners[mesh.Corners[i + 2]], mixer, onto, area);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Fill(Corner a, Corner b, Corner c, in ImageMixer mixer, PixelMap onto, SKRectI area)
    {
        if (a.Colour + b.Colour + c.Colour == Vector128<float>.Zero) return;
        if (b.Place.Y < a.Place.Y) (a, b) = (b, a);
        if (c.Place.Y < a.Place.Y) (a, c) = (c, a);
        if (c.Place.Y < b.Place.Y) (b, c) = (c, b);
        Vector2 ab = b.Place - a.Place, ac = c.Place - a.Place;
        float size = ab.X * ac.Y - ab.Y * ac.X;
        if (MathF.Abs(size) < 1e-4f) return;
        // How the colour changes with each pixel to the right and down.
        Vector128<float> toB = b.Colour - a.Colour, toC = c.Colour - a.Colour;
        Vector128<float> right = (toB * ac.Y - toC * ab.Y) / size, down = (toC * ab.X - toB * ac.X) / size;

        int top = Math.Max(area.Top, First(a.Place.Y)), bottom = Math.Min(area.Bottom, First(c.Place.Y));
        for (int y = top; y < bottom; y++)
        {
            float middle = y + 0.5f;
            float longSide = Cross(a.Place, c.Place, middle), shortSide = middle < b.Place.Y ? Cross(a.Place, b.Place, middle) : Cross(b.Place, c.Place, middle);
            int first = Math.Max(area.Left, First(Math.Min(longSide, shortSide))), end = Math.Min(area.Right, First(Math.Max(longSide, shortSide)));
            if (first < end)
                FillRow((uint*)onto.Data + (nint)y * onto.Width + first, end - first,
                    a.Colour + right * (first + 0.5f - a.Place.X) + down * (middle - a.Place.Y), right, mixer);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void FillRow(uint* to, int count, Vector128<float> colour, Vector128<float> right, in ImageMixer mixer)
    {
        // In the order of the mixer: the first, second, fifth and sixth pixel, then the others.
        var outer = Vector256.Create(Pair(colour, right), Pair(colour + right * 4, right));
        var inner = Vector256.Create(Pair(colour + right * 2, right), Pair(colour + right * 6, right));
        var next = Vector256.Create(Pair(right * ImageFiller.Step, default), Pair(right * ImageFiller.Step, default));
        var (strength, opacities) = (mixer.Strength, mixer.Opacities);
        for (; count > 0; count -= ImageFiller.Step, to += ImageFiller.Step, outer += next, inner += next)
            ImageMixer.Lay(to, count, Vector256.Max(outer, Vector256<short>.Zero), Vector256.Max(inner, Vector256<short>.Zero), strength, strength, opacities);
    }

    /// <summary>The colours of two neighbours.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<short> Pair(Vector128<float> first, Vector128<float> right) =>
        Sse2.PackSignedSaturate(Vector128.ConvertToInt32Native(first), Vector128.ConvertToInt32Native(first + right));

    /// <summary>The first pixel whose middle lies behind a line.</summary>
    static int First(float line) => (int)MathF.Ceiling(Math.Clamp(line, -1e6f, 1e6f) - 0.5f);

    /// <summary>Where a side meets a height.</summary>
    static float Cross(Vector2 from, Vector2 to, float height) => from.X + (to.X - from.X) * (height - from.Y) / (to.Y - from.Y);

    static Vector128<float> ColourOf(SKColor color) => Vector128.Create(color.Blue / 255f, color.Green / 255f, color.Red / 255f, 1) * color.Alpha * ImageMixer.Full;

    /// <param name="Colour">Blue, green, red and opacity, as the mixer takes them.</param>
    readonly record struct Corner(Vector2 Place, Vector128<float> Colour);
}

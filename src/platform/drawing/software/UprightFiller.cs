using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Draws images whose rows run along those of the target. Each row then takes the same columns of the image and mixes them in the same
/// way, so that this is worked out only once.
/// </summary>
[SkipLocalsInit]
static unsafe class UprightFiller
{
    /// <summary>So many steps are worked out at once; what they take stays close to the processor.</summary>
    const int StepsOfStrip = 64;

    /// <summary>A picture may lean by so many pixels over the area, which nobody sees.</summary>
    const float Leaning = 1 / 64f;

    /// <summary>Two neighbours in the target may lie so far apart in the image that they are read at once.</summary>
    const float MostShrunk = 2;

    public static bool CanDraw(in ImageAxis across, in ImageAxis down, SKRectI area) =>
        MathF.Abs(across.Below) * area.Height < Leaning && MathF.Abs(down.Right) * area.Width < Leaning && MathF.Abs(across.Right) <= MostShrunk;

    public static void Draw(PixelMap image, in ImageAxis across, in ImageAxis down, in ImageMixer mixer, PixelMap onto, SKRectI area)
    {
        float u = across.StartOf(area.Top);
        int first = area.Left, end = area.Right;
        across.LimitToTouched(u, ref first, ref end);
        bool isExact = MathF.Abs(across.Right - 1) * (end - first) < Leaning && across.IsPixel(u + first) && across.IsPixel(u + end - 1);
        var columns = stackalloc Columns[StepsOfStrip];
        for (int x = first; x < end; x += StepsOfStrip * ImageFiller.Step)
        {
            int width = Math.Min(end - x, StepsOfStrip * ImageFiller.Step);
            for (int i = 0; i * ImageFiller.Step < width; i++) columns[i] = new(across, u, x + i * ImageFiller.Step, image.Width);
            for (int y = area.Top; y < area.Bottom; y++)
            {
                float v = down.StartOf(y), share = down.Shares(v, 0)[0];
                if (share == 0) continue;
                uint* to = (uint*)onto.Data + (nint)y * onto.Width + x;
                if (isExact && down.IsPixel(v))
                {
                    DrawExactRow((uint*)image.Data + (nint)v * image.Width + (int)(u + x), mixer, to, width);
                    continue;
                }
                int place = down.Inside(down.PlacesFrom(v, 0))[0];
                var strength = mixer.StrengthOf(Vector256.Create(share)).Outer;
                DrawRow((uint*)image.Data + (nint)(place >> 16) * image.Width, image.Width, columns, (short)(place >> 1 & 0x7FFF), strength, mixer.Opacities, to, width);
            }
        }
    }

    /// <summary>Draws a row whose pixels lie exactly on those of the target.</summary>
    // Compiled well at once: the first frames would take too long otherwise.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void DrawExactRow(uint* from, in ImageMixer mixer, uint* to, int count)
    {
        bool replaces = mixer.Replaces;
        for (; count >= ImageFiller.Step; count -= ImageFiller.Step, from += ImageFiller.Step, to += ImageFiller.Step)
        {
            var pixels = Vector256.Load(from);
            if (replaces && (pixels | Vector256.Create(0x00FFFFFFu)) == Vector256<uint>.AllBitsSet) pixels.Store(to);
            else if (pixels != Vector256<uint>.Zero) Lay(pixels.AsByte(), mixer, to, ImageFiller.Step);
        }
        if (count > 0) Lay(Avx2.MaskLoad((int*)from, ImageMixer.FirstOf(count)).AsByte(), mixer, to, count);

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        static void Lay(Vector256<byte> pixels, in ImageMixer mixer, uint* to, int count)
        {
            var (outer, inner) = ImageMixer.Widen(pixels);
            ImageMixer.Lay(to, count, outer, inner, mixer.Strength, mixer.Strength, mixer.Opacities);
        }
    }

    /// <summary>Draws a row for which neighbouring pixels are mixed.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void DrawRow(uint* above, int width, Columns* columns, short beneath, Vector256<short> strength, Vector256<byte> opacities, uint* to, int count)
    {
        uint* below = above + width;
        var beneaths = Vector256.Create(beneath);
        for (; count > 0; count -= ImageFiller.Step, to += ImageFiller.Step, columns++)
        {
            Vector256<byte> outerAbove = Load(above, columns->First, columns->Third), innerAbove = Load(above, columns->Second, columns->Fourth),
                outerBelow = Load(below, columns->First, columns->Third), innerBelow = Load(below, columns->Second, columns->Fourth);
            if ((outerAbove | innerAbove | outerBelow | innerBelow) == Vector256<byte>.Zero) continue;
            Vector256<byte> pickOuter = Vector256.Load(columns->Picks), pickInner = Vector256.Load(columns->Picks + 32);
            var outer = ImageMixer.Between(Avx2.Shuffle(outerAbove, pickOuter), Avx2.Shuffle(outerBelow, pickOuter), Vector256.Load(columns->Shares), beneaths);
            var inner = ImageMixer.Between(Avx2.Shuffle(innerAbove, pickInner), Avx2.Shuffle(innerBelow, pickInner), Vector256.Load(columns->Shares + 32), beneaths);
            ImageMixer.Lay(to, count, outer, inner, strength, strength, opacities);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<byte> Load(uint* row, int first, int second) => Vector256.Create(Vector128.Load((byte*)(row + first)), Vector128.Load((byte*)(row + second)));

    /// <summary>What eight pixels of each row take from the image: four pixels from each of four places on, one for two of them.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct Columns
    {
        /// <summary>For picking both neighbours of each pixel out of what was read, colour by colour: first for the outer pixels, then for the inner ones.</summary>
        public fixed byte Picks[64];

        /// <summary>The share of each neighbour, of 127; together less at the edges of the image.</summary>
        public fixed sbyte Shares[64];

        public int First, Second, Third, Fourth;

        public Columns(in ImageAxis across, float u, int x, int width)
        {
            var places = across.Inside(across.PlacesFrom(u, x));
            var filled = across.Shares(u, x);
            int* starts = stackalloc int[4];
            fixed (byte* picks = Picks)
            fixed (sbyte* shares = Shares)
                for (int i = 0; i < ImageFiller.Step; i++)
                {
                    int start = Math.Min(Math.Min(places[i & ~1], places[i | 1]) >> 16, width - 4), aside = places[i] >> 9 & 0x7F;
                    int position = (i & 4) / 2 + (i & 2) * 2 + (i & 1);
                    starts[i / 2] = start;
                    ((ulong*)picks)[position] = 0x0703060205010400 + (ulong)((places[i] >> 16) - start) * 0x0404040404040404;
                    ((ulong*)shares)[position] = ((ulong)MathF.Round((127 - aside) * filled[i]) | (ulong)MathF.Round(aside * filled[i]) << 8) * 0x0001000100010001;
                }
            (First, Second, Third, Fourth) = (starts[0], starts[1], starts[2], starts[3]);
        }
    }
}

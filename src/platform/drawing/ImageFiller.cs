using System.Numerics;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Draws images into plain memory where there is no graphics card: moved, turned, scaled and tinted, with soft edges, several times
/// faster than Skia does it there. Four pixels are worked out at a time.
/// </summary>
static unsafe class ImageFiller
{
    /// <summary>Pixels of a step.</summary>
    const int Step = 4;

    /// <summary>Bits of a place that lie below the whole pixels, and how many of them a mixture takes.</summary>
    const int Fraction = 16, Fine = 7;

    /// <summary>For copying a number to all four colours of its pixel, to both neighbours of the first pixel in each half and of the second, and for finding the opacity of each pixel.</summary>
    static readonly Vector256<byte> toColours = Each(0, 1, 0, 1, 0, 1, 0, 1, 8, 9, 8, 9, 8, 9, 8, 9), toFirst = Each(0, 1, 0, 1, 0, 1, 0, 1, 0, 1, 0, 1, 0, 1, 0, 1),
        toSecond = Each(8, 9, 8, 9, 8, 9, 8, 9, 8, 9, 8, 9, 8, 9, 8, 9), opacities = Each(6, 7, 6, 7, 6, 7, 6, 7, 14, 15, 14, 15, 14, 15, 14, 15);

    /// <summary>Whether this processor can do it.</summary>
    public static bool IsSupported => Avx2.IsSupported;

    /// <summary>Draws a part of an image, within an area of the target.</summary>
    /// <param name="place">From pixels of the image to those of the target.</param>
    /// <param name="adds">Adds light instead of covering what is there.</param>
    public static void Draw(PixelMap image, SKRect part, Matrix3x2 place, SKColor tint, bool adds, PixelMap onto, SKRectI area)
    {
        if (!Matrix3x2.Invert(place, out var back)) return;
        if (image.Width < 2 || image.Height < 2)
        {
            uint[] pixels = new uint[(image.Width + 1) * (image.Height + 1)];
            for (int y = 0, i = 0; y <= image.Height; y++)
                for (int x = 0; x <= image.Width; x++) pixels[i++] = ((uint*)image.Data)[Math.Min(y, image.Height - 1) * image.Width + Math.Min(x, image.Width - 1)];
            fixed (uint* data = pixels) Draw(new((nint)data, image.Width + 1, image.Height + 1), part, place, tint, adds, onto, area);
            return;
        }
        var row = new Row(image, part, back, tint, adds);
        for (int y = area.Top; y < area.Bottom; y++) row.Draw((uint*)onto.Data + (nint)y * onto.Width, y, area.Left, area.Right);
    }

    static Vector256<byte> Each(params byte[] half) => Vector256.Create(Vector128.Create(half), Vector128.Create(half));

    /// <summary>Across or down the image: the part that is shown, in its pixels, and how the place in it follows from that in the target.</summary>
    readonly struct Way(float from, float to, float right, float down, float start)
    {
        /// <summary>Half a pixel of the target: so far the edge is soft.</summary>
        readonly float soft = MathF.Sqrt(right * right + down * down) / 2;

        /// <summary>Between these places each pixel has a neighbour; that of the last pixel is the one before it.</summary>
        readonly Vector128<int> least = Vector128.Create(Math.Min((int)MathF.Floor(from) << Fraction, LastOf(to))), most = Vector128.Create(LastOf(to));

        static int LastOf(float to) => Math.Max(((int)MathF.Ceiling(to) - 1 << Fraction) - 1, 0);

        public float StartOf(int y) => (y + 0.5f) * down + right / 2 + start;

        /// <summary>Shrinks a range of a row to the pixels that the image touches, or to those that it fills.</summary>
        public void Limit(float start, bool filled, ref int first, ref int end)
        {
            float low = filled ? from + soft : from - soft, high = filled ? to - soft : to + soft;
            if (MathF.Abs(right) < 1e-6f)
            {
                if (start <= low && !(filled && start == low) || start >= high && !(filled && start == high)) end = first;
                return;
            }
            float a = (low - start) / right, b = (high - start) / right;
            if (a > b) (a, b) = (b, a);
            first = Math.Max(first, (int)MathF.Ceiling(Math.Max(a, -1e6f)));
            end = Math.Min(end, (int)MathF.Floor(Math.Min(b, 1e6f)) + 1);
        }

        public Vector128<int> PlacesFrom(float start, int x) => Vector128.ConvertToInt32((Vector128.Create(start - 0.5f) + (Vector128.Create((float)x) + Vector128.Create(0f, 1, 2, 3)) * right) * (1 << Fraction));

        public Vector128<int> Next => Vector128.Create((int)(Step * right * (1 << Fraction)));

        public Vector128<int> Inside(Vector128<int> places) => Vector128.Min(Vector128.Max(places, least), most);

        /// <summary>How much of each of four pixels the image fills, from 0 to 1.</summary>
        public Vector128<float> Shares(float start, int x)
        {
            var places = Vector128.Create(start) + (Vector128.Create((float)x) + Vector128.Create(0f, 1, 2, 3)) * right;
            var inside = Vector128.Min(places - Vector128.Create(from), Vector128.Create(to) - places) / (2 * soft) + Vector128.Create(0.5f);
            return Vector128.Min(Vector128.Max(inside, Vector128<float>.Zero), Vector128<float>.One);
        }
    }

    readonly struct Row(PixelMap image, SKRect part, Matrix3x2 back, SKColor tint, bool adds)
    {
        readonly Way across = new(part.Left, part.Right, back.M11, back.M21, back.M31), down = new(part.Top, part.Bottom, back.M12, back.M22, back.M32);
        readonly Vector256<ushort> strength = StrengthOf(tint), hiding = Vector256.Create((ushort)(adds ? 0 : 0xFFFF));

        public void Draw(uint* row, int y, int first, int end)
        {
            float u = across.StartOf(y), v = down.StartOf(y);
            across.Limit(u, false, ref first, ref end);
            down.Limit(v, false, ref first, ref end);
            if (first >= end) return;
            int full = first, fullEnd = end;
            across.Limit(u, true, ref full, ref fullEnd);
            down.Limit(v, true, ref full, ref fullEnd);
            uint* rest = stackalloc uint[Step];
            Vector128<int> us = across.PlacesFrom(u, first), vs = down.PlacesFrom(v, first), nextU = across.Next, nextV = down.Next;
            for (int x = first; x < end; x += Step, us += nextU, vs += nextV)
            {
                var light = x >= full && x + Step <= fullEnd ? strength : Part(across.Shares(u, x) * down.Shares(v, x));
                if (x + Step <= end) Mix(row + x, us, vs, light);
                else
                {
                    for (int i = x; i < end; i++) rest[i - x] = row[i];
                    Mix(rest, us, vs, light);
                    for (int i = x; i < end; i++) row[i] = rest[i - x];
                }
            }
        }

        Vector256<ushort> Part(Vector128<float> shares) =>
            strength * Avx2.Shuffle(Avx2.ConvertToVector256Int64(Vector128.ConvertToInt32(shares * 255)).AsByte(), toColours).AsUInt16() >> 8;

        void Mix(uint* to, Vector128<int> us, Vector128<int> vs, Vector256<ushort> light)
        {
            us = across.Inside(us);
            vs = down.Inside(vs);
            var places = (vs >> Fraction) * image.Width + (us >> Fraction);
            // Each pixel together with its right neighbour.
            uint* from = (uint*)image.Data;
            int width = image.Width;
            ulong pair = places.AsUInt64().GetElement(0), other = places.AsUInt64().GetElement(1);
            uint* p0 = from + (uint)pair, p1 = from + (pair >> 32), p2 = from + (uint)other, p3 = from + (other >> 32);
            var u02 = Vector128.Create(*(ulong*)p0, *(ulong*)p2);
            var u13 = Vector128.Create(*(ulong*)p1, *(ulong*)p3);
            var l02 = Vector128.Create(*(ulong*)(p0 + width), *(ulong*)(p2 + width));
            var l13 = Vector128.Create(*(ulong*)(p1 + width), *(ulong*)(p3 + width));
            if ((u02 | u13 | l02 | l13) == Vector128<ulong>.Zero) return;

            var ups = Avx2.ConvertToVector256Int64(vs >> Fraction - Fine & Vector128.Create((1 << Fine) - 1)).AsByte();
            var first = Between(Avx2.ConvertToVector256Int16(u02.AsByte()).AsByte(), Avx2.ConvertToVector256Int16(l02.AsByte()).AsByte(), Avx2.Shuffle(ups, toFirst));
            var second = Between(Avx2.ConvertToVector256Int16(u13.AsByte()).AsByte(), Avx2.ConvertToVector256Int16(l13.AsByte()).AsByte(), Avx2.Shuffle(ups, toSecond));
            var asides = Avx2.ConvertToVector256Int64(us >> Fraction - Fine & Vector128.Create((1 << Fine) - 1)).AsByte();
            var found = Between(Avx2.UnpackLow(first.AsInt64(), second.AsInt64()).AsByte(), Avx2.UnpackHigh(first.AsInt64(), second.AsInt64()).AsByte(), Avx2.Shuffle(asides, toColours)).AsUInt16();

            found = found * light >> 8;
            var opacity = Avx2.Shuffle(found.AsByte(), opacities).AsUInt16() & hiding;
            var left = Vector256.Create((ushort)256) - opacity - (opacity >> 7);
            var below = Avx2.ConvertToVector256Int16(Vector128.Load((byte*)to)).AsUInt16();
            var mixed = (found + (below * left + Vector256.Create((ushort)128) >> 8)).AsInt16();
            Avx2.Permute4x64(Avx2.PackUnsignedSaturate(mixed, mixed).AsInt64(), 0b1000).GetLower().AsByte().Store((byte*)to);
        }

        static Vector256<short> Between(Vector256<byte> from, Vector256<byte> to, Vector256<byte> share)
        {
            var start = from.AsInt16();
            return start + ((to.AsInt16() - start) * share.AsInt16() >> Fine);
        }

        static Vector256<ushort> StrengthOf(SKColor tint)
        {
            float alpha = tint.Alpha / 255f;
            return Vector256.Create(Vector64.Create(Of(tint.Blue), Of(tint.Green), Of(tint.Red), Of(255)).AsUInt64().ToScalar()).AsUInt16();

            ushort Of(byte colour) => (ushort)MathF.Round(colour / 255f * alpha * 256);
        }
    }
}


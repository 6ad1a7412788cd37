using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Mixes pixels of an image with each other and with those on which they are drawn, eight at a time. Between, each colour is a number up to
/// 127 * 255, and the pixels lie in two groups: the outer ones (the first, second, fifth and sixth) and the inner ones, as the
/// processor joins them again without a further step.
/// </summary>
readonly struct ImageMixer(SKColor tint, bool adds)
{
    /// <summary>Into so many steps each of the 255 shades of a colour is divided.</summary>
    public const int Full = 127;

    /// <summary>What the tint leaves of each colour, of 32768.</summary>
    public readonly Vector256<short> Strength = Vector256.Create(Vector64.Create(Part(tint.Blue, tint), Part(tint.Green, tint), Part(tint.Red, tint), Part(255, tint)).AsInt64().ToScalar()).AsInt16();

    /// <summary>For copying the opacity of each pixel to all its colours. Light that is added hides nothing.</summary>
    public readonly Vector256<byte> Opacities = adds ? Vector256.Create((byte)0x80)
        : Vector256.Create((byte)6, 7, 6, 7, 6, 7, 6, 7, 14, 15, 14, 15, 14, 15, 14, 15, 6, 7, 6, 7, 6, 7, 6, 7, 14, 15, 14, 15, 14, 15, 14, 15);

    /// <summary>Whether opaque pixels replace what was there, just as they are.</summary>
    public readonly bool Replaces = !adds && tint == SKColors.White;

    /// <summary>The strengths of the outer and inner pixels if only a share of each is filled.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public (Vector256<short> Outer, Vector256<short> Inner) StrengthOf(Vector256<float> shares)
    {
        var parts = Vector256.ConvertToInt32Native(shares * short.MaxValue).AsByte();
        return (Avx2.MultiplyHighRoundScale(Strength, Avx2.Shuffle(parts, Vector256.Create((byte)0, 1, 0, 1, 0, 1, 0, 1, 4, 5, 4, 5, 4, 5, 4, 5, 0, 1, 0, 1, 0, 1, 0, 1, 4, 5, 4, 5, 4, 5, 4, 5)).AsInt16()),
            Avx2.MultiplyHighRoundScale(Strength, Avx2.Shuffle(parts, Vector256.Create((byte)8, 9, 8, 9, 8, 9, 8, 9, 12, 13, 12, 13, 12, 13, 12, 13, 8, 9, 8, 9, 8, 9, 8, 9, 12, 13, 12, 13, 12, 13, 12, 13)).AsInt16()));
    }

    /// <summary>Mixes four pixels, each with its right neighbour, and those with the ones below.</summary>
    /// <param name="aside">The shares of each colour and its neighbour's, together 127.</param>
    /// <param name="beneath">The share of the pixels below, of 32768.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector256<short> Between(Vector256<byte> above, Vector256<byte> below, Vector256<sbyte> aside, Vector256<short> beneath)
    {
        var start = Avx2.MultiplyAddAdjacent(above, aside);
        return start + Avx2.MultiplyHighRoundScale(Avx2.MultiplyAddAdjacent(below, aside) - start, beneath);
    }

    /// <summary>Makes eight pixels ready that are mixed with no others of their image.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static (Vector256<short> Outer, Vector256<short> Inner) Widen(Vector256<byte> pixels) =>
        (Avx2.UnpackLow(pixels, Vector256<byte>.Zero).AsInt16() * 127, Avx2.UnpackHigh(pixels, Vector256<byte>.Zero).AsInt16() * 127);

    /// <summary>Lays eight pixels, or only the first of them, over those that are there.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static unsafe void Lay(uint* to, int count, Vector256<short> outer, Vector256<short> inner,
        Vector256<short> strengthOuter, Vector256<short> strengthInner, Vector256<byte> opacities)
    {
        outer = Avx2.MultiplyHighRoundScale(outer, strengthOuter);
        inner = Avx2.MultiplyHighRoundScale(inner, strengthInner);
        if (count >= ImageFiller.Step) Over(Vector256.Load((byte*)to), outer, inner, opacities).Store((byte*)to);
        else
        {
            var drawn = FirstOf(count);
            Avx2.MaskStore((int*)to, drawn, Over(Avx2.MaskLoad((int*)to, drawn).AsByte(), outer, inner, opacities).AsInt32());
        }
    }

    /// <summary>For reading and writing only the first of eight pixels.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector256<int> FirstOf(int count) => Vector256.GreaterThan(Vector256.Create(count), Vector256<int>.Indices);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<byte> Over(Vector256<byte> ground, Vector256<short> outer, Vector256<short> inner, Vector256<byte> opacities) =>
        Avx2.PackUnsignedSaturate(Over(Avx2.UnpackLow(Vector256<byte>.Zero, ground), outer, opacities), Over(Avx2.UnpackHigh(Vector256<byte>.Zero, ground), inner, opacities));

    /// <param name="ground">What is there already, in the upper half of each number.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<short> Over(Vector256<byte> ground, Vector256<short> colours, Vector256<byte> opacities)
    {
        var opacity = Avx2.Shuffle(colours.AsByte(), opacities).AsInt16();
        var left = Vector256.Create((short)(127 * 256)) - opacity - (opacity >>> 8);
        var sum = Avx2.AddSaturate(colours, Avx2.MultiplyHigh(ground.AsUInt16(), left.AsUInt16()).AsInt16());
        // Divides by 127.
        return Avx2.MultiplyHighRoundScale(sum, Vector256.Create((short)258));
    }

    static short Part(byte colour, SKColor tint) => (short)MathF.Round(colour / 255f * tint.Alpha / 255f * short.MaxValue);
}

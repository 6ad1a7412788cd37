using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Zuvanta.Platform;

/// <summary>
/// One of an image's two directions, across or down: which of its pixels are shown, and how a place in them follows from one in the target.
/// Places are numbers with 16 bits below the whole pixels, half a pixel before what they show, so that they lie between two pixels that are mixed.
/// </summary>
readonly struct ImageAxis
{
    const int One = 1 << 16;

    /// <summary>What a part may reach into a further pixel without showing it: that comes from rounding.</summary>
    const float Rounding = 1 / 64f;

    /// <summary>So little of a pixel isn't worth drawing.</summary>
    const float Invisible = 1 / 512f;

    /// <summary>How far a step to the right in the target leads in the image, and how far one down.</summary>
    public readonly float Right, Below;

    readonly float from, to, start;

    /// <summary>The first and the last place that have a next pixel in the part.</summary>
    readonly int least, most;

    /// <summary>A pixel of the target is a square that lies askew in the image: the longer and the shorter way along which its sides reach into this direction.</summary>
    readonly float longer, shorter;

    /// <summary>What an edge covers more of a pixel for each further bit of its way: first over the square's corner, then along its sides.</summary>
    readonly float corner, side;

    /// <param name="from">Where the part that is shown begins, in pixels of the image.</param>
    /// <param name="size">Pixels of the whole image.</param>
    /// <param name="start">What lies at the target's own beginning.</param>
    public ImageAxis(float from, float to, int size, float right, float below, float start)
    {
        // Parts of a shrunken image can end a little beyond it.
        (this.from, this.to, this.start, Right, Below) = (Math.Max(from, 0), Math.Min(to, size), start, right, below);
        most = Math.Max(Math.Min((int)MathF.Ceiling(to - Rounding), size) * One - One - 1, 0);
        least = Math.Min(Math.Max((int)MathF.Floor(from + Rounding), 0) * One, most);
        longer = Math.Max(MathF.Abs(right), MathF.Abs(below));
        shorter = Math.Max(Math.Min(MathF.Abs(right), MathF.Abs(below)), 1e-6f);
        corner = 1 / (2 * shorter * longer);
        side = 1 / longer;
    }

    public int StepRight => (int)MathF.Round(Right * ImageFiller.Step * One);

    /// <summary>How far from an edge pixels of the target can lie that it cuts.</summary>
    float Soft => (longer + shorter) / 2;

    /// <summary>Where a row of the target begins, in pixels of the image.</summary>
    public float StartOf(int y) => (y + 0.5f) * Below + Right / 2 + start;

    /// <summary>Shrinks a range of a row to the pixels that the image touches.</summary>
    public void LimitToTouched(float row, ref int first, ref int end)
    {
        float margin = Soft - longer * Invisible;
        Limit(row, from - margin, to + margin, ref first, ref end);
    }

    /// <summary>Shrinks a range of a row to the pixels that the image fills and that need none beyond its edge.</summary>
    public void LimitToInner(float row, ref int first, ref int end)
    {
        float margin = Math.Max(Soft, 0.5f) + 2 * Rounding;
        Limit(row, from + margin, to - margin, ref first, ref end);
    }

    /// <summary>Whether a pixel of the target with its middle at a place shows just one pixel of the image, if both are of the same size.</summary>
    public bool IsPixel(float place) => MathF.Abs(place - MathF.Floor(place) - 0.5f) < Rounding / 2 && place > from + 0.5f - Rounding && place < to - 0.5f + Rounding;

    /// <summary>The places of the pixels from one of a row on.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector256<int> PlacesFrom(float row, int x) => Vector256.ConvertToInt32Native((InImage(row, x) - Vector256.Create(0.5f)) * One);

    /// <summary>Keeps places within the part, where each has a next pixel. The last pixel itself is reached from the one before it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector256<int> Inside(Vector256<int> places) => Vector256.Min(Vector256.Max(places, Vector256.Create(least)), Vector256.Create(most));

    /// <summary>How much of each pixel from one of a row on lies between the edges, from 0 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector256<float> Shares(float row, int x)
    {
        var places = InImage(row, x);
        return Vector256.Max(ShareBehind(places - Vector256.Create(from)) + ShareBehind(Vector256.Create(to) - places) - Vector256<float>.One, Vector256<float>.Zero);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Vector256<float> InImage(float row, int x) => Vector256.Create(row) + (Vector256.Create((float)x) + Vector256.ConvertToSingle(Vector256<int>.Indices)) * Right;

    /// <summary>How much of pixels lies behind an edge at some distance from their middle.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Vector256<float> ShareBehind(Vector256<float> distance)
    {
        var reach = Vector256.Max(Vector256.Create(Soft) - Vector256.Abs(distance), Vector256<float>.Zero);
        var within = Vector256.Min(reach, Vector256.Create(shorter));
        var share = within * within * corner + (reach - within) * side;
        return Vector256.ConditionalSelect(Vector256.LessThan(distance, Vector256<float>.Zero), share, Vector256<float>.One - share);
    }

    void Limit(float row, float low, float high, ref int first, ref int end)
    {
        bool isStill = MathF.Abs(Right) < 1e-6f;
        if (low >= high || isStill && (row <= low || row >= high)) end = first;
        if (isStill || end == first) return;
        float a = (low - row) / Right, b = (high - row) / Right;
        first = Math.Max(first, (int)MathF.Ceiling(Math.Clamp(Math.Min(a, b), -1e6f, 1e6f)));
        end = Math.Min(end, (int)MathF.Floor(Math.Clamp(Math.Max(a, b), -1e6f, 1e6f)) + 1);
    }
}

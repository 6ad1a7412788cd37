using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Zuvanta.Platform;

/// <summary>Reads a clip at any speed: each sample heard is a weighted sum (a windowed sinc) of those around its place in the clip.</summary>
sealed class Resampler(int longestBlock)
{
    const int Taps = 32;
    const int Phases = 256;

    /// <summary>Share of the clip's band that is kept; the rest is the slope of the filter.</summary>
    const double Band = 0.95;

    /// <summary>Shape of the Kaiser window: side lobes 80 dB down.</summary>
    const double Window = 8;

    static readonly float[] weights = MakeWeights();

    readonly float[] left = new float[longestBlock];
    readonly float[] right = new float[longestBlock];
    float[] source = new float[4 * longestBlock + Taps];

    public Span<float> Left => left;
    public Span<float> Right => right;

    /// <summary>Fills <see cref="Left"/> and <see cref="Right"/> from a place in a clip on.</summary>
    /// <param name="stream">What plays a long clip.</param>
    public void Read(SoundClip clip, SoundStream? stream, double place, double step, bool loops, int frames)
    {
        int first = (int)place - (Taps / 2 - 1);
        int count = (int)(place + (frames - 1) * step) - (int)place + Taps;
        if (source.Length < count) source = new float[count];

        ReadChannel(0, left);
        if (clip.Channels == 2) ReadChannel(1, right);
        else left.AsSpan(0, frames).CopyTo(right);

        void ReadChannel(int channel, float[] output)
        {
            Copy(clip, stream, channel, first, loops, source.AsSpan(0, count));
            double offset = place - (int)place;
            for (int i = 0; i < frames; i++, offset += step)
                output[i] = Sum(source.AsSpan((int)offset, Taps), offset - (int)offset);
        }
    }

    /// <summary>Copies samples of one channel; a loop goes on across its seam, outside of other clips there is silence.</summary>
    static void Copy(SoundClip clip, SoundStream? stream, int channel, int from, bool loops, Span<float> target)
    {
        var samples = clip.Samples;
        while (target.Length > 0)
        {
            if (loops) from = (from % clip.Frames + clip.Frames) % clip.Frames;
            bool inside = from >= 0 && from < clip.Frames;
            int end = inside ? clip.Frames : from < 0 ? 0 : int.MaxValue;
            int count = Math.Min(end - from, target.Length);
            if (inside && stream != null) stream.Copy(channel, from, target[..count]);
            else if (inside)
                for (int i = 0; i < count; i++) target[i] = samples[(from + i) * clip.Channels + channel] * (1f / short.MaxValue);
            else target[..count].Clear();
            target = target[count..];
            from += count;
        }
    }

    static float Sum(ReadOnlySpan<float> samples, double between)
    {
        double place = between * Phases;
        int phase = (int)place;
        var share = Vector256.Create((float)(place - phase));
        ref float sample = ref MemoryMarshal.GetReference(samples);
        ref float weight = ref weights[phase * Taps];
        var sum = Vector256<float>.Zero;
        for (int i = 0; i < Taps; i += Vector256<float>.Count)
        {
            var low = Vector256.LoadUnsafe(ref Unsafe.Add(ref weight, i));
            var high = Vector256.LoadUnsafe(ref Unsafe.Add(ref weight, i + Taps));
            sum += Vector256.LoadUnsafe(ref Unsafe.Add(ref sample, i)) * (low + (high - low) * share);
        }
        return Vector256.Sum(sum);
    }

    static float[] MakeWeights()
    {
        var table = new float[(Phases + 1) * Taps];
        for (int phase = 0; phase <= Phases; phase++)
        {
            var row = table.AsSpan(phase * Taps, Taps);
            double total = 0;
            for (int tap = 0; tap < Taps; tap++)
            {
                double distance = tap - (Taps / 2 - 1) - (double)phase / Phases;
                double angle = Math.PI * Band * distance;
                double edge = Math.Min(1, Math.Abs(distance) / (Taps / 2));
                double value = (angle == 0 ? 1 : Math.Sin(angle) / angle) * Bessel(Window * Math.Sqrt(1 - edge * edge));
                row[tap] = (float)value;
                total += value;
            }
            for (int tap = 0; tap < Taps; tap++) row[tap] /= (float)total;
        }
        return table;
    }

    /// <summary>Modified Bessel function of the first kind and order 0, which the Kaiser window is made of.</summary>
    static double Bessel(double x)
    {
        double sum = 1, term = 1;
        for (int n = 1; term > 1e-12 * sum; n++)
        {
            term *= x * x / (4.0 * n * n);
            sum += term;
        }
        return sum;
    }
}

namespace Zuvanta.Platform;

/// <summary>Takes out of a sound what would cover words: the middle tones, while its ground and its brilliance stay, so that nobody hears it leave.</summary>
sealed class SpeechGap
{
    /// <summary>Middle of the gap in Hz, and how narrow it is: half is left at 900 and 2600 Hz.</summary>
    const double Middle = 1550, Narrowness = 0.5;

    static readonly float share, turn, memory;

    readonly Side left = new(), right = new();

    static SpeechGap()
    {
        double angle = 2 * Math.PI * Middle / Mixer.SampleRate, width = Math.Sin(angle) / (2 * Narrowness), whole = 1 + width;
        (share, turn, memory) = ((float)(width / whole), (float)(-2 * Math.Cos(angle) / whole), (float)((1 - width) / whole));
    }

    public void Clear()
    {
        left.Clear();
        right.Clear();
    }

    /// <param name="from">Part of the middle tones that is taken out at the block's start.</param>
    /// <param name="to">That at its end.</param>
    public void Process(Span<float> leftSamples, Span<float> rightSamples, float from, float to)
    {
        left.Process(leftSamples, from, to);
        right.Process(rightSamples, from, to);
    }

    sealed class Side
    {
        float first, second;

        public void Clear() => first = second = 0;

        public void Process(Span<float> samples, float from, float to)
        {
            float depth = from, change = (to - from) / samples.Length;
            foreach (ref float sample in samples)
            {
                float middle = share * sample + first;
                first = second - turn * middle;
                second = -share * sample - memory * middle;
                sample -= (depth += change) * middle;
            }
        }
    }
}

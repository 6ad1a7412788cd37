namespace Zuvanta.Scenes.Listening;

/// <summary>
/// How much of spoken words stands out from everything else that sounds: 0 nothing, 1 all that matters for understanding them.
/// As in ANSI S3.5, each octave counts by its part in speech, from 15 dB below the rest to 15 dB above it.
/// </summary>
sealed class Clarity
{
    /// <summary>What is softer than this, in each octave, isn't heard anyway.</summary>
    const double Threshold = 1e-8;

    /// <summary>A word that is softer is only fading away, and has been understood by then.</summary>
    const double Spoken = 3e-4;

    static readonly (double Frequency, double Weight)[] octaves = [(250, 0.0617), (500, 0.1671), (1000, 0.2373), (2000, 0.2648), (4000, 0.2142), (8000, 0.0549)];

    readonly Filter[] words = Filters(), rest = Filters();
    readonly double[] wordPower = new double[octaves.Length], restPower = new double[octaves.Length];
    int frames;

    /// <summary>Hears the next step, or none while it isn't complete, or if nobody speaks in it.</summary>
    public double? Add(ReadOnlySpan<float> spoken, ReadOnlySpan<float> others)
    {
        for (int i = 0; i < spoken.Length; i += 2)
            for (int octave = 0; octave < octaves.Length; octave++)
            {
                double word = words[octave].Pass((spoken[i] + spoken[i + 1]) / 2), other = rest[octave].Pass((others[i] + others[i + 1]) / 2);
                wordPower[octave] += word * word;
                restPower[octave] += other * other;
            }
        if ((frames += spoken.Length / 2) < Loudness.Step) return null;

        double clear = 0;
        for (int octave = 0; octave < octaves.Length; octave++)
        {
            double above = 10 * Math.Log10((wordPower[octave] / frames + 1e-12) / (restPower[octave] / frames + Threshold));
            clear += octaves[octave].Weight * Math.Clamp((above + 15) / 30, 0, 1);
        }
        bool isSpoken = wordPower.Sum() / frames > Spoken;
        Array.Clear(wordPower);
        Array.Clear(restPower);
        frames = 0;
        return isSpoken ? clear : null;
    }

    static Filter[] Filters() => [.. octaves.Select(static octave => Filter.Octave(octave.Frequency, Mixer.SampleRate))];
}

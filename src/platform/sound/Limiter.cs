namespace Zuvanta.Platform;

/// <summary>Turns the loudness down for the moment in which many sounds together would be too loud for the device.</summary>
/// <remarks>It holds each block back until it knows the next, so the loudness is already down when the peak comes.</remarks>
sealed class Limiter(int blockLength)
{
    /// <summary>1.6 dB below the loudest sample, as a loudspeaker draws a curve through the samples that goes higher.</summary>
    const float Ceiling = 0.83f;

    /// <summary>Part of the way back to full loudness in each block.</summary>
    const float Recovery = 0.01f;

    readonly float[] held = new float[blockLength];
    float heldAllows = 1;
    float gain = 1;

    /// <summary>Takes a block of stereo samples and gives back the one before it.</summary>
    public void Process(Span<float> block)
    {
        float peak = 0;
        foreach (float sample in block) peak = Math.Max(peak, Math.Abs(sample));
        float allowed = peak > Ceiling ? Ceiling / peak : 1;
        float nextGain = Math.Min(Math.Min(heldAllows, allowed), gain + Recovery * (1 - gain));

        float change = (nextGain - gain) / (block.Length / 2);
        for (int i = 0; i < block.Length; i += 2)
        {
            gain += change;
            (block[i], held[i]) = (held[i] * gain, block[i]);
            (block[i + 1], held[i + 1]) = (held[i + 1] * gain, block[i + 1]);
        }
        gain = nextGain;
        heldAllows = allowed;
    }
}

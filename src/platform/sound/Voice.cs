namespace Zuvanta.Platform;

/// <summary>One sounding of a clip.</summary>
/// <remarks>
/// It has two places in its clip. The clock's place follows the stage and decides when the sound is over, so the game
/// goes the same way with and without a loudspeaker. The heard place follows whoever takes the samples.
/// </remarks>
sealed class Voice
{
    /// <summary>By how much the loudness may change in one block: 10 ms from silence to full, so that nothing clicks.</summary>
    const float FadeStep = 0.25f;

    /// <summary>Seconds for which a sound that is over waits to be heard to its end.</summary>
    const float LongestTail = 0.5f;

    readonly SpeechGap gapForWords = new();

    /// <summary>What plays a long clip.</summary>
    SoundStream? stream;

    double clockPlace;
    double heardPlace;
    float gain;
    float gap;
    float scale;
    float tail;
    bool isStopped;
    bool isHeardOut;

    public SoundSource? Source { get; private set; }
    public SoundClip? Clip { get; private set; }

    /// <summary>Plays the source's main clip, not one of the short ones over it.</summary>
    public bool IsMain { get; private set; }

    public bool IsPaused { get; set; }

    /// <summary>False while it is still on its way to the place in the clip at which it starts.</summary>
    public bool IsReady => stream is not { IsReady: false };

    /// <summary>Over for the game; a last bit may still be heard.</summary>
    public bool IsOver { get; private set; }

    bool Loops => IsMain && Source!.Loop && Clip!.Frames > 0;

    public void Start(SoundSource source, SoundClip clip, float scale, bool isMain, float from)
    {
        (Source, Clip, this.scale, IsMain) = (source, clip, scale, isMain);
        clockPlace = heardPlace = from * clip.SampleRate;
        stream = clip.BeginPlaying((int)heardPlace);
        tail = gap = 0;
        gapForWords.Clear();
        IsPaused = IsOver = isStopped = isHeardOut = false;
        // Full at once, or the blow of a drum would be lost; but in the middle of a clip that would click.
        gain = from > 0 ? 0 : source.Gain * scale;
    }

    public void Stop() => IsOver = isStopped = true;

    /// <summary>Lets go of the sound, so that its memory can be freed.</summary>
    public void Clear()
    {
        Clip!.EndPlaying(stream);
        (Source, Clip, stream) = (null, null, null);
    }

    /// <summary>Moves the stage's clock on. False once this voice can be used for another sound.</summary>
    public bool Advance(float seconds)
    {
        if (IsOver)
        {
            tail += seconds;
            return !isHeardOut && tail < LongestTail;
        }
        if (IsPaused) return true;
        clockPlace += seconds * Clip!.SampleRate * Source!.Pitch;
        if (clockPlace < Clip.Frames) return true;
        if (Loops) clockPlace %= Clip.Frames;
        else IsOver = true;
        return true;
    }

    /// <summary>Adds what is heard of this voice to a block of stereo samples.</summary>
    public void AddTo(Span<float> block, Resampler resampler)
    {
        if (isHeardOut || !IsReady) return;
        float target = isStopped || IsPaused ? 0 : Source!.Gain * scale;
        float nextGain = gain + Math.Clamp(target - gain, -FadeStep, FadeStep);
        if (gain == 0 && nextGain == 0 && (isStopped || IsPaused))
        {
            isHeardOut = isStopped;
            return;
        }

        double step = (double)Clip!.SampleRate * Source!.Pitch / Mixer.SampleRate;
        int frames = block.Length / 2;
        resampler.Read(Clip, stream, heardPlace, step, Loops, frames);
        MakeRoomForWords(resampler);
        float change = (nextGain - gain) / frames;
        for (int i = 0; i < frames; i++)
        {
            gain += change;
            block[2 * i] += resampler.Left[i] * gain;
            block[2 * i + 1] += resampler.Right[i] * gain;
        }
        gain = nextGain;

        heardPlace += frames * step;
        if (Loops) heardPlace %= Clip.Frames;
        else isHeardOut = heardPlace >= Clip.Frames;
    }

    void MakeRoomForWords(Resampler resampler)
    {
        float nextGap = Source!.Group?.Gap ?? 0;
        if (gap > 0 || nextGap > 0) gapForWords.Process(resampler.Left, resampler.Right, gap, nextGap);
        gap = nextGap;
    }
}

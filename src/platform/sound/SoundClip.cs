namespace Zuvanta.Platform;

/// <summary>A sound that can be played: an effect, a voice, a jingle or a whole piece of music.</summary>
/// <remarks>Short ones lie decoded in memory. Long ones stay as small as their file and are decoded while they are heard: a piece of music would take 20 MB.</remarks>
public sealed class SoundClip
{
    /// <summary>Seconds up to which a clip is short.</summary>
    const float LongestDecoded = 4;

    readonly short[] samples = [];

    /// <summary>The file of a long clip.</summary>
    readonly byte[]? ogg;

    /// <summary>A stream that nobody plays now; to make one takes milliseconds.</summary>
    SoundStream? resting;

    public int Channels { get; }

    /// <summary>Frames in a second; a frame has a sample for each channel.</summary>
    public int SampleRate { get; }

    public int Frames { get; }

    /// <summary>Length in seconds at normal speed.</summary>
    public float Length => (float)Frames / SampleRate;

    /// <summary>All of a short clip.</summary>
    internal ReadOnlySpan<short> Samples => samples;

    /// <summary>Makes a clip of samples, interleaved if it is in stereo.</summary>
    public SoundClip(short[] samples, int channels, int sampleRate) => (this.samples, Channels, SampleRate, Frames) = (samples, channels, sampleRate, samples.Length / channels);

    SoundClip(byte[] ogg, SoundFile file)
    {
        (Channels, SampleRate, Frames) = (file.Channels, file.SampleRate, file.Frames);
        if (Length > LongestDecoded) (this.ogg, resting) = (ogg, new SoundStream(file));
        else samples = ReadAll(file);
    }

    /// <summary>Reads an Ogg Vorbis file; any thread may call this.</summary>
    /// <exception cref="InvalidDataException">The data isn't a mono or stereo sound of this kind.</exception>
    public static SoundClip Decode(byte[] ogg) => new(ogg, new SoundFile(ogg));

    /// <summary>Gives what plays a long clip from a frame on, to be given back at the end; a short one needs nothing.</summary>
    internal SoundStream? BeginPlaying(int frame)
    {
        if (ogg == null) return null;
        var stream = Interlocked.Exchange(ref resting, null) ?? new SoundStream(new SoundFile(ogg));
        stream.Start(frame);
        return stream;
    }

    internal void EndPlaying(SoundStream? stream) => resting = stream is { IsReady: true } ? stream : null;

    static short[] ReadAll(SoundFile file)
    {
        var samples = new short[file.Frames * file.Channels];
        var part = new float[4096];
        for (int done = 0; done < samples.Length; done += part.Length)
        {
            var read = part.AsSpan(0, Math.Min(part.Length, samples.Length - done));
            file.Read(read);
            for (int i = 0; i < read.Length; i++) samples[done + i] = (short)MathF.Round(read[i] * short.MaxValue);
        }
        return samples;
    }
}

using NVorbis;

namespace Zuvanta.Platform;

/// <summary>A sound that can be played: an effect, a voice, a jingle or a whole piece of music.</summary>
/// <remarks>
/// Clips lie decoded in memory, because then nothing can stutter and loops have no seam. A long one can be played as
/// soon as its beginning is decoded; the rest follows in the background some hundred times faster than it is heard.
/// </remarks>
public sealed class SoundClip
{
    /// <summary>What is decoded before a clip is handed out.</summary>
    const float DecodedAtOnce = 3;

    readonly short[] samples;
    volatile int ready;

    public int Channels { get; }

    /// <summary>Frames in a second; a frame has a sample for each channel.</summary>
    public int SampleRate { get; }

    public int Frames { get; }

    /// <summary>Length in seconds at normal speed.</summary>
    public float Length => (float)Frames / SampleRate;

    /// <summary>How many frames from the start on are decoded.</summary>
    internal int Ready => ready;

    internal ReadOnlySpan<short> Samples => samples;

    /// <summary>Makes a clip of samples, interleaved if it is in stereo.</summary>
    public SoundClip(short[] samples, int channels, int sampleRate) : this(samples, channels, sampleRate, samples.Length / channels) { }

    SoundClip(short[] samples, int channels, int sampleRate, int ready)
    {
        this.samples = samples;
        this.ready = ready;
        Channels = channels;
        SampleRate = sampleRate;
        Frames = samples.Length / channels;
    }

    /// <summary>Decodes an Ogg Vorbis file; any thread may call this.</summary>
    /// <exception cref="InvalidDataException">The data isn't a mono or stereo sound of this kind.</exception>
    public static SoundClip Decode(byte[] ogg)
    {
        VorbisReader reader;
        try
        {
            reader = new VorbisReader(new MemoryStream(ogg), closeOnDispose: true);
        }
        catch (Exception e)
        {
            throw new InvalidDataException("The sound isn't in Ogg Vorbis format.", e);
        }
        if (reader.Channels > 2) throw new InvalidDataException($"The sound has {reader.Channels} channels; one or two can be played.");

        var clip = new SoundClip(new short[reader.TotalSamples * reader.Channels], reader.Channels, reader.SampleRate, ready: 0);
        clip.Read(reader, (int)(DecodedAtOnce * clip.SampleRate));
        if (clip.ready == clip.Frames) reader.Dispose();
        else Task.Run(() =>
        {
            clip.Read(reader, clip.Frames);
            reader.Dispose();
        });
        return clip;
    }

    /// <summary>Decodes up to a frame. What can't be read stays silent, so that whoever waits for the end gets there.</summary>
    void Read(VorbisReader reader, int end)
    {
        end = Math.Min(end, Frames);
        var buffer = new float[4096 * Channels];
        try
        {
            while (ready < end)
            {
                int wanted = Math.Min(buffer.Length, (Frames - ready) * Channels);
                int count = reader.ReadSamples(buffer, 0, wanted);
                if (count == 0) throw new InvalidDataException("the data ends too early");
                int start = ready * Channels;
                for (int i = 0; i < count; i++) samples[start + i] = (short)MathF.Round(buffer[i] * short.MaxValue);
                ready += count / Channels;
            }
        }
        catch (Exception e)
        {
            Log.Error($"A sound breaks off after {(float)ready / SampleRate:0.0} of {Length:0.0} seconds: {e.Message}");
            ready = Frames;
        }
    }
}

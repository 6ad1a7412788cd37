using NVorbis;

namespace Zuvanta.Platform;

/// <summary>A sound that can be played: an effect, a voice, a jingle or a whole piece of music.</summary>
/// <remarks>
/// What sounds lies decoded in memory, because then nothing can stutter and loops have no seam. Of a long clip that is only
/// the beginning until somebody plays it: the rest follows in the background some hundred times faster than it is heard,
/// and goes again when the last player has ended, since a piece of music takes 30 MB.
/// </remarks>
public sealed class SoundClip
{
    /// <summary>What is decoded before a clip is handed out.</summary>
    const float DecodedAtOnce = 3;

    /// <summary>Room of a piece that has ended, for the next one: the collector would keep it for minutes.</summary>
    static short[]? spare;

    readonly Lock gate = new();

    /// <summary>The whole file of a long clip; none for a short one, which stays decoded.</summary>
    readonly byte[]? file;

    short[] samples;
    int players;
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

    int Beginning => (int)(DecodedAtOnce * SampleRate);

    /// <summary>Makes a clip of samples, interleaved if it is in stereo.</summary>
    public SoundClip(short[] samples, int channels, int sampleRate) : this(samples, channels, sampleRate, samples.Length / channels, null) { }

    SoundClip(short[] samples, int channels, int sampleRate, int frames, byte[]? file = null)
    {
        this.samples = samples;
        this.file = file;
        Channels = channels;
        SampleRate = sampleRate;
        Frames = frames;
        ready = file == null ? frames : samples.Length / channels;
    }

    /// <summary>Decodes an Ogg Vorbis file; any thread may call this.</summary>
    /// <exception cref="InvalidDataException">The data isn't a mono or stereo sound of this kind.</exception>
    public static SoundClip Decode(byte[] ogg)
    {
        using var reader = Open(ogg);
        if (reader.Channels > 2) throw new InvalidDataException($"The sound has {reader.Channels} channels; one or two can be played.");
        int frames = (int)reader.TotalSamples, atOnce = (int)(DecodedAtOnce * reader.SampleRate);
        bool isLong = frames > 2 * atOnce;
        var samples = new short[(isLong ? atOnce : frames) * reader.Channels];
        Read(reader, samples, samples.Length, static _ => true);
        return new SoundClip(samples, reader.Channels, reader.SampleRate, frames, isLong ? ogg : null);
    }

    /// <summary>Somebody begins to play the clip, so that all of it is needed. Only the mixer calls this, and <see cref="EndPlaying"/>.</summary>
    internal void BeginPlaying()
    {
        if (players++ == 0 && file != null) DecodeAll();
    }

    internal void EndPlaying()
    {
        if (--players > 0 || file == null) return;
        lock (gate)
        {
            // Until it is decoded completely, somebody still writes into it.
            if (ready == Frames) spare = samples;
            ready = Beginning;
            samples = samples[..(ready * Channels)];
        }
    }

    void DecodeAll()
    {
        var all = Interlocked.Exchange(ref spare, null) is { } room && room.Length >= Frames * Channels ? room : new short[Frames * Channels];
        samples.CopyTo(all, 0);
        samples = all;
        Task.Run(() => DecodeRest(all));
    }

    void DecodeRest(short[] all)
    {
        using var reader = Open(file!);
        Read(reader, all, Frames * Channels, done =>
        {
            lock (gate)
            {
                // By now the playing may have ended, or begun anew.
                if (samples != all) return false;
                ready = Math.Max(ready, done);
                return true;
            }
        });
    }

    static VorbisReader Open(byte[] ogg)
    {
        try
        {
            return new VorbisReader(new MemoryStream(ogg), closeOnDispose: true);
        }
        catch (Exception e)
        {
            throw new InvalidDataException("The sound isn't in Ogg Vorbis format.", e);
        }
    }

    /// <summary>Fills the samples from the start. What can't be read stays silent, so that whoever waits for the end gets there.</summary>
    /// <param name="tell">Hears how many frames are done, and answers whether to go on.</param>
    static void Read(VorbisReader reader, short[] samples, int wanted, Func<int, bool> tell)
    {
        var buffer = new float[4096 * reader.Channels];
        int done = 0;
        try
        {
            while (done < wanted && tell(done / reader.Channels))
            {
                int count = reader.ReadSamples(buffer, 0, Math.Min(buffer.Length, wanted - done));
                if (count == 0) throw new InvalidDataException("the data ends too early");
                for (int i = 0; i < count; i++) samples[done + i] = (short)MathF.Round(buffer[i] * short.MaxValue);
                done += count;
            }
        }
        catch (Exception e)
        {
            samples.AsSpan(done, wanted - done).Clear();
            Log.Error($"A sound breaks off after {(float)done / reader.Channels / reader.SampleRate:0.0} of {(float)wanted / reader.Channels / reader.SampleRate:0.0} seconds: {e.Message}");
        }
        tell(wanted / reader.Channels);
    }
}

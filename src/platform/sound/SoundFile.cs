using NVorbis;

namespace Zuvanta.Platform;

/// <summary>Reads a sound in Ogg Vorbis format from its start on. What can't be read is silent.</summary>
sealed class SoundFile
{
    /// <summary>So many frames at the end of some files the reader doesn't find.</summary>
    const int LostEnd = 1024;

    readonly VorbisReader reader;
    bool isOver;

    public int Channels => reader.Channels;

    public int SampleRate => reader.SampleRate;

    public int Frames { get; }

    /// <exception cref="InvalidDataException">The data isn't a mono or stereo sound of this kind.</exception>
    public SoundFile(byte[] ogg)
    {
        try
        {
            reader = new VorbisReader(new MemoryStream(ogg));
        }
        catch (Exception error)
        {
            throw new InvalidDataException("The sound isn't in Ogg Vorbis format.", error);
        }
        if (Channels > 2) throw new InvalidDataException($"The sound has {Channels} channels; one or two can be played.");
        Frames = (int)reader.TotalSamples;
    }

    /// <summary>Goes back to the start, the only frame that the reader finds exactly.</summary>
    public void Rewind()
    {
        isOver = false;
        try
        {
            reader.SeekTo(0);
        }
        catch (Exception error)
        {
            Break(error.Message);
        }
    }

    /// <summary>Gets the next samples, those of both channels in turn.</summary>
    public void Read(Span<float> samples)
    {
        while (samples.Length > 0 && !isOver)
            try
            {
                int count = reader.ReadSamples(samples);
                samples = samples[count..];
                isOver = count == 0;
                if (isOver && Frames - reader.SamplePosition > LostEnd) Break("the data ends too early");
            }
            catch (Exception error)
            {
                Break(error.Message);
            }
        samples.Clear();
    }

    void Break(string reason)
    {
        isOver = true;
        Log.Error($"A sound breaks off after {reader.TimePosition.TotalSeconds:0.0} of {(float)Frames / SampleRate:0.0} seconds: {reason}");
    }
}

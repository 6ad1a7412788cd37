using System.Text.Json;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A short film in one file: pictures that each stand for a while, and a sound track.</summary>
public sealed class Film
{
    const string TimesEntry = "times", SoundEntry = "sound";

    readonly BundleFile file;
    readonly float[] starts;

    /// <summary>In seconds.</summary>
    public float Length { get; }

    /// <summary>None for a silent film.</summary>
    public SoundClip? Sound { get; }

    public int PictureCount => starts.Length;

    Film(BundleFile file, float[] times)
    {
        this.file = file;
        starts = times[..^1];
        Length = times[^1];
        if (file.Names.Contains(SoundEntry)) Sound = SoundClip.Decode(file.Read(SoundEntry));
    }

    /// <summary>Throws <see cref="InvalidDataException"/> when the data isn't a film.</summary>
    public static Film Read(byte[] data)
    {
        var file = new BundleFile(new MemoryStream(data));
        float[]? times = JsonSerializer.Deserialize<float[]>(file.Read(TimesEntry));
        if (times is not { Length: > 1 } || !times.SequenceEqual(times.Order())) throw new InvalidDataException("The film has no pictures or its times run backwards.");
        return new Film(file, times);
    }

    /// <summary>Puts a film together from encoded pictures with the times at which they begin, its length and an Ogg sound track.</summary>
    public static byte[] Write(IReadOnlyList<(float Start, byte[] Picture)> pictures, float length, byte[]? sound = null)
    {
        var entries = new Dictionary<string, byte[]>
        {
            [TimesEntry] = JsonSerializer.SerializeToUtf8Bytes(pictures.Select(static picture => picture.Start).Append(length)),
        };
        if (sound != null) entries[SoundEntry] = sound;
        for (int i = 0; i < pictures.Count; i++) entries[i.ToString()] = pictures[i].Picture;
        using var stream = new MemoryStream();
        BundleFile.Write(stream, entries);
        return stream.ToArray();
    }

    /// <summary>The picture that is shown at a time.</summary>
    public int PictureAt(float seconds)
    {
        int found = Array.BinarySearch(starts, seconds);
        return Math.Max(0, found >= 0 ? found : ~found - 1);
    }

    /// <summary>Decodes a picture; any thread may ask.</summary>
    public SKImage GetPicture(int index) =>
        ImageDecoder.Decode(file.Read(index.ToString()));
}

/*
 * Stores named blocks of bytes behind a header (magic number, index length) and an index of names,
 * offsets and lengths. Write builds the index in memory first, because its length has to precede
 * it. Opening reads only the header and the index; Read then fetches one entry at a time, under a
 * lock because all readers share the stream's position.
 */
using System.Text;

namespace Zuvanta.Platform;

/// <summary>An archive of named data, read piece by piece from a seekable stream; any thread may read.</summary>
public sealed class BundleFile : IDisposable
{
    const uint Magic = 0x3142565A; // "ZVB1"
    const int HeaderSize = 8;

    readonly Stream stream;
    readonly Dictionary<string, (long Offset, int Length)> entries = [];

    public IReadOnlyCollection<string> Names => entries.Keys;

    /// <summary>Opens a bundle and takes over the stream; throws <see cref="InvalidDataException"/> when it holds none.</summary>
    public BundleFile(Stream stream)
    {
        this.stream = stream;
        try
        {
            ReadIndex();
        }
        catch (Exception e)
        {
            // The stream was taken over with the call, and a caller whose constructor throws has
            // no object to dispose, so it is closed here.
            stream.Dispose();
            if (e is EndOfStreamException or FormatException) throw new InvalidDataException("The bundle is damaged.", e);
            throw;
        }
    }

    /// <summary>Opens a bundle after comparing its check sum, unless that is 0.</summary>
    public static BundleFile Open(Stream stream, uint crc)
    {
        if (crc == 0 || Crc32.Of(stream) == crc) return new BundleFile(stream);
        stream.Dispose();
        throw new InvalidDataException("The bundle's check sum is wrong.");
    }

    public static void Write(Stream stream, IReadOnlyCollection<KeyValuePair<string, byte[]>> entries)
    {
        using var index = new MemoryStream();
        using (var writer = new BinaryWriter(index, Encoding.UTF8, leaveOpen: true))
        {
            long offset = 0;
            writer.Write(entries.Count);
            foreach (var (name, data) in entries)
            {
                writer.Write(name);
                // Offsets count from the end of the index. Entries "a" of 3 bytes and "b" of 5 get
                // 0 and 3; their index takes 4 + 2 * 14 = 32 bytes, so ReadIndex places them at 40
                // and 43.
                writer.Write(offset);
                writer.Write(data.Length);
                offset += data.Length;
            }
        }
        using (var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true))
        {
            writer.Write(Magic);
            writer.Write((int)index.Length);
            // The buffer can be longer than what was written to it, so it is cut to Length.
            writer.Write(index.GetBuffer().AsSpan(0, (int)index.Length));
            // Must follow the order of the index loop, or the offsets would point at other
            // entries' data.
            foreach (var (_, data) in entries) writer.Write(data);
        }
    }

    public byte[] Read(string name)
    {
        if (!entries.TryGetValue(name, out var place)) throw new InvalidDataException($"The bundle has no entry {name}.");
        var data = new byte[place.Length];
        lock (stream)
        {
            stream.Position = place.Offset;
            stream.ReadExactly(data);
        }
        return data;
    }

    public void Dispose()
    {
        // Waits for a read in progress, so the stream isn't closed in the middle of it.
        lock (stream) stream.Dispose();
    }

    void ReadIndex()
    {
        stream.Position = 0;
        Span<byte> header = stackalloc byte[HeaderSize];
        stream.ReadExactly(header);
        int length = BitConverter.ToInt32(header[4..]);
        if (BitConverter.ToUInt32(header) != Magic) throw new InvalidDataException("This is no bundle.");
        if (length < 0 || HeaderSize + length > stream.Length) throw new InvalidDataException("The bundle is cut off.");

        var index = new byte[length];
        stream.ReadExactly(index);
        using var reader = new BinaryReader(new MemoryStream(index), Encoding.UTF8);
        long start = HeaderSize + length;
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            string name = reader.ReadString();
            long offset = start + reader.ReadInt64();
            int size = reader.ReadInt32();
            if (offset < start || size < 0 || offset + size > stream.Length) throw new InvalidDataException("The bundle is cut off.");
            // A name that stands twice keeps its last place.
            entries[name] = (offset, size);
        }
    }
}

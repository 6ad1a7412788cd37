using System.IO.Compression;

namespace Zuvanta.Platform;

/// <summary>The small form in which a server may offer a bundle. It can't be read piece by piece, so it is expanded once, when it arrives.</summary>
public static class BundleCompression
{
    const int ChunkSize = 1 << 16;

    public static void Compress(Stream bundle, Stream target)
    {
        using var packed = new BrotliStream(target, CompressionLevel.SmallestSize, leaveOpen: true);
        bundle.CopyTo(packed);
    }

    /// <summary>Writes the bundle that the compressed one holds. Throws <see cref="InvalidDataException"/> when it is damaged.</summary>
    /// <param name="report">Hears the share that is done, from 0 to 1.</param>
    public static void Expand(Stream packed, Stream target, Action<float>? report = null)
    {
        using var bundle = new BrotliStream(packed, CompressionMode.Decompress, leaveOpen: true);
        var chunk = new byte[ChunkSize];
        try
        {
            for (int count; (count = bundle.Read(chunk)) > 0; report?.Invoke((float)packed.Position / packed.Length)) target.Write(chunk, 0, count);
        }
        catch (InvalidOperationException e)
        {
            // This is how the decoder calls data that it can't make sense of.
            throw new InvalidDataException("The compressed bundle is damaged.", e);
        }
    }
}

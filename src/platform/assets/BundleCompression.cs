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

    /// <summary>Replaces the compressed file by the bundle that it holds, on a worker thread; after a failure the file is as it was.</summary>
    public static AssetHandle<string> Expand(string file)
    {
        float progress = 0;
        var work = Task.Run(() =>
        {
            string expanded = file + ".expanded";
            try
            {
                Expand(file, expanded, share => Volatile.Write(ref progress, share));
                new BundleFile(File.OpenRead(expanded)).Dispose();
                File.Move(expanded, file, overwrite: true);
                return file;
            }
            finally
            {
                File.Delete(expanded);
            }
        });
        return new AssetHandle<string>(file, work) { MeasureProgress = () => Volatile.Read(ref progress) };
    }

    static void Expand(string file, string target, Action<float> report)
    {
        using var source = File.OpenRead(file);
        using var bundle = new BrotliStream(source, CompressionMode.Decompress);
        using var expanded = File.Create(target);
        var chunk = new byte[ChunkSize];
        for (int count; (count = bundle.Read(chunk)) > 0; report((float)source.Position / source.Length)) expanded.Write(chunk, 0, count);
    }
}

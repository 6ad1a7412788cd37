namespace Zuvanta.Platform;

/// <summary>Where a bundle lies, and what is known about it.</summary>
/// <param name="Path">A file path or a web address.</param>
public sealed record BundleLocation(string Name, string Path, BundleInfo Info)
{
    public bool IsRemote => Path.StartsWith("https://", StringComparison.Ordinal) || Path.StartsWith("http://", StringComparison.Ordinal);

    /// <summary>Bytes that must be fetched before the bundle can be opened; 0 when it is on this machine.</summary>
    public long DownloadSize => IsRemote && !BundleCache.Contains(Name, Info.Hash) ? Info.Size : 0;

    public override string ToString() => Path;
}

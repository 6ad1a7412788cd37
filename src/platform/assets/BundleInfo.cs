namespace Zuvanta.Platform;

/// <summary>What the catalogue says about one bundle file.</summary>
public sealed class BundleInfo
{
    /// <summary>Name of the file beside the catalogue.</summary>
    public required string File { get; init; }

    public long Size { get; init; }

    /// <summary>Tells this version of the bundle from all others.</summary>
    public string Hash { get; init; } = "";

    public uint Crc { get; init; }

    /// <summary>Whatever the provider of this bundle needs to know to open it; the catalogue only hands it on.</summary>
    public string RequestData { get; init; } = "";
}

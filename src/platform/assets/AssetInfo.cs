namespace Zuvanta.Platform;

/// <summary>What the catalogue says about one asset.</summary>
public sealed class AssetInfo
{
    public required string Address { get; init; }

    /// <summary>One of the constants of <see cref="AssetKind"/>.</summary>
    public required string Kind { get; init; }

    public required string Bundle { get; init; }

    /// <summary>Name of the data inside the bundle; pictures of one atlas share it.</summary>
    public string Entry { get; init; } = "";

    /// <summary>Bytes of the packed data.</summary>
    public long Size { get; init; }

    public string[] Labels { get; init; } = [];

    public PictureInfo? Picture { get; init; }

    /// <summary>The names of a sheet's sprites, in the order in which they are numbered.</summary>
    public string[]? Sprites { get; init; }
}

namespace Zuvanta.Platform;

/// <summary>How a packed picture lies in its image and how large it is shown; the measures are those of <see cref="Sprite"/>.</summary>
public sealed class PictureInfo
{
    /// <summary>Left, top, width and height in pixels.</summary>
    public required int[] Source { get; init; }

    /// <summary>Width and height.</summary>
    public required float[] Size { get; init; }

    /// <summary>Left, top, right and bottom, or none.</summary>
    public float[]? Slice { get; init; }

    public float Edge { get; init; }

    /// <summary>Pixels for a layout unit.</summary>
    internal float Density => Source[2] / (Size[0] + 2 * Edge);
}

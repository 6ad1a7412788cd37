using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A picture, or the part of an atlas that shows one, with all that is needed to place it.</summary>
public sealed class Sprite
{
    SKLattice? lattice;

    public required string Name { get; init; }

    /// <summary>The decoded image; several sprites may share one.</summary>
    public required SKImage Image { get; init; }

    /// <summary>The part of the image that belongs to this sprite, in pixels.</summary>
    public required SKRectI Source { get; init; }

    /// <summary>Native size in layout units, the free edge not counted.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Widths that stay unstretched at left, top, right and bottom, free edge included, in layout units; all 0 when the whole picture stretches.</summary>
    public SKRect Slice { get; init; }

    /// <summary>Room for shadows that the picture has around its layout rectangle, in layout units.</summary>
    public float Edge { get; init; }

    /// <summary>It shares its image with others.</summary>
    internal bool IsPart => Source.Width != Image.Width || Source.Height != Image.Height;

    /// <summary>Nothing shines through it.</summary>
    internal bool IsOpaque => Image.AlphaType == SKAlphaType.Opaque;

    /// <summary>Pixels of the image for one layout unit.</summary>
    public float Scale => Source.Width / (Size.X + 2 * Edge);

    /// <summary>The lines between what stretches and what doesn't, as the drawing call wants them.</summary>
    internal SKLattice Lattice => lattice ??= new SKLattice
    {
        Bounds = Source,
        XDivs = [Source.Left + (int)(Slice.Left * Scale), Source.Right - (int)(Slice.Right * Scale)],
        YDivs = [Source.Top + (int)(Slice.Top * Scale), Source.Bottom - (int)(Slice.Bottom * Scale)],
    };
}

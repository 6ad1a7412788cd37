using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A picture, or the part of an atlas that shows one, with all that is needed to place it.</summary>
public sealed class Sprite
{
    SKLattice? lattice;
    int latticeCoarseness;

    public required string Name { get; init; }

    /// <summary>The image that is drawn; several sprites may share one.</summary>
    public required Pixels Pixels { get; init; }

    /// <summary>The image in full, for looking at single pixels.</summary>
    public SKImage Image => Pixels.Whole;

    /// <summary>The part of the image that belongs to this sprite, in pixels.</summary>
    public required SKRectI Source { get; init; }

    /// <summary>Native size in layout units, the free edge not counted.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Widths that stay unstretched at left, top, right and bottom, free edge included, in layout units; all 0 when the whole picture stretches.</summary>
    public SKRect Slice { get; init; }

    /// <summary>Room for shadows that the picture has around its layout rectangle, in layout units.</summary>
    public float Edge { get; init; }

    /// <summary>Pixels of the image for one layout unit.</summary>
    public float Scale => Source.Width / (Size.X + 2 * Edge);

    /// <summary>It shares its image with others.</summary>
    internal bool IsPart => Source.Size != Pixels.Size;

    /// <summary>The lines between what stretches and what doesn't, as the drawing call wants them.</summary>
    internal SKLattice Lattice
    {
        get
        {
            if (lattice is { } known && latticeCoarseness == Pixels.Coarseness) return known;
            int coarseness = latticeCoarseness = Pixels.Coarseness;
            float scale = Scale;
            int Line(float place) => (int)MathF.Round(place / coarseness);
            lattice = new SKLattice
            {
                Bounds = new(Line(Source.Left), Line(Source.Top), Line(Source.Right), Line(Source.Bottom)),
                XDivs = Between(Line(Source.Left + (int)(Slice.Left * scale)), Line(Source.Right - (int)(Slice.Right * scale))),
                YDivs = Between(Line(Source.Top + (int)(Slice.Top * scale)), Line(Source.Bottom - (int)(Slice.Bottom * scale))),
            };
            return lattice.Value;
        }
    }

    /// <summary>At least a pixel is left to stretch, however coarse the image is: without one the whole atlas would be drawn.</summary>
    static int[] Between(int first, int last) => [first, Math.Max(last, first + 1)];
}

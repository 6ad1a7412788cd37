/*
 * Gathers glyph ids and points and turns them into one text blob. A run has a single font, so Add
 * flushes the gathered glyphs whenever face, size or squeeze changes, and Build flushes the rest.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Collects placed glyphs and makes one picture-ready run of them. One for each thread, because it keeps its buffers.</summary>
sealed class RunBuilder
{
    [ThreadStatic] static RunBuilder? current;

    readonly SKTextBlobBuilder blobs = new();
    readonly SKFont font = new() { Subpixel = true, LinearMetrics = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
    readonly List<ushort> ids = [];
    readonly List<SKPoint> places = [];
    FontFace? face;
    float size, squeeze;

    public static RunBuilder Current => current ??= new RunBuilder();

    /// <summary>
    /// The glyph must have a shape; a sprite has none.
    /// </summary>
    public void Add(in TextGlyph glyph, float scale, float squeeze)
    {
        var shape = glyph.Shape!;
        float size = glyph.Size * scale;
        // Flush has to come before the fields change, since it sets the font from the old values.
        if (shape.Face != face || size != this.size || squeeze != this.squeeze) Flush();
        (face, this.size, this.squeeze) = (shape.Face, size, squeeze);

        var at = glyph.Position + glyph.Offset;
        for (int i = 0; i < shape.Glyphs.Length; i++)
        {
            ids.Add(shape.Glyphs[i]);
            // The font's ScaleX narrows the outlines but not these points, so the offsets across
            // are squeezed here.
            places.Add(new SKPoint(at.X + shape.Offsets[i].X * size * squeeze, at.Y + shape.Offsets[i].Y * size));
        }
    }

    public SKTextBlob? Build()
    {
        Flush();
        return blobs.Build();
    }

    void Flush()
    {
        // Also covers the first Add, when there is no face yet.
        if (ids.Count == 0) return;
        (font.Typeface, font.Size, font.ScaleX, font.Embolden) = (face!.Typeface, size, squeeze, face.IsTooThin);
        blobs.AddPositionedRun(CollectionsMarshal.AsSpan(ids), font, CollectionsMarshal.AsSpan(places));
        ids.Clear();
        places.Clear();
    }
}

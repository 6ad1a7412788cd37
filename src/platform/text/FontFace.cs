using System.Numerics;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;
using Buffer = HarfBuzzSharp.Buffer;

namespace Zuvanta.Platform;

/// <summary>One opened font that turns characters into glyphs.</summary>
sealed class FontFace
{
    /// <summary>
    /// For how many fonts and sizes drawn letters are kept. Each takes some 80 KB, a screen needs up to thirty, and a text that grows or a window that
    /// changes its size goes through hundreds.
    /// </summary>
    const int KeptSizes = 100;

    // Joined letters can't be coloured, spaced or shown one by one.
    static readonly Feature[] Features = [new(Tag.Parse("liga"), 0)];

    public readonly SKTypeface Typeface;

    /// <summary>The font has no weight as heavy as it was wanted, and the system hasn't made up for it.</summary>
    public bool IsTooThin { get; init; }

    readonly SKFont font;
    readonly Font shaper;

    static FontFace() => SKGraphics.SetFontCacheCountLimit(KeptSizes);

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        font = new SKFont(typeface);
        using var blob = typeface.OpenStream(out int index).ToHarfBuzzBlob();
        using var face = new Face(blob, index) { UnitsPerEm = typeface.UnitsPerEm };
        shaper = new Font(face);
        shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        shaper.SetFunctionsOpenType();
    }

    public bool Has(int character) => font.ContainsGlyph(character);

    public bool HasAll(string text) => font.ContainsGlyphs(text);

    /// <summary>Shapes a word or a single character; the answer has one entry for each char of it.</summary>
    public GlyphShape[] Shape(string text)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer, Features);

        var infos = buffer.GlyphInfos;
        var positions = buffer.GlyphPositions;
        float unit = 1f / Typeface.UnitsPerEm;
        var shapes = new GlyphShape[text.Length];
        for (int i = 0; i < text.Length; i++)
        {
            List<ushort> glyphs = [];
            List<Vector2> offsets = [];
            float pen = 0;
            for (int k = 0; k < infos.Length; k++)
            {
                if (infos[k].Cluster != i) continue;
                glyphs.Add((ushort)infos[k].Codepoint);
                offsets.Add(new Vector2(pen + positions[k].XOffset * unit, -positions[k].YOffset * unit));
                pen += positions[k].XAdvance * unit;
            }
            shapes[i] = new GlyphShape(this, [.. glyphs], [.. offsets], pen);
        }
        return shapes;
    }
}

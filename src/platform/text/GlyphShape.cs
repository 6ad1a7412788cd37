using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>What a font draws for one character, measured for size 1. Shared by all texts.</summary>
sealed class GlyphShape(FontFace face, ushort[] glyphs, Vector2[] offsets, float advance)
{
    public readonly FontFace Face = face;

    /// <summary>Usually one; more where accents are separate, none for the later letters of a joined form.</summary>
    public readonly ushort[] Glyphs = glyphs;

    public readonly Vector2[] Offsets = offsets;
    public readonly float Advance = advance;
}

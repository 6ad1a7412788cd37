using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>One character of a laid-out text. Blanks and line breaks count, tags don't. Places are in units of the text's rectangle, y down.</summary>
public struct TextGlyph
{
    /// <summary>Where the character stands in the text, tags counted.</summary>
    public int Index { get; internal set; }

    public int Line { get; internal set; }

    /// <summary>Its left end on the baseline.</summary>
    public Vector2 Position { get; internal set; }

    public float Advance { get; internal set; }

    /// <summary>How far it is moved away from its place.</summary>
    public Vector2 Offset { get; internal set; }

    public float Opacity { get; internal set; }

    /// <summary>False for blanks and line breaks.</summary>
    public readonly bool IsVisible => Sprite != null || (Shape is { Glyphs.Length: > 0 } && !LineBreaks.IsBlank(Code));

    internal GlyphShape? Shape;
    internal Sprite? Sprite;
    internal SKColor Color;
    internal int Code;
    internal float Size;

    /// <summary>Free room before it, its own width and the spacing after it, before the text is fitted into its place.</summary>
    internal float Before, Width, Spacing;

    internal float Rise, Indent;

    /// <summary>A number for each stretch that is to stay on one line; 0 outside of them.</summary>
    internal int Unbroken;

    internal readonly bool IsBreak => Code == '\n';

    internal readonly float Room => Before + Width + Spacing;
}

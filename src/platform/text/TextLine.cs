namespace Zuvanta.Platform;

/// <summary>One laid-out line of a text.</summary>
public readonly record struct TextLine
{
    /// <summary>Index of its first character in the text, tags counted; the text's length for an empty last line.</summary>
    public int Start { get; init; }

    /// <summary>Index of its first glyph, and how many it has, blanks and the break at its end included.</summary>
    public int FirstGlyph { get; init; }

    public int GlyphCount { get; init; }

    public float Left { get; init; }

    /// <summary>Without the blanks at its end.</summary>
    public float Width { get; init; }

    public float Baseline { get; init; }

    /// <summary>The size of its largest character.</summary>
    internal float Size { get; init; }
}

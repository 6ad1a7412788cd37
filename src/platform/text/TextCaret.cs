using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>Finds the places between the characters of a laid-out text, for text fields.</summary>
public static class TextCaret
{
    /// <summary>The point on the baseline just before the character at an index of the text.</summary>
    public static Vector2 At(TextLayout layout, int index)
    {
        var lines = layout.Lines;
        if (lines.Length == 0) return Empty(layout);

        var glyphs = layout.Glyphs;
        foreach (ref readonly var glyph in glyphs)
            if (glyph.Index >= index) return new Vector2(glyph.Position.X, lines[glyph.Line].Baseline);

        var last = lines[^1];
        float x = last.GlyphCount > 0 ? glyphs[^1].Position.X + glyphs[^1].Advance : last.Left;
        return new Vector2(x, last.Baseline);
    }

    /// <summary>The index whose caret is nearest to a point of the text's rectangle, y down.</summary>
    public static int IndexAt(TextLayout layout, Vector2 point)
    {
        var lines = layout.Lines;
        if (lines.Length == 0) return 0;

        int row = 0;
        float middle = layout.Style.Size * layout.Fitted.Size * LineBreaker.Middle;
        for (int i = 1; i < lines.Length; i++)
            if (Math.Abs(point.Y - lines[i].Baseline + middle) < Math.Abs(point.Y - lines[row].Baseline + middle)) row = i;

        var line = lines[row];
        foreach (ref readonly var glyph in layout.Glyphs.Slice(line.FirstGlyph, line.GlyphCount))
            if (glyph.IsBreak || point.X < glyph.Position.X + glyph.Advance / 2) return glyph.Index;
        return row + 1 < lines.Length ? lines[row + 1].Start : layout.Text.Length;
    }

    /// <summary>An empty text has no lines; its caret stands where the first letter would.</summary>
    static Vector2 Empty(TextLayout layout)
    {
        using var probe = new TextLayout("|", layout.Style, layout.Width, layout.Height);
        return new Vector2(probe.Lines[0].Left + (layout.Style.Align == TextAlign.Right ? probe.Lines[0].Width : 0), probe.Lines[0].Baseline);
    }
}

namespace Zuvanta.Platform;

/// <summary>Breaks a text into lines and measures them in full size, the first line's top at 0.</summary>
sealed class LineBreaker
{
    // How far letters reach above and below the baseline, in sizes. The middle between them is the middle of kanji and digits.
    const float Ascent = 0.95f, Descent = 0.2f;

    public const float Middle = (Ascent - Descent) / 2;

    const float Tolerance = 0.5f;
    const float PhraseSlack = 4;
    const float ShortestEnd = 2.5f;

    public readonly List<TextLine> Lines = [];

    /// <summary>The width of the widest line, and the height of all lines.</summary>
    public float Width { get; private set; }

    public float Height { get; private set; }

    int splitWords;

    int Cost => Lines.Count + splitWords;

    /// <summary>
    /// Breaks between phrases, evens out centred lines and leaves no last line of one or two letters,
    /// as long as that costs no further line and splits no further word.
    /// </summary>
    public void Wrap(ReadOnlySpan<TextGlyph> glyphs, in TextStyle style, float limit)
    {
        Break(glyphs, style, limit);
        if (style.Wrap != TextWrap.Kinsoku) return;

        int least = Cost;
        float slack = PhraseSlack * style.Size;
        Break(glyphs, style, limit, slack);
        if (Cost > least) Break(glyphs, style, limit, slack = 0);

        bool isCentred = style.Align == TextAlign.Centre;
        float even = limit;
        while (Cost == least && even > limit / 2 && (isCentred || EndsLost(glyphs, style.Size)))
            Break(glyphs, style, even -= style.Size, slack);
        if (Cost > least) Break(glyphs, style, isCentred ? even + style.Size : limit, slack);
    }

    bool EndsLost(ReadOnlySpan<TextGlyph> glyphs, float size) =>
        Lines[^1].Width < ShortestEnd * size && Lines[^1].FirstGlyph is > 0 and int first && !glyphs[first - 1].IsBreak;

    /// <summary>Fills the lines up to the limit, or up to the slack before it where a phrase ends there.</summary>
    public void Break(ReadOnlySpan<TextGlyph> glyphs, in TextStyle style, float limit, float slack = 0)
    {
        Lines.Clear();
        Width = Height = 0;
        splitWords = 0;
        bool kinsoku = style.Wrap == TextWrap.Kinsoku;
        for (int start = 0; start < glyphs.Length;)
        {
            int end = LineBreaks.EndOfLine(glyphs, start, limit + Tolerance, slack, kinsoku);
            Add(glyphs, start, end, style.LineStep);
            if (end < glyphs.Length && !LineBreaks.IsAllowedAt(glyphs, end, kinsoku)) splitWords++;
            start = end;
        }
        if (!glyphs.IsEmpty && glyphs[^1].IsBreak) Add(glyphs, glyphs.Length, glyphs.Length, style.LineStep);
    }

    void Add(ReadOnlySpan<TextGlyph> glyphs, int start, int end, float lineStep)
    {
        float pen = LineBreaks.Indent(glyphs, start), width = 0, size = 0;
        foreach (ref readonly var glyph in glyphs[start..end])
        {
            pen += glyph.Room;
            if (glyph.IsBreak || LineBreaks.Hangs(glyph.Code)) continue;
            width = pen - glyph.Spacing - (LineBreaks.EndsHalfEmpty(glyph.Code) ? glyph.Width / 2 : 0);
            size = Math.Max(size, glyph.Size);
        }
        if (size == 0) size = glyphs[Math.Min(start, glyphs.Length - 1)].Size;

        float baseline = Lines.Count == 0
            ? Ascent * size
            : Lines[^1].Baseline + lineStep * (Descent * Lines[^1].Size + Ascent * size) / (Ascent + Descent);
        Lines.Add(new TextLine
        {
            Start = start < glyphs.Length ? glyphs[start].Index : glyphs[^1].Index + 1,
            FirstGlyph = start,
            GlyphCount = end - start,
            Width = width,
            Baseline = baseline,
            Size = size,
        });
        Width = Math.Max(Width, width);
        Height = baseline + Descent * size;
    }
}

using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A text with tags, laid out in its place and ready to be painted. It is laid out again only when it is looked at after a change.</summary>
public sealed class TextLayout : IDisposable
{
    const float Narrowest = 0.75f;
    const float Tolerance = 0.5f;

    readonly LineBreaker breaker = new();
    readonly TextPainter painter = new();

    string text = "";
    TextStyle style = new();
    SpriteSheet? sprites;
    float width, height;
    int visibleGlyphs = int.MaxValue;

    TextGlyph[] glyphs = [];
    int glyphCount;
    bool isRead, isPlaced;
    float preferredWidth, preferredHeight;
    float scale = 1, squeeze = 1;

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value;
            isRead = false;
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (style == value) return;
            style = value;
            isRead = false;
        }
    }

    /// <summary>The pictures that &lt;sprite&gt; tags of this text choose from.</summary>
    public SpriteSheet? Sprites
    {
        get => sprites;
        set
        {
            if (sprites == value) return;
            sprites = value;
            isRead = false;
        }
    }

    /// <summary>The place to fill; a width of 0 means that there is no limit.</summary>
    public float Width => width;

    public float Height => height;

    /// <summary>How many glyphs from the start are painted; blanks and line breaks count.</summary>
    public int VisibleGlyphs
    {
        get => visibleGlyphs;
        set
        {
            if (visibleGlyphs == value) return;
            visibleGlyphs = value;
            painter.Invalidate();
        }
    }

    /// <summary>How wide the text is in full size with no other breaks than its own.</summary>
    public float PreferredWidth
    {
        get
        {
            Arrange();
            return preferredWidth;
        }
    }

    /// <summary>How high the text is in full size, broken at the present width where the style wraps.</summary>
    public float PreferredHeight
    {
        get
        {
            Arrange();
            return preferredHeight;
        }
    }

    public ReadOnlySpan<TextLine> Lines
    {
        get
        {
            Arrange();
            return CollectionsMarshal.AsSpan(breaker.Lines);
        }
    }

    public ReadOnlySpan<TextGlyph> Glyphs
    {
        get
        {
            Arrange();
            return glyphs.AsSpan(0, glyphCount);
        }
    }

    /// <summary>How much smaller than in its style the text is set to fit, and how much narrower its letters are besides.</summary>
    public (float Size, float Width) Fitted
    {
        get
        {
            Arrange();
            return (scale, squeeze);
        }
    }

    float LeastScale => Math.Min(1, style.MinSize / style.Size);

    public TextLayout()
    {
    }

    public TextLayout(string text, in TextStyle style, float width = 0, float height = 0)
    {
        (this.text, this.style, this.width, this.height) = (text, style, width, height);
    }

    /// <summary>Makes what a player has typed safe inside a text with tags.</summary>
    public static string Escape(string typed) => typed.Replace("<", "<\u2060");

    public void Resize(float width, float height)
    {
        if (this.width == width && this.height == height) return;
        (this.width, this.height) = (width, height);
        isPlaced = false;
    }

    /// <summary>Moves a glyph away from its place (y down) and fades it. A new text starts at rest.</summary>
    public void SetGlyph(int index, Vector2 offset, float opacity)
    {
        Arrange();
        opacity = Math.Clamp(opacity, 0, 1);
        ref var glyph = ref glyphs.AsSpan(0, glyphCount)[index];
        if (glyph.Offset == offset && glyph.Opacity == opacity) return;
        (glyph.Offset, glyph.Opacity) = (offset, opacity);
        painter.Invalidate();
    }

    public void Paint(SKCanvas canvas, SKRect rect, float opacity = 1) => Drawing.DrawOn(canvas, drawing => Paint(drawing, rect, opacity));

    public void Paint(Drawing drawing, SKRect rect, float opacity = 1)
    {
        Resize(rect.Width, rect.Height);
        Arrange();
        if (glyphCount > 0 && opacity > 0) painter.Paint(drawing, this, new SKPoint(rect.Left, rect.Top), Math.Min(opacity, 1));
    }

    public void Dispose() => painter.Dispose();

    void Arrange()
    {
        if (isRead && isPlaced) return;
        if (!isRead) glyphCount = MarkupReader.Current.Read(text, style, sprites, ref glyphs);
        isRead = isPlaced = true;

        var all = glyphs.AsSpan(0, glyphCount);
        bool wraps = style.Wrap != TextWrap.Off && width > 0;
        scale = squeeze = 1;
        breaker.Break(all, style, float.PositiveInfinity);
        preferredWidth = breaker.Width;
        if (wraps && preferredWidth > width) breaker.Wrap(all, style, width);
        preferredHeight = breaker.Height;

        if (style.Fit)
        {
            if (!wraps) FitWidth();
            FitHeight(all, wraps);
        }
        Place(all);
        painter.Invalidate();
    }

    /// <summary>Narrows the letters as far as they stay handsome, then sets them smaller; at the least size they are narrowed all the way.</summary>
    void FitWidth()
    {
        if (width <= 0 || preferredWidth <= width + Tolerance) return;
        float share = width / preferredWidth;
        scale = Math.Clamp(share / Narrowest, LeastScale, 1);
        squeeze = Math.Min(1, share / scale);
    }

    /// <summary>Sets several lines smaller until they fit; a single line may be higher than its place.</summary>
    void FitHeight(ReadOnlySpan<TextGlyph> all, bool wraps)
    {
        while (height > 0 && breaker.Lines.Count > 1 && scale > LeastScale && breaker.Height * scale > height + Tolerance)
        {
            scale = Math.Max(LeastScale, scale * 0.97f);
            if (wraps) breaker.Wrap(all, style, width / scale);
        }
    }

    void Place(Span<TextGlyph> all)
    {
        float across = scale * squeeze;
        float free = height - breaker.Height * scale;
        float top = style.Anchor switch { TextAnchor.Top => 0, TextAnchor.Middle => free / 2, _ => free };
        var lines = CollectionsMarshal.AsSpan(breaker.Lines);
        for (int i = 0; i < lines.Length; i++)
        {
            var line = lines[i];
            float lineWidth = line.Width * across;
            float left = style.Align switch
            {
                TextAlign.Left => 0,
                TextAlign.Centre => (width - lineWidth - LineBreaks.EmptyStart(all, line.FirstGlyph) * across) / 2,
                _ => width - lineWidth,
            };
            float baseline = top + line.Baseline * scale;
            lines[i] = line with { Left = left, Width = lineWidth, Baseline = baseline };

            float pen = left + LineBreaks.Indent(all, line.FirstGlyph) * across;
            foreach (ref var glyph in all.Slice(line.FirstGlyph, line.GlyphCount))
            {
                glyph.Line = i;
                glyph.Position = new Vector2(pen + glyph.Before * across, baseline - glyph.Rise * scale);
                glyph.Advance = glyph.Width * across;
                pen += glyph.Room * across;
            }
        }
    }
}

/*
 * Draws one laid-out text in two passes, letters from cached blobs and then sprites straight from
 * the glyph list. Paint calls Build only when Invalidate has cleared isBuilt, so a changed count
 * of visible glyphs or fitted scale reaches the letters only after Invalidate. Edges, thickening
 * and shadow aren't cached: they come from the style at each paint, by drawing the same blobs with
 * other stroke widths and colours. One SKPaint is shared by all steps, so each sets what it needs
 * before it draws.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Keeps the glyphs of one text as ready runs of equal colour, and paints them with edges and shadow.</summary>
sealed class TextPainter : IDisposable
{
    readonly List<Run> runs = [];
    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    bool isBuilt, hasSprites;
    SKMaskFilter? blur;
    float blurred;

    /// <summary>To be called whenever a glyph has been placed, moved, faded or hidden.</summary>
    public void Invalidate() => isBuilt = false;

    public void Paint(Drawing canvas, TextLayout layout, SKPoint at, float opacity)
    {
        if (!isBuilt) Build(layout);
        var style = layout.Style;
        float scale = layout.Fitted.Size;

        // Letters and edges lie on each other, so together they can only fade as one picture.
        bool fadesAsOne = opacity < 1 && (style.Edge.IsVisible || style.OuterEdge.IsVisible);
        if (fadesAsOne)
        {
            paint.Color = SKColors.White.Faded(opacity);
            canvas.SaveLayer(paint);
        }
        PaintLetters(canvas, style, scale, at, fadesAsOne ? 1 : opacity);
        if (fadesAsOne) canvas.Restore();
        // The layer is closed by now, so sprites take the opacity themselves; they lie above all
        // letters.
        if (hasSprites) PaintSprites(canvas, layout, at, opacity);
    }

    public void Dispose()
    {
        Clear();
        blur?.Dispose();
        paint.Dispose();
    }

    void PaintLetters(Drawing canvas, in TextStyle style, float scale, SKPoint at, float opacity)
    {
        // Style widths are in sizes of the text and add up outwards: at scale 40, Thicken 0.01 and
        // an edge of 0.05 give grown 0.4 and edge 2.4. Painting then goes from the back to the
        // front, since each wider copy would cover the narrower ones.
        float grown = style.Thicken * scale, edge = grown + style.Edge.Width * scale;
        if (style.Shadow.IsVisible)
        {
            paint.MaskFilter = Blur(style.Shadow.Blur * scale);
            var below = at + new SKPoint(style.Shadow.Offset.X * scale, style.Shadow.Offset.Y * scale);
            PaintRuns(canvas, below, style.Edge.IsVisible ? edge : grown, opacity, style.Shadow.Color);
            // Left in place, the filter would soften the edges and letters too.
            paint.MaskFilter = null;
        }
        if (style.OuterEdge.IsVisible) PaintRuns(canvas, at, edge + style.OuterEdge.Width * scale, opacity, style.OuterEdge.Color);
        if (style.Edge.IsVisible) PaintRuns(canvas, at, edge, opacity, style.Edge.Color);
        PaintRuns(canvas, at, grown, opacity, null);
    }

    void PaintRuns(Drawing canvas, SKPoint at, float growth, float opacity, SKColor? color)
    {
        paint.Style = growth > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        // A stroke is centred on the outline, so only half of it lies outside: growing by 2.4
        // needs a width of 4.8.
        paint.StrokeWidth = growth * 2;
        foreach (var run in runs)
        {
            var tone = color ?? run.Color;
            paint.Color = tone.Faded(run.Opacity * opacity);
            canvas.DrawText(run.Blob, at.X, at.Y, paint);
        }
    }

    void PaintSprites(Drawing canvas, TextLayout layout, SKPoint at, float opacity)
    {
        float scale = layout.Fitted.Size;
        var glyphs = layout.Glyphs;
        for (int i = 0; i < Math.Min(glyphs.Length, layout.VisibleGlyphs); i++)
        {
            ref readonly var glyph = ref glyphs[i];
            if (glyph.Sprite is not { } sprite || glyph.Opacity <= 0) continue;

            // The sprite's edge shrinks with its picture: 4 of 64 drawn 32 high becomes 2.
            float high = glyph.Size * scale, edge = sprite.Edge * high / sprite.Size.Y;
            float left = at.X + glyph.Position.X + glyph.Offset.X;
            // The smaller height counts, so a sprite larger than the text is centred on the
            // letters instead of rising with its size.
            float middle = at.Y + glyph.Position.Y + glyph.Offset.Y - LineBreaker.Middle * Math.Min(high, layout.Style.Size * scale);
            var place = new SKRect(left - edge, middle - high / 2 - edge, left + glyph.Advance + edge, middle + high / 2 + edge);
            paint.Color = SKColors.White.Faded(glyph.Opacity * opacity);
            canvas.DrawSprite(sprite, place, paint);
        }
    }

    SKMaskFilter? Blur(float radius)
    {
        // The first state, radius 0 and no filter, already agrees, so a sharp shadow creates
        // nothing.
        if (radius == blurred) return blur;
        blur?.Dispose();
        blur = radius > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius / 2) : null;
        blurred = radius;
        return blur;
    }

    void Clear()
    {
        foreach (var run in runs) run.Blob.Dispose();
        runs.Clear();
    }

    void Build(TextLayout layout)
    {
        isBuilt = true;
        hasSprites = false;
        Clear();
        var glyphs = layout.Glyphs;
        // A negative count would make the slice throw.
        glyphs = glyphs[..Math.Min(glyphs.Length, Math.Max(0, layout.VisibleGlyphs))];
        var (scale, squeeze) = layout.Fitted;
        var builder = RunBuilder.Current;
        for (int i = 0; i < glyphs.Length; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            hasSprites |= glyph.Sprite != null;
            if (!IsDrawn(glyph) || HasRun(glyph)) continue;
            // Gathers all later glyphs of the same look at once: for red, blue, red, the first
            // pass takes glyphs 0 and 2, the second takes 1, and HasRun skips 2.
            for (int k = i; k < glyphs.Length; k++)
                if (IsDrawn(glyphs[k]) && glyphs[k].Color == glyph.Color && glyphs[k].Opacity == glyph.Opacity)
                    builder.Add(glyphs[k], scale, squeeze);
            if (builder.Build() is { } blob) runs.Add(new Run(blob, glyph.Color, glyph.Opacity));
        }
    }

    static bool IsDrawn(in TextGlyph glyph) => glyph.Shape != null && glyph.IsVisible && glyph.Opacity > 0;

    bool HasRun(in TextGlyph glyph)
    {
        foreach (ref readonly var run in CollectionsMarshal.AsSpan(runs))
            if (run.Color == glyph.Color && run.Opacity == glyph.Opacity) return true;
        return false;
    }

    readonly record struct Run(SKTextBlob Blob, SKColor Color, float Opacity);
}

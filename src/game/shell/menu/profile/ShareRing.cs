/*
 * Draws each share as a stroked arc whose sweep is its part of the sum, so the shares needn't add
 * up to 1; nothing is drawn while the sum is 0 or less.
 */
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>Shows shares of a whole as parts of a ring, clockwise from the top.</summary>
public sealed class ShareRing((float Share, SKColor Color)[] shares) : Graphic
{
    /// <summary>Of the groove in which the shares lie.</summary>
    const float Radius = 124, Width = 22;

    const float Gap = 2.8f;

    readonly SKPaint paint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Width };

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        float sum = shares.Sum(static part => part.Share), angle = -90;
        if (sum <= 0) return;
        var circle = new SKRect(bounds.MidX - Radius, bounds.MidY - Radius, bounds.MidX + Radius, bounds.MidY + Radius);
        foreach (var (share, color) in shares)
        {
            // Shares of 3 and 1 sweep 270 and 90 degrees. Half the gap is cut from either end of
            // an arc, and it takes at most half the sweep, so a sliver keeps some length. A share
            // that is the whole ring has no neighbour and no gap.
            float sweep = 360 * share / sum, gap = sweep < 360 ? MathF.Min(Gap, sweep / 2) : 0;
            if (sweep > 0)
            {
                using var line = new SKPathBuilder();
                line.AddArc(circle, angle + gap / 2, sweep - gap);
                using var arc = line.Detach();
                paint.Color = color.Faded(alpha);
                painter.Direct().DrawPath(arc, paint);
            }
            angle += sweep;
        }
    }

    protected override void OnDestroy() => paint.Dispose();
}

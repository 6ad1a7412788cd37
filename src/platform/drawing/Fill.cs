using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Fills the object's rectangle with one colour: covers, blockers, and invisible areas that take taps.</summary>
public sealed class Fill : Graphic
{
    readonly SKPaint paint = new() { IsAntialias = true };

    /// <summary>Radius of the corners.</summary>
    public float Radius { get; set; }

    public Fill() { }

    public Fill(SKColor color) => Color = color;

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        paint.Color = Color.Faded(alpha);
        if (paint.Color.Alpha == 0) return;
        if (Radius > 0) painter.Direct().DrawRoundRect(bounds, Radius, paint);
        else painter.Direct().DrawRect(bounds, paint);
    }
}

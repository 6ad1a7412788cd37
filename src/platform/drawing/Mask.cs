using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Shows what lies below its object only within the object's rectangle, or within the shape of a picture.</summary>
public sealed class Mask : Component
{
    /// <summary>Radius of the corners.</summary>
    public float Radius { get; set; }

    /// <summary>The picture whose opaque parts stay visible; none for the plain rectangle.</summary>
    public Sprite? Shape { get; set; }

    bool IsCircle => Rect.Width == Rect.Height && Radius >= Rect.Width / 2;

    internal void Begin(Painter painter)
    {
        painter.Flush();
        var canvas = painter.Canvas;
        canvas.Save();
        painter.SetMatrix(Rect);
        if (Shape != null) canvas.SaveLayer();
        else if (IsCircle && FindCircle(canvas.TotalMatrix) is { } circle)
        {
            canvas.ResetMatrix();
            canvas.ClipRoundRect(circle, SKClipOperation.Intersect, true);
        }
        else if (Radius > 0) canvas.ClipRoundRect(new SKRoundRect(Rect.Bounds, Radius), SKClipOperation.Intersect, true);
        else canvas.ClipRect(Rect.Bounds, SKClipOperation.Intersect, Rect.Rotation != 0);
    }

    internal void End(Painter painter)
    {
        painter.Flush();
        if (Shape != null)
        {
            painter.SetMatrix(Rect);
            using var paint = new SKPaint { BlendMode = SKBlendMode.DstIn };
            painter.Canvas.SaveLayer(paint);
            painter.SetMatrix(Rect);
            painter.Canvas.DrawImage(Shape.Image, SKRect.Create(Shape.Source.Left, Shape.Source.Top, Shape.Source.Width, Shape.Source.Height), Rect.Bounds, Painter.Smooth);
            painter.Canvas.Restore();
            painter.Canvas.Restore();
        }
        painter.Canvas.Restore();
    }

    /// <summary>The circle in pixels, unless it is drawn out to an ellipse. Cutting out a turned rectangle costs far more, and a turned circle is the same circle.</summary>
    SKRoundRect? FindCircle(SKMatrix m)
    {
        float across = m.ScaleX * m.ScaleX + m.SkewY * m.SkewY, down = m.ScaleY * m.ScaleY + m.SkewX * m.SkewX;
        if (MathF.Abs(across - down) > 0.001f * across || MathF.Abs(m.ScaleX * m.SkewX + m.SkewY * m.ScaleY) > 0.001f * across) return null;
        // In whole parts of a pixel, so that rounding can't make an ellipse of it.
        static float Round(float pixels) => MathF.Round(pixels * 16) / 16;
        var middle = m.MapPoint(Rect.Bounds.MidX, Rect.Bounds.MidY);
        float radius = Round(Rect.Width / 2 * MathF.Sqrt(across)), x = Round(middle.X), y = Round(middle.Y);
        return new SKRoundRect(new SKRect(x - radius, y - radius, x + radius, y + radius), radius);
    }
}

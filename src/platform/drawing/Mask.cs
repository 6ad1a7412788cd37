using System.Numerics;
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
        painter.Begin(Rect);
        var drawing = painter.Direct();
        drawing.Save();
        if (Shape != null) drawing.SaveLayer();
        else if (IsCircle && FindCircle(drawing.Matrix) is { } circle)
        {
            drawing.Matrix = Matrix3x2.Identity;
            drawing.ClipRoundRect(circle, circle.Width / 2);
        }
        else if (Radius > 0) drawing.ClipRoundRect(Rect.Bounds, Radius);
        else drawing.ClipRect(Rect.Bounds, Rect.Rotation != 0);
    }

    internal void End(Painter painter)
    {
        var drawing = painter.Direct();
        if (Shape != null)
        {
            using var paint = new SKPaint { BlendMode = SKBlendMode.DstIn };
            drawing.SaveLayer(paint);
            painter.Begin(Rect);
            painter.Draw(Shape, Shape.Source, Rect.Bounds, SKColors.White);
            drawing.Restore();
            drawing.Restore();
        }
        drawing.Restore();
    }

    /// <summary>The circle in pixels, unless it is drawn out to an ellipse. Cutting out a turned rectangle costs far more, and a turned circle is the same circle.</summary>
    SKRect? FindCircle(in Matrix3x2 m)
    {
        float across = m.M11 * m.M11 + m.M12 * m.M12, down = m.M22 * m.M22 + m.M21 * m.M21;
        if (MathF.Abs(across - down) > 0.001f * across || MathF.Abs(m.M11 * m.M21 + m.M12 * m.M22) > 0.001f * across) return null;
        // In whole parts of a pixel, so that rounding can't make an ellipse of it.
        static float Round(float pixels) => MathF.Round(pixels * 16) / 16;
        var middle = Vector2.Transform(new(Rect.Bounds.MidX, Rect.Bounds.MidY), m);
        float radius = Round(Rect.Width / 2 * MathF.Sqrt(across)), x = Round(middle.X), y = Round(middle.Y);
        return new SKRect(x - radius, y - radius, x + radius, y + radius);
    }
}

using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Shows what lies below its object only within the object's rectangle, or within the shape of a picture.</summary>
public sealed class Mask : Component
{
    /// <summary>Radius of the corners.</summary>
    public float Radius { get; set; }

    /// <summary>The picture whose opaque parts stay visible; none for the plain rectangle.</summary>
    public Sprite? Shape { get; set; }

    internal void Begin(Painter painter)
    {
        painter.Flush();
        var canvas = painter.Canvas;
        canvas.Save();
        painter.SetMatrix(Rect);
        if (Shape != null) canvas.SaveLayer();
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
}

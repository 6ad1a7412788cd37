using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Shows another branch of the scene inside the object's rectangle, as a camera shows a second stage.
/// That branch needs a canvas that is <see cref="Canvas.IsOffStage"/>, so that it is drawn here only.
/// </summary>
public sealed class SideStage : Graphic
{
    /// <summary>What is shown; its rectangle fills this one.</summary>
    public Canvas? Source { get; set; }

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (!Source.Exists() || !Source.Object.IsActive) return;
        var shown = Source.Rect;
        var canvas = painter.Direct();
        canvas.Save();
        canvas.ClipRect(bounds);
        // The other stage is one picture here, whose parts don't shine through each other.
        float opacity = alpha * Alpha;
        if (opacity < 1)
        {
            using var paint = new SKPaint { Color = SKColors.White.Faded(opacity) };
            canvas.SaveLayer(paint);
        }
        Matrix3x2.Invert(shown.ToWorld, out var toSource);
        var view = toSource
            * Matrix3x2.CreateTranslation(-shown.Min)
            * Matrix3x2.CreateScale(Rect.Size / shown.Size)
            * Matrix3x2.CreateTranslation(Rect.Min)
            * Rect.ToWorld;
        painter.DrawThrough(view, Source.Object, 1);
        if (opacity < 1) canvas.Restore();
        canvas.Restore();
    }
}

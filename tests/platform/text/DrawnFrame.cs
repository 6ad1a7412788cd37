using SkiaSharp;

namespace Zuvanta.Platform.Tests;

/// <summary>Draws again and again as the stage does, so that it can be seen what a frame costs.</summary>
sealed class DrawnFrame(SKCanvas canvas, int width, int height)
{
    readonly Drawing drawing = new();
    readonly DrawingPlayer player = new();

    public void Draw<T>(T subject, Action<Drawing, T> draw)
    {
        drawing.Start(SKRectI.Create(width, height));
        draw(drawing, subject);
        player.Play(drawing, canvas, SKRectI.Create(width, height));
    }
}

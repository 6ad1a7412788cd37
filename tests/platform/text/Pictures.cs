using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

/// <summary>Sprites and painted texts to look at.</summary>
static class Pictures
{
    /// <summary>Red sprites, each given with its width for a height of 1.</summary>
    public static SpriteSheet Set(params (string Name, int Shape)[] sprites) => new([.. sprites.Select(s => Red(s.Name, s.Shape))]);

    public static SKBitmap Paint(TextLayout layout, int width, int height, SKColor ground, float opacity = 1)
    {
        var picture = new SKBitmap(width, height);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(ground);
        layout.Paint(canvas, SKRect.Create(width, height), opacity);
        return picture;
    }

    /// <summary>The part of a picture that differs from its ground.</summary>
    public static SKRectI Ink(SKBitmap picture, SKColor ground)
    {
        var ink = SKRectI.Empty;
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
                if (picture.GetPixel(x, y) != ground)
                    ink = ink.IsEmpty ? SKRectI.Create(x, y, 1, 1) : SKRectI.Union(ink, SKRectI.Create(x, y, 1, 1));
        return ink;
    }

    static Sprite Red(string name, int shape)
    {
        using var surface = SKSurface.Create(new SKImageInfo(10 * shape, 10));
        surface.Canvas.Clear(SKColors.Red);
        return new Sprite { Name = name, Pixels = new(surface.Snapshot()), Source = new SKRectI(0, 0, 10 * shape, 10), Size = new Vector2(10 * shape, 10) };
    }
}

using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Framework;

// Masks made from pictures, and hits on their opaque parts.
public static partial class Tools
{
    const int FixedPoint = 64;

    /// <summary>Colours for a field of opacities whose rows run the other way up.</summary>
    public static SKColor[] AlphaToColors(byte[] alpha, int width, int height, SKColor c)
    {
        var colors = new SKColor[width * height];
        for (int row = 0; row < height; row++)
            for (int x = 0; x < width; x++)
                if (alpha[row * width + x] is > 0 and var value)
                    colors[(height - 1 - row) * width + x] = c.WithAlpha((byte)(c.Alpha * value / 255));
        return colors;
    }

    public static SKColor[] CreateMask(SKColor[] src) => CreateMask(src, SKColors.White);

    /// <summary>The shape of a picture in one colour.</summary>
    public static SKColor[] CreateMask(SKColor[] src, SKColor mask) =>
        [.. src.Select(pixel => pixel.Alpha > 0 ? mask.WithAlpha(pixel.Alpha) : SKColor.Empty)];

    public static Sprite CreateMaskSprite(Sprite sprite) => CreateMaskSprite(sprite, SKColors.White);

    /// <summary>A sprite with the shape of another in one colour.</summary>
    public static Sprite CreateMaskSprite(Sprite sprite, SKColor mask)
    {
        using var bitmap = SKBitmap.FromImage(sprite.Image);
        bitmap.Pixels = CreateMask(bitmap.Pixels, mask);
        return new Sprite
        {
            Name = sprite.Name,
            Pixels = new(SKImage.FromBitmap(bitmap)),
            Source = sprite.Source,
            Size = sprite.Size,
            Slice = sprite.Slice,
            Edge = sprite.Edge,
        };
    }

    /// <summary>The outline of an ellipse in a field of 2a × 2b cells.</summary>
    public static byte[] GetElipseBytes(int a, int b)
    {
        var cells = new byte[4 * a * b];
        void Mark(int column, int row)
        {
            if (ContainsInt(column, 0, 2 * a) && ContainsInt(row, 0, 2 * b)) cells[row * 2 * a + column] = 255;
        }

        int x = FixedPoint * a, y = 0;
        while (x >= 0 && a > 0 && b > 0)
        {
            int dx = x / FixedPoint, dy = y / FixedPoint;
            Mark(a + dx, b + dy);
            Mark(a - dx, b + dy);
            Mark(a + dx, b - dy);
            Mark(a - dx, b - dy);
            y += b * x / a / FixedPoint;
            x -= a * y / b / FixedPoint;
        }
        return cells;
    }

    /// <summary>Whether a point of the window hits an opaque part of an object's picture; without a picture its rectangle counts.</summary>
    public static bool ContainsImage(SceneObject obj, SceneObject parent, Vector2 screenPoint) =>
        ContainsImage2(obj, parent.Rect.FromWorld(ScreenToWorld(screenPoint)));

    /// <summary>The same for a point in the parent's own space.</summary>
    public static bool ContainsImage2(SceneObject obj, Vector2 point)
    {
        var local = point - obj.Rect.LocalPosition;
        Vector2 min = obj.Rect.Min, size = obj.Rect.Size;
        var part = (local - min) / size;
        if (part.X < 0 || part.X > 1 || part.Y < 0 || part.Y > 1) return false;
        if (obj.Get<Picture>()?.Sprite is not { } sprite) return true;
        int x = sprite.Source.Left + Math.Min((int)(part.X * sprite.Source.Width), sprite.Source.Width - 1);
        int y = sprite.Source.Top + Math.Min((int)((1 - part.Y) * sprite.Source.Height), sprite.Source.Height - 1);
        return AlphaAt(sprite.Image, x, y) > 0;
    }

    static unsafe byte AlphaAt(SKImage image, int x, int y)
    {
        SKColor pixel;
        var info = new SKImageInfo(1, 1, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        return image.ReadPixels(info, (nint)(&pixel), info.RowBytes, x, y) ? pixel.Alpha : (byte)0;
    }
}

using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Draws for all graphics of a frame. Neighbours in drawing order whose pictures share an atlas go out together,
/// which is many times cheaper than one call each.
/// </summary>
public sealed class Painter
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly Dictionary<uint, SKColorFilter> tints = [];
    readonly SpriteBatch batch = new();
    Matrix3x2 view = Matrix3x2.Identity;
    Matrix3x2 toPixels;
    bool isMatrixSet;

    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>Starts a picture: from here on world units are shown through the given view.</summary>
    internal void Start(SKCanvas canvas, Matrix3x2 worldToPixels)
    {
        Canvas = canvas;
        view = worldToPixels;
    }

    /// <summary>From now on drawing happens in the space of this rectangle: origin in its pivot, y downwards.</summary>
    internal void Begin(Rect rect)
    {
        toPixels = Matrix3x2.CreateScale(1, -1) * rect.ToWorld * view;
        isMatrixSet = false;
    }

    /// <summary>Draws a branch of the scene as if its world were moved by a matrix.</summary>
    internal void DrawThrough(Matrix3x2 worldToWorld, SceneObject branch, float alpha)
    {
        var outer = view;
        view = worldToWorld * outer;
        this.DrawObject(branch, alpha);
        Flush();
        view = outer;
    }

    internal void SetMatrix(Rect rect)
    {
        Begin(rect);
        ApplyMatrix();
    }

    /// <summary>The canvas, ready for drawing by hand in the present space.</summary>
    public SKCanvas Direct()
    {
        Flush();
        ApplyMatrix();
        return Canvas;
    }

    /// <summary>Draws a sprite over a rectangle, with its free edge around it and its borders unstretched.</summary>
    public void Draw(Sprite sprite, SKRect bounds, SKColor color, float alpha)
    {
        color = color.Faded(alpha);
        if (color.Alpha == 0 || bounds.Width <= 0 || bounds.Height <= 0) return;
        if (sprite.Slice != SKRect.Empty) DrawSliced(sprite, bounds, color);
        else Draw(sprite, sprite.Source, Grow(sprite, bounds), color);
    }

    /// <summary>Draws a part of a sprite's image over a rectangle.</summary>
    public void Draw(Sprite sprite, SKRect source, SKRect target, SKColor color)
    {
        if (batch.TryAdd(sprite, source, target, toPixels, color, this)) return;
        Flush();
        ApplyMatrix();
        Canvas.DrawImage(sprite.Image, source, target, Smooth, PaintOf(color));
    }

    /// <summary>Draws a sprite with its middle at a point, turned by an angle in radians and evenly scaled.</summary>
    public void DrawTurned(Sprite sprite, Vector2 middle, float angle, float scale, SKColor color)
    {
        if (color.Alpha == 0) return;
        var outer = toPixels;
        toPixels = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(middle) * outer;
        isMatrixSet = false;
        var half = sprite.Size / 2 + new Vector2(sprite.Edge);
        Draw(sprite, sprite.Source, new SKRect(-half.X, -half.Y, half.X, half.Y), color);
        toPixels = outer;
        isMatrixSet = false;
    }

    /// <summary>Sends what has been collected; needed before anything that doesn't go through this painter.</summary>
    public void Flush()
    {
        if (batch.IsEmpty) return;
        Canvas.ResetMatrix();
        isMatrixSet = false;
        batch.Send(Canvas);
    }

    internal SKPaint PaintOf(SKColor color)
    {
        paint.Color = SKColors.White.WithAlpha(color.Alpha);
        paint.ColorFilter = TintOf(color);
        return paint;
    }

    /// <summary>The rectangle with the free edge that a sprite has around its layout size.</summary>
    static SKRect Grow(Sprite sprite, SKRect bounds)
    {
        if (sprite.Edge == 0) return bounds;
        bounds.Inflate(sprite.Edge * bounds.Width / sprite.Size.X, sprite.Edge * bounds.Height / sprite.Size.Y);
        return bounds;
    }

    void DrawSliced(Sprite sprite, SKRect bounds, SKColor color)
    {
        Flush();
        ApplyMatrix();
        bounds.Inflate(sprite.Edge, sprite.Edge);
        // Corners keep their size, so the rectangle is given in the image's own pixels.
        float scale = sprite.Scale;
        Canvas.Save();
        Canvas.Translate(bounds.Left, bounds.Top);
        Canvas.Scale(1 / scale);
        Canvas.DrawImageLattice(sprite.Image, sprite.Lattice, new(0, 0, bounds.Width * scale, bounds.Height * scale), SKFilterMode.Linear, PaintOf(color));
        Canvas.Restore();
    }

    SKColorFilter? TintOf(SKColor color)
    {
        uint key = (uint)color | 0xFF000000;
        if (key == 0xFFFFFFFF) return null;
        if (tints.TryGetValue(key, out var tint)) return tint;
        if (tints.Count > 500)
        {
            foreach (var old in tints.Values) old.Dispose();
            tints.Clear();
        }
        return tints[key] = SKColorFilter.CreateBlendMode(new SKColor(key), SKBlendMode.Modulate);
    }

    void ApplyMatrix()
    {
        if (isMatrixSet) return;
        isMatrixSet = true;
        Canvas.SetMatrix(toPixels.ToSkia());
    }
}

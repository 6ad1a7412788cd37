using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Draws for all graphics of a frame: puts each into its place and knows how sprites are drawn.</summary>
public sealed class Painter
{
    Matrix3x2 view = Matrix3x2.Identity;
    Drawing drawing = null!;

    /// <summary>Starts a picture: from here on world units are shown through the given view.</summary>
    internal void Start(Drawing onto, Matrix3x2 worldToPixels)
    {
        drawing = onto;
        view = worldToPixels;
    }

    /// <summary>From now on drawing happens in the space of this rectangle: origin in its pivot, y downwards.</summary>
    internal void Begin(Rect rect) => drawing.Matrix = Matrix3x2.CreateScale(1, -1) * rect.ToWorld * view;

    /// <summary>Draws a branch of the scene as if its world were moved by a matrix.</summary>
    internal void DrawThrough(Matrix3x2 worldToWorld, SceneObject branch, float alpha)
    {
        var outer = view;
        view = worldToWorld * outer;
        this.DrawObject(branch, alpha);
        view = outer;
    }

    /// <summary>For drawing by hand in the present space.</summary>
    public Drawing Direct() => drawing;

    /// <summary>Draws a sprite over a rectangle, with its free edge around it and its borders unstretched.</summary>
    public void Draw(Sprite sprite, SKRect bounds, SKColor color, float alpha)
    {
        color = color.Faded(alpha);
        if (color.Alpha == 0 || bounds.Width <= 0 || bounds.Height <= 0) return;
        if (sprite.Slice != SKRect.Empty)
        {
            bounds.Inflate(sprite.Edge, sprite.Edge);
            drawing.DrawSliced(sprite, bounds, color);
        }
        else drawing.DrawSprite(sprite, sprite.Source, Grow(sprite, bounds), color);
    }

    /// <summary>Draws a part of a sprite's image over a rectangle.</summary>
    public void Draw(Sprite sprite, SKRect source, SKRect target, SKColor color) => drawing.DrawSprite(sprite, source, target, color);

    /// <summary>Draws a sprite with its middle at a point, turned by an angle in radians and evenly scaled.</summary>
    public void DrawTurned(Sprite sprite, Vector2 middle, float angle, float scale, SKColor color)
    {
        if (color.Alpha == 0) return;
        var outer = drawing.Matrix;
        drawing.Matrix = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(middle) * outer;
        var half = sprite.Size / 2 + new Vector2(sprite.Edge);
        drawing.DrawSprite(sprite, sprite.Source, new SKRect(-half.X, -half.Y, half.X, half.Y), color);
        drawing.Matrix = outer;
    }

    /// <summary>The rectangle with the free edge that a sprite has around its layout size.</summary>
    static SKRect Grow(Sprite sprite, SKRect bounds)
    {
        if (sprite.Edge == 0) return bounds;
        bounds.Inflate(sprite.Edge * bounds.Width / sprite.Size.X, sprite.Edge * bounds.Height / sprite.Size.Y);
        return bounds;
    }
}

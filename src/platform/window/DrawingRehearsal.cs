using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Draws every kind of picture once where nobody sees it, a few in each frame after the start. The graphics card gets a
/// program of its own for each kind, and making one takes longer than a frame of the game may.
/// </summary>
sealed class DrawingRehearsal(GRContext context) : IDisposable
{
    /// <summary>Milliseconds of a frame after which nothing further is drawn.</summary>
    const double Patience = 2;

    /// <summary>Pixels of a piece.</summary>
    const int Size = 64;

    /// <summary>Pixels of a picture: no power of two, for which there would be programs that the game never needs.</summary>
    const int PictureSize = 130;

    readonly SKSurface surface = SKSurface.Create(context, budgeted: false, new SKImageInfo(Size, Size, SKColorType.Rgba8888), 0, GRSurfaceOrigin.TopLeft);
    readonly SKImage image = Send(isOpaque: false), opaque = Send(isOpaque: true);
    readonly Painter painter = new();
    readonly Drawing drawing = new();
    readonly DrawingPlayer player = new();
    IEnumerator<(Matrix3x2 View, SceneObject Piece)>? scenes;

    /// <summary>Draws what comes next; costs nothing once everything has been drawn.</summary>
    public void Next()
    {
        scenes ??= Scenes().GetEnumerator();
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalMilliseconds < Patience && scenes.MoveNext();)
        {
            var (view, piece) = scenes.Current;
            drawing.Start(SKRectI.Create(Size, Size));
            painter.Start(drawing, view * Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(Size / 2, Size / 2));
            painter.DrawObject(piece, 1);
            player.Play(drawing, surface.Canvas, SKRectI.Create(Size, Size));
            surface.Flush();
        }
    }

    public void Dispose() => surface.Dispose();

    /// <summary>Brings an empty picture to the card in the way of all others.</summary>
    static SKImage Send(bool isOpaque)
    {
        using var levels = new PixelLevels(PictureSize, PictureSize);
        return PictureStore.Send(levels, isOpaque) ?? SKImage.Create(new SKImageInfo(PictureSize, PictureSize));
    }

    /// <summary>
    /// What makes a program of its own: a picture that is tinted or faded, lies between the pixels, is bent or enlarged,
    /// comes from an atlas or is masked.
    /// </summary>
    IEnumerable<(Matrix3x2, SceneObject)> Scenes()
    {
        SKColor white = SKColors.White, faded = white.WithAlpha(100), tinted = SKColors.Gold, both = tinted.WithAlpha(100);
        Sprite whole = Part(image, PictureSize), part = Part(image, Size * 3 / 4), ground = Part(opaque, PictureSize);
        Matrix3x2 straight = Matrix3x2.Identity, between = Matrix3x2.CreateTranslation(0.3f, 0.3f), bent = Matrix3x2.CreateSkew(0.2f, 0);
        foreach (var view in (Matrix3x2[])[straight, between, bent])
            foreach (var color in (SKColor[])[white, faded, tinted, both]) yield return (view, Piece(new Picture(whole) { Color = color }));
        foreach (var view in (Matrix3x2[])[straight, between])
        {
            yield return (view, Piece(new Picture(ground)));
            yield return (view, Piece(new Picture(ground) { Color = faded }));
            yield return (Matrix3x2.CreateScale(2.5f) * view, Piece(new Picture(whole) { Color = faded }));
            yield return (view, Piece(new Picture(part) { Color = faded }));
            yield return (view, Piece(new Fill(faded)));
        }
        yield return (straight, Piece(new Picture(whole), new Mask { Radius = Size / 2 }));
        foreach (bool isTurned in (bool[])[false, true])
            foreach (bool isFaded in (bool[])[false, true])
                yield return (straight, Piece(new Mask { Radius = Size / 2 }, new Portrait(image, isTurned, isFaded)));
        yield return (between, Piece(new Outline()));
        yield return (between, Piece(new Beams(Beams.Wheel(3, 60, (0, white), (1, faded))) { Color = faded }));
    }

    static Sprite Part(SKImage image, int size) => new() { Name = "", Pixels = new(image), Source = SKRectI.Create(size, size), Size = new(Size) };

    static SceneObject Piece(params Component[] components)
    {
        var piece = new SceneObject("piece") { Place = Place.Centre(Size, Size) };
        foreach (var component in components) piece.Add(component);
        return piece;
    }

    /// <summary>Part of a girl who is cut off below, in a round frame.</summary>
    sealed class Portrait(SKImage image, bool isTurned, bool isFaded) : Graphic
    {
        static readonly SKPaint white = new() { Color = SKColors.White }, faded = new() { Color = SKColors.White.WithAlpha(100) };

        protected override void Paint(Painter painter, SKRect bounds, float alpha)
        {
            var canvas = painter.Direct();
            int state = canvas.Save();
            if (isTurned) canvas.RotateDegrees(10);
            canvas.ClipRect(bounds);
            if (isFaded) canvas.SaveLayer(faded);
            canvas.Skew(0.2f, 0);
            canvas.DrawImage(image, SKRect.Create(image.Width, image.Height), bounds, white);
            canvas.RestoreToCount(state);
        }
    }

    sealed class Outline : Graphic
    {
        static readonly SKPaint paint = new() { Style = SKPaintStyle.Stroke, StrokeWidth = 5, IsAntialias = true };

        protected override void Paint(Painter painter, SKRect bounds, float alpha) => painter.Direct().DrawRoundRect(bounds, Size / 4, paint);
    }
}

/*
 * Draws the same part of an image with ImageFiller and with Skia, under the same matrix and onto
 * the same memory, and prints nanoseconds a pixel for both. Draw makes three test images that
 * differ in how much of them is covered, and Compare times one case and writes one row. All
 * surfaces share info, so their pixels have the same size and order.
 */
#:project ../../src/platform/Platform.csproj
#:project measures/Measures.csproj

// What drawing an image into plain memory costs for each pixel that it covers: by the game's own way and by Skia's.

using System.Numerics;
using SkiaSharp;
using Zuvanta.Bench;
using Zuvanta.Platform;

const int Side = 900, Runs = 40;

if (!ImageFiller.IsSupported)
{
    Console.WriteLine("This processor leaves the drawing to Skia.");
    return;
}

var info = new SKImageInfo(Side, Side, PixelMap.Order, SKAlphaType.Premul);
using var target = SKSurface.Create(info);
// This points straight into the memory of target, which therefore has to stay alive as long as
// onto is used.
var onto = new PixelMap(target.PeekPixels().GetPixels(), Side, Side);
using SKImage full = Draw(static (canvas, paint) => canvas.DrawPaint(paint)),
    figure = Draw(static (canvas, paint) => canvas.DrawOval(Side / 2, Side / 2, Side / 4, Side / 2, paint)),
    empty = Draw(static (canvas, paint) => canvas.DrawCircle(Side / 2, Side / 2, 30, paint));

Console.WriteLine($"{"nanoseconds a pixel",-28}{"ours",8}{"Skia",8}{"ratio",8}");
Compare("upright", full, 0.8f, 0);
Compare("upright, pixel by pixel", full, 1, 0, offset: 0);
Compare("upright, enlarged", full, 1.4f, 0);
Compare("turned a little", full, 0.8f, 0.03f);
Compare("turned a little, enlarged", full, 1.4f, 0.03f);
Compare("turned", full, 0.8f, 0.5f);
Compare("tinted figure", figure, 0.8f, 0.03f, new SKColor(255, 200, 150, 200));
// The circle covers about 2,800 of some 397,000 pixels in the part drawn, below 1 %, yet the time
// is divided by the whole area.
Compare("mostly empty, upright", empty, 0.8f, 0);
Compare("mostly empty, turned", empty, 0.8f, 0.03f);
Compare("small, upright", full, 0.8f, 0, size: 30);
Compare("small, turned", full, 0.8f, 0.03f, size: 30);

void Compare(string name, SKImage image, float scale, float angle, SKColor? tint = null, int size = (int)(Side * 0.7f), float offset = 0.3f)
{
    var colour = tint ?? SKColors.White;
    var part = SKRect.Create((Side - size) / 2, (Side - size) / 2, size, size);
    // Brings the centre of the image to the origin, so that scaling and turning happen about it,
    // then moves it back. The offset of 0.3 keeps image pixels from falling exactly on target
    // pixels; with scale 1 and offset 0 they do.
    var place = Matrix3x2.CreateTranslation(-Side / 2, -Side / 2) * Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(Side / 2 + offset, Side / 2 + offset);
    var source = new PixelMap(image.PeekPixels().GetPixels(), Side, Side);
    // Skia gets the tint in two pieces, its colour through the filter and its alpha through the
    // paint, while ImageFiller takes both in one colour.
    using var colours = tint == null ? null : SKColorFilter.CreateBlendMode(colour.WithAlpha(255), SKBlendMode.Modulate);
    using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(colour.Alpha), ColorFilter = colours };
    // Matrix3x2 keeps the shift in its third row and SKMatrix in its third column, so the elements
    // are handed over transposed.
    target.Canvas.SetMatrix(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
    double pixels = size * scale * size * scale;
    double ours = Measure(() => ImageFiller.Draw(source, part, place, colour, false, onto, new(0, 0, Side, Side))),
        skia = Measure(() => target.Canvas.DrawImage(image, part, part, new SKSamplingOptions(SKFilterMode.Linear), paint));
    Console.WriteLine($"{name,-28}{ours,8:F2}{skia,8:F2}{skia / ours,8:F1}");

    // The best of several runs: others disturb it least.
    double Measure(Action draw) => Enumerable.Range(0, Runs).Min(_ =>
    {
        // Small images are drawn many times in one run, so that the time is long enough to
        // measure: 30 pixels at scale 0.8 cover 576, which makes 868 draws, while 630 pixels at
        // that scale need just one.
        int times = (int)Math.Max(1, 500_000 / pixels);
        double start = Cpu.SecondsOfThread;
        for (int i = 0; i < times; i++) draw();
        return (Cpu.SecondsOfThread - start) * 1e9 / times / pixels;
    });
}

SKImage Draw(Action<SKCanvas, SKPaint> draw)
{
    using var surface = SKSurface.Create(info);
    using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 0), new(Side, Side), [SKColors.Orange, SKColors.SkyBlue], SKShaderTileMode.Clamp) };
    draw(surface.Canvas, paint);
    // The snapshot stays valid after the surface is disposed; whoever called Draw has to dispose
    // of it.
    return surface.Snapshot();
}

/*
 * Records each case in a Drawing and plays it two ways: DrawingPlayer draws it on a Skia canvas,
 * DrawingTeam into a PixelSheet, and their bytes may differ only a little. PictureFiller.Prepare
 * comes after the recording and before the first play into a sheet. A second test plays many
 * layers into two sheets, one by DrawingPlayer and one by DrawingTeam, and there the bytes must be
 * equal.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

/// <summary>What is filled directly in plain memory must look as Skia draws it.</summary>
public sealed class SoftwareDrawingTests : IDisposable
{
    /// <summary>
    /// No byte may be off by more than Soft, and at most MostSoft of the 120 * 120 * 4 = 57600
    /// bytes by more than 4.
    /// </summary>
    const int Side = 120, Soft = 40, MostSoft = 200;

    static readonly SKPaint light = new() { BlendMode = SKBlendMode.Plus, Color = SKColors.White.WithAlpha(150) }, faded = new() { Color = SKColors.White.WithAlpha(120) };

    static readonly Dictionary<string, Action<Drawing, Sprite>> cases = new()
    {
        ["a tinted picture"] = static (drawing, sprite) => drawing.DrawSprite(sprite, sprite.Source, new SKRect(10, 12, 90, 92), SKColors.Gold.WithAlpha(200)),
        ["a much smaller picture"] = static (drawing, sprite) => drawing.DrawSprite(sprite, sprite.Source, new SKRect(10, 12, 26, 28), SKColors.White),
        ["added light"] = static (drawing, sprite) => drawing.DrawSprite(sprite, new SKRect(10, 12, 90, 92), light),
        ["a window of unstretched corners"] = static (drawing, sprite) => drawing.DrawSliced(sprite, new SKRect(5, 8, 111, 96), SKColors.White),
        ["a faded layer"] = static (drawing, sprite) => InLayer(drawing, sprite, faded),
        ["a layer of light"] = static (drawing, sprite) => InLayer(drawing, sprite, light),
        ["a layer in a layer"] = static (drawing, sprite) =>
        {
            // The two layers multiply: 120 / 255 applied twice leaves about 22 % of the pictures.
            drawing.SaveLayer(faded);
            InLayer(drawing, sprite, faded);
            drawing.Restore();
        },
        ["a layer cut to a circle"] = static (drawing, sprite) =>
        {
            // Stays in force after the case; RestoreToCount in the test takes it back.
            drawing.ClipRoundRect(new(20, 20, 100, 100), 40);
            InLayer(drawing, sprite, faded);
        },
        ["a circle in a layer"] = static (drawing, sprite) =>
        {
            drawing.SaveLayer(faded);
            // Inside the layer the circle cuts the picture before it is faded, and it ends with
            // the layer's Restore.
            drawing.ClipRoundRect(new(20, 20, 100, 100), 40);
            drawing.DrawSprite(sprite, sprite.Source, new SKRect(10, 12, 90, 92), SKColors.White);
            drawing.Restore();
        },
        ["beams"] = static (drawing, _) =>
        {
            // Near the rim of a wheel so large that their sides are softened over several pixels.
            drawing.Matrix = Matrix3x2.CreateScale(3000) * Matrix3x2.CreateRotation(0.2f) * Matrix3x2.CreateTranslation(-2700, -200);
            drawing.DrawMesh(Beams.Wheel(90, 2, (0, SKColors.White), (1, SKColors.Orange)), faded);
        },
    };

    readonly Sprite sprite;

    public SoftwareDrawingTests()
    {
        using var surface = SKSurface.Create(new SKImageInfo(80, 80, PixelMap.Order));
        using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 0), new(80, 80), [SKColors.Orange, SKColors.SkyBlue.WithAlpha(180)], SKShaderTileMode.Clamp) };
        surface.Canvas.DrawRoundRect(2, 2, 76, 76, 14, 14, paint);
        // The slices of 20 hold the whole rounding, which ends 2 + 14 = 16 pixels in, so the
        // unstretched corners of the window keep its shape.
        sprite = new() { Name = "", Pixels = new(surface.Snapshot()), Source = new(0, 0, 80, 80), Size = new(80), Slice = new(20, 20, 20, 20) };
    }

    public static TheoryData<string> Names => [.. cases.Keys];

    public void Dispose() => sprite.Image.Dispose();

    [Theory, MemberData(nameof(Names))]
    public void Looks_as_Skia_draws_it(string name)
    {
        var info = new SKImageInfo(Side, Side, PixelMap.Order);
        var area = SKRectI.Create(Side, Side);
        var drawing = new Drawing();
        drawing.Start(area);
        using var ground = new SKPaint { Color = SKColors.DarkSlateBlue };
        drawing.DrawRect(area, ground);
        int marks = drawing.Marks.Length;
        drawing.Save();
        cases[name](drawing, sprite);
        drawing.RestoreToCount(0);
        Assert.True(drawing.Marks.Length > marks);

        using var surface = SKSurface.Create(info);
        using var sheet = new PixelSheet(Side, Side);
        new DrawingPlayer().Play(drawing, surface.Canvas, area);
        // Readies the drawing for the sheet, which is then played in three pieces. They tile it
        // without overlap and meet at x = 50 and y = 70, so a visible seam would count as a
        // difference.
        PictureFiller.Prepare(drawing);
        // In pieces, as changes come.
        new DrawingTeam().Play(drawing, sheet, [new(0, 0, 50, Side), new(50, 0, Side, 70), new(50, 70, Side, Side)], from: 0);

        using SKImage expected = surface.Snapshot(), drawn = sheet.Surface.Snapshot();
        ReadOnlySpan<byte> left = expected.PeekPixels().GetPixelSpan(), right = drawn.PeekPixels().GetPixelSpan();
        int soft = 0;
        for (int i = 0; i < left.Length; i++)
        {
            int difference = Math.Abs(left[i] - right[i]);
            // Four bytes make a pixel: byte 1470 belongs to pixel 367, which is 7, 3.
            Assert.True(difference <= Soft, $"{i / 4 % Side}, {i / 4 / Side}: {right[i]} instead of {left[i]}");
            if (difference > 4) soft++;
        }
        Assert.InRange(soft, 0, MostSoft);
    }

    [Fact]
    public void Several_processors_draw_the_same_as_one()
    {
        const int Width = 640, Height = 480;
        var area = SKRectI.Create(Width, Height);
        var drawing = new Drawing();
        drawing.Start(area);
        using var ground = new SKPaint { Color = SKColors.DarkSlateBlue };
        drawing.DrawRect(area, ground);
        for (int i = 0; i < 240; i++)
        {
            drawing.Save();
            // Gives 8 * 5 = 40 places, each used six times. The steps of 70 and 80 are smaller
            // than the 100 pixels a layer takes, so neighbours overlap and the order of drawing
            // matters.
            drawing.Translate(i % 8 * 70, i / 8 % 5 * 80);
            drawing.RotateDegrees(i % 3 * 5);
            InLayer(drawing, sprite, i % 2 == 0 ? faded : light);
            drawing.Restore();
        }
        PictureFiller.Prepare(drawing);
        using PixelSheet alone = new(Width, Height), together = new(Width, Height);
        new DrawingPlayer().Play(drawing, alone, area);
        // Only after a dear change do they share the next.
        var team = new DrawingTeam();
        // The second play begins with the opaque ground again and so covers the first; the sheet
        // ends as if played once.
        for (int i = 0; i < 2; i++) team.Play(drawing, together, [area], from: 0);

        using SKImage expected = alone.Surface.Snapshot(), drawn = together.Surface.Snapshot();
        Assert.True(expected.PeekPixels().GetPixelSpan().SequenceEqual(drawn.PeekPixels().GetPixelSpan()));
    }

    /// <summary>
    /// The two pictures overlap from 30 to 90 across. In a layer the second is laid over the first
    /// before the paint is applied to both at once, so the overlap fades like the rest.
    /// </summary>
    static void InLayer(Drawing drawing, Sprite sprite, SKPaint paint)
    {
        drawing.SaveLayer(paint);
        drawing.DrawSprite(sprite, sprite.Source, new SKRect(10, 12, 90, 92), SKColors.White);
        drawing.DrawSprite(sprite, sprite.Source, new SKRect(30, 32, 110, 112), SKColors.Pink);
        drawing.Restore();
    }
}

/*
 * Checks the colours left and right of the stage when the window is wider: they continue the edge
 * of the ground, or come from a picture made for the surroundings. Each test places scene objects,
 * and Look goes through frames until the sides rest, then reads one pixel on each side. Stage is
 * static, so Dispose resets it after each test.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class WingsTests : IDisposable
{
    /// <summary>Three times as wide as the stage.</summary>
    readonly Driver driver = new(810, 480);

    public void Dispose() => Stage.Reset();

    [Fact]
    public void Beside_the_stage_lies_the_edge_of_its_ground_in_the_dark()
    {
        var ground = Stage.Place(new("ground") { Place = Place.Fill(), Components = { new Picture(Striped(SKColors.Red, SKColors.White, SKColors.Blue)) } });
        // Stands in the middle with a colour the ground lacks, so green at the sides would mean
        // that more than the ground was taken.
        Stage.Place(new("window") { Place = Place.Centre(500, 500), Components = { new Fill(SKColors.Lime) } });
        var (left, right) = Look();
        Assert.True(left is { Red: > 40, Blue: < 40, Green: < 40 }, $"{left}");
        Assert.True(right is { Blue: > 40, Red: < 40, Green: < 40 }, $"{right}");

        // They grow dark with the stage.
        var shade = Stage.Place(new("shade") { Place = Place.Fill(), Components = { new Fill(SKColors.Black.WithAlpha(128)) } });
        var (darkLeft, _) = Look();
        // Black with alpha 128 leaves 127 / 255, about half, of the red.
        Assert.InRange(darkLeft.Red, left.Red * 0.4f, left.Red * 0.7f);
        shade.Destroy();

        // Nothing is left of it when a screen fades to a colour.
        ground.Add(new Fill(SKColors.Black));
        Assert.Equal((Stage.Surround, Stage.Surround), Look());
    }

    [Fact]
    public void The_sides_change_while_one_ground_still_fades_into_the_next()
    {
        Stage.Place(new("ground") { Place = Place.Fill(), Components = { new Picture(Striped(SKColors.Red, SKColors.Red, SKColors.Red)) } });
        var next = new Picture(Striped(SKColors.Blue, SKColors.Blue, SKColors.Blue));
        Stage.Place(new("next") { Place = Place.Fill(), Components = { next } });
        // At 100 of 255 the next ground covers 39 % and the sides still follow the first; at 160
        // it covers 63 % and they must have changed over.
        foreach (var (alpha, isNext) in new[] { (100, false), (160, true) })
        {
            next.Color = SKColors.White.WithAlpha((byte)alpha);
            var (left, _) = Look();
            Assert.Equal(isNext, left.Blue > left.Red);
            Assert.True(Math.Max(left.Blue, left.Red) > 40, $"{left}");
        }
    }

    [Fact]
    public void A_ground_goes_on_in_the_picture_of_what_lies_around_it()
    {
        using var content = new ContentFixture();
        // The picture beside is three grounds wide, so its middle from 1080 to 2160 belongs to the
        // stage. Pixel 200 of the window's 810 falls on 200 * 4 = 800, in the blue strip, and
        // pixel 610 on 2440, in the green one.
        content.AddPicture("art/ground.svg", """width="1080" height="1920" data-scale="1" """)
            .AddPicture("art/ground_beside.svg", """width="3240" height="1920" data-scale="0.1" """,
                """<rect width="3240" height="1920" fill="#FF0000"/><rect x="540" width="540" height="1920" fill="#0000FF"/><rect x="2160" width="540" height="1920" fill="#00FF00"/>""");
        content.Pack();
        Catalogue.Open(content.Packed);
        try
        {
            Stage.Place(new("ground") { Place = Place.Fill(), Components = { new Picture("ground") } });
            driver.Frame();
            Catalogue.FinishLoads();
            driver.Frame();
            var (left, right) = Look();
            Assert.True(left is { Blue: > 40, Red: < 40, Green: < 40 }, $"{left}");
            Assert.True(right is { Green: > 40, Red: < 40, Blue: < 40 }, $"{right}");
        }
        finally
        {
            // Comes before the content fixture is disposed: first the stage is emptied, then the
            // catalogue is opened without the packed content.
            Stage.Reset();
            Catalogue.Open();
        }
    }

    /// <summary>The colours at both sides when they have stopped changing.</summary>
    (SKColor Left, SKColor Right) Look()
    {
        // Runs at least once, so a change made just before gets a frame. If the sides never rest,
        // the test fails after a minute instead of hanging.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Stage.TakePicture().Dispose();
            driver.Frame();
            return !Stage.Wings.IsChanging;
        }, TimeSpan.FromSeconds(60)));
        using var picture = Stage.TakePicture();
        using var pixels = SKBitmap.FromImage(picture);
        return (pixels.GetPixel(200, 240), pixels.GetPixel(610, 240));
    }

    static Sprite Striped(params SKColor[] stripes)
    {
        using var surface = SKSurface.Create(new SKImageInfo(90, 160, SKColorType.Rgba8888, SKAlphaType.Opaque));
        for (int i = 0; i < stripes.Length; i++) surface.Canvas.DrawRect(i * 30, 0, 30, 160, new SKPaint { Color = stripes[i] });
        return new Sprite { Name = "striped", Pixels = new(surface.Snapshot()), Source = new(0, 0, 90, 160), Size = new Vector2(1080, 1920) };
    }
}

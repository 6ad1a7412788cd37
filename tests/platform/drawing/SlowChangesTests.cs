/*
 * Counts in how many of 48 frames KeptPicture.Update reports that it has drawn. One test pushes a
 * card sideways at different speeds, the other recolours veils in every frame, each with
 * Stage.IsDear on and off. That switch is static, so Dispose turns it off again for the tests that
 * follow.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class SlowChangesTests : IDisposable
{
    const int Frames = 48;

    public void Dispose() => Stage.IsDear = false;

    /// <summary>A layout unit is a pixel here.</summary>
    [Theory]
    [InlineData(false, 0.05f, 4, 16)]
    [InlineData(false, 2, Frames, Frames)]
    [InlineData(true, 0.3f, 4, 12)]
    [InlineData(true, 2, Frames, Frames)]
    public void What_moves_slowly_is_drawn_less_often(bool isDear, float pixelsInFrame, int least, int most)
    {
        var driver = new Driver((int)Stage.CanvasSize.X, (int)Stage.CanvasSize.Y);
        Stage.IsDear = isDear;
        var card = Stage.Place(new SceneObject("card") { Place = Place.Centre(100, 100), Components = { new Fill(SKColors.Red) } });
        using var surface = SKSurface.Create(new SKImageInfo((int)Stage.CanvasSize.X, (int)Stage.CanvasSize.Y));
        var picture = new KeptPicture();
        // Draws the stage once before the counting, so only the movement counts.
        picture.Update(surface);
        int drawn = 0;
        for (int i = 0; i < Frames; i++)
        {
            // At 0.05 the card moves 48 * 0.05 = 2.4 pixels in all and at 0.3 about 14, yet both
            // must be drawn at least 4 times; at 2 no frame may be left out.
            card.Rect.Position += new Vector2(pixelsInFrame, 0);
            driver.Frame();
            if (picture.Update(surface)) drawn++;
        }
        Assert.InRange(drawn, least, most);

        // In the end it is where it belongs, and then nothing is drawn any more.
        for (int i = 0; i < Frames; i++) picture.Update(surface);
        Assert.False(picture.Update(surface));
        using SKImage whole = Stage.TakePicture(), shown = surface.Snapshot();
        using SKBitmap expected = SKBitmap.FromImage(whole), found = SKBitmap.FromImage(shown);
        int middle = expected.Height / 2;
        for (int x = 0; x < expected.Width; x++) Assert.Equal(expected.GetPixel(x, middle), found.GetPixel(x, middle));
    }

    [Theory]
    [InlineData(false, Frames)]
    [InlineData(true, Frames / 2)]
    public void What_takes_long_is_drawn_in_every_second_frame(bool isDear, int expected)
    {
        const int layers = 5;
        SKColor[] colors = [SKColors.Red, SKColors.Lime, SKColors.Blue];
        var driver = new Driver(270, 480);
        Stage.IsDear = isDear;
        var veils = Enumerable.Range(0, layers).Select(static _ => Stage.Place(new SceneObject("veil") { Place = Place.Fill(), Components = { new Fill(SKColors.Red.WithAlpha(100)) } }).Get<Fill>()!).ToArray();
        using var surface = SKSurface.Create(new SKImageInfo(270, 480));
        var picture = new KeptPicture();
        int drawn = 0;
        for (int i = 0; i < Frames; i++)
        {
            // The colours take turns, so no frame equals the one before and each has something new
            // to draw.
            foreach (var veil in veils) veil.Color = colors[i % colors.Length].WithAlpha(100);
            driver.Frame();
            if (picture.Update(surface)) drawn++;
        }
        // One frame either way is allowed: 23 to 25 with a dear stage.
        Assert.InRange(drawn, expected - 1, expected + 1);
    }
}

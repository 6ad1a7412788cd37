using Raylib_cs;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class GameWindowTests
{
    static readonly SKColor Red = new(200, 30, 40);

    [ScreenFact]
    public void Picture_fills_the_window_at_every_size_until_it_is_closed()
    {
        Stage.Reset();
        Stage.Surround = Red;
        using var window = GameWindow.Open("花札", 270, 480);
        Assert.True(window.NextFrame());
        Assert.Equal(270f / 480, (float)window.PixelSize.Width / window.PixelSize.Height, 0.01f);
        AssertFilled(window);

        Raylib.SetWindowSize(400, 500);
        for (int frame = 0; frame < 60 && window.PixelSize != new SKSizeI(400, 500); frame++)
        {
            Assert.True(window.NextFrame());
            window.Present();
        }
        Assert.Equal(new SKSizeI(400, 500), window.PixelSize);
        AssertFilled(window);

        window.Close();
        Assert.False(window.NextFrame());
    }

    [ScreenFact]
    public void Loaded_pictures_reach_the_graphics_card_before_they_are_shown()
    {
        const int side = 256;
        using var window = GameWindow.Open("花札", 270, 480);
        using var context = GRContext.CreateGl();
        using var uploads = new PictureUploads(context);
        using var drawn = new SKBitmap(side, side);
        var loaded = ImageDecoder.Decode(drawn.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        context.GetResourceCacheUsage(out _, out long before);
        uploads.Send();
        context.GetResourceCacheUsage(out _, out long after);
        Assert.True(after - before >= loaded.Width * loaded.Height * 4, $"{after - before} bytes were sent.");
    }

    /// <summary>Draws an empty stage and looks into the corners.</summary>
    static void AssertFilled(GameWindow window)
    {
        Assert.True(window.NextFrame());
        Stage.SetScreen(window.PixelSize.Width, window.PixelSize.Height);
        window.Draw();
        window.Present();
        using var shot = window.TakePicture();
        using var pixels = SKBitmap.FromImage(shot);
        Assert.Equal(Red, pixels.GetPixel(0, 0));
        Assert.Equal(Red, pixels.GetPixel(window.PixelSize.Width - 1, window.PixelSize.Height - 1));
        window.Present();
    }
}

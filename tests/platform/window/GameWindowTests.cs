/*
 * Opens real windows through GameWindow and checks their size, their remembered place and the
 * pictures drawn in them. A window changes its size only while frames run, so the tests ask for a
 * size and then repeat NextFrame and Present until PixelSize follows or a limit of frames is
 * reached. Where something is drawn, Stage.SetScreen is told the present pixel size first. Stage
 * is static and shared, so its surround colour is put back after each case. Each test owns its
 * window and disposes of it at the end.
 */
using Raylib_cs;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class GameWindowTests : IDisposable
{
    /// <summary>
    /// Three different channels, so that a picture whose red and blue are swapped can't pass the
    /// comparison.
    /// </summary>
    static readonly SKColor Red = new(200, 30, 40);

    /// <summary>
    /// xUnit makes a new instance for each case, so this is read before the test body changes the
    /// colour, and Dispose can put it back.
    /// </summary>
    readonly SKColor usualSurround = Stage.Surround;

    public void Dispose() => Stage.Surround = usualSurround;

    [ScreenTheory, InlineData(true), InlineData(false)]
    public void Picture_fills_the_window_at_every_size_until_it_is_closed(bool onCard)
    {
        Stage.Reset();
        Stage.Surround = Red;
        using var window = GameWindow.Open("花札", 270, 480, onCard: onCard);
        // Known before the first frame, for the pictures that are loaded until then.
        Assert.Equal(270f / 480, (float)window.PixelSize.Width / window.PixelSize.Height, 0.01f);
        Assert.True(window.NextFrame());
        AssertFilled(window);

        Raylib.SetWindowSize(400, 500);
        // The new size arrives some frames after it was asked for. The loop stops as soon as it is
        // there, and the assertion below fails if 60 frames were not enough.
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

    /// <summary>
    /// Only the ratio of the sides is compared, so a screen that scales its pixels makes no
    /// difference. The remembered 300 by 400 gives 0.75, the default 270 by 480 gives 0.5625, and
    /// the tolerance of 0.01 keeps them apart.
    /// </summary>
    [ScreenTheory]
    [InlineData("10 20 300 400", 300, 400)]
    // As after a larger screen was unplugged.
    [InlineData("10 20 300 9000", 270, 480)]
    [InlineData("9000 20 300 400", 270, 480)]
    public void Opens_where_it_was_if_it_fits_there(string place, int width, int height)
    {
        using var home = new PlayerFolder();
        // Has to be stored before the window is opened, since the place is taken up while opening.
        Preferences.Set("window", place);
        using var window = GameWindow.Open("花札", 270, 480, remembersPlace: true);
        for (int frame = 0; frame < 10; frame++)
        {
            window.NextFrame();
            window.Present();
        }
        Assert.Equal((float)width / height, (float)window.PixelSize.Width / window.PixelSize.Height, 0.01f);
    }

    [ScreenFact]
    public void A_chosen_size_ends_the_full_screen_and_leaves_room_for_the_bar_of_the_window()
    {
        using var window = GameWindow.Open("花札", 270, 480);
        // Puts the window into the borderless full screen, which the first Choose must end before
        // the new size can hold.
        Raylib.ToggleBorderlessWindowed();
        Choose(300, 400);
        Assert.False(Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode));

        // At the very top of the screen there is no room for a title bar, so choosing a size has
        // to move the window down, here by 20 to 100.
        Raylib.SetWindowPosition(0, 0);
        Choose(400, 500);
        Assert.InRange(Raylib.GetWindowPosition().Y, 20, 100);

        void Choose(int width, int height)
        {
            // A condition that is never met lets all 60 frames run, so that an earlier change of
            // the window has settled before the next size is asked for.
            Show(static () => false);
            Desktop.ResizeWindow(width, height);
            Show(() => window.PixelSize == new SKSizeI(width, height));
            Assert.Equal(new SKSizeI(width, height), window.PixelSize);
        }

        // Runs frames until the condition holds, but 60 at most. It doesn't fail by itself; the
        // caller has to assert the result.
        void Show(Func<bool> isOver)
        {
            for (int frame = 0; frame < 60 && !isOver(); frame++)
            {
                window.NextFrame();
                window.Present();
            }
        }
    }

    [ScreenTheory, InlineData(true), InlineData(false)]
    public void Pictures_are_ready_before_they_are_shown_and_as_fine_as_the_window_needs(bool onCard)
    {
        const float density = 1.25f;
        using var window = GameWindow.Open("花札", 270, 480, onCard: onCard);
        // Asks for a size and runs at least one frame, then stops once the window has it. Going
        // through NextFrame keeps the stage at the same size as the window.
        void Show(int width, int height)
        {
            Raylib.SetWindowSize(width, height);
            for (int frame = 0; frame < 60; frame++)
            {
                NextFrame();
                if (window.PixelSize == new SKSizeI(width, height)) break;
            }
        }
        // SetScreen stands between the two calls so that the stage knows the size of this frame
        // before it is presented.
        void NextFrame()
        {
            window.NextFrame();
            Stage.SetScreen(window.PixelSize.Width, window.PixelSize.Height);
            window.Present();
        }

        Show(270, 480);
        var pixels = new Pixels(Stripes(512), density);
        // Nothing is decoded on creation. One frame must be enough to end the waiting, which the
        // next lines check.
        Assert.True(pixels.IsWaiting);
        NextFrame();
        Assert.False(pixels.IsWaiting);
        // In the small window a quarter of the detail is enough: 512 / 4 = 128 pixels a side.
        Assert.Equal((4, 128), (pixels.Coarseness, pixels.Drawn.Width));
        AssertStriped(pixels.Drawn, onCard);
        // Of a picture with wide borders there is still something left to stretch.
        var bordered = new Sprite { Name = "bordered", Pixels = pixels, Source = new(0, 0, 512, 512), Size = new(512, 512), Slice = new(255, 255, 255, 255) };
        // Borders of 255 leave 2 of the 512 pixels in the middle. At a coarseness of 4 each border
        // is 63.75 wide, so rounding both lines to 64 would make them meet and leave nothing to
        // stretch.
        Assert.All([bordered.Lattice.XDivs, bordered.Lattice.YDivs], static lines => Assert.True(lines[0] < lines[1]));

        Show(1080, 1920);
        // The finer picture may take many frames to arrive, so up to 600 are allowed until the
        // coarseness is down to 1, which is the full 512 pixels.
        for (int frame = 0; frame < 600 && pixels.Coarseness > 1; frame++) NextFrame();
        Assert.Equal((1, 512), (pixels.Coarseness, pixels.Drawn.Width));
        AssertStriped(pixels.Drawn, onCard);
    }

    /// <summary>An image file whose upper half is red and whose lower half is black.</summary>
    static byte[] Stripes(int side)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        surface.Canvas.Clear(SKColors.Black);
        surface.Canvas.DrawRect(0, 0, side, side / 2, new SKPaint { Color = Red });
        using var image = surface.Snapshot();
        return image.Encode(SKEncodedImageFormat.Webp, 100).ToArray();
    }

    static void AssertStriped(SKImage image, bool onCard)
    {
        // With onCard the image has to be a texture, without it plain memory. It is copied to
        // memory below because single pixels are read from a bitmap.
        Assert.Equal(onCard, image.IsTextureBacked);
        using var raster = image.ToRasterImage(true);
        using var pixels = SKBitmap.FromImage(raster);
        // Looks at the two rows on either side of the edge: at a height of 128, row 63 is the last
        // red one and row 64 the first black one. A shift by one row or a blurred edge would fail.
        Assert.Equal(Red, pixels.GetPixel(image.Width / 3, image.Height / 2 - 1));
        Assert.Equal(SKColors.Black, pixels.GetPixel(image.Width / 3, image.Height / 2));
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
        AssertRed(pixels.GetPixel(0, 0));
        AssertRed(pixels.GetPixel(window.PixelSize.Width - 1, window.PixelSize.Height - 1));
        window.Present();

        // The sides of the stage are shaded in its own colour, which may round it.
        static void AssertRed(SKColor color) => Assert.Equal([Red.Red, Red.Green, Red.Blue], (int[])[color.Red, color.Green, color.Blue], static (a, b) => Math.Abs(a - b) <= 1);
    }
}

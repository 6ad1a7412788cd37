/*
 * Writes a film of two pictures, reads it back and plays it in a FilmView on the stage. One pixel
 * of the stage tells which picture is showing, and a counter on Ended tells that the end comes
 * just once.
 */
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class FilmTests : StageTest
{
    [Fact]
    public void A_film_shows_its_pictures_in_time_and_ends()
    {
        static byte[] Picture(SKColor color)
        {
            using var surface = SKSurface.Create(new SKImageInfo(4, 4));
            surface.Canvas.Clear(color);
            using var data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
            return data.ToArray();
        }

        // Red starts at 0 and blue at 0.5 s, and the film lasts 1 s.
        var film = Film.Read(Film.Write([(0, Picture(SKColors.Red)), (0.5f, Picture(SKColors.Blue))], 1));
        var view = new FilmView();
        int ends = 0;
        view.Ended += () => ends++;
        Stage.Place(new("film") { Place = Place.Fill(), Components = { view } });
        view.Play(film);
        SKColor Seen()
        {
            using var image = Stage.TakePicture();
            using var bitmap = SKBitmap.FromImage(image);
            return bitmap.GetPixel(270, 480);
        }

        Frames(10);
        Assert.Equal(SKColors.Red, Seen());
        view.Pause();
        // Unpaused, 60 frames at 60 a second would run past the end; only the 10 + 20 others
        // count.
        Frames(60);
        Assert.Equal((SKColors.Red, true), (Seen(), view.IsPaused));
        view.Resume();
        Frames(20);
        Assert.Equal(SKColors.Blue, Seen());
        Frames(40);
        Assert.Equal((1, false), (ends, view.IsPlaying));
        Assert.Throws<InvalidDataException>(() => Film.Read([1, 2, 3]));
    }
}

using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class TextFieldTests : StageTest
{
    [Fact]
    public void Takes_what_is_typed_while_it_has_the_focus()
    {
        var label = new Label();
        var field = new TextField { Label = label };
        field.Edit.Limit = 5;
        string submitted = "";
        field.Submitted += text => submitted = text;
        Stage.Place(new("field") { Place = Place.Centre(400, 100), Components = { field }, Children = { new SceneObject("text") { Place = Place.Fill(), Components = { label } } } });
        Frames(2);
        Input.Feed.Type("x");
        Frames(2);
        Assert.Equal("", field.Text);
        Input.Feed.Tap(Stage.WorldToScreen(default));
        Frames(3);
        Assert.True(field.IsFocused && Input.IsTyping);
        Input.Feed.Type("花札こいこい");
        Frames(2);
        Input.Feed.Press(Key.Backspace);
        Frames(1);
        Input.Feed.Release(Key.Backspace);
        Input.Feed.Press(Key.Enter);
        Frames(2);
        Assert.Equal("花札こい", label.Text);
        Assert.Equal("花札こい", submitted);
        Input.Feed.Tap(Stage.WorldToScreen(new(0, 500)));
        Frames(3);
        Assert.False(field.IsFocused || Input.IsTyping);
    }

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
        Frames(20);
        Assert.Equal(SKColors.Blue, Seen());
        Frames(40);
        Assert.Equal((1, false), (ends, view.IsPlaying));
        Assert.Throws<InvalidDataException>(() => Film.Read([1, 2, 3]));
    }
}

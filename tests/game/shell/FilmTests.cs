/*
 * Shows films in the window for the rules, with a small web server that sends whatever bytes the
 * test has put into its film field. The constructor signs in and points the player's movie_url at
 * that server, so a test sets the bytes first and opens the window afterwards. One test watches a
 * film to its end and one sends bytes that are no film. The last opens the window through the
 * panel with quick taps.
 */
using SkiaSharp;

namespace Zuvanta.Tests;

public sealed class FilmTests : ServerStage
{
    readonly WebServer films;
    byte[] film = [];

    public FilmTests()
    {
        SignIn();
        // The lambda reads the field at each request, not now, so a test can still choose its film
        // after the constructor has run.
        films = new(context => context.Response.Close(film, willBlock: false));
        client.userDataFromServer!.movie_url = films.Url;
    }

    public override void Dispose()
    {
        films.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_server_can_show_a_film_of_its_own_which_counts_when_it_has_been_seen_to_its_end()
    {
        film = Film.Write([(0, Picture(16, 9))], 6);
        bool isClosed = false;
        Open(() => isClosed = true);
        Assert.True(driver.WaitUntil(static () => Driver.Find("movie/picture") != null));
        var picture = Driver.Find("movie/picture")!;
        // The picture is turned by 90 degrees, so its height of 9 has to fill 1080 units, which
        // makes a scale of 120.
        Assert.Equal((90f, 1080 / 9f), (picture.Rect.Rotation, picture.Rect.Scale.X));

        // One tap asks nothing; the question comes with the second.
        driver.Wait(0.5f);
        driver.Tap("movie");
        driver.Wait(0.5f);
        Assert.Null(BoxText);
        driver.Tap("movie");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // It stands still while the player thinks it over.
        driver.Wait(10);
        // Answer 1 goes on with the film, which then has to close by itself.
        Answer(1);
        Assert.False(isClosed);
        Assert.True(driver.WaitUntil(() => isClosed, 10));
        client.ExecuteMissionUpdates();
        Assert.True(driver.WaitUntil(() => Asked.Contains("POST mission/update_ex")));
        Assert.Equal("""{"check_data":{"87":{"000":1}}}""", LastRequestTo("mission/update_ex").Body);
    }

    [Fact]
    public void The_game_shows_its_own_film_when_that_of_the_server_cannot_be_played()
    {
        film = [1, 2, 3];
        using var log = new LogCapture();
        Open(static () => { });
        Assert.True(driver.WaitUntil(static () => Stage.Find<StreamingVideoWindow>() is { line.Text.Length: > 0 }));
        Assert.Contains(log.Lines, static line => line.Contains("The film of the rules can't be played"));
    }

    [Fact]
    public void Two_quick_taps_open_one_film()
    {
        ControllerBase.start<HowToPanelController>();
        driver.Wait(1);
        for (int i = 0; i < 2; i++)
        {
            // Feeds the tap directly and steps six frames, 0.1 seconds, so the second tap comes
            // while the first window may still be loading.
            Input.Feed.Tap(Stage.WorldToScreen(Driver.Find("movie")!.Rect.WorldPosition));
            // Without the driver, which lets everything be loaded before the next frame.
            for (int frame = 0; frame < 6; frame++) Stage.Step(1 / 60f);
        }
        driver.Wait(1);
        Assert.Single(Stage.FindAll<StreamingVideoWindow>());
    }

    static void Open(Action closed) => client.Run(StreamingVideoWindow.OpenAsync(closed));

    static byte[] Picture(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}

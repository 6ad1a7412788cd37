/*
 * Loads pictures over HTTP from a small local server and checks that they are fetched once and
 * that failures give null. Fetch turns the asynchronous load into a plain call by running frames
 * until the callback has come.
 */
namespace Zuvanta.Tests;

public sealed class WebPictureTests : GameStage, IDisposable
{
    readonly PlayerFolder player = new();
    readonly CAsset.Pool pool = new();
    readonly PictureServer server = new();

    public void Dispose()
    {
        server.Dispose();
        player.Dispose();
    }

    [Fact]
    public void A_picture_is_fetched_once_and_then_kept()
    {
        Assert.Equal(3, Fetch(server.Picture)!.Image.Width);
        Assert.Equal(3, Fetch(server.Picture)!.Image.Width);
        // Once the pool has let go and the cache is declined, the picture must still come without
        // a second request.
        pool.release(true);
        Assert.Equal(3, Fetch(server.Picture, useCache: false)!.Image.Width);
        Assert.Equal(1, server.Requests);
    }

    [Fact]
    public void What_cant_be_had_is_none()
    {
        using var log = new LogCapture();
        Assert.Null(Fetch(server.Missing));
        Assert.Null(Fetch(""));
        Assert.Null(Fetch("no address"));
        driver.Wait(1);
        Assert.Null(Stage.Find<ConnectEffect>());
    }

    Sprite? Fetch(string url, bool useCache = true)
    {
        Sprite? picture = null;
        // Null is a valid answer, so a separate flag tells when the load is over.
        bool isDone = false;
        MemoryManager.init();
        MemoryManager.instance!.Run(CAsset.loadWebTextureAsync(url, pool, loaded => (picture, isDone) = (loaded, true), useCache));
        while (!isDone)
        {
            // The request runs in real time, so the loop gives it a moment between frames.
            Thread.Sleep(1);
            driver.Frame();
        }
        return picture;
    }
}

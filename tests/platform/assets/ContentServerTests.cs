/*
 * Plays an update from a server against two packed folders: one stands for the installed content,
 * the other is offered by a small local web server. The constructor points the static
 * ContentServer and Catalogue at them and puts in a provider that downloads bundles into the
 * cache. The tests then go through checking, updating, measuring and downloading, or see what is
 * left when the server is gone. Dispose puts the static settings back, since they would outlive
 * the test.
 */
namespace Zuvanta.Platform.Tests;

public sealed class ContentServerTests : IDisposable
{
    readonly ContentFixture installed = new();
    readonly ContentFixture offered = new();
    readonly PlayerFolder player = new();
    readonly WebServer server;

    public ContentServerTests()
    {
        installed.Add("text/Game/rules.txt", "old rules").Add("text/Old/song.txt", "unchanged").Add("labels.json", """{ "download": [] }""").Pack();
        offered.Add("text/Game/rules.txt", "new rules")
            .Add("text/Event/summer.txt", "fireworks")
            .Add("text/Old/song.txt", "unchanged")
            .Add("labels.json", """{ "download": ["*"] }""")
            .Pack();
        // Only the last part of the requested path counts, so each packed file is served by its
        // bare name.
        server = new WebServer(context =>
            context.Response.Close(File.ReadAllBytes(Path.Combine(offered.Packed, Path.GetFileName(context.Request.Url!.AbsolutePath))), willBlock: false));
        ContentServer.Url = server.Url;
        Catalogue.Open(installed.Packed);
        Catalogue.BundleProvider = new FetchingProvider();
    }

    public void Dispose()
    {
        // What is no longer used is let go first, before the provider is swapped and the folders
        // are deleted.
        Catalogue.ReleaseUnused();
        Catalogue.BundleProvider = new LocalBundleProvider();
        ContentServer.Url = null;
        server.Dispose();
        installed.Dispose();
        offered.Dispose();
        player.Dispose();
    }

    [Fact]
    public void New_content_is_found_measured_fetched_once_and_kept()
    {
        // The installed labels list nothing under "download", so there is nothing to fetch before
        // the update.
        Assert.Equal(0, Finish(ContentServer.GetDownloadSize("download")));
        Assert.Equal("old rules", Catalogue.LoadNow<string>("Game/rules").Result);

        Assert.Single(Finish(ContentServer.CheckForUpdates())!);
        Assert.True(Finish(ContentServer.Update()));
        Assert.Empty(Finish(ContentServer.CheckForUpdates())!);

        var locations = Finish(ContentServer.GetLocations("download"))!;
        // The offered texts lie in three bundles: Game, Event and Old. Old has the same content as
        // the installed one, so it counts as a location but adds nothing to the size.
        Assert.Equal(3, locations.GroupBy(location => location.DependencyHashCode).Count());
        Assert.Equal(offered.ReadIndex().Bundles.Where(bundle => bundle.Key != "Old").Sum(bundle => bundle.Value.Size), Finish(ContentServer.GetDownloadSize("download")));

        var download = ContentServer.Download(locations);
        Finish(download);
        Assert.Equal((LoadStatus.Succeeded, 1f), (download.Status, download.Progress));
        Assert.Equal(0, Finish(ContentServer.GetDownloadSize("download")));

        // The next start has it without asking the server.
        server.Dispose();
        // The installed folder is opened again, yet the new texts come out, so both the updated
        // catalogue and the fetched bundles must have been kept.
        Catalogue.Open(installed.Packed);
        Assert.Equal("new rules", Catalogue.LoadNow<string>("Game/rules").Result);
        Assert.Equal("fireworks", Catalogue.LoadNow<string>("Event/summer").Result);
    }

    [Fact]
    public void Without_an_answer_the_installed_content_stays_in_use()
    {
        // Dispose stops the server once more after the test, so WebServer has to stand a second
        // call.
        server.Dispose();
        using var log = new LogCapture();
        var update = ContentServer.Update();
        Finish(update);
        Assert.Equal(LoadStatus.Failed, update.Status);
        Assert.Equal("old rules", Catalogue.LoadNow<string>("Game/rules").Result);

        // A key nobody knows shows as the handle's error, there without waiting, and isn't thrown.
        var unknown = ContentServer.GetDownloadSize("no such label");
        Assert.Equal("no such label", Assert.IsType<InvalidKeyException>(unknown.Error).Key);
    }

    static T? Finish<T>(AssetHandle<T> handle)
    {
        handle.Wait();
        return handle.Result;
    }

    /// <summary>Fetches remote bundles into the cache and opens them there, as the game's own provider does.</summary>
    sealed class FetchingProvider : IBundleProvider
    {
        readonly LocalBundleProvider local = new();

        public void Provide(ProvideHandle handle)
        {
            var (name, path, info) = handle.Location;
            if (!handle.Location.IsRemote)
            {
                local.Provide(handle);
                return;
            }
            string file = BundleCache.FileOf(name, info.Hash);
            // A bundle is looked up by name and hash, so changed content under an old name is
            // fetched again.
            if (BundleCache.Contains(name, info.Hash))
            {
                Complete(handle, file);
                return;
            }
            var request = new WebRequest("GET", path) { DownloadFile = file };
            handle.ProgressCallback = () => request.Progress;
            // Returning false means that the download is still running and the question has to be
            // asked again. The folder is added to the cache before the handle completes, so that
            // later calls find the bundle by Contains and skip the request.
            handle.WaitForCompletionCallback = () =>
            {
                if (!request.IsDone) return false;
                if (request.Result == WebResult.Success) BundleCache.Add(Path.GetDirectoryName(file)!);
                Complete(handle, file);
                return true;
            };
            request.Send();
        }

        /// <summary>
        /// Bundles opened here go back through the local provider as well, whichever way they were
        /// provided.
        /// </summary>
        public void Release(BundleLocation? location, IBundleResource? resource) => local.Release(location, resource);

        static void Complete(ProvideHandle handle, string file) =>
            handle.Complete(new Resource(new BundleFile(File.OpenRead(file))));

        sealed record Resource(BundleFile Bundle) : IBundleResource
        {
            public BundleFile GetAssetBundle() => Bundle;
        }
    }
}

/*
 * Sends real requests to a small server within the test and checks result, status, content and
 * files. The server's handler plays the other side, including broken and missing answers. Finish
 * sends a request and runs the dispatcher on the test's thread until the callback has come.
 * Downloads and cached pictures go under the player folder, which each test has for itself and
 * disposes of at the end.
 */
using System.Net;
using System.Text;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class WebRequestTests : IDisposable
{
    readonly PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void Sends_method_headers_and_body_and_tells_the_answer_on_the_main_thread()
    {
        using var server = new WebServer(context =>
        {
            using var reader = new StreamReader(context.Request.InputStream);
            // The server sends back what it received, so one comparison covers method, headers,
            // body and the decoding of the answer.
            Answer(context, 200, $"{context.Request.HttpMethod} {context.Request.ContentType} {context.Request.Headers["x-key"]} {reader.ReadToEnd()}");
        });
        var request = new WebRequest("POST", server.Url) { Body = Encoding.UTF8.GetBytes("花札") };
        request.SetHeader("Content-Type", "application/json");
        request.SetHeader("x-key", "abc");
        int thread = 0;
        request.WhenDone(() => thread = Environment.CurrentManagedThreadId);
        Finish(request);
        Assert.Equal((WebResult.Success, 200, "POST application/json abc 花札"), (request.Result, request.Status, request.Text));
        // Callbacks must come through the dispatcher that Finish runs on this thread, not on a
        // network thread.
        Assert.Equal(Environment.CurrentManagedThreadId, thread);
    }

    [Fact]
    public void A_server_on_this_machine_is_asked_without_the_systems_proxy()
    {
        var before = HttpClient.DefaultProxy;
        // Nothing is expected to listen at this proxy, so an answer from the local server shows
        // that the request went past it. The setting holds for the whole process and has to be put
        // back afterwards.
        HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:1");
        try
        {
            using var server = new WebServer(context => Answer(context, 200, "here"));
            Assert.Equal("here", Finish(new WebRequest("GET", server.Url)).Text);
            Assert.Equal(WebResult.ConnectionError, Finish(new WebRequest("GET", "http://game.invalid/")).Result);
        }
        finally
        {
            HttpClient.DefaultProxy = before;
        }
    }

    [Fact]
    public void A_download_that_was_cut_off_goes_on_where_it_was()
    {
        // The numbers wrap round at 256 and neighbours differ, so a rest joined on at a shifted
        // place would show in the comparison.
        byte[] whole = [.. Enumerable.Range(0, 300_000).Select(static i => (byte)(i * 7))];
        string file = Path.Combine(player.Path, "bundle");
        var asked = new List<string?>();
        using var server = new WebServer(context =>
        {
            lock (asked) asked.Add(context.Request.Headers["Range"]);
            // Cuts the number out of the header: "bytes=65536-" gives 65536. The server asks the
            // header because the client decides how much of the first part it has kept.
            int from = context.Request.Headers["Range"] is { } range ? int.Parse(range["bytes=".Length..^1]) : 0;
            context.Response.StatusCode = from > 0 ? 206 : 200;
            context.Response.ContentLength64 = whole.Length - from;
            // The first answer promises 300,000 bytes, writes 100,000 and breaks off; the second
            // sends the rest under status 206.
            context.Response.OutputStream.Write(whole, from, from > 0 ? whole.Length - from : 100_000);
            if (from == 0) context.Response.Abort();
            else context.Response.Close();
        });
        WebRequest Request() => new("GET", server.Url) { DownloadFile = file, IsResumable = true };
        Assert.Equal(WebResult.ConnectionError, Finish(Request()).Result);
        // What has come so far must not stand under the final name, where it could be taken for a
        // whole file.
        Assert.False(File.Exists(file));
        var second = Finish(Request());
        // The count includes the bytes kept from the first attempt.
        Assert.Equal((WebResult.Success, whole.Length), (second.Result, second.DownloadedBytes));
        Assert.Equal(whole, File.ReadAllBytes(file));
        Assert.Null(asked[0]);
        Assert.NotNull(asked[1]);
    }

    [Fact]
    public void Every_failure_has_its_kind()
    {
        using var server = new WebServer(context =>
        {
            // Returning without an answer leaves the request open, so that it can run into its
            // timeout or be aborted.
            if (context.Request.Url!.AbsolutePath == "/slow") return;
            Answer(context, context.Request.Url.AbsolutePath == "/maintenance" ? 503 : 200, "no picture");
        });
        var refused = Finish(new WebRequest("GET", "http://127.0.0.1:1/"));
        Assert.Equal((WebResult.ConnectionError, 0), (refused.Result, refused.Status));

        // A malformed address is told as a result like other failures, with status 0, and not
        // thrown at the caller.
        var wrong = Finish(new WebRequest("GET", "not an address"));
        Assert.Equal((WebResult.ConnectionError, 0), (wrong.Result, wrong.Status));

        var late = Finish(new WebRequest("GET", server.Url + "slow") { Timeout = 0.05f });
        Assert.Equal((WebResult.ConnectionError, WebRequest.TimeoutError), (late.Result, late.Error));

        var aborted = new WebRequest("GET", server.Url + "slow");
        // The abort comes before Finish sends the request; it must still count then, and the
        // callback must still come.
        aborted.Abort();
        Assert.Equal((WebResult.ConnectionError, WebRequest.AbortedError), (Finish(aborted).Result, aborted.Error));

        var status = Finish(new WebRequest("GET", server.Url + "maintenance"));
        // An answer with an error status keeps its text, so a caller can show what the server
        // said.
        Assert.Equal((WebResult.ProtocolError, 503, "no picture"), (status.Result, status.Status, status.Text));

        // The answer arrives with status 200 but is no picture, which makes it an error of the
        // data and not of the connection.
        Assert.Equal(WebResult.DataError, Finish(new PictureRequest(server.Url, useCache: true)).Result);
    }

    [Fact]
    public void A_download_goes_to_its_file_and_leaves_none_behind_when_it_breaks_off()
    {
        using var server = new WebServer(context =>
        {
            // Both answers promise 100,000 bytes; the broken one ends after half of them, which
            // the client can tell by the length.
            context.Response.ContentLength64 = 100_000;
            context.Response.OutputStream.Write(new byte[50_000]);
            if (context.Request.Url!.AbsolutePath == "/broken") context.Response.Abort();
            else
            {
                context.Response.OutputStream.Write(new byte[50_000]);
                context.Response.Close();
            }
        });
        // The test does not make the downloads folder itself.
        string file = Path.Combine(player.Path, "downloads", "bundle");
        var broken = Finish(new WebRequest("GET", server.Url + "broken") { DownloadFile = file });
        Assert.Equal(WebResult.ConnectionError, broken.Result);
        Assert.False(File.Exists(file));

        var whole = Finish(new WebRequest("GET", server.Url) { DownloadFile = file });
        Assert.Equal((WebResult.Success, 100_000L, 1f), (whole.Result, whole.DownloadedBytes, whole.Progress));
        Assert.Equal(100_000, new FileInfo(file).Length);
    }

    [Fact]
    public void A_picture_comes_from_the_cache_unless_that_is_damaged()
    {
        using var bitmap = new SKBitmap(30, 20);
        bitmap.Erase(SKColors.Red);
        byte[] png = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        int asked = 0;
        using var server = new WebServer(context =>
        {
            Interlocked.Increment(ref asked);
            context.Response.Close(png, willBlock: false);
        });
        PictureRequest Fetch() => Finish(new PictureRequest(server.Url + "banner.png", useCache: true));

        Assert.Equal(30, Fetch().Picture!.Size.X);
        Assert.Equal(30, Fetch().Picture!.Size.X);
        // The second fetch came from the cache, so the server was asked once.
        Assert.Equal(1, asked);

        // Single also checks that one picture makes one cache file. The damaged file must lead to
        // a new request whose answer replaces it: the third fetch asks the server, the fourth does
        // not, and the count ends at 2.
        File.WriteAllText(Directory.GetFiles(Path.Combine(player.Path, "cache", "uwr")).Single(), "damaged");
        Assert.Equal(30, Fetch().Picture!.Size.X);
        Assert.Equal(30, Fetch().Picture!.Size.X);
        Assert.Equal(2, asked);
    }

    /// <summary>
    /// The callback is registered before sending, so it cannot be missed. It arrives through
    /// RunPending, so the loop has to call that again and again instead of just waiting, and it
    /// ends when the request does, whether by answer, failure, timeout or abort.
    /// </summary>
    static T Finish<T>(T request) where T : WebRequest
    {
        bool done = false;
        request.WhenDone(() => done = true);
        request.Send();
        SpinWait.SpinUntil(() =>
        {
            Dispatcher.RunPending();
            return done;
        });
        return request;
    }

    static void Answer(HttpListenerContext context, int status, string text)
    {
        // The status has to be set first, since closing sends the headers together with the body.
        context.Response.StatusCode = status;
        context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: false);
    }
}

/*
 * Starts a real server on a temporary folder, puts one bundle in its content folder and fetches
 * over HTTP, first a part of it, then paths that climb towards settings.json. Dispose removes the
 * folder once the test has stopped the server.
 */
using System.Net;
using System.Net.Http.Headers;

namespace Zuvanta.Server.Tests;

public sealed class ServedContentTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("content-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task Newer_content_can_be_fetched_in_parts_and_nothing_beside_it()
    {
        var settings = ServerSettings.Load(folder);
        settings.Port = 0;
        Directory.CreateDirectory(settings.ContentFolder);
        await File.WriteAllTextAsync(Path.Combine(settings.ContentFolder, "cards.bundle"), "0123456789");
        await using var server = await GameServer.Start(settings);
        using var client = new HttpClient();

        // The range starts at byte 4 and has no end, so of the ten digits the last six come back
        // with status 206.
        using var request = new HttpRequestMessage(HttpMethod.Get, server.Address + GameServer.ContentPath + "/cards.bundle") { Headers = { Range = new RangeHeaderValue(4, null) } };
        using var reply = await client.SendAsync(request);
        Assert.Equal((HttpStatusCode.PartialContent, "456789"), (reply.StatusCode, await reply.Content.ReadAsStringAsync()));
        // Uri shortens the first path to /settings.json before it is sent, while the third keeps
        // its %2f.
        foreach (string path in new[] { "/content/../settings.json", "/content/%2e%2e/settings.json", "/content/..%2fsettings.json" })
            Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync(server.Address + path)).StatusCode);
    }
}

/*
 * Gives derived tests a client that counts as signed in and a local server to talk to. A test
 * queues its answers with Reply and sends with Ask, which runs frames until the status is over.
 * Meanwhile Answer notes each request and takes the next reply. Both queues are concurrent because
 * the server and the test use them at the same time.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;

namespace Zuvanta.Tests;

/// <summary>A signed-in client and a server whose replies the test decides.</summary>
public abstract class ServedGame : GameStage, IDisposable
{
    protected readonly ConcurrentQueue<Request> requests = [];
    readonly ConcurrentQueue<(int Status, string Body)> replies = [];
    readonly WebServer server;
    readonly LocalFiles files = new();

    protected ServedGame()
    {
        // The server comes first, since the settings need its address.
        server = new(Answer);
        ApiSettings.Use(new() { Address = server.Url.TrimEnd('/'), ApiKey = "sesame" });
        OutGameAPIDataManager.CreateInstance();
        // The replies come in real time.
        driver.BeforeFrame = static () => Thread.Sleep(1);
        // Takes the place of a sign-in, so no such request appears in the queue.
        client.userDataFromServer = new() { user_id = "U 1" };
        (client.authorizationComplete, client.cachedCsrfToken) = (true, "t0");
    }

    protected static OutGameAPIDataManager client => OutGameAPIDataManager.instance!;

    /// <summary>What the server answers next.</summary>
    protected void Reply(string body, int status = 200) => replies.Enqueue((status, body));

    /// <summary>Sends a request and waits until it is over.</summary>
    protected void Ask(IEnumerator<Wait> steps, OutGameAPIRequestStatus status)
    {
        client.Run(steps);
        Assert.True(driver.WaitUntil(() => status.IsOver));
    }

    public virtual void Dispose()
    {
        ApiSettings.Use(new());
        server.Dispose();
        files.Dispose();
    }

    void Answer(HttpListenerContext context)
    {
        using var reader = new StreamReader(context.Request.InputStream);
        string? signature = context.Request.Headers["Authorization"]?["Basic ".Length..];
        // Noted before the reply goes out, so a test that has seen its status end finds the
        // request here.
        requests.Enqueue(new($"{context.Request.HttpMethod} {context.Request.RawUrl}", reader.ReadToEnd(), context.Request.Headers["tamsu-nezumi"],
            signature == null ? null : Encoding.Latin1.GetString(Convert.FromBase64String(signature))));
        // Replies go by order, not by path: one must be queued for each request, and an empty
        // queue gives a 500 without a body.
        var (status, body) = replies.TryDequeue(out var next) ? next : (500, "");
        context.Response.StatusCode = status;
        context.Response.Close(Encoding.UTF8.GetBytes(body), willBlock: true);
    }

    /// <summary>
    /// Line holds the method and the raw address with its query; Player is the decoded signature,
    /// null for an unsigned request.
    /// </summary>
    protected sealed record Request(string Line, string Body, string? Key, string? Player);
}

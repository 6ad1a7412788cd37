using System.Collections.Concurrent;
using System.Net;
using System.Text;

namespace Zuvanta.Tests;

/// <summary>A stage with the client of the game server, and a server whose replies the test decides.</summary>
public abstract class ServerStage : GameStage, IDisposable
{
    protected const string Authorized = """{"user_id":"koharu","csrf_token":"t1","user_data":{"profile":{"main_character":"10010011"}}}""";

    readonly LocalFiles files = new();
    readonly WebServer server;
    readonly ConcurrentQueue<Request> requests = new();
    int held;

    protected ServerStage()
    {
        server = new WebServer(Reply);
        ApiSettings.Use(new() { Address = server.Url.TrimEnd('/'), ApiKey = "key", DeveloperWord = "word", FileKeys = Crypto.guids });
        // Or the title might start the server that a test before has asked for.
        ServerLink.OpenLater(static () => ApiSettings.Current);
        OutGameAPIDataManager.CreateInstance();
        client.InitOutGameAPIDataManager();
        // Stage time stands still until the server has answered what it doesn't hold back.
        driver.BeforeFrame = () => Assert.True(SpinWait.SpinUntil(() => Platform.WebRequest.Running <= Volatile.Read(ref held), TimeSpan.FromSeconds(20)));
    }

    protected static OutGameAPIDataManager client => OutGameAPIDataManager.instance!;

    /// <summary>Replies by path: a text, an HTTP status, or both. What isn't here is an empty record.</summary>
    protected ConcurrentDictionary<string, object> Replies { get; } = new();

    /// <summary>While it is set, the server answers only when it is opened.</summary>
    protected ManualResetEventSlim? Held { get; set; }

    /// <summary>The only path that is held back; none for all.</summary>
    protected string? HeldPath { get; set; }

    /// <summary>Method and path of what has been asked, in order.</summary>
    protected string[] Asked => [.. requests.Select(static request => request.ToString())];

    protected Request LastRequest => requests.Last();

    protected IEnumerable<Request> Requests => requests;

    protected Request LastRequestTo(string path) => requests.Last(request => request.Path == path);

    public virtual void Dispose()
    {
        Held?.Set();
        server.Dispose();
        Stage.Reset();
        files.Dispose();
    }

    /// <summary>Starts a request and waits until the player or the caller hears of it.</summary>
    protected T Ask<T>(T status, Func<T, IEnumerator<Wait>> request) where T : OutGameAPIRequestStatus
    {
        client.Run(request(status));
        driver.WaitUntil(() => status.IsOver || BoxText != null);
        return status;
    }

    protected void SignIn()
    {
        Replies["users/authorize"] = Authorized;
        client.AuthorizeUser("koharu", "id", "Android", null);
        Assert.True(driver.WaitUntil(() => client.authorizationComplete));
    }

    /// <summary>Lets the store have something to sell, without which it doesn't open.</summary>
    protected void OpenStore()
    {
        Replies["iap/list"] = """{"iap_key_data":[{"iapid":"gems","androidkey":"gems"}]}""";
        Replies["store/open"] = """{"products":[{"id":"gems","name":"宝玉"}]}""";
    }

    /// <summary>What the box on the screen says; none without one.</summary>
    protected static string? BoxText => Stage.FindAll<MsgBox3>() is [.., { IsShow: true } box] ? box.text.Text : null;

    /// <summary>Presses a button of the box that is shown, and lets it close.</summary>
    protected void Answer(int button)
    {
        Assert.NotNull(BoxText);
        driver.Wait(0.3f);
        driver.Tap($"button{button}");
        driver.Wait(0.3f);
    }

    void Reply(HttpListenerContext context)
    {
        string path = context.Request.Url!.AbsolutePath.Replace("/api/v1/", "").TrimStart('/');
        using var reader = new StreamReader(context.Request.InputStream);
        requests.Enqueue(new(context.Request.HttpMethod, path, context.Request.Url.Query, reader.ReadToEnd(), context.Request.Headers));
        if (Held is { } gate && (HeldPath ?? path) == path)
        {
            Interlocked.Increment(ref held);
            gate.Wait();
            Interlocked.Decrement(ref held);
        }
        var (status, text) = Replies.GetValueOrDefault(path, "{}") switch
        {
            (int code, string body) => (code, body),
            int code => (code, ""),
            var body => (200, (string)body),
        };
        context.Response.StatusCode = status;
        context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: false);
    }

    protected sealed record Request(string Method, string Path, string Query, string Body, System.Collections.Specialized.NameValueCollection Headers)
    {
        /// <summary>Id and token of the player who has signed it; none if nobody has.</summary>
        public string? Player => Headers["Authorization"] is { } header ? Encoding.Latin1.GetString(Convert.FromBase64String(header["Basic ".Length..])) : null;

        public override string ToString() => $"{Method} {Path}";
    }
}

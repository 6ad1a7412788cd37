using System.Net;
using System.Net.Http.Headers;
using System.Text;

namespace Zuvanta.Platform;

/// <summary>One request to a web server. It always ends exactly once; its state may be polled, and <see cref="WhenDone"/> tells the main thread.</summary>
public class WebRequest(string method, string url)
{
    public const string AbortedError = "Request aborted";
    public const string TimeoutError = "Request timeout";

    const int ChunkSize = 32768;

    // Cookies are never kept, so that one account's session can't slip into another's.
    static readonly HttpClient client = NewClient(followsRedirects: true), strictClient = NewClient(followsRedirects: false);

    static int running;

    readonly List<(string Name, string Value)> headers = [];
    readonly CancellationTokenSource stop = new();
    Action? completed;
    Task? work;
    long downloaded;
    long total;
    volatile bool aborted;
    bool finished;

    /// <summary>Asked before each request goes out, to try out bad connections: it may take its time, or throw an <see cref="HttpRequestException"/>.</summary>
    public static Func<WebRequest, Task>? Weather { get; set; }

    /// <summary>How many requests are under way, for whoever has to wait until all is quiet.</summary>
    public static int Running => Volatile.Read(ref running);

    public string Method { get; } = method;

    public string Url { get; } = url;

    public byte[]? Body { get; init; }

    /// <summary>Seconds until the request is given up; 0 for never.</summary>
    public float Timeout { get; init; } = 30;

    /// <summary>Takes an answer that points elsewhere as the answer, so that what is sent reaches nobody else.</summary>
    public bool StaysHere { get; init; }

    /// <summary>Where a successful answer is written instead of being kept in memory; a partial file is removed.</summary>
    public string? DownloadFile { get; init; }

    /// <summary>Keeps what has arrived of a file that was cut off, beside it, and fetches only the rest the next time. For files that never change.</summary>
    public bool IsResumable { get; init; }

    string PartFile => DownloadFile + ".part";

    public WebResult Result { get; private set; }

    public bool IsDone => work is { IsCompleted: true };

    /// <summary>Ends together with the request and never fails; for work outside of the main thread.</summary>
    public Task Ended => work ?? throw new InvalidOperationException($"The request to {Url} wasn't sent.");

    /// <summary>The HTTP status; 0 when there was no answer.</summary>
    public int Status { get; private set; }

    /// <summary>What went wrong; empty after a success.</summary>
    public string Error { get; private set; } = "";

    /// <summary>The body of the answer.</summary>
    public byte[] Data { get; private set; } = [];

    public string Text => Encoding.UTF8.GetString(Data);

    public long DownloadedBytes => Interlocked.Read(ref downloaded);

    /// <summary>From 0 to 1; stays 0 while the server hasn't told the size.</summary>
    public float Progress => IsDone ? 1 : Interlocked.Read(ref total) is > 0 and var all ? Math.Min(1, (float)DownloadedBytes / all) : 0;

    public void SetHeader(string name, string value) => headers.Add((name, value));

    public void Send()
    {
        if (work != null) throw new InvalidOperationException($"The request to {Url} was already sent.");
        Interlocked.Increment(ref running);
        work = Task.Run(Run);
        work.ContinueWith(_ =>
        {
            Dispatcher.Post(Finish);
            Interlocked.Decrement(ref running);
        }, TaskContinuationOptions.ExecuteSynchronously);
    }

    /// <summary>Ends the request as a connection error.</summary>
    public void Abort()
    {
        aborted = true;
        stop.Cancel();
    }

    /// <summary>Runs the action on the main thread once the request has ended; at once when that has already been told.</summary>
    public void WhenDone(Action action)
    {
        if (finished) action();
        else completed += action;
    }

    /// <summary>An answer that needn't be fetched, or none; runs on a worker thread.</summary>
    protected virtual bool TryWithoutWeb() => false;

    /// <summary>Takes in a successful answer on a worker thread; an <see cref="InvalidDataException"/> makes it a data error.</summary>
    protected virtual void Receive(byte[] data)
    {
    }

    static HttpClient NewClient(bool followsRedirects) => new(new SocketsHttpHandler { UseCookies = false, Proxy = RemoteProxy.Instance, AllowAutoRedirect = followsRedirects })
    {
        Timeout = System.Threading.Timeout.InfiniteTimeSpan,
    };

    void Finish()
    {
        finished = true;
        completed?.Invoke();
    }

    async Task Run()
    {
        try
        {
            if (!TryWithoutWeb()) await Fetch().ConfigureAwait(false);
            if (Status is 0 or (>= 200 and < 300)) Result = WebResult.Success;
            else (Result, Error) = (WebResult.ProtocolError, $"HTTP status {Status}");
        }
        catch (OperationCanceledException)
        {
            Fail(WebResult.ConnectionError, aborted ? AbortedError : TimeoutError);
        }
        catch (Exception e) when (e is HttpRequestException or UriFormatException or InvalidOperationException or NotSupportedException)
        {
            Fail(WebResult.ConnectionError, e.Message);
        }
        catch (Exception e)
        {
            // Whatever else happens, whoever waits for the request must hear of its end.
            Fail(WebResult.DataError, e.Message);
        }
    }

    void Fail(WebResult result, string error)
    {
        if (result == WebResult.ConnectionError) Status = 0;
        (Result, Error) = (result, error);
    }

    async Task Fetch()
    {
        if (Weather is { } weather) await weather(this).ConfigureAwait(false);
        if (Timeout > 0) stop.CancelAfter(TimeSpan.FromSeconds(Timeout));
        using var request = new HttpRequestMessage(new HttpMethod(Method), Url);
        if (Body != null || headers.Any(IsContentHeader)) request.Content = new ByteArrayContent(Body ?? []);
        foreach (var header in headers)
        {
            HttpHeaders target = IsContentHeader(header) ? request.Content!.Headers : request.Headers;
            target.TryAddWithoutValidation(header.Name, header.Value);
        }
        long arrived = IsResumable && File.Exists(PartFile) ? new FileInfo(PartFile).Length : 0;
        if (arrived > 0) request.Headers.Range = new RangeHeaderValue(arrived, null);
        using var response = await (StaysHere ? strictClient : client).SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stop.Token).ConfigureAwait(false);
        // A server that can't go on in the middle sends the whole file, and one whose file is shorter nothing.
        if (response.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable) File.Delete(PartFile);
        if (response.StatusCode != HttpStatusCode.PartialContent) arrived = 0;
        Interlocked.Exchange(ref downloaded, arrived);
        Interlocked.Exchange(ref total, arrived + (response.Content.Headers.ContentLength ?? 0));
        if (DownloadFile != null && response.IsSuccessStatusCode) await (IsResumable ? GoOn(response.Content, arrived > 0) : Save(response.Content)).ConfigureAwait(false);
        else
        {
            using var memory = new MemoryStream();
            await Copy(response.Content, memory).ConfigureAwait(false);
            Data = memory.ToArray();
            if (response.IsSuccessStatusCode) Receive(Data);
        }
        Status = (int)response.StatusCode;
    }

    async Task GoOn(HttpContent content, bool appends)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(PartFile))!);
        using (var file = new FileStream(PartFile, appends ? FileMode.Append : FileMode.Create)) await Copy(content, file).ConfigureAwait(false);
        File.Move(PartFile, DownloadFile!, overwrite: true);
    }

    async Task Save(HttpContent content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(DownloadFile!))!);
        try
        {
            using var file = File.Create(DownloadFile!);
            await Copy(content, file).ConfigureAwait(false);
        }
        catch
        {
            File.Delete(DownloadFile!);
            throw;
        }
    }

    async Task Copy(HttpContent content, Stream target)
    {
        using var source = await content.ReadAsStreamAsync(stop.Token).ConfigureAwait(false);
        var chunk = new byte[ChunkSize];
        int count;
        while ((count = await Read(source, chunk).ConfigureAwait(false)) > 0)
        {
            await target.WriteAsync(chunk.AsMemory(0, count), stop.Token).ConfigureAwait(false);
            Interlocked.Add(ref downloaded, count);
        }
    }

    async Task<int> Read(Stream source, byte[] chunk)
    {
        try
        {
            return await source.ReadAsync(chunk, stop.Token).ConfigureAwait(false);
        }
        catch (IOException e)
        {
            // Told apart from a failure to write the file.
            throw new HttpRequestException(e.Message, e);
        }
    }

    static bool IsContentHeader((string Name, string Value) header) =>
        header.Name.StartsWith("Content-", StringComparison.OrdinalIgnoreCase);
}

using System.Diagnostics.CodeAnalysis;
using System.Text.Json;

namespace Zuvanta.Api;

// How every request goes out and comes back. What is different between them stands in Endpoints.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Stands in place of an HTTP status for a reply that can't be read.</summary>
    public const int UnreadableCode = -1;

    /// <summary>The same for a reply in which the server says no.</summary>
    public const int RefusedCode = -2;

    const string DeveloperHeader = "zuvanta", KeyHeader = "tamsu-nezumi";

    /// <summary>Tickets of the requests that go out one at a time; only the first may be on its way.</summary>
    List<long> requestIDs = [];

    long currentRequestID;

    /// <summary>A sign-in is on its way.</summary>
    bool authorizationWaiting;

    /// <summary>Signs the next request; each reply brings a new one.</summary>
    public string cachedCsrfToken { get; set; } = "";

    /// <summary>Asks a developer's own server instead.</summary>
    public bool useLocalURL { get; set; }

    public long AddRequestID()
    {
        requestIDs.Add(++currentRequestID);
        return currentRequestID;
    }

    public bool CanExecuteRequestID(long ticket) => requestIDs.Count == 0 || requestIDs[0] == ticket;

    /// <summary>No request waits for its turn or for its reply.</summary>
    public bool RequestIDsEmpty() => requestIDs.Count == 0;

    public void AdvanceRequestID()
    {
        if (requestIDs.Count > 0) requestIDs.RemoveAt(0);
    }

    public void ClearRequestIDs()
    {
        currentRequestID = 0;
        requestIDs = [];
    }

    /// <summary>The title begins everything anew: whatever an earlier scene has asked for is dropped.</summary>
    public void InitOutGameAPIDataManager()
    {
        StopRoutines();
        Music.StopRoutines();
        SignInServiceMod.instance?.StopRoutines();
        isErrorMessageBusy = authorizationWaiting = false;
        BeginLogin();
    }

    /// <summary>Signs the player in again with what is known from the last time, unless that is already going on.</summary>
    public void RequestAuthorization()
    {
        if (authorizationWaiting) return;
        AuthorizeUser(SettingsSaveDataManager.LoadLocalSaveData().fbname, SignInServiceMod.LastIdToken, SignInServiceMod.OSString, new());
    }

    /// <summary>None for a text that isn't such a record.</summary>
    public static T? fromJson<T>(string json) => TryRead<T>(json, out var record) ? record : default;

    /// <summary>Sends a request with a status of its own, and hands that back to wait for.</summary>
    public OutGameAPIRequestStatus<TReply> Ask<TReply>(ApiRequest<TReply> request)
    {
        Run(Send(request));
        return (OutGameAPIRequestStatus<TReply>)request.Status!;
    }

    /// <summary>Begins one of the requests below, which are given their status, and hands that back to wait for.</summary>
    public OutGameAPIRequestStatus<TReply> Ask<TReply>(Func<OutGameAPIRequestStatus<TReply>, Steps> request)
    {
        var status = new OutGameAPIRequestStatus<TReply>();
        Run(request(status));
        return status;
    }

    /// <summary>Sends a request as its endpoint wants it. The steps end when it is on its way; its status tells the rest.</summary>
    public Steps Send<TReply>(ApiRequest<TReply> request)
    {
        var endpoint = request.Endpoint;
        long ticket = endpoint.IsQueued ? AddRequestID() : 0;
        bool isSent = false;
        try
        {
            if (endpoint.IsQueued) yield return Wait.Until(() => CanExecuteRequestID(ticket));
            for (float patience = endpoint.SignInPatience ?? 0; endpoint.SignInPatience != null && !authorizationComplete; patience -= Stage.Delta)
            {
                if (endpoint.RenewsSignIn) RequestAuthorization();
                if (patience <= 0)
                {
                    if (endpoint.IsSentAnyway) break;
                    Fail(request, ticket, null);
                    yield break;
                }
                yield return Wait.Frame;
            }
            Run(Connect(request, web => Receive(request, ticket, web)));
            isSent = true;
        }
        finally
        {
            // Whoever asked may have gone while the request waited for its turn.
            if (!isSent) requestIDs.Remove(ticket);
        }
    }

    /// <summary>Asks the player what to do about a failed request, which stays pending until then.</summary>
    /// <param name="retry">Gets true if the player wants the request repeated.</param>
    public void HandleServerError(long code, OutGameAPIRequestStatus? status, Action<bool>? retry)
    {
        status ??= new();
        status.failed = false;
        status.responseCode = code;
        status.completed = retry;
        Run(showErrorMessageAsync(status));
    }

    Steps Connect<TReply>(ApiRequest<TReply> request, Action<WebRequest> callback)
    {
        if (OutGameHTTPManager.Instance is not { } http) throw new InvalidOperationException("Nothing can send requests.");
        var (endpoint, settings) = (request.Endpoint, ApiSettings.Current);
        string url = AddressOf(request), body = request.Body == null ? "" : CUtil.toJson(request.Body, prettyPrint: false);
        string userID = userDataFromServer?.user_id ?? "";
        string? player = endpoint.SignedBy == Endpoint.Signature.KeyAndPlayer ? OutGameHTTPManager.Authenticate(userID, cachedCsrfToken) : null;
        return (endpoint.Method, endpoint.SignedBy) switch
        {
            ("GET", Endpoint.Signature.None) => http.GetConnect(url, callback),
            ("GET", Endpoint.Signature.Key or Endpoint.Signature.KeyAndPlayer) => http.APIKeyGetConnect(url, KeyHeader, settings.ApiKey, callback, player),
            ("GET", Endpoint.Signature.Player) => http.AuthenticatedGetConnect(url, userID, cachedCsrfToken, callback),
            ("POST", Endpoint.Signature.None) => http.PostConnect(url, body, callback),
            ("POST", Endpoint.Signature.Key or Endpoint.Signature.KeyAndPlayer) =>
                http.APIKeyPostConnect(url, KeyHeader, settings.ApiKey, body, callback, player),
            ("POST", Endpoint.Signature.Developer) => http.APIKeyPostConnect(url, DeveloperHeader, settings.DeveloperWord, body, callback),
            ("POST", Endpoint.Signature.Player) => http.AuthenticatedPostConnect(url, body, userID, cachedCsrfToken, callback),
            ("DELETE", Endpoint.Signature.Player) => http.AuthenticatedDeleteConnect(url, userID, cachedCsrfToken, callback),
            _ => throw new InvalidOperationException($"{endpoint} can't be sent."),
        };
    }

    string AddressOf<TReply>(ApiRequest<TReply> request)
    {
        var query = request.Query.Select(static pair => $"{pair.Key}={Uri.EscapeDataString(pair.Value)}");
        if (request.Endpoint.HasUserID) query = query.Prepend("user_id=" + Uri.EscapeDataString(userDataFromServer?.user_id ?? ""));
        string address = $"{NetworkGame.GetServerAPIURL()}/api/v1/{request.Endpoint.Path}";
        return string.Join('&', query) is { Length: > 0 } text ? $"{address}?{text}" : address;
    }

    void Receive<TReply>(ApiRequest<TReply> request, long ticket, WebRequest web)
    {
        bool isGood = request.Endpoint.TakesAnySuccess ? web.Status is >= 200 and < 400 : web.Status == 200;
        string text = web.Text;
        if (!isGood) Fail(request, ticket, web.Status);
        else if (text is TReply whole) Take(request, ticket, whole);
        else if (text is "" or "null") Fail(request, ticket, request.Endpoint.EmptyCode);
        else if (!TryRead<TReply>(text, out var reply)) Fail(request, ticket, UnreadableCode);
        else
        {
            // A reply that is refused has its token too.
            TakeToken(reply);
            if (request.Refuse?.Invoke(reply) is { } code and not 0) Fail(request, ticket, code);
            else Take(request, ticket, reply);
        }
    }

    void Take<TReply>(ApiRequest<TReply> request, long ticket, TReply reply)
    {
        requestIDs.Remove(ticket);
        if (request.Status is OutGameAPIRequestStatus<TReply> whole) whole.returnData = reply;
        request.Accept?.Invoke(reply);
        if (request.Status is { } status) status.finished = !status.failed;
    }

    /// <param name="code">None for a failure that nobody is told of.</param>
    void Fail<TReply>(ApiRequest<TReply> request, long ticket, long? code)
    {
        request.Failed?.Invoke();
        if (code is { } told && request.Endpoint.HasDialog)
        {
            // Until the player has decided, the ticket holds back all later requests.
            HandleServerError(told, request.Status, again =>
            {
                requestIDs.Remove(ticket);
                if (again) Run(Send(request));
            });
            return;
        }
        requestIDs.Remove(ticket);
        if (request.Status is { } status) (status.failed, status.responseCode) = (true, code ?? 0);
    }

    void TakeToken<TReply>(TReply reply)
    {
        if (typeof(TReply).GetField(nameof(UserDataJSONFormat.csrf_token))?.GetValue(reply) is string { Length: > 0 } token) cachedCsrfToken = token;
    }

    static bool TryRead<T>(string json, [NotNullWhen(true)] out T? record)
    {
        try
        {
            record = CUtil.fromJson<T>(json);
            return record != null;
        }
        catch (JsonException error)
        {
            // Only the place is told: the text may hold what mustn't be seen.
            DebugLogger.LogError($"{typeof(T).Name} can't be read at {error.Path}, line {error.LineNumber}.");
            record = default;
            return false;
        }
    }
}

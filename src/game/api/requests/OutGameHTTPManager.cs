using System.Text;

namespace Zuvanta.Api;

/// <summary>
/// Sends requests to the game server, each signed in its own way, and hands on whatever becomes of them.
/// A request ends with the routine that sends it.
/// </summary>
public sealed class OutGameHTTPManager : OutGameSingleton<OutGameHTTPManager>
{
    public const string ADCERTISINGID_KEY = "target-app-user-id";

    /// <summary>Seconds after which an answer isn't awaited any more.</summary>
    public float timeout = 30;

    /// <summary>Names this device to the server; most have no such name.</summary>
    public string? advertisingId { get; private set; }

    static (string, string?) Json => ("Content-Type", "application/json");

    public void GetID() => advertisingId = ApiSettings.Current.AdvertisingID;

    /// <summary>The header's value for a player with the token of the last reply.</summary>
    public static string Authenticate(string userID, string token) =>
        "Basic " + Convert.ToBase64String(Encoding.Latin1.GetBytes($"{userID}:{token}"));

    public Steps GetConnect(string url, Action<WebRequest>? callback) => Send("GET", url, null, callback);

    /// <param name="player">Signs for the player too; see <see cref="Authenticate"/>.</param>
    public Steps APIKeyGetConnect(string url, string headerName, string key, Action<WebRequest>? callback, string? player = null) =>
        Send("GET", url, null, callback, (headerName, key), (ADCERTISINGID_KEY, advertisingId), ("Authorization", player));

    public Steps AuthenticatedGetConnect(string url, string userID, string token, Action<WebRequest>? callback) =>
        Send("GET", url, null, callback, ("Authorization", Authenticate(userID, token)));

    public Steps PostConnect(string url, string body, Action<WebRequest>? callback) => Send("POST", url, body, callback, Json);

    public Steps AuthenticatedPostConnect(string url, string body, string userID, string token, Action<WebRequest>? callback) =>
        Send("POST", url, body, callback, Json, ("Authorization", Authenticate(userID, token)));

    /// <inheritdoc cref="APIKeyGetConnect"/>
    public Steps APIKeyPostConnect(string url, string headerName, string key, string body, Action<WebRequest>? callback, string? player = null) =>
        Send("POST", url, body, callback, Json, (headerName, key), (ADCERTISINGID_KEY, advertisingId), ("Authorization", player));

    public Steps AuthenticatedDeleteConnect(string url, string userID, string token, Action<WebRequest>? callback) =>
        Send("DELETE", url, null, callback, Json, ("Authorization", Authenticate(userID, token)));

    protected override void OnWake()
    {
        if (CheckInstance()) GetID();
    }

    Steps Send(string method, string url, string? body, Action<WebRequest>? callback, params (string Name, string? Value)[] headers)
    {
        var request = new WebRequest(method, url) { Timeout = timeout, StaysHere = true, Body = body == null ? null : Encoding.UTF8.GetBytes(body) };
        foreach (var (name, value) in headers)
            if (!string.IsNullOrEmpty(value)) request.SetHeader(name, value);
        request.Send();
        try
        {
            yield return Wait.Until(() => request.IsDone);
        }
        finally
        {
            if (!request.IsDone) request.Abort();
        }
        callback?.Invoke(request);
    }
}

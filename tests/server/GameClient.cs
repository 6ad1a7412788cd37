using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;

namespace Zuvanta.Server.Tests;

/// <summary>A player's game as far as the server sees it: it signs requests and keeps the token of the last reply.</summary>
public sealed class GameClient(string address, ServerSettings settings) : IDisposable
{
    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    readonly HttpClient http = new() { Timeout = TimeSpan.FromSeconds(30) };

    public string User { get; set; } = "";
    public string Password { get; set; } = "";
    public string IdToken { get; set; } = "";

    /// <summary>Signs the next request.</summary>
    public string Token { get; set; } = "";

    /// <summary>What the server told at the last sign-in.</summary>
    public AuthorizedUserDataJSONFormat Told { get; private set; } = new();

    IEnumerable<(string Name, string Value)> Headers =>
    [
        ("tamsu-nezumi", settings.ApiKey),
        ("zuvanta", settings.DeveloperWord),
        ("Authorization", "Basic " + Convert.ToBase64String(Encoding.Latin1.GetBytes($"{User}:{Token}"))),
    ];

    /// <summary>Makes an account, as at the first start of a game, and signs in.</summary>
    public async Task<GameClient> Join(string name = "はなこ", int girl = 3)
    {
        var user = await Post<HostedUser>("/auth/anonymous", new());
        IdToken = (await Post<IdTokenResult>("/auth/id_token", user)).idtoken;
        var account = await Post<NewUserResult>("users", new NewUserInput { user_id = user.uid, idtoken = IdToken, name = name, select_chara_id = girl });
        (User, Password) = (account.user_id, account.password);
        return await Authorize();
    }

    /// <summary>Signs in with the account's password, as at later starts.</summary>
    public async Task<GameClient> LogIn()
    {
        var login = await Post<LoginUserResult>("users/login", new LoginUserInput { user_id = User, password = Password });
        var user = await Post<HostedUser>("/auth/custom", new CustomSignInInput { token = login.custome_token });
        IdToken = (await Post<IdTokenResult>("/auth/id_token", user)).idtoken;
        return await Authorize();
    }

    public async Task<GameClient> Authorize()
    {
        Told = await Post<AuthorizedUserDataJSONFormat>("users/authorize", new AuthorizeUserInput { user_id = User, idtoken = IdToken, os = "Android", app_version_code = 57 });
        return this;
    }

    public Task<T> Get<T>(string path) => Ask<T>("GET", path, null);

    public Task<T> Post<T>(string path, object? body = null) => Ask<T>("POST", path, body);

    /// <summary>Fails with the HTTP status if that isn't 200.</summary>
    public async Task<T> Ask<T>(string method, string path, object? body)
    {
        var (status, text) = await Send(method, path, body);
        if (status != HttpStatusCode.OK) throw new HttpRequestException($"{method} {path}: {(int)status}", null, status);
        using var reply = JsonDocument.Parse(text);
        if (reply.RootElement.ValueKind == JsonValueKind.Object && reply.RootElement.TryGetProperty("csrf_token", out var token)) Token = token.GetString()!;
        return JsonSerializer.Deserialize<T>(text, options)!;
    }

    public async Task<(HttpStatusCode Status, string Text)> Send(string method, string path, object? body = null)
    {
        using var request = new HttpRequestMessage(new(method), address + PathOf(path));
        if (body != null) request.Content = new StringContent(JsonSerializer.Serialize(body, options), Encoding.UTF8, "application/json");
        foreach (var (name, value) in Headers) request.Headers.Add(name, value);
        using var reply = await http.SendAsync(request);
        return (reply.StatusCode, await reply.Content.ReadAsStringAsync());
    }

    /// <summary>Sends a request and cuts the connection after some time, whatever the server has done by then.</summary>
    public async Task SendAndHangUp(string path, object? body, TimeSpan patience)
    {
        byte[] text = body == null ? [] : JsonSerializer.SerializeToUtf8Bytes(body, options);
        var head = new StringBuilder($"POST {PathOf(path)} HTTP/1.1\r\nHost: localhost\r\nContent-Length: {text.Length}\r\n");
        foreach (var (name, value) in Headers) head.Append($"{name}: {value}\r\n");
        var server = new Uri(address);
        using var connection = new TcpClient();
        await connection.ConnectAsync(server.Host, server.Port);
        await connection.GetStream().WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(head.Append("\r\n").ToString()), .. text]);
        await Task.Delay(patience);
        connection.Client.Close(0);
    }

    public void Dispose() => http.Dispose();

    /// <summary>Most paths belong to the game's interface and name the player.</summary>
    string PathOf(string path) => path.StartsWith('/') ? path : $"/api/v1/{path}{(path.Contains('?') ? '&' : '?')}user_id={User}";
}

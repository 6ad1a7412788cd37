using System.Collections.Concurrent;
using System.Globalization;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Zuvanta.Engine.Tests;
using EngineGame = Zuvanta.Engine.Brimwell;

namespace Zuvanta.Tests;

/// <summary>
/// Another player, who is only as much of a game as the battle rooms see. She answers by herself, on threads of her own, with moves
/// that a seed decides.
/// </summary>
sealed class Rival(string address, string apiKey, int habits) : IDisposable
{
    readonly Random random = new(habits);
    readonly HttpClient http = new();
    readonly Lock gate = new();
    EventSocket? socket;
    EngineGame? match;
    JsonElement room, appearances;
    string token = "", battleToken = "";

    public string User { get; private set; } = "";

    /// <summary>What she says as soon as she is known.</summary>
    public (string Api, JsonObject Content) Wish { get; set; } = ("entry_ex", new() { ["room_type"] = "1", ["use_com"] = false, ["battle_mode"] = 0 });

    /// <summary>Called with the name of every message before she answers it; she keeps silent if it says so.</summary>
    public Func<string, bool> Overhears { get; set; } = static _ => false;

    /// <summary>Of the room that she has opened.</summary>
    public string? Password { get; private set; }

    /// <summary>All messages by name, in order.</summary>
    public ConcurrentQueue<string> Heard { get; } = [];

    public int Moves { get; private set; }

    public bool IsOver => match is { State.State: GameState.GameOver };

    /// <summary>By turn index.</summary>
    public int[] Points => [match!.State.PreviousTotals[0], match.State.PreviousTotals[1]];

    /// <summary>What the battle rooms have told of how a player appears.</summary>
    public JsonElement AppearanceOf(string user) => appearances.GetProperty(user);

    string[] Seats => [.. room.GetProperty("client_param").GetProperty("teban_uid").EnumerateArray().Select(static seat => seat.GetString()!)];

    /// <summary>Makes an account and signs in to the game server.</summary>
    public Rival Join()
    {
        http.DefaultRequestHeaders.Add("tamsu-nezumi", apiKey);
        var user = Post("/auth/anonymous", new());
        string id = Post("/auth/id_token", JsonNode.Parse(user.GetRawText())!.AsObject()).GetProperty("idtoken").GetString()!;
        User = Post("/api/v1/users", new() { ["user_id"] = user.GetProperty("uid").GetString(), ["idtoken"] = id, ["name"] = "まひろ", ["select_chara_id"] = 4 }).GetProperty("user_id").GetString()!;
        token = Post("/api/v1/users/authorize", new() { ["user_id"] = User, ["idtoken"] = id, ["os"] = "Android", ["app_version_code"] = 57 }).GetProperty("csrf_token").GetString()!;
        return this;
    }

    /// <summary>Connects with the account of another game.</summary>
    public Rival TakePlaceOf(string user, string requestToken) => new Rival(address, apiKey, 0) { User = user, token = requestToken }.Connect();

    /// <summary>Goes to the battle rooms, for the first time or again.</summary>
    public Rival Connect()
    {
        EventSocket? opened = null;
        lock (gate)
        {
            opened = socket = EventSocket.Open(address, TimeSpan.FromSeconds(20), (name, value) =>
            {
                lock (gate)
                {
                    if (opened == socket && name == "server_data") Hear(value);
                }
            });
        }
        return this;
    }

    /// <summary>Goes without a word.</summary>
    public void Cut()
    {
        lock (gate)
        {
            socket?.Close();
            socket = null;
        }
    }

    /// <summary>Asks the game server for something.</summary>
    public JsonElement Post(string path, JsonObject body)
    {
        if (User.Length > 0) http.DefaultRequestHeaders.Authorization = new AuthenticationHeaderValue("Basic", Convert.ToBase64String(Encoding.Latin1.GetBytes($"{User}:{token}")));
        using var reply = http.PostAsync($"{address}{path}{(path.Contains('?') ? '&' : '?')}user_id={User}", JsonContent.Create(body)).Result;
        return JsonElement.Parse(reply.EnsureSuccessStatusCode().Content.ReadAsStringAsync().Result);
    }

    public void Say(string api, JsonObject content)
    {
        var message = content.DeepClone().AsObject();
        (message["api"], message["token"]) = (api, battleToken);
        socket?.Emit("server_data", message.ToJsonString());
    }

    public void Dispose()
    {
        Cut();
        http.Dispose();
    }

    void Hear(JsonElement message)
    {
        string api = message.GetProperty("api").GetString()!;
        if (message.TryGetProperty("token", out var renewed)) battleToken = renewed.GetString()!;
        Heard.Enqueue(api);
        if (Overhears(api)) return;
        switch (api)
        {
            case "response_connect":
                Say("init_authorize", new() { ["user_id"] = User, ["app_user_key"] = token });
                break;
            case "response_init_authorize" when message.TryGetProperty("room_obj", out var left):
                Take(left);
                break;
            case "response_init_authorize":
                Say(Wish.Api, Wish.Content);
                break;
            case "response_reserved_room":
                Password = message.GetProperty("password").GetString();
                break;
            case "server_matching":
                Take(message.GetProperty("room_obj"));
                break;
            case "server_put":
                Follow(ulong.Parse(message.GetProperty("put_data").GetProperty("coord")[0].GetString()!, CultureInfo.InvariantCulture));
                room = message.GetProperty("room_obj");
                Move();
                break;
            case "server_user_disconnect":
                Move(isAlone: true);
                break;
        }
    }

    void Take(JsonElement told)
    {
        (room, appearances, match) = (told, told.GetProperty("setting"), null);
        foreach (var word in told.GetProperty("client_param").GetProperty("kifu").EnumerateArray()) Follow(ulong.Parse(word.GetString()!, CultureInfo.InvariantCulture));
        Move();
    }

    void Follow(ulong word)
    {
        if (match == null) match = new(TestRules.Match(), (uint)word);
        else match.MakeAction(word);
    }

    /// <summary>Moves if it is her turn, or that of somebody who has gone.</summary>
    void Move(bool isAlone = false)
    {
        int seat = match?.State.PlayerToMove ?? 0;
        bool isFree = room.GetProperty("auto_bot").GetBoolean() && room.GetProperty("disconnect").TryGetProperty(Seats[seat], out _);
        if (IsOver || Seats[seat] != User && !isFree && !isAlone) return;
        ulong word = (uint)random.Next();
        if (match != null)
        {
            Span<ulong> actions = stackalloc ulong[LibBrimwell.MaxActions];
            word = actions[random.Next(match.State.GetActions(actions))];
            match.MakeAction(word);
        }
        var extra = Describe(match ?? new(TestRules.Match(), (uint)word));
        if (match != null) match.Undo();
        Moves++;
        Say("send_put_ex", new()
        {
            ["data"] = new JsonObject { ["coord"] = new JsonArray(word.ToString()), ["now_uid"] = Seats[seat], ["next_uid"] = "", ["extra"] = extra },
        });
    }

    /// <summary>The cards as they lie after the move.</summary>
    static JsonObject Describe(EngineGame after)
    {
        static JsonArray List(ulong cards) => new([.. Enumerable.Range(0, 48).Where(card => (cards >> card & 1) != 0).Select(static card => JsonValue.Create(card))]);
        return new()
        {
            ["oyaSelect"] = after.State.Oya == 0 ? new JsonArray(0, 20) : new JsonArray(20, 0),
            ["tefuda"] = new JsonArray(List(after.State.Hands[0]), List(after.State.Hands[1])),
            ["bafuda"] = new JsonArray(List(after.State.Table), new JsonArray()),
        };
    }
}

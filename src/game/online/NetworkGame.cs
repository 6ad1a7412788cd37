using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>
/// The connection to the battle server; lives for the whole run. What the server says waits here until <see cref="NetworkRecieveEvents"/>
/// or <see cref="NetworkRecieveOtherEvents"/> hands it on.
/// </summary>
public sealed partial class NetworkGame : Component
{
    public const string API_SOCKET_EVENT_ERROR = "socket_event", API_SOCKET_EVENT_EVENT = "event";

    /// <summary>Seconds after which the server is told again that somebody is there.</summary>
    public const float SEND_ALIVE_INTERVAL = 10;

    const string ServerData = "server_data";

    static readonly TimeSpan connectTimeout = TimeSpan.FromMilliseconds(3600);

    EventSocket? socket;

    /// <summary>Signs the next message.</summary>
    string csrf_token = "";

    float sendAliveTimeCount;

    /// <summary>The server has greeted this connection.</summary>
    public bool IsConnect { get; private set; }

    /// <summary>The server knows who is speaking.</summary>
    public bool IsInit { get; private set; }

    /// <summary>Players who are connected, and rooms in which they play, as last told.</summary>
    public int networkConnectCount { get; private set; }

    /// <inheritdoc cref="networkConnectCount"/>
    public int networkRoomCount { get; private set; }

    /// <summary>Replies, and what happens to the game.</summary>
    public Queue<JsonElement> resQueue { get; } = [];

    /// <summary>What players show each other, such as stamps.</summary>
    public Queue<JsonElement> resOtherQueue { get; } = [];

    /// <summary>Makes the connection's object unless there is one.</summary>
    public static void CreateInstance()
    {
        if (GetInstance() == null) Stage.Place(new(nameof(NetworkGame)) { Components = { new NetworkGame() } }, Stage.Persistent);
    }

    public static NetworkGame? GetInstance() => Stage.Find<NetworkGame>();

    /// <summary>What a message is about; empty if it doesn't say.</summary>
    public static string GetResponceAPI(JsonElement message) => JsonRecord.FindText(message, "api");

    /// <summary>What has happened to the connection, where a message tells of that.</summary>
    public static string GetSocketEventName(JsonElement message) => JsonRecord.FindText(message, API_SOCKET_EVENT_EVENT);

    /// <summary>Opens a new connection. The server speaks first; a failure comes as a message too.</summary>
    public void Connect()
    {
        Disconnect();
        ResetFlags();
        EventSocket? opened = null;
        opened = socket = EventSocket.Open(OutGameAPIDataManager.instance?.userDataFromServer?.online_svr_url ?? "", connectTimeout, (name, value) => Dispatcher.Post(() =>
        {
            // A connection that was left may still have had something to say.
            if (opened == socket) Hear(name, value);
        }));
    }

    public void Disconnect()
    {
        socket?.Close();
        socket = null;
        ResetConnect();
    }

    /// <summary>Forgets the last connection, with whatever nobody has heard of it.</summary>
    public void ResetFlags()
    {
        ResetConnect();
        resQueue.Clear();
        resOtherQueue.Clear();
    }

    /// <summary>Forgets how far the connection has come.</summary>
    public void ResetConnect() => IsConnect = IsInit = false;

    /// <summary>Any message may bring what signs the next one.</summary>
    public void RenewToken(JsonElement message)
    {
        if (JsonRecord.Find(message, "token") is { ValueKind: JsonValueKind.String } token) csrf_token = token.GetString()!;
    }

    protected override void OnWake() => App.Paused += OnPaused;

    protected override void OnFrame()
    {
        if (!IsInit) return;
        sendAliveTimeCount += Stage.Delta;
        if (sendAliveTimeCount >= SEND_ALIVE_INTERVAL) SendAlive();
    }

    protected override void OnDestroy()
    {
        App.Paused -= OnPaused;
        Disconnect();
    }

    void OnPaused(bool isPaused)
    {
        if (!isPaused && IsInit) SendAlive();
    }

    void Hear(string name, JsonElement value)
    {
        if (name == ServerData) JsonRecord.TryRead(() => Take(value));
        else if (name is EventSocket.ConnectError or EventSocket.ConnectTimeout or EventSocket.Disconnected)
        {
            resQueue.Enqueue(JsonSerializer.SerializeToElement(new Dictionary<string, string> { ["api"] = API_SOCKET_EVENT_ERROR, [API_SOCKET_EVENT_EVENT] = name }));
            Disconnect();
        }
    }

    void Take(JsonElement message)
    {
        RenewToken(message);
        string api = GetResponceAPI(message);
        if (api is "response_send_room_data" or "server_room_data") resOtherQueue.Enqueue(message);
        else if (api != "server_info") resQueue.Enqueue(message);
        switch (api)
        {
            case "response_connect":
                IsConnect = true;
                break;
            case "response_init_authorize":
                IsInit = JsonRecord.FindFlag(message, "auth");
                break;
            case "server_disconnect":
                ResetConnect();
                break;
            case "server_info":
                networkConnectCount = JsonRecord.FindNumber(message, "connect") ?? 0;
                networkRoomCount = JsonRecord.FindNumber(message, "room_cnt") ?? 0;
                break;
        }
    }

    public enum BattleMode { Normal, DoJo }

    public enum GameEndStatus { None = 0, GameEnd = 0, GiveUp = 1, Server_Timeout = 3, Server_Even = 4 }

    public enum RaidBattleEndResultStatus { Win, Draw, Lose, GiveUp }
}

using System.Text.Json;

namespace Zuvanta.Online;

// What the server answers while a match is looked for, and who hears of it.
public sealed partial class NetworkGameEntry
{
    const int Maintenance = -3, RoomMaintenance = 1;

    /// <summary>Comes before each special event of a failure, with the name of the message and its text.</summary>
    public event Action<string, string>? OnError;

    /// <inheritdoc cref="OnError"/>
    public event Action<string, string>? OnMaintenance;

    /// <summary>The server refuses to go on: its message and its code.</summary>
    public event Action<string, int>? OnErrorResponce;

    public event Action<int>? OnErrorResponseInitAuthorize_ClientError, OnErrorResponseEntry, OnErrorResponseReservedRoom, OnErrorResponseJoinRoom;

    public event Action? OnErrorResponseInitAuthorize_AuthError, OnErrorServerStartCore, OnErrorServerOtherLogin, OnErrorServerTimeoutInit, OnErrorServerDisconnect;

    /// <summary>Nobody has come before the room's time was up.</summary>
    public event Action<string>? OnErrorServerExpiredReserved;

    /// <summary>The player is known, and nothing was left unfinished.</summary>
    public event Action? OnLogin;

    /// <summary>A game was left unfinished; it is ready to be taken up.</summary>
    public event Action? OnContinueGame;

    /// <summary>The player's own room is still open, under this password.</summary>
    public event Action<string>? OnContinueFriendlyRoom;

    /// <summary>The server has taken the player in; from now on this can be cancelled.</summary>
    public event Action? OnCanEntryCancel;

    /// <summary>There is an opponent: the room's id.</summary>
    public event Action<string>? OnEntry;

    public event Action? OnEntryCancel;

    /// <summary>The room is open under this password.</summary>
    public event Action<string>? OnReservedRoom;

    /// <summary>Bound to the pump of the scene.</summary>
    public void NetworkRecieveEvent(NetworkRecieveEvents pump, string api, JsonElement json)
    {
        bool isOver = api switch
        {
            "response_connect" => Go(() => Connection.Init(userID, appUserKey)),
            "response_init_authorize" => OnWelcome(json),
            "response_entry_room_info" or "response_room_entry_info" => OnRoomInfo(json),
            "response_entry_ex" or "response_entry" => OnAnswer(api, json, RefusalOf(json), OnErrorResponseEntry),
            "response_reserved_room" => OnAnswer(api, json, (JsonRecord.FindNumber(json, "err") ?? 0), OnErrorResponseReservedRoom),
            "response_join_room" => OnAnswer(api, json, (JsonRecord.FindNumber(json, "err") ?? 0), OnErrorResponseJoinRoom),
            "server_matching" => OnMatch(json),
            "response_entry_ex_cancel" or "response_entry_cancel" => JsonRecord.FindFlag(json, "result") && End(OnEntryCancel),
            "response_reserved_room_cancel" => JsonRecord.FindNumber(json, "err") == 0 && End(OnEntryCancel),
            "response_maintenance" => End(() => OnMaintenance?.Invoke(api, "")),
            "response_err" => Fail(api, () => OnErrorResponce?.Invoke(JsonRecord.FindText(json, "message"), (JsonRecord.FindNumber(json, "statusCode") ?? 0))),
            "server_other_login" => Fail(api, OnErrorServerOtherLogin),
            "server_start_core" => Fail(api, OnErrorServerStartCore),
            "server_timeout_init" => Fail(api, OnErrorServerTimeoutInit),
            "server_disconnect" => Fail(api, OnErrorServerDisconnect),
            "server_expired_reserved" => Fail(api, () => OnErrorServerExpiredReserved?.Invoke(JsonRecord.FindText(json, "password"))),
            NetworkGame.API_SOCKET_EVENT_ERROR => Fail(api, null, json.GetRawText()),
            _ => false,
        };
        if (isOver) pump.IsActive = false;
    }

    /// <summary>0 if the player was taken in.</summary>
    static int RefusalOf(JsonElement json) => JsonRecord.FindFlag(json, "result") ? 0 : JsonRecord.FindNumber(json, "err") is { } error and not 0 ? error : -1;

    /// <summary>Each of these tells whether nothing more is awaited.</summary>
    static bool Go(Action next)
    {
        next();
        return false;
    }

    bool End(Action? tell)
    {
        SetCancelButtonActive(false);
        Connection.Disconnect();
        tell?.Invoke();
        return true;
    }

    bool Fail(string api, Action? tell, string text = "") => End(() =>
    {
        OnError?.Invoke(api, text);
        tell?.Invoke();
    });

    bool OnWelcome(JsonElement json)
    {
        var (isKnown, error) = RoomNews.ReadWelcome(json);
        if (error is { } code) return Fail("response_init_authorize", () => OnErrorResponseInitAuthorize_ClientError?.Invoke(code));
        if (!isKnown) return Fail("response_init_authorize", OnErrorResponseInitAuthorize_AuthError);
        if (GlobalStates.networkReservedRoom.password is { Length: > 0 } password)
        {
            matchingMode = MatchingMode.FriendReservedRoom;
            AllowCancel();
            OnContinueFriendlyRoom?.Invoke(password);
            return false;
        }
        if (GlobalStates.networkDataRoomObj.room_id.Length > 0)
        {
            RoomNews.PrepareGame();
            OnContinueGame?.Invoke();
            return true;
        }
        OnLogin?.Invoke();
        switch (matchingMode)
        {
            case MatchingMode.Continue: return End(null);
            case MatchingMode.FriendJoinRoom: return Go(() => Connection.JoinRoom(roomPassword));
            default:
                selectRating = "";
                return Go(() => Connection.EntryRoomInfo(currentRoomType));
        }
    }

    bool OnRoomInfo(JsonElement json)
    {
        if (JsonRecord.Find(json, "rooms_type") is { } types && JsonRecord.FindFlag(types, currentRoomType))
            return End(() => OnMaintenance?.Invoke("response_entry_room_info", ""));
        return Go(matchingMode switch
        {
            MatchingMode.FriendJoinRoom => () => Connection.JoinRoom(roomPassword),
            MatchingMode.FriendReservedRoom => () => Connection.ReservedRoom(roomPassword, currentRoomType),
            _ => () => Connection.Entry(selectRating, IS_USE_BOT, currentRoomType, currentEventID, currentBattleMode),
        });
    }

    /// <summary>The server takes the player in, or refuses.</summary>
    bool OnAnswer(string api, JsonElement json, int error, Action<int>? refused)
    {
        if (error == Maintenance || error == RoomMaintenance && matchingMode == MatchingMode.FriendJoinRoom) return End(() => OnMaintenance?.Invoke(api, ""));
        if (error != 0) return Fail(api, () => refused?.Invoke(error));
        AllowCancel();
        if (matchingMode == MatchingMode.FriendReservedRoom) OnReservedRoom?.Invoke(JsonRecord.FindText(json, "password"));
        return false;
    }

    void AllowCancel()
    {
        SetCancelButtonActive(true);
        OnCanEntryCancel?.Invoke();
    }

    bool OnMatch(JsonElement json)
    {
        RoomNews.ReadRoom(json, isUpdate: false);
        SetCancelButtonActive(false);
        RoomNews.PrepareGame();
        OnEntry?.Invoke(JsonRecord.FindText(json, "room_id"));
        return true;
    }
}

/*
 * Turns the battle server's named messages into calls of virtual handlers. OnStart subscribes Hear
 * to the scene's event source and OnDestroy takes it off again; in between, Hear picks a handler
 * by the message's name and reads from the JSON what that handler needs. The handlers do nothing
 * by themselves, so a subclass overrides just those it cares about. One that overrides OnStart or
 * OnDestroy has to call the base, or it hears nothing or stays subscribed.
 */
using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>Base of whatever follows the way into an online match, with a handler for each reply. It hears them from the <see cref="NetworkRecieveEvents"/> of its scene.</summary>
public abstract class NetworkGameReciever : Component
{
    /// <summary>
    /// Kept so that OnDestroy unsubscribes from the same source that OnStart found. It is null in a
    /// scene without one, and then no handler is called.
    /// </summary>
    NetworkRecieveEvents? pump;

    protected virtual void OnNetworkGameResponseError(string message, int statusCode) { }

    protected virtual void OnNetworkGameResponseMaintenance() { }

    protected virtual void OnNetworkGameResponseConnect() { }

    /// <param name="err">0 unless the server refuses this game.</param>
    protected virtual void OnNetworkGameResponseInit(int err, int connect, int roomCount) { }

    protected virtual void OnNetworkGameResponseEntryRoomInfo() { }

    protected virtual void OnNetworkGameResponseEntry() { }

    protected virtual void OnNetworkGameResponseEntryCancel() { }

    protected virtual void OnNetworkGameServerMatching(string roomID) { }

    protected virtual void OnNetworkGameServerDisconnect() { }

    protected override void OnStart()
    {
        pump = NetworkRecieveEvents.GetInstance();
        if (pump != null) pump.OnRecieveEvent += Hear;
    }

    protected override void OnDestroy()
    {
        if (pump != null) pump.OnRecieveEvent -= Hear;
    }

    void Hear(NetworkRecieveEvents from, string api, JsonElement message)
    {
        // A name without a case is passed over silently, so a new message needs both a handler and
        // a case here.
        switch (api)
        {
            case "response_err":
                // A missing status code is handed on as 0.
                OnNetworkGameResponseError(JsonRecord.FindText(message, "message"), JsonRecord.FindNumber(message, "statusCode") ?? 0);
                break;
            case "response_maintenance":
                OnNetworkGameResponseMaintenance();
                break;
            case "response_connect":
                OnNetworkGameResponseConnect();
                break;
            case "response_init_authorize":
                var connection = NetworkGame.GetInstance()!;
                // Only err comes from the message, with 0 when it is absent. The two counts are
                // read from the connection, which therefore has to exist when this reply arrives.
                OnNetworkGameResponseInit(JsonRecord.FindNumber(message, "err") ?? 0, connection.networkConnectCount, connection.networkRoomCount);
                break;
            case "response_entry_room_info":
                OnNetworkGameResponseEntryRoomInfo();
                break;
            case "response_entry_ex":
                OnNetworkGameResponseEntry();
                break;
            case "response_entry_ex_cancel":
                OnNetworkGameResponseEntryCancel();
                break;
            case "server_matching":
                OnNetworkGameServerMatching(JsonRecord.FindText(message, "room_id"));
                break;
            case "server_disconnect":
                OnNetworkGameServerDisconnect();
                break;
        }
    }
}

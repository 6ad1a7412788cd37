using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>Hands on replies, moves and whatever else happens to a game.</summary>
public sealed class NetworkRecieveEvents : MessagePump<NetworkRecieveEvents>
{
    protected override Queue<JsonElement> QueueOf(NetworkGame connection) => connection.resQueue;
}

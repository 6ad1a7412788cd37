using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>Hands on what players show each other, whenever it comes.</summary>
public sealed class NetworkRecieveOtherEvents : MessagePump<NetworkRecieveOtherEvents>
{
    protected override Queue<JsonElement> QueueOf(NetworkGame connection) => connection.resOtherQueue;
}

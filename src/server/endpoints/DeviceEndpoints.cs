namespace Zuvanta.Server.Endpoints;

/// <summary>Learns where messages for a player's device can be sent.</summary>
sealed class DeviceEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list) => list.Post<PushTokenPostData, PushTokenResult>("firebase/fcm_token", Access.GameOfPlayer, static (call, input) =>
    {
        call.Player.Get<Person>().push_token = input.token;
        return new();
    });
}

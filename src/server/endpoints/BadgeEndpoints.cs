namespace Zuvanta.Server.Endpoints;

/// <summary>Tells games how much waits for their player, after anything that may have changed it.</summary>
sealed class BadgeEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list) => list.Get("users/badges", Access.Player, static call => new BadgesReply
    {
        mission_item_cnt = new Goals(call, call.Player).Ready,
        box_item_cnt = call.Player.Get<Box>().Waiting(call.Tables).Count(),
    });
}

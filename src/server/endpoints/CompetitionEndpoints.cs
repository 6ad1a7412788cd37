namespace Zuvanta.Server.Endpoints;

/// <summary>There is no competition yet.</summary>
sealed class CompetitionEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list) => list.Get("battle/dojo_battle_reward", Access.Player, static _ => new GetDojoBattleRewardResponse());
}

namespace Zuvanta.Server.Endpoints;

/// <summary>There are no festivals yet.</summary>
sealed class FestivalEndpoints : IEndpointFamily
{
    const int PeriodOver = 3, Unchanged = -1;

    public void Declare(EndpointList list) => list.Post("battle/event_continue", Access.Player, static _ => new PostBattleContinueResponse
    {
        err = PeriodOver,
        remain_paid_gem = Unchanged,
        remain_free_gem = Unchanged,
        remain_coin = Unchanged,
    });
}

namespace Zuvanta.Server.Endpoints;

/// <summary>Tells what can be played beside ranked matches. There are no events and no competition yet.</summary>
sealed class BattleInfoEndpoints : IEndpointFamily
{
    const int PeriodOver = 3, Unchanged = -1;

    public void Declare(EndpointList list)
    {
        list.Get("battle/info", Access.Player, static call => new GetBattleInfoResponse { mvp = new() { mvp_char_id = Leaders.Of(call.Tables, call.Now) } });
        list.Get("battle/dojo_battle_reward", Access.Player, static _ => new GetDojoBattleRewardResponse());
        list.Post("battle/event_continue", Access.Player, static _ => new PostBattleContinueResponse
        {
            err = PeriodOver,
            remain_paid_gem = Unchanged,
            remain_free_gem = Unchanged,
            remain_coin = Unchanged,
        });
    }
}

using Zuvanta.Online;

namespace Zuvanta.Server.Endpoints;

/// <summary>Festivals. Their matches are played in the battle rooms.</summary>
sealed class FestivalEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list) => list.Post("battle/event_continue", Access.Player, BuyMatch);

    /// <summary>Sells a further match at the festival that is on.</summary>
    static PostBattleContinueResponse BuyMatch(Call call)
    {
        var festival = call.Tables.Get<FestivalTable>().At(call.Now).Kind;
        if (festival.Id != call.Query("event_id")) return new() { err = NetworkDataSetting.PeriodOver };
        bool isBought = FestivalEntry.Buy(call, call.Player, festival);
        var purse = call.Player.Get<Purse>();
        return new()
        {
            err = Err.Unless(isBought),
            remain_battle_count = FestivalEntry.CountFree(call, call.Player, festival),
            remain_coin = purse.coin,
            remain_free_gem = purse.free_gem,
            remain_paid_gem = purse.paid_gem,
        };
    }
}

/*
 * Works on the entries that the player's MatchResults keep for each online match, found by
 * "room_id". One request reads the result; the others sell the bonus items, give back lost rank
 * score or take back a defeat in a practice run. Each sale sets a flag on the entry (has_bonus,
 * is_guarded, has_returned), and a later request that finds it set succeeds without paying or
 * changing anything again.
 */
using Zuvanta.Online;

namespace Zuvanta.Server.Endpoints;

/// <summary>What online matches brought, and what can be bought after them. Asking for it again costs nothing more.</summary>
sealed class ResultEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Get("online/get_result_data", Access.Player, static call => FindRoom(call)?.result ?? new() { err = Err.Refused });
        list.Post("online/bonus_up", Access.Player, BuyBonus);
        list.Post("online/score_guard", Access.Player, static call => new NetworkGame.ScoreGuardResultData { err = Err.Unless(Guard(call)) });
        list.Post("online/return_dojo", Access.Player, static call => new NetworkGame.ReturnDojoResultData { err = Err.Unless(Return(call)) });
    }

    static NetworkGame.BonusUpResultData BuyBonus(Call call)
    {
        // PayBonus runs only if the room exists, has bonus items and hasn't been paid for, since
        // the conditions stop at the first that decides. A repeated request therefore skips both
        // payment and gifts and gets the same list.
        if (FindRoom(call) is not { bonus.Count: > 0 } room || !room.has_bonus && !PayBonus(call, room)) return new() { err = Err.Refused };
        if (!room.has_bonus)
            foreach (var item in room.bonus)
            {
                Gifts.Give(call.Player, item.item_id, item.quantity);
                if (item.item_id == call.Tables.Get<FestivalTable>().Medals.Item) FestivalMedals.Note(call, call.Player, item.quantity);
            }
        room.has_bonus = true;
        return new() { bonus_up_items = room.bonus };
    }

    /// <summary>
    /// A doubling from the festival is used up first; the price is only charged if there is none.
    /// Without a price, the doubling is the only way.
    /// </summary>
    static bool PayBonus(Call call, MatchResults.Entry room) =>
        FestivalMedals.TakeDoubling(call, call.Player) || room.bonus_price is { } price && Till.Pay(call.Player, price);

    /// <summary>Gives back the rank score that a lost match has cost.</summary>
    static bool Guard(Call call)
    {
        if (FindRoom(call) is not { result.guard_info: { } guard } room) return false;
        if (room.is_guarded) return true;
        // Payment is only tried when no free guard is left, and a failed one leaves career and
        // room untouched.
        if (guard.free_cnt <= 0 && !Till.Pay(call.Player, new(guard.cost_type, guard.cost_value, guard.cost_ticket))) return false;
        // The lost score is added to the present one, so matches played since then still count:
        // 500 now and 30 lost make 530. The rank only rises, to the one before the match at most.
        var career = call.Player.Get<Career>();
        (career.score, career.rank) = (career.score + room.score_lost, Math.Max(career.rank, room.rank_before));
        // Has to run before the score goes to the standings and into the result, so that both take
        // what it leaves in the career.
        Ladder.Settle(call.Tables, career);
        Standings.Set(call, call.Player, Standings.Score, career.score);
        (room.result.battle_score, room.result.battle_rank) = (career.score, career.rank);
        return room.is_guarded = true;
    }

    /// <summary>Takes back the defeat by which a run in the practice hall was lost.</summary>
    static bool Return(Call call)
    {
        if (FindRoom(call) is not { result.return_info: { } way } room) return false;
        if (room.has_returned) return true;
        var price = new Price(way.cost_type, way.cost_value, way.cost_ticket);
        // The purse is checked before the run is changed, and the run is changed before anything
        // is paid. So a player who can't pay keeps her run as it is, and one whose run can't take
        // back this match pays nothing.
        if (!Till.CanPay(call.Player, price) || !call.Player.Get<DojoRun>().Return(call.Query("room_id"))) return false;
        return room.has_returned = Till.Pay(call.Player, price);
    }

    /// <summary>
    /// Only the player's own results are searched, so a room she has no result for gives null,
    /// which the callers answer with a refusal.
    /// </summary>
    static MatchResults.Entry? FindRoom(Call call) => call.Player.Get<MatchResults>().rooms.GetValueOrDefault(call.Query("room_id"));
}

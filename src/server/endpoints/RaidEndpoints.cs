/*
 * Runs a raid match in two requests that share the player's progress for the event. Start checks
 * the festival, takes the price and stores a new pass with turn, opponent and support. End accepts
 * that pass, turns the reported points into damage for GreatOnes.Calm and gives the rewards. Then
 * it empties the pass and keeps the result, so that a repeated End gets the same answer without
 * new rewards.
 */
using Zuvanta.Online;
using Zuvanta.Results;

namespace Zuvanta.Server.Endpoints;

/// <summary>Matches in which great ones are calmed: each is paid for when it starts, and counts once.</summary>
sealed class RaidEndpoints : IEndpointFamily
{
    /// <summary>
    /// Any other status is treated as a match played to its end but not won, which still earns
    /// coins and is counted.
    /// </summary>
    const int Won = 0, GaveUp = 3;

    public void Declare(EndpointList list)
    {
        list.Post<NetworkDataSetting.RaidBattleStartPostFormat, NetworkDataSetting.RaidBattleStartResponse>("offline/raid_battle_start", Access.Player, Start);
        list.Post<NetworkGame.RaidBattleEndPostFormat, NetworkGame.RaidBattleEndData>("offline/raid_battle_end", Access.Player, End);
    }

    static NetworkDataSetting.RaidBattleStartResponse Start(Call call, NetworkDataSetting.RaidBattleStartPostFormat input)
    {
        var festival = call.Tables.Get<FestivalTable>().At(call.Now);
        if (festival.Kind.Id != input.event_id || !festival.Kind.IsRaid) return new() { err = NetworkDataSetting.PeriodOver };
        var raid = call.Tables.Get<RaidTable>()[input.event_id];
        // The price is paid only once the opponent is found, so that an unknown one costs nothing.
        if (raid.Opponents.GetValueOrDefault(input.request_id) is not { } opponent || !Till.Pay(call.Player, opponent.Price)) return new() { err = Err.Refused };

        var events = call.Player.Get<RaidRun>().events;
        // Full strength is set only where there is no progress yet; later matches go on from
        // remain_hp. The pass is replaced each time, so that an earlier unfinished match can't be
        // ended any more.
        if (!events.TryGetValue(input.event_id, out var progress)) events[input.event_id] = progress = new() { remain_hp = raid.Hp };
        (progress.pass, progress.turn, progress.opponent, progress.support) = (Secret.NewToken(), festival.Turn, input.request_id, GreatOnes.SupportOf(raid, call.Player));
        var reply = new NetworkDataSetting.RaidBattleStartResponse
        {
            user_setting = Appearance.OfPlayer(call.Tables, call.Player),
            com_setting = Appearance.OfComputer(call.Tables, opponent.ComputerLevel, call.Player.Get<Companions>().MainGirl),
            com_level = opponent.ComputerLevel,
            damega_value = opponent.Damage,
            support_damage_value = progress.support,
            win_bonus_value = RaidDamage.Won,
            koikoi_bonus_value = RaidDamage.Koikoi,
            add_koikoi_cnt_bonus = 1,
            battle_pass = progress.pass,
            remain_hp = progress.remain_hp,
            max_hp = raid.Hp,
        };
        reply.user_setting.bgm = reply.com_setting.bgm = festival.Kind.Music;
        reply.user_setting.back = FestivalContest.BackToFestival;
        return reply;
    }

    /// <summary>A match counts until its festival comes again, so that nothing is lost at midnight.</summary>
    static NetworkGame.RaidBattleEndData End(Call call, NetworkGame.RaidBattleEndPostFormat input)
    {
        var progress = call.Player.Get<RaidRun>().events.GetValueOrDefault(input.event_id);
        // After a match the stored pass is empty, so an empty one has to be turned away before the
        // comparisons.
        if (progress == null || input.battle_pass.Length == 0) return new() { err = Err.Refused };
        // Has to come before the test against progress.pass, which no longer holds the pass of a
        // match that has ended.
        if (input.battle_pass == progress.last_pass) return progress.last_result!;
        if (input.battle_pass != progress.pass) return new() { err = Err.Refused };
        if (call.Tables.Get<FestivalTable>().LastOf(input.event_id, call.Now)?.Turn != progress.turn) return new() { err = NetworkDataSetting.PeriodOver };

        var raid = call.Tables.Get<RaidTable>()[input.event_id];
        // With a MostDamage of 500, a reported 900 counts as 500 and -3 as 0. The damage worked
        // out from them is cut at the same limit once more.
        int points = Math.Clamp(input.base_damage, 0, raid.MostDamage), calls = Math.Clamp(input.koikoi_cnt, 0, raid.MostDamage);
        int damage = Math.Min(raid.MostDamage, RaidDamage.Of(points, input.result_status == Won, calls, raid.Opponents[progress.opponent].Damage, progress.support));
        var result = GreatOnes.Calm(call, call.Player, raid, progress, damage);
        // Whoever gives up has calmed her by the points until then, but has earned nothing.
        if (input.result_status != GaveUp)
        {
            call.Player.Get<Festivities>().Count(input.event_id);
            result.zeni = raid.Coins;
            Gifts.Give(call.Player, Item.Coins, raid.Coins);
        }
        // Depends on the count alone, so that a match given up can bring the bonus too.
        if (result.count > 0) result.bonus_item.Add(Gifts.GiveBonus(call.Tables, call.Player, raid.Reward, result.count));
        (progress.pass, progress.last_pass, progress.last_result) = ("", input.battle_pass, result);
        return result;
    }
}

/*
 * Describes festivals to games in three places: the battle info, the banner at home and the
 * pictures shown at sign-in. Each asks FestivalTable for the festival at the time of the request.
 * For the battle info, Tell has Describe build one entry for this festival and one for the next.
 * Describe leaves the details to RaidOf or MedalsOf, depending on the kind, and both pass their
 * data through Fill for the fields that they share. The player's records are only looked up for
 * this, never written to directly.
 */
using Zuvanta.Results;
using Zuvanta.Server.Endpoints;
using Mode1 = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem.EventMode1Data;
using Mode2 = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem.EventMode2Data;

namespace Zuvanta.Server.Players;

/// <summary>Tells games of the festival that is on, and of the next one too, so that a game that stays open changes over by itself.</summary>
sealed class FestivalNews : IBattleInfo
{
    /// <summary>The least factor that games don't show.</summary>
    const float None = 1;

    const string RoomType = "1";

    public void Tell(Call call, GetBattleInfoResponse info)
    {
        var table = call.Tables.Get<FestivalTable>();
        var now = table.At(call.Now);
        // The end of a festival no longer belongs to it, so asking the table for that very moment
        // finds the one after. Both entries are filled with the player's records as they are now.
        info.event_battle = [Describe(call, call.Player, now), Describe(call, call.Player, table.At(now.End))];
    }

    /// <summary>The banner at home.</summary>
    public static GetUsersHomeBannerResponse.DataItem Invite(Work work)
    {
        const int number = 100, festivals = 4;
        var festival = work.Tables.Get<FestivalTable>().At(work.Now);
        // The end is sent as the last millisecond that still belongs to the festival. If it ends
        // at 5000, the game gets 4999, and a festival that starts at 5000 doesn't overlap with it.
        return new()
        {
            banner_id = number,
            type = festivals,
            imgUrl = festival.Kind.Banner,
            link = "event",
            disp_period = true,
            start = festival.Start.ToUnixTimeMilliseconds(),
            end = festival.End.ToUnixTimeMilliseconds() - 1,
        };
    }

    /// <summary>The pictures for who comes to a festival for the first time. For newcomers everything is new, so that they find it by themselves.</summary>
    public static string[] Announce(Work work, Player player)
    {
        var festival = work.Tables.Get<FestivalTable>().At(work.Now);
        // Turns the start into a day number that can be compared with those of attendance. Days
        // cuts off the part of a day: on day 100, a festival begun 2 days and 5 hours ago gives
        // 98.
        int began = work.Today - (work.Now - festival.Start).Days;
        // With a festival begun on day 98, a day_before of 97 brings the banner and 98 doesn't.
        // Whoever gets none is sent an empty list, not null.
        return player.Get<Attendance>() is { days: > 1 } attendance && attendance.day_before < began ? [festival.Kind.Banner] : [];
    }

    static GetBattleInfoResponse.EventItem Describe(Work work, Player player, Festival festival)
    {
        var kind = festival.Kind;
        // Exactly one of the two data fields is filled and the other is null, as IsRaid decides.
        // The end is a millisecond early here too, so that this festival and the next don't
        // overlap.
        return new()
        {
            event_id = kind.Id,
            event_mode = kind.Mode,
            help_id = kind.Help,
            text = kind.Name,
            imgUrl = kind.Flag,
            room_type = RoomType,
            rule_text = kind.Rule,
            disp_period = true,
            start = festival.Start.ToUnixTimeMilliseconds(),
            end = festival.End.ToUnixTimeMilliseconds() - 1,
            event_mode_1_data = kind.IsRaid ? null : MedalsOf(work, player, festival),
            event_mode_2_data = kind.IsRaid ? RaidOf(work, player, festival) : null,
        };
    }

    static Mode1 MedalsOf(Work work, Player player, Festival festival)
    {
        var table = work.Tables.Get<FestivalTable>();
        // The medals are an ordinary item in the bag, so this is what the player holds now and not
        // what was won in this festival. Doublings are 0 for whoever supports no girl, which also
        // switches enable_bonus off.
        int medals = player.Get<Bag>().Count(table.Medals.Item), doublings = FestivalMedals.CountDoublings(work, player);
        // A festival without terms of entry passes no price, which Fill sends as type 0, value 0
        // and no ticket. CountFree then gives -1, for as many matches as one likes.
        return Fill(work, player, festival, festival.Kind.Entry?.Price, new Mode1
        {
            remain_battle_count = FestivalEntry.CountFree(work, player, festival.Kind),
            serifu_text = TellNext(work, player) ?? festival.Kind.Words,
            event_coin = medals,
            event_ticket_id = table.Medals.Item,
            event_ticket_num = medals,
            bonus_up_item_id = table.Medals.Item,
            enable_bonus = doublings > 0,
            remain_bonus_count = doublings,
            bonus_value = table.Doubling.Times,
            // There is no limit, so nobody has to be warned of one.
            warning_coin_num = int.MaxValue,
            max_event_coin_num = int.MaxValue,
            bonus_main_variation_value = table.Girls.First,
            bonus_sub_variation_value = table.Girls.Second,
            koikoi_bonus_value = festival.Kind.IsForKoikoi ? table.Medals.Koikoi : None,
            text_flag = true,
        });
    }

    /// <summary>How near the next reward of this festival is; none for whoever has all of them.</summary>
    static string? TellNext(Work work, Player player)
    {
        var goals = new Goals(work, player);
        // Takes the first festival goal in the order of the list. Null makes MedalsOf fall back on
        // the festival's own words.
        if (goals.List(AllGirls).FirstOrDefault(static milestone => milestone.Goal.Tab == GoalTab.Festival) is not { } next) return null;
        var goal = goals.Describe(next, AllGirls);
        // Can be 0 or less for a goal that is reached but still listed. With a target of 100, 70
        // achieved tells of 30 more medals, while 120 gives -20 and the text points to the goals
        // instead.
        int left = next.Target - goal.achieved_cnt;
        return $"{(left > 0 ? $"メダルあと{left}枚で、" : "「目標」に、")}\n{goal.item_data.item_name}{goal.item_data.quantity}個！";
    }

    static Mode2 RaidOf(Work work, Player player, Festival festival)
    {
        // Raids are found by the id of the festival kind, so each kind marked as a raid needs an
        // entry under the same id.
        var raid = work.Tables.Get<RaidTable>()[festival.Kind.Id];
        // Whoever hasn't fought yet is shown the full hp. This new record is only for the answer
        // and isn't put into events, so looking at a raid leaves no trace in the player's data.
        var progress = player.Get<RaidRun>().events.GetValueOrDefault(festival.Kind.Id) ?? new() { remain_hp = raid.Hp };
        // The last opponent is special: its price stands for the whole raid, and it alone has the
        // daily limit. The order in the table therefore matters, and an empty one would throw. If
        // that price is above 0, no free matches are shown; if not, -1 is sent.
        return Fill(work, player, festival, raid.Opponents.Values.Last().Price, new Mode2
        {
            remain_battle_count = raid.Opponents.Values.Last().Price.Value > 0 ? 0 : -1,
            remain_hp = progress.remain_hp,
            max_hp = raid.Hp,
            max_damage = progress.most,
            total_subjugation = progress.fallen,
            all_total_subjugation = GreatOnes.CountAll(work, festival.Kind.Id),
            battle_select_panel = [.. raid.Opponents.Select(opponent => new Mode2.BattleSelectPanel
            {
                name = opponent.Value.Name,
                request_id = opponent.Key,
                damage_value = opponent.Value.Damage,
                add_koikoi_cnt_bonus = 1,
                daily_battle_limit = opponent.Value == raid.Opponents.Values.Last(),
            })],
            win_bonus_value = RaidDamage.Won,
            koikoi_bonus_value = RaidDamage.Koikoi,
            support_bonus_value = GreatOnes.SupportOf(raid, player),
            max_support_bonus_value = raid.Support,
            support_dup = true,
        });
    }

    /// <summary>Adds what both kinds of festivals have.</summary>
    static T Fill<T>(Work work, Player player, Festival festival, Price? price, T data) where T : GetBattleInfoResponse.EventItem.EventModeData
    {
        // The same two girls raise the medals in FestivalMedals, so the outfits listed below match
        // the factors that are really used.
        var (first, second) = festival.GirlsOf(work.Tables);
        var shrine = work.Tables.Get<ShrineTable>();
        (data.cost_type, data.cost_value, data.cost_ticket) = (price?.Type ?? 0, price?.Value ?? 0, price?.Ticket ?? "");
        // A girl set for the festival itself goes first; without one, the first outfit of the
        // first girl is shown.
        data.disp_main_character = festival.Kind.Girl ?? GameTables.FirstOutfitOf(first);
        data.jump_story = festival.Kind.Story;
        // Read means that the story has an entry among the readings; the same test sets
        // event_clear_flag in Snapshot.
        data.clear_story = player.Get<Readings>().read.ContainsKey(festival.Kind.Story);
        // Without a page of its own the shrine shows no way back to the festival.
        data.jump_gacha = shrine.Offers.Where(offer => offer.Value.IsOpen(work.Now)).Select(offer => shrine.GroupOf(offer.Key)).FirstOrDefault("");
        // Where no medals are won the player chooses among all rankings.
        if (!festival.Kind.IsRaid) data.jump_ranking = work.Tables.Rankings.Rankings.First(static ranking => ranking.Counts == Standings.Medals).Type;
        data.bonus_main_variation = work.Tables.OutfitsOf(first);
        data.bonus_sub_variation = work.Tables.OutfitsOf(second);
        // This is the object that was passed in, with the shared fields added, so callers can
        // build and fill it in one expression.
        return data;
    }
}

/*
 * Shows the shrine's offers and carries out draws. Offers come from ShrineTable and are paid for
 * at their price; wishes are free and use up what a full gauge has saved. Both go through the same
 * request, which takes "gacha_id" first as an offer and then as the outfit or item wished for, so
 * ListOffers and Draw have to agree on these ids. Shrine does the drawing and keeps the gauge,
 * ShrineVisits counts daily use, and Tell reports the results with the player's changed state.
 * Simulate draws without touching the real player.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>The shrine, where things come by chance, and some by a wish.</summary>
sealed class ShrineEndpoints : IEndpointFamily
{
    /// <summary>How games lay out the buttons of an offer: for one and ten draws, or only for one of the three numbers.</summary>
    const int OneAndTen = 0, One = 1, Ten = 2, Three = 3;

    /// <summary>Looks of pages: those that the gauge opens, and those with one large button.</summary>
    const int WishColour = 3, OneButtonColour = 4;

    /// <summary>There is no end to them.</summary>
    const int Unlimited = -1;

    const string WishGroup = "wish";

    public void Declare(EndpointList list)
    {
        list.Tell("gacha/info_ex", Access.Player, ListOffers);
        list.Post("gacha/execute_ex", Access.Player, Draw);
        list.Post("gacha/simulation", Access.Developer, Simulate);
    }

    /// <summary>Games ask for the offers again after each draw, as soon as they have kept its results.</summary>
    static GachaInfoGroupFormat ListOffers(Call call)
    {
        var shrine = new Shrine(call, call.Player);
        var visits = call.Player.Get<ShrineVisits>();
        visits.untold.Clear();
        visits.untold_own.Clear();
        string link = ShrinePage.LinkFor(call);
        // The value gauge_lv is 1 only if outfits are left to wish for and all of them have the
        // most stars; an empty list gives 0, though All alone would be true for it.
        return new()
        {
            gacha_info =
            [
                .. call.Tables.Get<ShrineTable>().Offers.Where(offer => offer.Value.IsOpen(call.Now)).Select(offer => OfferOf(offer.Key, offer.Value)),
                .. WishesOf(call.Tables, shrine, link),
            ],
            gacha_usr_data = new()
            {
                reward_cnt = shrine.DrawsToWish,
                gauge_value = ValueOf(call.Tables, shrine),
                gauge_lv = shrine.Wishable is { Length: > 0 } left && left.All(static outfit => Shrine.StarsOf(outfit) == ShrineTable.MostStars) ? 1 : 0,
                gauge_limit_at = shrine.Limit?.UtcDateTime,
                guage_save_cnt = shrine.Wishes,
            },
            free_gacha_cnt = shrine.Wishes,
            chances = ShrinePage.Summarize(call.Tables, shrine),
        };

        // An offer without a daily limit has Daily null, the subtraction stays null, and
        // remain_count becomes -1; with a limit of 3 and 1 used, it is 2. The first button costs
        // three times the price if it draws three: at 5 each, 15.
        GachaInfoJSONFormat OfferOf(string id, ShrineTable.Offer offer) => new()
        {
            gacha_id = id,
            group_id = call.Tables.Get<ShrineTable>().GroupOf(id),
            name = offer.Name,
            linkUrl = link,
            daily_count = offer.Daily ?? 0,
            remain_count = offer.Daily - visits.CountDraws(id, call.Today) ?? Unlimited,
            color_type = offer.Draws.Length == 1 ? OneButtonColour : 0,
            gacha_type = offer.Draws switch { [1] => One, [10] => Ten, [3] => Three, _ => OneAndTen },
            cost_type = offer.Price.Type,
            cost_type_1 = offer.Price.Type,
            cost_type_10 = offer.Price.Type,
            cost_1 = offer.Price.Value * (offer.Draws[0] == 3 ? 3 : 1),
            cost_10 = offer.Price.Value * 10,
            ticket = offer.Price.Ticket,
            disp_period = offer.End != null,
            start = offer.Start?.ToUnixTimeMilliseconds(),
            end = offer.End?.ToUnixTimeMilliseconds(),
        };
    }

    /// <summary>
    /// While the gauge is full: a page for each girl who lacks something, under the id of what she would bring. Those who aren't
    /// there yet come first.
    /// </summary>
    static IEnumerable<GachaInfoJSONFormat> WishesOf(GameTables tables, Shrine shrine, string link)
    {
        // Without a saved wish no pages are shown, as Draw would refuse them.
        if (shrine.Wishes == 0) return [];
        // Sorting by a bool in descending order puts true first, and the sort is stable, so
        // outfits within each group keep their order.
        if (shrine.Wishable is { Length: > 0 } outfits)
            return outfits.OrderByDescending(shrine.IsFromStranger).Select(outfit => WishOf(outfit, tables.Outfits[outfit], Companions.GirlOf(outfit)));
        // Once no outfit is left, one page offers the replacement from the table, with its count
        // in the name and no girl.
        var instead = tables.Get<ShrineTable>().Gauge.Instead;
        return [WishOf(instead.Item, $"{Gifts.Describe(tables, instead).item_name}×{instead.Count}", "")];

        GachaInfoJSONFormat WishOf(string id, string name, string girl) => new()
        {
            gacha_id = id,
            group_id = WishGroup,
            name = name,
            linkUrl = link,
            char_id = girl,
            remain_count = Unlimited,
            gacha_type = One,
            color_type = WishColour,
            cost_type = Price.Gauge,
            cost_type_1 = Price.Gauge,
            cost_type_10 = Price.Gauge,
            cost_1 = 0,
        };
    }

    static PostGachaExecuteResponse Draw(Call call)
    {
        var shrine = new Shrine(call, call.Player);
        string id = call.Query("gacha_id");
        // Offers are looked up before wishes, so an offer under the id of an outfit would hide
        // that wish.
        if (call.Tables.Get<ShrineTable>().Offers.GetValueOrDefault(id) is { } offer)
        {
            if (!offer.IsOpen(call.Now)) return new() { err = PostGachaExecuteResponse.PeriodOver };
            // Comes before payment: a number of draws that the offer doesn't have throws here,
            // while nothing has been taken yet.
            int count = CountOf(call, offer);
            var visits = call.Player.Get<ShrineVisits>();
            // The limit is tested first, so a player who has reached it isn't charged. Where Daily
            // is null the comparison is false, and only the payment can fail.
            if (visits.CountDraws(id, call.Today) >= offer.Daily || !Till.Pay(call.Player, offer.Price, count)) return new() { err = Err.Refused };
            // Called once for each request and not told the number of draws, unlike the deed
            // below, which counts each of them.
            visits.Count(id, call.Today);
            Deeds.Add(call, call.Player, Deed.Draws, count);
            return Tell(call, shrine, shrine.Draw(count), offer.Price.Ticket);
        }
        string[] outfits = shrine.Wishable;
        // Accepts just the ids for which WishesOf makes pages: an outfit still wishable, or the
        // replacement once there are none.
        bool isWish = outfits.Length > 0 ? outfits.Contains(id) : id == call.Tables.Get<ShrineTable>().Gauge.Instead.Item;
        // Wish gets null when only the replacement is left, since there is no outfit to name.
        return shrine.Wishes > 0 && isWish ? Tell(call, shrine, shrine.Wish(outfits.Length > 0 ? id : null), "") : new() { err = Err.Refused };
    }

    /// <summary>Games only say whether it is ten. An offer that doesn't have as many isn't theirs.</summary>
    static int CountOf(Call call, ShrineTable.Offer offer)
    {
        // Only the exact text "True" asks for ten; anything else means the offer's first number.
        // Ten from an offer with [1, 10] passes, but from one with [3] it is refused.
        int count = call.Query("gacha_10") == "True" ? 10 : offer.Draws[0];
        return offer.Draws.Contains(count) ? count : throw new Refusal(Refusal.Unreadable);
    }

    /// <summary>
    /// Sends only what the draw has touched: items whose ids are among the results, the ticket
    /// spent, and the effects of girls who are new.
    /// </summary>
    static PostGachaExecuteResponse Tell(Call call, Shrine shrine, PostGachaSimulationResponse.Result[] results, string ticket)
    {
        var (player, purse) = (call.Player, call.Player.Get<Purse>());
        var changed = results.Select(static result => result.some_id).Append(ticket).ToHashSet();
        // Several new outfits may belong to one girl; without Distinct, ToDictionary below would
        // throw on the repeated key.
        var girls = results.Where(static result => result.new_chara_data != null).Select(static result => Companions.GirlOf(result.some_id)).Distinct();
        // Taken after the draw, because last_effects is looked up below for girls whom the player
        // may not have had before.
        var data = Snapshot.Of(call, player);
        return new()
        {
            result = results,
            user_data = new()
            {
                remain_paid_gem = purse.paid_gem,
                remain_free_gem = purse.free_gem,
                remain_coin = purse.coin,
                gauge_value = ValueOf(call.Tables, shrine),
                last_variation = data.variation,
                last_chara_lv = data.chara_lv,
                last_effects = girls.ToDictionary(static girl => girl, girl => data.last_effects[girl]),
                last_item = [.. data.item.Where(item => changed.Contains(item.item_id))],
                player_level = data.profile.player_level,
                mission_item_cnt = data.mission_item_cnt,
            },
        };
    }

    /// <summary>Draws for a player who gets nothing of it: the changes are never kept.</summary>
    static PostGachaSimulationResponse Simulate(Call call)
    {
        // Has the player's id but is a separate object, and the shrine is built on it. Nothing is
        // paid and no visit is counted.
        var nobody = new Player(call.Data, call.Player.Id);
        return call.Tables.Get<ShrineTable>().Offers.GetValueOrDefault(call.Query("gacha_id")) is { } offer
            ? new() { result = new Shrine(call, nobody).Draw(CountOf(call, offer)) }
            : new() { err = Err.Refused };
    }

    /// <summary>
    /// The cast comes before the division and keeps the fraction: 30 of 120 gives 0.25. A gauge
    /// beyond its goal, such as 150 of 120, stays at 1.
    /// </summary>
    static float ValueOf(GameTables tables, Shrine shrine) => Math.Min(1, (float)shrine.Gauge / tables.Get<ShrineTable>().Gauge.Draws);
}

/*
 * Manages the art that players put on their cards. An art's id decides its place in a deck, and a
 * deck holds one art for each place, the back coming after all the cards. Load tells what is owned
 * and selected, Put fills places for both single arts and whole series, and CareFor turns items
 * from the bag into experience, from which levels are always worked out anew. Requests that break
 * a rule are answered with Err.Refused.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>The art on the player's cards: three decks of it, and how each piece rises.</summary>
sealed class CardArtEndpoints : IEndpointFamily
{
    /// <summary>All art rises by the same table.</summary>
    const string ExpKey = "1";

    const string HelpPages = "100006";

    public void Declare(EndpointList list)
    {
        list.Get("fuda/load", Access.Player, Load);
        list.Post<PostSelectFudaeDeckRequest, PostSelectFudaeDeckResponce>("fuda/select_deck", Access.Player, Select);
        list.Post<PostSettingFudaeDeckRequest, PostSettingFudaeDeckResponce>("fuda/setting", Access.Player, (call, input) => Put(call, input.set_deck_no, input.set_fuda_ids));
        list.Get("fuda/group_list", Access.Player, ListSeries);
        list.Post<PostBulkSelectFudaeDeckRequest, PostSettingFudaeDeckResponce>("fuda/group_setting", Access.Player, PutSeries);
        list.Get("fuda/info", Access.Player, ListItems);
        list.Post<PostFudaePresentRequest, PostFudaePresentResponse>("fuda/present", Access.Player, CareFor);
        list.Get("fuda/lvup_reward_list", Access.Player, ListRewards);
    }

    static GetFudaeDataResponse Load(Call call)
    {
        var (arts, cards) = (call.Tables.CardArts, call.Player.Get<CardArt>());
        int[] owned = CardArt.OwnedBy(call.Tables, call.Player);
        return new()
        {
            select_deck_no = cards.selected,
            front_fuda = [.. owned.Where(static art => !IsBack(art)).Select(art => Describe<FrontFudaData>(call, art))],
            back_fuda = [.. owned.Where(IsBack).Select(art => Describe<BackFudaData>(call, art))],
            deck = [.. Enumerable.Range(1, cards.decks.Count).Select(number => new FudaDeckData { select_id = cards.Describe(call.Tables, number).select_id })],
            help_id = HelpPages,
            // Games also look up where the level after the highest would begin.
            exp_tbl = { [ExpKey] = [.. arts.Exp, arts.HighestExp] },
        };
    }

    static PostSelectFudaeDeckResponce Select(Call call, PostSelectFudaeDeckRequest input)
    {
        var cards = call.Player.Get<CardArt>();
        // Deck numbers start at 1. A number outside the range leaves the selection as it was.
        if (!IsDeck(cards, input.deck_no)) return new() { err = Err.Refused };
        cards.selected = input.deck_no;
        return new();
    }

    /// <summary>Each art finds its place in the deck by its id.</summary>
    static PostSettingFudaeDeckResponce Put(Call call, int deck, int[] arts)
    {
        var cards = call.Player.Get<CardArt>();
        // One art that the player doesn't own refuses the whole request before any place is
        // changed. An empty list passes, and then only selects the deck.
        if (!IsDeck(cards, deck) || arts.Except(CardArt.OwnedBy(call.Tables, call.Player)).Any()) return new() { err = Err.Refused };
        // Places that aren't named keep their art. If two arts share a place, the later one stays.
        foreach (int art in arts) cards.decks[deck - 1][CardArtTable.PlaceOf(art)] = art;
        cards.selected = deck;
        return new() { last_deck = cards.Describe(call.Tables, deck) };
    }

    /// <summary>
    /// Series open with the number of matches played. They are numbered before they are filtered,
    /// so that ids stay fixed: if the first is still closed, the second is nevertheless sent as 2,
    /// which PutSeries relies on.
    /// </summary>
    static GetBulkFudaeDeckDataResponse ListSeries(Call call) => new()
    {
        fuda_group =
        [
            .. call.Tables.CardArts.Series.Index().Where(series => series.Item.Matches <= call.Player.Get<Career>().Matches)
                .Select(static series => new FudaGroup { fuda_group_id = series.Index + 1, description = series.Item.Name, variation_id = series.Item.Girl }),
        ],
    };

    /// <summary>
    /// Ids start at 1 and series at 0, so id 3 asks for the faces of series 2, one for each card.
    /// Whether the player owns them is checked in Put.
    /// </summary>
    static PostSettingFudaeDeckResponce PutSeries(Call call, PostBulkSelectFudaeDeckRequest input) =>
        input.set_fuda_group_id < 1 || input.set_fuda_group_id > call.Tables.CardArts.Series.Length
            ? new() { err = Err.Refused }
            : Put(call, input.set_deck_no, [.. Enumerable.Range(0, CardArtTable.CardCount).Select(card => CardArtTable.Face(input.set_fuda_group_id - 1, card))]);

    /// <summary>Nothing for cards has to be used up in time, so the second five are always gone.</summary>
    static GetFudaeLevelUpItemDataResponse ListItems(Call call)
    {
        var bag = call.Player.Get<Bag>();
        // The order decides which item fills which of the numbered fields, so it has to be the
        // same at each call. The table must hold at least five items, or the lookups below fail.
        string[] items = [.. call.Tables.CardArts.Items.Keys.Order(StringComparer.Ordinal)];
        PresentData Lasting(int index) => DescribeItem(call, items[index], bag.Count(items[index]), true);
        // The same five items again, with a count of 0 and not displayed, because the reply has
        // fields for both kinds.
        PresentData Passing(int index) => DescribeItem(call, items[index], 0, false);
        return new()
        {
            present01 = Lasting(0), present02 = Lasting(1), present03 = Lasting(2), present04 = Lasting(3), present05 = Lasting(4),
            present11 = Passing(0), present12 = Passing(1), present13 = Passing(2), present14 = Passing(3), present15 = Passing(4),
            limit_item_expire_at = call.Now.ToString("yyyy-MM-ddTHH:mm:ss"),
        };
    }

    /// <summary>What is given beyond the highest level is lost.</summary>
    static PostFudaePresentResponse CareFor(Call call, PostFudaePresentRequest input)
    {
        var (arts, cards) = (call.Tables.CardArts, call.Player.Get<CardArt>());
        // The level is kept from before the loop, since the rewards below depend on which levels
        // are passed.
        int before = arts.LevelAt(cards.ExpOf(input.fuda_id));
        if (before == arts.HighestLevel || input.present.Length == 0 || !CardArt.OwnedBy(call.Tables, call.Player).Contains(input.fuda_id)) return new() { err = Err.Refused };
        foreach (var item in input.present)
        {
            if (!arts.Items.TryGetValue(item.item_id, out int exp) || !call.Player.Get<Bag>().Take(item.item_id, item.quantity)) return new() { err = Err.Refused };
            // The product is a long, so that a large quantity can't overflow, and the cap brings
            // the sum back into the range of int. With a highest value of 1000, an art at 950
            // given 3 items of 30 comes to 1040 and is stored as 1000.
            cards.exp[input.fuda_id] = (int)Math.Min(cards.ExpOf(input.fuda_id) + (long)exp * item.quantity, arts.HighestExp);
        }
        int level = arts.LevelAt(cards.ExpOf(input.fuda_id));
        var reply = new PostFudaePresentResponse { update_fuda = Describe<UpdateFudae>(call, input.fuda_id) };
        // Each level passed brings its own reward, even when several are passed at once: rising
        // from 2 to 5 gives those of 3, 4 and 5, but not that of 2 again.
        foreach (var (reached, gift) in arts.Rewards.Where(reward => reward.Key > before && reward.Key <= level))
        {
            Gifts.Give(call.Tables, call.Player, gift);
            reply.get_data[reached.ToString()] =
                [new() { category = "item", some_id = gift.Item, item_data = call.Tables.Describe<ItemDataJSONFormat>(gift.Item, gift.Count) }];
        }
        return reply;
    }

    /// <summary>
    /// The key is the level at which a reward is due, whereas the effect level is only its position
    /// in the table. The third reward has effect level 3 whatever its key, so the table's order
    /// matters.
    /// </summary>
    static GetFudaeLevelUpDataResponse ListRewards(Call call) => new()
    {
        rewards =
        [
            .. call.Tables.CardArts.Rewards.Select((reward, index) => new RewardData
            {
                no = reward.Key,
                get_fuda_effect_lv = index + 1,
                items = [new() { item_id = reward.Value.Item, item_name = call.Tables.Items[reward.Value.Item].Name, quantity = reward.Value.Count }],
            }),
        ],
    };

    static T Describe<T>(Call call, int art) where T : FudaData, new()
    {
        var (arts, place) = (call.Tables.CardArts, CardArtTable.PlaceOf(art));
        int exp = call.Player.Get<CardArt>().ExpOf(art);
        var record = new T { fuda_id = art, level = arts.LevelAt(exp), exp = exp, use_exp_tbl_key = ExpKey, cap_level = arts.HighestLevel };
        // Backs have a list of their own, counted from the id of the first back: BackOf(0) + 2
        // finds Backs[2]. Faces are named by their place, so arts of different series share the
        // name of their card.
        if (IsBack(art)) (record.name, record.description) = (arts.Backs[art - CardArtTable.BackOf(0)].Name, arts.Backs[art - CardArtTable.BackOf(0)].Text);
        else (record.name, record.description) = (arts.Cards[place][0], arts.Cards[place][1]);
        return record;
    }

    /// <summary>
    /// What an item is worth in experience goes out as both param and extra_id. It is the same
    /// number that CareFor adds for each piece.
    /// </summary>
    static PresentData DescribeItem(Call call, string id, int count, bool isShown) => new()
    {
        item_id = id,
        icon_id = id,
        item_name = call.Tables.Items[id].Name,
        item_type = Item.TypeOf(id),
        description = call.Tables.Items[id].Description,
        quantity = count,
        param = call.Tables.CardArts.Items[id],
        extra_id = call.Tables.CardArts.Items[id],
        display = isShown,
    };

    /// <summary>
    /// Cards take the places from 0 to CardCount - 1, so the place just after them is the back's.
    /// </summary>
    static bool IsBack(int art) => CardArtTable.PlaceOf(art) == CardArtTable.CardCount;

    /// <summary>
    /// Callers check this before they use number - 1 as an index into the decks.
    /// </summary>
    static bool IsDeck(CardArt cards, int number) => number >= 1 && number <= cards.decks.Count;
}

/*
 * Builds the whole state of one player that a game gets when it signs in. Of reads the player's
 * records and the game tables and fills one large answer, leaving the bigger pieces to helpers
 * that each turn one kind of record into its JSON form. The state lives in the records behind
 * player.Get, and nothing is kept here between calls. Whatever the answer should show must
 * therefore be in the records before Of runs, which is why SignIn first gives the bonus, draws at
 * the shrine, begins goals and delivers the box.
 */
namespace Zuvanta.Server.Players;

/// <summary>Puts together what a game is told about its player.</summary>
static class Snapshot
{
    /// <summary>
    /// Turns the hours of a home background into seconds: 6 and 18 become 21600 and 64800. A
    /// background whose hours aren't exactly two numbers sends 0 for both ends.
    /// </summary>
    const long SecondsPerHour = 3600;

    /// <summary>Congratulations wait for ever.</summary>
    static readonly DateTime noEnd = new(9999, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// The login bonus and the appeal aren't filled here. SignIn puts them into the returned object
    /// afterwards, and only when the bonus was given less than a minute ago.
    /// </summary>
    public static UserDataJSONFormatChild Of(Work work, Player player)
    {
        var tables = work.Tables;
        var person = player.Get<Person>();
        // MainGirl picks the effects and the lines spoken at home, while the outfits and bonds
        // here go out for all girls the player has.
        var companions = player.Get<Companions>();
        var career = player.Get<Career>();
        // One calculation serves two fields: last_effects takes the whole set and effects the
        // entry of the main girl, so the set must have an entry for her.
        var effects = GirlEffects.OfAll(tables, player);
        var (stories, storiesByGirl) = new Bookshelf(work, player).CountNews();
        // The same number fills both places of online_bonus.
        int rested = player.Get<Rest>().CountOn(work.Today, tables.Rewards.Rest);
        // The last background of the table becomes home_bg_id, so its order matters and it can't
        // be empty. sale_date_time is set only while an open line of the stalls is one that hides
        // when sold; otherwise it stays null.
        return new()
        {
            profile = ProfileOf(tables, player),
            savedata = SaveDataOf(player),
            variation = [.. companions.outfits.Select(outfit => OutfitOf(tables, outfit))],
            chara_lv = [.. companions.bonds.Select(bond => LevelOf(tables, bond.Key, bond.Value))],
            item = ItemsOf(tables, player),
            effects = effects[companions.MainGirl],
            last_effects = effects,
            use_random_effect = tables.Staging.Effects.ToDictionary(static effect => effect.Id, effect => !player.Get<StagingChoice>().left_out.Contains(effect.Id)),
            battle_record = new() { win_cnt = career.wins, lose_cnt = career.losses, draw_cnt = career.draws },
            exp_tbl = tables.Levels.Exp,
            resume_online = work.OpenMatches.IsAwaited(player.Id),
            online_bonus = [rested, rested],
            support = SupportOf(player),
            rank_score_key_tbl = RanksOf(tables),
            home_bg_id = tables.Get<HomeTable>().Backgrounds[^1].Id,
            home_bg_tbl = [.. tables.Get<HomeTable>().Backgrounds.Select(ground => BackgroundOf(tables, ground, tables.Get<FestivalTable>().At(work.Now).Kind, player))],
            home_voice_tbl = HomeVoicesOf(tables, companions.MainGirl),
            birth = person.birth,
            title_name = TitleOf(tables, player),
            free_gacha_cnt = new Shrine(work, player).Wishes,
            auto_exec_gacha_data = [.. player.Get<ShrineVisits>().untold],
            lost_gacha_data = [.. player.Get<ShrineVisits>().untold_own],
            home_story_cnt = stories,
            char_story_cnt = storiesByGirl,
            login_days = player.Get<Attendance>().days,
            mission = new() { data = MissionDataOf(work, player) },
            mission_item_cnt = new Goals(work, player).Ready,
            box_item_cnt = player.Get<Box>().Waiting(tables).Count(),
            shop_offer_terms = OfferTermsOf(tables, player),
            sale_date_time = Stalls.Of(work, player).Any(static sale => sale is { IsHiddenWhenSold: true, IsOpen: true }) ? noEnd : null,
            fuda_deck = player.Get<CardArt>().Describe(tables, player.Get<CardArt>().selected),
        };
    }

    /// <summary>
    /// The level isn't stored but summed up from the bonds on each call: girls at levels 3 and 5
    /// make 1 + 2 + 4 = 7. main_character takes the field main, not MainGirl, by which girls are
    /// looked up in the tables.
    /// </summary>
    public static UserDataJSONFormatChild.JSONProfile ProfileOf(GameTables tables, Player player)
    {
        var career = player.Get<Career>();
        return new()
        {
            user_id = player.Id,
            player_name = player.Get<Person>().name,
            player_level = LevelOf(tables, player),
            battle_rank = career.rank,
            battle_class = career.rank_class,
            battle_score = career.score,
            elo_rating = career.elo,
            max_battle_rank = career.highest_rank,
            main_character = player.Get<Companions>().main,
        };
    }

    /// <summary>The player rises by one with every level of a girl.</summary>
    public static int LevelOf(GameTables tables, Player player) => 1 + player.Get<Companions>().bonds.Values.Sum(bond => tables.LevelOf(bond) - 1);

    /// <summary>
    /// The level is worked out from the bond by the tables, and the cap is looked up with the
    /// number of breaks as an index. Levels.Caps therefore needs one entry more than the highest
    /// number of breaks, since 0 breaks reads the first.
    /// </summary>
    public static JSONCharacterLevelData LevelOf(GameTables tables, string girl, Companions.Bond bond) => new()
    {
        char_id = girl,
        level = tables.LevelOf(bond),
        exp = bond.exp,
        cap_level = tables.Levels.Caps[bond.breaks],
    };

    public static JSONSaveData SaveDataOf(Player player)
    {
        var purse = player.Get<Purse>();
        var stamps = player.Get<Stamps>();
        // Stamps are laid out for each girl, so another main girl brings other slots. Four places
        // are read below, and a shorter array would throw.
        string[] slots = stamps.slots[player.Get<Companions>().MainGirl];
        return new()
        {
            coin = purse.coin,
            paid_gem = purse.paid_gem,
            free_gem = purse.free_gem,
            total_paid_gem = purse.total_paid_gem,
            total_free_gem = purse.total_free_gem,
            event_coin = purse.event_coin,
            stamp1 = slots[0],
            stamp2 = slots[1],
            stamp3 = slots[2],
            stamp4 = slots[3],
            stamps = [.. stamps.owned],
        };
    }

    public static JSONVariationData OutfitOf(GameTables tables, string outfit)
    {
        // Presents belong to the girl and not to the outfit, so all outfits of one girl list the
        // same five. Fewer than five in the table would throw here, more would be left out.
        string[] presents = tables.Girls[Companions.GirlOf(outfit)].Presents;
        return new()
        {
            variation_id = outfit,
            variation_name = tables.Outfits[outfit],
            present1 = presents[0],
            present2 = presents[1],
            present3 = presents[2],
            present4 = presents[3],
            present5 = presents[4],
        };
    }

    /// <summary>What the player owns, and what the main girl likes even if there is none, so that the game can tell what it would be worth.</summary>
    public static List<JSONItem> ItemsOf(GameTables tables, Player player)
    {
        var bag = player.Get<Bag>();
        // Two sources are joined: the presents of the main girl, and all items whose id begins
        // with the mark for everybody. Ordinal comparison keeps the language of the server out of
        // it.
        var liked = tables.Girls[player.Get<Companions>().MainGirl].Presents
            .Concat(tables.Items.Keys.Where(static id => id.StartsWith(Item.ForEverybody, StringComparison.Ordinal)));
        // Union drops duplicates and keeps the order, so what is in the bag comes first. With a
        // and b in the bag and b and c liked, the list is a, b, c.
        return [.. bag.items.Keys.Union(liked).Select(Describe)];

        JSONItem Describe(string id)
        {
            var item = tables.Describe<JSONItem>(id, bag.Count(id));
            // An item counts as new as long as the bag lists it among the unused, whatever its
            // quantity.
            item.is_new = bag.unused.Contains(id);
            return item;
        }
    }

    /// <summary>What a girl says at home.</summary>
    public static HomeVoiceItem[] HomeVoicesOf(GameTables tables, string girl) =>
        [.. tables.Get<HomeLineTable>().Where(line => line.charactor_id == girl)];

    public static string TitleOf(GameTables tables, Player player)
    {
        var titles = player.Get<Titles>();
        // Only the first half decides whether there is a title. Once it is set, the second must be
        // a key of the table too, and both texts are joined without a space.
        return titles.first == Titles.None ? "" : tables.Titles[titles.first].Text + tables.Titles[titles.second].Text;
    }

    /// <summary>The first story of a festival begins by itself after a sign-in, but not on a player's first day. One with a match in it waits at the festival.</summary>
    static HomeBGItem BackgroundOf(GameTables tables, HomeTable.Background ground, FestivalTable.Kind festival, Player player) => new()
    {
        home_bg_id = ground.Id,
        front = ground.Front,
        back = ground.Back,
        bgm = ground.Music,
        event_bg = "festival",
        event_bgm = festival.Music,
        event_story = tables.Stories[festival.Story].Battles.Count == 0 ? festival.Story : "",
        event_clear_flag = player.Get<Attendance>().days <= 1 || player.Get<Readings>().read.ContainsKey(festival.Story),
        datetime_start = ground.From is [var month, var day] ? new(HomeTable.EveryYear, month, day) : null,
        datetime_end = ground.To is [var lastMonth, var lastDay] ? new(HomeTable.EveryYear, lastMonth, lastDay, 23, 59, 59) : null,
        time_start = ground.Hours is [var from, _] ? from * SecondsPerHour : 0,
        time_end = ground.Hours is [_, var to] ? to * SecondsPerHour : 0,
    };

    static JSONRankScoreKeyTbl RanksOf(GameTables tables)
    {
        var ranks = new JSONRankScoreKeyTbl();
        // The order of the two bounds in the table matters: the first becomes down and the second
        // up.
        foreach (var (key, bounds) in tables.Ranks) ranks.Add(key, new() { down = bounds[0], up = bounds[1] });
        return ranks;
    }

    public static JSONSupport SupportOf(Player player)
    {
        var support = new JSONSupport();
        // Only supported girls get an entry, with the same flag and grade for each. A girl without
        // support is missing from the answer rather than listed with false, and a player who
        // supports nobody sends an empty table.
        foreach (string girl in player.Get<Supports>().girls) support.Add(girl, new() { flag = true, grade = 1 });
        return support;
    }

    /// <summary>Games take the first that fits, so the highest comes first. What has been shown doesn't come by itself again.</summary>
    static ShopOfferTerms[] OfferTermsOf(GameTables tables, Player player) =>
    [
        .. tables.Get<OfferTable>().Where(offer => !player.Get<Purchases>().offers_shown.Contains(offer.Id) && player.Get<Purchases>().Count(offer.Product) == 0)
            .OrderByDescending(static offer => offer.Value).Select(static offer => new ShopOfferTerms
            {
                conditions = (int)offer.When,
                conditions_id = offer.Id,
                value = offer.Value,
            }),
    ];

    public static JSONMissionData MissionDataOf(Work work, Player player)
    {
        var data = new JSONMissionData();
        // The counters are asked for by the day of the request, so the answer depends on
        // work.Today and not only on what is stored.
        foreach (var (counter, values) in player.Get<Deeds>().On(work.Today)) data.Add(counter, values);
        return data;
    }
}

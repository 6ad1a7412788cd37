/*
 * Tests the pictures on the cards: which ones a player owns, how they are put into one of three
 * decks, and how items raise their level. Put, PutSeries and CareFor send the three kinds of
 * change, and the tests then load the album or the player's data to see what was really kept.
 * Refusals come as an err other than 0 in a normal reply, so a test must look at it and at the
 * unchanged data.
 */
using Zuvanta.Online;

namespace Zuvanta.Server.Tests;

public sealed class CardArtTests : ServerFixture
{
    /// <summary>
    /// Divided by 1000 the number tells the series, and the rest tells the card: 62001010 is card
    /// 010 of 62001. The three cranes thus compete for the same place in a deck. Backs begin with
    /// 61.
    /// </summary>
    const int Crane = 62000010, BlueCrane = 62001010, GoldCrane = 62004010, PineBack = 61000002;
    const string Cloth = "20019001", GoldPaint = "20019004";

    [Fact]
    public async Task A_new_player_has_a_second_series_and_three_whole_decks()
    {
        var album = await (await NewClient().Join()).Get<GetFudaeDataResponse>("fuda/load");
        // 96 are two series of 48 cards; backs are listed apart.
        Assert.Equal((0, 1, 96), (album.err, album.select_deck_no, album.front_fuda.Length));
        Assert.Equal(3, album.deck.Length);
        // Place 0 holds the crane and place 48, the last, the back.
        Assert.All(album.deck, static deck => Assert.Equal((49, Crane, 61000000), (deck.select_id.Length, deck.select_id[0].fuda_id, deck.select_id[48].fuda_id)));
        // The table must reach as far as the art can rise, or there would be levels without an
        // entry.
        Assert.All(album.front_fuda, art => Assert.True(art is { level: 1, exp: 0, name.Length: > 0, description.Length: > 0 } && album.exp_tbl[art.use_exp_tbl_key].Length >= art.cap_level));
        Assert.Contains(album.back_fuda, static back => back.fuda_id == PineBack);
    }

    [Fact]
    public async Task Art_finds_its_place_in_the_deck_and_shows_on_the_next_table()
    {
        var client = await NewClient().Join();
        // No places are sent along: the server finds them from the ids, the crane's at 0 and the
        // back's at 48.
        var changed = await Put(client, 2, BlueCrane, PineBack);
        Assert.Equal((0, 2, BlueCrane, PineBack), (changed.err, changed.last_deck.deck_no, changed.last_deck.select_id[0].fuda_id, changed.last_deck.select_id[48].fuda_id));
        var deck = (await client.Get<UserDataJSONFormat>("users")).user_data.fuda_deck;
        // Changing a deck also makes it the chosen one, as deck 2 is now the player's.
        Assert.Equal((2, BlueCrane), (deck.deck_no, deck.select_id[0].fuda_id));

        // A match counts the cards of a month from the least one up.
        var setting = (await client.Get<Dictionary<string, NetworkDataSetting.Settings>>("offline/setting?char_id=com&mode=6"))[client.User];
        // The crane is first of its month in the deck but fourth in a match, so place 0 there
        // becomes 3 here. The back stays at 48 and is named once more by itself.
        Assert.Equal(($"{BlueCrane}", $"{PineBack}", $"{PineBack}"), (setting.fuda[3], setting.fuda[48], setting.back));

        Assert.Equal(0, (await client.Post<PostSelectFudaeDeckResponce>("fuda/select_deck", new PostSelectFudaeDeckRequest { deck_no = 3 })).err);
        Assert.Equal(3, (await client.Get<GetFudaeDataResponse>("fuda/load")).select_deck_no);
        // Deck 3 still has the old crane, so the change above went into deck 2 alone.
        Assert.Equal(Crane, (await client.Get<UserDataJSONFormat>("users")).user_data.fuda_deck.select_id[0].fuda_id);
    }

    /// <summary>
    /// In turn: art that isn't owned, deck numbers just below and just above 1 to 3, and two ids
    /// that belong to no art.
    /// </summary>
    [Theory]
    [InlineData(1, GoldCrane)]
    [InlineData(0, BlueCrane)]
    [InlineData(4, BlueCrane)]
    [InlineData(1, 5)]
    [InlineData(1, 0)]
    public async Task Only_owned_art_goes_into_one_of_the_three_decks(int deck, int art)
    {
        var client = await NewClient().Join();
        Assert.NotEqual(0, (await Put(client, deck, art)).err);
        Assert.All((await client.Get<GetFudaeDataResponse>("fuda/load")).deck, static each => Assert.Equal(Crane, each.select_id[0].fuda_id));
    }

    [Fact]
    public async Task A_series_fills_a_deck_at_once_except_for_the_back()
    {
        var client = await NewClient().Join();
        var series = (await client.Get<GetBulkFudaeDeckDataResponse>("fuda/group_list")).fuda_group;
        Assert.Equal([1, 2], series.Select(static each => each.fuda_group_id));
        var filled = (await PutSeries(client, 2)).last_deck.select_id;
        // The back is left out, since a series brings none: 62001010 / 1000 is 62001, but the last
        // place keeps 61000000.
        Assert.All(filled.SkipLast(1), static art => Assert.Equal(62001, art.fuda_id / 1000));
        Assert.Equal(61000000, filled[48].fuda_id);
        // Neither 3 nor 99 is in the list of series above.
        Assert.NotEqual(0, (await PutSeries(client, 3)).err);
        Assert.NotEqual(0, (await PutSeries(client, 99)).err);
    }

    [Fact]
    public async Task Care_raises_one_card_takes_what_it_costs_and_brings_rewards_once()
    {
        var client = await NewClient().Join();
        // A new player hasn't got enough to reach the highest level, so the paint is added first.
        await client.Post<AddItemResponseJSON>("users/add_item", new AddItemPostFormat { item_id = GoldPaint, quantity = 100 });
        var items = await client.Get<GetFudaeLevelUpItemDataResponse>($"fuda/info?fuda_id={Crane}");
        Assert.Equal((Cloth, 5, 10, 10), (items.present01!.item_id, items.present01.quantity, items.present01.extra_id, items.present01.param));
        Assert.Equal((100, 0, false), (items.present04!.quantity, items.present11!.quantity, items.present11.display));

        var cared = await CareFor(client, Crane, Cloth, 4);
        // Four cloths at 10 each make 40, enough for level 2 but not for a reward.
        Assert.Equal((0, 2, 40), (cared.err, cared.update_fuda.level, cared.update_fuda.exp));
        Assert.Empty(cared.get_data);

        // Read before the first reward, so that the 30 gems below are the sum of the rewards at
        // 25, 50, 75 and 100.
        int gems = (await client.Get<UserDataJSONFormat>("users")).user_data.savedata.free_gem;
        cared = await CareFor(client, Crane, GoldPaint, 10);
        Assert.Equal(("25", 5), (cared.get_data.Single().Key, cared.get_data["25"][0].item_data!.quantity));
        cared = await CareFor(client, Crane, GoldPaint, 90);
        Assert.Equal((100, 100, 6960), (cared.update_fuda.level, cared.update_fuda.cap_level, cared.update_fuda.exp));
        // The reward of level 25 doesn't come again, though the card has long passed it.
        Assert.Equal(["50", "75", "100"], cared.get_data.Keys);

        var data = (await client.Get<UserDataJSONFormat>("users")).user_data;
        // The paint is used up entirely, also where the card stops at 6960 because it can rise no
        // further.
        Assert.Equal((gems + 30, 0, 100), (data.savedata.free_gem, Gift.Count(data, GoldPaint), data.fuda_deck.select_id[0].level));
        Assert.All(data.fuda_deck.select_id.Skip(1), static art => Assert.Equal(1, art.level));
        // A card at its highest level takes nothing more, not even an item that is there.
        Assert.NotEqual(0, (await CareFor(client, Crane, Cloth, 1)).err);
    }

    /// <summary>
    /// In turn: one cloth more than the five there are, none, less than none, an item that isn't
    /// for cards, art that isn't owned, and an id without art.
    /// </summary>
    [Theory]
    [InlineData(Crane, Cloth, 6)]
    [InlineData(Crane, Cloth, 0)]
    [InlineData(Crane, Cloth, -1)]
    [InlineData(Crane, Gift.Tea, 1)]
    [InlineData(GoldCrane, Cloth, 1)]
    [InlineData(7, Cloth, 1)]
    public async Task Nothing_is_taken_for_care_that_cant_be(int art, string item, int count)
    {
        var client = await NewClient().Join();
        Assert.NotEqual(0, (await CareFor(client, art, item, count)).err);
        var data = (await client.Get<UserDataJSONFormat>("users")).user_data;
        // The counts a new player starts with. A negative number must not add items either.
        Assert.Equal((5, 10), (Gift.Count(data, Cloth), Gift.Count(data, Gift.Tea)));
    }

    static Task<PostSettingFudaeDeckResponce> Put(GameClient client, int deck, params int[] arts) =>
        client.Post<PostSettingFudaeDeckResponce>("fuda/setting", new PostSettingFudaeDeckRequest { set_deck_no = deck, set_fuda_ids = arts });

    static Task<PostSettingFudaeDeckResponce> PutSeries(GameClient client, int series) =>
        client.Post<PostSettingFudaeDeckResponce>("fuda/group_setting", new PostBulkSelectFudaeDeckRequest { set_deck_no = 1, set_fuda_group_id = series });

    /// <summary>
    /// The request takes a list of items, of which these tests send one kind at a time.
    /// </summary>
    static Task<PostFudaePresentResponse> CareFor(GameClient client, int art, string item, int count) =>
        client.Post<PostFudaePresentResponse>("fuda/present", new PostFudaePresentRequest { fuda_id = art, present = [new() { item_id = item, item_type = "001", quantity = count }] });
}

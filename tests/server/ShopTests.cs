/*
 * Plays games that buy from a running server, and reads the player and the shop list back to see
 * what was really taken and given. Coins and items change hands in one request, shop/buy_item.
 * Store products need two: Pay yields a receipt, and only handing it in, through Restore or Buy,
 * credits the gems. Change sets a player up behind the game's back, and the fixture's clock, which
 * begins on 1 April 2026, moves only when a test moves it.
 */
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests;

/// <summary>What the stalls exchange and what the store sells, whatever games say about it.</summary>
public sealed class ShopTests : ServerFixture
{
    /// <summary>
    /// Keys of shop_item in the shop list, sent back as shop_id. The tests write stall "0", where
    /// gems are sold, out in full.
    /// </summary>
    const string Presents = "1", Festivals = "3", Supporters = "4", Congratulations = "5", CardArt = "6";

    [Theory]
    [InlineData(Presents, 101, 3, 0, 300, "20010001", 3)]
    [InlineData(Presents, 111, 1, 0, 300, "20010031", 1)]
    [InlineData(Presents, 105, 1_000_000, 1, 0, "20010005", 0)]
    [InlineData(Presents, 101, 0, 1, 0, "20010001", 0)]
    [InlineData(Presents, 101, -5, 1, 0, "20010001", 0)]
    [InlineData(Presents, 301, 1, 1, 0, "20010001", 0)]
    public async Task Things_are_exchanged_at_the_price_of_the_table(string stall, int id, int count, int err, int cost, string item, int more)
    {
        var client = await NewClient().Join(girl: 3);
        await Change(client, static player => player.Get<Purse>().coin = 10_000);
        int before = CountOf(await ReadPlayer(client), item);
        // A game that lies about everything else.
        var line = new ShopItemJSONFormat { shop_id = stall, id = id, game_item = new() { price = 0, cost_type = 1, item_data = new() { item_id = "20030001", quantity = 999 } } };
        var reply = await client.Post<ShopBuyItemResponseFormat>("shop/buy_item", new ShopItemInput { shopitem = line, count = count });
        Assert.Equal(err, reply.err);
        var after = await ReadPlayer(client);
        Assert.Equal((10_000 - cost, more), (after.savedata.coin, CountOf(after, item) - before));
        // The reply tells totals after the exchange, not differences: the quantity includes what
        // the player had before.
        if (err == 0) Assert.Equal((after.savedata.coin, 0, CountOf(after, item)), (reply.remain_coin, reply.iap_response, reply.last_item!.Single().quantity));
    }

    [Fact]
    public async Task What_nobody_needs_twice_is_sold_once()
    {
        var client = await NewClient().Join();
        await Change(client, static player =>
        {
            player.Get<Bag>().Give("20110001", 200);
            player.Get<Purse>().coin = 10_000;
        });
        foreach (var (stall, id) in new[] { (Festivals, 301), (CardArt, 601) })
        {
            // This copy is kept and sent again after the purchase, still saying enable, so the
            // second refusal has to come from what the server knows.
            var line = await Find(client, stall, id);
            Assert.True(line is { enable: true, game_item: { unique_id: not null, unique_cnt: 1 } });
            Assert.Equal(0, (await Buy(client, line)).err);
            Assert.False((await Find(client, stall, id)).enable);
            Assert.Equal(ShopBuyItemResponseFormat.LimitReached, (await Buy(client, line)).err);
        }
        // The two purchases together take 50 of the 200. A refused repeat that took more of this
        // item would show here.
        Assert.Equal(150, CountOf(await ReadPlayer(client), "20110001"));
    }

    [Fact]
    public async Task Gems_come_once_and_by_the_month_and_wait_for_whoever_stays_away()
    {
        var client = await NewClient().Join();
        Assert.Equal((1, 1), ((await Find(client, "0", 1)).game_item!.unique_cnt, (await Find(client, "0", 2)).game_item!.unique_cnt));
        int gems = client.Told.user_data.savedata.free_gem;
        await BuyInStore(client, "gems.first", "a");
        // The first purchase is credited by now, so a new transaction is refused. While one is
        // still open, the same request would get the open purchase back instead.
        Assert.Equal(StorePayResponse.NotForSale, (await Pay(client, "gems.first", "b")).err);
        await BuyInStore(client, "gems.month", "c");
        Assert.Equal(StorePayResponse.NotForSale, (await Pay(client, "gems.month", "d")).err);
        // 50 gems from gems.first and 30 from gems.month; the two refused payments add nothing.
        Assert.Equal(gems + 80, (await ReadPlayer(client)).savedata.free_gem);
        // The days add up. April's gems are bought, so 11 May leaves one month to buy, 10 July
        // leaves May, June and July, and December 2028 would leave 32 but stops at 6.
        foreach (var (days, left) in new[] { (40, 1), (60, 3), (900, 6) })
        {
            Clock.Now += TimeSpan.FromDays(days);
            Assert.Equal(left, (await Find(client, "0", 2)).game_item!.unique_cnt);
        }
        Assert.False((await Find(client, "0", 1)).enable);
    }

    [Fact]
    public async Task Girls_have_supporters_when_they_know_the_player()
    {
        // The girl matters: MainBond below is the bond with the one chosen here, and support.003
        // is hers.
        var client = await NewClient().Join(girl: 3);
        Assert.False((await Find(client, Supporters, 3)).enable);
        Assert.Equal(StorePayResponse.NotForSale, (await Pay(client, "support.003", "a")).err);
        Assert.False((await client.Post<PostSbscPurchaseResponseDMM>("dmm/subscription/register", new PostSbscPurchaseInputDMM { char_id = 3, store = "DMM" })).isRegistered);
        await Change(client, static player => player.Get<Companions>().MainBond.exp = 100_000);
        Assert.True((await Find(client, Supporters, 3)).enable);
        await BuyInStore(client, "support.003", "a");
        Assert.True((await ReadPlayer(client)).support["003"].flag);
        // The line is closed at both ends: before the bond is strong enough, and again once the
        // supporter is bought.
        Assert.False((await Find(client, Supporters, 3)).enable);
    }

    [Fact]
    public async Task A_congratulation_is_shown_once_and_waits_until_it_is_taken()
    {
        var client = await NewClient().Join();
        Assert.Null((await ReadPlayer(client)).sale_date_time);
        Assert.Equal(ShopOfferJSONFormat.NotReached, (await Offer(client, 1)).err);
        Assert.Equal(ShopOfferJSONFormat.Unknown, (await Offer(client, 999)).err);
        await Change(client, static player => player.Get<Career>().highest_rank = 5);

        // Asking is what shows the offer. This request changes the player although it is a GET, so
        // the same one two lines on gets AlreadyShown.
        var offer = (await Offer(client, 2)).shop_item!;
        Assert.Equal((2, "offer.2"), (offer.game_item!.set_item_data!.Length, offer.iap_item!.iapid));
        Assert.Equal(ShopOfferJSONFormat.AlreadyShown, (await Offer(client, 2)).err);
        var player = await ReadPlayer(client);
        Assert.NotNull(player.sale_date_time);
        Assert.Equal([11, 8, 3], player.shop_offer_terms.Where(static term => term.conditions == 0).Select(static term => term.value));

        await BuyInStore(client, "offer.2", "a");
        Assert.Equal([1], (await ReadList(client)).shop_item[Congratulations].Select(static line => line.id));
        // The player was read after the offer was shown but before it was paid for, so the 30 gems
        // come from the purchase alone.
        Assert.Equal(player.savedata.free_gem + 30, (await ReadPlayer(client)).savedata.free_gem);
    }

    /// <summary>Under 16 years 5,000 a month are the most, under 20 years 20,000.</summary>
    [Theory]
    [InlineData(2010, 5, 4_000, 1_000, true)]
    [InlineData(2010, 5, 4_000, 1_001, false)]
    [InlineData(2010, 4, 4_000, 1_001, true)]
    [InlineData(2006, 5, 19_000, 1_001, false)]
    [InlineData(2006, 4, 1_000_000, 1_000_000, true)]
    [InlineData(0, 0, 0, 1, false)]
    [InlineData(0, 0, 0, 0, true)]
    public void Minors_spend_so_much_a_month(int year, int month, int spent, int yen, bool isAllowed)
    {
        // Months are counted as year * 12 + month, so April 2026 is 24316. The 100,000 yen of
        // March would break either limit if they were counted with April's.
        var purchases = new Purchases { made = [new() { month = 2026 * 12 + 4, yen = spent }, new() { month = 2026 * 12 + 3, yen = 100_000 }] };
        // Whoever was born in May 2010 is still 15 this April, and 4,000 + 1,000 just fits; born
        // in April 2010 they are 16 and fall under 20,000. From 20 on there is no limit. Year 0
        // leaves the birth untold, and then only 0 yen pass.
        if (year > 0) Assert.True(Spending.TellBirth(purchases, year, month, Clock.Now));
        Assert.Equal(isAllowed, Spending.Allows(purchases, Clock.Now, yen));
    }

    /// <summary>
    /// In April 2026 a child of April 2023 is just three years old and is taken, one of May 2023 is
    /// a month short. The others name a month that doesn't exist or a year too long ago.
    /// </summary>
    [Theory]
    [InlineData(2023, 4, true)]
    [InlineData(2023, 5, false)]
    [InlineData(2000, 13, false)]
    [InlineData(2000, 0, false)]
    [InlineData(1800, 1, false)]
    public async Task The_month_of_birth_is_told_once(int year, int month, bool isTaken)
    {
        var client = await NewClient().Join();
        Assert.Equal(isTaken ? 0 : 1, await Tell(year, month));
        if (!isTaken) return;
        // The same answer may be repeated without an error, but another one no longer replaces it.
        Assert.Equal(0, await Tell(year, month));
        Assert.Equal(1, await Tell(1990, 1));
        Assert.Equal(5_000, (await ReadList(client)).max_price_count);

        async Task<int> Tell(int year, int month) => (await client.Post<PostUsersIapBirthResponse>("users/iap_birth", new PostUsersIapBirthInput { year = year, month = month })).err;
    }

    [Fact]
    public async Task Every_purchase_is_credited_once_and_to_whoever_has_paid()
    {
        var (buyer, other) = (await NewClient().Join(), await NewClient().Join());
        int gems = buyer.Told.user_data.savedata.free_gem;
        // Paid for but not yet credited: the buyer's gems stay as they are until the receipt is
        // handed in.
        var paid = (await Pay(buyer, "gems.first", "a")).purchase!;
        // The reply was lost, and the store asks again or even begins anew.
        Assert.Equal(("a", "a"), ((await Pay(buyer, "gems.first", "a")).purchase!.transaction, (await Pay(buyer, "gems.first", "b")).purchase!.transaction));
        Assert.Equal(paid.receipt[..10], (await buyer.Get<StoreOpeningResponse>("store/open")).open.Single().receipt[..10]);
        // A transaction belongs to the product it was begun for and can't be used for another.
        Assert.Equal(StorePayResponse.NotForSale, (await Pay(buyer, "gems.month", "a")).err);

        var line = await Find(other, "0", 1);
        // The receipt is bound to its transaction and its product. Refused in turn are another
        // transaction, a changed payload, no receipt at all, and a product the receipt wasn't
        // written for.
        Assert.Equal(ResultIap.Refused, (await Buy(other, line, new() { TransactionID = "b", Payload = paid.receipt })).iap_response);
        Assert.Equal(ResultIap.Refused, (await Buy(other, line, new() { TransactionID = "a", Payload = paid.receipt.Replace("first", "month") })).iap_response);
        Assert.Equal(ResultIap.Refused, (await Buy(other, line)).iap_response);
        Assert.Equal(ResultIap.Refused, await Restore(other, "gems.month", "a", paid.receipt));
        Assert.Equal(gems, (await ReadPlayer(buyer)).savedata.free_gem);

        // Another player on the same machine: it goes to the one who has paid.
        Assert.Equal(ResultIap.OfOtherAccount, await Restore(other, "gems.first", "a", paid.receipt));
        // The restore above came from the other player's game but credited the buyer, so the
        // buyer's own attempts find the work done and the gems rise by 50 just once.
        Assert.Equal(ResultIap.CreditedBefore, (await Buy(buyer, line, new() { TransactionID = "a", Payload = paid.receipt })).iap_response);
        Assert.Equal(ResultIap.CreditedBefore, await Restore(buyer, "gems.first", "a", paid.receipt));
        Assert.Equal(ResultIap.CreditedBefore, await Restore(buyer, "gems.first", "a", paid.receipt));
        Assert.Equal(gems + 50, (await ReadPlayer(buyer)).savedata.free_gem);
        Assert.Equal(other.Told.user_data.savedata.free_gem, (await ReadPlayer(other)).savedata.free_gem);
    }

    /// <summary>
    /// Does both steps of a store purchase and insists that each succeeds.
    /// </summary>
    static async Task BuyInStore(GameClient client, string product, string transaction)
    {
        var paid = await Pay(client, product, transaction);
        Assert.Equal((0, ResultIap.Credited), (paid.err, await Restore(client, product, transaction, paid.purchase!.receipt)));
    }

    static Task<StorePayResponse> Pay(GameClient client, string product, string transaction) =>
        client.Post<StorePayResponse>("store/pay", new StorePayInput { product = product, transaction = transaction });

    static async Task<int> Restore(GameClient client, string product, string transaction, string receipt) => (await client.Post<PostRetryPurchaseResponse>(
        "iap/restore_purchase", new PostRetryPurchaseInput { restore_iap = [new() { iapid = product, payload = new() { TransactionID = transaction, Payload = receipt } }] })).result_iap.Single().iap_response;

    static Task<ShopBuyItemResponseFormat> Buy(GameClient client, ShopItemJSONFormat line, ShopItemInput.Receipt? receipt = null) =>
        client.Post<ShopBuyItemResponseFormat>("shop/buy_item", new ShopItemInput { shopitem = line, count = 1, payload = receipt });

    static Task<ShopOfferJSONFormat> Offer(GameClient client, int id) => client.Get<ShopOfferJSONFormat>($"shop/offer_list?conditions_id={id}");

    static Task<ShopItemsListResult> ReadList(GameClient client) => client.Get<ShopItemsListResult>("shop/list");

    /// <summary>
    /// Single throws when the line is missing, so a line that can't be bought must still be listed,
    /// with enable off.
    /// </summary>
    static async Task<ShopItemJSONFormat> Find(GameClient client, string stall, int id) => (await ReadList(client)).shop_item[stall].Single(line => line.id == id);

    static async Task<UserDataJSONFormatChild> ReadPlayer(GameClient client) => (await client.Get<UserDataJSONFormat>("users")).user_data;

    /// <summary>
    /// An item the player doesn't have may be missing from the list and counts as zero.
    /// </summary>
    static int CountOf(UserDataJSONFormatChild player, string item) => player.item.Find(owned => owned.item_id == item)?.quantity ?? 0;
}

/*
 * Calls Till.Pay and Gifts.Give directly on a player's data, without a request in between, and
 * compares purse and bag before and after. Each test joins with a new player, sets or reads the
 * amounts inside a change of the player data, and makes its assertions there too, on the same
 * objects that the called code has to alter.
 */
using Zuvanta.Items;
using Zuvanta.Server.Players;
using Zuvanta.Server.Tables;

namespace Zuvanta.Server.Tests;

/// <summary>Paying, and getting things.</summary>
public sealed class PriceTests : ServerFixture
{
    /// <summary>The player has 300 coins, 30 given and 100 bought gems, and 2 charms.</summary>
    [Theory]
    [InlineData(Price.Gems, 50, 1, true, 300, 0, 80, 2)]
    [InlineData(Price.Gems, 65, 2, true, 300, 0, 0, 2)]
    [InlineData(Price.Gems, 131, 1, false, 300, 30, 100, 2)]
    [InlineData(Price.PaidGems, 101, 1, false, 300, 30, 100, 2)]
    [InlineData(Price.PaidGems, 100, 1, true, 300, 30, 0, 2)]
    [InlineData(Price.Coins, 100, 3, true, 0, 30, 100, 2)]
    [InlineData(Price.Coins, 1_000_000_000, 5, false, 300, 30, 100, 2)]
    [InlineData(Price.Coins, 100, -1, false, 300, 30, 100, 2)]
    [InlineData(Price.Item, 1, 2, true, 300, 30, 100, 0)]
    [InlineData(Price.Item, 3, 1, false, 300, 30, 100, 2)]
    [InlineData(Price.Gauge, 0, 1, true, 300, 30, 100, 2)]
    public async Task A_price_is_taken_whole_or_not_at_all(int type, int value, int times, bool isPaid, int coins, int free, int paid, int charms)
    {
        const string charm = "20100001";
        var client = await NewClient().Join();
        await Change(client, player =>
        {
            var (purse, bag) = (player.Get<Purse>(), player.Get<Bag>());
            (purse.coin, purse.free_gem, purse.paid_gem, bag.items[charm]) = (300, 30, 100, 2);
            // The price is value times times. 50 gems use up the 30 given ones first and then 20
            // bought ones, which leaves 80; 101 bought gems are refused although 130 gems are
            // there. Five times 1,000,000,000 is more than an int holds and must count as too
            // dear, and -1 times 100 must not pay the player coins.
            Assert.Equal(isPaid, Till.Pay(player, new(type, value, charm), times));
            Assert.Equal((coins, free, paid, charms), (purse.coin, purse.free_gem, purse.paid_gem, bag.Count(charm)));
        });
    }

    /// <summary>
    /// Each row is another kind of thing, told apart by the item_type in the reply. All of them
    /// must follow the same rule: new the first time, 10 free gems the second.
    /// </summary>
    [Theory]
    [InlineData("10002", "006")]
    [InlineData("50020005", "009")]
    [InlineData("10020012", "012")]
    [InlineData("61000001", "016")]
    public async Task A_second_one_of_what_nobody_needs_twice_turns_into_gems(string item, string type)
    {
        var client = await NewClient().Join();
        await PlayerData.Change(work =>
        {
            var player = work.Find(client.User);
            // If joining had already brought this title, the first gift below would count as a
            // second one.
            player.Get<Titles>().owned.Remove(item);
            // Read before the first gift, so that the sum at the end also shows that the first one
            // brought no gems.
            int gems = player.Get<Purse>().free_gem;
            var first = Gifts.Give(work.Tables, player, new(item, 1));
            Assert.Equal((type, true, null), (first.item_type, first.is_new, first.confirm_item));
            var second = Gifts.Give(work.Tables, player, new(item, 1));
            Assert.Equal((Item.FreeGems, 10), (second.confirm_item!.item_id, second.confirm_item.quantity));
            Assert.Equal(gems + 10, player.Get<Purse>().free_gem);
            return true;
        });
    }
}

/*
 * Lists what is on sale for one player and works out how many of each the player may still buy. Of
 * joins the lines for gems, exchanged goods, support and congratulations, and each helper builds
 * its Sale from a table and the player's records. Nothing is paid or handed over here; the numbers
 * left follow from purchases, possessions and levels at each call. Spending uses MonthOf too, so
 * both count months alike.
 */
using System.Globalization;

namespace Zuvanta.Server.Players;

/// <summary>What can be bought, by whom and how often.</summary>
static class Stalls
{
    const string Gems = "0", Presents = "1", Festivals = "3", Supporters = "4", Congratulations = "5", CardArt = "6";

    /// <summary>All lines of all stalls, also those that the player can't buy now.</summary>
    public static IEnumerable<Sale> Of(Work work, Player player) =>
    [
        .. work.Tables.Get<ShopTable>().Gems.Select(pack => Sell(pack, player, MonthOf(work.Now))),
        .. Exchange(work.Tables, player),
        .. Support(work.Tables, player),
        .. work.Tables.Get<OfferTable>().Select(offer => Congratulate(work.Tables, player, offer)),
    ];

    /// <summary>Number of the month in Japan.</summary>
    public static int MonthOf(DateTimeOffset time)
    {
        var date = time.ToOffset(Work.Zone);
        // Gives months a running number without a gap at New Year: December of year 10 is 132,
        // January of year 11 is 133. CountSaved relies on this when it subtracts.
        return date.Year * 12 + date.Month;
    }

    static Sale Sell(ShopTable.Pack pack, Player player, int month)
    {
        var purchases = player.Get<Purchases>();
        // A pack with Times has a limit for good: 3 times with 1 bought leaves 2. Without it, the
        // monthly allowance counts.
        int left = pack.Times > 0 ? Math.Max(0, pack.Times - purchases.Count(pack.Product)) : CountSaved(pack, player, purchases, month);
        return new(Gems, pack.Id, pack.Name, pack.Text, pack.Icon, [pack.Goods], left) { Product = pack.Product, Yen = pack.Yen };
    }

    /// <summary>Those of months in which nobody came wait.</summary>
    static int CountSaved(ShopTable.Pack pack, Player player, Purchases purchases, int month)
    {
        int left = pack.AMonth, last = MonthOf(DateTimeOffset.FromUnixTimeMilliseconds(player.Get<Person>().started));
        foreach (int bought in purchases.made.Where(purchase => purchase.product == pack.Product).Select(static purchase => purchase.month))
        {
            // Months must be added before the purchase is taken off. With 3 saved, at most 3 and 1
            // a month, a purchase two months later leaves 2; the other way round it would leave 3
            // and cost nothing.
            Wait(bought);
            left--;
        }
        Wait(month);
        return Math.Max(0, left);

        // Adds the allowance for the months gone by, up to Most, and moves last forward. A month
        // that isn't later adds nothing and never moves last back.
        void Wait(int until) => (left, last) = (Math.Min(pack.Most, left + Math.Max(0, until - last) * pack.AMonth), Math.Max(last, until));
    }

    static IEnumerable<Sale> Exchange(GameTables tables, Player player)
    {
        var shop = tables.Get<ShopTable>();
        string girl = player.Get<Companions>().MainGirl;
        return [.. Offer(Presents, shop.Normal), .. Offer(Festivals, shop.Event), .. Offer(CardArt, shop.Cards)];

        IEnumerable<Sale> Offer(string stall, ShopTable.Ware[] wares) => wares.Select(ware =>
        {
            var goods = ware.GoodsFor(girl);
            // A thing that one can own only once has 1 left, or 0 when owned. Null means that no
            // number is set.
            int? left = Gifts.IsSingle(tables, goods.Item) ? Gifts.IsOwned(tables, player, goods.Item) ? 0 : 1 : null;
            return new Sale(stall, ware.Id, "", "", "", [goods], left) { Price = ware.Price };
        });
    }

    static IEnumerable<Sale> Support(GameTables tables, Player player)
    {
        var terms = tables.Get<ShopTable>().Supporters;
        return player.Get<Companions>().bonds.Select(bond =>
        {
            string product = terms.ProductOf(bond.Key);
            bool isReady = tables.LevelOf(bond.Value) >= terms.Level;
            int left = isReady && !player.Get<Supports>().girls.Contains(bond.Key) && player.Get<Purchases>().Count(product) == 0 ? 1 : 0;
            // The id of the girl must be a number, or parsing throws. Girl keeps it as text, since
            // leading zeros are lost here.
            return new Sale(Supporters, int.Parse(bond.Key, CultureInfo.InvariantCulture), ShopTable.SupportTerms.NameFor(tables, bond.Key),
                isReady ? terms.Text : $"レベル{terms.Level}から応援できます。", "", [], left)
            {
                Product = product, Yen = terms.Yen, Girl = bond.Key,
            };
        });
    }

    static Sale Congratulate(GameTables tables, Player player, Offer offer)
    {
        string text = string.Join("、", offer.Items.Select(gift => Gifts.Describe(tables, gift)).Select(static item => $"{item.item_name} {item.quantity}"));
        // Sold once at most: a single purchase of the product closes the offer for good, even if
        // its condition is still met.
        int left = offer.IsReached(tables, player) && player.Get<Purchases>().Count(offer.Product) == 0 ? 1 : 0;
        return new(Congratulations, offer.Id, offer.Name, text, offer.Icon, offer.Items, left) { Product = offer.Product, Yen = offer.Yen, IsHiddenWhenSold = true };
    }
}

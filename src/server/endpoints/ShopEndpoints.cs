/*
 * Lists what the stalls offer a player, sells it, and announces special offers once. Stalls.Of
 * works out the sales for the player anew in each request, and a purchase is checked against
 * those. Sales with a Price are paid from the purse and their goods given at once; the others are
 * bought for money, and Cashier credits them by receipt. Describe turns a sale into the game's
 * format for the list, for offers and for the answer to a money purchase.
 */
using System.Globalization;

namespace Zuvanta.Server.Endpoints;

/// <summary>The stalls: what they have, what is exchanged there, and the congratulations that come by themselves.</summary>
sealed class ShopEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Get("shop/list", Access.Player, List);
        list.Post<ShopItemInput, ShopBuyItemResponseFormat>("shop/buy_item", Access.Player,
            static (call, input) => Buy(call, input.shopitem, input.count, input.payload));
        list.Post<ShopItemInputDMM, ShopBuyItemResponseFormat>("dmm/iap/buy_item", Access.Player,
            static (call, input) => Buy(call, input.shopitem, input.count, StoreEndpoints.ReadReceipt(call, input)));
        list.Tell("shop/offer_list", Access.Player, ShowOffer);
    }

    static ShopItemsListResult List(Call call)
    {
        var purchases = call.Player.Get<Purchases>();
        // Sales that are closed usually stay in the list, marked as not enabled; only those with
        // IsHiddenWhenSold vanish.
        var sales = Stalls.Of(call, call.Player).Where(static sale => sale.IsOpen || !sale.IsHiddenWhenSold).ToArray();
        // The question for the birth date comes up only while no year is known (0) and something
        // in the list costs money.
        return new()
        {
            start_game_time = call.Player.Get<Person>().started,
            shop_item = sales.GroupBy(static sale => sale.Stall).ToDictionary(static stall => stall.Key, stall => stall.Select(sale => Describe(call.Tables, sale)).ToArray()),
            disp_iap_birth_dialog = purchases.birth_year == 0 && sales.Any(static sale => sale.Yen > 0),
            support = Snapshot.SupportOf(call.Player),
            free_gacha_cnt = new Shrine(call, call.Player).Wishes,
            fuda_group = [new() { description = "札の裏" }],
            now_price_count = Spending.SpentIn(purchases, Stalls.MonthOf(call.Now)),
            max_price_count = Spending.MostOf(purchases, call.Now),
        };
    }

    /// <summary>The line is found again by its stall and number: whatever else the game says about it doesn't count.</summary>
    static ShopBuyItemResponseFormat Buy(Call call, ShopItemJSONFormat line, int count, ShopItemInput.Receipt? receipt)
    {
        // Closed sales are found here too, so the branch for priced goods has to check IsOpen
        // itself.
        if (Stalls.Of(call, call.Player).FirstOrDefault(sale => sale.Stall == line.shop_id && sale.Id == line.id) is not { } sale) return new() { err = Err.Refused };
        if (sale.Price is { } price)
        {
            // Left is null where there is no limit, and comparing null with a number gives false,
            // so any count passes. With 2 left, a count of 3 is turned down before anything is
            // paid.
            if (!sale.IsOpen || sale.Left < count) return new() { err = ShopBuyItemResponseFormat.LimitReached };
            if (!Till.Pay(call.Player, price, count)) return new() { err = Err.Refused };
            // Multiplying as long keeps large orders from overflowing: 100,000 pieces 30,000 times
            // are 3,000,000,000, which is cut to int.MaxValue. ToArray makes the lazy Select run
            // here, so that all goods are given before Answer reads the purse and the items.
            var given = sale.Goods.Select(gift => Gifts.Give(call.Tables, call.Player, gift with { Count = (int)Math.Min((long)gift.Count * count, int.MaxValue) })).ToArray();
            return Answer(call, sale, given[0]);
        }
        // The launcher's store gives no receipts for supporters, who have been registered before.
        bool isRegistered = sale.Girl is { } girl && call.Player.Get<Supports>().girls.Contains(girl);
        // With a receipt, Cashier decides. Without one, a supporter who is already registered
        // counts as credited before, and anything else is refused.
        int code = receipt != null ? Cashier.Credit(call, call.Player, sale.Product, receipt.TransactionID, receipt.Payload)
            : isRegistered ? ResultIap.CreditedBefore : ResultIap.Refused;
        // Built after the crediting, so that purse, support and items show its effect. Describe
        // fills in game_item for money sales too, which the exclamation mark relies on.
        var answer = Answer(call, sale, Describe(call.Tables, sale).game_item!.item_data);
        // Whoever shows somebody else's receipt has bought nothing.
        answer.iap_response = code == ResultIap.OfOtherAccount ? ResultIap.Refused : code;
        return answer;
    }

    /// <summary>
    /// Reads the player's state as it is now, so it has to be called after paying and giving.
    /// </summary>
    static ShopBuyItemResponseFormat Answer(Call call, Sale sale, ItemDataJSONFormat item)
    {
        var purse = call.Player.Get<Purse>();
        // The ticket spent is listed beside the goods received, as its stock has changed as well.
        string[] changed = [.. sale.Goods.Select(static gift => gift.Item), sale.Price?.Ticket ?? ""];
        return new()
        {
            item = item,
            remain_coin = purse.coin,
            remain_paid_gem = purse.paid_gem,
            remain_free_gem = purse.free_gem,
            support = Snapshot.SupportOf(call.Player),
            free_gacha_cnt = new Shrine(call, call.Player).Wishes,
            last_item = [.. Snapshot.ItemsOf(call.Tables, call.Player).Where(owned => changed.Contains(owned.item_id))],
        };
    }

    /// <summary>Tells of a congratulation once. Afterwards it waits at its stall.</summary>
    static ShopOfferJSONFormat ShowOffer(Call call)
    {
        // An id that isn't a number and one that no offer has get the same answer.
        if (!int.TryParse(call.Query("conditions_id"), CultureInfo.InvariantCulture, out int id) || call.Tables.Get<OfferTable>().Find(offer => offer.Id == id) is not { } offer)
            return new() { err = ShopOfferJSONFormat.Unknown };
        // First throws if no sale has the offer's product, so each offer in the table needs a sale
        // among the player's stalls, open or not.
        if (Stalls.Of(call, call.Player).First(sale => sale.Product == offer.Product) is not { IsOpen: true } sale) return new() { err = ShopOfferJSONFormat.NotReached };
        // Add returns true only for an id that wasn't there yet. It runs after the check for an
        // open sale, so asking too early doesn't use up the one showing.
        return call.Player.Get<Purchases>().offers_shown.Add(id) ? new() { shop_item = Describe(call.Tables, sale) } : new() { err = ShopOfferJSONFormat.AlreadyShown };
    }

    /// <summary>
    /// A sale without a limit gets no unique_id; one with 3 left gets its stall and number joined
    /// by a dot, and a count of 3. Sales for money have no Price and therefore show a cost of 0
    /// coins, with the real price in iap_item. An image is only named for a single good whose id
    /// begins with 6.
    /// </summary>
    static ShopItemJSONFormat Describe(GameTables tables, Sale sale) => new()
    {
        shop_id = sale.Stall,
        id = sale.Id,
        enable = sale.IsOpen,
        display_name = sale.Name.Length > 0 ? sale.Name : null,
        game_item = new()
        {
            unique_id = sale.Left == null ? null : $"{sale.Stall}.{sale.Id}",
            unique_cnt = sale.Left ?? 0,
            cost_type = sale.Price?.Type ?? Price.Coins,
            ticket = sale.Price?.Ticket ?? "",
            price = sale.Price?.Value ?? 0,
            item_data = DescribeGoods(tables, sale),
            set_item_data = sale.IsHiddenWhenSold ? [.. sale.Goods.Select(gift => Gifts.Describe(tables, gift))] : null,
        },
        iap_item = sale.Product.Length == 0 ? null : new()
        {
            iapid = sale.Product,
            ios_key = sale.Product,
            android_key = sale.Product,
            dmm_key = sale.Product,
            type = sale.Girl == null ? 0 : ShopIAPResultJSONFormat.Subscription,
            limit = sale.Left == 1 ? 1 : 0,
            price = sale.Yen.ToString(),
            char_id = sale.Girl,
        },
        imgUrl = sale.Goods is [{ Item: ['6', ..] }] ? sale.Goods[0].Item : null,
    };

    /// <summary>
    /// Finds the one item that stands for the whole sale. The girl is asked for first, because
    /// supporters' sales can have a product too. Other money sales borrow the id of their first
    /// good but show the sale's own name, icon and text; sales with a Price show the first good
    /// itself, so the order of Goods matters.
    /// </summary>
    static ItemDataJSONFormat DescribeGoods(GameTables tables, Sale sale)
    {
        if (sale.Girl is { } girl) return Named(GameTables.FirstOutfitOf(girl), ItemType.Outfit);
        if (sale.Product.Length > 0) return Named(sale.Goods[0].Item, sale.IsHiddenWhenSold ? ItemType.Set : ItemType.GemPack);
        var item = Gifts.Describe(tables, sale.Goods[0]);
        // Games sort card art by it.
        if (item.item_type == ItemType.CardArt) item.extra = new() { category = "fuda", some_id = item.item_id, some_name = item.item_name };
        return item;

        ItemDataJSONFormat Named(string id, string type) => new()
        {
            item_id = id, icon_id = sale.Icon, item_type = type, item_name = sale.Name, description = sale.Text, quantity = 1, display = true,
            extra = type == ItemType.Outfit ? new() { some_id = id } : null,
        };
    }
}

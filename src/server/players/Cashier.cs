namespace Zuvanta.Server.Players;

/// <summary>
/// Where purchases of the store are paid and credited. Whatever has been paid is credited to whoever has paid it, once, however often and by whom
/// its receipt is shown.
/// </summary>
static class Cashier
{
    const int LongestTransaction = 64;

    /// <summary>They stay good as long as anybody may play.</summary>
    static readonly SignedToken receipts = new("receipt", TimeSpan.FromDays(36_500)), viewers = new("viewer", TimeSpan.FromDays(36_500));

    /// <summary>
    /// Takes the money, which limits and caps have to allow. The same transaction again is the same purchase, and one that hasn't been credited yet
    /// goes on instead of a second one.
    /// </summary>
    public static StorePayResponse Pay(Work work, Player player, string product, string transaction)
    {
        var purchases = player.Get<Purchases>();
        var purchase = purchases.Find(transaction) ?? purchases.made.Find(open => !open.is_credited && open.product == product);
        if (purchase == null)
        {
            if (transaction.Length is 0 or > LongestTransaction || FindSale(work, player, product) is not { IsOpen: true } sale) return new() { err = StorePayResponse.NotForSale };
            if (!Spending.Allows(purchases, work.Now, sale.Yen)) return new() { err = StorePayResponse.LimitReached };
            purchases.made.Add(purchase = new() { transaction = transaction, product = product, month = Stalls.MonthOf(work.Now), yen = sale.Yen });
        }
        return purchase.product == product ? new() { purchase = Prove(work, player, purchase) } : new() { err = StorePayResponse.NotForSale };
    }

    /// <summary>What has been paid but not credited, with its receipts.</summary>
    public static StorePurchase[] ListOpen(Work work, Player player) =>
        [.. player.Get<Purchases>().made.Where(static purchase => !purchase.is_credited).Select(purchase => Prove(work, player, purchase))];

    /// <summary>Gives what a receipt is for to its buyer, whoever shows it. The answer is one of those of <see cref="ResultIap"/>.</summary>
    public static int Credit(Work work, Player player, string product, string transaction, string receipt)
    {
        if (receipts.Read(work.Settings, receipt)?.Split('/') is not [var buyer, var bought, var number] || bought != product || number != transaction) return ResultIap.Refused;
        // Nobody is left to whom it could be given.
        if (!Account.Exists(work.Data, buyer)) return ResultIap.OfOtherAccount;
        bool isNew = Credit(work, work.Find(buyer), product, transaction, out bool isKnown);
        return !isKnown ? ResultIap.Refused : buyer != player.Id ? ResultIap.OfOtherAccount : isNew ? ResultIap.Credited : ResultIap.CreditedBefore;
    }

    /// <summary>Whether the launcher's store has signed that it knows this viewer.</summary>
    public static bool IsViewer(Work work, string viewer, string signature) => viewers.Read(work.Settings, $"{viewer}.{signature}") != null;

    static StorePurchase Prove(Work work, Player player, Purchases.Purchase purchase) => new()
    {
        transaction = purchase.transaction,
        product = purchase.product,
        receipt = receipts.Issue(work.Settings, string.Join('/', player.Id, purchase.product, purchase.transaction)),
        viewer = viewers.Issue(work.Settings, player.Id),
    };

    /// <param name="isKnown">False for a product that the tables don't know any more; it can be credited when they do.</param>
    static bool Credit(Work work, Player buyer, string product, string transaction, out bool isKnown)
    {
        var purchases = buyer.Get<Purchases>();
        var sale = FindSale(work, buyer, product);
        isKnown = sale != null;
        var purchase = purchases.Find(transaction);
        if (sale == null || purchase is { is_credited: true }) return false;
        // The players' data may have been set back to a copy from before the purchase.
        if (purchase == null) purchases.made.Add(purchase = new() { transaction = transaction, product = product, month = Stalls.MonthOf(work.Now), yen = sale.Yen });
        purchase.is_credited = true;
        foreach (var gift in sale.Goods) Gifts.Give(work.Tables, buyer, gift);
        if (sale.Girl is { } girl) buyer.Get<Supports>().girls.Add(girl);
        return true;
    }

    static Sale? FindSale(Work work, Player player, string product) => product.Length == 0 ? null : Stalls.Of(work, player).FirstOrDefault(sale => sale.Product == product);
}

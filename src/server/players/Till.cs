namespace Zuvanta.Server.Players;

/// <summary>Takes what things cost.</summary>
static class Till
{
    public static bool CanPay(Player player, Price price) => Reckon(player, price, 1).IsCovered;

    /// <summary>False if the player hasn't got as much; nothing is taken then.</summary>
    /// <param name="times">How many are bought.</param>
    public static bool Pay(Player player, Price price, int times = 1)
    {
        var (purse, bag) = (player.Get<Purse>(), player.Get<Bag>());
        var payment = Reckon(player, price, times);
        if (times < 1 || !payment.IsCovered) return false;
        // What is covered is no more than anybody can have.
        int cost = (int)payment.Cost;
        switch (price.Type)
        {
            case var _ when cost == 0:
                break;
            case Price.Gems or Price.PaidGems:
                (purse.free_gem, purse.paid_gem) = (purse.free_gem - (int)payment.FreeGems, purse.paid_gem - (int)payment.PaidGems);
                break;
            case Price.Coins:
                purse.coin -= cost;
                break;
            case Price.Item or Price.TicketOrVideo:
                bag.Take(price.Ticket, cost);
                break;
            default:
                throw new InvalidOperationException($"Nobody can pay in kind {price.Type}.");
        }
        return true;
    }

    static Payment Reckon(Player player, Price price, int times)
    {
        var purse = player.Get<Purse>();
        return price.PayFrom(new(purse.coin, purse.free_gem, purse.paid_gem, player.Get<Bag>().Count(price.Ticket)), times);
    }
}

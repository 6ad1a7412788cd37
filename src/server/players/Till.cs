namespace Zuvanta.Server.Players;

/// <summary>Takes what things cost.</summary>
static class Till
{
    /// <summary>False if the player hasn't got as much; nothing is taken then.</summary>
    public static bool Pay(Player player, Price price)
    {
        var purse = player.Get<Purse>();
        return price.Type switch
        {
            _ when price.Value == 0 => true,
            Price.Gems => purse.TakeGems(price.Value),
            Price.PaidGems => purse.TakePaidGems(price.Value),
            Price.Coins => purse.TakeCoins(price.Value),
            Price.Item => player.Get<Bag>().Take(price.Ticket, price.Value),
            _ => throw new InvalidOperationException($"Nobody can pay in kind {price.Type}."),
        };
    }
}

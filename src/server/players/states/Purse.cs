namespace Zuvanta.Server.Players;

/// <summary>The player's money. Gems that were given are spent before those that were bought.</summary>
sealed class Purse : IPlayerState
{
    public static string Name => "purse";

    public int coin, paid_gem, free_gem, total_paid_gem, total_free_gem, event_coin;

    /// <summary>The most coins that there have ever been.</summary>
    public int most_coins;

    public void GiveCoins(int count)
    {
        coin = Sum(coin, count);
        most_coins = Math.Max(most_coins, coin);
    }

    public void GiveFreeGems(int count) => (free_gem, total_free_gem) = (Sum(free_gem, count), Sum(total_free_gem, count));

    public void GivePaidGems(int count) => (paid_gem, total_paid_gem) = (Sum(paid_gem, count), Sum(total_paid_gem, count));

    /// <summary>A full purse stays full.</summary>
    static int Sum(int owned, int given) => (int)Math.Min((long)owned + given, int.MaxValue);
}

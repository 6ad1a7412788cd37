namespace Zuvanta.Items;

/// <summary>How a price is paid. Gems that were given go before those that were bought.</summary>
/// <param name="Held">What the player has of what is asked for.</param>
/// <param name="FreeGems">The part of the cost that given gems pay.</param>
/// <param name="PaidGems">The part of the cost that bought gems pay.</param>
public readonly record struct Payment(long Held, long Cost, long FreeGems, long PaidGems)
{
    public bool IsCovered => Cost >= 0 && Cost <= Held;

    public long Left => Held - Cost;
}

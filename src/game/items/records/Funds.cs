namespace Zuvanta.Items;

/// <summary>What a player has to pay with.</summary>
/// <param name="Tickets">Of the item in which the price is asked.</param>
public readonly record struct Funds(int Coins, int FreeGems, int PaidGems, int Tickets = 0);

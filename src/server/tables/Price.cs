namespace Zuvanta.Server.Tables;

/// <summary>What something costs, as games are told it.</summary>
/// <param name="Type">One of the kinds below.</param>
/// <param name="Ticket">The item that has to be given, where it is one.</param>
sealed record Price(int Type, int Value, string Ticket = "")
{
    public const int Gems = 0, PaidGems = 1, Coins = 2, Item = 5;
}

namespace Zuvanta.Items;

/// <summary>What something costs. The game and its server reckon with it alike.</summary>
/// <param name="Type">One of the kinds below.</param>
/// <param name="Ticket">The item that has to be given, where it is one.</param>
public sealed record Price(int Type, int Value, string Ticket = "")
{
    /// <summary>The gauge of the shrine pays for its own draws. A ticket may also be earned by an advertisement.</summary>
    public const int Gems = 0, PaidGems = 1, Coins = 2, TicketOrVideo = 4, Item = 5, Gauge = 6;

    /// <summary>What paying it so many times would do.</summary>
    public Payment PayFrom(Funds funds, int times = 1)
    {
        long cost = (long)Value * times;
        long free = Type == Gems ? Math.Clamp(cost, 0, Math.Max(0, funds.FreeGems)) : 0;
        return new(HeldOf(funds), cost, free, Type is Gems or PaidGems ? cost - free : 0);
    }

    long HeldOf(Funds funds) => Type switch
    {
        Gems => (long)funds.FreeGems + funds.PaidGems,
        PaidGems => funds.PaidGems,
        TicketOrVideo or Item => funds.Tickets,
        _ => funds.Coins,
    };
}

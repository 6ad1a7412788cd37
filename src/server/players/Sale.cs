namespace Zuvanta.Server.Players;

/// <summary>One line of a stall, as it stands for a player now.</summary>
/// <param name="Id">Within the stall.</param>
/// <param name="Name">As the store calls it; empty to go by the goods.</param>
/// <param name="Left">How many times it can still be bought; none for any number.</param>
sealed record Sale(string Stall, int Id, string Name, string Text, string Icon, Gift[] Goods, int? Left)
{
    /// <summary>What it is exchanged for; none for what a store sells.</summary>
    public Price? Price { get; init; }

    /// <summary>What the store calls it; empty for what is exchanged.</summary>
    public string Product { get; init; } = "";

    /// <summary>What the store takes for it.</summary>
    public int Yen { get; init; }

    /// <summary>The girl who is supported by it.</summary>
    public string? Girl { get; init; }

    /// <summary>Everybody sees it only as long as it can be bought.</summary>
    public bool IsHiddenWhenSold { get; init; }

    public bool IsOpen => Left != 0;
}

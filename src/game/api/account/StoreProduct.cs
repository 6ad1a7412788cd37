namespace Zuvanta.Api;

/// <summary>Something that a store sells; with a transaction, one purchase of it.</summary>
/// <param name="Id">The game's own name for it.</param>
/// <param name="StoreId">The store's.</param>
public sealed record StoreProduct(string Id, ProductType Type, string StoreId)
{
    public string Name { get; init; } = "";

    /// <summary>The icon that shows it, by its id.</summary>
    public string Icon { get; init; } = "";

    public decimal Amount { get; init; }

    /// <summary>As ISO 4217 names it.</summary>
    public string Currency => "JPY";

    public string PriceText => $"¥{Amount:N0}";

    public string TransactionId { get; init; } = "";

    /// <summary>A JSON record of the store's name, the transaction and what proves it; empty without a purchase.</summary>
    public string Receipt { get; init; } = "";

    /// <summary>Who has paid, as the store signs it.</summary>
    public string Viewer { get; init; } = "";

    public bool HasReceipt => Receipt.Length > 0;
}

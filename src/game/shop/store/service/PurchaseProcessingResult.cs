namespace Zuvanta.Shop;

/// <summary>What becomes of a purchase that the store has delivered.</summary>
public enum PurchaseProcessingResult
{
    /// <summary>The store may forget it.</summary>
    Complete,

    /// <summary>It stays open until it is confirmed.</summary>
    Pending,
}

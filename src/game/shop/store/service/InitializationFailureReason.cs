namespace Zuvanta.Shop;

/// <summary>Why a store doesn't open. Players are told these names.</summary>
public enum InitializationFailureReason { PurchasingUnavailable, NoProductsAvailable, AppNotKnown }

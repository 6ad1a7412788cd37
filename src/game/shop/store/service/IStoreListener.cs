namespace Zuvanta.Shop;

/// <summary>Hears what a store has to tell. All calls come on the main thread, between the frames of its own routines.</summary>
public interface IStoreListener
{
    void OnInitialized(StoreService controller);

    void OnInitializeFailed(InitializationFailureReason error);

    /// <summary>Takes a purchase that has been paid. The same one comes again, after each opening of the store, until it is confirmed.</summary>
    PurchaseProcessingResult ProcessPurchase(StoreProduct product);

    /// <summary>The player will pay later.</summary>
    void OnDeferredPurchase(StoreProduct product);

    void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason);
}

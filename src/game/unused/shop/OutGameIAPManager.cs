namespace Zuvanta.Shop;

/// <summary>Earlier buttons of the store, which bought one of two products each.</summary>
public sealed class OutGameIAPManager : Component
{
    const string Prefix = "game.zuvanta";

    public string gem1000 = Prefix + ".ortelune.gem1000", semirasubscription = Prefix + ".ortelune.semirasubscription";

    /// <summary>Only one kind of phone has it.</summary>
    public SceneObject? restoreButton { get; init; }

    public void OnPurchaseComplete(StoreProduct product) => DebugLogger.Log(product.Id == gem1000 ? "gem1000" : product.Id == semirasubscription ? "semirasubscription" : "");

    public void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason) => DebugLogger.Log($"{product.Id}購入失敗。{reason}");

    protected override void OnWake()
    {
        if (restoreButton != null) restoreButton.ActiveSelf = false;
    }
}

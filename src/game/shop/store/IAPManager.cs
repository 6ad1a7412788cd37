namespace Zuvanta.Shop;

/// <summary>
/// Leads purchases through a store and the game server, one at a time. What has been paid is credited by the server first and only then confirmed to
/// the store, which delivers it again otherwise. Which store that is, the first manager decides that wakes.
/// </summary>
public abstract partial class IAPManager : Component, IStoreListener
{
    protected const string Title = "アプリ内購入";

    /// <summary>The running operation.</summary>
    protected readonly AsyncInfo ai = new();

    /// <summary>None until the store has opened.</summary>
    protected StoreService? m_StoreController;

    /// <summary>The one manager, made now if no other store has brought its own.</summary>
    public static IAPManager Instance =>
        Only<IAPManager>.Current ?? Stage.Place(new SceneObject(nameof(StoreIAPManager)) { Components = { new StoreIAPManager() } }, Stage.Persistent).Get<IAPManager>()!;

    protected StoreService Store => Object.GetOrAdd<StoreService>();

    /// <param name="payload">What the store has to know besides the product.</param>
    public virtual void PurchaseProduct(StoreProduct product, string? payload) => m_StoreController?.InitiatePurchase(product, payload);

    /// <summary>Tells the store that a purchase is finished.</summary>
    public virtual void FinishTransaction(StoreProduct product) => m_StoreController?.ConfirmPendingPurchase(product);

    /// <summary>What the store calls the support of a character; empty if it doesn't sell it.</summary>
    public virtual string GetServiceID(int char_id) => "";

    /// <summary>Tells of a purchase; the callback hears whether the player wants to try again.</summary>
    public virtual Steps showMessageAsync(string message, bool canRetry, Action<bool> callback)
    {
        var answer = canRetry ? MsgBox3.Ask(Title, message, "キャンセル", "リトライ") : MsgBox3.Tell(Title, message);
        yield return answer;
        callback(answer.Choice == 1);
    }

    /// <summary>The store is open, for the player who is signed in.</summary>
    public virtual bool isInitialized() => m_StoreController?.Customer is { } customer && customer == Client.userDataFromServer;

    public virtual bool isDone() => ai.state == State.None;

    /// <summary>Opens the store.</summary>
    public virtual void init(Action<bool>? callback) { }

    public virtual string getLocalizedPriceString(string product_id) => FindProduct(product_id)?.PriceText ?? "¥---";

    public virtual decimal getLocalizedPrice(string product_id) => FindProduct(product_id)?.Amount ?? 0;

    /// <summary>Has the player pay for a product, which <see cref="verifyItem"/> then credits.</summary>
    public virtual void purchase(string product_id, Action<bool>? callback) { }

    /// <summary>The player has put off paying for it.</summary>
    public virtual bool isPurchasedProductDeferred(string product_id) => false;

    /// <summary>Has the server credit a line of the stalls, paid in a store or with what the player owns.</summary>
    public virtual void verifyItem(ShopItemJSONFormat item, int count, Action<bool>? callback) { }

    public virtual void finishTransaction(string product_id)
    {
        if (FindProduct(product_id) is { } product) FinishTransaction(product);
    }

    /// <summary>Looks for purchases that were paid but never credited.</summary>
    public virtual void restore(Action<bool>? callback) { }

    public abstract void OnInitialized(StoreService controller);

    public abstract void OnInitializeFailed(InitializationFailureReason error);

    public abstract PurchaseProcessingResult ProcessPurchase(StoreProduct product);

    public virtual void OnDeferredPurchase(StoreProduct product) { }

    public abstract void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason);

    protected StoreProduct? FindProduct(string id) => isInitialized() ? m_StoreController!.Find(id) : null;

    protected override void OnWake() => Only<IAPManager>.Enter(this);

    protected override void OnDestroy() => Only<IAPManager>.Leave(this);
}

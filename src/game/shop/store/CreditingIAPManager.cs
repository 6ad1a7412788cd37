namespace Zuvanta.Shop;

/// <summary>What the managers of both stores do alike: the game server tells what is sold, and credits every purchase before the store hears that it is finished.</summary>
public abstract partial class CreditingIAPManager : IAPManager
{
    /// <summary>Everything that stores sell.</summary>
    protected IapKeyDataItem[] iap_key_data = [];

    /// <summary>Players may pay later.</summary>
    protected virtual bool CanPutOff => false;

    public override void init(Action<bool>? callback)
    {
        if (isInitialized())
        {
            callback?.Invoke(true);
            return;
        }
        ai.start(State.Connect, callback);
        Run(WhileHere(connectIapListAsync(isThere =>
        {
            if (!isThere)
            {
                ai.finish(false);
                return;
            }
            ai.start(State.Initialize, callback);
            InitializePurchasing();
        })));
    }

    public override void purchase(string product_id, Action<bool>? callback) => WhenOpen(callback, () =>
    {
        ai.start(State.Purchase, callback, product_id);
        if (FindProduct(product_id) is { } product) PurchaseProduct(product, PayloadOf(product_id));
        else OnPurchaseFailed(new(product_id, ProductType.Consumable, product_id), PurchaseFailureReason.ProductUnavailable);
    });

    public override void verifyItem(ShopItemJSONFormat item, int count, Action<bool>? callback)
    {
        if (item.iap_item == null) Verify();
        else WhenOpen(callback, Verify);

        void Verify()
        {
            ai.start(State.Connect, callback);
            Run(WhileHere(connectShopBuyItemAsync(item, count, ai.finish)));
        }
    }

    public override void restore(Action<bool>? callback) => WhenOpen(callback, () =>
    {
        ai.start(State.Restore, callback);
        RestorePurchases();
    });

    public override void OnInitialized(StoreService controller)
    {
        DebugLogger.Log("In-App Purchasing successfully initialized");
        m_StoreController = controller;
        ai.ii.done = true;
        ai.finish(true);
    }

    public override void OnInitializeFailed(InitializationFailureReason error)
    {
        DebugLogger.Log($"In-App Purchasing initialize failed: {error}");
        ai.error = $"初期化に失敗しました。\n({Explain(error)})";
        (ai.ii.done, ai.ii.reason) = (true, error);
        if (ai.ii.emulated) ai.error += "\n\nアプリの再起動が必要です。";
        TellAndFinish(false);
    }

    protected virtual string Explain(InitializationFailureReason error) => error.ToString();

    /// <summary>The products of the catalogue that this store sells.</summary>
    protected abstract IReadOnlyList<StoreProduct> ListProducts();

    /// <summary>What the store has to know for a purchase besides the product.</summary>
    protected virtual string? PayloadOf(string product_id) => null;

    protected abstract void RestorePurchases();

    protected void InitializePurchasing()
    {
        if (ai.ii.cnt++ > 0) Run(ai.ii.emulateCallback(() =>
        {
            if (m_StoreController is { } controller && isInitialized()) OnInitialized(controller);
            else OnInitializeFailed(ai.ii.reason);
        }));
        Store.Initialize(this, ListProducts(), CanPutOff);
    }

    /// <summary>Tells the player of the error, if there is one, and ends the operation.</summary>
    protected void TellAndFinish(bool success)
    {
        if (ai.error.Length == 0) ai.finish(success);
        else Run(showMessageAsync(ai.error, false, _ => ai.finish(success)));
    }

    protected static ProductType TypeOf(IapKeyDataItem item) => item.consume_type switch
    {
        IapKeyDataItem.Consumable => ProductType.Consumable,
        IapKeyDataItem.Subscription => ProductType.Subscription,
        _ => ProductType.NonConsumable,
    };

    /// <summary>Requests are given up when the player goes to the title, where nobody answers them any more.</summary>
    protected Steps WhileHere(Steps steps)
    {
        var scene = Stage.Scene;
        var routine = Run(steps);
        yield return Wait.Until(() => routine.IsDone || Stage.Scene != scene);
        routine.Stop();
    }

    void WhenOpen(Action<bool>? callback, Action next)
    {
        if (isInitialized()) next();
        else init(isOpen =>
        {
            if (isOpen) next();
            else callback?.Invoke(false);
        });
    }

    Steps connectIapListAsync(Action<bool> completed)
    {
        yield return Wait.For(Client.AskUntilDone<GetIapListResponse>(Client.GetIapList, static reply => reply.err, out var request));
        if (request.returnData is { } reply) iap_key_data = reply.iap_key_data;
        completed(request.finished);
    }
}

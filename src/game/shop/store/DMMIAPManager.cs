using System.Globalization;
using System.Text;

namespace Zuvanta.Shop;

/// <summary>Buys in the store of the launcher from which the game was started. It has to wake before anybody asks for a manager.</summary>
public sealed class DMMIAPManager : CreditingIAPManager
{
    const int RestoreInterval = 10;

    /// <summary>Seconds since the last restoring, as long as another one has to wait.</summary>
    int restore_time;

    /// <summary>The program's arguments, in which the launcher tells who the player is. They are never logged.</summary>
    public string[] Arguments { get; init; } = Environment.GetCommandLineArgs();

    /// <summary>Lets the launcher's store sell if the game comes from one.</summary>
    public static void CreateInstance()
    {
        if (Only<IAPManager>.Current == null && Environment.GetCommandLineArgs().Any(DmmAuth.IsLauncherArgument))
            Stage.Place(new SceneObject(nameof(DMMIAPManager)) { Components = { new DMMIAPManager() } }, Stage.Persistent);
    }

    public override string GetServiceID(int char_id) => iap_key_data.LastOrDefault(item =>
        item.consume_type == IapKeyDataItem.Subscription && int.TryParse(item.char_id, CultureInfo.InvariantCulture, out int girl) && girl == char_id)?.dmmkey ?? "";

    /// <summary>This store has no subscriptions, so that the game server alone is told of them.</summary>
    public override void purchase(string product_id, Action<bool>? callback)
    {
        if (Array.Find(iap_key_data, item => item.iapid == product_id) is not { consume_type: IapKeyDataItem.Subscription, char_id: { } girl })
        {
            base.purchase(product_id, callback);
            return;
        }
        ai.start(State.Purchase, callback, product_id);
        Run(WhileHere(SbscTestDMM(girl)));
    }

    public override PurchaseProcessingResult ProcessPurchase(StoreProduct product)
    {
        bool isFirst = ai.products.Count == 0;
        ai.addProduct(product);
        if (ai.state == State.Purchase && ai.product == product.Id) ai.finish(true);
        else if (isFirst) Run(OnObserver());
        TakeError();
        return PurchaseProcessingResult.Pending;
    }

    /// <summary>The store is opened anew after each failure, since the launcher may have renewed its tokens. Whoever wanted to buy hears of it afterwards.</summary>
    public override void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason)
    {
        DebugLogger.Log($"＜＜＜＜＜Purchase failed - Product: '{product.Id}', PurchaseFailureReason: {reason}");
        if (reason == PurchaseFailureReason.UserCancelled) ai.error = $"購入をキャンセルしました。\n({reason})";
        else if (TakeError() is not { } error) ai.error = $"購入に失敗しました。\n({reason})";
        else if (error.IsOfSignIn) ai.error = $"購入に失敗しました。\nアプリを終了してから DMM GAME PLAYER で再ログインをお願い致します。\n{error.Kind}\n{error.Code}\n{error.Message}";
        if (ai.error.Length == 0) OpenAgain();
        else Run(showMessageAsync(ai.error, false, _ => OpenAgain()));
    }

    protected override void OnDestroy()
    {
        restore_time = 0;
        base.OnDestroy();
    }

    protected override string Explain(InitializationFailureReason error) =>
        TakeError() is { } told ? $"{error}\n{told.Kind}\n{told.Code}\n{told.Message}" : error.ToString();

    /// <summary>This store has no subscriptions.</summary>
    protected override IReadOnlyList<StoreProduct> ListProducts()
    {
        var launcher = new DmmAuth.CommandLineArgs(Arguments, DmmAuth.CommandLineArgs.DefaultPrefix);
        Store.SignIn(launcher.AccessToken);
        return [.. iap_key_data.Where(static item => item.consume_type != IapKeyDataItem.Subscription)
            .Select(static item => new StoreProduct(item.iapid, TypeOf(item), item.dmmkey))];
    }

    /// <summary>For how long the product can be used.</summary>
    protected override string? PayloadOf(string product_id) => iap_key_data.LastOrDefault(item => item.iapid == product_id)?.dmm_periodTime;

    protected override Steps SendCredit(ShopItemJSONFormat line, int count, StoreProduct? paid, OutGameAPIRequestStatus<ShopBuyItemResponseFormat> status) =>
        Client.PostShopBuyItemDMM(line, count, paid == null ? null : Prove<ShopItemDMM>(paid), status);

    /// <summary>The store delivers everything again when it is opened.</summary>
    protected override void RestorePurchases()
    {
        if (restore_time == 0)
        {
            InitializePurchasing();
            Run(RestoreTime());
            return;
        }
        ai.error = "リストアに失敗しました。\n連続で行うことはできません。\nもう暫く経ってからお試しください。\n(Not Supported)";
        TellAndFinish(false);
    }

    Steps SbscTestDMM(string char_id)
    {
        var request = Client.Ask<PostSbscPurchaseResponseDMM>(status => Client.PostSubscPurchaseDMM(char_id, status));
        yield return request;
        ai.finish(request.returnData is { isRegistered: true });
    }

    Steps RestoreTime()
    {
        while (restore_time <= RestoreInterval)
        {
            restore_time++;
            yield return Wait.Seconds(1);
        }
        restore_time = 0;
    }

    void OpenAgain()
    {
        var callback = ai.completed;
        ai.start(State.Initialize, callback);
        (ai.result.use, ai.result.success) = (true, false);
        InitializePurchasing();
    }

    Steps OnObserver()
    {
        yield return Wait.Frame;
        ProductInfo[] left = [.. ai.products.Values.SelectMany(static same => same).Where(static info => info.product.HasReceipt)];
        for (int times = ai.products.Count; times > 0 && left.Length > 0; times--) yield return Wait.For(WhileHere(connectRetryPurchaseAsync(left)));
        ai.products.Clear();
    }

    /// <summary>This store's purchases are sent one by one.</summary>
    Steps connectRetryPurchaseAsync(ProductInfo[] left)
    {
        foreach (var info in left)
            yield return Wait.For(HandOver<PostRetryPurchaseResponseDMM>(status => Client.PostRetryPurchaseDMM(Prove<PostRetryPurchaseInputDMM>(info.product), status),
                [info], static (_, _) => { }));
    }

    StoreError? TakeError()
    {
        var error = Store.TakeError();
        if (error != null) DebugLogger.Log($"エラー詳細 {error}");
        return error;
    }

    /// <summary>The store signs the purchase and the player apart.</summary>
    static T Prove<T>(StoreProduct product) where T : ShopItemDMM, new()
    {
        var (purchase, signature) = Split(fromJson<ShopItemInput.Receipt>(product.Receipt)!.Payload);
        var (viewer, viewerSignature) = Split(product.Viewer);
        return new()
        {
            iapid = product.Id, transactionID = product.TransactionId, viewerIdStr = viewer, viewerIdSignature = viewerSignature,
            receipt = Convert.ToBase64String(Encoding.UTF8.GetBytes(purchase)), receiptSignature = signature,
        };

        static (string Text, string Signature) Split(string signed) => signed.LastIndexOf('.') is >= 0 and var dot ? (signed[..dot], signed[(dot + 1)..]) : (signed, "");
    }
}

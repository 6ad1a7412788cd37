/*
 * Takes what the device's store delivers and sorts it by the operation under way. A delivery of
 * the product being bought ends the purchase with success, one that comes during a restore is only
 * gathered in ai.products, and any other is handed to the server by a background routine. Restore
 * and background routine share one path: the purchases with a receipt are listed, then sent
 * through HandOver. Deliveries are answered with Pending, so confirming them to the store is a
 * separate, later step.
 */
namespace Zuvanta.Shop;

/// <summary>Buys in the store of the device.</summary>
public sealed class StoreIAPManager : CreditingIAPManager
{
    /// <summary>Other systems have no purchases that are put off, and none that can be restored.</summary>
    static bool IsAndroid => SignInServiceMod.OSString == "Android";

    protected override bool CanPutOff => IsAndroid;

    /// <summary>
    /// False as well while m_StoreController is still null, that is, before the store has opened.
    /// </summary>
    public override bool isPurchasedProductDeferred(string product_id) => IsAndroid && m_StoreController?.IsPurchasedProductDeferred(product_id) == true;

    public override void OnDeferredPurchase(StoreProduct product)
    {
        DebugLogger.Log($"Purchase of {product.Id} is deferred");
        // Ends without an error text. A caller that waits for isDone can then ask
        // isPurchasedProductDeferred to tell this from a failure.
        if (ai.state == State.Purchase) ai.finish(false);
    }

    /// <summary>A purchase stays open until it is credited, whoever has made it and when: nothing else could give it back if the game ends before.</summary>
    public override PurchaseProcessingResult ProcessPurchase(StoreProduct product)
    {
        // Has to be read before finish, which empties ai.product and sets the state to None.
        bool isBuying = ai.state == State.Purchase && ai.product == product.Id;
        // Taken before the product is added, so only the delivery that finds the list empty starts
        // OnObserver. Of two in one frame, the first sees 0 and starts it, the second sees 1 and
        // just joins the list.
        bool isFirst = ai.products.Count == 0;
        ai.addProduct(product);
        if (isBuying) ai.finish(true);
        else if (ai.state != State.Restore && isFirst) Run(OnObserver());
        if (ai.state != State.Restore) Report(product, isBuying);
        return PurchaseProcessingResult.Pending;
    }

    public override void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason)
    {
        DebugLogger.Log($"Purchase failed - Product: '{product.Id}', PurchaseFailureReason: {reason}");
        if (ai.state != State.Purchase) return;
        // A cancelled purchase keeps the empty error that start has set, so the player is told
        // nothing.
        if (reason != PurchaseFailureReason.UserCancelled) ai.error = $"購入に失敗しました。\n({reason})";
        TellAndFinish(false);
    }

    protected override IReadOnlyList<StoreProduct> ListProducts() => [.. iap_key_data.Select(static item => new StoreProduct(item.iapid, TypeOf(item), item.androidkey))];

    protected override Steps SendCredit(ShopItemJSONFormat line, int count, StoreProduct? paid, OutGameAPIRequestStatus<ShopBuyItemResponseFormat> status) =>
        Client.PostShopBuyItem(line, count, paid == null ? null : ReceiptOf(paid), status);

    protected override void ApplyData(ShopBuyItemResponseFormat reply)
    {
        base.ApplyData(reply);
        CUtil.applyUserLastEffects(reply.last_effects);
    }

    protected override void RestorePurchases()
    {
        if (IsAndroid)
        {
            m_StoreController!.RestoreTransactions(isDone => Run(WhileHere(OnRestore(isDone))));
            return;
        }
        ai.error = "リストアに失敗しました。\n(Not Supported)";
        TellAndFinish(false);
    }

    /// <summary>Tells what has been found.</summary>
    Steps OnRestore(bool success)
    {
        const string nothing = "課金情報は確認できませんでした。", found = "課金情報が見つかりました。";
        var left = prepareRetryPurchaseData();
        ResultIap[]? results = null;
        if (success && left.Length > 0)
        {
            yield return Wait.For(connectRetryPurchaseAsync(left, (isCredited, told) => results = isCredited ? told : null));
            // Null here means that the handover failed. With nothing to hand over this block is
            // skipped, and null leads to the "nothing" text below.
            if (results == null)
            {
                ai.finish(false);
                yield break;
            }
        }
        // The first match wins: one purchase credited and one of another account give the plain
        // "found" text, without the hint to switch.
        ai.error = !success ? $"リストアに失敗しました。\n({PurchaseFailureReason.Unknown})"
            : results?.Any(static result => result.iap_response is ResultIap.Credited or ResultIap.CreditedBefore) == true ? found
            : results?.Any(static result => result.iap_response == ResultIap.OfOtherAccount) == true ? found + "\nご購入時のアカウントに切り替えてください。"
            : nothing;
        TellAndFinish(success);
    }

    /// <summary>Has purchases credited that come while nobody buys anything.</summary>
    Steps OnObserver()
    {
        // Lets deliveries of the same frame gather, so that they go out in one request.
        yield return Wait.Frame;
        var left = prepareRetryPurchaseData();
        if (left.Length > 0) yield return Wait.For(WhileHere(connectRetryPurchaseAsync(left, static (_, _) => { })));
        // Empties the list so that the next delivery counts as the first again and starts a new
        // routine.
        ai.products.Clear();
    }

    Steps connectRetryPurchaseAsync(ProductInfo[] left, Action<bool, ResultIap[]?> completed) => HandOver<PostRetryPurchaseResponse>(
        status => Client.PostRetryPurchase(
            [.. left.Select(static info => new RestoreIapItem { iapid = info.product.Id, payload = ReceiptOf(info.product) })], status),
        left, completed);

    /// <summary>
    /// Copies into an array, which stays intact when finish or OnObserver clears ai.products.
    /// </summary>
    ProductInfo[] prepareRetryPurchaseData() => [.. ai.products.Values.SelectMany(static same => same).Where(static info => info.product.HasReceipt)];

    static ShopItemInput.Receipt ReceiptOf(StoreProduct product) => fromJson<ShopItemInput.Receipt>(product.Receipt)!;

    static void Report(StoreProduct product, bool isNew)
    {
        // Subscriptions are reported with whether they were bought just now; types other than
        // these two are not reported.
        if (product.Type == ProductType.Subscription) AttributionEventsScript.SendEventForSubscribe(isNew, product);
        else if (product.Type == ProductType.Consumable) AttributionEventsScript.SendEventForPurchase(product);
    }
}

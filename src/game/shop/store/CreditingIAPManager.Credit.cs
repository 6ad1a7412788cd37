namespace Zuvanta.Shop;

// How purchases are credited: the one that the player is making, and those that were left over.
public abstract partial class CreditingIAPManager
{
    /// <summary>Asks the server to credit a line.</summary>
    /// <param name="paid">The store's purchase; none for what no store has sold.</param>
    protected abstract Steps SendCredit(ShopItemJSONFormat line, int count, StoreProduct? paid, OutGameAPIRequestStatus<ShopBuyItemResponseFormat> status);

    /// <summary>Takes over what the player owns now.</summary>
    protected virtual void ApplyData(ShopBuyItemResponseFormat reply)
    {
        CUtil.applyUserLastItem(reply.last_item);
        CUtil.applyUserSupport(reply.support);
        CUtil.applyUserGem(reply.remain_coin, reply.remain_paid_gem, reply.remain_free_gem);
    }

    /// <summary>Sends purchases that were left over, and confirms each that is credited.</summary>
    /// <param name="completed">Hears whether none was refused, and what the server says of each; nothing without an answer.</param>
    protected Steps HandOver<TReply>(Func<OutGameAPIRequestStatus<TReply>, Steps> send, ProductInfo[] sent,
        Action<bool, ResultIap[]?> completed) where TReply : PostRetryPurchaseResponse
    {
        yield return Wait.For(Client.AskUntilDone(send, static reply => reply.err, out var request));
        if (request.returnData is not { } reply)
        {
            completed(false, null);
            yield break;
        }
        applyDataAndFinishTransactions(reply, sent);
        var refused = reply.result_iap.Where(static result => result.iap_response < 0)
            .GroupBy(static result => result.iapid).ToDictionary(static same => same.Key, static same => same.Last().iap_response);
        if (refused.Count > 0) yield return Wait.For(showMessageAsync($"レシート検証に失敗しました。\n(errors: {CUtil.toJson(refused, prettyPrint: false)})", false, static _ => { }));
        completed(refused.Count == 0, reply.result_iap);
    }

    Steps connectShopBuyItemAsync(ShopItemJSONFormat line, int count, Action<bool> completed)
    {
        const int again = 1;
        while (true)
        {
            var paid = line.iap_item is { } sold && FindProduct(sold.iapid) is { HasReceipt: true } product ? product : null;
            var request = Client.Ask<ShopBuyItemResponseFormat>(status => SendCredit(line, count, paid, status));
            yield return Wait.For(ConnectEffect.During(request));
            // Without a reply the player has been told already.
            if (request.returnData is not { } reply) break;
            if (reply is { err: 0, iap_response: >= 0 })
            {
                ApplyData(reply);
                if (paid != null) FinishTransaction(paid);
                completed(true);
                yield break;
            }
            if (Explain(reply) is { } reason)
            {
                yield return Wait.For(reason);
                break;
            }
            request.errorCode = reply.err;
            int choice = -1;
            var box = CUtil.showMsgForNetErr(request, pressed => choice = pressed);
            yield return Wait.Until(() => choice >= 0 || !box.Exists());
            if (choice != again) break;
        }
        completed(false);
    }

    /// <summary>Tells the player why the server has refused; none if nobody knows.</summary>
    Steps? Explain(ShopBuyItemResponseFormat reply) => reply switch
    {
        { err: ShopBuyItemResponseFormat.LimitReached } => showMessageAsync("購入制限に達しています。", false, static _ => { }),
        { err: ShopBuyItemResponseFormat.BoxFull } => showMessageAsync("アイテムがいっぱいです。", false, static _ => { }),
        { err: ShopBuyItemResponseFormat.Maintenance, mente_info: { } maintenance } => showMaintenanceMessage(Title, maintenance),
        _ => null,
    };

    void applyDataAndFinishTransactions(PostRetryPurchaseResponse reply, ProductInfo[] sent)
    {
        const int unchanged = -1;
        CUtil.applyUserSupport(reply.support);
        CUtil.applyUserGem(unchanged, reply.remain_paid_gem, reply.remain_free_gem);
        // The server answers in the order in which it was asked. Each purchase is finished by its own answer, also where there are several of one product.
        foreach (var (result, info) in reply.result_iap.Zip(sent))
            if (result.iap_response >= 0 && result.iapid == info.product.Id) FinishTransaction(info.product);
        // There may be more than gems in it, of which the reply doesn't tell.
        if (reply.result_iap.Any(static result => result.iap_response == ResultIap.Credited)) Client.Ask<UserDataJSONFormatChild>(Client.GetUserData);
    }
}

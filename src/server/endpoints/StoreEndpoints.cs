/*
 * Lists the products sold for money, takes payments and restores purchases that were paid but not
 * yet credited. Cashier does the paying and crediting; the methods here translate between it and
 * what games and the launcher's store send. A payment alone gives the player nothing: it yields a
 * transaction and a receipt, which have to be credited in a second step. ReadReceipt is also used
 * by the shop, so that both read the launcher's receipts alike.
 */
using System.Text;

namespace Zuvanta.Server.Endpoints;

/// <summary>Purchases for money: what stores sell, what has been paid, and what is still to be credited.</summary>
sealed class StoreEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Get("iap/list", Access.Game, ListProducts);
        list.Post<PostRetryPurchaseInput, PostRetryPurchaseResponse>("iap/restore_purchase", Access.Player,
            static (call, input) => Restore<PostRetryPurchaseResponse>(call, input.restore_iap));
        // The launcher restores one purchase at a time. If its receipt can't be read, an empty one
        // goes to Cashier, so that the answer still has a result for the product.
        list.Post<PostRetryPurchaseInputDMM, PostRetryPurchaseResponseDMM>("dmm/iap/restore_purchase", Access.Player,
            static (call, input) => Restore<PostRetryPurchaseResponseDMM>(call, [new() { iapid = input.iapid, payload = ReadReceipt(call, input) ?? new() }]));
        list.Post<PostSbscPurchaseInputDMM, PostSbscPurchaseResponseDMM>("dmm/subscription/register", Access.Player, Register);
        // Year and month are sent back as they came, even if they weren't accepted; only err tells
        // the difference.
        list.Post<PostUsersIapBirthInput, PostUsersIapBirthResponse>("users/iap_birth", Access.Player, static (call, input) => new()
        {
            err = Err.Unless(Spending.TellBirth(call.Player.Get<Purchases>(), input.year, input.month, call.Now)), year = input.year, month = input.month,
        });
        list.Get("store/open", Access.Player, Open);
        list.Post<StorePayInput, StorePayResponse>("store/pay", Access.Player, static (call, input) => Cashier.Pay(call, call.Player, input.product, input.transaction));
    }

    /// <summary>The launcher's store sends its receipts in parts; none if there isn't one.</summary>
    public static ShopItemInput.Receipt? ReadReceipt(Call call, ShopItemDMM sent)
    {
        // Base64 turns four characters into at most three bytes, so a buffer as long as the text
        // is large enough: 8 characters give up to 6 bytes. Only the first length bytes are used
        // below.
        byte[] text = new byte[sent.receipt.Length];
        // Text that isn't Base64 and a viewer whom Cashier doesn't confirm give null, just like an
        // empty receipt. The payload is the decoded text, a dot and the signature.
        return sent.receipt.Length > 0 && Convert.TryFromBase64String(sent.receipt, text, out int length) && Cashier.IsViewer(call, sent.viewerIdStr, sent.viewerIdSignature)
            ? new() { TransactionID = sent.transactionID, Payload = $"{Encoding.UTF8.GetString(text, 0, length)}.{sent.receiptSignature}" }
            : null;
    }

    static GetIapListResponse ListProducts(Call call) => new()
    {
        iap_key_data =
        [
            .. Product.All(call.Tables).Select(static product => new IapKeyDataItem
            {
                iapid = product.Id,
                androidkey = product.Id,
                ioskey = product.Id,
                dmmkey = product.Id,
                consume_type = product.Girl == null ? IapKeyDataItem.Consumable : IapKeyDataItem.Subscription,
                char_id = product.Girl,
            }),
        ],
    };

    static StoreOpeningResponse Open(Call call) => new()
    {
        open = Cashier.ListOpen(call, call.Player),
        products = [.. Product.All(call.Tables).Select(static product => new StoreProductItem { id = product.Id, name = product.Name, icon = product.Icon, yen = product.Yen })],
    };

    /// <summary>
    /// Each item gets its own result code, so one that is refused doesn't keep the others from
    /// being credited.
    /// </summary>
    static T Restore<T>(Call call, RestoreIapItem[] items) where T : PostRetryPurchaseResponse, new()
    {
        // Purchases are credited first: the money is counted afterwards.
        ResultIap[] results = [.. items.Select(item => new ResultIap { iapid = item.iapid, iap_response = Cashier.Credit(call, call.Player, item.iapid, item.payload.TransactionID, item.payload.Payload) })];
        var purse = call.Player.Get<Purse>();
        return new() { result_iap = results, remain_paid_gem = purse.paid_gem, remain_free_gem = purse.free_gem, support = Snapshot.SupportOf(call.Player) };
    }

    /// <summary>The launcher's store sells no subscriptions, so that games only tell of them. That is enough as long as they cost nothing.</summary>
    static PostSbscPurchaseResponseDMM Register(Call call, PostSbscPurchaseInputDMM input)
    {
        // Products name girls by at least three digits, so 7 is looked up as "007".
        string girl = input.char_id.ToString("D3");
        // Only a product that costs 0 yen is registered here; any other is neither paid nor
        // credited.
        if (Product.All(call.Tables).FirstOrDefault(product => product.Girl == girl) is { Yen: 0 } product)
        {
            // Made from the girl alone, so a repeated registration names the same transaction
            // again instead of a new one.
            string transaction = $"register.{girl}";
            var paid = Cashier.Pay(call, call.Player, product.Id, transaction);
            // There is only a purchase to credit if the payment succeeded, hence the check before
            // purchase is read.
            if (paid.err == Err.None) Cashier.Credit(call, call.Player, product.Id, paid.purchase!.transaction, paid.purchase.receipt);
        }
        // Read from what the player has now, so it is also true for a girl registered earlier,
        // whatever this request did.
        return new() { isRegistered = call.Player.Get<Supports>().girls.Contains(girl) };
    }
}

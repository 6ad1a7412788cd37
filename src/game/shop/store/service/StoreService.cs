namespace Zuvanta.Shop;

/// <summary>
/// The store that stands in for those of the platforms: it sells for play money, asks the player in a window of its own, and delivers each purchase
/// again and again until it is confirmed.
/// </summary>
public sealed class StoreService : Component
{
    const string StoreName = "Zuvanta";

    readonly StoreLedger ledger = new();
    readonly Dictionary<string, StoreProduct> products = [];

    /// <summary>Purchases that the player has put off since the program began; those from before are due.</summary>
    readonly HashSet<string> putOff = [];

    IStoreListener listener = null!;
    bool canPutOff;
    bool isSignedOut;
    StoreError? error;

    /// <summary>For whom the store has opened. Whoever signs in again finds it shut, so that it delivers anew what was left over.</summary>
    public AuthorizedUserDataJSONFormat? Customer { get; private set; }

    static string SignedIn => Client.userDataFromServer?.user_id ?? "";

    /// <summary>Opens the store. The listener hears whether it does, and then of every purchase that isn't finished.</summary>
    /// <param name="catalogue">What the game wants to sell.</param>
    /// <param name="canPutOff">Players may pay later.</param>
    public void Initialize(IStoreListener listener, IReadOnlyList<StoreProduct> catalogue, bool canPutOff)
    {
        (this.listener, this.canPutOff) = (listener, canPutOff);
        Run(Open(catalogue));
    }

    /// <summary>A product with its purchase, if there is one that isn't finished; none if the store doesn't know it.</summary>
    public StoreProduct? Find(string id) => products.GetValueOrDefault(id) is { } product ? ledger.Find(id, SignedIn) is { } entry ? Attach(product, entry) : product : null;

    /// <summary>A launcher's store knows its players by a token; without one they can't buy.</summary>
    public void SignIn(string token) => isSignedOut = token.Length == 0;

    /// <summary>What a launcher's store says about the last failure, once.</summary>
    public StoreError? TakeError()
    {
        var taken = error;
        error = null;
        return taken;
    }

    /// <summary>Asks the player to pay, if it costs anything. The listener hears how that ends.</summary>
    /// <param name="payload">For how long it can be used, if not for ever.</param>
    public void InitiatePurchase(StoreProduct product, string? payload) => Run(Sell(product, payload));

    /// <summary>The game has done its part, so that the purchase is finished.</summary>
    public void ConfirmPendingPurchase(StoreProduct product) => ledger.Remove(product.TransactionId);

    public bool IsPurchasedProductDeferred(string id) => ledger.Find(id, SignedIn) is { is_deferred: true };

    /// <summary>Delivers all purchases again that aren't finished.</summary>
    public void RestoreTransactions(Action<bool> completed) => Run(Restore(completed));

    Steps Open(IReadOnlyList<StoreProduct> catalogue)
    {
        var request = Client.OpenStore();
        yield return Answered(request);
        if (request.returnData is not { } store)
        {
            listener.OnInitializeFailed(InitializationFailureReason.PurchasingUnavailable);
            yield break;
        }
        products.Clear();
        foreach (var product in catalogue)
            if (Array.Find(store.products, sold => sold.id == product.StoreId) is { } sold)
                products[product.Id] = product with { Name = sold.name, Icon = sold.icon, Amount = sold.yen };
        if (products.Count == 0)
        {
            listener.OnInitializeFailed(InitializationFailureReason.NoProductsAvailable);
            yield break;
        }
        Customer = Client.userDataFromServer;
        ledger.Load();
        foreach (var purchase in store.open) Take(purchase);
        listener.OnInitialized(this);
        yield return Wait.Frame;
        yield return Wait.For(Deliver());
    }

    Steps Restore(Action<bool> completed)
    {
        yield return Wait.For(Deliver());
        completed(true);
    }

    /// <summary>What was paid on this machine by somebody else is delivered too; what she hasn't paid yet waits for her.</summary>
    Steps Deliver()
    {
        foreach (var entry in ledger.Entries.Where(entry => !putOff.Contains(entry.transaction)).ToArray())
        {
            if (!entry.IsPaid && entry.player == SignedIn) yield return Wait.For(Pay(entry, static _ => { }));
            if (entry.IsPaid) Deliver(entry);
        }
    }

    void Deliver(StoreLedger.Entry entry)
    {
        if (products.GetValueOrDefault(entry.product) is not { } product) return;
        if (listener.ProcessPurchase(Attach(product, entry)) == PurchaseProcessingResult.Complete) ledger.Remove(entry.transaction);
    }

    /// <summary>What was begun goes on: nobody pays twice because something has come between.</summary>
    Steps Sell(StoreProduct product, string? payload)
    {
        if (isSignedOut)
        {
            error = new("AccessTokenUnspecified", StoreError.NoToken, "The launcher has told no token.");
            listener.OnPurchaseFailed(product, PurchaseFailureReason.PurchasingUnavailable);
            yield break;
        }
        var entry = ledger.Find(product.Id, SignedIn) ?? new() { transaction = Guid.NewGuid().ToString("N"), product = product.Id, player = SignedIn };
        PurchaseFailureReason? failure = null;
        if (!entry.IsPaid)
        {
            var answer = PaymentWindow.Answer.Pay;
            // Whatever costs nothing is handed over without a word.
            if (product.Amount > 0)
            {
                var (window, scene) = (PaymentWindow.start(product, payload, canPutOff), Stage.Scene);
                yield return window;
                // Whoever was sent to the title has cancelled nothing.
                if (Stage.Scene != scene) yield break;
                answer = window.Choice;
            }
            if (answer == PaymentWindow.Answer.Cancel) failure = PurchaseFailureReason.UserCancelled;
            else if (!Order(entry, answer == PaymentWindow.Answer.PutOff)) failure = PurchaseFailureReason.PurchasingUnavailable;
            else if (!entry.is_deferred) yield return Wait.For(Pay(entry, reason => failure = reason));
        }
        // The player has left before there was an answer; the purchase goes on at the next start.
        if (failure == null && !entry.IsPaid && !entry.is_deferred) yield break;
        if (failure is { } reason) listener.OnPurchaseFailed(product, reason);
        else if (entry.is_deferred) listener.OnDeferredPurchase(product);
        else Deliver(entry);
    }

    /// <summary>Writes down what the player has decided, on which nobody can go back from then on. False if that can't be.</summary>
    bool Order(StoreLedger.Entry entry, bool isDeferred)
    {
        entry.is_deferred = isDeferred;
        if (isDeferred) putOff.Add(entry.transaction);
        else putOff.Remove(entry.transaction);
        if (ledger.Keep(entry)) return true;
        ledger.Remove(entry.transaction);
        return false;
    }

    /// <summary>Has the cashier take the money. Nothing has changed if the player has left before there was an answer.</summary>
    Steps Pay(StoreLedger.Entry entry, Action<PurchaseFailureReason> failed)
    {
        if (products.GetValueOrDefault(entry.product) is not { } product) yield break;
        var request = Client.PayInStore(product.StoreId, entry.transaction);
        yield return Answered(request);
        if (request.returnData is { purchase: { } purchase })
        {
            (entry.transaction, entry.receipt, entry.viewer, entry.is_deferred) = (purchase.transaction, purchase.receipt, purchase.viewer, false);
            // If it can't be written, the cashier still tells of it at the next start.
            ledger.Keep(entry);
        }
        else if (request.IsOver)
        {
            ledger.Remove(entry.transaction);
            failed(request.returnData?.err switch
            {
                null => PurchaseFailureReason.PurchasingUnavailable,
                StorePayResponse.LimitReached => PurchaseFailureReason.PaymentDeclined,
                _ => PurchaseFailureReason.ProductUnavailable,
            });
        }
    }

    /// <summary>Writes down what the cashier knows but not this machine.</summary>
    void Take(StorePurchase purchase)
    {
        if (ledger.Entries.Any(entry => entry.transaction == purchase.transaction && entry.IsPaid)) return;
        if (products.Values.FirstOrDefault(product => product.StoreId == purchase.product) is not { } product) return;
        ledger.Remove(purchase.transaction);
        ledger.Keep(new() { transaction = purchase.transaction, product = product.Id, player = SignedIn, receipt = purchase.receipt, viewer = purchase.viewer });
    }

    static StoreProduct Attach(StoreProduct product, StoreLedger.Entry entry) => !entry.IsPaid ? product : product with
    {
        TransactionId = entry.transaction,
        Receipt = CUtil.toJson(new ShopItemInput.Receipt { Store = StoreName, TransactionID = entry.transaction, Payload = entry.receipt }, prettyPrint: false),
        Viewer = entry.viewer,
    };

    /// <summary>A player who is asked about a failed request may go to the title instead, and then it is never answered.</summary>
    static Wait Answered(OutGameAPIRequestStatus request)
    {
        var scene = Stage.Scene;
        return Wait.Until(() => request.IsOver || Stage.Scene != scene);
    }
}

namespace Zuvanta.Api;

// Requests of the store itself to its cashier.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint storeOpen = Endpoints.Own("GET", "store/open"), storePay = Endpoints.Own("POST", "store/pay");

    /// <summary>Fetches what the store sells for how much, and what the player has paid but not been given.</summary>
    public OutGameAPIRequestStatus<StoreOpeningResponse> OpenStore() => Ask(new ApiRequest<StoreOpeningResponse>(storeOpen));

    public OutGameAPIRequestStatus<StorePayResponse> PayInStore(string product, string transaction) =>
        Ask(new ApiRequest<StorePayResponse>(storePay) { Body = new StorePayInput { product = product, transaction = transaction } });
}

namespace Zuvanta.Api;

// Requests of the stalls.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint
        shopList = Endpoints.Own("GET", "shop/list"),
        shopBuyItem = Endpoints.Own("POST", "shop/buy_item"),
        shopBuyItemDMM = Endpoints.Own("POST", "dmm/iap/buy_item"),
        shopOffer = Endpoints.Own("GET", "shop/offer_list"),
        usersIapBirth = Endpoints.Own("POST", "users/iap_birth");

    public Steps GetShopList(OutGameAPIRequestStatus<ShopItemsListResult>? status) => Send(new ApiRequest<ShopItemsListResult>(shopList, status));

    /// <summary>Exchanges something, or has the server credit what a store has sold.</summary>
    /// <param name="payload">None for what no store has sold.</param>
    public Steps PostShopBuyItem(ShopItemJSONFormat shopitem, int count, ShopItemInput.Receipt? payload, OutGameAPIRequestStatus<ShopBuyItemResponseFormat>? status) =>
        Send(new ApiRequest<ShopBuyItemResponseFormat>(shopBuyItem, status) { Body = new ShopItemInput { shopitem = shopitem, count = count, payload = payload } });

    /// <summary>The same for players who come from the launcher.</summary>
    public Steps PostShopBuyItemDMM(ShopItemJSONFormat shopitem, int count, ShopItemDMM? item_data, OutGameAPIRequestStatus<ShopBuyItemResponseFormat>? status)
    {
        var proof = item_data ?? new();
        return Send(new ApiRequest<ShopBuyItemResponseFormat>(shopBuyItemDMM, status)
        {
            Body = new ShopItemInputDMM
            {
                shopitem = shopitem, count = count, is_sandbox = IsSandbox,
                iapid = proof.iapid, transactionID = proof.transactionID, viewerIdStr = proof.viewerIdStr,
                viewerIdSignature = proof.viewerIdSignature, receipt = proof.receipt, receiptSignature = proof.receiptSignature,
            },
        });
    }

    /// <summary>Tells the month of birth, by which the most that minors may spend in a month is reckoned.</summary>
    public Steps PostUsersIapBirth(int year, int month, OutGameAPIRequestStatus<PostUsersIapBirthResponse>? status) =>
        Send(new ApiRequest<PostUsersIapBirthResponse>(usersIapBirth, status) { Body = new PostUsersIapBirthInput { year = year, month = month } });

    /// <summary>Fetches a congratulation, of which the server tells once.</summary>
    public Steps GetShopOffer(OutGameAPIRequestStatus<ShopOfferJSONFormat>? status, int conditionID) => Send(new ApiRequest<ShopOfferJSONFormat>(shopOffer, status)
    {
        Query = { ["conditions_id"] = conditionID.ToString() },
    });
}

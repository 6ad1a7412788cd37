namespace Zuvanta.Api;

public sealed partial class OutGameAPIDataManager
{
    /// <summary>Takes a single present out of the box.</summary>
    public Steps PostBoxItem(string uniqueID, int itemID, int quantity, OutGameAPIRequestStatus<BoxItemResponseFormat>? status) =>
        Send(new ApiRequest<BoxItemResponseFormat>(takeBoxItem, status) { Body = new BoxItemPostFormat { unique_id = uniqueID, item_id = itemID, quantity = quantity } });
}

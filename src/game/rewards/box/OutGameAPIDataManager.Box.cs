namespace Zuvanta.Api;

// The present box.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint boxItem = Endpoints.Own("GET", "boxitem") with { SignInPatience = 0 },
        takeBoxItem = Endpoints.Own("POST", "boxitem"), takeBoxItems = Endpoints.Own("POST", "boxitem/all");

    /// <summary>Fetches what waits in the box, and what has been taken out of it.</summary>
    public Steps GetBoxItem(OutGameAPIRequestStatus<GetBoxItemResponseFormat>? status) => Send(new ApiRequest<GetBoxItemResponseFormat>(boxItem, status));

    /// <summary>Takes some presents out of the box.</summary>
    public Steps PostBoxItemAll(string[] unique_ids, OutGameAPIRequestStatus<BoxItemAllResponseFormat>? status) =>
        Send(new ApiRequest<BoxItemAllResponseFormat>(takeBoxItems, status) { Body = new BoxItemAllPostFormat { unique_ids = unique_ids } });
}

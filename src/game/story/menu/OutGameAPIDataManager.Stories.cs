namespace Zuvanta.Api;

// The stories that the player may read.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint storyInfoEndpoint = Endpoints.Own("GET", "story/info"), storyClearEndpoint = Endpoints.Own("POST", "story/clear");

    /// <summary>Fetches the stories of one girl, or all for "000".</summary>
    public Steps GetStoryInfo(OutGameAPIRequestStatus<GetStoryInfoResponse>? status, string any_id) =>
        Send(new ApiRequest<GetStoryInfoResponse>(storyInfoEndpoint, status) { Query = { ["any_id"] = any_id } });

    /// <summary>Tells that a story has been read to an end that counts.</summary>
    public Steps PostStoryClear(OutGameAPIRequestStatus<PostStoryClearResponse>? status, string story_id) =>
        Send(new ApiRequest<PostStoryClearResponse>(storyClearEndpoint, status) { Query = { ["story_id"] = story_id } });
}

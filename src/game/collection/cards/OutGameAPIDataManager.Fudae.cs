/*
 * Wraps each request about card art in a method that pairs an endpoint with the caller's status
 * object and returns the Steps from Send. GET requests carry their arguments in the query, POST
 * requests in the body. The type of the status fixes the type of the reply, so both have to name
 * the same response class.
 */
namespace Zuvanta.Api;

// Requests about the art on the player's cards. Whoever asks looks at the reply's error himself.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>
    /// The method given here must agree with how a request is filled below: those with a Body are
    /// POST.
    /// </summary>
    static readonly Endpoint
        FudaLoad = Endpoints.Own("GET", "fuda/load"),
        FudaSelectDeck = Endpoints.Own("POST", "fuda/select_deck"),
        FudaSetting = Endpoints.Own("POST", "fuda/setting"),
        FudaGroups = Endpoints.Own("GET", "fuda/group_list"),
        FudaGroupSetting = Endpoints.Own("POST", "fuda/group_setting"),
        FudaInfo = Endpoints.Own("GET", "fuda/info"),
        FudaPresent = Endpoints.Own("POST", "fuda/present"),
        FudaRewards = Endpoints.Own("GET", "fuda/lvup_reward_list");

    public Steps GetFudaeData(OutGameAPIRequestStatus<GetFudaeDataResponse> status) => Send(new ApiRequest<GetFudaeDataResponse>(FudaLoad, status));

    /// <summary>
    /// The deck's number travels twice, in the query and in the body. The query's key comes from
    /// the parameter's name through nameof, so renaming the parameter changes what is sent.
    /// </summary>
    public Steps PostSelectFudaeDeck(int deck_no, OutGameAPIRequestStatus<PostSelectFudaeDeckResponce> status) =>
        Send(new ApiRequest<PostSelectFudaeDeckResponce>(FudaSelectDeck, status)
        {
            Query = { [nameof(deck_no)] = deck_no.ToString() },
            Body = new PostSelectFudaeDeckRequest { deck_no = deck_no },
        });

    /// <summary>
    /// The caller fills the whole request; it becomes the body as it is, with no check here.
    /// </summary>
    public Steps PostSettingFudaeDeck(PostSettingFudaeDeckRequest deck_data, OutGameAPIRequestStatus<PostSettingFudaeDeckResponce> status) =>
        Send(new ApiRequest<PostSettingFudaeDeckResponce>(FudaSetting, status) { Body = deck_data });

    /// <summary>Fetches what a piece of art can be cared for with.</summary>
    public Steps GetFudaeLevelUpItemData(int fudae_id, OutGameAPIRequestStatus<GetFudaeLevelUpItemDataResponse> status) =>
        Send(new ApiRequest<GetFudaeLevelUpItemDataResponse>(FudaInfo, status) { Query = { ["fuda_id"] = fudae_id.ToString() } });

    /// <summary>Fetches the series that can be put into a deck as a whole.</summary>
    public Steps GetBulkFudaeDeckData(OutGameAPIRequestStatus<GetBulkFudaeDeckDataResponse> status) => Send(new ApiRequest<GetBulkFudaeDeckDataResponse>(FudaGroups, status));

    /// <summary>
    /// Takes the same reply type as PostSettingFudaeDeck, so a caller can handle a deck filled by
    /// series like one set card by card. The body's fields carry a "set_" prefix that the
    /// parameters lack.
    /// </summary>
    public Steps PostBulkSelectFudaeDeck(int deck_no, int fuda_group_id, OutGameAPIRequestStatus<PostSettingFudaeDeckResponce> status) =>
        Send(new ApiRequest<PostSettingFudaeDeckResponce>(FudaGroupSetting, status)
        {
            Body = new PostBulkSelectFudaeDeckRequest { set_deck_no = deck_no, set_fuda_group_id = fuda_group_id },
        });

    /// <summary>
    /// The parameter is fudae_id but the field sent is fuda_id, as in the queries of the two
    /// requests for a single piece of art.
    /// </summary>
    public Steps PostFudaePresent(int fudae_id, FudaePresentData[] post_present, OutGameAPIRequestStatus<PostFudaePresentResponse> status) =>
        Send(new ApiRequest<PostFudaePresentResponse>(FudaPresent, status) { Body = new PostFudaePresentRequest { fuda_id = fudae_id, present = post_present } });

    /// <summary>Fetches what the levels of a piece of art bring.</summary>
    public Steps GetFudaeLevelUpData(int fudae_id, OutGameAPIRequestStatus<GetFudaeLevelUpDataResponse> status) =>
        Send(new ApiRequest<GetFudaeLevelUpDataResponse>(FudaRewards, status) { Query = { ["fuda_id"] = fudae_id.ToString() } });
}

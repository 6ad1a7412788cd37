using System.Globalization;

namespace Zuvanta.Api;

// Requests of the purchase managers.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint
        iapList = Endpoints.Keyed("GET", "iap/list") with { IsQueued = true, SignInPatience = 10 },
        restorePurchase = OfPurchase("iap/restore_purchase"),
        restorePurchaseDMM = OfPurchase("dmm/iap/restore_purchase"),
        registerSubscription = OfPurchase("dmm/subscription/register");

    /// <summary>How many purchases of the launcher's store have been handed over, with or without success.</summary>
    public int restore_count { get; private set; }

    /// <summary>1 when a subscription has been registered, −1 when that has failed.</summary>
    public int sbsc_status { get; private set; }

    /// <summary>Fetches everything that stores sell.</summary>
    public Steps GetIapList(OutGameAPIRequestStatus<GetIapListResponse>? status) => Send(new ApiRequest<GetIapListResponse>(iapList, status));

    /// <summary>Hands purchases over that were paid but perhaps never credited.</summary>
    public Steps PostRetryPurchase(RestoreIapItem[] restore_iap, OutGameAPIRequestStatus<PostRetryPurchaseResponse>? status) =>
        Send(new ApiRequest<PostRetryPurchaseResponse>(restorePurchase, status) { Body = new PostRetryPurchaseInput { restore_iap = restore_iap } });

    /// <inheritdoc cref="PostRetryPurchase"/>
    public Steps PostRetryPurchaseDMM(PostRetryPurchaseInputDMM restore_iap, OutGameAPIRequestStatus<PostRetryPurchaseResponseDMM>? status)
    {
        restore_iap.is_sandbox = IsSandbox;
        return Send(new ApiRequest<PostRetryPurchaseResponseDMM>(restorePurchaseDMM, status)
        {
            Body = restore_iap,
            Accept = _ => restore_count++,
            Failed = () => restore_count++,
        });
    }

    /// <summary>Tells that the player supports a girl by way of the launcher's store.</summary>
    public Steps PostSubscPurchaseDMM(string char_id, OutGameAPIRequestStatus<PostSbscPurchaseResponseDMM>? status) =>
        Send(new ApiRequest<PostSbscPurchaseResponseDMM>(registerSubscription, status)
        {
            Body = new PostSbscPurchaseInputDMM { char_id = int.Parse(char_id, CultureInfo.InvariantCulture), store = "DMM" },
            Accept = _ => sbsc_status = 1,
            Failed = () => sbsc_status = -1,
        });

    /// <summary>Changes what a player owns, for which the key alone isn't enough.</summary>
    static Endpoint OfPurchase(string path) => Endpoints.Own("POST", path) with { SignedBy = Endpoint.Signature.KeyAndPlayer };
}

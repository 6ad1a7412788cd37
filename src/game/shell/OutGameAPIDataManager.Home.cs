namespace Zuvanta.Api;

// What the server has to tell at home.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint
        news = Endpoints.Keyed("GET", "news/info"),
        ownNews = Endpoints.Own("GET", "news/app_info"),
        help = Endpoints.Keyed("GET", "help/info") with { SignInPatience = 10, RenewsSignIn = true },
        homeBanner = Endpoints.Own("GET", "users/home_banner");

    /// <summary>Fetches the news, for which nobody has to be signed in.</summary>
    public Steps GetNews(OutGameAPIRequestStatus<GetNewsResponseFormat>? status) => Send(new ApiRequest<GetNewsResponseFormat>(news, status));

    public Steps GetNewsAppInfo(OutGameAPIRequestStatus<GetNewsAppInfoResponseFormat>? status) => Send(new ApiRequest<GetNewsAppInfoResponseFormat>(ownNews, status));

    /// <summary>Fetches the pages of a help.</summary>
    /// <param name="first_flag">It opens by itself.</param>
    public Steps GetHelps(string userid, int rank, string help_id, bool first_flag, OutGameAPIRequestStatus<GetHelpResponse>? status) =>
        Send(new ApiRequest<GetHelpResponse>(help, status)
        {
            Query =
            {
                ["user_id"] = userid,
                ["rank"] = rank.ToString(),
                ["help_id"] = help_id,
                ["first_flag"] = first_flag ? "True" : "False",
            },
        });

    public Steps GetUsersHomeBanner(OutGameAPIRequestStatus<GetUsersHomeBannerResponse>? status) => Send(new ApiRequest<GetUsersHomeBannerResponse>(homeBanner, status));
}

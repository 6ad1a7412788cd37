namespace Zuvanta.Server.Endpoints;

/// <summary>What there is to tell at home: news, help and banners, the same for everybody.</summary>
sealed class HomeContentEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Get("news/info", Access.Game, static call => new GetNewsResponseFormat { new_info = call.Tables.News });
        list.Get("news/app_info", Access.Player, static call => new GetNewsAppInfoResponseFormat { new_info = call.Tables.News });
        list.Get("help/info", Access.Game, static call => call.Tables.Help.TryGetValue(call.Query("help_id"), out var pages)
            ? new GetHelpResponse { help_page = pages }
            : new GetHelpResponse { err = Err.Refused });
        list.Get("users/home_banner", Access.Player, static call => new GetUsersHomeBannerResponse { data = call.Tables.Banners });
    }
}

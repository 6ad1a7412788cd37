namespace Zuvanta.Server.Endpoints;

/// <summary>What there is to tell at home: news, help and banners.</summary>
sealed class HomeContentEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Get("news/info", Access.Game, static call => new GetNewsResponseFormat { new_info = [.. call.Tables.Get<NewsTable>()] });
        // On the first day everything is new anyway, and the first match more urgent.
        list.Get("news/app_info", Access.Player,
            static call => new GetNewsAppInfoResponseFormat
            {
                new_info = call.Player.Get<Attendance>().days > 1 ? [.. call.Tables.Get<NewsTable>()] : [],
            });
        list.Get("help/info", Access.Game, static call => FindHelp(call) is { } pages ? new GetHelpResponse { help_page = pages } : new GetHelpResponse { err = Err.Refused });
        list.Get("users/home_banner", Access.Player, static call => new GetUsersHomeBannerResponse { data = [FestivalNews.Invite(call), .. call.Tables.Get<BannerTable>()] });
    }

    /// <summary>One page is enough of a help that opens by itself, which it does again where a rank brings something new.</summary>
    static GetHelpResponse.HelpData[]? FindHelp(Call call)
    {
        string help = call.Query("help_id");
        var pages = call.Tables.Get<HelpTable>().GetValueOrDefault(help);
        bool opensItself = call.Query("first_flag") == bool.TrueString;
        return opensItself ? call.Tables.Get<HelpTable>().GetValueOrDefault($"{help}-{call.Query("rank")}") ?? pages?[..1] : pages;
    }
}

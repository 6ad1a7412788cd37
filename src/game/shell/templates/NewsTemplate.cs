using NewsItem = Zuvanta.Api.OutGameAPIDataManager.NewsItem;

namespace Zuvanta.Shell;

/// <summary>The list of news, and the page of one that opens over it.</summary>
static class NewsTemplate
{
    const float Width = 960, Height = 1420;

    /// <summary>The names of the categories, from 0.</summary>
    static readonly string[] Categories = ["お知らせ", "重要", "祭り", "特典", "神社", "不具合"];

    static readonly TextStyle Category = Lettering.Caption with { Size = 26, Color = Palette.White };

    public static SceneObject Build()
    {
        var items = new SceneObject("newsItems")
        {
            Place = Place.Top(0),
            Components = { new Column { Spacing = 18, Padding = new SkiaSharp.SKRect(0, 10, 0, 30) }, new SizeFitter { Width = false } },
        };
        SceneObject close = Kit.CloseButton("button_close"), back = Kit.SecondaryButton("button_back", "もどる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100));
        var nothing = Kit.Text("nothingText", "新しいお知らせはありません。", Lettering.SmallMessage, Place.Fill(60, 200, 60, 400));
        var list = Kit.Frame(Kit.Window("お知らせ", Place.Centre(Width, Height), nothing, Kit.Scroll("list", Place.Fill(10, 140, 10, 40), items), close));
        Label title = new("", Lettering.Title), date = new("", Lettering.Caption);
        var view = new setWebView();
        var page = Kit.Frame(Kit.Window("", Place.Centre(Width, Height),
            new SceneObject("date") { Place = Place.Top(44, 136, 60), Components = { date } },
            new SceneObject("webViewSpace") { Place = Place.Fill(40, 186, 40, 190), Components = { view } },
            back));
        page.Find("window/text_title")!.Children.Add(new SceneObject("title") { Place = Place.Fill(), Components = { title } });
        return new("NewsPanel")
        {
            Place = Place.Fill(),
            Components =
            {
                new NewsPanelController
                {
                    listFrame = list, newsItems = items, nothingText = nothing, newsContents = page, newsContentTitleHeader = title, newsContentDateHeader = date, webView = view,
                    closeButton = close.Get<Button>()!, backButton = back.Get<Button>()!, buildRow = Row,
                },
            },
            Children = { list, page },
        };
    }

    static SceneObject Row(NewsItem item, bool isNew)
    {
        bool hasPage = item.news_url.Length > 0;
        var row = Kit.Row("news", Place.Centre(900, 150),
            Kit.Text("news_dateandtime", item.disp_date, Lettering.Caption with { Align = TextAlign.Left }, Place.Box(176, 24, 560, 36)),
            Kit.Text("news_title", item.disp_title, Lettering.Name with { Align = TextAlign.Left }, Place.Box(176, 62, 620, 60)));
        if (item.category >= 0 && item.category < Categories.Length)
            row.Children.Add(Kit.Piece("news_categorytab", "ui/banner-tab", Place.Box(16, 52, 124, 46), Kit.Text("text", Categories[item.category], Category, Place.Fill(4, 2, 4, 6))));
        if (hasPage)
        {
            row.Add(new Button());
            row.Children.Add(new SceneObject("arrow") { Place = Place.Anchored(1, 0.5f, 52, 52, -60, 0), Components = { new Picture("ui/sign-right") { Color = Palette.SoftInk, TakesTaps = false } } });
        }
        if (isNew) row.Children.Add(Kit.Piece("new", "ui/badge-new", Place.Anchored(1, 1, 60, 60, -40, -34)));
        return row;
    }
}

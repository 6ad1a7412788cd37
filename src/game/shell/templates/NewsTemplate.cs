/*
 * Builds the news screen: a window with the scrolling list and, over it, a second window for a
 * single item. Build hands both to NewsPanelController, along with the labels, the picture and the
 * web view that change from item to item, and Row as the way to make a line of the list. HeightFor
 * and IconOf answer questions of layout for callers, from the same measures and categories that
 * are used here.
 */
using NewsItem = Zuvanta.Api.OutGameAPIDataManager.NewsItem;

namespace Zuvanta.Shell;

/// <summary>The list of news, and the page of one that opens over it.</summary>
static class NewsTemplate
{
    /// <summary>
    /// Both windows are built at this size, and HeightFor never goes beyond this height.
    /// </summary>
    const float Width = 960, Height = 1420;

    /// <summary>The names of the categories, from 0, and their pictures.</summary>
    static readonly (string Name, string Icon)[] Categories =
        [("お知らせ", "ui/icon-news"), ("重要", "ui/icon-bell"), ("祭り", "ui/icon-event"), ("特典", "ui/icon-present"), ("神社", "ui/icon-shrine"), ("不具合", "ui/icon-broom")];

    /// <summary>The list's height with so many rows.</summary>
    public static float HeightFor(int rows) => Math.Clamp(250 + rows * 168, 700, Height);

    /// <summary>Empty for a category that isn't known.</summary>
    public static string IconOf(int category) => Categories.ElementAtOrDefault(category).Icon ?? "";

    public static SceneObject Build()
    {
        // Starts with no height: the Column sets the rows below each other and the SizeFitter lets
        // the height follow them. Spacing must agree with the 168 for each row in HeightFor.
        var items = new SceneObject("newsItems")
        {
            Place = Place.Top(0),
            Components = { new Column { Spacing = 18, Padding = new SkiaSharp.SKRect(0, 24, 0, 30) }, new SizeFitter { Width = false } },
        };
        SceneObject close = Kit.CloseButton("button_close"), back = Kit.SecondaryButton("button_back", "もどる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100));
        var nothing = Kit.Text("nothingText", "新しいお知らせはありません。", Lettering.SmallMessage, Place.Fill(60, 200, 60, 120));
        var list = Kit.Frame(Kit.Window("お知らせ", Place.Centre(Width, Height), nothing, Kit.Scroll("list", Place.Fill(10, 140, 10, 40), items), close));
        Label title = new("", Lettering.Title), date = new("", Lettering.Caption);
        var category = new Picture { TakesTaps = false };
        var view = new setWebView();
        var page = Kit.Frame(Kit.Window("", Place.Centre(Width, Height),
            new SceneObject("news_categorytab") { Place = Place.Anchored(0.5f, 1, 52, 52, -120, -174), Components = { category } },
            new SceneObject("date") { Place = Place.Top(44, 152, 60), Components = { date } },
            new SceneObject("webViewSpace") { Place = Place.Fill(40, 196, 40, 190), Components = { view } },
            back));
        // The window is made with an empty title, and this label is laid into the title's place so
        // that the controller can change it for each item. The path relies on the names that Kit
        // gives its parts; if they change, Find has nothing to return and this line throws.
        page.Find("window/text_title")!.Children.Add(new SceneObject("title") { Place = Place.Fill(), Components = { title } });
        return new("NewsPanel")
        {
            Place = Place.Fill(),
            Components =
            {
                new NewsPanelController
                {
                    listFrame = list, newsItems = items, nothingText = nothing, newsContents = page, newsContentTitleHeader = title,
                    newsContentDateHeader = date, newsContentCategory = category, webView = view,
                    closeButton = close.Get<Button>()!, backButton = back.Get<Button>()!, buildRow = Row,
                },
            },
            Children = { list, page },
        };
    }

    static SceneObject Row(NewsItem item, bool isNew)
    {
        // Without an address the row gets neither Button nor arrow, so it can be read but not
        // opened. The address may be empty but not null.
        bool hasPage = item.news_url.Length > 0;
        var row = Kit.Row("news", Place.Centre(900, 150),
            Kit.Text("news_dateandtime", item.disp_date, Lettering.Caption with { Align = TextAlign.Left }, Place.Box(176, 26, 560, 36)),
            Kit.Text("news_title", item.disp_title, Lettering.Name with { Align = TextAlign.Left }, Place.Box(176, 62, 620, 60)));
        // Guards the array access below: 0 to 5 are known. Any other category leaves the left side
        // empty, and the texts still start at 176, so that all rows stay in line.
        if (item.category >= 0 && item.category < Categories.Length)
        {
            var (name, icon) = Categories[item.category];
            row.Children.Add(Kit.Piece("news_categorytab", icon, Place.Box(40, 16, 76, 76)));
            row.Children.Add(Kit.Text("news_category", name, Lettering.Caption with { Size = 26, Color = Palette.Indigo }, Place.Box(14, 94, 128, 38)));
        }
        if (hasPage)
        {
            row.Add(new Button());
            row.Children.Add(Kit.Icon("arrow", "ui/sign-right", Place.Anchored(1, 0.5f, 52, 52, -60, 0), color: Palette.SoftInk));
        }
        if (isNew) row.Children.Add(Kit.Piece("new", "ui/badge-new", Place.Anchored(1, 1, 56, 56, -18, -14)));
        return row;
    }
}

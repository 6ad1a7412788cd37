/*
 * Builds the sliding area for banners on the home screen as a tree of scene objects. Build sets up
 * only the frame: a masked strip, a row for the dots and the controller. That gets Banner and Dot
 * as functions, together with the two empty holders, so no banner or dot is made here. Banner
 * turns one entry of the server's list into an item, adding tab, end time and balloon only where
 * the entry has them.
 */
using SkiaSharp;
using DataItem = Zuvanta.Api.OutGameAPIDataManager.GetUsersHomeBannerResponse.DataItem;

namespace Zuvanta.Shell;

/// <summary>The banners at home, with their dots below.</summary>
static class BannerTemplate
{
    const float Width = 560, Height = 224;

    /// <summary>
    /// The index is the type of an entry: 5 gives the last tab, while 0 and anything from 6 on get
    /// none.
    /// </summary>
    static readonly string[] Tabs = ["", "屋台", "神社", "目標", "祭り", "道場"];

    static readonly TextStyle Small = Lettering.Caption with { Size = 27, Color = Palette.White };

    /// <summary>What slides in from the left; its controller belongs on the home panel.</summary>
    public static SceneObject Build()
    {
        var banners = new SceneObject("banners") { Place = Place.Box(0, 24, Width, Height) };
        // Banners end at 24 + 224 = 248, so the dots at 262 leave a gap of 14 and end at 286,
        // within the area's 290.
        var dots = new SceneObject("bottomArea") { Place = Place.Box(0, 262, Width, 24), Components = { new Row { Spacing = 20 } } };
        // The window is as wide as the screen to the left, so that banners come in from the edge.
        var area = new SceneObject("Home_Banner_Area")
        {
            Place = Place.Box(24, 132, Width, 290),
            Components = { new Fill(SKColors.Transparent) },
            Children = { new SceneObject("Viewport") { Place = Place.Fill(-24, -24, -12, 0), Components = { new Mask() }, Children = { Inset(banners) } }, dots },
        };
        return new("slideIn_fromLeft")
        {
            Place = Place.Fill(),
            Components =
            {
                PanelMoves.FromLeft(),
                new HomeBannerAreaController { Home_Banner_Area = area, banners = banners, bottomArea = dots, buildBanner = Banner, buildDot = Dot },
            },
            Children = { area },
        };
    }

    /// <summary>
    /// Takes back the overhang of the Viewport, number for number, so that banners is still placed
    /// as if it lay directly in the area while the mask reaches beyond it.
    /// </summary>
    static SceneObject Inset(SceneObject banners) => new("inset") { Place = Place.Fill(24, 24, 12, 0), Children = { banners } };

    static SceneObject Banner(DataItem item)
    {
        // The picture has no address yet and the button no action; imgUrl and link aren't read
        // here.
        var main = new SceneObject("main")
        {
            Place = Place.Fill(),
            Children =
            {
                Kit.Icon("banner", null, Place.Fill(6, 6, 6, 6)),
                new SceneObject("button") { Place = Place.Fill(), Components = { new Picture("ui/banner-frame"), new Button() } },
            },
        };
        if (item.type > 0 && item.type < Tabs.Length)
            main.Children.Add(Kit.Piece("tab", "ui/banner-tab", Place.Box(20, -12, 150, 46), Kit.Text("text", Tabs[item.type], Small, Place.Fill(8, 2, 8, 6))));
        // A missing end fails the comparison as zero does, so end.Value is only reached with a
        // time.
        if (item is { disp_period: true, end: > 0 })
            main.Children.Add(Kit.Text("tab_end", OutGameAPIDataManager.LimitText(item.end.Value),
                Small with { Align = TextAlign.Left, Edge = Lettering.OnPicture }, Place.Box(34, 170, 400, 40)));
        if (item.text.Length > 0)
            main.Children.Add(Kit.Piece("balloon", "ui/tab-on", Place.Box(300, 150, 250, 60),
                Kit.Text("text", item.text, Small with { Color = Palette.Ink }, Place.Fill(10, 4, 10, 4))));
        return new("item") { Place = Place.Centre(Width, Height), Children = { main } };
    }

    /// <summary>
    /// Each radius is half of what the insets leave of 22: 16 gives 8 and 20 gives 10, so that all
    /// three are round. Both inner marks start switched on.
    /// </summary>
    static SceneObject Dot() => new("dot")
    {
        Place = Place.Centre(22, 22),
        // The rim shows it on snow too.
        Components = { new Fill(Palette.Night) { Radius = 11, TakesTaps = false } },
        Children =
        {
            new SceneObject("later") { Place = Place.Fill(3, 3, 3, 3), Components = { new Fill(Palette.Washi) { Radius = 8, TakesTaps = false } } },
            new SceneObject("now") { Place = Place.Fill(1, 1, 1, 1), Components = { new Fill(Palette.Vermilion) { Radius = 10, TakesTaps = false } } },
        },
    };
}

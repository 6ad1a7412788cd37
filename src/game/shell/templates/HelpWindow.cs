/*
 * Builds the help window: a cover, a framed window with an area for the pages, a row of dots and
 * three buttons. Build hides the cover and the frame and hands them to HelpManager together with
 * the dots, the buttons and BuildPage. The manager thus gets a page by calling BuildPage with its
 * HelpData, and needs to know nothing of the layout.
 */
using HelpData = Zuvanta.Api.OutGameAPIDataManager.GetHelpResponse.HelpData;

namespace Zuvanta.Shell;

/// <summary>The window in which a screen is explained.</summary>
static class HelpWindow
{
    /// <summary>
    /// Build makes this many dots whatever the help contains, because they exist before any page is
    /// known.
    /// </summary>
    const int Dots = 7;
    /// <summary>
    /// PageWidth is 920 - 80 = 840, which leaves the same 40 on both sides as the swipe area does.
    /// </summary>
    const float Width = 920, Height = 1120, Head = 60, PageWidth = Width - 80;

    static readonly TextStyle Text = Lettering.SmallMessage with { Size = 44, Align = TextAlign.Left, Anchor = TextAnchor.Top };

    public static SceneObject Build()
    {
        var cover = Kit.Cover();
        cover.ActiveSelf = false;
        // The Mask cuts off what reaches beyond the area, so a page moved sideways doesn't show
        // over the window's edge. The transparent Fill draws nothing, but gives fingers something
        // to touch.
        var area = new SceneObject("swipeArea") { Place = Place.Fill(40, Head, 40, 250), Components = { new Fill(SkiaSharp.SKColors.Transparent), new Mask() } };
        SceneObject close = Kit.PrimaryButton("button_close", "わかった", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 110)),
            left = Kit.RoundButton("button_left", "ui/sign-left", Place.Anchored(0, 0, 104, 111, 110, 110)),
            right = Kit.RoundButton("button_right", "ui/sign-right", Place.Anchored(1, 0, 104, 111, -110, 110));
        SceneObject[] dots = [.. Enumerable.Range(0, Dots).Select(Dot)];
        var frame = Kit.Frame(Kit.PlainWindow(Place.Centre(Width, Height),
            area,
            new SceneObject("circle_group") { Place = Place.Anchored(0.5f, 0, PageWidth, 40, 0, 208), Components = { new Row { Spacing = 18 } }, Children = { dots } },
            left, close, right));
        frame.ActiveSelf = false;
        return new("HelpManager")
        {
            Place = Place.Fill(),
            Components =
            {
                new HelpManager
                {
                    mainHelp = frame, cover = cover, swipeArea = area, dots = dots, buildPage = BuildPage,
                    closeButton = close.Get<Button>()!, leftButton = left.Get<Button>()!, rightButton = right.Get<Button>()!,
                },
            },
            Children = { cover, frame },
        };
    }

    static SceneObject BuildPage(HelpData page)
    {
        // Null and empty both count as no picture. The picture ends at 98 + 304 = 402 and the text
        // then starts at 432; without one it moves up to 130. The page is 1120 - 60 - 250 = 810
        // high, so the text has 378 or 680 to show itself in.
        bool hasPicture = page.imgUrl is { Length: > 0 };
        return new("pageArea")
        {
            Place = Place.Centre(PageWidth, Height - Head - 250),
            Children =
            {
                Kit.Text("title", page.title, Lettering.Title with { Color = Palette.Crimson }, Place.Top(80, 0, 20)),
                Kit.Icon("shot", null, Place.Top(304, 98, 40), keepsAspect: true),
                Description(page.description, Place.Fill(50, hasPicture ? 432 : 130, 40, 0)),
            },
        };
    }

    /// <summary>A long one can be scrolled; drags to the side turn the pages there too.</summary>
    static SceneObject Description(string words, Place place)
    {
        // The height starts at 0 and is left to the SizeFitter, which follows the words; the width
        // stays that of the scroll area.
        var text = Kit.Text("text", words, Text, Place.Top(0));
        text.Add(new SizeFitter { Width = false });
        var area = Kit.Scroll("scrollArea", place, text);
        var viewport = area.Find("Viewport")!;
        viewport.Add(new Fill(SkiaSharp.SKColors.Transparent));
        viewport.Add(new DragSwitcher());
        MoreBelow.Watch(area);
        return area;
    }

    /// <summary>
    /// Names run from p01 to p07. A radius of 11 on a square of 22 makes a circle, and the red
    /// "now" covers the paler dot completely while it is active.
    /// </summary>
    static SceneObject Dot(int index) => new($"p{index + 1:D2}")
    {
        Place = Place.Centre(22, 22),
        Components = { new Fill(Palette.SoftInk.WithAlpha(90)) { Radius = 11, TakesTaps = false } },
        Children = { new SceneObject("now") { Place = Place.Fill(), Components = { new Fill(Palette.Vermilion) { Radius = 11, TakesTaps = false } } } },
    };
}

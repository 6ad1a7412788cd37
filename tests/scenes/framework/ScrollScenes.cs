/*
 * Sets an endless list, a row of three pages and a passing banner on WindowScenes.Ground. The
 * ground's buttons look up the InfiniteScroll and the SlideBanner on the stage when pressed and
 * set them moving; the pages are moved by dragging alone. List and pages share the row height and
 * a view of 440 by 600.
 */
using SkiaSharp;

namespace Zuvanta.Scenes.FrameworkScenes;

public static class ScrollScenes
{
    /// <summary>
    /// Distance from one row to the next. Rows are 130 high, which leaves a gap of 20.
    /// </summary>
    const float RowHeight = 150;

    [TestScene("scrollers", "a list without end, lists in a row that share their drags, and a banner that passes")]
    public static SceneObject Scrollers()
    {
        var scene = WindowScenes.Ground(
            ("up", "上へ", static () => Stage.Find<InfiniteScroll>()!.ScrollClick(1)),
            ("down", "下へ", static () => Stage.Find<InfiniteScroll>()!.ScrollClick(-1)),
            ("banner", "のぼり", static () => Stage.Find<SlideBanner>()!.ResetObject()));
        scene.Children.Add([Endless(), Pages(), .. Banner()]);
        return scene;
    }

    static SceneObject Endless()
    {
        var panel = new SceneObject("panel") { Place = Place.Fill() };
        // The centres run from 375 down to 375 - 5 * 150 = -375, while the view reaches from 300
        // to -300. Four rows are in view at first, with one waiting beyond each edge.
        for (int i = 0; i < 6; i++) panel.Children.Add(Row($"{i + 1}", Place.Centre(420, 130, 0, 375 - i * RowHeight)));
        // Points without size that mark the upper and lower edge of the view, half of 600 from its
        // middle.
        SceneObject top = new("top") { Place = Place.Centre(0, 0, 0, 300) }, bottom = new("bottom") { Place = Place.Centre(0, 0, 0, -300) };
        return new("endless")
        {
            Place = Place.Box(90, 560, 440, 600),
            Components = { new Mask(), new InfiniteScroll { topCursor = top, bottomCursor = bottom, panelTr = panel } },
            Children = { panel, top, bottom },
        };
    }

    /// <summary>Each page scrolls up and down; sideways it moves the row of pages.</summary>
    static SceneObject Pages()
    {
        // As wide as three pages, 3 * 440 = 1320. The height comes from the anchors, so Size adds
        // nothing to it.
        var row = new SceneObject("row") { Place = new() { AnchorMin = new(0, 0), AnchorMax = new(0, 1), Pivot = new(0, 1), Size = new(1320, 0) } };
        for (int page = 0; page < 3; page++)
        {
            // Eight rows make 1200, twice the height of the view, so there is something to scroll.
            var content = new SceneObject("content") { Place = Place.Top(8 * RowHeight) };
            for (int i = 0; i < 8; i++) content.Children.Add(Row($"{page + 1}-{i + 1}", Place.Box(10, i * RowHeight, 420, 130)));
            // Covers the gaps between the rows too, without being seen.
            content.Add(new Fill(SKColors.Transparent));
            content.Add(new DragSwitcher());
            row.Children.Add(Kit.Scroll($"page{page}", Place.Box(page * 440, 0, 440, 600), content));
        }
        var pages = Kit.Scroll("pages", Place.Box(550, 560, 440, 600), row);
        // The outer view moves only sideways and leaves up and down to the pages inside it.
        var view = pages.Get<ScrollView>()!;
        (view.Horizontal, view.Vertical) = (true, false);
        return pages;
    }

    static SceneObject[] Banner()
    {
        // The banner passes from right to left, with its slow stretch between 60 and -60 around
        // the middle. The marks stand at the banner's own height of -560.
        SceneObject[] marks = [Mark("start", 1100), Mark("slow", 60), Mark("again", -60), Mark("end", -1100)];
        var banner = Row("対局者募集中", Place.Centre(700, 140, 0, -560));
        banner.Add(new SlideBanner { startPoint = marks[0], dramaticDeceleratePoint = marks[1], reacceleratePoint = marks[2], endPoint = marks[3] });
        // The marks go into the scene beside the banner, so that their places and the banner's are
        // measured from the same parent.
        return [.. marks, banner];

        static SceneObject Mark(string name, float x) => new(name) { Place = Place.Centre(0, 0, x, -560) };
    }

    static SceneObject Row(string label, Place place) => Kit.Row(label, place, Kit.Text("label", label, Lettering.Name, Place.Fill()));
}

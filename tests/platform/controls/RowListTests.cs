/*
 * Scrolls a list of 10,000 rows and checks that RowList reuses the few it has built.
 */
using System.Numerics;

namespace Zuvanta.Platform.Tests;

public sealed class RowListTests : StageTest
{
    [Fact]
    public void A_long_list_builds_only_what_is_in_sight()
    {
        int built = 0;
        var content = new SceneObject("content") { Place = Place.Top(0) };
        var scroll = new ScrollView { Content = content };
        var list = new RowList
        {
            RowHeight = 100,
            NewRow = () => { built++; return new("row") { Place = Place.Centre(500, 100) }; },
            Fill = (row, number) => row.Name = $"{number}",
        };
        Stage.Place(new("list") { Place = Place.Centre(600, 1000), Components = { scroll, list }, Children = { content } });
        list.Count = 10_000;
        for (int i = 0; i < 200; i++) scroll.Offset = new Vector2(0, i * 130);
        // Ten rows of 100 fill the height of 1000, and an eleventh shows when two are cut.
        Assert.InRange(built, 11, 13);
        // The last offset is 199 * 130 = 25,870, so row 258 is the first in sight.
        Assert.Equal(["258", "259"], content.Children.Where(row => row.ActiveSelf).Select(row => row.Name).Order().Take(2));
    }
}

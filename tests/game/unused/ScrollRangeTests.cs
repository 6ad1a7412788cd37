/*
 * Checks that a long list builds rows only for the part in sight, puts them in the right place and
 * doesn't build them twice.
 */
namespace Zuvanta.Tests;

public sealed class ScrollRangeTests : GameStage
{
    [Theory]
    [InlineData(0, 100, 0, 3)]
    [InlineData(110, 100, 0, 4)]
    [InlineData(1130, 100, 10, 13)]
    [InlineData(0, 2, 0, 1)]
    [InlineData(0, 0, 0, -1)]
    public void Only_what_is_in_sight_gets_a_row(float offset, int count, int first, int last)
    {
        var content = new SceneObject("content") { Place = Place.Top(20_000) };
        var scroll = Kit.Scroll("list", Place.Centre(300, 400), content).Get<ScrollView>()!;
        Stage.Place(scroll.Object);
        driver.Frame();
        scroll.Offset = new(0, offset);
        var range = new ScrollRange(scroll, 100, 10, 20);
        var rows = new Dictionary<int, SceneObject>();
        range.onScroll(1, count, Build);
        Assert.Equal(Enumerable.Range(first, last - first + 1), rows.Keys);
        // What has been shown isn't asked for again.
        range.onScroll(1, count, static _ => throw new InvalidOperationException());
        // Half the heights, 200 and 50, lead from the centres to the upper edges.
        if (count > 0) Assert.Equal(20 + 110 * first - offset, scroll.Object.Rect.WorldPosition.Y + 200 - (rows[first].Rect.WorldPosition.Y + 50), 0.1f);

        SceneObject Build(int index) => rows[index] = new($"{index}") { Place = Place.Centre(300, 100) };
    }
}

/*
 * Builds a small scene for each kind of motion, drives it by clicks, drags or mere waiting, and
 * compares positions with what the layout demands. Distances are chosen to make the sums plain:
 * items 100 apart, drags of 120 units, marks at 1000 to each side. Moving things come to rest only
 * nearly at their goals, so most positions are compared with a tolerance.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Tests;

/// <summary>What moves by drags and steps: lists without end, lists within lists, a passing banner.</summary>
public sealed class ScrollTests : GameStage
{
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_list_without_end_always_fills_its_window(int direction)
    {
        const float spacing = 100;
        var panel = new SceneObject("panel") { Place = Place.Fill() };
        // Six items lie from 250 down to -250, while the cursors mark a window from 150 to -150.
        // That leaves one item to spare at each end.
        for (int i = 0; i < 6; i++) panel.Children.Add(new SceneObject($"{i}") { Place = Place.Centre(100, 90, 0, 250 - i * spacing) });
        SceneObject top = new("top") { Place = Place.Centre(0, 0, 0, 150) }, bottom = new("bottom") { Place = Place.Centre(0, 0, 0, -150) };
        var list = new InfiniteScroll { topCursor = top, bottomCursor = bottom, panelTr = panel };
        Stage.Place(new SceneObject("list") { Place = Place.Fill(), Components = { list }, Children = { panel, top, bottom } });
        driver.Frame();
        for (int step = 1; step <= 20; step++)
        {
            list.ScrollClick(direction);
            // A second click while the list still moves must not count: step 3 with direction -1
            // expects -300, not -600.
            list.ScrollClick(direction);
            driver.Wait(0.4f);
            float[] heights = [.. panel.Children.Select(static item => item.Rect.WorldPosition.Y)];
            Assert.True(heights[0] >= 150 && heights[^1] <= -150);
            // Checks the children in their own order, so an item that is moved to the other end
            // must also change its place in the list.
            Assert.All(heights.Zip(heights.Skip(1)), static pair => Assert.Equal(spacing, pair.First - pair.Second, 0.01f));
            Assert.Equal(step * direction * spacing, panel.Rect.LocalPosition.Y, 3f);
        }
    }

    [Theory]
    [InlineData(0, 120, true, false)]
    [InlineData(-120, 0, false, true)]
    public void A_drag_goes_to_the_list_that_moves_that_way(float x, float y, bool movesInner, bool movesOuter)
    {
        // The content is 2000 high in a view of 400 and the row below 1200 wide in one of 400, so
        // both lists have room to move and only the direction decides.
        var content = new SceneObject("content") { Place = Place.Top(2000), Components = { new Fill(SKColors.Red), new DragSwitcher() } };
        var inner = Kit.Scroll("inner", Place.Box(0, 0, 400, 400), content);
        var outer = Kit.Scroll("outer", Place.Centre(400, 400), new("row") { Place = new() { AnchorMax = new(0, 1), Pivot = new(0, 1), Size = new(1200, 0) }, Children = { inner } });
        outer.Get<ScrollView>()!.Horizontal = true;
        outer.Get<ScrollView>()!.Vertical = false;
        Stage.Place(outer);
        driver.Frame();
        Input.Feed.Move(Stage.WorldToScreen(default));
        Input.Feed.Press(PointerButton.Left);
        for (int i = 1; i <= 5; i++)
        {
            // Five steps of 24 units each, as a drag in a single jump would leave no movement to
            // judge the direction by. Of the 120 units more than 50 must reach the right list, and
            // no more than 50 the other.
            Input.Feed.Move(Stage.WorldToScreen(new Vector2(x, y) * i / 5));
            driver.Frame();
        }
        Assert.Equal((movesInner, movesOuter), (inner.Get<ScrollView>()!.Offset.Y > 50, outer.Get<ScrollView>()!.Offset.X > 50));
        Input.Feed.Release(PointerButton.Left);
        driver.Frame();
    }

    [Fact]
    public void A_banner_comes_rests_and_goes_each_time()
    {
        SceneObject[] marks = [.. new float[] { -1000, 0, 50, 1000 }.Select(static x => Stage.Place(new SceneObject { Place = Place.Centre(0, 0, x, 0) }))];
        var banner = new SlideBanner { startPoint = marks[0], dramaticDeceleratePoint = marks[1], reacceleratePoint = marks[2], endPoint = marks[3] };
        Stage.Place(new SceneObject("banner") { Components = { banner } });
        driver.Frame();
        for (int round = 0; round < 2; round++)
        {
            // The banner is near 0 at 0.8 s and still there at 1.7 s, which is its rest. At 3.1 s
            // it has reached the end mark.
            driver.Wait(0.8f);
            Assert.Equal((1, 0), (banner.movementStage, banner.Rect.WorldPosition.X), new Near(2));
            driver.Wait(0.9f);
            Assert.Equal((1, 0), (banner.movementStage, banner.Rect.WorldPosition.X), new Near(2));
            driver.Wait(1.4f);
            Assert.Equal((3, 1000), (banner.movementStage, banner.Rect.WorldPosition.X), new Near(2));
            // The reset must take effect at once, without a frame, and the second round proves
            // that the banner then runs anew.
            banner.ResetObject();
            Assert.Equal((0, -1000), (banner.movementStage, banner.Rect.WorldPosition.X), new Near(2));
        }
    }

    /// <summary>The exponential ways end a thousandth short of their goals.</summary>
    sealed class Near(float tolerance) : IEqualityComparer<(int Stage, float X)>
    {
        public bool Equals((int Stage, float X) a, (int Stage, float X) b) => a.Stage == b.Stage && Math.Abs(a.X - b.X) <= tolerance;

        /// <summary>
        /// Uses the stage alone, as places that count as equal may differ in X. Equality isn't
        /// transitive here: with a tolerance of 2, 0 equals both -2 and 2, but these don't equal
        /// each other, so it doesn't suit keys of a set.
        /// </summary>
        public int GetHashCode((int Stage, float X) place) => place.Stage;
    }
}

/*
 * Feeds crossing, separate and empty rectangles to ChangedAreas as drawing marks, then counts for
 * every pixel how many of the resulting areas hold it.
 */
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class ChangedAreasTests
{
    [Fact]
    public void Each_changed_pixel_lies_in_one_area_only()
    {
        SKRectI[] changed = [new(0, 200, 500, 230), new(100, 0, 130, 500), new(300, 100, 330, 400), new(90, 380, 400, 410), new(450, 450, 500, 500), new(250, 0, 250, 500)];
        var areas = new ChangedAreas();
        areas.Find([], [.. changed.Select(static (bounds, i) => new DrawingMark((ulong)i, (ulong)i, SKColors.White, bounds, i, 0))]);

        Assert.True(areas.Areas.Count > 1);
        Assert.All(areas.Areas, static area => Assert.True(area is { Width: > 0, Height: > 0 }));
        for (int y = 0; y < 500; y++)
            for (int x = 0; x < 500; x++)
            {
                int found = areas.Areas.Count(area => area.Contains(x, y));
                // A changed pixel needs exactly one area; an unchanged one may fall into one too,
                // but never into two.
                Assert.InRange(found, changed.Any(bounds => bounds.Contains(x, y)) ? 1 : 0, 1);
            }
    }
}

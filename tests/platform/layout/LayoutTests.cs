/*
 * Checks where rows, columns and grids put their children and how large SizeFitter makes the
 * parent. Positions are those of centres, with y upwards and the stage's middle at zero, and they
 * are valid only after a frame has run.
 */
using System.Numerics;

namespace Zuvanta.Platform.Tests;

public sealed class LayoutTests : StageTest
{
    static SceneObject Box(float width, float height) => new("box") { Place = Place.Centre(width, height) };

    [Fact]
    public void Rows_and_columns_stand_in_line_and_the_fitter_follows()
    {
        var column = new SceneObject("column")
        {
            Components = { new Column { Spacing = 10 }, new SizeFitter() },
            Children = { Box(100, 40), new SceneObject("row") { Components = { new Row { Spacing = 5 }, new SizeFitter() }, Children = { Box(60, 20), Box(70, 30) } } },
        };
        Stage.Place(column);
        Frames(1);
        // The row is 60 + 5 + 70 = 135 wide and 30 high, so the column is 135 wide and 40 + 10 +
        // 30 = 80 high.
        Assert.Equal(new(135, 80), column.Rect.Size);
        Assert.Equal(new(0, 20), column.Children[0].Rect.WorldPosition);
        Assert.Equal(new Vector2(-37.5f, -25), column.Children[1].Children[0].Rect.WorldPosition);
        column.Children[0].ActiveSelf = false;
        Frames(1);
        // A hidden child gives up its spacing too, which leaves the row's 30.
        Assert.Equal(new(135, 30), column.Rect.Size);
    }

    [Fact]
    public void Grid_fills_its_rows()
    {
        var grid = Stage.Place(new("grid") { Place = Place.Centre(320, 500), Components = { new Grid { CellSize = new(100, 50), Spacing = new(10, 10), Alignment = new(0, 1) } } });
        for (int i = 0; i < 4; i++) grid.Children.Add(Box(1, 1));
        Frames(1);
        // Three cells and two gaps fill the 320 exactly, so the fourth cell wraps, 50 + 10 lower.
        Assert.Equal(new(-110, 225), grid.Children[0].Rect.WorldPosition);
        Assert.Equal(new(-110, 165), grid.Children[3].Rect.WorldPosition);
    }

    [Fact]
    public void Nothing_is_allocated_when_nothing_changes()
    {
        var column = Stage.Place(new("column") { Components = { new Column() } });
        for (int i = 0; i < 50; i++) column.Children.Add(Box(10, 10));
        // The first frames may allocate while the layout is made; only those after them are
        // measured.
        Frames(5);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}

/*
 * Checks how rectangles follow their parent's anchors, keep their place in the world when they
 * change parents, and turn offsets into size and position. The expected numbers can be worked out
 * from the places given, with the middle of a rectangle as its position.
 */
using System.Numerics;

namespace Zuvanta.Platform.Tests;

public sealed class RectTests : StageTest
{
    [Fact]
    public void Follows_anchors_of_its_parent()
    {
        var filling = new SceneObject("filling") { Place = Place.Fill(10, 20, 30, 40) };
        var corner = new SceneObject("corner") { Place = Place.Box(0, 0, 100, 50) };
        Stage.Place(new("panel") { Place = Place.Centre(400, 300, 100), Children = { filling, corner } });
        // The insets take 10 + 30 from the width and 20 + 40 from the height. The panel spans -100
        // to 300 across, so the filling spans -90 to 270 and its middle is 90.
        Assert.Equal(new(360, 240), filling.Rect.Size);
        Assert.Equal(new(90, 10), filling.Rect.WorldPosition);
        Assert.Equal(new(-50, 125), corner.Rect.WorldPosition);
        filling.Parent!.Rect.Width = 600;
        Assert.Equal(560, filling.Rect.Width);
        // The panel widens about its middle, to -200 to 400. The corner keeps its size and its
        // distance from the edge, so its middle moves to -150.
        Assert.Equal(new(-150, 125), corner.Rect.WorldPosition);
    }

    [Fact]
    public void Changes_parents_without_moving_on_screen()
    {
        var card = new SceneObject("card") { Place = Place.Centre(50, 80, 30, 40) with { Rotation = 20, Scale = new(0.5f, 0.5f) } };
        var hand = new SceneObject("hand") { Place = Place.Centre(10, 10, -200, 300) with { Rotation = -75, Scale = new(2, 2) }, Children = { card } };
        var table = new SceneObject("table") { Place = Place.Anchored(0, 1, 10, 10) with { Scale = new(0.7f, 0.7f) } };
        Stage.Place(hand);
        Stage.Place(table);
        // Three corners settle position, rotation and scale along both axes. They are read afresh
        // at each call, so the second reading goes through the new parent.
        Vector2[] Corners() => [card.Rect.PointToWorld(card.Rect.Min), card.Rect.PointToWorld(card.Rect.Max), card.Rect.PointToWorld(new(card.Rect.Min.X, card.Rect.Max.Y))];
        var before = Corners();
        card.SetParent(table, keepWorld: true);
        Assert.All(before.Zip(Corners()), static corner => Assert.True(Vector2.Distance(corner.First, corner.Second) < 0.01f, $"{corner.First} became {corner.Second}"));
    }

    [Fact]
    public void Offsets_and_local_positions_are_two_views_of_one_place()
    {
        var thing = Stage.Place(new("thing") { Place = Place.Anchored(0, 0, 100, 100, 70, 80) });
        // The lower corner was at 70 - 50 and 80 - 50, the upper at 120 and 130. Moving the lower
        // one to zero leaves the upper where it is, so both size and position change.
        thing.Rect.OffsetMin = Vector2.Zero;
        Assert.Equal(new(120, 130), thing.Rect.Size);
        Assert.Equal(new(60, 65), thing.Rect.Position);
        thing.Rect.LocalPosition = Vector2.Zero;
        // Position is measured from the anchor in the parent's corner, LocalPosition from the
        // parent's middle.
        Assert.Equal(new(540, 960), thing.Rect.Position);
    }
}

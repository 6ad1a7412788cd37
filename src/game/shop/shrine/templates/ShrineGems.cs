using System.Numerics;

namespace Zuvanta.Shop;

/// <summary>Gems hop out of the player's purse into the box, one for each draw, and the rope swings.</summary>
static class ShrineGems
{
    /// <summary>Seconds from one gem to the next, and that each is in the air.</summary>
    const float Step = 0.05f, Flight = 0.5f;

    const float Size = 74, Height = 260;

    /// <summary>On the canvas from its upper left: the purse in the header, and the grille of the box.</summary>
    static readonly Vector2 purse = new(851, 60), grille = new(540, ShrinePage.BoxTop + 40);

    /// <param name="over">What fills the screen.</param>
    public static Steps Hop(SceneObject over, SceneObject rope, int count)
    {
        for (int i = 0; i < count; i++)
        {
            var gem = Stage.Place(Kit.Piece("gem", "ui/icon-gem", Place.Box(purse.X - Size / 2, purse.Y - Size / 2, Size, Size)), over);
            var (from, way) = (gem.Rect.Position, grille - purse + new Vector2((i * 7 % 10 - 4.5f) * 70, 0));
            Tween.Value(gem, nameof(Hop), 0, 1, Flight, x => gem.Rect.Position = from + new Vector2(way.X * x, Height * 4 * x * (1 - x) - way.Y * x * x), completed: gem.Destroy);
            yield return Wait.Seconds(Step);
        }
        ShrineRope.Swing(rope);
        yield return Wait.Seconds(Flight);
    }
}

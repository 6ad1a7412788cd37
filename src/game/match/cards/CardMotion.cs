using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Moves that all layouts of cards share.</summary>
static class CardMotion
{
    /// <summary>Degrees from one angle to another on the shorter side.</summary>
    public static float ShortestTurn(float from, float to) => MathF.IEEERemainder(to - from, 360);

    /// <summary>Lets a card slide to its place in a row; without a duration it lies there at once.</summary>
    public static void Slide(CardObj card, Vector2 position, float duration)
    {
        if (duration > float.Epsilon) Tween.Value(card.Object, "", card.Rect.Position, position, duration, value => card.Rect.Position = value, Ease.OutQuad);
        else card.Rect.Position = position;
    }

    /// <summary>Lets a card turn to an angle, at once without a duration.</summary>
    public static void Lean(CardObj card, float degrees, float duration)
    {
        if (duration <= float.Epsilon)
        {
            card.Rect.Rotation = degrees;
            return;
        }
        float from = card.Rect.Rotation, turn = ShortestTurn(from, degrees);
        Tween.Value(card.Object, "", 0f, 1f, duration, x => card.Rect.Rotation = x < 1 ? from + turn * x : degrees, Ease.OutQuad);
    }

    /// <summary>A point of an object's own space in that of another; unchanged without another.</summary>
    public static Vector2 PointIn(this Rect space, Vector2 point, SceneObject? other) => other == null ? point : other.Rect.FromWorld(space.PointToWorld(point));
}

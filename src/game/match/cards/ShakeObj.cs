using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Shakes its object, and others together with it, and puts all back to where they were at the start.</summary>
public sealed class ShakeObj : Component
{
    public const float SHAKE_RADIUS = 15;

    public SceneObject?[] otherShakeObjects = [];

    Vector2 defPosition;
    Vector2[] otherDefPositions = [];

    public static ShakeObj? GetInstance() => Stage.Find<ShakeObj>();

    public Steps ShakeCoroutine(float time)
    {
        for (float elapsed = 0; elapsed < time; elapsed += Stage.Delta)
        {
            var (sin, cos) = MathF.SinCos(Random.Shared.NextSingle() * 2 * MathF.PI);
            // The root spreads the points evenly over the disc.
            Move(new Vector2(cos, sin) * MathF.Sqrt(Random.Shared.NextSingle()) * SHAKE_RADIUS);
            yield return Wait.Frame;
        }
        Move(Vector2.Zero);
    }

    protected override void OnWake()
    {
        defPosition = Rect.Position;
        otherDefPositions = [.. otherShakeObjects.Select(static other => other?.Rect.Position ?? Vector2.Zero)];
    }

    void Move(Vector2 offset)
    {
        Rect.Position = defPosition + offset;
        for (int i = 0; i < otherShakeObjects.Length; i++)
            if (otherShakeObjects[i] is { } other) other.Rect.Position = otherDefPositions[i] + offset;
    }
}

using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Glides to a point after a pause.</summary>
public sealed class MoveCamToPoint : Component
{
    public Vector2 startPoint = new(0, 5), endPoint = new(0, 0.22f);

    /// <summary>Seconds on the way; below 0 it still waits.</summary>
    public float moveTimer = -1;

    public float maxMoveTimer = 6;

    protected override void OnFrame()
    {
        Rect.Position = Vector2.Lerp(startPoint, endPoint, Math.Clamp(moveTimer / maxMoveTimer, 0, 1));
        moveTimer += Stage.Delta;
    }
}

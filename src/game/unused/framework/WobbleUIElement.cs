/*
 * Derives the angle from stage time alone; startZAng shifts the phase in degrees, and 120 degrees
 * a second makes a swing of 3 seconds.
 */
namespace Zuvanta.Framework;

/// <summary>Swings from side to side.</summary>
public sealed class WobbleUIElement : Component
{
    public float startZAng, maxRange = 20, rotSpeed = 120;

    protected override void OnFrame() => Rect.Rotation = maxRange * MathF.Cos((float)(startZAng + Stage.Time * rotSpeed) * MathF.PI / 180);
}

/*
 * Counts the share of one swing in timer, which reaches 1 after springRotationTimer seconds.
 */
namespace Zuvanta.Framework;

/// <summary>Turns with a springy swing, again and again.</summary>
public sealed class RotateUIElement : Component
{
    public float startAngles, springRotationAmount;
    public float springRotationTimer = 2;
    float timer;

    protected override void OnFrame()
    {
        // Resetting a frame late lets the clamped end of the swing be shown first.
        if (timer >= 1) timer = 0;
        timer += Stage.Delta / springRotationTimer;
        Rect.Rotation = startAngles + springRotationAmount * Ease.Spring(Math.Clamp(timer, 0, 1));
    }
}

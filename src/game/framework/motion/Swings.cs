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

/// <summary>Turns with a springy swing, again and again.</summary>
public sealed class RotateUIElement : Component
{
    public float startAngles, springRotationAmount;
    public float springRotationTimer = 2;
    float timer;

    protected override void OnFrame()
    {
        if (timer >= 1) timer = 0;
        timer += Stage.Delta / springRotationTimer;
        Rect.Rotation = startAngles + springRotationAmount * Ease.Spring(Math.Clamp(timer, 0, 1));
    }
}

/// <summary>Swings from side to side.</summary>
public sealed class WobbleUIElement : Component
{
    public float startZAng, maxRange = 20, rotSpeed = 120;

    protected override void OnFrame() => Rect.Rotation = maxRange * MathF.Cos((float)(startZAng + Stage.Time * rotSpeed) * MathF.PI / 180);
}

/// <summary>Comes in from the side with a turn and overshoots a little before it rests.</summary>
public sealed class SlideIntoScreen : Component
{
    const float TurnedBy = -20;
    static readonly Vector2 Away = new(500, 0);

    public float overpassFactor = 2.2f;
    public float moveIntoScreenTimer, maxMoveIntoScreenTimer = 4;

    /// <summary>Starts below 0: the turn begins later than the way.</summary>
    public float rotateIntoScreenTimer = -0.5f;

    public float maxRotateIntoScreenTimer = 1;

    protected override void OnStart()
    {
        var endPosition = Rect.LocalPosition;
        float endRotation = Rect.Rotation;
        Run(Glide(moveIntoScreenTimer, maxMoveIntoScreenTimer, part => Rect.LocalPosition = Vector2.Lerp(endPosition + Away, endPosition, part)));
        Run(Glide(rotateIntoScreenTimer, maxRotateIntoScreenTimer, part => Rect.Rotation = endRotation + TurnedBy * (1 - part)));
    }

    Steps Glide(float timer, float length, Action<float> show)
    {
        for (; timer < length; timer += Stage.Delta)
        {
            show(Spring(timer / length));
            yield return Wait.Frame;
        }
        show(1);
    }

    float Spring(float value)
    {
        float t = Math.Clamp(value, 0, 1), rest = 1 - t;
        return (overpassFactor * rest + 1) * (t + MathF.Pow(rest, 2.2f) * MathF.Sin(MathF.PI * t * (2.5f * t * t * t + 0.2f)));
    }
}

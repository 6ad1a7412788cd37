/*
 * Takes the pose found at start as the goal and runs two independent glides towards it, one for
 * the place and one for the turn. Spring turns elapsed time into the share covered.
 */
using System.Numerics;

namespace Zuvanta.Framework;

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
        // A negative timer is clamped to share 0 in Spring, so the turn holds its first angle for
        // half a second.
        for (; timer < length; timer += Stage.Delta)
        {
            show(Spring(timer / length));
            yield return Wait.Frame;
        }
        // The loop can end before the share reaches 1, so the exact goal is set here.
        show(1);
    }

    float Spring(float value)
    {
        float t = Math.Clamp(value, 0, 1), rest = 1 - t;
        // Gives 0 at 0 and 1 at 1; at 0.5 with factor 2.2 it is about 1.38, which is the
        // overshoot.
        return (overpassFactor * rest + 1) * (t + MathF.Pow(rest, 2.2f) * MathF.Sin(MathF.PI * t * (2.5f * t * t * t + 0.2f)));
    }
}

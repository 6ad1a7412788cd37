/*
 * Steps a panel through the stages held in movementStage. Each frame runs LerpTowardsSlide, which
 * gives every stage a fixed time; MoveTowardsSlide is a second driver that works by distance and
 * speed. Both share the stage and the panel's position, and ResetObject restores the state of
 * both.
 */
using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>A panel that slides in, rests for a moment and slides on, along four marks.</summary>
public sealed class SlideBanner : Component
{
    public required SceneObject startPoint, dramaticDeceleratePoint, reacceleratePoint, endPoint;
    public float speed, startSpeed = 500, decelerateSpeed = 10, reaccelerateSpeed = 400, accelerationRate = 3000;
    public float maxInitialTimer = 0.75f, maxHoldTimer = 1, maxEndTimer = 1.2f;

    float timer;

    /// <summary>0 on the way in, 1 resting, 2 on the way out, 3 gone.</summary>
    public int movementStage { get; private set; }

    /// <summary>Back to the start, to be shown again.</summary>
    public void ResetObject()
    {
        Rect.WorldPosition = startPoint.Rect.WorldPosition;
        movementStage = 0;
        timer = 0;
        speed = startSpeed;
    }

    public void LerpTowardsSlide()
    {
        // Stage 3 is final until ResetObject is called.
        if (movementStage > 2) return;
        float length = movementStage switch { 0 => maxInitialTimer, 1 => maxHoldTimer, _ => maxEndTimer };
        // The cap keeps the share passed to the curves at 1 or below, however long the frame was.
        timer = Math.Min(timer + Stage.Delta, length);
        if (movementStage == 0) Move(Tween.easeOutExpo, startPoint, dramaticDeceleratePoint, timer / length);
        else if (movementStage == 2) Move(Tween.easeInOutExpo, dramaticDeceleratePoint, endPoint, timer / length);
        if (timer < length) return;
        movementStage++;
        timer = 0;
    }

    /// <summary>The same slide driven by speeds instead of times.</summary>
    public void MoveTowardsSlide()
    {
        // Speed nears decelerateSpeed by at most accelerationRate per second: from 500 to 10 at
        // 3000 takes about 0.16 seconds.
        if (movementStage == 1)
            speed += Math.Clamp(decelerateSpeed - speed, -accelerationRate * Stage.Delta, accelerationRate * Stage.Delta);
        var goal = movementStage switch { 0 => dramaticDeceleratePoint, 1 => reacceleratePoint, _ => endPoint };
        float step = (movementStage >= 2 ? reaccelerateSpeed : speed) * Stage.Delta;
        var way = goal.Rect.WorldPosition - Rect.WorldPosition;
        // A way of length 0 goes to the other branch, so it is never normalised.
        if (way.Length() > step) Rect.WorldPosition += Vector2.Normalize(way) * step;
        else
        {
            Rect.WorldPosition = goal.Rect.WorldPosition;
            // This driver stays at stage 2 on arrival; only the timed one goes on to 3.
            if (movementStage < 2) movementStage++;
        }
    }

    protected override void OnStart() => ResetObject();

    protected override void OnFrame() => LerpTowardsSlide();

    void Move(TweenEx.PassedFunction curve, SceneObject from, SceneObject to, float part) =>
        Rect.WorldPosition = Tween.PassFunction(curve, from.Rect.WorldPosition, to.Rect.WorldPosition, part);
}

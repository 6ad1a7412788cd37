/*
 * Writes tweened values into the transform, group, picture or label of one object, and offers
 * routines that run such tweens over a time. Each routine ends at once on an inactive object;
 * otherwise it starts its tweens with one of the update methods as receiver, then waits out the
 * delay and the duration. The fade and the straight move stop a tween of the same name first and
 * may destroy or switch off the object at the end, while the arc does neither.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>Applies the values of running tweens to its own object, and moves and fades it over a time.</summary>
public sealed class TweenSceneObject : Component
{
    /// <summary>What happens to the object at the end of a timed operation.</summary>
    const int CompleteDestroy = 1, CompleteDeactivate = 2;

    public static TweenSceneObject? GetInstance(SceneObject obj) => obj.Get<TweenSceneObject>();

    public Group? GetCanvasGroup() => Get<Group>();

    public void OnAlphaUpdate(float alpha)
    {
        if (GetCanvasGroup() is { } group) group.Alpha = alpha;
    }

    public void OnPositionUpdate(Vector2 position) => Rect.WorldPosition = position;

    public void OnAnchoredPositionUpdate(Vector2 position) => Rect.Position = position;

    /// <summary>
    /// Keeps Y as it is, so that the arc can drive X and Y by separate tweens without one undoing
    /// the other.
    /// </summary>
    public void OnAnchoredPositionXUpdate(float x) => Rect.Position = Rect.Position with { X = x };

    public void OnAnchoredPositionYUpdate(float y) => Rect.Position = Rect.Position with { Y = y };

    public void OnScaleUpdate(float scale) => Rect.Scale = new(scale, scale);

    public void OnScaleUpdate2(Vector2 scale) => Rect.Scale = scale;

    public void OnSizeUpdate(Vector2 size) => Rect.Size = size;

    public void OnImageColorUpdate(SKColor color)
    {
        if (Get<Picture>() is { } picture) picture.Color = color;
    }

    public void OnImageColorAlphaUpdate(float alpha)
    {
        if (Get<Picture>() is { } picture) picture.Alpha = alpha;
    }

    public void OnTextColorUpdate(SKColor color)
    {
        if (Get<Label>() is { } label) label.Color = color;
    }

    public void OnTextColorAlphaUpdate(float alpha)
    {
        if (Get<Label>() is { } label) label.Alpha = alpha;
    }

    public void OnRotateZUpdate(float degrees) => Rect.Rotation = degrees;

    public void OnRotateUpdate(float degrees) => OnRotateZUpdate(degrees);

    public void OnCompleteDestroy() => Object.Destroy();

    public void OnCompleteActiveFalse() => Object.ActiveSelf = false;

    /// <summary>Fades the object's group. A name replaces the running tween of that name.</summary>
    public Steps ChangeAlphaCoroutine(string name, float alpha, float time, float delay, int completeType)
    {
        // Leaving here skips the completion too: an inactive object is neither faded nor
        // destroyed.
        if (!Object.IsActive) yield break;
        StopNamed(name);
        // Starts from the present opacity. Without a group it counts from 1 and the updates change
        // nothing, yet the wait and the completion still follow.
        Tween.Value(Object, name, GetCanvasGroup()?.Alpha ?? 1, alpha, time, OnAlphaUpdate, delay: delay);
        yield return Wait.Seconds(delay + time);
        Complete(completeType);
    }

    public Steps ChangeAnchoredPositionCoroutine(string name, Vector2 position, string easeType, float time, float delay, int completeType)
    {
        if (!Object.IsActive) yield break;
        StopNamed(name);
        Tween.Value(Object, name, Rect.Position, position, time, OnAnchoredPositionUpdate, Ease.Named(easeType), delay);
        yield return Wait.Seconds(delay + time);
        Complete(completeType);
    }

    /// <summary>
    /// The start point is read when this is called, not when the routine takes its first step.
    /// </summary>
    public Steps SetCurveAnimeCoroutine(Vector2 to, float vLen, float time, float delay) => SetCurveAnimeCoroutine(Rect.Position, to, vLen, time, delay);

    /// <summary>Moves in an arc that reaches <paramref name="vLen"/> beyond the higher end, or the lower one if it is negative.</summary>
    public Steps SetCurveAnimeCoroutine(Vector2 from, Vector2 to, float vLen, float time, float delay)
    {
        if (!Object.IsActive) yield break;
        // With Y going from 10 to 30, a vLen of 20 gives a peak of 50 and −20 gives −10. Zero
        // takes the lower end, here 10.
        float peak = (vLen > 0 ? Math.Max(from.Y, to.Y) : Math.Min(from.Y, to.Y)) + vLen;
        Tween.Value(Object, "", from.Y, peak, time / 2, OnAnchoredPositionYUpdate, Ease.OutQuad, delay);
        // Waits for the first half to end: with a delay of 0.5 and a time of 1, Y reaches the peak
        // at 1.0 and its end at 1.5, together with X.
        Tween.Value(Object, "", peak, to.Y, time / 2, OnAnchoredPositionYUpdate, Ease.InQuad, delay + time / 2);
        Tween.Value(Object, "", from.X, to.X, time, OnAnchoredPositionXUpdate, delay: delay);
        yield return Wait.Seconds(delay + time);
    }

    void StopNamed(string name)
    {
        if (name.Length > 0) Tween.Stop(Object, name);
    }

    void Complete(int completeType)
    {
        // Any other value, such as 0, leaves the object as it is.
        if (completeType == CompleteDestroy) OnCompleteDestroy();
        else if (completeType == CompleteDeactivate) OnCompleteActiveFalse();
    }
}

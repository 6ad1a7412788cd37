/*
 * Moves and fades a hand through two separately named tweens, so stopping the movement leaves a
 * fade running. Pointing at an object works out a world point, brings it into the parent's space
 * and hands it to the position overload. OnWake must have fetched the group before the hand is
 * shown, hidden or asked for IsShow.
 */
using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>A hand that points at an item from below.</summary>
public sealed class HandCursor : Component
{
    public const float FADE_DURATION = 0.2f;
    public const float CUSROR_MOVE_DURATION = 0.15f;
    public const string BLINK_STATE = "Blink";

    /// <summary>How far below the item's lower edge the hand points.</summary>
    const float Gap = 10;

    const string Move = "cursorMove", Fade = "ShowHideAlpha";

    Group group = null!;

    public bool IsShow => group.Alpha > 0;

    public void MoveCursor(Vector2 position, bool isAnime, bool isLocal)
    {
        // A tween still under way would go on overwriting a position set directly.
        StopAnimation();
        if (isAnime) Tween.Value(Object, Move, Rect.Position, position, CUSROR_MOVE_DURATION, value => Rect.Position = value, Ease.OutCubic);
        else Rect.Position = position;
    }

    public void MoveCursor(SceneObject target, bool isAnime)
    {
        Vector2 min = target.Rect.Min, max = target.Rect.Max;
        // Min (100, 50) and Max (180, 90) give (140, 40).
        var world = target.Rect.PointToWorld(new((min.X + max.X) / 2, min.Y - Gap));
        MoveCursor(Object.Parent?.Rect.FromWorld(world) ?? world, isAnime, false);
    }

    public void StopAnimation() => Tween.Stop(Object, Move);

    /// <summary>
    /// Starts from 0 even if the hand is partly visible, whereas Hide starts from the current
    /// alpha.
    /// </summary>
    public void Show(bool isAnime) => group.FadeTo(Fade, 0, 1, isAnime ? FADE_DURATION : 0);

    public void Hide(bool isAnime) => group.FadeTo(Fade, group.Alpha, 0, isAnime ? FADE_DURATION : 0);

    public ClipPlayer? GetClipPlayer() => Get<ClipPlayer>();

    /// <summary>The hand has only one face.</summary>
    public void SetFaceBlink() { }

    /// <inheritdoc cref="SetFaceBlink"/>
    public void SetFaceDefault() { }

    protected override void OnWake() => group = Object.GetOrAdd<Group>();
}

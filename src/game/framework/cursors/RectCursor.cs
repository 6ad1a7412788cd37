/*
 * Keeps a frame round an item by giving it the item's anchors and then setting or tweening its
 * offsets. The public MoveCursor overloads settle parent and anchors first and end in the private
 * one, which widens the offsets and moves both corners through Glide; MoveCursorWorldPosition
 * works on size and world position instead. Fading is separate from moving and acts on the group
 * that OnWake fetches, so showing, hiding and IsShow need OnWake to have run.
 */
using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>A frame round the chosen item that glides to the next one.</summary>
public sealed class RectCursor : Component
{
    public const float FADE_DURATION = 0.2f;
    public static readonly float CUSROR_MOVE_DURATION = 0.15f;

    /// <summary>
    /// Each animated value has its own tween name, so two can run side by side and StopAnimation
    /// can end them by name. The fade is not among those it stops.
    /// </summary>
    const string MoveMax = "cursorMoveOffsetMax", MoveMin = "cursorMoveOffsetMin", MoveWorld = "cursorMove", MoveSize = "cursorSize", Fade = "ShowHideAlpha";

    /// <summary>How far the frame reaches beyond the item at its lower left and upper right corner.</summary>
    public Vector2 offsetMinShift, offsetMaxShift;

    Group group = null!;

    /// <summary>The item that the frame was last put round.</summary>
    public SceneObject? TargetObject { get; private set; }

    /// <summary>
    /// Stays true during a fade out until alpha reaches 0.
    /// </summary>
    public bool IsShow => group.Alpha > 0;

    public void MoveCursor(SceneObject target, bool isAnime) => MoveCursor(target, null, isAnime);

    public void MoveCursor(SceneObject target, SceneObject? parent, bool isAnime)
    {
        // Without a parent the frame stays where it hangs; the overloads that take offsets fall
        // back to the scene instead.
        if (parent != null) Object.SetParent(parent, keepWorld: true);
        Anchor(target.Rect.AnchorMin, target.Rect.AnchorMax);
        TargetObject = target;
        MoveCursor(target.Rect.OffsetMin, target.Rect.OffsetMax, isAnime);
    }

    public void MoveCursor(Vector2 offsetMin, Vector2 offsetMax, Vector2 anchorMin, Vector2 anchorMax, SceneObject? parent, bool isAnime)
    {
        Object.SetParent(parent ?? Stage.Scene, keepWorld: true);
        Anchor(anchorMin, anchorMax);
        MoveCursor(offsetMin, offsetMax, isAnime);
    }

    public void MoveCursor(Vector2 offsetMin, Vector2 offsetMax, SceneObject target, SceneObject? parent, bool isAnime) =>
        MoveCursor(offsetMin, offsetMax, target.Rect.AnchorMin, target.Rect.AnchorMax, parent, isAnime);

    public void MoveCursorWorldPosition(Vector2 position, Vector2 size, bool isAnime)
    {
        if (isAnime) StopAnimation();
        Glide(MoveSize, Rect.Size, size, value => Rect.Size = value, isAnime);
        Glide(MoveWorld, Rect.WorldPosition, position, value => Rect.WorldPosition = value, isAnime);
        ResetAnimation();
    }

    public void StopAnimation()
    {
        foreach (string name in new[] { MoveMax, MoveMin, MoveWorld, MoveSize }) Tween.Stop(Object, name);
    }

    public void Show(bool isAnime)
    {
        ResetAnimation();
        // Starts from 0 even if the frame is already visible, whereas Hide starts from the present
        // alpha, so hiding at 0.4 goes on from 0.4.
        group.FadeTo(Fade, 0, 1, isAnime ? FADE_DURATION : 0);
    }

    public void Hide(bool isAnime) => group.FadeTo(Fade, group.Alpha, 0, isAnime ? FADE_DURATION : 0);

    protected override void OnWake() => group = Object.GetOrAdd<Group>();

    void Anchor(Vector2 min, Vector2 max)
    {
        Rect.AnchorMin = min;
        Rect.AnchorMax = max;
    }

    void MoveCursor(Vector2 offsetMin, Vector2 offsetMax, bool isAnime)
    {
        // The shifts are added to both corners, so a negative minimum widens the frame: an item at
        // (10, 10) with a shift of (-4, -4) puts the corner at (6, 6).
        offsetMin += offsetMinShift;
        offsetMax += offsetMaxShift;
        if (isAnime) StopAnimation();
        Glide(MoveMax, Rect.OffsetMax, offsetMax, OnCursorMoveOffsetMaxUpdate, isAnime);
        Glide(MoveMin, Rect.OffsetMin, offsetMin, OnCursorMoveOffsetMinUpdate, isAnime);
        ResetAnimation();
    }

    void OnCursorMoveOffsetMaxUpdate(Vector2 offset) => Rect.OffsetMax = offset;

    void OnCursorMoveOffsetMinUpdate(Vector2 offset) => Rect.OffsetMin = offset;

    void Glide(string name, Vector2 from, Vector2 to, Action<Vector2> set, bool isAnime)
    {
        if (isAnime) Tween.Value(Object, name, from, to, CUSROR_MOVE_DURATION, set, Ease.OutCubic);
        else set(to);
    }

    void ResetAnimation()
    {
        // The trigger is set only on an active object, and a frame without an animator simply goes
        // without.
        if (Object.IsActive) Get<Animator>()?.SetTrigger("Reset");
    }
}

using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>
/// Lets the contents of a window be moved by dragging, flicking and the wheel. The object is the window (give it a
/// <see cref="Mask"/> and something that takes taps); the content is an object below it that keeps to its upper edge.
/// </summary>
public sealed class ScrollView : Component, IDraggable, IScrollable, IPreferredSize
{
    const float WheelStep = 120;

    /// <summary>Part of the speed that is left after a second of gliding.</summary>
    const float Glide = 0.06f;

    /// <summary>Part of the way beyond an edge that is left after a second.</summary>
    const float PullBack = 1e-5f;

    bool isHeld;
    Vector2 speed;

    /// <summary>What is moved.</summary>
    public required SceneObject Content { get; init; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Called whenever the position has changed.</summary>
    public event Action? Moved;

    /// <summary>How far the content has been scrolled: to the left, and upwards.</summary>
    public Vector2 Offset
    {
        get => new(-Content.Rect.Position.X, Content.Rect.Position.Y);
        set
        {
            var position = new Vector2(-value.X, value.Y);
            if (position == Content.Rect.Position) return;
            Content.Rect.Position = position;
            Moved?.Invoke();
        }
    }

    /// <summary>1 at the top, 0 at the bottom; 1 when everything fits.</summary>
    public float VerticalPosition
    {
        get => Room.Y > 0 ? 1 - Offset.Y / Room.Y : 1;
        set => Offset = Offset with { Y = (1 - value) * Room.Y };
    }

    /// <summary>How far the content reaches beyond the window.</summary>
    public Vector2 Room => Vector2.Max(Vector2.Zero, GetPreferredSize() - Rect.Size);

    /// <summary>The size at which nothing has to be scrolled.</summary>
    public Vector2 GetPreferredSize() => Content.Rect.Size * Content.Rect.Scale;

    public void OnDragBegin(PointerEvent pointer)
    {
        isHeld = true;
        speed = Vector2.Zero;
    }

    public void OnDrag(PointerEvent pointer)
    {
        var way = Allowed(pointer.Delta / Rect.WorldScale);
        // Beyond its edges the content follows more and more reluctantly.
        if (IsBeyond(Offset)) way *= 0.4f;
        Offset += way;
        if (Stage.Delta > 0) speed = Vector2.Lerp(speed, way / Stage.Delta, 0.5f);
    }

    public void OnDragEnd(PointerEvent pointer) => isHeld = false;

    public void OnScroll(PointerEvent pointer)
    {
        speed = Vector2.Zero;
        var wanted = Offset + Allowed(new(0, -pointer.Wheel * WheelStep));
        Offset = Vector2.Clamp(wanted, Vector2.Zero, Room);
    }

    protected override void OnFrame()
    {
        if (isHeld)
        {
            // Whoever holds still before letting go doesn't want to flick.
            speed *= MathF.Pow(Glide, Stage.Delta * 4);
            return;
        }
        if (speed.LengthSquared() > 25)
        {
            speed *= MathF.Pow(Glide, Stage.Delta);
            Offset += speed * Stage.Delta;
        }
        if (!IsBeyond(Offset)) return;
        speed = Vector2.Zero;
        var edge = Vector2.Clamp(Offset, Vector2.Zero, Room);
        var next = edge + (Offset - edge) * MathF.Pow(PullBack, Stage.Delta);
        Offset = Vector2.Distance(next, edge) < 0.5f ? edge : next;
    }

    protected override void OnDisable()
    {
        isHeld = false;
        speed = Vector2.Zero;
    }

    /// <summary>What fits stays where it is.</summary>
    Vector2 Allowed(Vector2 delta) => new(Horizontal && Room.X > 0 ? -delta.X : 0, Vertical && Room.Y > 0 ? delta.Y : 0);

    bool IsBeyond(Vector2 offset) => offset != Vector2.Clamp(offset, Vector2.Zero, Room);
}

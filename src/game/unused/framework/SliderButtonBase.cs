using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>The thumb of a slider on the table, moved by dragging it.</summary>
public abstract class SliderButtonBase : CustomButton
{
    /// <summary>The thumb's place for value 0.</summary>
    public Vector2 startPosition { get; private set; }

    /// <summary>Where in the thumb the finger took hold.</summary>
    protected Vector2 clickOffset { get; private set; }

    public override bool OnMousePush(Vector2 position)
    {
        if (!base.OnMousePush(position)) return false;
        clickOffset = ToParent(position) - Rect.Position;
        return true;
    }

    public override bool OnMouseMove(Vector2 position)
    {
        if (!Disabled) MovePosition(ToParent(position));
        return base.OnMouseMove(position);
    }

    public override bool OnMousePull(Vector2 position)
    {
        if (!Disabled) MovePosition(ToParent(position));
        return base.OnMousePull(position);
    }

    /// <summary>Follows the finger, given in the parent's space.</summary>
    protected abstract void MovePosition(Vector2 point);

    protected override void OnStart()
    {
        base.OnStart();
        startPosition = Rect.Position;
    }

    Vector2 ToParent(Vector2 screenPoint) => Object.Parent!.Rect.FromWorld(Tools.ScreenToWorld(screenPoint));
}

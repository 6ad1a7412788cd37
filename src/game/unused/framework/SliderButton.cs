using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>A thumb that can stand anywhere on its track; its value runs from 0 to 1.</summary>
public sealed class SliderButton : SliderButtonBase
{
    public float moveLength = 400;

    /// <summary>Step by key or pad.</summary>
    public float movePitch = 0.2f;

    /// <summary>Called with the thumb and its value whenever the player changes it.</summary>
    public Action<SceneObject, float>? OnValueChange;

    public float Value
    {
        get => Math.Clamp((Rect.Position.X - startPosition.X) / moveLength, 0, 1);
        set => Rect.Position = new(startPosition.X + Math.Clamp(value, 0, 1) * moveLength, startPosition.Y);
    }

    public void ValueDown() => Step(-movePitch);

    public void VelueUp() => Step(movePitch);

    protected override void MovePosition(Vector2 point)
    {
        float x = Math.Clamp(point.X - clickOffset.X, startPosition.X, startPosition.X + moveLength);
        Rect.Position = Rect.Position with { X = x };
        OnValueChange?.Invoke(Object, Value);
    }

    void Step(float by)
    {
        Value += by;
        OnValueChange?.Invoke(Object, Value);
    }
}

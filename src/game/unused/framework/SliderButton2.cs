using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>A thumb that snaps to notches.</summary>
public sealed class SliderButton2 : SliderButtonBase
{
    public float movePositionPitch = 100;

    /// <summary>Number of notches.</summary>
    public int valueLength = 6;

    /// <summary>Called with the thumb and its notch whenever the player changes it.</summary>
    public Action<SceneObject, int>? OnValueChange;

    int _value;

    public int Value
    {
        get => _value;
        set
        {
            _value = Math.Max(0, Math.Min(value, valueLength - 1));
            Rect.Position = new(startPosition.X + movePositionPitch * _value, startPosition.Y);
        }
    }

    /// <summary>The notch nearest to a point; half-way it is the higher one.</summary>
    public int GetValueWithPosition(Vector2 position) =>
        valueLength <= 1 ? 0 : Math.Clamp((int)MathF.Floor((position.X - startPosition.X) / movePositionPitch + 0.5f), 0, valueLength - 1);

    public bool ValueDown() => Step(-1);

    public bool VelueUp() => Step(1);

    protected override void MovePosition(Vector2 point)
    {
        Value = GetValueWithPosition(point);
        OnValueChange?.Invoke(Object, _value);
    }

    bool Step(int by)
    {
        if (!Tools.ContainsInt(_value + by, 0, valueLength)) return false;
        Value = _value + by;
        OnValueChange?.Invoke(Object, _value);
        return true;
    }
}

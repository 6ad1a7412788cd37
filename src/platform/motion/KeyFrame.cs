namespace Zuvanta.Platform;

/// <summary>A moment of a track: the value reached there and the curve that leads to it.</summary>
public readonly record struct KeyFrame(float Time, float Value, Func<float, float>? Ease = null);

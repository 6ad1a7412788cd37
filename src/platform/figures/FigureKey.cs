namespace Zuvanta.Platform;

/// <summary>A value that is reached at a time, and the way there from the key before.</summary>
public readonly record struct FigureKey(float Time, float Value, FigureEase Ease);

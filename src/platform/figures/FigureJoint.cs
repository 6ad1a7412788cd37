using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>How far a part is moved out of its place at rest.</summary>
/// <param name="Shift">Way to the right and down.</param>
/// <param name="Turn">Degrees clockwise about the pivot.</param>
/// <param name="Growth">Share by which the part is larger than at rest.</param>
/// <param name="Stretch">Share by which it is taller, and accordingly slimmer.</param>
public record struct FigureJoint(Vector2 Shift, float Turn, float Growth, float Stretch)
{
    public static FigureJoint operator +(FigureJoint a, FigureJoint b) =>
        new(a.Shift + b.Shift, a.Turn + b.Turn, a.Growth + b.Growth, a.Stretch + b.Stretch);

    public static FigureJoint Lerp(FigureJoint a, FigureJoint b, float t) => new(
        Vector2.Lerp(a.Shift, b.Shift, t),
        float.Lerp(a.Turn, b.Turn, t),
        float.Lerp(a.Growth, b.Growth, t),
        float.Lerp(a.Stretch, b.Stretch, t));

    /// <summary>The move as a matrix about a pivot.</summary>
    public readonly Matrix3x2 ToMatrix(Vector2 pivot) =>
        Matrix3x2.CreateTranslation(-pivot)
        * Matrix3x2.CreateScale((1 + Growth) * (1 - Stretch * 0.6f), (1 + Growth) * (1 + Stretch))
        * Matrix3x2.CreateRotation(Turn * (MathF.PI / 180))
        * Matrix3x2.CreateTranslation(pivot + Shift);
}

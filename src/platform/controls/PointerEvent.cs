using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>What a pointer does, told to the components it concerns. Points are in the world.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Delta, Vector2 PressPosition, float Wheel = 0);

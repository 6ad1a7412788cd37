using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>How a loose part (ear, sleeve, tail) swings after what carries it.</summary>
/// <param name="Tip">The heavy end, in the figure at rest.</param>
/// <param name="Beat">Swings in a second.</param>
/// <param name="Damping">0 swings forever, 1 comes to rest without swinging over.</param>
/// <param name="Limit">Greatest turn in degrees.</param>
public sealed record FigureSway(Vector2 Tip, float Beat, float Damping, float Limit);

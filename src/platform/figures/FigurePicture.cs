using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A picture of one part and where it lies in the figure at rest.</summary>
public readonly record struct FigurePicture(Sprite Sprite, SKRect Area);

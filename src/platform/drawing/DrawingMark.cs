using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>What one step leaves on the picture: equal looks in equal places are the same.</summary>
record struct DrawingMark(ulong Look, SKRectI Bounds);

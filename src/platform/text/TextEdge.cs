using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A band of colour round the letters; the width is what can be seen of it, in layout units.</summary>
public readonly record struct TextEdge(SKColor Color, float Width)
{
    public bool IsVisible => Width > 0 && Color.Alpha > 0;
}

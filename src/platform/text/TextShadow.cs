using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A copy of the letters that lies below them, moved by an offset (y down) and softened.</summary>
public readonly record struct TextShadow(SKColor Color, Vector2 Offset, float Blur = 0)
{
    public bool IsVisible => Color.Alpha > 0;
}

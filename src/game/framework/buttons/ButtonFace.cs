using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>A colour and, if it differs, a picture for one state of a button.</summary>
public readonly record struct ButtonFace(SKColor Color, Sprite? Image = null);

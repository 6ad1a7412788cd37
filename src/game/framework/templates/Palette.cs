using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>The colours that have a task on the screens.</summary>
public static class Palette
{
    /// <summary>Text on paper, and the quieter one.</summary>
    public static readonly SKColor Ink = new(0x23, 0x1A, 0x1F), SoftInk = new(0x5A, 0x46, 0x38);

    /// <summary>Paper, and text on lacquer.</summary>
    public static readonly SKColor Washi = new(0xF6, 0xEF, 0xDF);

    /// <summary>Text on a vermilion or indigo button.</summary>
    public static readonly SKColor White = new(0xFF, 0xFD, 0xF6);

    /// <summary>Chosen and complete things, and numbers on lacquer.</summary>
    public static readonly SKColor Gold = new(0xE0, 0xA5, 0x2C), PaleGold = new(0xF3, 0xD5, 0x8A);

    /// <summary>What wants to be pressed, seals and badges.</summary>
    public static readonly SKColor Vermilion = new(0xC8, 0x40, 0x2B);

    /// <summary>Titles, headers and the other side of the table.</summary>
    public static readonly SKColor Indigo = new(0x22, 0x39, 0x5B);

    /// <summary>Sums on paper.</summary>
    public static readonly SKColor Crimson = new(0x9E, 0x2B, 0x34);

    /// <summary>Round white letters on wood.</summary>
    public static readonly SKColor DarkWood = new(0x3B, 0x22, 0x16);

    public static readonly SKColor Night = new(0x0E, 0x0B, 0x18);

    /// <summary>The night over a screen on which a window is up.</summary>
    public static readonly SKColor Cover = Night.WithAlpha(168);
}

using SkiaSharp;

namespace Zuvanta.Characters;

/// <summary>One of the girls.</summary>
/// <param name="Id">Three digits, "001" to "012" for the zodiac.</param>
/// <param name="Sign">Her sign of the zodiac; empty for guests.</param>
/// <param name="Colour">The colour that stands for her on plates and panels.</param>
public sealed record Character(string Id, string Name, string Sign, SKColor Colour);

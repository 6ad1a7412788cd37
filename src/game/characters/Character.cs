using SkiaSharp;

namespace Zuvanta.Characters;

/// <summary>One of the girls.</summary>
/// <param name="Id">Three digits, "001" to "012" for the zodiac.</param>
/// <param name="Sign">Her sign of the zodiac; empty for guests.</param>
/// <param name="Colour">The colour that stands for her on plates and panels.</param>
public sealed record Character(string Id, string Name, string Sign, SKColor Colour)
{
    /// <summary>The address of the sign that players wear who support a girl.</summary>
    /// <param name="grade">How much they do, from 1.</param>
    public static string BadgeOf(string girl, int grade) => $"Chara_{girl}/Chara_{girl}_icon_subscription[Chara_{girl}_icon_subscription_{Math.Max(grade, 1) - 1}]";
}

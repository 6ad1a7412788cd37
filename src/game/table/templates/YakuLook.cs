using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>How one yaku is announced: its ground, how its name comes on, and what floats and bursts around it.</summary>
sealed record YakuLook(string Name, string Ground, AnimationStates Entry, Func<SceneObject> Flakes, string Sparks)
{
    /// <summary>Tint of the ground.</summary>
    public SKColor Tint { get; init; } = SKColors.White;

    /// <summary>Colour of the wheel of light round the sun or moon.</summary>
    public SKColor Light { get; init; } = new(0xFF, 0xE9, 0xB4);

    /// <summary>Short names are written larger.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Lands with more than twice the light and sparks of others.</summary>
    public bool IsGreat { get; init; }

    /// <summary>Whether the name tells how many cards count.</summary>
    public bool HasCount { get; init; }
}

namespace Zuvanta.Characters;

/// <summary>Where a girl stands on a screen.</summary>
public static class GirlPlace
{
    static readonly System.Numerics.Vector2 Size = new(1000, 1600), Feet = new(0.5f, 1 - 1560 / 1600f);

    /// <summary>The place of a whole figure by the ground between her feet, counted from the upper left corner of the parent.</summary>
    public static Place At(float scale, float x, float feet) => new()
    {
        AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = Feet, Position = new(x, -feet), Size = Size, Scale = new(scale),
    };
}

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

    /// <summary>Her shadow, for screens on which her feet are seen; it stays on the ground when she jumps.</summary>
    /// <param name="middle">A place of 100 × 100 a little to the right of the ground between her feet.</param>
    /// <param name="scale">That of the girl.</param>
    public static SceneObject Shadow(Place middle, float scale = 1) => new("shadow")
    {
        Place = middle with { Scale = new(5.4f * scale, 0.46f * scale) },
        Components = { new Fill(Palette.Ink.WithAlpha(70)) { Radius = 50, TakesTaps = false } },
    };
}

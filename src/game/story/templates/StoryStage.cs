using SkiaSharp;

namespace Zuvanta.Story;

/// <summary>What shakes and is darkened in a story: the place, the girls, and a plane of colour over each.</summary>
sealed class StoryStage
{
    /// <summary>How much larger than the screen the place is, so that no edge is seen when it shakes.</summary>
    const float Margin = 1.04f;

    public SceneObject Ground { get; } = new("ground") { Place = Place.Fill() with { Scale = new(Margin) } };

    public SceneObject Figures { get; } = new("figures") { Place = Place.Fill() };

    public Fill BackPlane { get; } = new(SKColors.Transparent) { TakesTaps = false };

    public Fill FrontPlane { get; } = new(SKColors.Transparent) { TakesTaps = false };

    public SceneObject Object { get; }

    public StoryStage() => Object = new("stage")
    {
        Place = Place.Fill(),
        Components = { new ShakeObj() },
        Children = { Ground, Plane("back", BackPlane), Figures, Plane("front", FrontPlane) },
    };

    static SceneObject Plane(string name, Fill plane) => new(name) { Place = Place.Fill(-40, -40, -40, -40), Components = { plane } };
}

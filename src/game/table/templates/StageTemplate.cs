namespace Zuvanta.Table;

/// <summary>A stage: the sharp picture, its soft copy and the shade over it, which <see cref="ScreenBG"/> fades.</summary>
static class StageTemplate
{
    /// <summary>How dark the stage is behind the table.</summary>
    const byte Shade = 77;

    public static SceneObject Build(string stage) => new("stage")
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("setAnimationHere")
            {
                Place = Place.Fill(),
                Components = { new Picture($"Game/Stage{stage}/stage") },
                Children = { new SceneObject("bluredImage") { Place = Place.Fill(), Components = { new Group(), new Picture($"Game/Stage{stage}/blurred") } } },
            },
            new SceneObject("coverBlack") { Place = Place.Fill(), Components = { new Group(), new Fill(Palette.Night.WithAlpha(Shade)) } },
        },
    };
}

/*
 * Lays out the house in six seasons side by side, without a server or sign-in. Each cell stacks
 * the ground, the effect behind the girl, the girl and the effect before her, in that order.
 */
namespace Zuvanta.Scenes.ShellScenes;

public static class SeasonScenes
{
    /// <summary>
    /// Back and Front become part of template names, so their uneven capitals matter. An empty one
    /// means no effect.
    /// </summary>
    static readonly (string Ground, string Back, string Front)[] seasons =
    [
        ("60010004", "Spring", "Spring"), ("60010003", "rain", "rain"), ("60010001", "Summer", ""), ("60010006", "Night", "Night"), ("60010002", "Autumn", "Autumn"), ("60010005", "winter", "winter"),
    ];

    [TestScene("seasons", "the house in each season, with what moves behind and before the girl")]
    public static SceneObject Seasons()
    {
        var all = new SceneObject("seasons") { Place = Place.Fill() };
        foreach (var (i, (ground, back, front)) in seasons.Index())
        {
            // Three cells to a row: index 4 lies at x = 4 % 3 * 360 = 360 and y = 4 / 3 * 640 =
            // 640.
            all.Children.Add(new SceneObject(back)
            {
                Place = Place.Box(i % 3 * 360, i / 3 * 640, 360, 640),
                Components = { new Mask() },
                Children =
                {
                    new SceneObject("house")
                    {
                        // A third of 1080 by 1920 is 360 by 640, just the size of the cell; the
                        // mask cuts off what moves beyond it.
                        Place = Place.Centre(1080, 1920) with { Scale = new(1 / 3f) },
                        Components = { new Picture($"Home/homeBG/ground_{ground}") },
                        Children = { Effect("back", back), Build("Chara_10110011/Character_view_10110011"), Effect("front", front) },
                    },
                },
            });
        }
        return all;
    }

    static SceneObject Effect(string layer, string season) => season.Length > 0 ? Build($"Home_efe/Home_efe_{layer}/Home_{season}_efe_{layer}") : new(layer);

    static SceneObject Build(string template) => Catalogue.LoadNow<Template>(template).Result!.Build();
}

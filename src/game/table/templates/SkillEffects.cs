using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>
/// The effects that a player can choose for a yaku, by number: light and flakes behind the girl, and a few larger flakes that pass before her.
/// </summary>
static class SkillEffects
{
    /// <summary>The one that everybody has.</summary>
    const int Usual = 1464;

    /// <summary>The one that is left when the player has taken all others out of the random choice.</summary>
    const int AlwaysRandom = 1001;

    static readonly int[] numbers = [Usual, AlwaysRandom, .. Enumerable.Range(1025, 16), .. Enumerable.Range(1074, 16)];

    static readonly (string Picture, float Rate, float Size)[] flakes =
        [("fx/gold-leaf", 20, 1.2f), ("fx/petal", 16, 1), ("fx/leaf", 10, 0.9f), ("fx/snow", 16, 0.8f), ("fx/spark", 14, 0.6f), ("fx/glow", 8, 0.25f)];

    static readonly SKColor[] lights =
        [new(0xFF, 0xE0, 0x90), new(0xFF, 0xB4, 0xC8), new(0xA8, 0xD0, 0xFF), new(0xB8, 0xFF, 0xC8), new(0xFF, 0xA8, 0x70), new(0xE0, 0xB8, 0xFF), SKColors.White];

    public static void Register()
    {
        foreach (var (place, id) in numbers.Index())
            Template.Register($"SkillEffect/Skill_eff_{id}", () => Build(place));
    }

    /// <summary>Flakes and light come from the effect's place among all; as they count 6 and 7, no two effects are alike.</summary>
    static SceneObject Build(int place)
    {
        var (picture, rate, size) = flakes[place % flakes.Length];
        var light = lights[place % lights.Length];
        return new("Skill_eff")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("Main Camera")
                {
                    Place = Place.Fill(),
                    Components = { new EffectCamera() },
                    Children =
                    {
                        Flakes.Beams(Place.Anchored(0.5f, 1, 2300, 2300, 0, -700), light.WithAlpha(80)),
                        Flakes.Falling(picture, rate, size),
                    },
                },
                new SceneObject(EffectCamera.FrontName)
                {
                    Place = Place.Fill(),
                    Components = { new EffectCamera() },
                    Children = { Near(Place.Fill(-80, -100, 900, 300)), Near(Place.Fill(900, -100, -80, 300)) },
                },
            },
        };

        // Large flakes keep to the sides, where they don't hide her face.
        SceneObject Near(Place side)
        {
            var falling = Flakes.Falling(picture, rate / 8, size * 2.2f);
            falling.Place = side;
            return falling;
        }
    }
}

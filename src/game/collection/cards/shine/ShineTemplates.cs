/*
 * Builds the light that lies over a card's art: a band, a rim for cards in an album, and sparks
 * for the highest grade, all timed or emitted by components put together here.
 */
using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>How art shines from level 25, 50, 75 and 100 on.</summary>
static class ShineTemplates
{
    const int Sparkling = 4;

    /// <summary>
    /// The names must match the address that Shine puts together: grade 3 in an album asks for
    /// "custom_fuda/Rarity3CardScale", and on a table for "custom_fuda/Rarity3Card", which gets no
    /// rim.
    /// </summary>
    public static void Register()
    {
        Template.Register("custom_fuda/Rarity{grade}CardScale", static values => Build(values["grade"], new Picture($"ui/shine-{values["grade"]}") { TakesTaps = false }));
        Template.Register("custom_fuda/Rarity{grade}Card", static values => Build(values["grade"], null));
    }

    static SceneObject Build(string grade, Picture? frame)
    {
        // One object serves twice: RareCard moves its Progress, and the child "gleam" draws it.
        var gleam = new Gleam { Color = SKColors.White.WithAlpha(190), TakesTaps = false };
        return new("shine")
        {
            Place = Place.Fill(),
            Components = { new RareCard { cardBG = gleam, cardFrame = frame } },
            Children =
            {
                frame == null ? [] : [new SceneObject("frame") { Place = Place.Fill(), Components = { frame } }],
                new SceneObject("gleam") { Place = Place.Fill(), Components = { gleam } },
                grade == $"{Sparkling}" ? [Sparks()] : [],
            },
        };
    }

    static SceneObject Sparks() => new("sparks")
    {
        Place = Place.Fill(),
        Components = { new Particles("fx/spark") { Rate = 3, Life = (0.5f, 0.9f), Speed = (0, 12), Size = (0.12f, 0.34f), Turn = (0, 45), Spin = (0, 0) } },
    };
}

using System.Numerics;

namespace Zuvanta.Shop;

/// <summary>
/// The stage on which a draw begins, seen from below the great bell: the months circle faster and faster round it, it rings,
/// and as many small bells fall as there are prizes. Its states are named by their number.
/// </summary>
static class GreatBell
{
    const float Length = 2.5f;

    /// <summary>The third beat of the music.</summary>
    const float Ring = 1.59f;

    const float MonthsRadius = 486, FirstMonth = -99;

    /// <summary>Where each of ten small bells leaves the screen, in units from its middle, and how large it is then.</summary>
    static readonly (float X, float Size)[] falls =
    [
        (-60, 1.45f), (-420, 1.1f), (430, 1.2f), (210, 0.9f), (-250, 1.3f), (520, 0.8f), (-540, 0.85f), (300, 1.35f), (-150, 0.8f), (90, 1.05f),
    ];

    static readonly AnimationStates moves = new() { ["Gatya"] = Play(1), ["Gatya_3"] = Play(3), ["Gatya 10"] = Play(10) };

    /// <param name="ceiling">N, R or SR.</param>
    /// <param name="hasEars">The great bell tells that a girl is among the prizes.</param>
    public static SceneObject Build(string ceiling, bool hasEars) => new("Gatya_zin_" + ceiling)
    {
        Place = Place.Fill(),
        Components = { new Animator(moves) },
        Children =
        {
            Kit.Piece("ceiling", "Shrine/ceiling_" + ceiling, Place.Fill()),
            new SceneObject("months") { Place = Spot.At(540, 690), Children = { Enumerable.Range(1, 12).Select(Month) } },
            Kit.Piece("rope", "Shrine/rope", Place.Box(390, 860, 560, 1060)),
            new SceneObject("ring") { Place = Spot.At(540, 690, 320, 320), ActiveSelf = false, Components = { new Picture("fx/ring") { TakesTaps = false } } },
            new SceneObject("great")
            {
                Place = Spot.At(540, 392, 620, 700, 0.5f, 92 / 700f),
                Children =
                {
                    new SceneObject("ears") { Place = Spot.At(310, 390, 700, 880, 0.5f, 540 / 880f) with { Scale = new(0.92f) }, ActiveSelf = false, Components = { new Picture(hasEars ? "ui/bell-near-ears" : "ui/bell-great") { TakesTaps = false } } },
                    Kit.Piece("ball", "ui/bell-great", Place.Fill()),
                },
            },
            new SceneObject("bells") { Place = Place.Fill(), Children = { Enumerable.Range(1, falls.Length).Select(static number => Falling(number)) } },
            Kit.Piece("word", "ui/word-ring", Place.Box(60, 1340, 960, 416)),
        },
    };

    static SceneObject Month(int month)
    {
        float angle = (FirstMonth + 30 * (month - 1)) * MathF.PI / 180;
        return Kit.Piece("month", "ui/month-rim", Place.Centre(162, 162, MonthsRadius * MathF.Cos(angle), -MonthsRadius * MathF.Sin(angle)),
            Kit.Piece("plant", $"ui/month-{month:00}", Place.Centre(148, 148)));
    }

    static SceneObject Falling(int number) => new($"{number}")
    {
        Place = SmallBells.At(540, 860),
        ActiveSelf = false,
        Children =
        {
            new SceneObject("mimi") { Place = Place.Fill(), ActiveSelf = false, Components = { new Picture("ui/bell-ears") { TakesTaps = false } } },
            Kit.Piece("ball", "ui/bell-1", Place.Fill()),
        },
    };

    static Clip Play(int count)
    {
        var clip = new Clip(Length)
        {
            Track.Rotation("months", new(0, 0), new(0.25f, 5, Ease.OutSine), new(Ring - 0.04f, -366, Ease.InQuad), new(Ring + 0.1f, -356, Ease.OutSine), new(Ring + 0.25f, -360, Ease.InOutSine)),
            Track.Y("rope", new(0, 0), new(0.2f, 0), new(0.3f, -40, Ease.OutQuad), new(0.62f, 6, Ease.InOutSine), new(0.8f, 0), new(Ring - 0.16f, 0), new(Ring, -40, Ease.InQuad), new(Ring + 0.4f, 0, Ease.OutElastic)),
            Track.Rotation("great", new(0.25f, 0), new(0.46f, 4, Ease.OutSine), new(0.76f, -7, Ease.InOutSine), new(1.06f, 9, Ease.InOutSine), new(1.34f, -11, Ease.InOutSine), new(Ring, 13, Ease.InQuad),
                new(Ring + 0.26f, -9, Ease.InOutSine), new(Ring + 0.52f, 5, Ease.InOutSine), new(Ring + 0.74f, -2, Ease.InOutSine), new(Length, 0, Ease.InOutSine)),
            Track.Scale("great", new(Ring - 0.1f, 1), new(Ring, 1.07f, Ease.InQuad), new(Ring + 0.3f, 1, Ease.OutQuad)),
            Track.Active("ring", new(0, 0), new(Ring, 1), new(Ring + 0.42f, 0)),
            Track.Scale("ring", new(Ring, 1.9f), new(Ring + 0.42f, 6, Ease.OutQuad)),
            Track.Alpha("ring", new(Ring, 0.9f), new(Ring + 0.42f, 0)),
            Track.Active("word", new(0, 0), new(Ring, 1), new(Length - 0.02f, 0)),
            Track.Scale("word", new(Ring, 1.5f), new(Ring + 0.09f, 0.94f, Ease.InQuad), new(Ring + 0.2f, 1, Ease.OutSine), new(Length - 0.14f, 1), new(Length - 0.02f, 1.2f, Ease.InQuad)),
            Track.Rotation("word", new(Ring, -5), new(Ring + 0.09f, 2), new(Ring + 0.2f, 0)),
            Track.Alpha("word", new(Ring, 0.3f), new(Ring + 0.06f, 1), new(Length - 0.14f, 1), new(Length - 0.02f, 0)),
        };
        for (int i = 0; i < count; i++) AddFall(clip, $"bells/{i + 1}", Ring + 0.02f + 0.03f * i, falls[i]);
        return clip;
    }

    static void AddFall(Clip clip, string bell, float start, (float X, float Size) fall)
    {
        float end = Math.Min(start + 0.8f, Length - 0.02f), spin = fall.X < 0 ? 200 : -200;
        clip.Add(Track.Active(bell, new(0, 0), new(start, 1), new(end, 0)));
        clip.Add(Track.X(bell, new(start, 0), new(end, fall.X, Ease.OutSine)));
        clip.Add(Track.Y(bell, new(start, 0), new(start + 0.16f, 40, Ease.OutSine), new(end, -1300, Ease.InQuad)));
        clip.Add(Track.Scale(bell, new(start, 0.4f), new(end, fall.Size, Ease.InQuad)));
        clip.Add(Track.Rotation(bell, new(start, spin), new(end, 0)));
    }
}

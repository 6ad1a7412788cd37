/*
 * Builds the scene of the ringing bell: light, leaves, bell and word under one root with an
 * Animator. The single clip moves the parts by name, so a track and its child must be called the
 * same; the leaves have no track and are left to their particles. Build's flag changes only the
 * word.
 */
using SkiaSharp;

namespace Zuvanta.Shop;

/// <summary>What is seen when the bell of a full rope rings: it swings in a wheel of light, and leaves of gold fly.</summary>
static class ShrineBell
{
    /// <summary>
    /// Length of the clip and the last key of the light. The bell's swing has its own fixed keys up
    /// to 2, so a shorter clip would cut it off.
    /// </summary>
    const float Seconds = 2.2f;

    /// <summary>
    /// The swing dies down through 14, -13, 10, -7, 3 and 0 degrees, a key each 0.3 seconds from
    /// 0.5 on.
    /// </summary>
    static readonly AnimationStates ringing = new()
    {
        ["ringing"] = new Clip(Seconds)
        {
            Track.Alpha("light", new(0, 0), new(0.25f, 1), new(Seconds, 1)),
            Track.Rotation("light", new(0, 0), new(Seconds, 40)),
            Track.Scale("bell", new(0, 0.3f), new(0.35f, 1, Ease.OutBack), new(Seconds, 1)),
            Track.Rotation("bell", new(0.3f, 0), new(0.5f, 14, Ease.InOutSine), new(0.8f, -13, Ease.InOutSine), new(1.1f, 10, Ease.InOutSine),
                new(1.4f, -7, Ease.InOutSine), new(1.7f, 3, Ease.InOutSine), new(2, 0, Ease.InOutSine)),
            Track.Alpha("word", new(0.5f, 0), new(0.65f, 1)),
            Track.Scale("word", new(0.5f, 1.6f), new(0.75f, 1, Ease.OutCubic)),
        },
    };

    /// <param name="hasOnlyFine">Only outfits of three stars are left.</param>
    public static SceneObject Build(bool hasOnlyFine) => new("gacha_gauge_animation")
    {
        Place = Place.Fill(),
        Components = { new Animator(ringing) },
        Children =
        {
            new SceneObject("light") { Place = Place.Centre(1500, 1500, 0, 160), Components = { Lights.Rays(SKColors.White) } },
            new SceneObject("leaves")
            {
                Place = Place.Centre(200, 200, 0, 160),
                Components =
                {
                    new Particles("fx/gold-leaf", "fx/petal")
                    {
                        Burst = 60, Rate = 30, Speed = (300, 900), Size = (0.6f, 1.6f), Life = (1, 2), Pull = new(0, -500),
                    },
                },
            },
            Kit.Icon("bell", "ui/bell-4", Place.Centre(505, 610, 0, 160).WithPivot(0.5f, 0.9f)),
            Kit.Text("word", hasOnlyFine ? "★★★の願いが\n叶います" : "願いが\n叶います",
                Lettering.Title with { Size = 120, LineStep = 1.25f, Edge = new(Palette.Crimson, 14) }, Place.Centre(1040, 330, 0, -420)),
        },
    };
}

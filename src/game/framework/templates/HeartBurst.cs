/*
 * Builds an effect of two independent parts: a picture whose looping clip scales and fades it, and
 * a particle source in front of no shared state but that clip. Each call of Build makes new
 * objects, while the clip is made once and used by all of them.
 */
namespace Zuvanta.Framework;

/// <summary>A ring of hearts and squares that widens again and again, and hearts that fly off it.</summary>
static class HeartBurst
{
    const float Seconds = 0.6f;

    static readonly Clip Widening = Widen();

    public static SceneObject Build() => new("Present_Effect_heart&square")
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("ring")
            {
                // PlaysAtStart has to name a key under which a clip is entered, here "widen".
                Place = Place.Centre(360, 360),
                Components = { new Picture("Present/burst") { TakesTaps = false }, new ClipPlayer { ["widen"] = Widening, PlaysAtStart = "widen" } },
            },
            new SceneObject("hearts")
            {
                Place = Place.Centre(120, 80),
                Components =
                {
                    new Particles("fx/heart")
                    {
                        Burst = 5, Rate = 9, Life = (0.5f, 0.9f), Speed = (180, 420), Direction = (40, 140), Size = (0.35f, 0.7f), Turn = (-25, 25),
                        Spin = (-40, 40), Pull = new(0, -200),
                    },
                },
            },
        },
    };

    /// <summary>
    /// In each round of 0.6 seconds the scale grows from 0.55 to 1.15, fast at first. The ring
    /// stays opaque until 0.3 and is gone at 0.6, so its jump back to the small size is not seen.
    /// </summary>
    static Clip Widen()
    {
        var clip = new Clip(Seconds) { Loops = true };
        clip.Add(Track.Scale("", new(0, 0.55f), new(Seconds, 1.15f, Ease.OutCubic)));
        clip.Add(Track.Alpha("", new(0, 1), new(Seconds / 2, 1), new(Seconds, 0, Ease.InQuad)));
        return clip;
    }
}

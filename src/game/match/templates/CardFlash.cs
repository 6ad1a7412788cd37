/*
 * Builds the scene objects for two effects on the table: the flash of a slammed card and the dust
 * of an ordinary one. Each consists of pictures that start invisible and particles in an inactive
 * child, together with a clip that brings them to life. Tracks find the children by name, so a
 * name must be changed in the clip and in the child alike. Light and Burst make the parts that are
 * needed more than once.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Match;

/// <summary>What bursts out from under a card that is slammed onto the table: light, a ring, sparks and gold leaf. Other cards raise only dust.</summary>
static class CardFlash
{
    /// <summary>
    /// Seconds each clip lasts. They also bound the particles, because the last key of a clip
    /// switches off the object that holds them.
    /// </summary>
    const float Length = 0.9f, DustLength = 0.28f;

    /// <summary>
    /// The lights have faded after 0.45 seconds at the latest; the rest of the clip leaves the
    /// sparks and gold leaf time to finish. Both bursts sit in one child, so a single track
    /// releases all 30 particles.
    /// </summary>
    public static SceneObject Build() => new("flash")
    {
        Place = Place.Centre(123, 201),
        Components =
        {
            new CardEffect(),
            new ClipPlayer
            {
                ["Disp"] = new Clip(Length)
                {
                    Track.Alpha("rays", new(0, 0.9f), new(0.4f, 0, Ease.OutQuad)),
                    Track.Scale("rays", new(0, 0.3f), new(0.4f, 1, Ease.OutCubic)),
                    Track.Rotation("rays", new(0, 0), new(0.4f, 14)),
                    Track.Alpha("glow", new(0, 1), new(0.3f, 0, Ease.InQuad)),
                    Track.Scale("glow", new(0, 0.6f), new(0.3f, 1.15f, Ease.OutCubic)),
                    Track.Alpha("ring", new(0, 1), new(0.15f, 1), new(0.45f, 0)),
                    Track.Scale("ring", new(0, 0.35f), new(0.45f, 1.5f, Ease.OutCubic)),
                    Track.Active("sparks", new(0, 1), new(Length, 0)),
                },
            },
        },
        Children =
        {
            Light("rays", "fx/rays", 760),
            Light("ring", "fx/ring", 420),
            Light("glow", "fx/glow", 560),
            new SceneObject("sparks")
            {
                Place = Place.Fill(),
                ActiveSelf = false,
                Components =
                {
                    Burst(16, "fx/spark", (380, 760), (0.3f, 0.8f)),
                    Burst(14, "fx/gold-leaf", (260, 620), (0.5f, 0.9f)),
                },
            },
        },
    };

    /// <summary>As large as a card at scale 1; it lies below all cards of the table.</summary>
    public static SceneObject BuildDust() => new("dust")
    {
        Place = Place.Centre(CardObj.CARD_SIZE_BASE_W, CardObj.CARD_SIZE_BASE_H),
        Components =
        {
            new CardDust(),
            new ClipPlayer
            {
                [CardDust.Clip] = new Clip(DustLength)
                {
                    Track.Active("specks", new(0, 1), new(DustLength, 0)),
                    Track.Alpha(CardDust.Light, new(0, 1), new(DustLength, 0, Ease.InQuad)),
                    Track.Scale(CardDust.Light, new(0, 0.7f), new(DustLength, 1, Ease.OutCubic)),
                },
            },
        },
        Children =
        {
            Light(CardDust.Light, "fx/glow", 1150, Palette.PaleGold),
            new SceneObject("specks")
            {
                Place = Place.Fill(),
                ActiveSelf = false,
                Components =
                {
                    new Particles("fx/flake")
                    {
                        // The longest life equals the length of the clip, so no flake is cut off
                        // when its parent becomes inactive. A longer life needs a longer clip.
                        IsEmitting = false, Burst = 40, Life = (0.12f, DustLength), Speed = (300, 800), Size = (0.8f, 2),
                        Growth = 1.6f, Color = Palette.Washi.WithAlpha(70),
                    },
                },
            },
        },
    };

    /// <summary>
    /// The group starts at alpha 0, which keeps the picture hidden until an alpha track raises it.
    /// The tint belongs to the picture and is white unless given, so fading and colour do not
    /// disturb each other.
    /// </summary>
    static SceneObject Light(string name, string picture, float size, SKColor? color = null) => new(name)
    {
        Place = Place.Centre(size, size),
        Components = { new Group { Alpha = 0 }, new Picture(picture) { Color = color ?? SKColors.White, TakesTaps = false } },
    };

    /// <summary>
    /// Speed and size are ranges from lowest to highest. The longest life, 0.85 seconds, stays
    /// below the 0.9 of the clip that switches the parent off. The picture's path also becomes the
    /// name of the component.
    /// </summary>
    static Particles Burst(int count, string picture, (float, float) speed, (float, float) size) => new(picture)
    {
        IsEmitting = false,
        Burst = count,
        Life = (0.35f, 0.85f),
        Speed = speed,
        Size = size,
        Spin = (-400, 400),
        Pull = new Vector2(0, -900),
        Growth = 0.5f,
    };
}

/*
 * Builds the short effects that accompany giving presents and registers them as templates, so that
 * other code can call them up by address. The clips start by themselves through PlaysAtStart, and
 * their tracks find the objects they move by name or path, so a child and its tracks must be
 * renamed together. Nothing here removes an effect once its clip has ended; that is left to
 * whoever shows it.
 */
using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>What shines when presents are given: over the bar, when a level is reached, and when a limit breaks.</summary>
static class PresentEffects
{
    /// <summary>When the lock gives way.</summary>
    const float Break = 1.35f;

    static readonly SKColor Warm = new(0xFF, 0xD8, 0x90), Rose = new(0xFF, 0xB4, 0xC8);

    /// <summary>
    /// Hands over the methods without calling them, so no effect is built yet. The last part of an
    /// address is also the name of the object that the method makes.
    /// </summary>
    public static void Register()
    {
        // BarCover repeats the left edge 352 and the size 494 by 40 of the bar in
        // PresentPages.Plate. If that bar moves, the sparks have to move with it.
        Template.Register("Present/bar_cover", BarCover);
        Template.Register("Present/levelUp_bar", Rising);
        Template.Register("Present/present_Effect_heart2", Hearts);
        Template.Register("JA/Main/levelUp_logo", Logo);
        Template.Register("Lock_Release/Lock_Release", Lock);
    }

    /// <summary>Sparks along the bar of the level.</summary>
    static SceneObject BarCover() => new("bar_cover")
    {
        Place = Place.Box(352, RoomStage.PageTop - 214, 494, 40),
        Components = { new Particles("fx/spark") { Rate = 26, Life = (0.4f, 0.8f), Speed = (10, 60), Direction = (60, 120), Size = (0.25f, 0.6f), Growth = 0.4f, Color = Warm } },
    };

    /// <summary>A large bar that fills up to its end, below her face.</summary>
    static SceneObject Rising()
    {
        // Shared by the bar and the heart to keep them level. The bar is 760 wide around 40 and so
        // begins at -340; the heart at -380 covers that end.
        const float y = -110;
        // Named "fill" inside "bar", which is the path the first track looks for.
        var fill = Kit.Icon("fill", "ui/bond-fill", Place.Fill());
        return new("levelUp_bar")
        {
            Place = Place.Fill(),
            Components =
            {
                new ClipPlayer
                {
                    // The bar fills from 0.15 to 1 between 0.4 and 1.6 seconds. Just after that,
                    // at 1.65, the heart jumps to 1.5 and settles at 1.2 by 1.9, as if the full
                    // bar had struck it. The remaining 0.6 seconds hold the picture.
                    ["rise"] = new Clip(2.5f)
                    {
                        Track.Fill("bar/fill", new(0.4f, 0.15f), new(1.6f, 1, Ease.InOutSine)),
                        Track.Scale("heart", new(0, 0.8f), new(1.5f, 1), new(1.65f, 1.5f, Ease.OutCubic), new(1.9f, 1.2f)),
                    },
                    PlaysAtStart = "rise",
                },
            },
            Children =
            {
                Shine(Place.Centre(1500, 900), Rose, 120),
                Kit.Piece("bar", "ui/meter", Place.Centre(760, 56, 40, y), fill, new SceneObject("sparks")
                {
                    Place = Place.Fill(),
                    Components = { new Particles("fx/spark") { Rate = 30, Life = (0.5f, 1.1f), Speed = (60, 260), Direction = (30, 150), Size = (0.3f, 0.9f), Growth = 0.4f } },
                }),
                Kit.Piece("heart", "ui/icon-heart", Place.Centre(180, 180, -380, y)),
            },
        };
    }

    /// <summary>Hearts that rise on both sides of her.</summary>
    static SceneObject Hearts() => new("present_Effect_heart2")
    {
        Place = Place.Fill(),
        Children = { Side(Place.Fill(0, 700, 860, 0)), Side(Place.Fill(860, 700, 0, 0)) },
    };

    static SceneObject Logo() => new("levelUp_logo")
    {
        Place = Place.Fill(),
        Components =
        {
            new ClipPlayer
            {
                // Grows a little too far, to 1.06 at 0.3 seconds, and falls back to 1 at 0.5,
                // which gives the pop. It is fully visible by 0.15, before it reaches its size.
                ["pop"] = new Clip(0.5f)
                {
                    Track.Scale("logo", new(0, 0.4f), new(0.3f, 1.06f, Ease.OutCubic), new(0.5f, 1)),
                    Track.Alpha("logo", new(0, 0), new(0.15f, 1)),
                },
                PlaysAtStart = "pop",
            },
        },
        Children =
        {
            Flakes.Burst("sparks", "fx/spark", 40),
            Kit.Icon("logo", "Main/levelUp_logo", Place.Centre(1000, 600, 0, -420)),
        },
    };

    /// <summary>
    /// The whole and the broken lock have the same place and size, so that Release can swap them
    /// without a visible jump. The names "lock", "broken" and "logo" are those its tracks use.
    /// </summary>
    static SceneObject Lock() => new("Lock_Release")
    {
        Place = Place.Fill(),
        Components = { new ClipPlayer { ["release"] = Release(), PlaysAtStart = "release" } },
        Children =
        {
            // Below her face.
            Flakes.Beams(Place.Centre(2000, 2000, 0, -160), Warm.WithAlpha(110)),
            Kit.Icon("lock", "Lock_Release/lock", Place.Centre(520, 520, 0, -150)),
            new SceneObject("broken")
            {
                Place = Place.Centre(520, 520, 0, -150),
                Components = { new Picture("Lock_Release/lock_broken") { TakesTaps = false } },
                Children = { Flakes.Burst("pieces", "fx/gold-leaf", 36) },
            },
            Kit.Icon("logo", "Lock_Release/logo", Place.Centre(1000, 340, 0, -520)),
        },
    };

    /// <summary>It trembles more and more, springs open, and the word comes down.</summary>
    static Clip Release()
    {
        // With Break at 1.35 the locks change there, the logo appears at 1.5, the broken lock has
        // shrunk to its size at 1.6 and the logo at 1.75. These follow when Break is moved; the
        // trembling and the length of 4.2 don't.
        var clip = new Clip(4.2f)
        {
            Track.Active("lock", new(0, 1), new(Break, 0)),
            Track.Active("broken", new(0, 0), new(Break, 1)),
            Track.Active("logo", new(0, 0), new(Break + 0.15f, 1)),
            Track.Scale("broken", new(Break, 1.25f), new(Break + 0.25f, 1, Ease.OutCubic)),
            Track.Scale("logo", new(Break + 0.15f, 1.7f), new(Break + 0.4f, 1, Ease.OutCubic)),
        };
        // Fourteen keys, 0.07 seconds apart, swing to alternate sides by half a step more each
        // time: 0, -0.5, 1, -1.5 and so on to -6.5. The last falls at 0.35 + 13 * 0.07 = 1.26,
        // shortly before Break hides the lock. An earlier Break would cut the trembling short.
        KeyFrame[] tremble = [.. Enumerable.Range(0, 14).Select(static i => new KeyFrame(0.35f + i * 0.07f, (i % 2 == 0 ? 1 : -1) * i * 0.5f))];
        clip.Add(Track.Rotation("lock", tremble));
        return clip;
    }

    /// <summary>
    /// The strength comes in apart from the colour, so that a shared colour such as Rose can stay
    /// opaque.
    /// </summary>
    static SceneObject Shine(Place place, SKColor color, byte alpha) => Kit.Icon("shine", "fx/glow", place, color: color.WithAlpha(alpha));

    /// <summary>
    /// Hearts calls this twice with the first and third margins exchanged, 0 and 860, which leaves
    /// the middle free for her.
    /// </summary>
    static SceneObject Side(Place place) => new("hearts")
    {
        Place = place,
        Components =
        {
            new Particles("fx/heart")
            {
                // Directions from 80 to 100 keep the hearts within 10 of straight up; Sway and
                // Spin bring the rest of the movement.
                Rate = 9, Burst = 5, Life = (1, 1.9f), Speed = (260, 520), Direction = (80, 100), Size = (0.5f, 1.4f),
                Turn = (-20, 20), Spin = (-20, 20), Sway = 34,
            },
        },
    };
}

namespace Zuvanta.Shop;

/// <summary>
/// The stage on which a draw begins, seen from below the great bell: the months circle faster and faster round it, it rings,
/// and as many small bells fly out as there are prizes. Its states are named by their number.
/// </summary>
static class GreatBell
{
    const float Length = 2.5f;

    /// <summary>When it rings, on a beat of the music.</summary>
    public const float Ring = 1.59f;

    /// <summary>Until then the small bells float, so that everybody sees which have ears.</summary>
    const float Falling = 2.12f;

    /// <summary>A height at which even a large bell is out of sight.</summary>
    const float Below = 2250;

    const float MonthsRadius = 486, FirstMonth = -99;

    /// <summary>Where each small bell floats, and how large it is there; the first for a single draw.</summary>
    static readonly (float X, float Y, float Size)[] flights =
    [
        (540, 1180, 1.9f), (240, 1230, 1.3f), (880, 1130, 1.25f), (150, 960, 0.85f), (966, 1500, 1.15f), (420, 1080, 0.75f), (130, 1540, 1.1f),
        (700, 1000, 0.7f), (820, 1720, 1.55f), (300, 1745, 1.45f),
    ];

    /// <summary>The first of ten isn't nearer than the others.</summary>
    static readonly (float X, float Y, float Size) firstOfMany = (610, 1215, 1);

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
            Kit.Piece("rope", "Shrine/rope", Place.Box(190, 860, 760, 1060)),
            Kit.Piece("ring", "fx/ring", Spot.At(540, 690, 320, 320)),
            new SceneObject("great")
            {
                Place = Spot.At(540, 392, 620, 700, 0.5f, 92 / 700f),
                Children =
                {
                    new SceneObject("ears")
                    {
                        Place = Spot.At(310, 390, 700, 880, 0.5f, 540 / 880f),
                        Children = { hasEars ? [Kit.Piece("pair", "ui/bell-near-ears", Place.Fill())] : Array.Empty<SceneObject>() },
                    },
                    Kit.Piece("ball", "ui/bell-great", Place.Fill()),
                },
            },
            new SceneObject("leaf")
            {
                Place = Spot.At(540, 860, 300, 60),
                Components =
                {
                    new Particles("fx/gold-leaf")
                    {
                        Burst = 26, Rate = 0, Life = (0.7f, 1), Speed = (500, 1300), Direction = (0, 360), Size = (0.7f, 1.5f),
                        Spin = (-400, 400), Pull = new(0, -1500),
                    },
                },
            },
            new SceneObject("bells") { Place = Place.Fill(), Children = { Enumerable.Range(1, flights.Length).Select(Flying) } },
            Kit.Piece("word", "ui/word-ring", Place.Box(60, 1340, 960, 416)),
        },
    };

    static SceneObject Month(int month)
    {
        float angle = (FirstMonth + 30 * (month - 1)) * MathF.PI / 180;
        return Kit.Piece("month", "ui/month-rim", Place.Centre(162, 162, MonthsRadius * MathF.Cos(angle), -MonthsRadius * MathF.Sin(angle)),
            Kit.Piece("plant", $"ui/month-{month:00}", Place.Centre(148, 148)));
    }

    static SceneObject Flying(int number)
    {
        var bell = SmallBells.Hanging(1);
        bell.Name = $"{number}";
        bell.Rect.Place = SmallBells.At(540, 900);
        return bell;
    }

    static Clip Play(int count)
    {
        var clip = new Clip(Length)
        {
            Track.Scale("", new(0, 1.06f), new(0.5f, 1, Ease.OutSine), new(Ring - 0.3f, 1), new(Ring, 1.1f, Ease.InQuad),
                new(Ring + 0.1f, 1.02f, Ease.OutSine), new(Ring + 0.2f, 1.05f, Ease.InOutSine), new(Ring + 0.5f, 1, Ease.OutSine)),
            Track.Rotation("months", new(0, 0), new(0.25f, 6, Ease.OutSine), new(Ring - 0.02f, -368, Ease.InQuad),
                new(Ring + 0.1f, -355, Ease.OutSine), new(Ring + 0.25f, -360, Ease.InOutSine)),
            Track.Y("rope", new(0.2f, 0), new(0.3f, -40, Ease.OutQuad), new(0.62f, 8, Ease.InOutSine), new(0.8f, 0), new(Ring - 0.16f, 0),
                new(Ring, -40, Ease.InQuad), new(Ring + 0.4f, 0, Ease.OutElastic)),
            Track.Rotation("great", new(0.25f, 0), new(0.46f, 5, Ease.OutSine), new(0.76f, -8, Ease.InOutSine),
                new(1.06f, 10, Ease.InOutSine), new(1.34f, -12, Ease.InOutSine), new(Ring, 13, Ease.InQuad),
                new(Ring + 0.26f, -11, Ease.InOutSine), new(Ring + 0.52f, 6, Ease.InOutSine), new(Ring + 0.74f, -2, Ease.InOutSine), new(Length, 0, Ease.InOutSine)),
            Track.Active("great/ears", new(0, 0), new(Ring + 0.2f, 1)),
            Track.Scale("great/ears", new(Ring + 0.2f, 0.5f), new(Ring + 0.45f, 0.92f, Ease.OutBack)),
            Track.Active("ring", new(0, 0), new(Ring, 1), new(Ring + 0.42f, 0)),
            Track.Scale("ring", new(Ring, 1.9f), new(Ring + 0.42f, 6, Ease.OutQuad)),
            Track.Alpha("ring", new(Ring, 0.9f), new(Ring + 0.42f, 0)),
            Track.Active("leaf", new(0, 0), new(Ring, 1), new(Length - 0.02f, 0)),
            Track.Active("word", new(0, 0), new(Ring, 1), new(Length - 0.02f, 0)),
            Track.Scale("word", new(Ring, 1.6f), new(Ring + 0.09f, 0.94f, Ease.InQuad), new(Ring + 0.2f, 1, Ease.OutSine), new(Falling, 1),
                new(Length - 0.06f, 1.15f, Ease.InQuad)),
            Track.Rotation("word", new(Ring, -6), new(Ring + 0.09f, 2), new(Ring + 0.2f, 0)),
            Track.Alpha("word", new(Ring, 0.3f), new(Ring + 0.06f, 1), new(Falling, 1), new(Length - 0.06f, 0)),
        };
        for (int i = 0; i < flights.Length; i++)
            if (i < count) AddFlight(clip, $"bells/{i + 1}", Ring + 0.03f * i, i == 0 && count > 1 ? firstOfMany : flights[i], i % 2 == 0 ? 14 : -14);
            else clip.Add(Track.Active($"bells/{i + 1}", new KeyFrame(0, 0)));
        return clip;
    }

    /// <summary>Out of the great bell towards the player, a moment in the air, and down past him.</summary>
    static void AddFlight(Clip clip, string bell, float start, (float X, float Y, float Size) spot, float tilt)
    {
        float there = start + 0.34f, x = spot.X - 540, y = 900 - spot.Y, end = Length - 0.01f;
        clip.Add(Track.Active(bell, new(0, 0), new(start, 1), new(end, 0)));
        clip.Add(Track.X(bell, new(start, 0), new(there, x, Ease.OutCubic), new(end, x * 1.2f)));
        clip.Add(Track.Y(bell, new(start, 0), new(there, y, Ease.OutCubic), new(Falling, y + 26, Ease.OutSine), new(end, 900 - Below, Ease.InQuad)));
        clip.Add(Track.Scale(bell, new(start, 0.7f), new(there, spot.Size, Ease.OutBack), new(Falling, spot.Size), new(end, spot.Size * 1.4f, Ease.InQuad)));
        clip.Add(Track.Rotation(bell, new(start, 12 * tilt), new(there, tilt, Ease.OutCubic), new(Falling, -tilt, Ease.InOutSine), new(end, -2 * tilt, Ease.InQuad)));
    }
}

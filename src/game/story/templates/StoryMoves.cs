/*
 * Picks by the id of a ground what moves there and builds it as scene objects, which
 * StoryGrounds.Build hangs into the ground. In maps the id to a few builders: Falling, Motes, Rain
 * and Sparks give out particles, while Hanging, Shining and Cloud play one looping clip. Lamps and
 * Star only call Shining with places and periods of their own. Nothing is kept between calls, and
 * once built the components move by themselves.
 */
using SkiaSharp;

namespace Zuvanta.Story;

/// <summary>The one small thing that moves in each place: a lamp that breathes, snow, dust in the light. It keeps to the upper part, above the girls' faces.</summary>
static class StoryMoves
{
    static readonly SKColor Warm = new(0xFF, 0xC8, 0x70), Pale = new(0xFF, 0xF6, 0xD8);

    /// <summary>
    /// An id without an entry gets an empty list, so its ground simply stands still. Positions
    /// belong to the picture of their ground and must be changed with it. Mind the two ways to give
    /// an area: Rain takes an SKRect with left, top, right and bottom, so (410, 330, 670, 620) is
    /// 260 wide and 290 high, while Place.Box takes width and height.
    /// </summary>
    public static IEnumerable<SceneObject> In(string ground) => ground switch
    {
        "60010001" => [Cloud(330, 300, 760, 34)],
        "60010003" => [Rain(new(0, 0, 1080, 1000), 30)],
        "60010004" => [Falling("fx/petal", 2, SKColors.White)],
        "60010005" or "60050013" => [Falling("fx/snow", 4, SKColors.White)],
        "60010002" or "60010006" or "60030001" => [Star(190, 130, 0), Star(620, 90, 1.1f), Star(930, 260, 0.5f)],
        "60030002" or "60050012" => [Falling("fx/leaf", 1, SKColors.White)],
        "60050001" => [Motes(520, 560, Pale)],
        "60050002" => [.. Lamps(Warm, 230, (529, 198), (887, 204), (645, 375), (281, 375), (44, 562))],
        "60050003" => [Cloud(300, 420, 700, 26), Cloud(820, 330, 520, 34)],
        "60050004" => [Hanging("lantern", Place.Box(774, 330, 220, 320).WithPivot(0.5f, 1), 1.4f, 5.2f)],
        "60050005" => [Motes(560, 330, Pale)],
        "60050006" => [.. Lamps(Warm, 900, (402, 290))],
        "60050007" => [Star(540, 500, 0)],
        "60050008" => [.. Lamps(Warm, 260, (70, 330), (270, 190), (810, 190), (1010, 330))],
        "60050009" => [Star(96, 100, 0), Star(704, 760, 0.9f)],
        "60050010" => [Hanging("wish", Place.Box(958, 696, 84, 180).WithPivot(0.5f, 0.9f), 7, 3.4f)],
        "60050011" => [Sparks()],
        "60050014" => [Rain(new(410, 330, 670, 620), 14)],
        "60050015" => [Rain(new(0, 0, 1080, 900), 12)],
        "60050016" => [Rain(new(700, 60, 1080, 900), 8, new SKColor(0x30, 0x3C, 0x70, 0x60))],
        "60050017" => [Rain(new(820, 130, 1060, 1100), 8)],
        "60050018" => [Hanging("sun", Place.Box(770, 92, 260, 410).WithPivot(0.5f, 1), 2.2f, 4.4f)],
        // The landings from January to December.
        "60050031" => [Falling("fx/snow", 1.2f, SKColors.White)],
        "60050032" => [Falling("fx/petal", 1.2f, new(0xE8, 0x5A, 0x6A))],
        "60050033" => [Falling("fx/petal", 1.2f, SKColors.White)],
        "60050034" => [Falling("fx/petal", 1.2f, new(0xB4, 0x90, 0xE8))],
        "60050035" => [Falling("fx/petal", 1.2f, new(0x88, 0x9C, 0xF0))],
        "60050036" => [Falling("fx/petal", 1.2f, new(0xE0, 0x50, 0x48))],
        "60050037" => [Hanging("bell", Place.Box(795, 0, 190, 500).WithPivot(0.5f, 1), 1, 4.6f)],
        "60050038" => [Falling("fx/leaf", 1.2f, new(0xE0, 0xC8, 0x80))],
        "60050039" => [Falling("fx/petal", 1.2f, new(0xFF, 0xD0, 0x50))],
        "60050040" => [Falling("fx/leaf", 1.2f, SKColors.White)],
        "60050041" => [Rain(new(0, 0, 1080, 1000), 12)],
        "60050042" => [Falling("fx/snow", 1.2f, SKColors.White)],
        _ => [],
    };

    /// <summary>Sinks from the upper edge and is gone before it comes to the faces. Some of it is in the air at once.</summary>
    static SceneObject Falling(string picture, float rate, SKColor colour) => new("falling")
    {
        Place = Place.Box(0, -80, 1080, 260),
        Components =
        {
            new Particles(picture)
            {
                // The burst grows with the rate and is cut to a whole number: a rate of 4 starts
                // with 8 pieces, 1.2 with 2. Speed and life together bound the way a piece sinks,
                // from 70 * 4 = 280 to 130 * 6 = 780; raising either brings it nearer to the
                // faces.
                Rate = rate, Burst = (int)(2 * rate), Life = (4, 6), Speed = (70, 130), Direction = (250, 285), Size = (0.3f, 0.7f), Spin = (-50, 50), Sway = 40, Color = colour,
            },
        },
    };

    /// <summary>Dust that shines where light falls in.</summary>
    static SceneObject Motes(float left, float width, SKColor colour) => new("motes")
    {
        Place = Place.Box(left, 60, width, 560),
        Components = { new Particles("fx/glow") { Rate = 3, Burst = 9, Life = (3, 6), Speed = (6, 22), Size = (0.03f, 0.09f), Spin = (0, 0), Sway = 14, Color = colour } },
    };

    /// <summary>Falls only where the open air is seen.</summary>
    static SceneObject Rain(SKRect window, float rate, SKColor? colour = null) => new("rain")
    {
        Place = Place.Box(window.Left, window.Top, window.Width, window.Height),
        Components = { new Mask() },
        Children =
        {
            new SceneObject("drops")
            {
                // The drops start from a strip set off from the window's upper edge, and the mask
                // round it hides them wherever they are outside the window.
                Place = Place.Top(60, -240),
                Components =
                {
                    new Particles("fx/rain")
                    {
                        // The narrow range of directions keeps the drops almost parallel. Without
                        // a colour of its own the rain is a half clear white.
                        Rate = rate, Life = (0.7f, 1), Speed = (1500, 1900), Direction = (264, 266), Size = (0.4f, 0.8f), Spin = (0, 0),
                        Turn = (0, 0), Color = colour ?? SKColors.White.WithAlpha(120),
                    },
                },
            },
        },
    };

    static SceneObject Sparks() => new("sparks")
    {
        Place = Place.Box(240, 200, 600, 260),
        Components =
        {
            new Particles("fx/spark")
            {
                // At 7 a second, each living 1.4 to 2.6 seconds, some 10 to 18 sparks are in the
                // air; the burst of 10 spares the place an empty start.
                Rate = 7, Burst = 10, Life = (1.4f, 2.6f), Speed = (10, 60), Pull = new(0, -90), Size = (0.15f, 0.4f),
                Spin = (-90, 90), Color = new(0xFF, 0xD8, 0x80),
            },
        },
    };

    /// <summary>Swings to and fro round its pivot.</summary>
    static SceneObject Hanging(string picture, Place place, float angle, float seconds) => new(picture)
    {
        Place = place,
        Components =
        {
            new Picture($"GameStory/{picture}") { TakesTaps = false },
            new Animator(new()
            {
                ["swing"] = StoryControls.Loop(seconds, Track.Rotation("", new(0, -angle), new(seconds / 2, angle, Ease.InOutSine), new(seconds, -angle, Ease.InOutSine))),
            }),
        },
    };

    /// <summary>Lanterns whose light goes up and down, each at its own pace.</summary>
    static IEnumerable<SceneObject> Lamps(SKColor colour, float size, params (float X, float Y)[] places) =>
        places.Select((place, i) => Shining("lamp", "fx/glow", place.X, place.Y, size, colour, 2.4f + i * 0.37f, 0.16f, 0.42f));

    /// <summary>
    /// The last argument lengthens the period and does not delay the start: 0 gives a turn of 2.6
    /// seconds, 1.1 one of 3.7. Stars of one place thus begin dark together and then drift out of
    /// step.
    /// </summary>
    static SceneObject Star(float x, float y, float later) => Shining("star", "fx/spark", x, y, 90, SKColors.White, 2.6f + later, 0, 0.9f);

    /// <summary>
    /// Takes the middle of the light and turns it into a corner: a lamp of 230 at (529, 198) gets
    /// its box at (414, 83). The alpha rises from least to most in the first 45 percent of the
    /// period and falls back more slowly, ending where it began so that the loop has no jump. Lamps
    /// adds 0.37 seconds for each further lamp, so five of them run from 2.4 to 3.88 seconds.
    /// </summary>
    static SceneObject Shining(string name, string picture, float x, float y, float size, SKColor colour, float seconds, float least, float most) => new(name)
    {
        Place = Place.Box(x - size / 2, y - size / 2, size, size),
        Components =
        {
            new Picture(picture) { Color = colour, TakesTaps = false },
            new Group(),
            new Animator(new()
            {
                ["shine"] = StoryControls.Loop(seconds,
                    Track.Alpha("", new(0, least), new(seconds * 0.45f, most, Ease.InOutSine), new(seconds, least, Ease.InOutSine))),
            }),
        },
    };

    /// <summary>A bank of mist that drifts to and fro.</summary>
    static SceneObject Cloud(float x, float y, float width, float seconds) => new("cloud")
    {
        Place = Place.Box(x - width / 2, y - 40, width, 80),
        Components =
        {
            new Picture("fx/glow") { Color = SKColors.White.WithAlpha(70), TakesTaps = false },
            new Animator(new() { ["drift"] = StoryControls.Loop(seconds, Track.X("", new(0, -90), new(seconds / 2, 90, Ease.InOutSine), new(seconds, -90, Ease.InOutSine))) }),
        },
    };
}

using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>What floats, bursts and turns around a girl and the name of a yaku.</summary>
static class Flakes
{
    static readonly AnimationStates Turning = Turn();

    /// <summary>Sinks all over the screen: petals, leaves, snow.</summary>
    public static SceneObject Falling(string picture, float rate, float size = 1, string name = "flakes") => new(name)
    {
        Place = Place.Fill(0, -100, 0, 300),
        Components =
        {
            new Particles(picture)
            {
                Rate = rate, Burst = (int)rate, Life = (1.6f, 3.4f), Speed = (300, 560), Direction = (255, 285), Size = (0.7f * size, 1.5f * size), Spin = (-160, 160), Sway = 46,
            },
        },
    };

    /// <summary>Falls fast and straight.</summary>
    public static SceneObject Rain(float rate) => new("flakes")
    {
        Place = Place.Fill(0, -300, 0, 400),
        Components =
        {
            new Particles("fx/rain")
            {
                Rate = rate, Life = (0.4f, 0.7f), Speed = (2200, 2800), Direction = (263, 265), Size = (0.8f, 1.8f),
                Spin = (0, 0), Turn = (0, 0),
            },
        },
    };

    /// <summary>Rises from below and glows: sparks of a fire, fireflies.</summary>
    public static SceneObject Rising(string picture, float rate, float size, SKColor color) => new("flakes")
    {
        Place = Place.Bottom(1300),
        Components =
        {
            new Particles(picture)
            {
                Rate = rate, Burst = (int)rate, Life = (1.2f, 2.8f), Speed = (180, 420), Direction = (78, 102),
                Size = (0.35f * size, size), Spin = (-60, 60), Sway = 40, Color = color,
            },
        },
    };

    /// <summary>Bursts from the middle in all directions, once.</summary>
    public static SceneObject Burst(string name, string picture, int count, float size = 1) => new(name)
    {
        Place = Place.Centre(360, 160),
        Components =
        {
            new Particles(picture)
            {
                IsEmitting = false, Burst = count, Life = (0.6f, 1.5f), Speed = (350, 1250), Size = (0.5f * size, 1.3f * size), Spin = (-360, 360),
                Pull = new(0, -700), Growth = 0.5f,
            },
        },
    };

    /// <summary>Sparks that flash up and fade where they are, over a row of cards.</summary>
    public static SceneObject Twinkling() => new("twinkling")
    {
        Place = Place.Centre(0, 330),
        Components = { new Particles("fx/spark") { Rate = 14, Life = (0.4f, 0.9f), Speed = (0, 20), Size = (0.5f, 1.3f), Spin = (-90, 90), Growth = 0.4f } },
    };

    /// <summary>Beams that turn slowly round the middle of their place.</summary>
    public static SceneObject Beams(Place place, SKColor color) => new("beams")
    {
        Place = place,
        Components = { Lights.Rays(color), new Animator(Turning) },
    };

    static AnimationStates Turn()
    {
        const float seconds = 50;
        var clip = new Clip(seconds) { Loops = true };
        clip.Add(Track.Rotation("", new(0, 0), new(seconds, -360)));
        return new() { ["turn"] = clip };
    }
}

using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>What the seasons let fall or rise at home: much and small behind the girl, little and large before her.</summary>
static class SeasonEffects
{
    public static void Register()
    {
        Add("winter", static () => Falling("fx/snow", 7, 0.35f), static () => Falling("fx/snow", 1.1f, 0.9f));
        Add("Spring", static () => Falling("fx/petal", 4, 0.5f), static () => Falling("fx/petal", 0.8f, 1));
        Add("Autumn", static () => Falling("fx/leaf", 1.6f, 0.5f), static () => Falling("fx/leaf", 0.5f, 0.9f));
        Add("rain", static () => Rain(40, 0.6f), static () => Rain(7, 1.2f));
        Add("Summer", static () => Rising("fx/spark", 3, 0.3f), static () => Rising("fx/spark", 0.6f, 0.5f));
    }

    static void Add(string season, Func<SceneObject> back, Func<SceneObject> front)
    {
        Template.Register($"Home_efe/Home_efe_back/Home_{season}_efe_back", back);
        Template.Register($"Home_efe/Home_efe_front/Home_{season}_efe_front", front);
    }

    static SceneObject Falling(string picture, float rate, float size) => new("falling")
    {
        Place = Place.Top(40, -60),
        Components =
        {
            new Particles(picture) { Rate = rate, Life = (12, 16), Speed = (110, 190), Direction = (250, 285), Size = (0.6f * size, size), Spin = (-40, 40), Sway = 50 },
        },
    };

    static SceneObject Rain(float rate, float size) => new("rain")
    {
        Place = Place.Top(40, -260),
        Components =
        {
            new Particles("fx/rain")
            {
                Rate = rate, Life = (0.9f, 1.1f), Speed = (2000, 2400), Direction = (264, 265), Size = (0.6f * size, size), Spin = (0, 0), Turn = (0, 0), Color = SKColors.White.WithAlpha(130),
            },
        },
    };

    static SceneObject Rising(string picture, float rate, float size) => new("rising")
    {
        Place = Place.Bottom(900, 200),
        Components =
        {
            new Particles(picture) { Rate = rate, Life = (3, 6), Speed = (20, 70), Direction = (60, 120), Size = (0.5f * size, size), Spin = (-30, 30), Sway = 60, Color = new(0xFF, 0xF0, 0xB0) },
        },
    };
}

/*
 * Registers, for each season, templates of particles that lie behind the girl and, for most
 * seasons, before her. Register describes the seasons, Add turns each description into one or two
 * template names, and Layer gathers the effects under one object that fills the screen. Falling,
 * Rain, Ripples, Glitter and Fireflies each make a single source of particles in a given place.
 * The effects are made when a template is built and not when it is registered, so each layer gets
 * objects of its own.
 */
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>
/// What falls, rises or glitters at home in each season: much and small behind the girl, little and large before her.
/// What is near passes at the sides, never over her face.
/// </summary>
static class SeasonEffects
{
    /// <summary>
    /// Starts 100 above the screen, so that what falls comes in from outside, and ends 300 above
    /// the lower edge.
    /// </summary>
    static readonly Place Air = Place.Fill(0, -100, 0, 300);
    /// <summary>
    /// Between them the middle stays free, from 20 + 220 = 240 to 860.
    /// </summary>
    static readonly Place[] Sides = [Place.Box(20, -100, 220, 1500), Place.Box(860, -100, 240, 1500)];

    public static void Register()
    {
        // The season's name goes into the template paths letter for letter, capitals included, so
        // "winter" and "Spring" must keep their spelling.
        Add("winter", static () => [Falling(Air, 10, 0.42f, "fx/flake", "fx/flake", "fx/flake", "fx/snow")], static place => Falling(place, 0.9f, 1.1f, "fx/flake", "fx/snow"));
        Add("Spring", static () => [Falling(Air, 5, 0.7f, "fx/petal", "fx/petal", "fx/petal-curled")], static place => Falling(place, 0.6f, 1.5f, "fx/petal", "fx/petal-curled"));
        Add("Autumn", static () => [Falling(Air, 2.4f, 0.75f, "fx/leaf", "fx/leaf-gold")], static place => Falling(place, 0.4f, 1.3f, "fx/leaf", "fx/leaf-gold"));
        // For the sides only the position is kept: the drops start from a strip 40 high at the top
        // instead of anywhere in the 1500 of the place.
        Add("rain", static () => [Rain(Place.Top(40, -260), 34, 0.6f), Ripples(Place.Box(0, 1240, 1080, 480))], static place => Rain(place with { Size = new(280, 40) }, 3, 1.3f));
        // Null means that nothing passes before the girl, and no front template is registered.
        Add("Summer", static () => [Glitter(Place.Box(0, 1030, 1080, 180))], null);
        Add("Night", static () => [Fireflies(Place.Box(0, 1000, 1080, 680), 3, 0.7f)], static place => Fireflies(place, 0.3f, 1.3f));
    }

    /// <summary>
    /// "before" is called once for each of the two Sides, so its rate counts for one side and the
    /// screen gets twice as much.
    /// </summary>
    static void Add(string season, Func<IEnumerable<SceneObject>> behind, Func<Place, SceneObject>? before)
    {
        Template.Register($"Home_efe/Home_efe_back/Home_{season}_efe_back", () => Layer(behind()));
        if (before != null) Template.Register($"Home_efe/Home_efe_front/Home_{season}_efe_front", () => Layer(Sides.Select(before)));
    }

    static SceneObject Layer(IEnumerable<SceneObject> effects)
    {
        var layer = new SceneObject("season") { Place = Place.Fill() };
        foreach (var effect in effects) layer.Children.Add(effect);
        return layer;
    }

    /// <summary>Comes in anywhere in the place, so that the air is never empty.</summary>
    static SceneObject Falling(Place place, float rate, float size, params string[] pictures) => new("falling")
    {
        Place = place,
        Components =
        {
            new Particles(pictures)
            {
                // The burst stands for about seven seconds of falling, so the air is filled at
                // once. The cast drops the fraction: a rate of 2.4 gives 16, and 0.4 gives 2.
                IsScenery = true, Rate = rate, Burst = (int)(rate * 7), Life = (8, 12), Speed = (70, 150), Direction = (250, 285),
                Size = (0.5f * size, size), Spin = (-40, 40), Sway = 50,
            },
        },
    };

    static SceneObject Rain(Place place, float rate, float size) => new("rain")
    {
        Place = place,
        Components =
        {
            new Particles("fx/rain")
            {
                // A drop lives for about a second and covers some 1800 to 2640 in that time,
                // enough to cross most of the screen or all of it. The rate is therefore also
                // roughly the number of drops in the air. With no turn or spin the streaks keep
                // the slant of their picture.
                IsScenery = true, Rate = rate, Life = (0.9f, 1.1f), Speed = (2000, 2400), Direction = (264, 265), Size = (0.6f * size, size),
                Spin = (0, 0), Turn = (0, 0), Color = SKColors.White.WithAlpha(130),
            },
        },
    };

    /// <summary>Rings where drops meet the wet stones.</summary>
    static SceneObject Ripples(Place place) => new("ripples")
    {
        Place = place,
        Components =
        {
            new Particles("fx/ripple")
            {
                // A ring stays where it appears and only grows. At 8 a second and a life of 0.6 to
                // 1.1, about seven can be seen at once.
                IsScenery = true, Rate = 8, Life = (0.6f, 1.1f), Speed = (0, 0), Size = (0.2f, 0.4f), Growth = 3, Spin = (0, 0),
                Turn = (0, 0), Color = SKColors.White.WithAlpha(170),
            },
        },
    };

    /// <summary>The sun on the sea.</summary>
    static SceneObject Glitter(Place place) => new("glitter")
    {
        Place = place,
        Components =
        {
            new Particles("fx/glint")
            {
                IsScenery = true, Rate = 12, Burst = 8, Life = (0.5f, 1.3f), Speed = (0, 14), Size = (0.15f, 0.7f), Spin = (0, 0),
                Turn = (0, 0),
            },
        },
    };

    static SceneObject Fireflies(Place place, float rate, float size) => new("fireflies")
    {
        Place = place,
        Components =
        {
            new Particles("fx/firefly")
            {
                // The fraction is dropped here too: a rate of 3 starts with 12, and 0.3 on each
                // side with a single one. Below a rate of 0.25 there would be none at the start.
                IsScenery = true, Rate = rate, Burst = (int)(rate * 4), Life = (4, 7), Speed = (10, 45),
                Size = (0.35f * size, size), Spin = (0, 0), Sway = 46,
            },
        },
    };
}

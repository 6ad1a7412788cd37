using System.Numerics;

namespace Zuvanta.Shop;

/// <summary>The belfry in which the small bells of a draw hang, and where their prizes stay.</summary>
/// <param name="BellScale">Of a bell with a radius of 100.</param>
/// <param name="PrizeScale">Of a prize that lies in its place.</param>
/// <param name="Places">The middle of each bell and prize, on the screen of 1080 × 1920 from the upper left.</param>
sealed record BellRack(float BellScale, float PrizeScale, params Vector2[] Places)
{
    /// <summary>Where the cords begin.</summary>
    public const float CordTop = 90;

    /// <summary>The middle of the bell that opens close by.</summary>
    public static readonly Vector2 CloseBy = new(540, 1360);

    static readonly BellRack one = new(2, 1, new Vector2(540, 620));
    static readonly BellRack three = new(1.4f, 1.5f, new(540, 400), new(290, 790), new(790, 790));
    static readonly BellRack ten = new(0.92f, 1, [.. Row(3, 310), .. Row(4, 622), .. Row(3, 934)]);

    /// <summary>None for a number that nobody draws.</summary>
    public static BellRack? For(int count) => count switch { 1 => one, 3 => three, 10 => ten, _ => null };

    public SceneObject Build() => new($"Gatya_{Places.Length}ren")
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Piece("belfry", "Shrine/belfry", Place.Fill()),
            Group("cords", place => new("cord") { Place = Spot.At(place.X, CordTop, 19, place.Y - 103 * BellScale - CordTop, 0.5f, 0), Components = { new Picture("ui/cord") { TakesTaps = false } } }),
            Group("Crystal", place => new("bell") { Place = SmallBells.At(place.X, place.Y) with { Scale = new(BellScale) } }),
            Group("Effect", static _ => new("split")
            {
                Place = Place.Fill(),
                Children =
                {
                    new SceneObject("split") { Place = Spot.At(CloseBy.X, CloseBy.Y, 1100, 1100), Components = { new Picture("fx/glow") { TakesTaps = false, Alpha = 0.5f } } },
                    new SceneObject("bell") { Place = Spot.At(CloseBy.X, CloseBy.Y, 700, 880, 0.5f, 540 / 880f) with { Rotation = 9 } },
                },
            }, "Particle System_split"),
            Group("item", static place => new("slot") { Place = Spot.At(place.X, place.Y, 232, 236) }),
            Places.Select((place, i) => new SceneObject("UIParticle_smoke" + (Places.Length == 1 ? "" : i + 1))
            {
                Place = Spot.At(place.X, place.Y, 140, 140), ActiveSelf = false, Children = { SmallBells.Smoke() },
            }),
            Kit.SecondaryButton("gacha_button_end", "おわる", Place.Anchored(0.5f, 0, 420, 152, -290, 130)),
            Kit.IndigoButton("gacha_button_more", "もう一度", Place.Anchored(0.5f, 0, 560, 152, 240, 130)),
        },
    };

    SceneObject Group(string name, Func<Vector2, SceneObject> build, string numbered = "")
    {
        var group = new SceneObject(name) { Place = Place.Fill() };
        for (int i = 0; i < Places.Length; i++)
        {
            var child = build(Places[i]);
            child.Name = $"{numbered}{i + 1}";
            group.Children.Add(child);
        }
        return group;
    }

    static IEnumerable<Vector2> Row(int count, float y) => Enumerable.Range(0, count).Select(i => new Vector2(540 + 262 * (i - (count - 1) / 2f), y));
}

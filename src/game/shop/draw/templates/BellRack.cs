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

    /// <summary>The radius of the bell that opens close by, and its middle.</summary>
    public const float Radius = 318;

    /// <inheritdoc cref="Radius"/>
    public static readonly Vector2 CloseBy = new(540, 1360);

    /// <summary>Stars that glitter round the bell close by.</summary>
    static readonly (float X, float Y, float Size)[] glints = [(150, 1180, 1.1f), (936, 1250, 1.3f), (850, 1030, 0.7f), (120, 1556, 0.8f), (980, 1600, 0.9f)];

    static readonly BellRack one = new(1.8f, 1, new Vector2(540, 600));
    static readonly BellRack three = new(1.35f, 1.5f, new(540, 390), new(290, 790), new(790, 790));
    static readonly BellRack ten = new(0.92f, 1, [.. Row(3, 310), .. Row(4, 622), .. Row(3, 934)]);

    /// <summary>None for a number that nobody draws.</summary>
    public static BellRack? For(int count) => count switch { 1 => one, 3 => three, 10 => ten, _ => null };

    /// <summary>Where a prize vanishes in smoke.</summary>
    public string SmokeName(int index) => "UIParticle_smoke" + (Places.Length == 1 ? "" : index + 1);

    public SceneObject Build() => new($"Gatya_{Places.Length}ren")
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Piece("belfry", "Shrine/belfry", Place.Fill()),
            Each("cords", "", place => Kit.Piece("cord", "ui/cord", Spot.At(place.X, CordTop, 19, place.Y - 112 * BellScale - CordTop, 0.5f, 0))),
            Each("Crystal", "", place => new("bell") { Place = Hang(place) }),
            Each("Effect", "Particle System_split", static _ => CloseByPlace()),
            new SceneObject("guests") { Place = Place.Fill() },
            Each("item", "", static place => new("prize") { Place = Spot.At(place.X, place.Y, 232, 236) }),
            Places.Select((place, i) => new SceneObject(SmokeName(i)) { Place = Spot.At(place.X, place.Y, 90, 90), ActiveSelf = false, Children = { SmallBells.Smoke() } }),
            new SceneObject("rest") { Place = Place.Box(0, 1540, 1080, 720), ActiveSelf = false, Children = { Kit.Piece("cloth", "ui/answer-rest", Place.Fill()) } },
            Kit.SecondaryButton("gacha_button_end", "おわる", Place.Anchored(0.5f, 0, 422, 144, -289, 124)),
            More(),
        },
    };

    /// <summary>Draws again. It is the quieter button, and tells its price.</summary>
    static SceneObject More()
    {
        var button = Kit.IndigoButton("gacha_button_more", "", Place.Anchored(0.5f, 0, 560, 144, 221, 124));
        button.Find("text")!.Rect.Place = Place.Fill(24, 0, 230, 12);
        button.Children.Add(new SceneObject("icon_space") { Place = Place.Box(336, 30, 72, 72) });
        button.Children.Add(Kit.Text("text_price", "", Lettering.List with { Size = 52, Color = Palette.White, Align = TextAlign.Left }, Place.Fill(418, 0, 20, 12)));
        return button;
    }

    /// <summary>A bell turns about the upper end of its cord.</summary>
    Place Hang(Vector2 middle) =>
        Spot.At(middle.X, CordTop, 240, 290, 0.5f, (178 - (middle.Y - CordTop) / BellScale) / 290) with { Scale = new(BellScale) };

    /// <summary>The ground on which the bell opens whose turn it is, and the light round it.</summary>
    static SceneObject CloseByPlace() => new("split")
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("shadow")
            {
                Place = Spot.At(CloseBy.X, 1716, 100, 100) with { Scale = new(6.6f, 0.78f) },
                Components = { new Fill(Palette.Night.WithAlpha(110)) { Radius = 50, TakesTaps = false } },
            },
            new SceneObject("split")
            {
                Place = Place.Fill(),
                Children = { glints.Select(static glint => Kit.Piece("glint", "fx/spark", Spot.At(glint.X, glint.Y, 96, 96) with { Scale = new(glint.Size) })) },
            },
            new SceneObject("bell") { Place = Spot.At(CloseBy.X, CloseBy.Y, 700, 880, 0.5f, 540 / 880f) with { Rotation = 9 } },
        },
    };

    /// <summary>One piece for each prize, numbered from 1.</summary>
    SceneObject Each(string name, string prefix, Func<Vector2, SceneObject> build)
    {
        var group = new SceneObject(name) { Place = Place.Fill() };
        for (int i = 0; i < Places.Length; i++)
        {
            var piece = build(Places[i]);
            piece.Name = $"{prefix}{i + 1}";
            group.Children.Add(piece);
        }
        return group;
    }

    static IEnumerable<Vector2> Row(int count, float y) => Enumerable.Range(0, count).Select(i => new Vector2(540 + 262 * (i - (count - 1) / 2f), y));
}

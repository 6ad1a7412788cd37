namespace Zuvanta.Shop;

/// <summary>The bells that hold the prizes, on their cords and close by, the prizes themselves, and the smoke in which things change.</summary>
static class SmallBells
{
    const float TileWidth = 232, TileHeight = 236;

    /// <summary>Of the stars on a prize; their picture has room for five and begins at its left.</summary>
    const float StarScale = 0.8f;

    static readonly AnimationStates pricking = new() { ["out"] = new Clip(0.3f) { Track.Scale("", new(0, 0.6f), new(0.3f, 1, Ease.OutBack)) } };

    /// <summary>The place of a small bell by the middle of its ball, whose radius is 100.</summary>
    public static Place At(float x, float y) => Spot.At(x, y, 240, 290, 0.5f, 178 / 290f);

    /// <summary>One on a cord. Its ears are hidden at first.</summary>
    public static SceneObject Hanging(int rare) => new("bell")
    {
        Place = Place.Fill(),
        Children = { Ears("ui/bell-ears", 178 / 290f), Kit.Piece("ball", "ui/bell-" + rare, Place.Fill()) },
    };

    /// <summary>The bell whose turn it is. It opens, and somebody in it opens her eyes.</summary>
    public static SceneObject CloseBy(int rare) => new("near")
    {
        Place = Place.Fill(),
        Children =
        {
            Ears("ui/bell-near-ears", 540 / 880f),
            Kit.Piece("ball", "ui/bell-near-" + rare, Place.Fill()),
            Kit.Piece("open", "ui/bell-near-open", Place.Fill()),
            Kit.Piece("eyes", "ui/bell-near-eyes", Place.Fill()),
            Kit.Piece("eyes-shut", "ui/bell-near-eyes-shut", Place.Fill()),
        },
    };

    /// <summary>The ground of a prize. "item" and "New" only mark where its icon and the sign of something new belong.</summary>
    /// <param name="count">The prize of a single draw has room to be larger.</param>
    public static SceneObject Prize(int rare, int count) =>
        Kit.Piece("prize", "ui/prize-tile-" + rare, Place.Centre(TileWidth, TileHeight) with { Scale = new(count == 1 ? 2 : 1) },
        new SceneObject("item") { Place = Place.Box(30, 12, 172, 172) },
        new SceneObject("New") { Place = Place.Anchored(1, 1, 66, 66, -6, -6) });

    /// <summary>A girl on the ground of her prize: her head looks out over the edge.</summary>
    public static SceneObject Girl(Variation variation) => new("girl")
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Piece("ground", "ui/girl-tile-" + variation.Character.Id, Place.Fill(12, 12, 12, 12)),
            Kit.Piece("face", variation.FaceAddress, Place.Anchored(0.5f, 0, 206, 206, 0, 116)),
            Kit.Piece("stars", $"Gatya/Image/Gatya_Cutin/Gatya_Star[Gatya_Star_{variation.Stars}]",
                Place.Anchored(0.5f, 0, 320, 68, StarScale * (160 - 4 - 30 * variation.Stars), 38) with { Scale = new(StarScale) }),
        },
    };

    /// <summary>The light behind somebody new.</summary>
    public static SceneObject Glow() => Kit.Icon("glow", "fx/glow", Place.Centre(470, 470), color: Palette.PaleGold.WithAlpha(200));

    /// <summary>Balls of smoke that swell and vanish.</summary>
    public static SceneObject Smoke() => new("UIParticle_smoke_R")
    {
        Place = Place.Centre(90, 90),
        Components =
        {
            new Particles("fx/puff")
            {
                Burst = 15, Rate = 0, Life = (1.25f, 1.9f), Speed = (15, 105), Size = (0.45f, 0.8f), Growth = 1.6f,
                Spin = (-40, 40), Pull = new(0, 50),
            },
        },
    };

    static SceneObject Ears(string picture, float middle) => new("mimi")
    {
        Place = Place.Fill().WithPivot(0.5f, 1 - middle),
        ActiveSelf = false,
        Components = { new Picture(picture) { TakesTaps = false }, new Animator(pricking) },
    };
}

namespace Zuvanta.Shop;

/// <summary>The bells that hold the prizes, on their cords and close by, and what becomes of them.</summary>
static class SmallBells
{
    const float TileWidth = 232, TileHeight = 236;

    /// <summary>The place of a small bell by the middle of its ball, whose radius is 100.</summary>
    public static Place At(float x, float y) => Spot.At(x, y, 240, 290, 0.5f, 178 / 290f);

    /// <summary>Hangs on a cord; its ears are hidden at first. For a single draw there is room for a larger one.</summary>
    public static SceneObject Hanging(int rare, int count) => new("bell")
    {
        Place = Place.Fill(),
        Children = { Ears("ui/bell-ears"), Kit.Piece("ball", "ui/bell-" + rare, Place.Fill()) },
    };

    /// <summary>The bell whose turn it is. It opens, and somebody in it opens her eyes.</summary>
    public static SceneObject CloseBy(int rare) => new("near")
    {
        Place = Place.Fill(),
        Children =
        {
            Ears("ui/bell-near-ears"),
            Kit.Piece("ball", "ui/bell-near-" + rare, Place.Fill()),
            Hidden("open", "ui/bell-near-open"),
            Hidden("eyes", "ui/bell-near-eyes"),
            Hidden("eyes-shut", "ui/bell-near-eyes-shut"),
        },
    };

    /// <summary>The ground of a prize. "item" and "New" only mark where its icon and the mark of something new belong.</summary>
    public static SceneObject Prize(int rare, int count)
    {
        float size = count == 1 ? 2 : 1;
        return Kit.Piece("prize", "ui/prize-tile-" + rare, Place.Centre(TileWidth, TileHeight) with { Scale = new(size) },
            new SceneObject("item") { Place = Place.Box(30, 12, 172, 172) },
            new SceneObject("New") { Place = Place.Anchored(1, 1, 72, 72, -12, -12) });
    }

    public static SceneObject Smoke() => new("UIParticle_smoke_R")
    {
        Place = Place.Centre(140, 140),
        Components = { new Particles("fx/glow") { Burst = 14, Rate = 0, Life = (0.7f, 1.5f), Speed = (60, 200), Size = (0.5f, 1.1f), Growth = 1.6f } },
    };

    static SceneObject Ears(string picture) => Hidden("mimi", picture);

    static SceneObject Hidden(string name, string picture) => new(name) { Place = Place.Fill(), ActiveSelf = false, Components = { new Picture(picture) { TakesTaps = false } } };
}

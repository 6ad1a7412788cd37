using SkiaSharp;

namespace Zuvanta.Shop;

/// <summary>The player's girl, who prays in the dark before the great bell rings.</summary>
static class Prayer
{
    static readonly AnimationStates moves = new()
    {
        ["pray"] = new Clip(0.3f) { Track.Alpha("", new(0, 0), new(0.3f, 1)), Track.Scale("balloon", new(0, 0.7f), new(0.3f, 1, Ease.OutBack)) },
    };

    /// <summary>Of the candles before the shrine.</summary>
    static readonly SKColor Light = new(0xF0, 0x8A, 0x3A, 0xE0);

    /// <param name="girl">Her upper half; the balloon lies over its lower edge.</param>
    /// <param name="words">Nothing is written if they are empty.</param>
    public static SceneObject Build(SceneObject girl, string words) => new("prayer")
    {
        Place = Place.Fill(),
        Components = { new Animator(moves) },
        Children =
        {
            new SceneObject("night") { Place = Place.Fill(), Components = { new Fill(Stage.Surround) } },
            Kit.Icon("glow", "fx/glow", Spot.At(540, 960, 2400, 2400), color: Light),
            new SceneObject("girl") { Place = Spot.At(540, 880, 1000, 1080), Children = { girl } },
            new SceneObject("balloon")
            {
                Place = Spot.At(540, 1450, 920, 214),
                ActiveSelf = words.Length > 0,
                Components = { new Picture("ui/balloon") },
                Children = { Kit.Text("text", words, Lettering.Message with { Size = 46 }, Place.Fill(28, 52, 28, 12)) },
            },
        },
    };
}

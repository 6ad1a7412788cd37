using SkiaSharp;

namespace Zuvanta.Shop;

/// <summary>The card of a new girl: it turns over, grows to the edges of the screen, and she steps out over its frame.</summary>
static class CutInCard
{
    /// <summary>When the turning card is seen from its edge.</summary>
    const float EdgeOn = 0.21f;

    /// <summary>When she leaves the ground of the card.</summary>
    const float Leap = 0.5f;

    const float StarScale = 1.2f;

    static readonly AnimationStates moves = new()
    {
        ["enter"] = new Clip(2)
        {
            Track.Scale("BG", new(0, 0.12f), new(0.5f, 1.03f, Ease.OutQuad), new(0.62f, 1, Ease.InOutSine)),
            Track.Custom("BG", static (card, turn) => card.Rect.Turn = turn, new(0, 180), new(0.42f, 0, Ease.InOutSine)),
            Track.Y("BG", new(0, -400), new(0.42f, 0, Ease.OutQuad)),
            Track.Rotation("BG", new(0, -30), new(0.5f, 0, Ease.OutQuad)),
            Track.Active("BG/back", new(0, 1), new(EdgeOn, 0)),
            Track.Active("BG/card", new(0, 0), new(EdgeOn, 1)),
            Track.Active("BG/BG", new(0, 0), new(EdgeOn, 1)),
            Track.Active("BGEffect", new(0, 0), new(Leap, 1)),
            Track.Alpha("Chara", new(Leap, 0), new(0.51f, 1)),
            Track.Scale("Chara", new(Leap, 0.75f), new(0.85f, 1, Ease.OutBack)),
            Track.Y("Chara", new(Leap, -500), new(0.85f, 0, Ease.OutBack)),
            Track.Alpha("name", new(0.9f, 0), new(1, 1)),
            Track.Scale("name/Image_name", new(0.9f, 1.6f), new(1.05f, 1, Ease.InQuad)),
            Track.ScaleX("name/Image_name/ribbon", new(1.05f, 0), new(1.2f, 1, Ease.OutCubic)),
            Track.Scale("name/Rarity_Star", new(1.15f, 0), new(1.4f, StarScale, Ease.OutBack)),
            Track.Scale("name/Image_name/variationTMP", new(1.4f, 0), new(1.6f, 1, Ease.OutBack)),
        },
    };

    static readonly TextStyle Outfit = Lettering.List with { Size = 40, MinSize = 24 };

    /// <summary>The stars stand on the ribbon below a name of this height. Their picture has room for five and begins at its left.</summary>
    public static Place StarsAt(float nameHeight, int stars) => Spot.At(166, 84 + nameHeight, 320, 68, (4 + 30 * stars) / 320f);

    public static SceneObject Build() => new("NEW_Catin")
    {
        Place = Place.Fill(),
        // Nothing below can be tapped while the card is still small.
        Components = { new Animator(moves), new Fill(SKColors.Transparent) },
        Children =
        {
            new SceneObject("BG")
            {
                Place = Place.Fill(),
                Children =
                {
                    Empty("card", Place.Fill()),
                    Empty("BG", Place.Fill()),
                    Kit.Piece("back", "61000000", Place.Fill()),
                },
            },
            new SceneObject("BGEffect") { Place = Place.Fill() },
            new SceneObject("Chara") { Place = GirlPlace.At(0.98f, 650, 1996) with { Rotation = 4 } },
            new SceneObject("name")
            {
                Place = Place.Fill(),
                Children =
                {
                    new SceneObject("Image_name")
                    {
                        Place = Spot.At(34, 84, 282, 742, 0, 0),
                        Components = { new Picture { TakesTaps = false } },
                        Children =
                        {
                            Kit.Piece("ribbon", "ui/name-slip", Place.Anchored(0, 0, 300, 84, 142, 0)),
                            new SceneObject("variationTMP")
                            {
                                Place = Place.Anchored(0, 0, 240, 90, 132, -96),
                                Components = { new Picture("ui/slip-word") { TakesTaps = false }, new Label("", Outfit) },
                            },
                        },
                    },
                    Empty("Rarity_Star", StarsAt(742, 3)),
                },
            },
            Kit.RoundButton("main_button_skip", "ui/sign-ahead", Spot.At(974, 1780, 116, 124)),
        },
    };

    /// <summary>A picture that depends on who comes.</summary>
    static SceneObject Empty(string name, Place place) => Kit.Icon(name, null, place);

    /// <summary>Gold leaf flies up as she leaps, the more the rarer she is, and goes on falling from above.</summary>
    public static SceneObject Particles(int rare) => new("NEW_Catin_Particle")
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("leap")
            {
                Place = Spot.At(620, 1000, 500, 500),
                Components =
                {
                    new Particles("fx/gold-leaf")
                    {
                        Burst = 18 * rare, Rate = 0, Life = (1, 2), Speed = (500, 1700), Direction = (0, 360),
                        Size = (1.2f, 2.6f), Spin = (-400, 400), Pull = new(0, -900),
                    },
                },
            },
            new SceneObject("fall")
            {
                Place = Place.Top(100, -60),
                Components =
                {
                    new Particles("fx/gold-leaf")
                    {
                        Rate = 3 + 2 * rare, Life = (3, 5), Speed = (120, 260), Direction = (250, 290), Size = (0.7f, 1.3f),
                        Sway = 40,
                    },
                },
            },
        },
    };
}

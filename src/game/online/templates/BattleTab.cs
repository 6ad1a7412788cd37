using SkiaSharp;

namespace Zuvanta.Online;

/// <summary>
/// The tab on which every match begins: the girl holds her cards, below her stand her rank and the stair of all ranks, and the largest
/// button lies where the thumb is. Places count from the screen's upper left corner.
/// </summary>
public static class BattleTab
{
    const int Cards = 8;

    /// <summary>Radius and angle of the fan in which she holds her cards.</summary>
    const float FanRadius = 420, FanSpread = 40;

    static readonly TextStyle Rank = new() { Font = FontRole.SerifBold, Size = 48, Color = Palette.Washi, Align = TextAlign.Left };
    static readonly TextStyle Main = new() { Font = FontRole.SerifBold, Size = 84, Color = Palette.White, LetterSpacing = 0.08f };
    static readonly TextStyle Heading = Lettering.Caption with { Color = Palette.PaleGold, Align = TextAlign.Left };
    static readonly TextStyle Slip = Lettering.Caption with { Color = Palette.Ink };
    static readonly TextStyle OnFlag = Lettering.Caption with { Color = Palette.White, Edge = new(Palette.Night, 3.5f), MinSize = 18 };

    public static SceneObject Build()
    {
        var tab = new BattleCanvas();
        var girl = new SceneObject("girl") { Place = Feet(540, 1254, 0.73f) };
        var bar = ScoreBar.Build(24, 926, 1042);
        var stair = RankStair.Build(24, 1222);
        var friends = Kit.IndigoButton("friendBattleButton", "友だち対戦", Place.Box(652, 1318, 404, 157));
        var rated = Kit.PrimaryButton("tamsuBattleButton", "ランク戦", Place.Box(24, 1542, 856, 165));
        return new("battle")
        {
            Place = Place.Fill(),
            Components = { tab },
            Children =
            {
                new SceneObject("mainPanel")
                {
                    Place = Place.Fill(),
                    Components = { new Group() },
                    Children =
                    {
                        Kit.Piece("stage", "Game/Stage0009/stage", Place.Fill()),
                        girl, Hand(),
                        Kit.Piece("rest", "ui/answer-rest", Place.Box(0, 878, 1080, 1042)),
                        bar, stair, friends, rated,
                    },
                },
            },
        };
    }

    /// <summary>Where a girl stands: her feet, and how large she is.</summary>
    static Place Feet(float x, float y, float scale) => Place.Anchored(0, 1, 0, 0, x, -(y - 760 * scale)) with { Scale = new(scale) };

    /// <summary>The cards in her hands, from our side.</summary>
    static SceneObject Hand() => new("hand")
    {
        Place = Place.Anchored(0, 1, 0, 0, 540, -872),
        Children = { Enumerable.Range(0, Cards).Select(static i =>
        {
            float turn = (i - (Cards - 1) / 2f) * FanSpread / (Cards - 1), angle = turn * MathF.PI / 180;
            return new SceneObject("card")
            {
                Place = Place.Centre(132, 216, FanRadius * MathF.Sin(angle), -FanRadius * (1 - MathF.Cos(angle))) with { Rotation = -turn },
                Components = { new Picture("61000000") { TakesTaps = false } },
            };
        }) },
    };
}

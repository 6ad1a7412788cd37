/*
 * Builds the scene of the yaku announcement in code: a logo, a number, a place for the cards and
 * beams of light, under one parent that fades as a whole. Build makes the parts first and then
 * hands their components to YakuAnime, which drives them. The logo and the light have clip players
 * of their own, since YakuAnime waits for the light's entrance and merely starts the logo's.
 */
namespace Zuvanta.Table;

/// <summary>The announcement of the earlier table, on plain beams of light.</summary>
public static class EarlierAnnouncement
{
    /// <summary>
    /// Full opacity comes at 0.2 seconds, while the shrinking from 1.6 to 1 goes on until 0.3.
    /// </summary>
    static readonly Clip Appear = new(0.3f) { Track.Alpha("", new(0, 0), new(0.2f, 1)), Track.Scale("", new(0, 1.6f), new(0.3f, 1, Ease.OutCubic)) };
    static readonly Clip Hidden = new(0) { Track.Alpha("", new KeyFrame(0, 0)) };

    public static SceneObject Build()
    {
        // The first digit stands at x 0 and the second at -54, to its left. At 60 wide, the two
        // boxes overlap by 6.
        const int digits = 2;
        var logo = new SceneObject("logo")
        {
            Place = Place.Centre(1000, 600, 0, 200),
            Components = { new Picture { TakesTaps = false }, Moves() },
        };
        var number = new SceneObject("number")
        {
            Place = Place.Centre(200, 100, 300, -120),
            Components = { new Group(), new NumObj() },
            Children = { Enumerable.Range(0, digits).Select(static place => Kit.Icon("digit", null, Place.Centre(60, 100, -54 * place), keepsAspect: true)) },
        };
        var cards = new SceneObject("cards") { Place = Place.Centre(1040, 390, 0, -440), Components = { new YakuCardGroup() } };
        var light = new SceneObject("light")
        {
            Place = Place.Fill(),
            Components = { Moves() },
            Children = { Flakes.Beams(Place.Centre(2400, 2400, 0, 200), Palette.PaleGold.WithAlpha(90)) },
        };
        var all = new SceneObject("all") { Place = Place.Fill(), Components = { new Group(), new Fill(Palette.Cover) }, Children = { light, logo, number, cards } };
        // The number's pictures are the first ten of the sheet; if it can't be loaded, the list is
        // empty.
        return new("YakuAnime")
        {
            Place = Place.Fill(),
            Components =
            {
                new GameInputTarget(),
                new YakuAnime
                {
                    allParent = all,
                    yakuCardGroup = cards.Get<YakuCardGroup>()!,
                    yakuLogoImages = [logo.Get<Picture>()!],
                    pointCount = number,
                    pointNumObj = number.Get<NumObj>()!,
                    pointNumSprites = Catalogue.LoadNow<SpriteSheet>("marks/round").Result is { } marks ? [.. marks.Take(10)] : [],
                    yakuCardObjPrefab = CardTemplates.YakuCard,
                    charaAnimation = light.Get<ClipPlayer>()!,
                    yakuAnimation = logo.Get<ClipPlayer>()!,
                },
            },
            Children = { all },
        };

        // The names must be those YakuAnime plays, its constants Enter and Rest.
        static ClipPlayer Moves() => new() { ["Play"] = Appear, ["Default"] = Hidden };
    }
}

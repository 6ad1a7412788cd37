/*
 * Builds one row of the yaku list, with example cards, name and note already in place. The points
 * stay empty and the icon and cover hidden until GameYakuView.FillRows sets them through the row's
 * GameYakuViewItemObj. That component finds them by the paths "titleArea/pointTMP",
 * "titleArea/icon" and "cover" and silently does nothing if a name differs.
 */
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>A row of the yaku list: the name, cards that make the yaku, and its points.</summary>
static class YakuRow
{
    /// <summary>
    /// TableWindows sizes its window by this: 16 rows make 1472, and with 192 for the rest 1664.
    /// </summary>
    public const float Height = 92;

    const float CardWidth = 51, CardHeight = 83;

    /// <summary>Room for the cards; where there are more they overlap.</summary>
    const float CardsWidth = 337;

    static readonly TextStyle Name = new() { Font = FontRole.SerifBold, Size = 42, Align = TextAlign.Left };
    static readonly TextStyle Note = Lettering.Caption with { Size = 27, Align = TextAlign.Left };
    static readonly TextStyle Points = new() { Font = FontRole.SerifBold, Size = 46, Color = Palette.Crimson, Align = TextAlign.Right };

    /// <summary>One way to make each yaku.</summary>
    static readonly Dictionary<Yakus, int[]> Examples = new()
    {
        [Yakus.Goko] = [3, 11, 31, 43, 47], [Yakus.Shiko] = [3, 11, 31, 47], [Yakus.AmeShiko] = [3, 11, 31, 43], [Yakus.Sanko] = [3, 11, 31],
        [Yakus.HanamideIppai] = [11, 35], [Yakus.TsukimideIppai] = [31, 35], [Yakus.Nomi] = [11, 31, 35], [Yakus.Inoshikacho] = [27, 39, 23],
        [Yakus.Akatan] = [2, 6, 10], [Yakus.Aotan] = [22, 34, 38], [Yakus.Akaaotan] = [2, 6, 10, 22, 34, 38],
        [Yakus.Tane] = [7, 15, 19, 30, 42], [Yakus.Tan] = [2, 14, 18, 26, 38], [Yakus.Kasu] = [0, 1, 4, 8, 12, 17, 20, 25, 32, 36],
        [Yakus.Teshi] = [36, 37, 38, 39], [Yakus.Kuttsuki] = [8, 9, 18, 19, 24, 25, 32, 35],
    };

    /// <summary>What the cards alone don't show.</summary>
    static readonly Dictionary<Yakus, string> Notes = new()
    {
        [Yakus.Sanko] = "雨のほかの光三枚", [Yakus.AmeShiko] = "雨と、ほかの光三枚",
        [Yakus.Teshi] = "配られて同じ月四枚", [Yakus.Kuttsuki] = "配られて二枚組だけ",
        [Yakus.Tane] = "五枚から", [Yakus.Tan] = "五枚から", [Yakus.Kasu] = "十枚から",
    };

    /// <summary>
    /// The yaku must have an entry in Examples, or the lookup throws; a note may be missing.
    /// Without one the name's box, 68 high, sits at 12 and is centred in the row; with one it moves
    /// up to -4 to make room.
    /// </summary>
    public static SceneObject Build(Yakus yaku) => new(yaku.ToString())
    {
        Place = Place.Centre(900, Height),
        Components =
        {
            new GameYakuViewItemObj
            {
                // A yaku that counts cards gets Type2, which puts "～" after its points.
                yaku = yaku,
                pointType = RuleSettingKoikoi.IsCounting(yaku) ? GameYakuViewItemObj.PointType.Type2 : GameYakuViewItemObj.PointType.Type1,
            },
        },
        Children =
        {
            new SceneObject("line") { Place = Place.Bottom(2), Components = { new Fill(Palette.Gold.WithAlpha(110)) { TakesTaps = false } } },
            Cards(Examples[yaku]),
            new SceneObject("titleArea")
            {
                Place = Place.Fill(),
                Children =
                {
                    Kit.Text("name", Rule.YAKU_NAMES[(int)yaku], Name, Place.Box(16, Notes.ContainsKey(yaku) ? -4 : 12, 270, 68)),
                    Kit.Text("note", Notes.GetValueOrDefault(yaku, ""), Note, Place.Box(16, 52, 280, 36)),
                    Kit.Text("pointTMP", "", Points, Place.Box(700, 12, 184, 68)),
                    new SceneObject("icon") { ActiveSelf = false, Place = Place.Box(650, 22, 48, 48), Components = { new Picture("ui/icon-event") { TakesTaps = false } } },
                },
            },
            new SceneObject("cover") { ActiveSelf = false, Place = Place.Fill(0, 2, 0, 4), Components = { new Fill(new SKColor(0xE9, 0xDF, 0xCA, 215)) { TakesTaps = false } } },
        },
    };

    static SceneObject Cards(int[] cards)
    {
        // The cards lie 6 apart as long as they fit. Up to six keep the step of 57, since 286 / 5
        // is 57.2; ten get 286 / 9, about 31.8, so that the last one ends at 337. Math.Max keeps
        // the divisor at 1 for one card or none.
        float step = Math.Min(CardWidth + 6, (CardsWidth - CardWidth) / Math.Max(1, cards.Length - 1));
        // The strip spans 300 to 637, between the name's box, which ends at 286, and the icon at
        // 650. It leaves 4.5 above and below the cards.
        return new("cards")
        {
            Place = Place.Box(300, (Height - CardHeight) / 2, CardsWidth, CardHeight),
            Children = { cards.Select((card, i) => Kit.Piece("card", CardManager.GetOwnFace(card), Place.Box(i * step, 0, CardWidth, CardHeight))) },
        };
    }
}

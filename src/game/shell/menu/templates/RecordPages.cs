/*
 * Turns a profile into a sequence of cards: match results first, then four totals, then as many
 * pages of yaku as are needed. Every card comes from Page, and the framed boxes on it from Ground.
 * The layouts count on the space that ProfilePage leaves for a card, 980 by 544. Missing numbers
 * count as 0 in the ring and the yaku counts, and go to ProfileTexts unchanged elsewhere.
 */
using SkiaSharp;
using Profile = Zuvanta.Api.OutGameAPIDataManager.UserProfileDataFormat;

namespace Zuvanta.Shell;

/// <summary>The pages on which a player's records stand.</summary>
static class RecordPages
{
    /// <summary>
    /// The fourth byte is opacity: 0xBF lets about a quarter of the panel show through. The three
    /// result colours have no fourth byte and are opaque.
    /// </summary>
    static readonly SKColor Field = new(0xE9, 0xDA, 0xBA, 0xBF), Line = new(0xC9, 0xA8, 0x73, 0xCC),
        Won = new(0xD9, 0x8F, 0x22), Lost = new(0x4F, 0x79, 0xA6), Drawn = new(0xA3, 0xB1, 0x4E);

    /// <summary>
    /// Eight is what fits in two columns: place 7 starts at 22 + 3 * 126 = 400 and ends at 518 of
    /// 544. A ninth would start at 526 and end at 644, below the card.
    /// </summary>
    const int YakuOfPage = 8;

    static readonly TextStyle Number = new() { Font = FontRole.SerifBold, Size = 50, Align = TextAlign.Right };

    /// <summary>
    /// The index in the inner Select starts again at 0 for each chunk, so it is the place on the
    /// page and not in the whole list: the tenth yaku stands on the second yaku page at place 1.
    /// The last page may hold fewer than eight.
    /// </summary>
    public static IEnumerable<SceneObject> Build(Profile profile) =>
        [Matches(profile), Life(profile), .. YakuRecord.All.Chunk(YakuOfPage).Select(kinds => Page(kinds.Select((yaku, place) => Kind(yaku, yaku.Count(profile) ?? 0, place))))];

    static SceneObject Matches(Profile profile)
    {
        // The three shares use the same colours as the dots in the result rows beside the ring,
        // which makes those rows its legend.
        var ring = new ShareRing([(profile.win_cnt ?? 0, Won), (profile.lose_cnt ?? 0, Lost), (profile.draw_cnt ?? 0, Drawn)]) { TakesTaps = false };
        return Page(
            Kit.Piece("ring", "ui/record-ring", Place.Box(38, 40, 300, 308),
                new SceneObject("shares") { Place = Place.Box(0, 0, 300, 300), Components = { ring } },
                Kit.Text("caption", "勝率", Lettering.Caption with { Size = 32 }, Place.Box(50, 78, 200, 44)),
                Kit.Text("WinRate", ProfileTexts.WinRate(profile.battle_cnt, profile.win_cnt, profile.lose_cnt),
                    Lettering.Sum with { Size = 52, MinSize = 34 }, Place.Box(64, 126, 172, 76))),
            Result("WinCount", "勝ち", profile.win_cnt, Won, 0), Result("LoseCount", "負け", profile.lose_cnt, Lost, 1), Result("DrawCount", "引き分け", profile.draw_cnt, Drawn, 2),
            Best("MostMonNum", "最高得点", ProfileTexts.Plain(profile.max_mon) + "文", 0),
            Best("MostWinsNum", "最多連勝", ProfileTexts.Plain(profile.max_renzoku_win_cnt) + "連勝", 1),
            Best("MostZeniNum", "最高コイン", ProfileTexts.Plain(profile.max_zeni), 2));
    }

    static SceneObject Life(Profile profile) => Page(
        Sum("LoginDays", "ui/icon-calendar", "ログイン", ProfileTexts.Plain(profile.login_days), "日", 0),
        Sum("BattleCount", "ui/icon-battle", "対戦", ProfileTexts.Plain(profile.battle_cnt), "回", 1),
        Sum("TamsuClothesCount", "ui/icon-outfit", "衣装", ProfileTexts.Plain(profile.variation_num), "着", 2),
        Sum("PlayerScore", "ui/icon-ranking", "ランクの点", ProfileTexts.Plain(profile.player_score), "", 3));

    /// <summary>
    /// The params sequence lets callers pass either single objects, as Matches does, or one whole
    /// query, as Build does.
    /// </summary>
    static SceneObject Page(params IEnumerable<SceneObject> contents) => new("recordCard") { Place = Place.Fill(), Children = { contents } };

    static SceneObject Result(string name, string word, int? count, SKColor color, int row)
    {
        // Rows are 80 high with a step of 84, so the third spans 222 to 302 and stays clear of the
        // boxes that begin at 392.
        float top = 54 + row * 84;
        return new(name)
        {
            Place = Place.Box(390, top, 546, 80),
            Children =
            {
                new SceneObject("dot") { Place = Place.Box(0, 22, 26, 26), Components = { new Fill(color) { Radius = 13, TakesTaps = false } } },
                Kit.Text("caption", word, Lettering.Name with { Align = TextAlign.Left }, Place.Box(42, 6, 240, 60)),
                Kit.Text("value", ProfileTexts.Grouped(count) + "回", Number, Place.Box(260, 4, 280, 64)),
                new SceneObject("line") { Place = Place.Bottom(2), Components = { new Fill(Line) { TakesTaps = false } } },
            },
        };
    }

    /// <summary>
    /// Three boxes of 292 with a step of 312 leave 20 between them; the last ends at 948.
    /// </summary>
    static SceneObject Best(string name, string word, string value, int place) => Ground(name, Place.Box(32 + place * 312, 392, 292, 136),
        Kit.Text("caption", word, Lettering.Caption, Place.Top(44, 14, 10)), Kit.Text("value", value, Lettering.Sum with { Size = 54 }, Place.Top(74, 54, 14)));

    /// <summary>
    /// Whole-number division gives the row and the remainder the column: place 3 goes to 496, 280.
    /// The unit is shrunk by markup, so this style must keep its tags. An empty unit, as for
    /// PlayerScore, leaves just a space.
    /// </summary>
    static SceneObject Sum(string name, string icon, string word, string value, string unit, int place) =>
        Ground(name, Place.Box(26 + place % 2 * 470, 30 + place / 2 * 250, 458, 236),
        Kit.Piece("icon", icon, Place.Box(26, 46, 148, 148)),
        Kit.Text("caption", word, Lettering.Caption with { Size = 36, Align = TextAlign.Right }, Place.Box(190, 34, 240, 54)),
        Kit.Text("value", $"{value}<size=46%> {unit}</size>", Lettering.Sum with { Size = 84, Align = TextAlign.Right }, Place.Box(180, 96, 252, 110)));

    /// <summary>
    /// The hand is enlarged about its top left corner, so that corner stays at 24, 14 and the
    /// growth goes right and down. A count of 0 is shown in the softer ink.
    /// </summary>
    static SceneObject Kind(YakuRecord yaku, int count, int place) => Ground("Yaku", Place.Box(26 + place % 2 * 470, 22 + place / 2 * 126, 458, 118),
        Kit.Text("caption", yaku.Word, Lettering.Caption with { Size = 34, Align = TextAlign.Right }, Place.Box(214, 8, 222, 44)),
        yaku.Hand(Place.Box(24, 14, YakuRecord.Width, YakuRecord.Height).WithPivot(0, 1) with { Scale = new(1.3f) }),
        Kit.Text("value", ProfileTexts.Grouped(count), Lettering.Sum with { Size = 58, Align = TextAlign.Right, Color = count > 0 ? Palette.Crimson : Palette.SoftInk },
            Place.Box(214, 46, 222, 68)));

    /// <summary>
    /// TakesTaps is off so that the boxes don't keep taps from the carousel that lies behind the
    /// cards.
    /// </summary>
    static SceneObject Ground(string name, Place place, params IEnumerable<SceneObject> contents) => new(name)
    {
        Place = place,
        Components = { new Fill(Field) { Radius = 18, TakesTaps = false } },
        Children = { contents },
    };
}

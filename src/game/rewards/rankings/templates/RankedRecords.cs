/*
 * Turns a player's profile into pages of record fields. Build makes one page for the matches and
 * then cuts YakuRecord.All into pages of up to four; Matches and Yaku both end in Entry, which
 * draws a field, and Page sets the fields out in two columns. Nothing is kept between calls.
 */
using SkiaSharp;

namespace Zuvanta.Rewards;

/// <summary>The pages on which another player's records stand: the matches, and four yaku on each of the others.</summary>
static class RankedRecords
{
    /// <summary>
    /// Page sets two fields side by side, so four make two rows; a fifth would begin a third row.
    /// </summary>
    const int FieldsOfPage = 4;
    const float Width = 458, Height = 250;

    static readonly SKColor Field = new(0xE9, 0xDA, 0xBA, 0xBF);

    public static IEnumerable<SceneObject> Build(UserProfileDataFormat profile) =>
    [
        Page(Matches("勝利", "ui/icon-battle", Count(profile.win_cnt)), Matches("引き分け", "ui/icon-friend", Count(profile.draw_cnt)),
            Matches("敗北", "ui/icon-daruma", Count(profile.lose_cnt)), Matches("勝率", "ui/icon-star", WinRate(profile))),
        .. YakuRecord.All.Chunk(FieldsOfPage).Select(yaku => Page(yaku.Select(each => Yaku(each, Count(each.Count(profile)))))),
    ];

    /// <summary>How many of the decided matches were won.</summary>
    public static string WinRate(UserProfileDataFormat profile)
    {
        // If either count is null, the sum is null, the pattern fails and the rate is 0, just as
        // when no match was decided; so win_cnt is read only when it is known. Draws don't count:
        // 3 wins, 1 loss and 5 draws give 300 / 4, shown as 75.00.
        float rate = profile.win_cnt + profile.lose_cnt is > 0 and int decided ? profile.win_cnt!.Value * 100f / decided : 0;
        return rate.ToString("F2") + "<size=46%>％</size>";
    }

    /// <summary>One that isn't known stays empty.</summary>
    static string Count(int? number) => number is { } known ? $"{known:N0}<size=46%>回</size>" : "";

    static SceneObject Page(params IEnumerable<SceneObject> fields)
    {
        var page = new SceneObject("text_record_group") { Place = Place.Fill() };
        foreach (var (place, field) in fields.Index())
        {
            // Even places go left, odd ones right: field 3 gets x = 26 + 470 = 496 and y = 18 +
            // 262 = 280.
            field.Rect.Place = Place.Box(26 + place % 2 * (Width + 12), 18 + place / 2 * (Height + 12), Width, Height);
            page.Children.Add(field);
        }
        return page;
    }

    static SceneObject Matches(string word, string icon, string count) => Entry(word, count, Kit.Icon("icon", icon, Place.Box(28, 86, 130, 130)));

    /// <summary>
    /// The pivot is a corner, so the hand grows by 1.75 from there and not about its middle.
    /// </summary>
    static SceneObject Yaku(YakuRecord yaku, string count) =>
        Entry(yaku.Word, count, yaku.Hand(Place.Box(32, 96, YakuRecord.Width, YakuRecord.Height).WithPivot(0, 1) with { Scale = new(1.75f) }));

    static SceneObject Entry(string word, string count, SceneObject picture) => new("group")
    {
        Components = { new Fill(Field) { Radius = 18, TakesTaps = false } },
        Children =
        {
            Kit.Text("caption", word, Lettering.List with { Size = 42, Align = TextAlign.Left }, Place.Box(26, 12, 400, 60)),
            picture,
            Kit.Text("text_number", count, Lettering.Sum with { Size = 66, MinSize = 34, Align = TextAlign.Right }, Place.Box(262, 146, 174, 88)),
        },
    };
}

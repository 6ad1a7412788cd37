namespace Zuvanta.Items;

/// <summary>A yaku as it stands among a player's records: its name, cards that make it, and how often she has made it.</summary>
/// <param name="Cards">By month and place; without one for a card that may be any.</param>
public sealed record YakuRecord(string Word, Func<UserProfileDataFormat, int?> Count, params string[] Cards)
{
    const string Back = "61000000";

    /// <summary>Of a hand of cards.</summary>
    public const float Width = 134, Height = 68;

    public static readonly YakuRecord[] All =
    [
        new("五光", static profile => profile.goko_cnt, "010", "030", "080", "110", "120"), new("四光", static profile => profile.siko_cnt, "010", "030", "080", "120"),
        new("雨四光", static profile => profile.amesiko_cnt, "010", "030", "110", "080"), new("三光", static profile => profile.sanko_cnt, "010", "030", "080"),
        new("猪鹿蝶", static profile => profile.inosika_cnt, "070", "100", "060"), new("ぶっく", static profile => profile.book_cnt, "011", "061", "021", "091"),
        new("赤短", static profile => profile.red_cnt, "011", "021", "031"), new("青短", static profile => profile.blue_cnt, "061", "091", "101"),
        new("のみ", static profile => profile.nomi_cnt, "030", "080", "090"), new("月見で一杯", static profile => profile.tsukimi_cnt, "080", "090"),
        new("花見で一杯", static profile => profile.hanami_cnt, "030", "090"), new("たね", static profile => profile.tane_cnt, "020", "040", "050"),
        new("たん", static profile => profile.tan_cnt, "041", "051", "071"), new("かす", static profile => profile.kasu_cnt, "012", "042", "082"),
        new("手四", static profile => profile.tesi_cnt, "", "", "", ""), new("くっつき", static profile => profile.kuttuki_cnt, "", "", "", ""),
    ];

    /// <summary>Its cards as one holds them.</summary>
    public SceneObject Hand(Place place)
    {
        const float width = 42;
        float step = Math.Min(30, (Width - width) / (Cards.Length - 1));
        return new("cards")
        {
            Place = place,
            Children =
            {
                Cards.Select((card, number) => Kit.Piece("card", card.Length > 0 ? "62000" + card : Back,
                    Place.Box(number * step, 0, width, Height) with { Rotation = ((Cards.Length - 1) / 2f - number) * 3 })),
            },
        };
    }
}

namespace Zuvanta.Bridge;

// What the views show of yaku: names, and the cards to highlight.
public static partial class Rule
{
    const ulong January = 0xF;

    /// <summary>By <see cref="Yakus"/>; empty where only the engine knows the yaku.</summary>
    public static readonly string[] YAKU_NAMES =
    [
        "五光", "四光", "雨四光", "三光", "", "", "花見で一杯", "月見で一杯", "のみ", "猪鹿蝶", "", "赤短", "青短", "", "", "ぶっく", "",
        "", "", "", "", "", "", "", "", "", "", "", "", "たね", "たん", "かす", "手四", "くっつき",
    ];

    static readonly ulong FiveBrights = Cards.cardsTwentyPoints;
    static readonly ulong DryBrights = FiveBrights & ~Set(43);
    static readonly ulong PoemRibbons = Set(2, 6, 10);
    static readonly ulong BlueRibbons = Set(22, 34, 38);
    static readonly ulong RedRibbons = Set(14, 18, 26);

    static readonly Dictionary<Yakus, ulong> YakuCards = new()
    {
        [Yakus.Goko] = FiveBrights, [Yakus.Shiko] = FiveBrights, [Yakus.AmeShiko] = FiveBrights, [Yakus.Sanko] = DryBrights,
        [Yakus.Matsukiribozu] = Set(3, 31, 47), [Yakus.Omotesugawara] = Set(3, 7, 11),
        [Yakus.HanamideIppai] = Set(11, 35), [Yakus.TsukimideIppai] = Set(31, 35), [Yakus.Nomi] = Set(11, 31, 35),
        [Yakus.Inoshikacho] = Set(23, 27, 39), [Yakus.Gotori] = Set(7, 15, 30),
        [Yakus.Akatan] = PoemRibbons, [Yakus.Aotan] = BlueRibbons, [Yakus.Akaaotan] = PoemRibbons | BlueRibbons, [Yakus.Kusa] = RedRibbons,
        [Yakus.Nanatan] = PoemRibbons | BlueRibbons | RedRibbons, [Yakus.Rokutan] = PoemRibbons | BlueRibbons | RedRibbons,
        [Yakus.Tane] = Cards.cardsTenPoints, [Yakus.Tan] = Cards.cardsFivePoints, [Yakus.Kasu] = Cards.cardsOnePoint,
    };

    /// <summary>The cards that make up a yaku by the rules of the current game. The two dealt yaku depend on the hand: ask below.</summary>
    public static ulong GetYakuCards(Yakus yaku)
    {
        ulong cards;
        if (yaku is >= Yakus.Shima01 and <= Yakus.Shima12) cards = January << (4 * (yaku - Yakus.Shima01));
        else if (!YakuCards.TryGetValue(yaku, out cards))
        {
            Log.Error("unkhown Yaku Carda. yaku = " + yaku);
            return 0;
        }
        var rule = GlobalStates.think.m_bw?.rule;
        if (rule is { fWildLightning: true } && yaku <= Yakus.Shima12) cards |= Set(40);
        if (rule is { fMultipleSake: true } && yaku == Yakus.Kasu) cards |= Set(35);
        return cards;
    }

    /// <summary>Whether all four cards of a month are in the set.</summary>
    public static bool CheckTeshi(ulong cards) => GetTeshiYakuCards(cards) != 0;

    /// <summary>Whether the set is a hand of four pairs.</summary>
    public static bool CheckKuttuki(ulong cards) =>
        PopCount(cards) == 8 && Months(cards).All(static month => PopCount(month) is 0 or 2);

    /// <summary>The latest month that is complete in a hand.</summary>
    public static ulong GetTeshiYakuCards(ulong hand) => Months(hand).FirstOrDefault(static month => PopCount(month) == 4);

    /// <summary>The months of which a hand holds two or four cards.</summary>
    public static ulong GetKuttsukiYakuCards(ulong hand) =>
        Months(hand).Where(static month => PopCount(month) is 2 or 4).Aggregate(0UL, static (all, month) => all | month);

    /// <summary>The part of a set that belongs to each month, December first.</summary>
    static IEnumerable<ulong> Months(ulong cards)
    {
        for (int month = 11; month >= 0; month--) yield return cards & January << (4 * month);
    }

    static ulong Set(params int[] cards) => CardListToCards(cards);
}

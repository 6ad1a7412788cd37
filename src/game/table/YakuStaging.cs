namespace Zuvanta.Table;

/// <summary>What belongs to each yaku when it is announced: its logo, the number of its line, the cards that make it and its points.</summary>
static class YakuStaging
{
    /// <summary>By yaku; those that aren't listed have neither logo nor voice.</summary>
    static readonly Dictionary<Yakus, (string Logo, int Voice)> table = new()
    {
        [Yakus.Goko] = ("yaku_gokou", 1070),
        [Yakus.Shiko] = ("yaku_youkou", 1080),
        [Yakus.AmeShiko] = ("yaku_ameyoukou", 1090),
        [Yakus.Sanko] = ("yaku_sankou", 1100),
        [Yakus.HanamideIppai] = ("yaku_hanami", 1110),
        [Yakus.TsukimideIppai] = ("yaku_tukimi", 1120),
        [Yakus.Nomi] = ("yaku_nomi", 1130),
        [Yakus.Inoshikacho] = ("yaku_inosikatyou", 1140),
        [Yakus.Akatan] = ("yaku_akatan", 1150),
        [Yakus.Aotan] = ("yaku_aotan", 1160),
        [Yakus.Akaaotan] = ("yaku_buku", 1170),
        [Yakus.Tane] = ("yaku_tane", 1180),
        [Yakus.Tan] = ("yaku_tan", 1190),
        [Yakus.Kasu] = ("yaku_kasu", 1200),
        [Yakus.Teshi] = ("yaku_teyotu", 1210),
        [Yakus.Kuttsuki] = ("yaku_kutuki", 1220),
    };

    /// <summary>Empty for none.</summary>
    public static string LogoOf(Yakus yaku) => table.TryGetValue(yaku, out var staging) ? staging.Logo : "";

    /// <summary>0 for none.</summary>
    public static int VoiceOf(Yakus yaku) => table.TryGetValue(yaku, out var staging) ? staging.Voice : 0;

    /// <summary>The cards to show and the points: of the captured cards, or of the hand that was dealt with the yaku.</summary>
    public static (ulong Cards, int Points) Find(Yakus yaku, ulong captured)
    {
        var think = GlobalStates.think;
        return yaku switch
        {
            Yakus.Teshi => (Rule.GetTeshiYakuCards(HandOf(think.GetTeshiPlayer())), think.m_bw.rule.tDealtYakuPoints[(int)yaku]),
            Yakus.Kuttsuki => (Rule.GetKuttsukiYakuCards(HandOf(think.GetKuttukiPlayer())), think.m_bw.rule.tDealtYakuPoints[(int)yaku]),
            _ => (captured & Rule.GetYakuCards(yaku), think.m_yakuMatch[think.m_playerToMove, (int)yaku]),
        };

        ulong HandOf(int player) => player < 0 ? 0 : think.m_hand[player];
    }
}

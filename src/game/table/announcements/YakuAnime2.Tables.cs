namespace Zuvanta.Table;

// What belongs to each yaku.
public sealed partial class YakuAnime2
{
    /// <summary>Names of the logos by <see cref="Yakus"/>; empty for none.</summary>
    public static readonly string[] yakuLogoFileNames =
    [
        "yaku_gokou", "yaku_youkou", "yaku_ameyoukou", "yaku_sankou", "", "", "yaku_hanami", "yaku_tukimi", "yaku_nomi",
        "yaku_inosikatyou", "", "yaku_akatan", "yaku_aotan", "", "", "yaku_buku", "",
        "", "", "", "", "", "", "", "", "", "", "", "", "yaku_tane", "yaku_tan", "yaku_kasu", "yaku_teyotu", "yaku_kutuki",
    ];

    /// <summary>Numbers of the lines that name a yaku; 0 for none.</summary>
    public static readonly int[] YakuVoiceIDs =
    [
        1070, 1080, 1090, 1100, 0, 0, 1110, 1120, 1130, 1140, 0, 1150, 1160, 0, 0, 1170, 0,
        0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1180, 1190, 1200, 1210, 1220,
    ];

    /// <summary>The cards that make a yaku and its points: of the captured cards, or of the hand that was dealt with it.</summary>
    static (ulong Cards, int Points) FindCards(Yakus yaku, ulong captured)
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

/*
 * Builds two complete rule sets, a new object at each call, so a caller can change one without
 * touching another's. Flags and yaku have to be settled before yc or Counters is first read,
 * because CRules builds both once from the record and keeps them. Both sets satisfy
 * YakuCounters.Covers: no wild card, Teshi and Kuttsuki at most at the deal, and no more than 16
 * active yaku.
 */
using static Zuvanta.Engine.Yakus;

namespace Zuvanta.Engine;

/// <summary>The engine's own rule sets of the two games, to try it with. Matches bring rules of their own.</summary>
internal static class ReferenceRules
{
    /// <summary>
    /// Nomi hides the two yaku that lie within it, so Curtain, Moon and SakeCup bring 10, not 20.
    /// </summary>
    public static CRules RulesOfKoiKoi() =>
        new CRules
        {
            Players = 2,
            PlayerCards = 8,
            TableCards = 8,
            Rounds = 12,
            fKoiKoi = true,
            fDoubleKoiKoi = true,
            DoubleThreshold = 7,
            NoYakuPoints = 5,
            fTeshiOnTable = true,
        }
        .ActivateYaku(Goko, 10)
        .ActivateYaku(Shiko, 8)
        .ActivateYaku(AmeShiko, 7)
        .ActivateYaku(Sanko, 6)
        .ActivateYaku(HanamideIppai, 5)
        .ActivateYaku(TsukimideIppai, 5)
        .ActivateYaku(Nomi, 10)
        .ActivateYaku(Inoshikacho, 6)
        .ActivateYaku(Akatan, 6)
        .ActivateYaku(Aotan, 6)
        .ActivateYaku(Akaaotan, 12)
        .ActivateYaku(Tane, 1)
        .ActivateYaku(Tan, 1)
        .ActivateYaku(Kasu, 1)
        .ActivateDealtYaku(Teshi, 6)
        .ActivateDealtYaku(Kuttsuki, 6);

    /// <summary>
    /// Hands, draws and table use the whole pack, 3 * 7 * 2 + 6 = 48, so one more card would fail
    /// CanBeDealt. The 16 active yaku fill the lanes of YakuCounters; with another, Covers is
    /// false.
    /// </summary>
    public static CRules RulesOfHanaAwase() =>
        new CRules
        {
            Players = 3,
            PlayerCards = 7,
            TableCards = 6,
            Rounds = 12,
            fFuke = true,
            fOyaNakaHacchoBikiJyuccho = true,
            OyaNakaHacchoBikiJyucchoPoints = 30,
            fAmeShimaNoYaku = true,
            fAmenagare = true,
            fKirinagare = true,
            fTeshiOnTable = true,
        }
        .ActivateYaku(Goko, 200)
        .ActivateYaku(Shiko, 60)
        .ActivateYaku(Matsukiribozu, 20)
        .ActivateYaku(Omotesugawara, 30)
        .ActivateYaku(HanamideIppai, 20)
        .ActivateYaku(TsukimideIppai, 20)
        .ActivateYaku(Nomi, 30)
        .ActivateYaku(Inoshikacho, 20)
        .ActivateYaku(Akatan, 40)
        .ActivateYaku(Aotan, 40)
        .ActivateYaku(Nanatan, 40)
        .ActivateYaku(Rokutan, 30)
        .ActivateYaku(Kusa, 20)
        .ActivateYaku(Shima04, 20)
        .ActivateYaku(Shima11, 20)
        .ActivateYaku(Shima12, 20);
}

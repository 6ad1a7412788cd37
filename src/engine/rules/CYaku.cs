/*
 * Turns a rule set's choices into card masks and limits, one value per yaku, and tests piles
 * against them by counting bits. CYakuCollection calls Of for each yaku, keeps the results and
 * settles which yaku hide others. YakuCounters reads the same masks and limits, so a new condition
 * in Match has to be carried over there.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using static Zuvanta.Engine.Yakus;

namespace Zuvanta.Engine;

/// <summary>
/// How one yaku is recognised under one set of rules: how many of its cards must be there, and which others must or mustn't be.
/// </summary>
internal readonly record struct CYaku(Yakus Id, ulong Cards, int Least, int Most = 48, ulong Forbidden = 0, ulong AnyOf = ~0UL, bool Grows = false)
{
    const ulong Crane = 1UL << 3, Curtain = 1UL << 11, Moon = 1UL << 31, RainMan = 1UL << 43, Phoenix = 1UL << 47;
    const ulong Warbler = 1UL << 7, Cuckoo = 1UL << 15, Geese = 1UL << 30;
    const ulong Butterflies = 1UL << 23, Boar = 1UL << 27, Deer = 1UL << 39;
    const ulong SakeCup = 1UL << 35, Lightning = 1UL << 40, RainRibbon = 1UL << 41;
    const ulong DryBrights = Crane | Curtain | Moon | Phoenix;
    const ulong Poems = 1UL << 2 | 1UL << 6 | 1UL << 10;
    const ulong Blues = 1UL << 22 | 1UL << 34 | 1UL << 38;
    const ulong Reds = 1UL << 14 | 1UL << 18 | 1UL << 26;
    const ulong DryRibbons = Engine.Cards.cardsFivePoints & ~RainRibbon;

    public static CYaku Of(Yakus id, CRules rules)
    {
        // The lightning joins a yaku's cards as one more to count, while the number needed stays:
        // two of Poems and the lightning make the 3 of Akatan.
        ulong wild = rules.fWildLightning ? Lightning : 0;
        ulong spoilers = (rules.fAmenagare ? RainMan : 0) | (rules.fKirinagare ? Phoenix : 0);
        // Upper limits keep neighbours apart: all of DryBrights with a wild lightning count 5, too
        // many for Shiko but enough for Goko.
        return id switch
        {
            Goko => new(id, DryBrights | RainMan | wild, 5),
            Shiko => new(id, DryBrights | wild, 4, 4, Forbidden: RainMan),
            AmeShiko => new(id, DryBrights | wild, 3, 3, AnyOf: RainMan | wild),
            Sanko => new(id, DryBrights | wild, 3, 3, Forbidden: RainMan),
            Matsukiribozu => new(id, Crane | Moon | Phoenix | wild, 3),
            Omotesugawara => new(id, Crane | Warbler | Curtain | wild, 3),
            HanamideIppai => new(id, Curtain | SakeCup | wild, 2, Forbidden: spoilers),
            TsukimideIppai => new(id, Moon | SakeCup | wild, 2, Forbidden: spoilers),
            Nomi => new(id, Curtain | Moon | SakeCup | wild, 3, Forbidden: spoilers),
            Inoshikacho => new(id, Butterflies | Boar | Deer | wild, 3),
            Gotori => new(id, Warbler | Cuckoo | Geese | wild, 3),
            Akatan => new(id, Poems | wild, 3),
            Aotan => new(id, Blues | wild, 3),
            Nanatan => new(id, DryRibbons | wild, 7),
            Rokutan => new(id, DryRibbons | wild, 6, 6),
            Akaaotan => new(id, Poems | Blues | wild, 6),
            Kusa => new(id, Reds | wild, 3),
            >= Shima01 and <= Shima12 => new(id, CardSets.January << 4 * (id - Shima01) | wild, 4, 4),
            Tane => new(id, Engine.Cards.cardsTenPoints, 5, Grows: true),
            Tan => new(id, Engine.Cards.cardsFivePoints, 5, Grows: true),
            Kasu => new(id, Engine.Cards.cardsOnePoint | (rules.fMultipleSake ? SakeCup : 0), 10, Grows: true),
            _ => new(id, Engine.Cards.cardsAll, 0),
        };
    }

    /// <summary>0 when the cards don't make the yaku, else 1, and 1 more for each card too many of a yaku that grows.</summary>
    [MethodImpl(Hot.Path)]
    public int Match(ulong cards)
    {
        // Of lets these two need 0 cards, so the count below would pass any pile with a card in
        // it; they have to be decided first.
        if (Id == Teshi) return CardSets.HasFullMonth(cards) ? 1 : 0;
        if (Id == Kuttsuki) return CardSets.HasOnlyPairs(cards) ? 1 : 0;

        int count = BitOperations.PopCount(cards & Cards);
        if (count < Least || count > Most || (cards & Forbidden) != 0 || (cards & AnyOf) == 0) return 0;
        // Twelve cards of Kasu give 12 - 10 + 1 = 3. AnyBetter compares these values, so a further
        // card improves a yaku that grows, while any other stays at 1.
        return Grows ? count - Least + 1 : 1;
    }
}

using System.Runtime.CompilerServices;
using static Zuvanta.Engine.Yakus;

namespace Zuvanta.Engine;

/// <summary>All yaku as one set of rules reads them, and which of them count.</summary>
internal sealed class CYakuCollection
{
    /// <summary>A yaku that is made hides a lesser one that lies within it.</summary>
    static readonly (Yakus Excluding, Yakus Excluded)[] tExclusions =
    [
        (Nomi, HanamideIppai),
        (Nomi, TsukimideIppai),
        (Akaaotan, Akatan),
        (Akaaotan, Aotan),
        (Matsukiribozu, Sanko),
        (Shiko, Matsukiribozu),
        (Goko, Matsukiribozu),
    ];

    readonly CRules rules;
    readonly CYaku[] all = new CYaku[(int)Yakus.Yakus];

    /// <summary>The yaku that count during play, highest index first.</summary>
    public CYaku[] Active { get; }

    /// <summary>The yaku that count in a hand at the deal, highest index first.</summary>
    public CYaku[] Dealt { get; }

    public CYaku this[Yakus yaku] => all[(int)yaku];

    public CYakuCollection(CRules rules)
    {
        this.rules = rules;
        for (int y = 0; y < all.Length; y++) all[y] = CYaku.Of((Yakus)y, rules);
        Active = [.. all.Where(yaku => rules.IsYakuActive((int)yaku.Id)).Reverse()];
        Dealt = [.. all.Where(yaku => rules.IsDealtYakuActive((int)yaku.Id)).Reverse()];
    }

    public static bool Excludes(Yakus excluding, Yakus excluded) => tExclusions.Contains((excluding, excluded));

    /// <summary>Whether another active yaku that the cards make hides this one.</summary>
    [MethodImpl(Hot.Path)]
    public bool YakuExcluded(Yakus yaku, ulong cards)
    {
        foreach (var (excluding, excluded) in tExclusions)
            if (excluded == yaku && rules.IsYakuActive((int)excluding) && this[excluding].Match(cards) != 0)
                return true;
        return false;
    }

    /// <summary>The yaku's value on the cards, 0 also when another yaku hides it.</summary>
    [MethodImpl(Hot.Path)]
    public int Match(Yakus yaku, ulong cards)
    {
        int value = this[yaku].Match(cards);
        return value != 0 && YakuExcluded(yaku, cards) ? 0 : value;
    }

    /// <summary>Whether <paramref name="after"/> raises the value of some active yaku over <paramref name="before"/>.</summary>
    [MethodImpl(Hot.Path)]
    public bool AnyBetter(ulong before, ulong after)
    {
        if (before == after) return false;
        foreach (ref readonly var yaku in Active.AsSpan())
        {
            int value = yaku.Match(after);
            if (value != 0 && value > yaku.Match(before)) return true;
        }
        return false;
    }
}

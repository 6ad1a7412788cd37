using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Zuvanta.Engine;

/// <summary>
/// Counts towards all yaku at once: each yaku is a byte, each captured card adds its weights to all of them,
/// and one comparison tells which yaku are made.
/// </summary>
internal sealed class YakuCounters
{
    /// <summary>More than any count, so that a card which spoils a yaku lifts it out of reach.</summary>
    const byte Spoiled = 64;

    /// <summary>A count that no pile reaches.</summary>
    const byte Never = 200;

    readonly Vector128<byte> least, span, grows, reach;
    readonly Vector128<byte>[] weights = new Vector128<byte>[64];
    readonly int[] cardValues = [.. Enumerable.Range(0, 64).Select(card => CCleverPlayer.CleverCardValue(1UL << card))];

    /// <summary>Weights and values of all sets of cards of one month, 16 for each month; the last place is that of no cards.</summary>
    readonly Vector128<byte>[] setWeights = new Vector128<byte>[16 * 16 + 1];

    readonly int[] setValues = new int[16 * 16 + 1];
    readonly int[] points = new int[Vector128<byte>.Count];
    readonly uint[] excludes = new uint[Vector128<byte>.Count];

    /// <summary>The cards that count towards each yaku, or spoil it.</summary>
    readonly ulong[] concerned = new ulong[Vector128<byte>.Count];

    /// <summary>The counts that each yaku begins with.</summary>
    public Vector128<byte> Least => least;

    public YakuCounters(CYakuCollection yakus, ReadOnlySpan<int> yakuPoints)
    {
        for (int lane = 0; lane < yakus.Active.Length; lane++)
        {
            var yaku = yakus.Active[lane];
            // A yaku that also needs one of certain cards counts its own double, so that only the odd sum makes it.
            bool odd = yaku.AnyOf != ~0UL;
            int weight = odd ? 2 : 1;
            int first = yaku.Least * weight + (odd ? 1 : 0);
            int last = Math.Min(yaku.Most, BitOperations.PopCount(yaku.Cards)) * weight + (odd ? 1 : 0);
            for (int card = 0; card < 48; card++)
            {
                ulong set = 1UL << card;
                int sum = ((yaku.Cards & set) != 0 ? weight : 0) + (odd && (yaku.AnyOf & set) != 0 ? 1 : 0) + ((yaku.Forbidden & set) != 0 ? Spoiled : 0);
                weights[card] = weights[card].WithElement(lane, (byte)sum);
                if (sum != 0) concerned[lane] |= set;
            }
            least = least.WithElement(lane, (byte)first);
            span = span.WithElement(lane, (byte)(last - first));
            reach = reach.WithElement(lane, (byte)weight);
            grows = grows.WithElement(lane, yaku.Grows ? byte.MaxValue : (byte)0);
            points[lane] = yakuPoints[(int)yaku.Id];
            for (int other = 0; other < yakus.Active.Length; other++)
                if (CYakuCollection.Excludes(yaku.Id, yakus.Active[other].Id)) excludes[lane] |= 1u << other;
        }
        for (int lane = yakus.Active.Length; lane < Vector128<byte>.Count; lane++) least = least.WithElement(lane, Never);

        for (int place = 0; place < 16 * 16; place++)
        {
            ulong cards = (ulong)(place & 15) << (place >> 4 << 2);
            setWeights[place] = Add(default, cards);
            for (; cards != 0; cards &= cards - 1) setValues[place] += ValueOf(cards);
        }
    }

    /// <summary>Whether the yaku of these rules can be counted so: not too many, none of whole months, no wild card.</summary>
    public static bool Covers(CRules rules) =>
        rules.yc.Active.Length <= Vector128<byte>.Count
        && !rules.IsYakuActive((int)Yakus.Teshi)
        && !rules.IsYakuActive((int)Yakus.Kuttsuki)
        && !rules.fWildLightning;

    /// <summary>A pile's counts with more cards.</summary>
    [MethodImpl(Hot.Core)]
    public Vector128<byte> Add(Vector128<byte> counts, ulong cards)
    {
        for (; cards != 0; cards &= cards - 1) counts += weights[BitOperations.TrailingZeroCount(cards)];
        return counts;
    }

    /// <summary>The same for cards of one month, or none.</summary>
    [MethodImpl(Hot.Core)]
    public Vector128<byte> AddSet(Vector128<byte> counts, ulong cards) =>
        counts + Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(setWeights), PlaceOf(cards));

    /// <summary>The same for cards of the month whose first card has this number.</summary>
    [MethodImpl(Hot.Core)]
    public Vector128<byte> AddSet(Vector128<byte> counts, int month, ulong cards) =>
        counts + Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(setWeights), PlaceOf(month, cards));

    /// <summary>What cards of that month, or none, are worth to the clever player together.</summary>
    [MethodImpl(Hot.Core)]
    public int ValueOfSet(int month, ulong cards) => Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(setValues), PlaceOf(month, cards));

    [MethodImpl(Hot.Core)]
    static nint PlaceOf(ulong cards)
    {
        return PlaceOf(BitOperations.TrailingZeroCount(cards) & ~3, cards);
    }

    [MethodImpl(Hot.Core)]
    static nint PlaceOf(int month, ulong cards) => (nint)((uint)(month << 2) + (uint)(cards >> month));

    /// <summary>What the lowest of the cards is worth to the clever player.</summary>
    [MethodImpl(Hot.Core)]
    public int ValueOf(ulong cards) => cardValues[BitOperations.TrailingZeroCount(cards)];

    /// <summary>Whether the counts reach some yaku that is still needed.</summary>
    [MethodImpl(Hot.Core)]
    public bool AnyMade(Vector128<byte> counts, Vector128<byte> needed) => AnyMade(counts - needed);

    /// <param name="beyond">How far the counts are beyond what is needed.</param>
    /// <inheritdoc cref="AnyMade(Vector128{byte}, Vector128{byte})"/>
    [MethodImpl(Hot.Core)]
    public bool AnyMade(Vector128<byte> beyond) => Vector128.EqualsAny(Vector128.Min(beyond, span), beyond);

    /// <summary>What it takes to improve on the counts: more for a yaku that grows, the impossible for any other that is made.</summary>
    [MethodImpl(Hot.Path)]
    public Vector128<byte> Raise(Vector128<byte> needed, Vector128<byte> counts)
    {
        var beyond = counts - needed;
        var made = Vector128.Equals(Vector128.Min(beyond, span), beyond);
        var next = Vector128.ConditionalSelect(grows, counts + Vector128<byte>.One, Vector128.Create(Never));
        return Vector128.ConditionalSelect(made, next, needed);
    }

    /// <summary>The points of all yaku in a pile.</summary>
    [MethodImpl(Hot.Path)]
    public int Score(Vector128<byte> counts)
    {
        var beyond = counts - least;
        var made = Vector128.Equals(Vector128.Min(beyond, span), beyond);
        uint lanes = made.ExtractMostSignificantBits(), counted = lanes;
        int score = Vector128.Sum((beyond & made & grows).AsSByte());
        for (uint rest = lanes; rest != 0; rest &= rest - 1) counted &= ~excludes[BitOperations.TrailingZeroCount(rest)];
        for (; counted != 0; counted &= counted - 1) score += points[BitOperations.TrailingZeroCount(counted)];
        return score;
    }

    /// <summary>Whether one of the cards would complete any yaku for a pile, also one that it has.</summary>
    [MethodImpl(Hot.Path)]
    public bool IsOneCardAway(Vector128<byte> counts, ulong cards)
    {
        var near = counts + reach - least;
        uint lanes = Vector128.Equals(Vector128.Min(near, span + reach), near).ExtractMostSignificantBits();
        if (lanes == 0) return false;
        if (!AnyMade(counts, least))
        {
            ulong useful = 0;
            for (; lanes != 0; lanes &= lanes - 1) useful |= concerned[BitOperations.TrailingZeroCount(lanes)];
            cards &= useful;
        }
        for (; cards != 0; cards &= cards - 1)
            if (AnyMade(counts + weights[BitOperations.TrailingZeroCount(cards)], least))
                return true;
        return false;
    }
}

using System.Numerics;

namespace Zuvanta.Engine;

/// <summary>Questions about sets of cards, and the tables that find a card from its one-card set.</summary>
internal static class CardSets
{
    /// <summary>A month's four cards, for January; shift left by 4 for each later month.</summary>
    public const ulong January = 0xF;

    public static readonly int[] t_magic_index = new int[64];
    public static readonly int[] t_magic_value = new int[64];
    public static readonly ulong[] t_magic_suit = new ulong[64];

    static CardSets()
    {
        for (int card = 0; card < 64; card++)
        {
            int slot = Slot(1UL << card);
            t_magic_index[slot] = card;
            t_magic_value[slot] = CountPoints(1UL << card);
            t_magic_suit[slot] = January << (card & ~3);
        }
    }

    /// <summary>A perfect hash of the 64 one-card sets.</summary>
    public static int Slot(ulong card) => (int)(card * 0x02B0CE5D26A3F6F1 >> 58);

    public static ulong Lowest(ulong cards) => cards & (0 - cards);

    /// <summary>Whether the set holds at most one card.</summary>
    public static bool IsSingle(ulong cards) => (cards & (cards - 1)) == 0;

    public static int CountPoints(ulong cards) =>
        20 * BitOperations.PopCount(cards & Cards.cardsTwentyPoints)
        + 10 * BitOperations.PopCount(cards & Cards.cardsTenPoints)
        + 5 * BitOperations.PopCount(cards & Cards.cardsFivePoints)
        + BitOperations.PopCount(cards & Cards.cardsOnePoint);

    public static bool HasFullMonth(ulong cards)
    {
        ulong pairs = cards & cards >> 1;
        return (pairs & pairs >> 2 & 0x1111111111111111) != 0;
    }

    /// <summary>Whether every month in the set has exactly two cards; true for the empty set.</summary>
    public static bool HasOnlyPairs(ulong cards)
    {
        ulong counts = cards - (cards >> 1 & 0x5555555555555555);
        counts = (counts & 0x3333333333333333) + (counts >> 2 & 0x3333333333333333);
        return (counts & ~0x2222222222222222UL) == 0;
    }
}

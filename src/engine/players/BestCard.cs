using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>
/// Finds the best of the actions offered in order, without a branch that processors would guess wrong: one number holds
/// the value and, below it, which action it is. Among equals the seat's very first action wins, then the last.
/// </summary>
internal struct BestCard
{
    const int PlaceBits = 8, First = 1 << PlaceBits - 1;

    int best = int.MinValue / 2, first;

    /// <summary>The number of the card to play.</summary>
    public readonly int Card => best >> 1 & 63;

    /// <summary>Which of the two ways to play the card.</summary>
    public readonly int Way => best & 1;

    /// <param name="startsWithFirst">Whether the first offer is the first action of the seat's list.</param>
    public BestCard(bool startsWithFirst) => first = startsWithFirst ? First : 0;

    [MethodImpl(Hot.Core)]
    public void Offer(int card, int way, int value)
    {
        int more = (value << PlaceBits) + first + (card << 1) + way - best;
        best += more & ~(more >> 31);
        first = 0;
    }
}

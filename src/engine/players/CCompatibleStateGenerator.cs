/*
 * Samples full games that agree with what the seat to move knows. The constructor prepares a
 * template once, with the other hands emptied into the pile; each Generate call shuffles it and
 * deals those hands from a copy.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>Deals the cards that the seat to move can't see anew, again and again.</summary>
internal struct CCompatibleStateGenerator
{
    CFullState template;
    Seats<int> tHandCards;

    public CCompatibleStateGenerator(in CFullState state, uint seed)
    {
        int me = state.PlayerToMove;
        template = state;
        template.Rng = new Jsf32(seed);
        ulong known = state.Table | state.Hands[me] | state.AllCaptured;
        for (int seat = 0; seat < state.Rules.Players; seat++)
        {
            if (seat == me) continue;
            tHandCards[seat] = BitOperations.PopCount(state.Hands[seat]);
            template.Hands[seat] = 0;
        }

        // Unknown cards go in first and DrawSize is then set back to their number, so the known
        // ones fill the rest of the pile without being drawn.
        template.DrawSize = 0;
        AppendToPile(Cards.cardsAll & ~known);
        int unknown = template.DrawSize;
        AppendToPile(Cards.cardsAll & known);
        template.DrawSize = unknown;
    }

    /// <summary>Shuffles the hidden cards once more and returns the game with them.</summary>
    [MethodImpl(Hot.Path)]
    public CFullState Generate()
    {
        template.ShuffleDrawPile();
        var state = template;
        // The mover's count stayed 0, so its real hand is kept.
        for (int seat = state.Rules.Players - 1; seat >= 0; seat--)
            if (tHandCards[seat] > 0) state.Hands[seat] = state.Draw(tHandCards[seat]);
        return state;
    }

    void AppendToPile(ulong cards)
    {
        for (; cards != 0; cards &= cards - 1) template.DrawPile[template.DrawSize++] = (byte)BitOperations.TrailingZeroCount(cards);
    }
}

using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Zuvanta.Engine;

/// <summary>
/// A Koi-Koi round of two seats that is played to its end as the clever player would, with nothing in it but what
/// that player looks at.
/// </summary>
internal struct Playout
{
    readonly CRules rules;
    readonly YakuCounters counters;

    /// <summary>What the seat whose action is tried has to do first.</summary>
    readonly GameState start;

    readonly bool stops;

    /// <summary>The seat whose action is tried, and its opponent.</summary>
    Sides sides;

    ulong table, captured;
    int drawSize;

    /// <summary>Which side moves, deals, and last formed a yaku, if any.</summary>
    int mover, oya, koiPlayer;

    bool koiDouble;

    /// <summary>The round after the seat to move has made the action, as far as that seat can know it.</summary>
    public Playout(in CFullState state, ulong action)
    {
        rules = state.Rules;
        counters = rules.Counters;
        start = state.State;
        stops = start == GameState.RoundEnd && action == CFullState.ACTION_SYOBU;

        int me = state.PlayerToMove;
        sides[0] = new Side(in state, me);
        sides[1] = new Side(in state, me ^ 1);
        table = state.Table;
        captured = state.AllCaptured;
        oya = state.Oya ^ me;
        koiPlayer = state.KoiPlayer == -1 ? -1 : state.KoiPlayer ^ me;
        koiDouble = state.KoiDouble;

        if (start == GameState.RoundEnd) return;
        sides[0].Hand &= ~action;
        Play(ref sides[0], action);
        if (start == GameState.PileMove) sides[0].Ignored = action;
    }

    /// <summary>Whether these actions can be tried this way.</summary>
    public static bool Covers(in CFullState state, ReadOnlySpan<ulong> actions)
    {
        if (state.Rules.Players != 2 || !state.Rules.fKoiKoi || !YakuCounters.Covers(state.Rules)) return false;
        return state.State switch
        {
            GameState.HandMove => true,
            GameState.PileMove => !CardSets.IsSingle(actions[0]),
            GameState.RoundEnd => state.Hands[state.PlayerToMove] != 0,
            _ => false,
        };
    }

    /// <summary>What the seat gains on the other until the round ends, with the hidden cards as dealt.</summary>
    [MethodImpl(Hot.Path)]
    public int Run(in CFullState deal)
    {
        if (stops) return Settle();

        sides[1].Hand = deal.Hands[deal.PlayerToMove ^ 1];
        drawSize = deal.DrawSize;
        if (start == GameState.HandMove) PlayPile(ref sides[0], in deal);
        else if (start == GameState.PileMove) drawSize--;
        if (start != GameState.RoundEnd && StopsAfterTurn(ref sides[0])) return Settle();
        for (;;)
        {
            mover ^= 1;
            ref var side = ref sides[mover];
            if (side.Hand == 0) return oya == 0 ? rules.NoYakuPoints : -rules.NoYakuPoints;
            PlayHand(ref side);
            PlayPile(ref side, in deal);
            if (StopsAfterTurn(ref side)) return Settle();
        }
    }

    [MethodImpl(Hot.Core)]
    static ulong WholeMonths(ulong cards)
    {
        cards |= cards >> 1;
        cards |= cards >> 2;
        return (cards & 0x111111111111) * CardSets.January;
    }

    [MethodImpl(Hot.Path)]
    void PlayHand(ref Side side)
    {
        ulong capturing = side.Hand & WholeMonths(table);
        ulong action = capturing == 0 ? ChooseDiscard(in side) : ChooseCapture(in side, capturing);
        side.Hand &= ~action;
        Play(ref side, action);
    }

    [MethodImpl(Hot.Path)]
    void PlayPile(ref Side side, in CFullState deal)
    {
        ulong card = 1UL << deal.DrawPile[--drawSize];
        ulong matches = table & WholeMonths(card);
        Play(ref side, BitOperations.PopCount(matches) == 2 ? ChooseMatch(in side, card, matches) : card | matches);
    }

    [MethodImpl(Hot.Core)]
    void Play(ref Side side, ulong action)
    {
        if ((action & table) == 0)
        {
            table |= action;
            return;
        }
        table &= ~action;
        captured |= action;
        side.Counts = With(in side, action);
    }

    [MethodImpl(Hot.Core)]
    readonly Vector128<byte> With(in Side side, ulong cards) => counters.AddSet(side.Counts, cards & ~side.Ignored);

    /// <summary>The cards of months that the seat to move doesn't see completely.</summary>
    [MethodImpl(Hot.Core)]
    readonly ulong OpenMonths(in Side side) => WholeMonths(Cards.cardsAll & ~(table | side.Hand | captured));

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseCapture(in Side side, ulong capturing)
    {
        ulong matches = table & WholeMonths(capturing);
        if (CardSets.IsSingle(capturing) && BitOperations.PopCount(matches) != 2) return capturing | matches;

        ulong open = OpenMonths(in side);
        var choice = new Choice((CardSets.Lowest(side.Hand) & capturing) != 0);
        for (; capturing != 0; capturing &= capturing - 1)
        {
            ulong card = CardSets.Lowest(capturing);
            int value = counters.ValueOf(card) + ((card & open) != 0 ? CCleverPlayer.OpenMonth : 0);
            matches = table & WholeMonths(card);
            if (BitOperations.PopCount(matches) == 2)
            {
                choice.Offer(card | CardSets.Lowest(matches), value + ValueOfTaking(in side, card, CardSets.Lowest(matches)));
                matches &= matches - 1;
            }
            choice.Offer(card | matches, value + ValueOfTaking(in side, card, matches));
        }
        return choice.Action;
    }

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseMatch(in Side side, ulong card, ulong matches)
    {
        ulong low = CardSets.Lowest(matches), high = matches & ~low;
        return card | (ValueOfTaking(in side, card, high) > ValueOfTaking(in side, card, low) ? high : low);
    }

    [MethodImpl(Hot.Core)]
    readonly int ValueOfTaking(in Side side, ulong card, ulong matches)
    {
        int value = 100 * counters.ValueOfSet(matches);
        return counters.AnyMade(With(in side, card | matches), side.Needed) ? value + CCleverPlayer.NewYaku : value;
    }

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseDiscard(in Side side)
    {
        ulong closed = side.Hand & ~OpenMonths(in side), cards = closed != 0 ? closed : side.Hand;
        if (CardSets.IsSingle(cards)) return cards;

        var choice = new Choice((CardSets.Lowest(side.Hand) & cards) != 0);
        for (; cards != 0; cards &= cards - 1)
        {
            ulong card = CardSets.Lowest(cards);
            int value = -counters.ValueOf(card);
            if ((side.Hand & WholeMonths(card)) != card) value += CCleverPlayer.KeptMonth;
            if (closed == 0 && counters.AnyMade(With(in sides[mover ^ 1], card), side.Needed)) value -= CCleverPlayer.OpenMonth;
            choice.Offer(card, value);
        }
        return choice.Action;
    }

    /// <summary>Whether the seat to move has formed a yaku in this turn and is content with it.</summary>
    [MethodImpl(Hot.Path)]
    bool StopsAfterTurn(ref Side side)
    {
        if (!counters.AnyMade(side.Counts, side.Needed)) return false;

        side.Needed = counters.Raise(side.Needed, side.Counts);
        koiDouble |= koiPlayer == (mover ^ 1);
        koiPlayer = mover;
        return side.Hand == 0
            || GetMultiplier(counters.Score(side.Counts)) != 1
            || counters.IsOneCardAway(sides[mover ^ 1].Counts, Cards.cardsAll & ~captured);
    }

    readonly int GetMultiplier(int score) =>
        (rules.DoubleThreshold != 0 && score >= rules.DoubleThreshold ? 2 : 1) * (koiDouble && rules.fDoubleKoiKoi ? 2 : 1);

    readonly int Settle()
    {
        int score = counters.Score(sides[mover].Counts);
        score *= GetMultiplier(score) * (rules.PaysBetweenSeats ? 2 : 1);
        return mover == 0 ? score : -score;
    }

    [InlineArray(2)]
    struct Sides
    {
        Side first;
    }

    /// <summary>One seat's cards, the captured ones as counts towards the yaku.</summary>
    struct Side
    {
        public ulong Hand;
        public Vector128<byte> Counts;

        /// <summary>The counts that would give the seat a yaku it doesn't have.</summary>
        public Vector128<byte> Needed;

        /// <summary>Captured cards that might be dealt once more: a pile counts a card only once.</summary>
        public ulong Ignored;

        public Side(in CFullState state, int seat)
        {
            var counters = state.Rules.Counters;
            Hand = state.Hands[seat];
            Counts = counters.Add(default, state.Counted[seat]);
            Needed = counters.Raise(counters.Least, Counts);
            Counts = counters.Add(Counts, state.Captured[seat] & ~state.Counted[seat]);
        }
    }
}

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

    Side mover, waiting;
    ulong table, captured;
    int drawSize;

    /// <summary>1 for the seat whose action is tried, -1 for the other: who moves, who deals, who last formed a yaku.</summary>
    int turn, oya, koiPlayer;

    bool koiDouble;

    /// <summary>The round after the seat to move has made the action, as far as that seat can know it.</summary>
    public Playout(in CFullState state, ulong action)
    {
        rules = state.Rules;
        counters = rules.Counters;
        start = state.State;
        stops = start == GameState.RoundEnd && action == CFullState.ACTION_SYOBU;

        int me = state.PlayerToMove;
        mover = new Side(in state, me);
        waiting = new Side(in state, me ^ 1);
        table = state.Table;
        captured = state.Captured[0] | state.Captured[1];
        turn = 1;
        oya = state.Oya == me ? 1 : -1;
        koiPlayer = state.KoiPlayer == -1 ? 0 : state.KoiPlayer == me ? 1 : -1;
        koiDouble = state.KoiDouble;

        if (start == GameState.RoundEnd) return;
        mover.Hand &= ~action;
        Play(action);
        if (start == GameState.PileMove) mover.IgnoreFromNowOn(action);
    }

    /// <summary>Whether these actions can be tried this way.</summary>
    public static bool Covers(in CFullState state, ReadOnlySpan<ulong> actions)
    {
        if (state.Rules.Players != 2 || !state.Rules.fKoiKoi || !YakuCounters.Cover(state.Rules)) return false;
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

        waiting.Hand = deal.Hands[deal.PlayerToMove ^ 1];
        drawSize = deal.DrawSize;
        if (start == GameState.HandMove) PlayPile(in deal);
        else if (start == GameState.PileMove) drawSize--;
        if (start != GameState.RoundEnd && StopsAfterTurn()) return Settle();
        for (;;)
        {
            (mover, waiting) = (waiting, mover);
            turn = -turn;
            if (mover.Hand == 0) return oya * rules.NoYakuPoints;
            PlayHand();
            PlayPile(in deal);
            if (StopsAfterTurn()) return Settle();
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
    void PlayHand()
    {
        ulong capturing = mover.Hand & WholeMonths(table);
        ulong action = capturing == 0 ? ChooseDiscard() : ChooseCapture(capturing);
        mover.Hand &= ~action;
        Play(action);
    }

    [MethodImpl(Hot.Path)]
    void PlayPile(in CFullState deal)
    {
        ulong card = 1UL << deal.DrawPile[--drawSize];
        ulong matches = table & WholeMonths(card);
        Play(BitOperations.PopCount(matches) == 2 ? ChooseMatch(card, matches) : card | matches);
    }

    [MethodImpl(Hot.Core)]
    void Play(ulong action)
    {
        if ((action & table) == 0)
        {
            table |= action;
            return;
        }
        table &= ~action;
        captured |= action;
        mover.Counts = mover.With(action);
    }

    /// <summary>The cards of months that the seat to move doesn't see completely.</summary>
    [MethodImpl(Hot.Core)]
    readonly ulong OpenMonths() => WholeMonths(Cards.cardsAll & ~(table | mover.Hand | captured));

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseCapture(ulong capturing)
    {
        ulong matches = table & WholeMonths(capturing);
        if (CardSets.IsSingle(capturing) && BitOperations.PopCount(matches) != 2) return capturing | matches;

        ulong open = OpenMonths();
        var choice = new Choice((CardSets.Lowest(mover.Hand) & capturing) != 0);
        for (; capturing != 0; capturing &= capturing - 1)
        {
            ulong card = CardSets.Lowest(capturing);
            int value = counters.ValueOf(card) + ((card & open) != 0 ? CCleverPlayer.OpenMonth : 0);
            matches = table & WholeMonths(card);
            if (BitOperations.PopCount(matches) == 2)
            {
                choice.Offer(card | CardSets.Lowest(matches), value + ValueOfTaking(card, CardSets.Lowest(matches)));
                matches &= matches - 1;
            }
            choice.Offer(card | matches, value + ValueOfTaking(card, matches));
        }
        return choice.Action;
    }

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseMatch(ulong card, ulong matches)
    {
        ulong low = CardSets.Lowest(matches), high = matches & ~low;
        return card | (ValueOfTaking(card, high) > ValueOfTaking(card, low) ? high : low);
    }

    [MethodImpl(Hot.Core)]
    readonly int ValueOfTaking(ulong card, ulong matches)
    {
        int value = counters.AnyMade(mover.With(card | matches), mover.Needed) ? CCleverPlayer.NewYaku : 0;
        for (; matches != 0; matches &= matches - 1) value += 100 * counters.ValueOf(matches);
        return value;
    }

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseDiscard()
    {
        ulong closed = mover.Hand & ~OpenMonths(), cards = closed != 0 ? closed : mover.Hand;
        if (CardSets.IsSingle(cards)) return cards;

        var choice = new Choice((CardSets.Lowest(mover.Hand) & cards) != 0);
        for (; cards != 0; cards &= cards - 1)
        {
            ulong card = CardSets.Lowest(cards);
            int value = -counters.ValueOf(card);
            if ((mover.Hand & WholeMonths(card)) != card) value += CCleverPlayer.KeptMonth;
            if (closed == 0 && counters.AnyMade(waiting.With(card), mover.Needed)) value -= CCleverPlayer.OpenMonth;
            choice.Offer(card, value);
        }
        return choice.Action;
    }

    /// <summary>Whether the seat to move has formed a yaku in this turn and is content with it.</summary>
    [MethodImpl(Hot.Path)]
    bool StopsAfterTurn()
    {
        if (!counters.AnyMade(mover.Counts, mover.Needed)) return false;

        mover.Needed = counters.Raise(mover.Needed, mover.Counts);
        koiDouble |= koiPlayer == -turn;
        koiPlayer = turn;
        return mover.Hand == 0
            || GetMultiplier(counters.Score(mover.Counts)) != 1
            || counters.IsOneCardAway(waiting.Counts, Cards.cardsAll & ~captured);
    }

    readonly int GetMultiplier(int score) =>
        (rules.DoubleThreshold != 0 && score >= rules.DoubleThreshold ? 2 : 1) * (koiDouble && rules.fDoubleKoiKoi ? 2 : 1);

    readonly int Settle()
    {
        int score = counters.Score(mover.Counts);
        return turn * score * GetMultiplier(score) * (rules.PaysBetweenSeats ? 2 : 1);
    }

    /// <summary>One seat's cards, the captured ones as counts towards the yaku.</summary>
    struct Side
    {
        public ulong Hand;
        public Vector128<byte> Counts;

        /// <summary>The counts that would give the seat a yaku it doesn't have.</summary>
        public Vector128<byte> Needed;

        Vector128<byte>[] weights;

        public Side(in CFullState state, int seat)
        {
            var counters = state.Rules.Counters;
            weights = counters.Weights;
            Hand = state.Hands[seat];
            Counts = With(state.Counted[seat]);
            Needed = counters.Raise(counters.Least, Counts);
            Counts = With(state.Captured[seat] & ~state.Counted[seat]);
        }

        [MethodImpl(Hot.Core)]
        public readonly Vector128<byte> With(ulong cards)
        {
            var counts = Counts;
            for (; cards != 0; cards &= cards - 1) counts += weights[BitOperations.TrailingZeroCount(cards)];
            return counts;
        }

        /// <summary>Lets cards that the seat holds, and may be dealt once more, count only once.</summary>
        public void IgnoreFromNowOn(ulong cards)
        {
            weights = [.. weights];
            for (; cards != 0; cards &= cards - 1) weights[BitOperations.TrailingZeroCount(cards)] = default;
        }
    }
}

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

    /// <summary>Where every run begins, and where the present one is.</summary>
    readonly Position first;

    Position now;

    /// <summary>The round after the seat to move has made the action, as far as that seat can know it.</summary>
    public Playout(in CFullState state, ulong action)
    {
        rules = state.Rules;
        counters = rules.Counters;
        start = state.State;
        stops = start == GameState.RoundEnd && action == CFullState.ACTION_SYOBU;

        int me = state.PlayerToMove;
        now.Sides[0] = new Side(in state, me);
        now.Sides[1] = new Side(in state, me ^ 1);
        now.Table = state.Table;
        now.Captured = state.AllCaptured;
        now.Oya = state.Oya ^ me;
        now.KoiPlayer = state.KoiPlayer == -1 ? -1 : state.KoiPlayer ^ me;
        now.KoiDouble = state.KoiDouble;

        if (start != GameState.RoundEnd)
        {
            now.Sides[0].Hand &= ~action;
            Play(ref now.Sides[0], action);
            if (start == GameState.PileMove) now.Sides[0].Ignored = action;
        }
        first = now;
    }

    /// <summary>Whether these actions can be tried this way.</summary>
    public static bool Covers(in CFullState state, ReadOnlySpan<ulong> actions)
    {
        if (state.Rules.Players != 2 || !state.Rules.fKoiKoi || !YakuCounters.Covers(state.Rules) || !state.IsWhole) return false;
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
        now = first;
        if (stops) return Settle(counters.Score(now.Sides[0].Counts));

        now.Sides[1].Hand = deal.Hands[deal.PlayerToMove ^ 1];
        now.DrawSize = deal.DrawSize;
        if (start == GameState.HandMove) PlayPile(ref now.Sides[0], in deal);
        else if (start == GameState.PileMove) now.DrawSize--;
        int score;
        if (start != GameState.RoundEnd && StopsAfterTurn(ref now.Sides[0], out score)) return Settle(score);
        while (true)
        {
            now.Mover ^= 1;
            ref var side = ref now.Sides[now.Mover];
            if (side.Hand == 0) return now.Oya == 0 ? rules.NoYakuPoints : -rules.NoYakuPoints;
            PlayHand(ref side);
            PlayPile(ref side, in deal);
            if (StopsAfterTurn(ref side, out score)) return Settle(score);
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
        ulong capturing = side.Hand & WholeMonths(now.Table);
        ulong action = capturing == 0 ? ChooseDiscard(in side) : ChooseCapture(in side, capturing);
        side.Hand &= ~action;
        Play(ref side, action);
    }

    [MethodImpl(Hot.Path)]
    void PlayPile(ref Side side, in CFullState deal)
    {
        int index = deal.DrawPile[--now.DrawSize];
        ulong card = 1UL << index, matches = now.Table & CardSets.January << (index & ~3);
        Play(ref side, BitOperations.PopCount(matches) == 2 ? ChooseMatch(in side, card, matches) : card | matches);
    }

    [MethodImpl(Hot.Core)]
    void Play(ref Side side, ulong action)
    {
        if ((action & now.Table) == 0)
        {
            now.Table |= action;
            return;
        }
        now.Table &= ~action;
        now.Captured |= action;
        side.Counts = With(in side, action);
    }

    [MethodImpl(Hot.Core)]
    readonly Vector128<byte> With(in Side side, ulong cards) => counters.AddSet(side.Counts, cards & ~side.Ignored);

    /// <summary>The cards of months that the seat to move doesn't see completely.</summary>
    [MethodImpl(Hot.Core)]
    readonly ulong OpenMonths(in Side side) => WholeMonths(Cards.cardsAll & ~(now.Table | side.Hand | now.Captured));

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseCapture(in Side side, ulong capturing)
    {
        ulong matches = now.Table & WholeMonths(capturing);
        if (CardSets.IsSingle(capturing) && BitOperations.PopCount(matches) != 2) return capturing | matches;

        ulong open = OpenMonths(in side);
        var beyond = side.Counts - side.Needed;
        var choice = new BestCard((CardSets.Lowest(side.Hand) & capturing) != 0);
        for (; capturing != 0; capturing &= capturing - 1)
        {
            int index = BitOperations.TrailingZeroCount(capturing), month = index & ~3;
            ulong card = CardSets.Lowest(capturing);
            int value = counters.ValueOf(capturing) + (int)(open >> index & 1) * CCleverPlayer.OpenMonth;
            matches = now.Table & CardSets.January << month;
            if (BitOperations.PopCount(matches) == 2)
            {
                ulong low = CardSets.Lowest(matches);
                choice.Offer(index, 0, value + ValueOfTaking(in side, beyond, month, card, low));
                matches &= ~low;
            }
            choice.Offer(index, 1, value + ValueOfTaking(in side, beyond, month, card, matches));
        }
        matches = now.Table & CardSets.January << (choice.Card & ~3);
        if (BitOperations.PopCount(matches) == 2) matches = choice.Way == 0 ? CardSets.Lowest(matches) : matches & (matches - 1);
        return 1UL << choice.Card | matches;
    }

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseMatch(in Side side, ulong card, ulong matches)
    {
        ulong low = CardSets.Lowest(matches), high = matches & ~low;
        int month = BitOperations.TrailingZeroCount(card) & ~3;
        var beyond = side.Counts - side.Needed;
        return card | (ValueOfTaking(in side, beyond, month, card, high) > ValueOfTaking(in side, beyond, month, card, low) ? high : low);
    }

    /// <param name="beyond">How far the seat's counts are beyond what it needs.</param>
    /// <param name="month">The number of the month's first card.</param>
    [MethodImpl(Hot.Core)]
    readonly int ValueOfTaking(in Side side, Vector128<byte> beyond, int month, ulong card, ulong matches)
    {
        int value = 100 * counters.ValueOfSet(month, matches);
        return counters.AnyMade(counters.AddSet(beyond, month, (card | matches) & ~side.Ignored)) ? value + CCleverPlayer.NewYaku : value;
    }

    [MethodImpl(Hot.Path)]
    readonly ulong ChooseDiscard(in Side side)
    {
        ulong closed = side.Hand & ~OpenMonths(in side), cards = closed != 0 ? closed : side.Hand;
        if (CardSets.IsSingle(cards)) return cards;

        // Of each month in the hand, all cards but the lowest.
        ulong more = side.Hand & (side.Hand - (WholeMonths(side.Hand) & 0x111111111111)), kept = WholeMonths(more);
        var choice = new BestCard((CardSets.Lowest(side.Hand) & cards) != 0);
        for (; cards != 0; cards &= cards - 1)
        {
            int index = BitOperations.TrailingZeroCount(cards);
            int value = (int)(kept >> index & 1) * CCleverPlayer.KeptMonth - counters.ValueOf(cards);
            if (closed == 0 && counters.AnyMade(With(in now.Sides[now.Mover ^ 1], CardSets.Lowest(cards)), side.Needed)) value -= CCleverPlayer.OpenMonth;
            choice.Offer(index, 0, value);
        }
        return 1UL << choice.Card;
    }

    /// <summary>Whether the seat to move has formed a yaku in this turn and is content with it.</summary>
    /// <param name="score">The points of all its yaku if it has formed one.</param>
    [MethodImpl(Hot.Path)]
    bool StopsAfterTurn(ref Side side, out int score)
    {
        score = 0;
        if (!counters.AnyMade(side.Counts, side.Needed)) return false;

        side.Needed = counters.Raise(side.Needed, side.Counts);
        now.KoiDouble |= now.KoiPlayer == (now.Mover ^ 1);
        now.KoiPlayer = now.Mover;
        score = counters.Score(side.Counts);
        return side.Hand == 0
            || GetMultiplier(score) != 1
            || counters.IsOneCardAway(now.Sides[now.Mover ^ 1].Counts, Cards.cardsAll & ~now.Captured);
    }

    readonly int GetMultiplier(int score) =>
        (rules.DoubleThreshold != 0 && score >= rules.DoubleThreshold ? 2 : 1) * (now.KoiDouble && rules.fDoubleKoiKoi ? 2 : 1);

    readonly int Settle(int score)
    {
        score *= GetMultiplier(score) * (rules.PaysBetweenSeats ? 2 : 1);
        return now.Mover == 0 ? score : -score;
    }

    /// <summary>All that changes in a round. Without a reference in it, it is copied in a few steps.</summary>
    struct Position
    {
        /// <summary>The seat whose action is tried, and its opponent.</summary>
        public BothSides Sides;

        public ulong Table, Captured;
        public int DrawSize;

        /// <summary>Which side moves, deals, and last formed a yaku, if any.</summary>
        public int Mover, Oya, KoiPlayer;

        public bool KoiDouble;
    }

    [InlineArray(2)]
    struct BothSides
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

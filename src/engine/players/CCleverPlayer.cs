using System.Runtime.CompilerServices;
using static Zuvanta.Engine.Cards_b;

namespace Zuvanta.Engine;

/// <summary>Plays by rules of thumb: complete yaku, take what others could still take, keep dangerous cards.</summary>
internal sealed class CCleverPlayer : CPlayer
{
    /// <summary>What weighs more than any card: a new yaku, a month that others could still take, a card kept to take one back.</summary>
    public const int NewYaku = 1_000_000, OpenMonth = 100_000, KeptMonth = 10;

    /// <summary>Without it the player stops at its first yaku.</summary>
    public required bool fConsiderKoiKoi { get; init; }

    [MethodImpl(Hot.Path)]
    public override ulong ChooseAction(in CFullState state) =>
        state.State == GameState.RoundEnd ? ChooseKoiKoi(in state) : base.ChooseAction(in state);

    [MethodImpl(Hot.Path)]
    public override void GetActionValues(in CFullState state, ReadOnlySpan<ulong> actions, Span<int> values)
    {
        values.Clear();
        if (state.State is not (GameState.HandMove or GameState.PileMove)) return;

        int me = state.PlayerToMove;
        ulong seen = state.Table | state.Hands[me] | state.AllCaptured;
        for (int i = 0; i < actions.Length; i++)
        {
            ulong taken = actions[i] & state.Table;
            ulong played = actions[i] & ~taken;
            bool open = (CardSets.t_magic_suit[CardSets.Slot(played)] & ~seen) != 0;
            values[i] = taken == 0
                ? ValueOfDiscard(in state, played, open)
                : CleverCardValue(played) + 100 * CleverSum(taken)
                    + (open ? OpenMonth : 0)
                    + (ProducesNewYaku(in state, me, actions[i]) ? NewYaku : 0);
        }
    }

    /// <summary>Whether the cards would give the seat a yaku that the seat to move doesn't have yet.</summary>
    public static bool ProducesNewYaku(in CFullState state, int seat, ulong cards) =>
        state.Rules.yc.AnyBetter(state.Counted[state.PlayerToMove], state.Captured[seat] | cards);

    /// <summary>The card's points, the sake cup a little more and the rain man a little less.</summary>
    public static int CleverCardValue(ulong card) =>
        CardSets.t_magic_value[CardSets.Slot(card)] + (card == (ulong)b_09_4 ? 1 : card == (ulong)b_11_4 ? -1 : 0);

    static int CleverSum(ulong cards)
    {
        int sum = 0;
        for (; cards != 0; cards &= cards - 1) sum += CleverCardValue(CardSets.Lowest(cards));
        return sum;
    }

    [MethodImpl(Hot.Path)]
    static int ValueOfDiscard(in CFullState state, ulong card, bool open)
    {
        int me = state.PlayerToMove;
        int value = -CleverCardValue(card);
        if (open)
        {
            value -= OpenMonth;
            for (int seat = 0; seat < state.Rules.Players; seat++)
                if (seat != me && ProducesNewYaku(in state, seat, card)) value -= OpenMonth;
        }
        bool keepsMonth = (state.Hands[me] & CardSets.t_magic_suit[CardSets.Slot(card)]) != card;
        return keepsMonth ? value + KeptMonth : value;
    }

    /// <summary>Goes on while the score hasn't doubled yet and the opponent isn't one card away from a yaku.</summary>
    [MethodImpl(Hot.Path)]
    ulong ChooseKoiKoi(in CFullState state)
    {
        int me = state.PlayerToMove;
        if (!fConsiderKoiKoi || !state.Rules.fKoiKoi || state.Hands[me] == 0) return CFullState.ACTION_SYOBU;

        var details = Scoring.ComputeScore(in state);
        if (details.ThresholdMultiplier != 1 || details.KoikoiMultiplier != 1) return CFullState.ACTION_SYOBU;

        ulong opponents = (me ^ 1) < CRules.MaxPlayers ? state.Captured[me ^ 1] : 0;
        for (ulong rest = Cards.cardsAll & ~state.AllCaptured; rest != 0; rest &= rest - 1)
            foreach (var yaku in state.Rules.yc.Active)
                if (yaku.Match(opponents | CardSets.Lowest(rest)) != 0)
                    return CFullState.ACTION_SYOBU;
        return CFullState.ACTION_KOIKOI;
    }
}

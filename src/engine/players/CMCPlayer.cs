using System.Numerics;
using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>Plays every action out to the end of the round, with the hidden cards dealt anew each time.</summary>
internal sealed class CMCPlayer : CPlayer
{
    readonly CCleverPlayer rolloutPlayer = new() { fConsiderKoiKoi = true };

    public required int Playouts { get; init; }

    public required Utility Utility { get; init; }

    public override void GetActionValues(in CFullState state, ReadOnlySpan<ulong> actions, Span<int> values)
    {
        uint seed = Rng.Next();
        if (Playout.Covers(in state, actions)) TryFast(in state, seed, actions, values);
        else TryPlainly(in state, seed, actions, values);
        AdjustDiscard(in state, actions, values);
    }

    /// <summary>Sums up what each action leads to, playing with the engine's own states: right for all rules.</summary>
    [MethodImpl(Hot.Path)]
    public void TryPlainly(in CFullState state, uint seed, ReadOnlySpan<ulong> actions, Span<int> values)
    {
        values.Clear();
        var deals = new CCompatibleStateGenerator(in state, seed);
        for (int playout = 0; playout < Playouts; playout++)
        {
            var deal = deals.Generate();
            for (int i = 0; i < actions.Length; i++) values[i] += Utility.Of(PlayOut(deal, actions[i]));
        }
    }

    /// <summary>The same sums for what <see cref="Playout"/> covers, several times as fast.</summary>
    [MethodImpl(Hot.Path)]
    public void TryFast(in CFullState state, uint seed, ReadOnlySpan<ulong> actions, Span<int> values)
    {
        values.Clear();
        var rounds = new Playout[actions.Length];
        for (int i = 0; i < actions.Length; i++) rounds[i] = new Playout(in state, actions[i]);

        var deals = new CCompatibleStateGenerator(in state, seed);
        for (int playout = 0; playout < Playouts; playout++)
        {
            var deal = deals.Generate();
            for (int i = 0; i < actions.Length; i++) values[i] += Utility.Of(rounds[i].Run(in deal));
        }
    }

    /// <summary>The points that the seat to move gains on the others by the action until the round ends.</summary>
    [MethodImpl(Hot.Path)]
    int PlayOut(CFullState state, ulong action)
    {
        int me = state.PlayerToMove, round = state.Round;
        var before = state.PreviousTotals;
        state.MakeAction(action);
        while (state.Round == round && state.State != GameState.GameOver) state.MakeAction(rolloutPlayer.ChooseAction(in state));
        return CFullState.GetRoundValue(before, state.Round == round ? state.Totals : state.PreviousTotals, state.Rules.Players, me);
    }

    /// <summary>
    /// Rather throws away a plain card than a better one of the same month, as long as the month is open and
    /// the opponent is far from a yaku of plain cards.
    /// </summary>
    static void AdjustDiscard(in CFullState state, ReadOnlySpan<ulong> actions, Span<int> values)
    {
        int best = values.Length - 1;
        for (int i = best - 1; i >= 0; i--)
            if (values[i] > values[best]) best = i;

        int me = state.PlayerToMove, opponent = me ^ 1;
        ulong discard = actions[best], hand = state.Hands[me];
        if (discard == 0 || (discard & ~hand) != 0 || (discard & Cards.cardsOnePoint) != 0) return;
        if (opponent < CRules.MaxPlayers && BitOperations.PopCount(state.Captured[opponent] & Cards.cardsOnePoint) > 5) return;

        ulong month = CardSets.t_magic_suit[CardSets.Slot(discard)];
        ulong other = hand & month & ~discard;
        ulong seen = state.Table | hand | state.AllCaptured;
        if (BitOperations.PopCount(other) != 1 || (other & Cards.cardsOnePoint) == 0 || (month & ~seen) == 0) return;

        int plain = actions.LastIndexOf(other);
        values[best] = values[plain < 0 ? best : plain] - 1;
    }
}

/*
 * Values a capture by the points taken, then by the card played, and a discard by its negated
 * points; in other states all values stay zero.
 */
namespace Zuvanta.Engine;

/// <summary>Takes the cards with the most points.</summary>
internal sealed class CGreedyPlayer : CPlayer
{
    public override void GetActionValues(in CFullState state, ReadOnlySpan<ulong> actions, Span<int> values)
    {
        values.Clear();
        if (state.State is not (GameState.HandMove or GameState.PileMove)) return;
        for (int i = 0; i < actions.Length; i++)
        {
            ulong taken = actions[i] & state.Table;
            int played = CardSets.CountPoints(actions[i] & ~taken);
            // Playing 1 point to take 10 gives 1001.
            values[i] = taken == 0 ? -played : played + 100 * CardSets.CountPoints(taken);
        }
    }
}

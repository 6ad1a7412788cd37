using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>Chooses actions for the seat to move.</summary>
internal abstract class CPlayer
{
    protected Jsf32 Rng = new(0);

    public virtual void Seed(uint seed) => Rng = new Jsf32(seed);

    /// <summary>
    /// Picks among the legal actions. Where a card was dealt twice, a simulated hand can run out early: that seat plays nothing
    /// and still draws.
    /// </summary>
    [MethodImpl(Hot.Path)]
    public virtual ulong ChooseAction(in CFullState state)
    {
        Span<ulong> actions = stackalloc ulong[LibBrimwell.MaxActions];
        int count = state.GetActions(actions);
        if (count < 2) return count == 0 ? 0 : actions[0];

        actions = actions[..count];
        Span<int> values = stackalloc int[count];
        GetActionValues(in state, actions, values);
        return actions[Pick(values)];
    }

    /// <summary>Values each action; the higher, the better.</summary>
    public virtual void GetActionValues(in CFullState state, ReadOnlySpan<ulong> actions, Span<int> values) => values.Clear();

    /// <summary>Sorts actions and values together, highest value first.</summary>
    public static void SortActions(Span<ulong> actions, Span<int> values)
    {
        for (int i = values.Length - 1; i >= 1; i--)
        {
            int lowest = i;
            for (int j = i - 1; j >= 0; j--)
                if (values[j] < values[lowest]) lowest = j;
            (values[i], values[lowest]) = (values[lowest], values[i]);
            (actions[i], actions[lowest]) = (actions[lowest], actions[i]);
        }
    }

    /// <summary>The highest value; among equals the first action wins, then the last.</summary>
    protected static int Pick(ReadOnlySpan<int> values)
    {
        int best = 0;
        for (int i = values.Length - 1; i >= 1; i--)
            if (values[i] > values[best]) best = i;
        return best;
    }
}

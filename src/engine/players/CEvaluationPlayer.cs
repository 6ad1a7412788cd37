using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>Plays at random, but captures when it can and never calls koi-koi.</summary>
internal sealed class CEvaluationPlayer : CPlayer
{
    [MethodImpl(Hot.Path)]
    public override ulong ChooseAction(in CFullState state)
    {
        Span<ulong> actions = stackalloc ulong[LibBrimwell.MaxActions];
        int count = Filter(state.State, actions[..state.GetActions(actions)]);
        return actions[Rng.Next(count)];
    }

    /// <summary>Moves the actions that this player considers to the front, and returns their count.</summary>
    [MethodImpl(Hot.Path)]
    static int Filter(GameState state, Span<ulong> actions)
    {
        int count = actions.Length;
        if (count < 2) return count;
        if (state == GameState.RoundEnd) return count - 1;
        if (state != GameState.HandMove || !AnyCapture(actions)) return count;

        for (int i = count - 1; i >= 0; i--)
            if (CardSets.IsSingle(actions[i])) actions[i] = actions[--count];
        return count;
    }

    static bool AnyCapture(ReadOnlySpan<ulong> actions)
    {
        foreach (ulong action in actions)
            if (!CardSets.IsSingle(action)) return true;
        return false;
    }
}

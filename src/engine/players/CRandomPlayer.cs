/*
 * Skips the valuing of actions and picks a random index below their count, which must not be zero.
 */
namespace Zuvanta.Engine;

/// <summary>Plays any legal action.</summary>
internal sealed class CRandomPlayer : CPlayer
{
    public override ulong ChooseAction(in CFullState state)
    {
        Span<ulong> actions = stackalloc ulong[LibBrimwell.MaxActions];
        return actions[Rng.Next(state.GetActions(actions))];
    }
}

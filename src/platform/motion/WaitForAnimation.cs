namespace Zuvanta.Platform;

/// <summary>Waits until an animator has left the state it is in now, or played it to its end.</summary>
public sealed class WaitForAnimation(Animator animator) : IWaitable
{
    readonly string state = animator.State;

    public bool IsDone => !animator.IsOn || animator.State != state || animator.HasEnded;

    public static implicit operator Wait(WaitForAnimation animation) => Wait.For(animation);
}

namespace Zuvanta.Framework;

/// <summary>Shortcuts for animators.</summary>
public static class AnimationEx
{
    /// <summary>Shows the end of the present state.</summary>
    public static void SkipAnimation(Animator animator) => animator.Play(animator.State, 1);

    /// <summary>Plays the present state from its start again.</summary>
    public static void ReplayAnimation(Animator animator) => animator.Play(animator.State);
}

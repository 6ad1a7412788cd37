namespace Zuvanta.Framework;

/// <summary>A window that pops up over a dimmed screen. Its template has an animator with the moves of <see cref="WindowMoves.Window"/>.</summary>
public abstract class SmallWindow(string address = "") : LoadedScreen(address)
{
    protected override Steps PlayView()
    {
        content!.Get<Animator>()!.Play("view");
        yield break;
    }

    protected override Steps PlayHide()
    {
        if (content?.Get<Animator>() is not { } animator) yield break;
        animator.Play("hide");
        yield return Wait.Seconds(animator.Length);
    }
}

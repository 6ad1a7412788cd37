namespace Zuvanta.Framework;

/// <summary>A window that pops up over a dimmed screen. Its template has an animator with the moves of <see cref="WindowMoves.Window"/>.</summary>
public abstract class SmallWindow(string address = "") : LoadedScreen(address)
{
    /// <summary>Lets a button choose something, with which the window closes.</summary>
    /// <param name="button">None where a look of the window doesn't have it.</param>
    protected void LetChoose(Button? button, SEType sound, Action choose)
    {
        if (button != null) Let(button, sound, () =>
        {
            choose();
            stop();
        });
    }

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

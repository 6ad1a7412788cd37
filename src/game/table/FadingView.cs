namespace Zuvanta.Table;

/// <summary>
/// A staged view on one layer. Its story tells what happens between <see cref="FadeIn"/> and <see cref="FadeOut"/>:
/// <code>
/// public void Show(Action listener) => Run(PlayCoroutine(GreetCoroutine(), listener));
///
/// Steps GreetCoroutine()
/// {
///     yield return Wait.For(FadeIn(0.4f));
///     yield return Wait.Seconds(2);
///     yield return Wait.For(FadeOut(0.4f));
/// }
/// </code>
/// However the story ends, the table is free again and the listener is called.
/// </summary>
public abstract class FadingView : StagedView
{
    public required SceneObject allParent;

    public Mode activeMode { get; protected set; } = Mode.None;

    protected override void OnWake()
    {
        base.OnWake();
        Vanish(allParent);
    }

    /// <summary>Shuts the table out, plays the story, and gives everything back.</summary>
    protected Steps PlayCoroutine(Steps story, Action listener)
    {
        onClose = listener;
        Claim(true, false);
        SetCatching(allParent, true);
        try
        {
            yield return Wait.For(story);
        }
        finally
        {
            activeMode = Mode.None;
            Vanish(allParent);
            // With the whole table gone, nobody waits any more.
            if (Object.IsActive) Close();
        }
    }

    /// <summary>Fades in; from then on the view takes presses.</summary>
    protected Steps FadeIn(float duration)
    {
        Fade(allParent, 0, 1, duration);
        yield return Wait.Seconds(duration);
        TakeInput();
    }

    /// <summary>Takes no more presses and fades out.</summary>
    protected Steps FadeOut(float duration)
    {
        activeMode = Mode.None;
        Claim(true, false);
        Fade(allParent, 1, 0, duration);
        yield return Wait.Seconds(duration);
    }

    /// <summary>Is there at once.</summary>
    protected void Appear()
    {
        SetAlpha(allParent, 1);
        TakeInput();
    }

    protected static void Fade(SceneObject layer, float from, float to, float duration) => layer.GetOrAdd<Group>().FadeTo("alpha", from, to, duration);

    void TakeInput()
    {
        Claim(true, true);
        activeMode = Mode.Wait;
    }

    public enum Mode { None = -1, Wait, Max }
}

namespace Zuvanta.Startup;

/// <summary>Something that plays by itself, and which a tap or a key ends before its time.</summary>
public sealed class SkippablePlay : Component
{
    /// <summary>Seconds that it lasts.</summary>
    public required float Length { get; init; }

    /// <summary>Tells that it can be ended; none for something that says so itself.</summary>
    public SceneObject? SkipHint { get; init; }

    /// <summary>Switches the object on, lets its animators play, and switches it off.</summary>
    /// <param name="work">While this goes on, the play begins anew at its end, and the player can't end it.</param>
    public Steps Play(IWaitable? work = null)
    {
        SkipHint?.ActiveSelf = false;
        Object.ActiveSelf = true;
        yield return Wait.Frame;
        bool isSkipped = false;
        for (float left = Length; left > 0 && !isSkipped; left -= Stage.Delta)
        {
            bool isBusy = work is { IsDone: false };
            SkipHint?.ActiveSelf = !isBusy;
            isSkipped = !isBusy && KeyCursor.IsAnythingPressed;
            if (isBusy && left <= Stage.Delta)
            {
                left = Length;
                Get<Animator>()?.Rebind();
            }
            yield return Wait.Frame;
        }
        yield return Wait.For(ControllerBase.fadeAnimAsync(Object, -1, 0, ControllerBase.FADE_SECONDS));
        Object.ActiveSelf = false;
        Object.GetOrAdd<Group>().Alpha = 1;
    }
}

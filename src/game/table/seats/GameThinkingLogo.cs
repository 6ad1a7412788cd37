/*
 * Fades one object in and out through the alpha of its Group. Show and Hide both go through Play,
 * which stops the running fade before it starts the next, so that two fades don't pull at the same
 * object.
 */
namespace Zuvanta.Table;

/// <summary>Tells that the opponent is thinking.</summary>
public sealed class GameThinkingLogo : Component
{
    public const float FADE_DURATION = 0.2f;

    const string FadeName = "AlphaUpdate";

    public required SceneObject targetObj;

    Routine? coAnime;

    public bool IsShown { get; private set; }

    public void Show() => Play(true, ShowCoroutine());

    public void Hide() => Play(false, HideCoroutine());

    protected override void OnWake() => targetObj.ActiveSelf = false;

    void Play(bool isShown, Steps steps)
    {
        // Changes at once, while the fade is still to come.
        IsShown = isShown;
        coAnime?.Stop();
        coAnime = Run(steps);
    }

    Steps ShowCoroutine()
    {
        // An object caught halfway through fading out keeps its alpha and turns back from there.
        if (!targetObj.ActiveSelf) targetObj.GetOrAdd<Group>().Alpha = 0;
        targetObj.ActiveSelf = true;
        yield return Wait.For(FadeCoroutine(1));
    }

    Steps HideCoroutine()
    {
        if (!targetObj.IsActive) yield break;
        yield return Wait.For(FadeCoroutine(0));
        targetObj.ActiveSelf = false;
    }

    Steps FadeCoroutine(float alpha)
    {
        var group = targetObj.GetOrAdd<Group>();
        group.FadeTo(FadeName, group.Alpha, alpha, FADE_DURATION);
        yield return Wait.Seconds(FADE_DURATION);
        yield return Wait.Frame;
    }
}

namespace Zuvanta.Table;

/// <summary>A logo over the table that plays its animation once and is gone.</summary>
public sealed class GameLogoAnime : Component
{
    public required SceneObject targetObj;

    public void Show() => Run(ShowCoroutine());

    public Steps ShowCoroutine()
    {
        if (!targetObj.ActiveSelf) yield return Wait.Frame;
        targetObj.ActiveSelf = true;
        yield return Wait.Frame;
        if (targetObj.Get<Animator>() is { } animator) yield return new WaitForAnimation(animator);
        yield return Wait.Frame;
        targetObj.ActiveSelf = false;
    }

    protected override void OnWake() => targetObj.ActiveSelf = false;
}

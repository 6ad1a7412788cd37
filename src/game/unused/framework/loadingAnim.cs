namespace Zuvanta.Framework;

/// <summary>Starts the animations of a loading picture and of its two halves.</summary>
public sealed class loadingAnim : Component
{
    protected override void OnStart()
    {
        Object.Children[0].Get<Animator>()?.SetTrigger("start");
        Object.Children[1].Get<Animator>()?.SetTrigger("start");
        Get<Animator>()?.SetTrigger("start");
    }
}

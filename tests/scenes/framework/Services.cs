namespace Zuvanta.Scenes.FrameworkScenes;

/// <summary>Starts the services that every scene of the game may rely on.</summary>
public sealed class Services : Component
{
    protected override void OnStart() => Run(Load());

    IEnumerator<Wait> Load()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
        Fade3.GetInstance()!.StartFadeIn(true);
    }
}

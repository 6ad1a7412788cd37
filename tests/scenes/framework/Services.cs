using Zuvanta.Framework;
using Zuvanta.Platform;

namespace Zuvanta.Scenes.FrameworkScenes;

/// <summary>Starts the services that every scene of the game may rely on.</summary>
public sealed class Services : Component
{
    protected override void OnStart() => Run(Load());

    static IEnumerator<Wait> Load()
    {
        yield return Wait.For(MsgBox3.InitCoroutine());
        yield return Wait.For(WaitIcon.InitCourutine());
        yield return Wait.For(Fade3.InitCourutine2());
        Fade3.GetInstance()!.StartFadeIn(true);
    }
}

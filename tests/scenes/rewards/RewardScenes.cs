using Zuvanta.Api;
using Zuvanta.Framework;
using Zuvanta.Platform;
using Zuvanta.Rewards;
using Zuvanta.Scenes.ShellScenes;
using Zuvanta.Shell;

namespace Zuvanta.Scenes.RewardScenes;

public static class RewardScenes
{
    [TestScene("missions", "the goals of a player who has reached some of them")]
    public static SceneObject Missions() => House.At("menu", static () => Play("mission"));

    [TestScene("missions-girl", "the goals with one girl, from her room")]
    public static SceneObject OfGirl() => House.At("sorrin", static () => Play("", static () => Stage.Find<Collection.MainTamsuCanvasController>()!.OpenMissions()));

    /// <summary>Does what counts, and goes to the screen.</summary>
    static IEnumerator<Wait> Play(string panel, Action? go = null)
    {
        foreach (var (counter, times) in new[] { (13, 34), (17, 64), (37, 5), (73, 3), (65, 8), (95, 180), (MissionManager.RuleFilm, 1), (88, 1), (89, 1) })
            yield return Wait.For(MissionManager.connectMissionUpdateAsync(counter, times));
        yield return Wait.Until(static () => OutGameAPIDataManager.instance!.RequestIDsEmpty());
        if (go != null) go();
        else SceneMenuButtonsController.instance!.ChangePanel(panel);
    }
}

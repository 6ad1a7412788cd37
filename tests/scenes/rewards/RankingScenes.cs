/*
 * Opens the rankings and the reward list of the practice hall from the battle screen of a new
 * player's house. House.At signs in and leads to that screen, then runs Open, which waits for the
 * client and passes the navigator to the scene's own action.
 */
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.RewardScenes;

public static class RankingScenes
{
    [TestScene("ranking", "this week's ranking by wins, as one comes to it from the battle tab")]
    public static SceneObject Players() => House.At("battle", () => Open(static navigator => navigator.ChangePanelToRankingWithType("1")));

    [TestScene("ranking-choice", "the window in which a ranking is chosen")]
    public static SceneObject Choice() => House.At("battle", () => Open(static navigator => navigator.RankingSelect()));

    [TestScene("ranking-girls", "the girls' ranking of the practice hall")]
    public static SceneObject Girls() => House.At("battle", () => Open(static navigator => navigator.ChangePanelToRankingCompeWithType("0")));

    [TestScene("dan-rewards", "what the dans of the practice hall bring")]
    public static SceneObject Rewards() => House.At("battle", () => Open(static _ => CommonPanelRewardList.start(CommonPanelRewardList.Type.dojo, 3)));

    static IEnumerator<Wait> Open(Action<SceneMenuButtonsController> show)
    {
        // Arriving at the panel is not enough: its battle info may still be on the way. Show runs
        // only when that is there and no request is open.
        yield return Wait.Until(static () => OutGameAPIDataManager.instance is { battleInfo: not null } client && client.RequestIDsEmpty());
        show(SceneMenuButtonsController.instance!);
    }
}

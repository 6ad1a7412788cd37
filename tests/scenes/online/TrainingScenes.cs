/*
 * Starts a training match from the battle tab and lets an AutoPlayer finish it. Shots are led by
 * the scene until the hand can be chosen and a target exists; only then is the player placed, so
 * loading doesn't count.
 */
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.OnlineScenes;

public static class TrainingScenes
{
    [TestScene("training", "the start of the game and a match that plays itself, with a player and a server of their own; --at counts from the first card")]
    public static SceneObject Training()
    {
        Shots.IsLedByScene = true;
        return House.At("battle", Play);
    }

    static IEnumerator<Wait> Play()
    {
        QuickMatch.Train(QuickMatch.Level);
        yield return Wait.Until(static () => GameKoikoi2.GetInstance() is { activeMode: GameKoikoi2.Mode.HandSelect } && AutoPlayer.FindTarget(0) != null);
        Shots.IsLedByScene = false;
        Stage.Place(new("player") { Components = { new AutoPlayer() } }, Stage.Persistent);
    }
}

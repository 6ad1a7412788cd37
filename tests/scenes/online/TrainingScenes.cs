using Zuvanta.Api;
using Zuvanta.Framework;
using Zuvanta.Platform;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Startup;

namespace Zuvanta.Scenes.OnlineScenes;

public static class TrainingScenes
{
    [TestScene("training", "the start of the game and a match that plays itself, with a player and a server of their own")]
    public static SceneObject Training()
    {
        UserFolder.Use(Path.Combine(Path.GetTempPath(), "zuvanta-training"));
        ServerLink.Open(LocalServer.Start);
        TitleScene.GoesOnByItself = true;
        Stage.Place(new("player") { Components = { new AutoPlayer() } }, Stage.Persistent);
        return new("title") { Components = { new AtStart(static () => SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true)) } };
    }
}

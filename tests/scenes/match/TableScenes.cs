using Zuvanta.Api;
using Zuvanta.Bridge;
using Zuvanta.Match;
using Zuvanta.Platform;

namespace Zuvanta.Scenes.MatchScenes;

public static class TableScenes
{
    [TestScene("table", "a dealt position with all cards in their places")]
    public static SceneObject Dealt() => With(static table => table.Deal(1));

    static SceneObject With(Action<TableDealer> play)
    {
        GameContent.Register();
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        var scene = MatchScene.Build();
        scene.Add(new TableDealer { Play = play });
        return scene;
    }
}

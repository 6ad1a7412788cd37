using Zuvanta.Bridge;
using Zuvanta.Match;
using Zuvanta.Platform;

namespace Zuvanta.Scenes.MatchScenes;

public static class TableScenes
{
    [TestScene("table", "a dealt position with all cards in their places")]
    public static SceneObject Dealt() => With(static table => Steps(table));

    [TestScene("table-throw", "all cards fly from the pile to their places")]
    public static SceneObject Thrown() => With(static table => Steps(table, table.Throw));

    [TestScene("table-slam", "a card that completes a yaku")]
    public static SceneObject Slammed() => With(static table => Steps(table, table.Slam));

    [TestScene("table-full", "piles and yaku slips late in a round")]
    public static SceneObject Full() => With(static table => Steps(table, table.Capture));

    [TestScene("match", "a whole match that plays itself")]
    public static SceneObject Match() => Play(1);

    /// <summary>A match with a certain deal that plays itself.</summary>
    internal static SceneObject Play(uint seed)
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        GlobalStates.gameStates.seed = seed;
        return new("match") { Place = Place.Fill(), Components = { new AutoPlayer() }, Children = { MatchScene.Build() } };
    }

    static IEnumerator<Wait> Steps(TableDealer table, Func<IEnumerator<Wait>>? next = null)
    {
        table.Deal(1);
        if (next == null) yield break;
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(next());
    }

    internal static SceneObject With(Func<TableDealer, IEnumerator<Wait>> play)
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        var scene = MatchScene.Build();
        scene.Get<GameKoikoi2>()!.Enabled = false;
        scene.Add(new TableDealer { Play = play });
        return scene;
    }
}

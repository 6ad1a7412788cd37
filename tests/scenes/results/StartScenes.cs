/*
 * Plays the two views that come before the first deal: the meeting of the players and the choice
 * of the dealer. ViewStage loads the stage and then runs Meet or Choose, which wait for the view's
 * own coroutines and log when it hands on to the table.
 */
namespace Zuvanta.Scenes.ResultScenes;

/// <summary>What comes before the first deal.</summary>
public static class StartScenes
{
    [TestScene("start-versus", "the two players of a match meet")]
    public static SceneObject Versus() => ViewStage.Build(false, static () => Meet(), VersusTemplate.Build());

    [TestScene("start-versus-online", "the same as the second player of an online game, who has a title and badges")]
    public static SceneObject VersusOnline() => ViewStage.Build(true, static () => Meet(), VersusTemplate.Build());

    [TestScene("start-dealer", "the own player turns up the earlier month and deals")]
    public static SceneObject Dealer() => ViewStage.Build(false, static () => Choose(0), OyaSelectTemplate.Build());

    [TestScene("start-other-dealer", "the opponent deals")]
    public static SceneObject OtherDealer() => ViewStage.Build(false, static () => Choose(1), OyaSelectTemplate.Build());

    static IEnumerator<Wait> Meet()
    {
        yield return Wait.For(GameVS.GetInstance()!.InitCoroutine());
        yield return Wait.For(GameVS.GetInstance()!.ShowCoroutine(static () => Log.Info("on to the table")));
    }

    static IEnumerator<Wait> Choose(int dealer)
    {
        uint seed = 0;
        // Tries seeds 1, 2, 3 and so on until the game begins with the wanted dealer. The dealer
        // must be an index that GetOya can return, or the loop would not end.
        do GlobalStates.think.Init(Think.RuleType.Koikoi, ++seed);
        while (GlobalStates.think.m_bw.GetOya() != dealer);
        yield return Wait.For(OyaSelect2.GetInstance()!.ShowCoroutine(static () => Log.Info("on to the table")));
    }
}

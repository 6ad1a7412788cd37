namespace Zuvanta.Startup;

/// <summary>Goes straight into a match against the computer, which needs no server.</summary>
public static class QuickMatch
{
    /// <param name="level">The computer's strength, from 0 up.</param>
    public static void Start(int level)
    {
        GameContent.Register();
        var states = GlobalStates.gameStates;
        states.Init(Think.RuleType.Koikoi, false);
        states.playerCharactorIDs[1] = Think.GetCharactorIDWithLevel(level);
        SceneAssetManager.instance.Run(StartCoroutine());
    }

    static Steps StartCoroutine()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataFirstCoroutine(SceneAssetManager.instance));
        yield return Wait.For(SceneAssetManager.ChangeSceneCoroutine("GameKoikoi", true));
    }
}

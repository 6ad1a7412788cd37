namespace Zuvanta.Startup;

/// <summary>Goes straight into a match of three rounds against the computer.</summary>
public static class QuickMatch
{
    /// <summary>Levels of the computer for each of the three strengths of which the server knows.</summary>
    const int LevelsOfStrength = 2, Strongest = 2;

    /// <summary>A match that needs no server.</summary>
    /// <param name="level">The computer's strength, from 0 up.</param>
    public static void Practise(int level) => Start(GameStates2.GameMode.Normal, level);

    /// <summary>A match in which both players appear as the server says.</summary>
    /// <inheritdoc cref="Practise"/>
    public static void Train(int level) => Start(GameStates2.GameMode.Training, level);

    static void Start(GameStates2.GameMode mode, int level)
    {
        GlobalStates.networkDataSetting = new();
        var states = GlobalStates.gameStates;
        states.Init(Think.RuleType.Koikoi, false);
        states.gameMode = mode;
        states.playerCharactorIDs[1] = Think.GetCharactorIDWithLevel(level);
        states.trainingModeSelectLevel = Math.Min(level / LevelsOfStrength, Strongest);
        SceneAssetManager.instance.Run(StartCoroutine());
    }

    static Steps StartCoroutine()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataFirstCoroutine(SceneAssetManager.instance));
        if (Fade3.GetInstance() is { } fade)
        {
            fade.StartFadeOut(false);
            yield return Wait.Until(() => !fade.IsBusy);
        }
        yield return Wait.For(SceneAssetManager.ChangeSceneCoroutine("GameKoikoi", true));
    }
}

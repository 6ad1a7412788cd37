namespace Zuvanta.Startup;

/// <summary>Goes straight into a match of three rounds against the computer.</summary>
public static class QuickMatch
{
    /// <summary>The server knows this many strengths, each for some of the computer's levels.</summary>
    const int Strengths = 3, LevelsOfStrength = 2;

    /// <summary>The strength that was chosen on the command line.</summary>
    public static int Level { get; set; } = 3;

    /// <summary>A match that needs no server.</summary>
    /// <param name="level">The computer's strength, from 0 up.</param>
    public static Routine Practise(int level) => Start(GameStates2.GameMode.Normal, level);

    /// <summary>A match in which both players appear as the server says.</summary>
    /// <inheritdoc cref="Practise"/>
    public static Routine Train(int level) => Start(GameStates2.GameMode.Training, level);

    static Routine Start(GameStates2.GameMode mode, int level)
    {
        // What is left of an online match would have its say in this one.
        RoomNews.Forget();
        var states = GlobalStates.gameStates;
        states.Init(Think.RuleType.Koikoi, false);
        states.gameMode = mode;
        states.playerCharactorIDs[1] = Think.GetCharactorIDWithLevel(level);
        states.trainingModeSelectLevel = Math.Min(level / LevelsOfStrength, Strengths - 1);
        return SceneAssetManager.instance.Run(StartCoroutine());
    }

    static Steps StartCoroutine()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataFirstCoroutine(SceneAssetManager.instance));
        yield return Wait.For(MatchHeadStart.Leave());
    }
}

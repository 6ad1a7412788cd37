namespace Zuvanta.Match;

/// <summary>
/// Loads what every match shows while the player still sees the screen before it, a little in each frame. The match loads the
/// same and so finds it there; what fails here is tried again and reported by the match.
/// </summary>
public static class MatchHeadStart
{
    const int LoadsInFrame = 6;

    static readonly AssetHandles held = new();

    static Routine? loading;

    /// <summary>Once in a run the scene is built for nothing: its code is compiled then, which takes longer than several frames may.</summary>
    static Task? rehearsal;

    /// <summary>Changing to the scene no longer holds up the frames.</summary>
    public static bool IsSceneReady => rehearsal is not { IsCompleted: false };

    public static void Begin()
    {
        loading ??= SceneAssetManager.instance.Run(LoadCoroutine());
    }

    /// <summary>Leaves the present scene for the table; whatever has set up the match has done so.</summary>
    public static Steps Leave()
    {
        BGM.Stop();
        Begin();
        yield return Wait.Until(static () => IsSceneReady);
        yield return SceneAssetManager.Leave(BattleCanvas.koikoiSceneName);
    }

    /// <summary>The match has begun to load everything itself, or there will be none.</summary>
    public static void End()
    {
        loading?.Stop();
        loading = null;
        held.Release();
    }

    static Steps LoadCoroutine()
    {
        rehearsal ??= Task.Run(MatchScene.Build);
        yield return Wait.Until(static () => IsSceneReady);
        int count = 0;
        foreach (var _ in Loads())
            if (++count % LoadsInFrame == 0) yield return Wait.Frame;
    }

    static IEnumerable<AssetHandle> Loads()
    {
        yield return held.Load<Template>(MatchScene.Address);
        yield return held.Load<Template>(ScreenBG.GetScreenBGFileName(GameKoikoi2.stageID));
        for (int card = 0; card < CardManager.CARD_BACK_NO; card++) yield return held.Load<Sprite>(CardManager.GetDefaultFace(card));
        foreach (string name in GameJingle.audioFileNames) yield return held.Load<SoundClip>(string.Format(GameJingle.FILENAME_BASE, name));
    }
}

namespace Zuvanta.Framework;

/// <summary>Changes scenes: loads the next one while the present one goes on, and shows it when the caller is ready.</summary>
public sealed class SceneAssetManager : Component
{
    /// <summary>The latest load; there is only one at a time.</summary>
    static SceneLoad? sceneHandle;

    public static SceneAssetManager instance => Only.Get<SceneAssetManager>(Stage.Persistent);

    /// <summary>The scene to come back to, if the last change named one.</summary>
    public static string? backScene { get; private set; }

    public static Routine ChangeScene(string sceneName, bool allowSceneActivation) => ChangeScene(sceneName, null, allowSceneActivation);

    public static Routine ChangeScene(string sceneName, string? backScene, bool allowSceneActivation)
    {
        SceneAssetManager.backScene = backScene;
        return instance.Run(ChangeSceneCoroutine(sceneName, allowSceneActivation));
    }

    /// <summary>
    /// Leaves for another scene behind the fade; that one uncovers itself. What a screen does after it has waited for this happens
    /// only if the other scene can't be shown: the player has been told, and goes on where she was.
    /// </summary>
    public static Routine Leave(string sceneName, string? backScene = null)
    {
        ChangeScene(sceneName, backScene, false);
        Fade3.instance?.StartFadeOut(true);
        return instance.Run(LetIn(sceneName));
    }

    /// <summary>Scenes run it first. The catalogue is ready at any time, so there is nothing to wait for.</summary>
    public static Steps InitializeCoroutine()
    {
        yield break;
    }

    /// <summary>The content has no variants.</summary>
    public static void RenewVariants() { }

    /// <summary>Ends when the scene has been loaded, or shown if it may be at once; also when that failed.</summary>
    public static Steps ChangeSceneCoroutine(string sceneName, bool allowSceneActivation)
    {
        var load = sceneHandle = Stage.LoadScene(sceneName, allowSceneActivation);
        if (allowSceneActivation) yield return Wait.For(SetAllowSceneActivationCoroutine(sceneName));
        else yield return Wait.Until(() => load.HasFailed || load.IsReady);
    }

    /// <summary>Shows the pending scene as soon as it is loaded. If it can't be, the player sees the present one again and is told.</summary>
    public static Steps SetAllowSceneActivationCoroutine(string sceneName)
    {
        if (sceneHandle is { } load)
        {
            load.MayActivate = true;
            // A later scene may take its place, and then only that one is missed.
            yield return Wait.Until(static () => sceneHandle is not { HasFailed: false, IsDone: false });
            if (load.HasFailed && load == sceneHandle)
            {
                Log.Error($"The scene \"{load.Name}\" can't be shown.");
                Fade3.instance?.StartFadeIn(false);
                yield return MsgBox3.Ask("", "画面を読み込めませんでした。\nもう一度お試しください。", "閉じる");
            }
        }
        yield return Wait.Frame;
        Catalogue.ReleaseUnused();
    }

    /// <summary>Shows the pending scene if it is loaded already.</summary>
    public static void SetAllowSceneActivation(string sceneName)
    {
        if (sceneHandle is { IsReady: true } load) load.MayActivate = true;
    }

    public static float GetProgress(string sceneName) => sceneHandle?.Progress ?? 0;

    /// <summary>Frees what no scene needs any more.</summary>
    public static void UnloadOtherSceneBundle(string activeSceneName) => Catalogue.ReleaseUnused();

    public static void UnloadSceneBundle(string sceneName) => Catalogue.ReleaseUnused();

    static Steps LetIn(string sceneName)
    {
        yield return Wait.Until(static () => Fade3.instance is not { IsBusy: true });
        yield return Wait.For(SetAllowSceneActivationCoroutine(sceneName));
    }

    protected override void OnWake() => Only<SceneAssetManager>.Enter(this);

    protected override void OnDestroy()
    {
        if (Only<SceneAssetManager>.Current == this) sceneHandle = null;
        Only<SceneAssetManager>.Leave(this);
    }
}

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
        yield return Wait.Until(() => load.HasFailed || (allowSceneActivation ? load.IsDone : load.IsReady));
        if (!allowSceneActivation) yield break;
        yield return Wait.Frame;
        Catalogue.ReleaseUnused();
    }

    /// <summary>Shows the pending scene as soon as it is loaded. A load that failed is reported in the log and ends the wait.</summary>
    public static Steps SetAllowSceneActivationCoroutine(string sceneName)
    {
        if (sceneHandle is { } load)
        {
            load.MayActivate = true;
            yield return Wait.Until(() => load.HasFailed || load.IsDone);
            // One whose place a later scene has taken isn't missed.
            if (load.HasFailed && load == sceneHandle) Log.Error($"The scene \"{load.Name}\" can't be shown.");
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

    protected override void OnWake() => Only<SceneAssetManager>.Enter(this);

    protected override void OnDestroy()
    {
        if (Only<SceneAssetManager>.Current == this) sceneHandle = null;
        Only<SceneAssetManager>.Leave(this);
    }
}

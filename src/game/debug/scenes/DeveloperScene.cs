namespace Zuvanta.Debug;

/// <summary>Base of developers' scenes that come out of the dark, wait for a button, and lead to another scene.</summary>
public abstract class DeveloperScene : Component
{
    readonly AssetHandles loaded = new();

    protected string nextScene = "";

    /// <summary>Everything that the scene needs is there.</summary>
    public bool IsInit { get; private set; }

    public Mode activeMode { get; private set; } = Mode.None;

    static GameInput? gameInput => Stage.Find<GameInput>();

    /// <summary>A scene that is leaving doesn't leave twice.</summary>
    public void SetMode(Mode mode)
    {
        if (activeMode == Mode.Out && mode == Mode.Out) return;
        activeMode = mode;
        if (mode == Mode.In) Run(Enter());
        if (mode == Mode.Out) Run(Leave());
    }

    public void ChangeScene(string scene)
    {
        SetInput(false);
        nextScene = scene;
        SetMode(Mode.Out);
    }

    /// <summary>Bound to every button of the scene, which are told apart by their names.</summary>
    public abstract void OnButtonClick(SceneObject obj);

    protected override void OnWake() => SetInput(false);

    protected override void OnStart() => Run(Init());

    protected override void OnDestroy()
    {
        loaded.Release();
        SetInput(true);
        SceneAssetManager.UnloadSceneBundle(Object.Name);
    }

    /// <summary>Loads what the scene needs.</summary>
    protected abstract Steps Prepare();

    protected abstract void StopMusic();

    /// <summary>Begins to load something that the scene keeps until it ends.</summary>
    protected AssetHandle<T> LoadAssetAsync<T>(string assetName) where T : class => loaded.Load<T>(assetName);

    Steps Init()
    {
        yield return Wait.For(SceneAssetManager.InitializeCoroutine());
        yield return Wait.For(Prepare());
        IsInit = true;
        SetMode(Mode.In);
    }

    Steps Enter()
    {
        SceneAssetManager.UnloadOtherSceneBundle(Object.Name);
        Fade3.GetInstance()?.StartFadeIn(Fade3.DURATION, true);
        yield return Wait.Until(static () => Fade3.GetInstance() is not { IsBusy: true });
        SetInput(true);
        SetMode(Mode.Main);
    }

    Steps Leave()
    {
        StopMusic();
        yield return SceneAssetManager.Leave(nextScene, Object.Name);
        SetInput(true);
        SetMode(Mode.Main);
    }

    static void SetInput(bool sw)
    {
        if (gameInput is { } input) input.isEnabled = sw;
    }

    public enum Mode { None = -1, In, Main, Out, End, Max }
}

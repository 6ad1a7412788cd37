namespace Zuvanta.Story;

/// <summary>Leads the scene in which a story is played: loads its script, lets it run, and leaves for wherever it leads.</summary>
public sealed class GameStory : Component
{
    const string FirstStory = "61100101";
    const float FadeSeconds = 0.2f;

    readonly AssetHandles handleList = new();
    readonly bool[] modeState = new bool[2];

    public required GameInput gameInput { get; init; }

    public required StoryDataManager StoryData { get; init; }

    public required StoryScriptManager StoryScript { get; init; }

    /// <summary>What the back key presses.</summary>
    public required Button menuButton { get; init; }

    public Mode activeMode { get; private set; } = Mode.None;

    public string nextScene { get; private set; } = "";

    /// <summary>The script is there and stands at the line from which the story goes on.</summary>
    public bool IsInit { get; private set; }

    public static GameStory? GetInstance() => Stage.Find<GameStory>();

    /// <summary>What is on its way out stays there.</summary>
    public void SetMode(Mode mode)
    {
        if (activeMode == Mode.End || activeMode == Mode.Out && mode == Mode.Out) return;
        Array.Clear(modeState);
        activeMode = mode;
    }

    public void ChangeScene(string sceneName)
    {
        gameInput.isEnabled = false;
        nextScene = sceneName;
        SetMode(Mode.Out);
    }

    /// <summary>The story is over, or the player has left it.</summary>
    public void ScriptEnd() => ChangeScene(OutGameAPIDataManager.outGameSceneName);

    /// <summary>The story leads into a match.</summary>
    public void GoKoikoi() => ChangeScene("GameKoikoi");

    protected override void OnStart()
    {
        gameInput.isEnabled = false;
        BackKeyManager.Regist(menuButton, BackKeyManager.DELAY);
        Run(LoadCoroutine());
    }

    protected override void OnFrame()
    {
        bool isEntry = !modeState[0];
        modeState[0] = true;
        switch (activeMode)
        {
            case Mode.In: StepIn(isEntry); break;
            case Mode.Main: StepMain(isEntry); break;
            case Mode.Out: Run(Leave()); break;
        }
    }

    protected override void OnDestroy()
    {
        handleList.Release();
        SceneAssetManager.UnloadSceneBundle(Name);
    }

    Steps LoadCoroutine()
    {
        var state = GlobalStates.gameStoryState;
        if (state.storyID.Length == 0) state.storyID = FirstStory;
        yield return Wait.For(SceneAssetManager.InitializeCoroutine());
        yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
        yield return Wait.For(state.IsLocalDebug ? StoryData.LoadLocalFileCoroutine() : StoryData.LoadCoroutine(state.GetStoryTextAssetName()));
        if (StoryData.IsLoaded)
        {
            StoryData.nowLinePos = state.storyReturnPos;
            IsInit = true;
        }
        SetMode(Mode.In);
    }

    void StepIn(bool isEntry)
    {
        if (isEntry)
        {
            SceneAssetManager.UnloadOtherSceneBundle(Name);
            Fade3.instance?.StartFadeIn(FadeSeconds, true);
        }
        if (IsFading) return;
        gameInput.isEnabled = true;
        SetMode(IsInit ? Mode.Main : Mode.None);
    }

    void StepMain(bool isEntry)
    {
        if (isEntry) StoryScript.Run(StoryScript.RunScript());
        if (!StoryScript.IsBusy) ScriptEnd();
    }

    Steps Leave()
    {
        BGM.Stop();
        SetMode(Mode.End);
        yield return SceneAssetManager.Leave(nextScene, Name);
        // The story is over for whoever couldn't leave: only home remains.
        while (true) yield return SceneAssetManager.Leave(OutGameAPIDataManager.outGameSceneName, Name);
    }

    static bool IsFading => Fade3.instance is { isFadeActive: true };

    public enum Mode { None = -1, In, Main, Out, End, Max }
}

namespace Zuvanta.Startup;

/// <summary>
/// The title, where every run of the game begins: a word of caution, the prologue, and then a tap leads home.
/// Whoever has no account yet is led to the first run, and sees the prologue only while there is something to download.
/// </summary>
public sealed partial class TitleScene : Component
{
    const string Music = "BGM/39970001", TapSound = "39990001", GreetingVoice = "1010";
    const float FadeSeconds = 0.2f;

    readonly AssetHandles templates = new();
    Routine? entering, preparing;

    /// <summary>It is known who plays here.</summary>
    bool areFilesRead;

    /// <summary>The keys had framed a button when the last frame ended. Whoever sees a press first may frame one with it.</summary>
    bool isButtonFramed;

    /// <summary>The page that comes before the title.</summary>
    public required SkippablePlay Caution { get; init; }

    /// <summary>The title itself, which arrives while the caution is read.</summary>
    public TitleView? View { get; private set; }

    public required LoginManager LoginManager { get; init; }

    /// <summary>The next title goes on without a tap, and with an account of its own if there is none; for trying things out.</summary>
    public static bool GoesOnByItself { get; set; }

    /// <summary>Nobody has an account on this machine.</summary>
    public bool isFirst { get; private set; }

    public void onTitleScreenTap(SceneObject sender)
    {
        if (entering is { IsDone: false }) return;
        TitleAudioManager.PlaySE(TapSound);
        entering = Run(Enter());
    }

    /// <summary>A match without an account and without a server.</summary>
    public void OnPractise(SceneObject sender)
    {
        if (entering is { IsDone: false }) return;
        TitleAudioManager.PlaySE(TapSound);
        entering = Run(Practise());
    }

    /// <summary>The title again, from its beginning.</summary>
    public static void RebootScene() => SceneAssetManager.ChangeScene(loginSceneName, true);

    protected override void OnWake()
    {
        CreateInstance();
        DMMIAPManager.CreateInstance();
        Client.InitOutGameAPIDataManager();
        // Who waits for an opponent, or has one, isn't at the table any more.
        NetworkGame.GetInstance()?.Disconnect();
    }

    protected override void OnStart() => Run(Open());

    protected override void OnDestroy() => templates.Release();

    protected override void OnFrame()
    {
        if (View is not { IsWaiting: true } || BackKeyManager.StackCount > 0) return;
        if (Input.WasPressed(Key.Escape)) App.Quit();
        // Unless the keys are on their way to another button, they start the game.
        else if (Input.WasPressed(KeyCursor.Enter) && !isButtonFramed) onTitleScreenTap(Object);
    }

    protected override void OnLateFrame() => isButtonFramed = KeyCursor.GetInstance() is { Chosen: not null };

    Steps Open()
    {
        yield return Wait.For(Fade3.InitCourutine(this));
        Fade3.GetInstance()?.StartFadeIn(FadeSeconds, false);
        var caution = GoesOnByItself ? null : Run(Caution.Play());
        // What isn't needed for the first picture begins once that is there.
        yield return Wait.Frame;
        // The server has the keys to the player's files.
        string? reason = null;
        var link = Run(ServerLink.Await(error => reason = error));
        yield return Wait.For(GlobalStates.LoadGlobalDataFirstCoroutine(this));
        yield return Wait.For(Place("Title/view", Object, title => View = title.Get<TitleView>()));
        if (caution != null) yield return caution;
        yield return link;
        if (LocalServer.IsOpenElsewhere)
        {
            yield return MsgBox3.Tell("もう開いています", "このゲームは、\n別のウィンドウで開いています。");
            App.Quit();
            yield break;
        }
        if (reason == null)
        {
            yield return Wait.For(ReadFiles());
            if (!areFilesRead)
            {
                RebootScene();
                yield break;
            }
        }
        if (LoginManager.status.responseCode == UnknownAccount && !Client.authorizationComplete) yield return Wait.For(OfferNewAccount());
        if (GoesOnByItself)
        {
            GoesOnByItself = false;
            View!.Appear();
            entering = Run(Enter(byItself: true));
            yield break;
        }
        if (!isFirst && reason == null) yield return Wait.For(PlayPrologue());
        yield return Wait.For(BGM.AudioPlayCoroutine(this, Music, 0, 1, 1));
        View!.Appear();
        // What every screen needs gets ready while the player looks at the title.
        preparing ??= Run(GlobalStates.LoadGlobalDataCoroutine(this));
        // Whoever finds the game closed hears it before the first tap.
        if (reason == null) yield return Connecting(ServerCheck(static () => { }));
        View.ShowButtons(isFirst);
        yield return Wait.Seconds(TitleView.Seconds);
        TitleAudioManager.PlayVOICE(GreetingVoice, Random.Shared.Next(1, 13));
    }

    /// <summary>Tells the story, behind a first download as often as that takes. One that fails ends it.</summary>
    Steps PlayPrologue(Routine? download = null)
    {
        yield return Wait.For(BGM.AudioPlayCoroutine(this, "BGM/39970020", 0, 1, 1));
        SkippablePlay? story = null;
        yield return Wait.For(Place("Title/prologue", View!.Object, pages => story = pages.Get<SkippablePlay>()));
        // The bar lies over it.
        View.Download.Object.SetAsLastSibling();
        var telling = Run(story!.Play(download));
        yield return Wait.Until(() => telling.IsDone || download is { IsDone: true } && !View.Download.isGood);
        telling.Stop();
        story.Object.Destroy();
    }

    /// <summary>Brings a part of the title over those that are there.</summary>
    Steps Place(string address, SceneObject parent, Action<SceneObject> placed)
    {
        var template = templates.Load<Template>(address);
        yield return Wait.For(template);
        placed(template.Result!.Place(parent));
        // From here on the objects themselves hold what they show.
        templates.Release();
    }

    Steps Enter(bool byItself = false)
    {
        View!.Leave();
        bool isReady = false;
        yield return Connecting(ServerCheck(() => isReady = true));
        // A server that comes late brings the keys to them.
        if (isReady && !areFilesRead) yield return Wait.For(ReadFiles());
        isReady &= areFilesRead;
        bool isNewcomer = isFirst && !byItself;
        if (isReady && isNewcomer) yield return TellHowToBeginAnew();
        if (isReady) yield return Wait.For(FetchContent(ready => isReady = ready));
        if (isReady) yield return Connecting(FirstCharaListCheck(ready => isReady = ready));
        if (isReady && !isNewcomer) yield return Connecting(SignIn(ready => isReady = ready));
        if (isReady) yield return Wait.For(ChangeNextSceneCoroutine(isNewcomer ? FirstRun.SceneName : outGameSceneName));
        View.ShowButtons(isFirst);
    }

    Wait Connecting(Steps steps) => Wait.For(ConnectEffect.During(Run(steps)));

    Steps Practise()
    {
        View!.Leave();
        // Whoever was at home before has left, and has to sign in again to get there.
        Client.userDataFromServer = null;
        yield return preparing ??= Run(GlobalStates.LoadGlobalDataCoroutine(this));
        yield return QuickMatch.Practise(QuickMatch.Level);
        View.ShowButtons(isFirst);
    }

    Steps ChangeNextSceneCoroutine(string scene)
    {
        yield return preparing ??= Run(GlobalStates.LoadGlobalDataCoroutine(this));
        GlobalStates.IsDataLoaded = true;
        BGM.Stop();
        yield return SceneAssetManager.Leave(scene);
    }
}

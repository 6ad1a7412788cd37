namespace Zuvanta.Startup;

/// <summary>
/// Leads from the title into a match. At the start of the game it goes on by itself: it signs the player in, with a new account
/// if there is none. Whoever comes back because something went wrong chooses how to go on; nothing is given up for it.
/// </summary>
public sealed class TitleEntrance : Component
{
    const string FirstGirl = "001", FirstName = "プレイヤー";
    const string Music = "BGM/39970001";
    const int UnknownAccount = 400;

    /// <summary>The choices of a player who has come back.</summary>
    public required SceneObject Choices { get; init; }

    /// <summary>Offered to a player whose account the server doesn't know any more.</summary>
    public required SceneObject NewAccount { get; init; }

    public required LoginManager Login { get; init; }

    /// <summary>The computer's strength, from 0 up.</summary>
    public static int Level { get; set; }

    /// <summary>The next title goes on without being asked, as at the start of the game.</summary>
    public static bool GoesOnByItself { get; set; }

    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    /// <summary>The music of the title, for whoever stays.</summary>
    public static Steps PlayMusic(Component behaviour) => BGM.AudioPlayCoroutine(behaviour, Music, BGM.BGMFADE_DURATION, 1, 1);

    public void OnPlay(SceneObject sender) => Run(Enter());

    public void OnNewAccount(SceneObject sender) => OutGameAPIDataManager.showMsgBox("新しくはじめる", "今までのアカウントは\nこのコンピューターから消えます。", ["キャンセル", "はじめる"], button =>
    {
        if (button == 1) Run(Enter(isNew: true));
    });

    public static void OnPractise(SceneObject sender) => QuickMatch.Practise(Level);

    protected override void OnWake()
    {
        OutGameAPIDataManager.CreateInstance();
        Client.InitOutGameAPIDataManager();
        Choices.ActiveSelf = false;
        NewAccount.ActiveSelf = !Client.authorizationComplete && LoginManager.status.responseCode == UnknownAccount;
    }

    protected override void OnStart() => Run(Open());

    Steps Open()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataFirstCoroutine(this));
        Fade3.GetInstance()?.StartFadeIn(false);
        if (GoesOnByItself) yield return Wait.For(Enter());
        else yield return Wait.For(ShowChoices());
    }

    Steps Enter(bool isNew = false)
    {
        GoesOnByItself = false;
        Choices.ActiveSelf = false;
        bool isSignedIn = false;
        var connecting = ConnectEffect.start(ConnectEffect.Type.None);
        try
        {
            yield return Wait.For(Connect(isNew, () => isSignedIn = true));
        }
        finally
        {
            connecting.stop();
        }
        if (isSignedIn) SceneAssetManager.ChangeScene(OutGameAPIDataManager.outGameSceneName, true);
        else yield return Wait.For(ShowChoices());
    }

    Steps ShowChoices()
    {
        Choices.ActiveSelf = true;
        return PlayMusic(this);
    }

    /// <summary>Each step ends the way if the player can't go on, after having said so.</summary>
    Steps Connect(bool isNew, Action signedIn)
    {
        string? reason = null;
        yield return Wait.For(ServerLink.Await(error => reason = error));
        if (reason != null)
        {
            yield return MsgBox3.Tell("サーバーがありません", "ゲームサーバーを\n始められませんでした。\n練習はサーバーなしでできます。");
            yield break;
        }

        bool mayPlay = false;
        yield return Wait.For(CheckServer(() => mayPlay = true));
        if (mayPlay) yield return Wait.For(CheckFiles(repaired => mayPlay = repaired));
        if (!mayPlay) yield break;

        var characters = new OutGameAPIRequestStatus<OutGameAPIDataManager.CharacterJSONFormat>();
        yield return Wait.For(Client.GetFirstSelectList(characters));
        yield return characters;

        bool isSignedIn = false;
        if (isNew || SettingsSaveDataManager.LoadLocalSaveData().fbname.Length == 0)
        {
            Client.SetUserNameInput(FirstName);
            yield return Wait.For(Login.CreateUserCoroutine(FirstGirl, succeeded => isSignedIn = succeeded));
        }
        else
        {
            Login.LoginUserTest();
            yield return LoginManager.status;
            yield return Wait.For(Login.DoLoginCoroutine(succeeded => isSignedIn = succeeded));
        }
        if (isSignedIn) signedIn();
        else yield return TellOfNoConnection();
    }

    static Steps CheckServer(Action passed)
    {
        var status = new OutGameAPIRequestStatus<OutGameAPIDataManager.SystemCheckResult>();
        Client.GetSystemCheck(status);
        yield return status;
        if (status.returnData is not { } reply || status.failed) yield return TellOfNoConnection();
        else if (reply.maintenance_info is { } maintenance) yield return Wait.For(OutGameAPIDataManager.showMaintenanceMessage("メンテナンス情報", maintenance));
        else if (reply.version_up) yield return Wait.For(OutGameAPIDataManager.TellOfNewVersion());
        else passed();
    }

    /// <summary>Damaged files are written anew only if the player agrees.</summary>
    static Steps CheckFiles(Action<bool> callback)
    {
        SettingsSaveDataManager.LoadLocalSaveData();
        var (title, text, button) = SettingsSaveDataManager.loadErrorType == SettingsSaveDataManager.LoadErrorType.Account
            ? ("セーブデータが見つかりません", "アプリを初期化します。", "初期化する")
            : ("データを修復します", "セーブデータの一部が\n破損しているため修復します。\n修復後、ゲーム内の通知が\n再度表示される可能性がございます。", "修復する");
        if (SettingsSaveDataManager.isLoadError)
        {
            var answer = MsgBox3.Ask(title, text, "キャンセル", button);
            yield return answer;
            if (answer.Choice == 1) SettingsSaveDataManager.acceptLoadError();
        }
        callback(!SettingsSaveDataManager.isLoadError);
    }

    static Answer TellOfNoConnection() => MsgBox3.Tell(MsgBox3.NoNetworkTitle, MsgBox3.NoNetworkText);
}

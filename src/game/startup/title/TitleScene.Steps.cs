namespace Zuvanta.Startup;

// From the title to the player's data. Each step hears at its end whether the player can go on, and has told why not.
public sealed partial class TitleScene
{
    const string FirstGirl = "001", FirstName = "プレイヤー";
    const int ClosedCode = 503, UnknownAccount = 400;

    /// <summary>Finds out who plays here. Damaged files are written anew only if the player agrees.</summary>
    Steps ReadFiles()
    {
        SettingsSaveDataManager.LoadLocalSaveData();
        if (SettingsSaveDataManager.IsAccountLost && LocalServer.FindLastPlayer() is var (user, name)) yield return Wait.For(WelcomeBack(user, name));
        if (SettingsSaveDataManager.isLoadError)
        {
            var (title, text, button) = SettingsSaveDataManager.loadErrorType == SettingsSaveDataManager.LoadErrorType.Account
                ? ("セーブデータが見つかりません", "アプリを初期化します。", "初期化する")
                : ("データを修復します", "セーブデータの一部が\n破損しているため修復します。\n修復後、ゲーム内の通知が\n再度表示される可能性がございます。", "修復する");
            var answer = MsgBox3.Ask(title, text, "キャンセル", button);
            yield return answer;
            if (answer.Choice == 1) SettingsSaveDataManager.acceptLoadError();
        }
        areFilesRead = !SettingsSaveDataManager.isLoadError;
        isFirst = areFilesRead && SettingsSaveDataManager.LoadLocalSaveData().fbname.Length == 0;
    }

    /// <summary>The file with the account is damaged or gone, but the game's own server still knows who plays here.</summary>
    Steps WelcomeBack(string user, string name)
    {
        if (!GoesOnByItself)
        {
            var answer = MsgBox3.Ask("おかえりなさい", $"アカウントのファイルが\n読めなくなっていましたが、\n{name}さんのデータは\n残っています。", "新しくはじめる", "つづきから");
            yield return answer;
            if (answer.Choice == 0) SettingsSaveDataManager.acceptLoadError();
            if (answer.Choice != 1) yield break;
        }
        var password = LocalServer.RenewPassword(user);
        yield return Wait.Until(() => password.IsCompleted);
        if (!password.IsCompletedSuccessfully) yield break;
        SettingsSaveDataManager.acceptLoadError();
        LoginManager.ChangeUsernameAndPassword(user, password.Result);
    }

    /// <summary>The account of this machine is gone, or has been taken to another one.</summary>
    Steps OfferNewAccount()
    {
        var answer = MsgBox3.Ask("新しくはじめる", "今までのアカウントには\nもう入れません。\n新しいアカウントではじめますか？", "あとで", "はじめる");
        yield return answer;
        LoginManager.ForgetLogin();
        if (answer.Choice != 1) yield break;
        SettingsSaveDataManager.LoadLocalSaveData().fbname = "";
        SettingsSaveDataManager.SaveLocalSaveData();
        isFirst = true;
    }

    Steps ServerCheck(Action passed)
    {
        string? reason = null;
        yield return Wait.For(ServerLink.Await(error => reason = error));
        if (reason != null)
        {
            yield return Wait.For(TellOfNoServer(reason));
            yield break;
        }
        var status = new OutGameAPIRequestStatus<SystemCheckResult>();
        Client.GetSystemCheck(status);
        yield return status;
        DebugButtonCanvas.GetInstance()?.Init();
        if (status.returnData is { maintenance_info: { } maintenance }) yield return Wait.For(showMaintenanceMessage("メンテナンス情報", maintenance));
        else if (status.responseCode == ClosedCode) yield return Wait.For(showMaintenanceMessage("メンテナンス情報", new()));
        else if (status.failed || status.returnData == null) yield return Wait.For(LoseConnection());
        else if (status.returnData.version_up) yield return Wait.For(TellOfNewVersion());
        else passed();
    }

    static Answer TellHowToBeginAnew() => MsgBox3.Ask("ゲームを最初からやり直す手順",
        "タイトルにあるメニューの<color=\"red\">ログアウト</color>から\nダウンロードしたデータを削除せずに\nゲームを最初からやり直すことができます。", GlobalStates.GetLocalizedString("CLOSE"));

    static Steps TellOfNoServer(string reason)
    {
        if (!LocalServer.IsDamaged)
        {
            yield return MsgBox3.Tell("サーバーがありません", $"ゲームサーバーを\n始められませんでした。\n「ひとりで練習」は\nサーバーなしでできます。\n\n{reason}");
            yield break;
        }
        var answer = LocalServer.BackupTime is { } time
            ? MsgBox3.Ask("データを修復します", $"{reason}\n\n{time:yyyy-MM-dd HH:mm}の\n控えにもどせます。", "キャンセル", "修復する")
            : MsgBox3.Ask("データを修復できません", $"{reason}\n\n控えもありません。\n新しくはじめられます。", "キャンセル", "初期化する");
        yield return answer;
        if (answer.Choice != 1) yield break;
        string? failure = null;
        try
        {
            LocalServer.Restore();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            failure = error.Message;
        }
        if (failure != null) yield return MsgBox3.Tell("修復できませんでした", failure);
        else RebootScene();
    }

    Steps FirstCharaListCheck(Action<bool> callback)
    {
        Client.InitOutGameAPIDataManager();
        var characters = Client.Ask<CharacterJSONFormat>(Client.GetFirstSelectList);
        yield return characters;
        if (characters.failed) yield return Wait.For(LoseConnection());
        callback(!characters.failed);
    }

    /// <summary>Signs in with the account of this machine, or makes one for somebody who only tries things out.</summary>
    Steps SignIn(Action<bool> callback)
    {
        bool isSignedIn = false;
        if (isFirst)
        {
            Client.SetUserNameInput(FirstName);
            yield return Wait.For(LoginManager.CreateUserCoroutine(FirstGirl, succeeded => isSignedIn = succeeded));
        }
        else
        {
            LoginManager.LoginUserTest();
            var login = LoginManager.status;
            yield return login;
            if (login.finished) yield return Wait.For(LoginManager.DoLoginCoroutine(succeeded => isSignedIn = succeeded));
        }
        if (!isSignedIn) yield return Wait.For(LoseConnection());
        callback(isSignedIn);
    }

    /// <summary>Offers what the content server has beyond this copy of the game, and fetches it.</summary>
    Steps FetchContent(Action<bool> callback)
    {
        var download = View!.Download;
        yield return Wait.For(download.checkSize());
        if (download.download_size <= 0)
        {
            callback(true);
            yield break;
        }
        double megabytes = Math.Max(download.download_size / 1024.0 / 1024.0, 0.01);
        var answer = MsgBox3.Ask("データのダウンロード", $"データサイズ：{megabytes:F2}MB", "キャンセル", "ダウンロード");
        yield return answer;
        if (answer.Choice != 1)
        {
            callback(false);
            yield break;
        }
        var loading = Run(download.download());
        yield return isFirst ? Wait.For(PlayPrologue(loading)) : loading;
        bool isOpen = false;
        // That may have taken long enough for the game to close.
        if (download.isGood) yield return Connecting(ServerCheck(() => isOpen = true));
        else yield return Wait.For(LoseConnection("ダウンロードできませんでした。\n次は続きから始まります。"));
        // The story had music of its own.
        if (!isOpen && isFirst) yield return Wait.For(BGM.AudioPlayCoroutine(this, Music, 0, 1, 1));
        callback(isOpen);
    }

    /// <summary>Whoever was on the way in begins at the title anew. Before the first tap it stays, as one can practise without a server.</summary>
    Steps LoseConnection(string text = MsgBox3.NoNetworkText)
    {
        yield return MsgBox3.Tell(MsgBox3.NoNetworkTitle, text);
        if (entering != null) yield return Wait.For(ChangeNextSceneCoroutine(loginSceneName));
    }
}

namespace Zuvanta.Startup;

/// <summary>Signs the player in at the title and leads on from there.</summary>
public sealed class LoginManager : SignInServiceMod
{
    bool clicked;

    /// <summary>Whatever the last login has met is settled.</summary>
    public static void ForgetLogin() => status = new();

    /// <summary>The token of the last login is being tried.</summary>
    public static bool checkingToken { get; private set; }

    /// <summary>Shown while the sign-in is awaited.</summary>
    public SceneObject? transmittingDisplay { get; init; }

    /// <summary>A scene is being loaded.</summary>
    public bool loadingScene => Change.loadingScene;

    TransitionalScene Change => Object.GetOrAdd<TransitionalScene>();

    /// <summary>Logs in with the account of this machine; <c>status</c> tells how that goes.</summary>
    public void LoginUserTest()
    {
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        status = new();
        Client.authorizationComplete = false;
        Client.LoginUserTest(saved.fbname, saved.fbpass, status, null);
    }

    /// <summary>Goes on from a finished login to the player's data; the callback hears whether they are there.</summary>
    public Steps DoLoginCoroutine(Action<bool> callback)
    {
        yield return Wait.For(checkCustomeTokenAuth(static () => { }));
        yield return Wait.For(CustomAppUserPlus(callback));
    }

    /// <summary>Goes on from a finished login to the scene outside of matches.</summary>
    public void DoLogin() => Run(DoLoginAndLeave());

    public Steps CheckToken()
    {
        checkingToken = true;
        try
        {
            yield return Wait.For(SignIn(status.csrf_token));
        }
        finally
        {
            checkingToken = false;
        }
        Run(CustomAppUser());
    }

    /// <summary>Changes the scene as soon as the player is signed in, and signs in again who was before.</summary>
    public void BeginAuthorization(string nextScene)
    {
        if (clicked) return;
        clicked = true;
        if (transmittingDisplay != null) transmittingDisplay.ActiveSelf = true;
        if (instance is { loggedIn: true }) instance.LoginUserButtonClick();
        Change.BeginAuthorization(nextScene);
    }

    public Steps StartFadeIn() => Change.StartFadeIn();

    public Steps StartFadeOut(string sceneName) => Change.StartFadeOut(sceneName);

    public Steps LoadSceneAsync(string sceneName) => Change.LoadSceneAsync(sceneName);

    public void SelectInitialCharacterScreen() => Run(StartFadeOut("18_webView_outGame_first_test"));

    Steps DoLoginAndLeave()
    {
        yield return Wait.For(CheckToken());
        if (loggedIn) SceneAssetManager.ChangeScene(OutGameAPIDataManager.outGameSceneName, true);
    }
}

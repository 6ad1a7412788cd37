namespace Zuvanta.Startup;

/// <summary>Lets developers sign in by hand, with the sign-in service's user of the same object.</summary>
public sealed class AuthorizeUserMenu : Component
{
    bool waitingForUserAuthorizationResponse;

    /// <summary>Shown when the game server has refused.</summary>
    public required SceneObject authenticationFailedDisplay { get; init; }

    /// <summary>Shown until it has answered.</summary>
    public required SceneObject transmissionWaitOverlay { get; init; }

    public required TextField userEmailInput { get; init; }

    public required TextField userNameInput { get; init; }

    public required TextField userPasswordInput { get; init; }

    /// <summary>What was entered when the last request began.</summary>
    public string user_id { get; private set; } = "";

    /// <inheritdoc cref="user_id"/>
    public string idtoken { get; private set; } = "";

    /// <inheritdoc cref="user_id"/>
    public string username { get; private set; } = "";

    public void ValidateAndAuthorizeUser()
    {
        if (waitingForUserAuthorizationResponse) return;
        waitingForUserAuthorizationResponse = true;
        Run(AuthorizeUser());
    }

    public Steps AuthorizeUser()
    {
        transmissionWaitOverlay.ActiveSelf = true;
        authenticationFailedDisplay.ActiveSelf = false;
        (user_id, idtoken, username) = (userEmailInput.Text, userPasswordInput.Text, userNameInput.Text);
        var status = new OutGameAPIRequestStatus();
        OutGameAPIDataManager.instance!.AuthorizeUser(user_id, Get<SignInServiceMod>()?.idtoken ?? "", SignInServiceMod.OSString, status);
        yield return Wait.Until(() => status.IsOver);
        waitingForUserAuthorizationResponse = false;
        transmissionWaitOverlay.ActiveSelf = false;
        authenticationFailedDisplay.ActiveSelf = status.failed || status.errorCode != 0;
    }

    public void ReturnToTitleScreen() => Run(LoadSceneAsync("20_HomeMenu"));

    public Steps LoadSceneAsync(string sceneName)
    {
        var load = Stage.LoadScene(sceneName);
        yield return Wait.Until(() => load.IsDone || load.HasFailed);
    }
}

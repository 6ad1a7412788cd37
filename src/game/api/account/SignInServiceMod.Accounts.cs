namespace Zuvanta.Api;

// The ways in: with the account of this machine, or with a new one.
public partial class SignInServiceMod
{
    /// <summary>Seconds for another game that is making this machine's account.</summary>
    const float TurnPatience = 10;

    /// <summary>The outfit of the first girl, for a player who hasn't chosen.</summary>
    const string FirstOutfit = "10010011";

    /// <summary>Signs in with the account of this machine; the client tells when that is done.</summary>
    public void LoginUserButtonClick()
    {
        Client.authorizationComplete = false;
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        Run(Login(saved.fbname, saved.fbpass));
    }

    public Steps Login(string user, string password)
    {
        var status = new OutGameAPIRequestStatus();
        Client.LoginUserTest(user, password, status, null);
        yield return status;
        yield return Wait.For(SignIn(status.csrf_token));
        yield return Wait.For(CustomAppUser());
    }

    /// <summary>Signs in at the service with what the title's login has brought.</summary>
    public Steps checkCustomeTokenAuth(Action callback)
    {
        yield return Wait.For(SignIn(status.csrf_token));
        callback();
    }

    /// <summary>Waits for the id token and fetches the player's data with it. Without one the player is told, and goes to the title.</summary>
    public Steps CustomAppUser() => CustomAppUserPlus(TellOfFailure);

    /// <summary>Waits for the id token and fetches the player's data with it.</summary>
    public Steps CustomAppUserPlus(Action<bool> callback)
    {
        yield return Wait.For(AwaitIdToken());
        if (IsIDTokenReceived()) yield return Wait.For(AuthorizePlus(SettingsSaveDataManager.LoadLocalSaveData().fbname, idtoken!, OSString, callback));
        else callback(false);
    }

    /// <summary>Makes an account with the name that the client has been given, and signs in with it.</summary>
    /// <param name="charaID">The first girl.</param>
    public Steps CreateUserCoroutine(string charaID, Action<bool>? callback)
    {
        yield return Wait.For(SignInAnew());
        creationFailed = !IsIDTokenReceived();
        yield return Wait.For(CreateAccount(charaID, callback));
    }

    /// <inheritdoc cref="CreateUserCoroutine"/>
    public void CreateUser_Button_Click(string? charaID) => Run(CreateAppUser(charaID));

    /// <inheritdoc cref="CreateUserCoroutine"/>
    public Steps CreateAppUser(string? charaID)
    {
        yield return Wait.For(SignInAnew());
        yield return Wait.For(CreateAccount(charaID ?? FirstOutfit, TellOfFailure));
    }

    /// <summary>Signs in somebody without an account and fetches the id token.</summary>
    public void CreateNewUser() => Create(isSignedIn =>
    {
        if (isSignedIn) GetIdToken();
        else hasTokenFailed = true;
    });

    protected Steps SignIn(string token)
    {
        ForgetIdToken();
        bool isAnswered = false;
        CustomeTokenAuth(token, isSignedIn =>
        {
            (isAnswered, hasTokenFailed) = (true, !isSignedIn);
            if (!isSignedIn) return;
            loggedIn = true;
            GetIdToken();
        });
        yield return Wait.Until(() => isAnswered);
    }

    Steps SignInAnew()
    {
        Client.authorizationComplete = false;
        ForgetIdToken();
        _auth.SignOut();
        if (userid != null) GetIdToken();
        else CreateNewUser();
        yield return Wait.For(AwaitIdToken());
    }

    Steps CreateAccount(string charaID, Action<bool>? callback)
    {
        if (!IsIDTokenReceived())
        {
            callback?.Invoke(false);
            yield break;
        }
        // Games that are started together have one account: one makes it, and the others find it.
        IDisposable? turn = null;
        yield return Patience.Until(() => (turn = AccountData.TakeTurn()) != null, TurnPatience);
        using (turn)
        {
            if (SettingsSaveDataManager.AdoptAccount())
            {
                LoginUserButtonClick();
                yield return Patience.Until(() => Client.authorizationComplete, TokenPatience);
                callback?.Invoke(Client.authorizationComplete);
                yield break;
            }
            // It ends with an account, or with the player's way back to the title.
            yield return Wait.For(Client.CreateUserTestEx(userid!, idtoken!, Client.userNameRegistrationInput, charaID, _ => loggedIn = true, null));
        }
        yield return Wait.For(AuthorizePlus(SettingsSaveDataManager.LoadLocalSaveData().fbname, idtoken!, OSString, callback ?? (static _ => { })));
    }

    /// <summary>For ways in on which everybody waits for the client alone.</summary>
    static void TellOfFailure(bool isSignedIn)
    {
        if (!isSignedIn) Client.HandleServerError(NoConnection, null, null);
    }

    void ForgetIdToken() => (idtoken, hasTokenFailed) = (null, false);

    Steps AwaitIdToken()
    {
        yield return Patience.Until(() => IsIDTokenReceived() || hasTokenFailed, TokenPatience);
    }
}

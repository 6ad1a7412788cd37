/*
 * Signs a user in by one of two ways and fetches the ID token, with a limit on the waiting. The
 * first button signs in anonymously, or only asks for the token if there is a user already; the
 * second sends the test account to the server and signs in with the custom token that comes back.
 * The answer to a sign-in runs through Note and Tell to GetIdToken, which fills idtoken. Begin
 * starts two routines beside this: C is the time limit, D the step that turns the button on again.
 */
namespace Zuvanta.Debug;

/// <summary>Tries the sign-in service by buttons: as nobody, or with an account for tests. What comes of it stands in the log, without any secret.</summary>
public sealed class SignInServiceTest : Component
{
    const float Patience = 30;

    readonly SignInService auth = SignInService.DefaultInstance;
    Routine? C, D;

    public delegate void CreateUser(bool isSignedIn);

    public delegate void CustomTokenAuth(bool isSignedIn);

    /// <summary>The account with which the second button signs in; whoever opens the scene sets it.</summary>
    public string TestUser { get; init; } = "";

    /// <inheritdoc cref="TestUser"/>
    public string TestPassword { get; init; } = "";

    /// <summary>Off while a step runs.</summary>
    public required Button button;

    public HostedUser? UserData => auth.CurrentUser;

    public string? idtoken { get; private set; }

    public static string getOSString() => SignInServiceMod.OSString;

    /// <summary>Bound to the first button.</summary>
    public void CreateUser_Button_Click(SceneObject sender)
    {
        idtoken = null;
        button.Interactable = false;
        if (UserData != null) GetIdToken();
        else Create(Tell);
        Begin(CreateAppUser());
    }

    /// <summary>Bound to the second button.</summary>
    public void LoginUserButtonClick(SceneObject sender) => Run(Login(TestUser, TestPassword));

    public void Create(CreateUser callback) => auth.SignInAnonymously(user => callback(Note(user)));

    public void CustomeTokenAuth(string custom_token, CustomTokenAuth callback) => auth.SignInWithCustomToken(custom_token, user => callback(Note(user)));

    /// <summary>
    /// A missing token leaves idtoken as it is, so CustomAppUser goes on waiting until the time
    /// limit ends it.
    /// </summary>
    public void GetIdToken() => auth.GetIdToken(token =>
    {
        if (token == null) DebugLogger.LogError("TokenAsync encountered an error: there is no answer.");
        else idtoken = token;
    });

    public bool IsIDTokenReceived() => !string.IsNullOrEmpty(idtoken);

    public void IdTokenChanged(object? sender, EventArgs change)
    {
        DebugLogger.Log("IdTokenChanged");
        GetIdToken();
    }

    /// <summary>A login that the server refuses ends here.</summary>
    public Steps Login(string user_id, string password)
    {
        // An old token would satisfy IsIDTokenReceived at once, and CustomAppUser would go on
        // before the new sign-in has answered.
        idtoken = null;
        button.Interactable = false;
        LoginUserResult? login = null;
        yield return Wait.For(Client.LoginUserTestEx(user_id, password, result => login = result));
        // Only the callback fills login, so null means that no result came. The button is turned
        // on here because the routines that would do it are started further down.
        if (login == null)
        {
            Tell(false);
            button.Interactable = true;
            yield break;
        }
        CustomeTokenAuth(login.custome_token, Tell);
        Begin(CustomAppUser());
    }

    public Steps TimeOutCheck(float sec)
    {
        yield return Wait.Seconds(sec);
        // D may still be waiting for a token that doesn't come; once it is stopped, nothing but
        // this routine gives the button back.
        D?.Stop();
        DebugLogger.Log("Timeout");
        button.Interactable = true;
    }

    public Steps CreateAppUser() => Authorize(UserData?.uid ?? "", "", getOSString());

    public Steps CustomAppUser()
    {
        yield return Wait.Until(IsIDTokenReceived);
        // The token is here, so the limit must not run out later and report a timeout.
        C?.Stop();
        yield return Wait.For(Authorize(UserData!.uid, "", getOSString()));
    }

    /// <summary>Asks no server: what comes after the sign-in isn't tried here.</summary>
    public Steps Authorize(string user_id, string custom_token, string os)
    {
        yield return Wait.Frame;
        button.Interactable = true;
    }

    public static SceneObject Build()
    {
        SceneObject create = Kit.PrimaryButton("CreateUser", "CreateUser", Kit.ButtonAt(0, 100)), login = Kit.SecondaryButton("LoginUser", "LoginUser", Kit.ButtonAt(0, -100));
        // An account for tests belongs to whoever tests.
        var test = new SignInServiceTest
        {
            button = create.Get<Button>()!,
            TestUser = Environment.GetEnvironmentVariable("ZUVANTA_TEST_USER") ?? "",
            TestPassword = Environment.GetEnvironmentVariable("ZUVANTA_TEST_PASSWORD") ?? "",
        };
        create.Get<Button>()!.Bound = test.CreateUser_Button_Click;
        login.Get<Button>()!.Bound = test.LoginUserButtonClick;
        return new(nameof(SignInServiceTest)) { Place = Place.Fill(), Components = { new Canvas(), new Fill(Palette.Night), test }, Children = { create, login } };
    }

    /// <summary>
    /// Turns the service's answer into the flag that the callbacks expect: null becomes false and
    /// is logged as an error.
    /// </summary>
    static bool Note(HostedUser? user)
    {
        if (user == null) DebugLogger.LogError("SignInAnonymouslyAsync encountered an error: there is no answer.");
        else DebugLogger.Log($"User signed in successfully: ({user.uid})");
        return user != null;
    }

    void Tell(bool isSignedIn)
    {
        DebugLogger.Log(isSignedIn ? "成功: #" + UserData?.uid : "失敗");
        if (isSignedIn) GetIdToken();
    }

    void Begin(Steps appUser)
    {
        // The previous limit goes first, or it would run out during the new attempt and stop the
        // new D. C is set before D starts, because CustomAppUser stops the limit through C.
        C?.Stop();
        C = Run(TimeOutCheck(Patience));
        D = Run(appUser);
    }
}

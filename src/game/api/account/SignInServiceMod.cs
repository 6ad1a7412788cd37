namespace Zuvanta.Api;

/// <summary>
/// Signs players in. The login name and password of an account bring a token for the sign-in service, that service an id token,
/// and with it the game server tells everything about the player. New players begin at the sign-in service.
/// </summary>
/// <remarks>One sign-in at a time: they share the id token, which each clears first.</remarks>
public partial class SignInServiceMod : Component
{
    /// <summary>The last login; its token is for the sign-in service.</summary>
    public static OutGameAPIRequestStatus status { get; protected set; } = new();

    /// <summary>Seconds that an id token is awaited.</summary>
    const float TokenPatience = 30;

    readonly SignInService _auth = SignInService.DefaultInstance;

    /// <summary>The last request for an id token has failed.</summary>
    bool hasTokenFailed;

    public delegate void CreateUser(bool isSignedIn);

    public delegate void CustomTokenAuth(bool isSignedIn);

    /// <summary>The first one, which lives for the whole run.</summary>
    public static SignInServiceMod? instance { get; private set; }

    /// <summary>The id token with which the player can be signed in again, whoever has fetched it.</summary>
    public static string LastIdToken { get; private set; } = "";

    /// <summary>Names the system on which the game runs, as the server knows it.</summary>
    public static string OSString => "Android";

    /// <summary>The user of this object's last sign-in.</summary>
    public HostedUser? UserData { get; private set; }

    /// <summary>A sign-in has succeeded at some time.</summary>
    public bool loggedIn { get; private set; }

    public string? userid => _auth.CurrentUser?.uid;

    public string? idtoken { get; private set; }

    /// <summary>A new player couldn't be signed in; the client tells the player.</summary>
    public bool creationFailed { get; set; }

    public string getOSString() => OSString;

    public bool isloggedin() => loggedIn;

    /// <summary>Signs in somebody without an account.</summary>
    public void Create(CreateUser callback) => _auth.SignInAnonymously(user => callback(TakeUser(user)));

    /// <summary>Signs in the player for whom the game server has given a token.</summary>
    public void CustomeTokenAuth(string token, CustomTokenAuth callback) => _auth.SignInWithCustomToken(token, user => callback(TakeUser(user)));

    /// <summary>Asks for the present user's id token, which <see cref="idtoken"/> then holds.</summary>
    public void GetIdToken()
    {
        hasTokenFailed = false;
        _auth.GetIdToken(token =>
        {
            hasTokenFailed = string.IsNullOrEmpty(token);
            if (token != null) idtoken = LastIdToken = token;
        });
    }

    public void IdTokenChanged(object? sender, EventArgs change) => GetIdToken();

    public bool IsIDTokenReceived() => !string.IsNullOrEmpty(idtoken);

    /// <summary>Fetches the player's data from the game server.</summary>
    public Steps Authorize(string userID, string idToken, string os) => AuthorizePlus(userID, idToken, os, static _ => { });

    /// <inheritdoc cref="Authorize"/>
    public Steps AuthorizePlus(string userID, string idToken, string os, Action<bool> callback)
    {
        var status = new OutGameAPIRequestStatus();
        Client.AuthorizeUser(userID, idToken, os, status);
        yield return status;
        callback(status.finished);
    }

    /// <summary>Keeps other credentials on this machine.</summary>
    public void ChangeUsernameAndPassword(string user, string password)
    {
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        (saved.fbname, saved.fbpass) = (user, password);
        SettingsSaveDataManager.SaveLocalSaveData();
    }

    protected override void OnWake() => instance ??= this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    bool TakeUser(HostedUser? user)
    {
        if (user != null) UserData = user;
        return user != null;
    }
}

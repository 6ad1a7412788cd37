namespace Zuvanta.Api;

/// <summary>
/// The account of players who come from a store's launcher, which tells in the program's arguments who they are.
/// What the launcher tells is never logged.
/// </summary>
public sealed class DmmAuth : Component
{
    const string Platform = "DMM", FirstGirl = "1";

    /// <summary>The launcher has asked for the store's test environment.</summary>
    public bool sandbox { get; set; }

    /// <summary>Talks to the store; none where there is none.</summary>
    public IStoreSdk? netGameApi { get; set; } = new LauncherStore();

    public string accessToken { get; set; } = "";
    public string viewerId { get; set; } = "";

    /// <summary>Proves once who the player is.</summary>
    public string onetimeToken { get; set; } = "";

    /// <summary>1 as soon as the game server has answered the sign-in.</summary>
    public int dmm_auth_status_code { get; private set; }

    /// <summary>1 when the game server knows the launcher's player.</summary>
    public int dmm_logincheck_status_code { get; private set; }

    /// <summary>1 when the launcher's account has been checked, −1 when that has failed.</summary>
    public int dmm_accountcheck_status_code { get; set; }

    /// <summary>Whether an argument of the program comes from a launcher. Its switches may go on in any way, except as the path of a file does.</summary>
    public static bool IsLauncherArgument(string argument) => CommandLineArgs.Names.Any(name =>
        argument.StartsWith(CommandLineArgs.DefaultPrefix + name, StringComparison.Ordinal) && (name.EndsWith('=') || argument.LastIndexOf('/') == 0));

    /// <summary>Opens the way to the store; false if that can't be.</summary>
    public bool OnDMMInitialized() => netGameApi?.Initialize(accessToken, viewerId, onetimeToken, sandbox) ?? false;

    public void OnDMMCheckLogin() => netGameApi?.CheckLogin();

    /// <summary>Fetches new tokens for the next sign-in.</summary>
    public void OnDMMUpdateToken() => netGameApi?.UpdateToken((access, onetime) => (accessToken, onetimeToken) = (access, onetime));

    public void LoginCheck() => Client.LoginUserDmm(viewerId, onetimeToken, new(), _ => dmm_logincheck_status_code = 1);

    /// <summary>Finds the account that belongs to the launcher's player, if there is one.</summary>
    public void AccountCheck() => Client.AccountCheckDmm(viewerId, onetimeToken, new(), _ => dmm_accountcheck_status_code = 1);

    /// <summary>Makes that account, with the name that the player has chosen, and signs in to it.</summary>
    public Steps CreateAppUser(string? charaID)
    {
        string token = onetimeToken;
        yield return Wait.For(Client.CreateUserOnDmm(viewerId, token, Client.userNameRegistrationInput, charaID ?? FirstGirl, static _ => { }, null));
        yield return Wait.For(Authorize(SettingsSaveDataManager.LoadLocalSaveData().fbname, token, Platform));
    }

    public Steps Authorize(string userID, string token, string os)
    {
        var status = new OutGameAPIRequestStatus();
        Client.AuthorizeUserDmm(userID, viewerId, token, os, status);
        yield return status;
        dmm_auth_status_code = 1;
    }

    protected override void OnWake() => Read(Environment.GetCommandLineArgs());

    /// <summary>Without arguments nobody comes from a launcher.</summary>
    public void Read(string[] arguments)
    {
        if (arguments.Length < 2) return;
        var told = new CommandLineArgs(arguments, CommandLineArgs.DefaultPrefix);
        (viewerId, accessToken, onetimeToken, sandbox) = (told.ViewerId, told.StoreToken, told.OnetimeToken, told.Sandbox);
    }

    /// <summary>For looking into what a launcher tells, without any secret.</summary>
    public static string GetTestTextVer() => new CommandLineArgs(Environment.GetCommandLineArgs(), CommandLineArgs.DefaultPrefix).OpenId + "::::::";

    /// <summary>What a launcher tells; what it leaves out is empty.</summary>
    public sealed class CommandLineArgs
    {
        public const string DefaultPrefix = "/", KeyOpenId = "open_id=", KeyAccessToken = "pf_access_token=", KeySandbox = "sandbox";

        const string KeyViewerId = "viewer_id=", KeyStoreToken = "access_token=", KeyOnetimeToken = "onetime_token=";

        internal static readonly string[] Names = [KeyOpenId, KeyAccessToken, KeySandbox, KeyViewerId, KeyStoreToken, KeyOnetimeToken];

        public string OpenId { get; }
        public string AccessToken { get; }
        public string ViewerId { get; }
        public string StoreToken { get; }
        public string OnetimeToken { get; }
        public bool Sandbox { get; }

        public CommandLineArgs(string[] arguments, string prefix)
        {
            // A later argument goes before an earlier one.
            string Find(string key) => arguments.LastOrDefault(argument => argument.StartsWith(prefix + key, StringComparison.Ordinal))?[(prefix + key).Length..] ?? "";
            (OpenId, AccessToken, ViewerId, StoreToken, OnetimeToken) = (Find(KeyOpenId), Find(KeyAccessToken), Find(KeyViewerId), Find(KeyStoreToken), Find(KeyOnetimeToken));
            Sandbox = arguments.Any(argument => argument.StartsWith(prefix + KeySandbox, StringComparison.Ordinal));
        }
    }
}

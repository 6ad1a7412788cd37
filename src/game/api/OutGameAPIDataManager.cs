namespace Zuvanta.Api;

/// <summary>Talks to the game server and keeps what it told about the player; lives for the whole run.</summary>
public sealed partial class OutGameAPIDataManager : ControllerBase, IServerClient
{
    /// <summary>None before the client exists.</summary>
    public static OutGameAPIDataManager? instance => Only<OutGameAPIDataManager>.Current;

    /// <summary>The client as a screen, which loads what others show.</summary>
    public static ControllerBase? controller => instance;

    /// <summary>The game server's address without a path.</summary>
    public static string serverURL
    {
        get => Connection.ServerURL;
        set => Connection.ServerURL = value;
    }

    /// <summary>The player's data as of the last sign-in; none before it.</summary>
    public AuthorizedUserDataJSONFormat? userDataFromServer { get; set; }

    /// <summary>The last sign-in has been answered.</summary>
    public bool authorizationComplete { get; set; }

    bool IServerClient.IsSignedIn => authorizationComplete;

    bool IServerClient.KnowsPlayer => userDataFromServer != null;

    /// <summary>Makes the client unless there is one.</summary>
    public static void CreateInstance()
    {
        if (instance != null) return;
        Stage.Place(new(nameof(OutGameAPIDataManager))
        {
            Components = { new OutGameHTTPManager(), new SignInServiceMod(), new ReauthorizationController(), new DmmAuth(), new RewardedAdManager(), new OutGameAPIDataManager() },
        }, Stage.Persistent);
    }

    protected override void OnWake()
    {
        if (Only<OutGameAPIDataManager>.Enter(this)) App.Paused += OnPaused;
    }

    protected override void OnStart()
    {
        Run(SetVolumes());
        if (testFlag) StartTest();
    }

    protected override void OnFrame() => CheckFailedRegistration();

    protected override void OnDestroy()
    {
        if (instance == this)
        {
            Only<OutGameAPIDataManager>.Leave(this);
            App.Paused -= OnPaused;
        }
        base.OnDestroy();
    }
}

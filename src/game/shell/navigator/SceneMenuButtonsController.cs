namespace Zuvanta.Shell;

/// <summary>
/// Leads from screen to screen outside of matches. There is one while the house is shown; everybody changes screens by
/// <see cref="ChangePanel(string)"/> with the key of the next one.
/// </summary>
public sealed partial class SceneMenuButtonsController : Component
{
    const float FadeSeconds = 0.2f;

    string firstPanel = "";
    int waitFadeinCnt;

    public static SceneMenuButtonsController? instance => Only<SceneMenuButtonsController>.Current;

    /// <summary>Holds the screens; without it this navigator leads nowhere.</summary>
    public PanelShelf? Panels { get; init; }

    /// <summary>The header bar and the bottom bar, which lie over all screens.</summary>
    public SceneObject[] Bars { get; init; } = [];

    /// <summary>The places of the bottom bar.</summary>
    public SceneMenuButton[] BarButtons { get; init; } = [];

    /// <summary>Lies over the screens and holds the small panel that is open.</summary>
    public SceneObject? MiniPanelHolder { get; init; }

    /// <summary>Holds the ground of the house, behind all screens.</summary>
    public SceneObject? BackgroundComponents { get; init; }

    /// <summary>The screen of the player's characters, with its <see cref="MainTamsuCanvasController"/>.</summary>
    public SceneObject? SorrinPanel
    {
        get => field ?? Panels?.Require("sorrin");
        init;
    }

    public SceneObject? HomePanel => Panels?.Find("home");

    /// <summary>While it is set, the bottom bar refuses to change the screen.</summary>
    public bool clickBlockerEnabled { get; private set; }

    /// <summary>False while <see cref="ForceRefreshUserData"/> is under way.</summary>
    public bool userDataFetched { get; private set; } = true;

    /// <summary>The ground of the house.</summary>
    public HomeEffect? homeEffect { get; private set; }

    /// <summary>Id of the ground that festivals have on this visit, empty without one; none until that of the house has been chosen.</summary>
    public static string? FestivalGround => HomeEffect.info?.event_bg;

    static OutGameAPIDataManager? Client => OutGameAPIDataManager.instance;

    public void EnableClickBlocker() => clickBlockerEnabled = true;

    public void DisableClickBlocker() => clickBlockerEnabled = false;

    /// <summary>Keeps the house covered while a screen still gets ready; each hold is given back with false.</summary>
    public void setWaitFadein(bool on) => waitFadeinCnt += on ? 1 : -1;

    /// <summary>Fetches the player's data anew.</summary>
    public void ForceRefreshUserData()
    {
        userDataFetched = false;
        Run(RefreshUserData());
    }

    public void OpenHelp(string id) => Client?.OpenHelp(id);

    public void OpenAutoHelp(string id) => Client?.OpenAutoHelp(id);

    protected override void OnWake()
    {
        if (!Only<SceneMenuButtonsController>.Enter(this) || Panels == null) return;
        if (Client is not { userDataFromServer: not null } client)
        {
            // Whoever has practised without an account begins at the title, and comes home from there.
            Client?.ReturnToBattleMenu(false, "");
            SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true);
            return;
        }
        HomeEffect.info = null;
        client.ClearMusic();
        firstPanel = client.returnToBattle ? LastBattlePanel() : StoryMenuController.info.active ? StoryMenuController.info.panelName : "home";
        ChangePanel(firstPanel);
        Run(FirstFadeIn());
    }

    protected override void OnEnable()
    {
        ShowDebugButtons();
        if (firstPanel.Length > 0 && Client?.userDataFromServer?.user_data.resume_online == true) Run(ResumeOnlineGame());
    }

    protected override void OnStart()
    {
        if (firstPanel.Length == 0) return;
        Client!.Run(Client.GetEffect(Client.GetMainCharacterID(), null));
        homeEffect = ControllerBase.start<HomeEffect>(BackgroundComponents);
    }

    protected override void OnFrame()
    {
        FollowReplies();
        Client?.ExecuteMissionUpdates();
    }

    protected override void OnDestroy()
    {
        if (instance != this) return;
        Client?.ReleaseCatalogAssets();
        Only<SceneMenuButtonsController>.Leave(this);
    }

    /// <summary>The screen from which the last match was started.</summary>
    static string LastBattlePanel() => Client?.returnToBattleString switch
    {
        "event" => "event",
        "dojo" => "compe",
        _ => "battle",
    };

    /// <summary>Uncovers the house once its ground and its first screen are there.</summary>
    Steps FirstFadeIn()
    {
        // A request that an earlier scene has left behind keeps the first screen back, as it does any other.
        while (lastPanel.Length == 0)
        {
            yield return Wait.Until(static () => Client!.RequestIDsEmpty());
            ChangePanel(firstPanel);
        }
        yield return Patience.Until(() => homeEffect is { m_root.IsActive: true } && !Panels!.IsFetching);
        yield return Patience.Until(() => waitFadeinCnt <= 0);
        userDataFetched = true;
        Fade3.GetInstance()?.StartFadeIn(FadeSeconds, true);
    }

    /// <summary>Goes to the screen that takes up an unfinished online game.</summary>
    Steps ResumeOnlineGame()
    {
        yield return Wait.Until(static () => Client!.RequestIDsEmpty());
        ChangePanel(LastBattlePanel());
    }

    Steps RefreshUserData()
    {
        var status = new OutGameAPIRequestStatus<OutGameAPIDataManager.UserDataJSONFormatChild>();
        Client!.Run(Client.GetUserData(status));
        yield return Wait.Until(() => status.IsOver);
        if (status.finished) userDataFetched = true;
    }
}

namespace Zuvanta.Shell;

// From screen to screen.
public sealed partial class SceneMenuButtonsController
{
    const string HomeMusic = "39970002", BattleMusic = "39970003", ShopMusic = "39970004";

    /// <summary>The screens of which only one is open at a time.</summary>
    static readonly string[] MainPanels =
    [
        "home", "battle", "event", "compe", "sorrin", "mission", "missionlog", "presentbox", "presentlog", "story", "gacha", "shop", "ranking", "ranking-sorrin", "menu",
        // Lies in the place of a ranking, and can't be asked for by itself.
        RankingProfileController.Key,
    ];

    /// <summary>The screen to which "battle" leads back after a detour; empty for the usual one.</summary>
    static string backToPanel = "";

    /// <summary>The player came by a screen of matches last, so that others offer a way back there.</summary>
    public static bool showReturnToBattleButton { get; private set; }

    Button? HomeButton => BarButtons.FirstOrDefault(static button => button.Key == "home")?.Get<Button>();

    /// <summary>Signs that there is a way back to the screens of matches; they follow one screen later.</summary>
    public SceneObject[] returnBattleButtons { get; init; } = [];

    /// <summary>The key of the present screen.</summary>
    public string lastPanel { get; private set; } = "";

    /// <summary>The key of the screen before the last call of <see cref="ChangePanel(string)"/>.</summary>
    public string previousPanel { get; private set; } = "";

    /// <summary>
    /// Shows a screen by its key. It is refused without a word while a request is under way, and for the screens of the bottom bar
    /// also while a small panel is open.
    /// </summary>
    public void ChangePanel(string key)
    {
        previousPanel = lastPanel;
        bool isConnecting = Client is { } client && !client.RequestIDsEmpty();
        bool isRefused = isConnecting || clickBlockerEnabled && key is "battle" or "home" or "sorrin" or "gacha" or "shop" or "menu";
        if (isRefused && key == "home" && Input.WasReleased(Input.BackKey)) LetBackKeyTryAgain();
        if (isConnecting && lastPanel == "sorrin") return;
        UpdateTamsuActionButtons();
        UpdateHomeActionButtons();
        UpdateBottomActionButtons();
        if (isRefused) return;

        key = Remember(key);
        Client?.PlayMusic(key switch
        {
            "shop" => ShopMusic,
            "battle" or "event" or "compe" or "ranking" or "ranking-sorrin" => BattleMusic,
            _ => HomeMusic,
        });
        LetBackKeyLeadHome(key);
        foreach (var icon in returnBattleButtons) icon.ActiveSelf = showReturnToBattleButton;
        ShowPanel(key);
        lastPanel = key;
    }

    /// <summary>Shows a screen with something of its own; for "viewcharacter" the template of a girl.</summary>
    public void ChangePanel(string key, string parameter)
    {
        if (key == "viewcharacter" && Panels?.Require(key)?.FindDeep("charaDisplayParent") is { } parent)
            Client!.InstantiateSceneObject(parameter, parent, 1, new());
        ChangePanel(key);
    }

    public void ChangePanelToShopWithCategory(string category) => ChangePanelWithCategory("shop", category);

    public void ChangePanelToGachaWithGroup(string group) => ChangePanelWithCategory("gacha", group);

    public void ChangePanelToMissionWithCategory(string category) => ChangePanelWithCategory("mission", category);

    public void ChangePanelToStoryWithCategory(string category) => ChangePanelWithCategory("story", category);

    /// <summary>Closes a page that lies over the screens.</summary>
    public void ClosePanel(string key)
    {
        if (key is "viewcharacter" or "help") Panels?.SwitchOff(key);
    }

    void ChangePanelWithCategory(string key, string category)
    {
        var panel = Panels?.Require(key)?.Get<IPanel>();
        panel?.changeCategory(category);
        ChangePanel(key);
        // Whoever comes another way later hasn't asked for it.
        if (lastPanel != key) panel?.Forget();
    }

    /// <summary>A detour from an event or a competition leads back there and not to the usual battle screen.</summary>
    string Remember(string key)
    {
        if (key == lastPanel) return key;
        if (key == "battle" && backToPanel.Length > 0) key = backToPanel;
        else if (key is not ("battle" or "menu" or "shop" or "compe" or "home" or "gacha" or "event"))
        {
            if (lastPanel is "event" or "compe" or "ranking-sorrin") backToPanel = lastPanel;
            return key;
        }
        backToPanel = "";
        return key;
    }

    /// <summary>It presses a button only once, and that has come to nothing.</summary>
    void LetBackKeyTryAgain()
    {
        if (HomeButton is not { } home || lastPanel == "home") return;
        BackKeyManager.Unregist(home);
        BackKeyManager.Regist(home, BackKeyManager.DELAY);
    }

    void LetBackKeyLeadHome(string key)
    {
        if (HomeButton is not { } home) return;
        if (key == "home") BackKeyManager.Unregist(home);
        else if (lastPanel is "home" or "") BackKeyManager.Regist(home, BackKeyManager.DELAY);
    }

    void ShowPanel(string key)
    {
        if (Panels == null) return;
        switch (key)
        {
            case "home" or "gacha" or "shop" or "menu":
                Panels.Find("sorrin")?.Get<IPanel>()?.CloseSubPanels();
                ShowAlone(key);
                showReturnToBattleButton = false;
                break;
            case "battle" or "event" or "compe":
                ShowAlone(key);
                showReturnToBattleButton = true;
                break;
            case "sorrin":
                UpdateCharacterEffectsActionDisplay();
                ShowAlone(key);
                break;
            case "ranking" or "ranking-sorrin":
                ShowAlone(key);
                break;
            case "mission":
                Client?.StopVoice();
                Panels.SwitchOff("menu");
                ShowAlone(key, except: "home");
                break;
            case "story":
                StoryMenuController.info.panelName = key;
                Panels.SwitchOff("menu");
                ShowAlone(key);
                break;
            case "news":
                Panels.Hide("gacha");
                Panels.Hide("shop");
                Panels.Show(key);
                break;
            case "presentbox":
                Client?.StopVoice();
                Panels.Hide("presentlog");
                Panels.Show(key);
                break;
            case "presentlog":
                Panels.Hide("missionlog");
                Panels.Hide("presentbox");
                Panels.Show(key);
                break;
            case "missionlog" or "help" or "viewcharacter":
                Panels.Show(key);
                break;
        }
    }

    /// <summary>Shows a main screen in place of all others.</summary>
    /// <param name="except">Stays behind it if it is open.</param>
    void ShowAlone(string key, string except = "")
    {
        foreach (string other in MainPanels)
            if (other != key && other != except) Panels!.Hide(other);
        Panels!.Show(key);
        UpdateButtons(key is "sorrin" or "gacha" or "shop" or "menu" ? key : "home");
    }
}

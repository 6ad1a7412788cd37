namespace Zuvanta.Collection;

/// <summary>
/// The girls' room: the one who plays for the player, and below her a page that shows one thing about her at a time,
/// from the list of all girls to her presents. Other screens borrow the area in which it previews a staging.
/// </summary>
public sealed partial class MainTamsuCanvasController : MiniPanel, IPanel
{
    const string Music = "39970002", RoomHelp = "100002", StagingHelp = "100003", PresentHelp = "100004";

    /// <summary>From this number on there are guests, who have no stories.</summary>
    const int FirstGuest = 100;

    const int IsListed = 1;

    /// <summary>Seconds after which a figure or a picture is given up.</summary>
    const float LongestLoad = 5;

    public static MainTamsuCanvasController? instance => Only<MainTamsuCanvasController>.Current;

    displayedPanel selectedDisplayedPanel = displayedPanel.tamsu;
    int? lastCharLvl, lastCharExp;

    /// <summary>The page that is sliding out, and the routine that does it.</summary>
    SceneObject? hidePanel;
    Routine? hideCoroutine;

    /// <summary>Everything but her and what is behind her; hidden until the room has its data.</summary>
    public required SceneObject mainPanel { get; init; }

    /// <summary>Holds the <see cref="UnlockedTamsuCharacterBlock"/> of all girls.</summary>
    public required SceneObject CharacterSelectorsArea { get; init; }

    /// <summary>Leads from a page back to the list.</summary>
    public required SceneObject changeCharButton { get; init; }

    /// <summary>What gives way to the presents.</summary>
    public required SceneObject HideWhenPresent { get; init; }

    /// <summary>The paper below all pages.</summary>
    public required SceneObject PageGround { get; init; }

    /// <summary>Layers with what stands on its upper edge.</summary>
    public required SceneObject[] RisingWithPage { get; init; }

    /// <summary>The tabs by their pages.</summary>
    public required Dictionary<displayedPanel, SceneObject> SubPanelButtons { get; init; }

    /// <summary>The pages; the first of each kind is the one that opens.</summary>
    public required Dictionary<displayedPanel, SceneObject[]> Pages { get; init; }

    public required VoiceListController voiceListController { get; init; }

    public required RewardListController rewardListController { get; init; }

    public bool isHideBusy { get; private set; }

    static SceneMenuButtonsController? Navigator => SceneMenuButtonsController.instance;

    static LocalSaveData Local => SettingsSaveDataManager.LoadLocalSaveData();

    static UserDataJSONFormatChild User => Client.userDataFromServer!.user_data;

    /// <summary>The girls' list comes first each time.</summary>
    public void ResetDisplay()
    {
        if (Object.IsActive) ShowTamsuSelectionPanel(true);
        else selectedDisplayedPanel = displayedPanel.none;
    }

    /// <summary>Closes what has opened over the room.</summary>
    public void CloseSubPanels()
    {
        EffectListPanel.ActiveSelf = false;
        if (SelectEffectSubPanel.ActiveSelf) CloseSelection();
        UpdateCharacterInfoArea();
        ControlSubPanelButtons();
    }

    /// <summary>Lets the girl and everything round her leave, then switches the room off.</summary>
    public void hide()
    {
        if (Object.IsActive && !isHideBusy) Run(HideAsync());
    }

    /// <param name="refreshUserData">Has no effect: what is shown is always fresh.</param>
    public void ShowTamsuSelectionPanel(bool refreshUserData)
    {
        if (Object.IsActive && Client.RequestIDsEmpty()) Run(ShowList());
    }

    public void ShowStagingSelectionPanel() => Show(displayedPanel.staging, () =>
    {
        StagingSelectionRowsParent.Rect.Position = default;
        Client.OpenAutoHelp(StagingHelp);
    });

    public void ShowProfilePanel() => Show(displayedPanel.profile, static () => Navigator?.ClearTamsuProfileActionButton());

    public void ShowVariationPanel() => Show(displayedPanel.variation, static () => Navigator?.ClearTamsuVariationActionButton());

    public void ShowPresentPanel() => Show(displayedPanel.present, static () => Client.OpenAutoHelp(PresentHelp));

    public void ShowStoryPanel() => Show(displayedPanel.story);

    /// <summary>Clears the page, except that of the staging.</summary>
    public void ShowVoiceTestPanel()
    {
        if (selectedDisplayedPanel == displayedPanel.staging) return;
        changePanel(displayedPanel.none);
        HideWhenPresent.ActiveSelf = true;
    }

    /// <summary>What there is to do with this girl.</summary>
    public void OpenMissions()
    {
        PlayMoveSE();
        (MissionController.backToPanel, MissionController.info.char_id) = ("sorrin", Client.GetMainCharacterID());
        Navigator?.ChangePanelToMissionWithCategory("normal");
    }

    public void OpenVoiceList() => voiceListController.Activate();

    public void OpenRewardsList() => rewardListController.Activate();

    /// <summary>Slides one page out and the next one in.</summary>
    public void changePanel(displayedPanel panel)
    {
        if (panel != selectedDisplayedPanel)
            foreach (var page in Pages.GetValueOrDefault(selectedDisplayedPanel) ?? []) hide(page);
        selectedDisplayedPanel = panel;
        RaisePage(panel == displayedPanel.staging);
        CloseSubPanels();
        switch (panel)
        {
            case displayedPanel.tamsu or displayedPanel.present:
                Open(panel);
                break;
            case displayedPanel.staging:
                Open(panel);
                Run(PrepareStaging());
                break;
            case displayedPanel.profile:
                Run(LoadProfile());
                break;
            case displayedPanel.variation:
                LoadVariations();
                break;
            case displayedPanel.story:
                StoryMenuController.backToPanel = "sorrin";
                Navigator?.ChangePanelToStoryWithCategory("sorrin");
                break;
        }
    }

    protected override void OnWake()
    {
        Only<MainTamsuCanvasController>.Enter(this);
    }

    protected override void OnEnable()
    {
        isHideBusy = false;
        ForgetPreview();
        Run(Load());
        EffectListPanel.ActiveSelf = false;
        CharacterSelectorsArea.Rect.Position = default;
        foreach (var tile in Tiles) tile.Object.ActiveSelf = Client.characterData?.tamsu_ids.GetValueOrDefault(tile.charID) == IsListed;
        Client.PlayMusic(Music);
        changeCharButton.ActiveSelf = false;
        HideWhenPresent.ActiveSelf = true;
    }

    protected override void OnFrame()
    {
        FollowPreview();
        if (Client.userDataFromServer == null || (User.effects.char_level, User.effects.char_exp) == (lastCharLvl, lastCharExp)) return;
        (lastCharLvl, lastCharExp) = (User.effects.char_level, User.effects.char_exp);
        UpdateBadges();
    }

    protected override void OnDisable()
    {
        // Their routines have ended with the room.
        foreach (var pages in Pages.Values)
            foreach (var page in pages) page.ActiveSelf = false;
        (hidePanel, hideCoroutine) = (null, null);
        FullCharacterViewPanel.ActiveSelf = false;
        ShowRoom(true);
    }

    protected override void OnDestroy()
    {
        Only<MainTamsuCanvasController>.Leave(this);
    }

    void UpdateBadges()
    {
        if (Navigator is not { } navigator) return;
        navigator.UpdateTamsuActionButtons();
        navigator.UpdateCharacterSelectorActionButton();
        navigator.UpdateBottomActionButtons();
        foreach (var tile in Tiles) tile.UpdateActionButton(navigator.HasNews(tile.charID));
    }

    void Open(displayedPanel panel)
    {
        if (Pages.TryGetValue(panel, out var pages)) pages[0].ActiveSelf = true;
    }

    void Show(displayedPanel panel, Action? opened = null)
    {
        if (!Client.RequestIDsEmpty() || selectedDisplayedPanel == panel)
        {
            // The tab has switched itself.
            ControlSubPanelButtons();
            return;
        }
        PlayMoveSE();
        changePanel(panel);
        changeCharButton.ActiveSelf = true;
        HideWhenPresent.ActiveSelf = panel != displayedPanel.present;
        StandBeside(panel);
        opened?.Invoke();
    }

    void ControlSubPanelButtons()
    {
        if (selectedDisplayedPanel == displayedPanel.none) return;
        foreach (var (panel, button) in SubPanelButtons) button.Get<Toggle>()!.IsSwitchedOn = panel == selectedDisplayedPanel;
    }

    Steps Load()
    {
        mainPanel.ActiveSelf = false;
        yield return Wait.Frame;
        Client.GetUnlockedCharacterIDs();
        if (Client.mvpData is not { Length: > 0 }) yield return Wait.For(ConnectEffect.During(Client.Ask<GetCharMVPResponseFormat>(Client.GetCharMVP)));
        mainPanel.ActiveSelf = true;
        ReloadData();
        if (selectedDisplayedPanel == displayedPanel.none) yield return Wait.For(ShowList());
        // Whoever is leaving again reads it next time.
        if (!isHideBusy) Client.OpenAutoHelp(RoomHelp);
    }

    void ReloadData()
    {
        UpdateCharacterInfoArea();
        UpdateAvailableCharacters();
        arrival?.Stop();
        arrival = Run(UpdateCharaAnimation(Client.GetFullMainCharacterID(), "", "1"));
        SubPanelButtons[displayedPanel.story].ActiveSelf = int.TryParse(Client.GetMainCharacterID(), out int number) && number < FirstGuest;
    }

    Steps ShowList()
    {
        changePanel(displayedPanel.tamsu);
        StandBeside(displayedPanel.tamsu);
        foreach (var tile in Tiles) tile.RefreshDisplay();
        MarkMainCharacter(Client.GetMainCharacterID());
        if (Tiles.FirstOrDefault(static tile => tile.charID == Client.GetMainCharacterID()) is { } main) scrollToSelectedItem(CharacterSelectorsArea, main.Object);
        changeCharButton.ActiveSelf = false;
        HideWhenPresent.ActiveSelf = true;
        yield return Wait.Frame;
    }

    /// <summary>Slides a page out. The one before it, if it is still on its way, is gone at once.</summary>
    void hide(SceneObject panel)
    {
        if (!panel.IsActive || hidePanel == panel) return;
        panel.Get<PresentController>()?.DropWaiting();
        if (hidePanel != null) hidePanel.ActiveSelf = false;
        hideCoroutine?.Stop();
        hidePanel = panel;
        hideCoroutine = Run(SlideOut());

        Steps SlideOut()
        {
            var blocker = InputBlocker.start(false, null);
            try
            {
                yield return Wait.For(RoomMoves.PlayBack(panel.GetInChildren<Animator>()));
            }
            finally
            {
                // It has done its part; only what it kept from being tapped twice has gone.
                if (blocker.Exists()) blocker.done();
            }
            panel.ActiveSelf = false;
            (hidePanel, hideCoroutine) = (null, null);
        }
    }

    Steps HideAsync()
    {
        isHideBusy = true;
        charaSkill?.Player?.SetAnimation(0, "Normal/SlideIn_end", false);
        changePanel(displayedPanel.none);
        yield return Wait.For(PanelMoves.SlideOut(Object));
        yield return Wait.Until(() => hidePanel == null);
        isHideBusy = false;
        Object.ActiveSelf = false;
    }

    /// <summary>What the page below the girl shows.</summary>
    public enum displayedPanel { none, tamsu, staging, profile, story, variation, present }
}

/*
 * Runs the window in which one of a row's three choices is made. OpenSelection fetches the
 * settings, then ListOptions fills the window, with ShowOption loading each picture on its own. A
 * tap only changes tempEffectSelectionOption; Confirm writes it into the local settings, sends
 * them and puts the old values back if the request fails. Cancelling just closes the window. Two
 * flags keep a second opening or confirmation from starting while one is under way.
 */
namespace Zuvanta.Collection;

// Choosing what the girl says, how she comes on and what is behind her at one moment of a match.
public sealed partial class MainTamsuCanvasController
{
    /// <summary>
    /// Hides System.Random within this class, so the random generator has to be written with its
    /// namespace.
    /// </summary>
    const string Random = JSONEffectSetting.Random;

    /// <summary>The row whose options are listed, and which of its three choices.</summary>
    string effectID = "1060";
    /// <summary>
    /// Decides which of the three arguments Confirm fills.
    /// </summary>
    _pName currentPanel;

    /// <summary>What will be taken if the player confirms now.</summary>
    string tempEffectSelectionOption = "";
    /// <summary>
    /// Each is set before its request and cleared in a finally block, as one left set would block
    /// its button for good.
    /// </summary>
    bool updatingEffect, openingStagingSubPanel;

    public required SceneObject StagingSelectionRowsParent { get; init; }

    public required SceneObject SelectEffectSubPanel { get; init; }

    /// <summary>A button over the whole of its parent that can't be seen.</summary>
    public required Template InvisibleButtonPrefab { get; init; }

    /// <summary>A few options make a small window.</summary>
    const float LeastHeight = 720, MostHeight = 1330, RowHeight = 182, Surroundings = 364;

    const int OptionsInRow = 5;

    /// <summary>
    /// Searched by its path at each use, so renaming an object on the way breaks it.
    /// </summary>
    SceneObject effectContentPanel => SelectEffectSubPanel.Find("main_panel/mainArea_scroll_forMainPanel/Viewport/Content")!;

    /// <summary>Lists what can be chosen for a row.</summary>
    /// <param name="panelName">"voice", "appearance" or "bg".</param>
    public void OpenStagingSubPanelMOD(string panelName, string rowName, string rowID)
    {
        if (!openingStagingSubPanel) Run(OpenSelection(panelName, rowName, rowID));
    }

    /// <summary>
    /// Only remembers the option; nothing is stored or sent before the player confirms.
    /// </summary>
    public void ClickEffectButton(string selectedValue) => tempEffectSelectionOption = selectedValue;

    /// <summary>Takes what is marked.</summary>
    public void ConfirmSelectEffectSubPanel()
    {
        if (!updatingEffect) Run(Confirm());
    }

    public void CancelSelectEffectSubPanel()
    {
        // While a choice is being sent, Confirm closes the window itself.
        if (updatingEffect) return;
        CloseSelection();
        ReloadRows();
        PlayCancelSE();
    }

    Steps PrepareStaging()
    {
        // The rows are reloaded only after the settings have been asked for, or they would show
        // the old ones.
        yield return Wait.For(ConnectEffect.During(AskForEffects()));
        ReloadRows();
        Navigator?.ClearEffectActionButton();
        UpdateBadges();
    }

    OutGameAPIRequestStatus<GetEffectResponse> AskForEffects() => Client.Ask<GetEffectResponse>(status => Client.GetEffect(Client.GetMainCharacterID(), status));

    Steps OpenSelection(string panelName, string rowName, string rowID)
    {
        openingStagingSubPanel = true;
        var request = AskForEffects();
        try
        {
            yield return Wait.For(ConnectEffect.During(request));
        }
        finally
        {
            openingStagingSubPanel = false;
        }
        // If the request fails or the row has no setting, the window stays shut and effectID keeps
        // its value. Confirm relies on this check when it takes the setting as present.
        if (!request.finished || Client.GetEffectSetting(rowID) is not { } setting) yield break;
        effectID = rowID;
        effectContentPanel.DestroyChildren();
        effectContentPanel.Rect.Position = default;
        switch (panelName)
        {
            case "voice":
                // Only voices of the main character are offered. A voice listed twice would get
                // two places, both framed when chosen.
                string[] voices = [.. (Client.GetVoiceOptions(rowID) ?? []).Where(static voice => StagingIds.IsOf(voice, Client.GetMainCharacterID())).Distinct()];
                ListOptions(_pName.voice, $"ボイス設定[{rowName}]", voices, setting.voice, Local.viewedVoices);
                break;
            case "appearance":
                // The stored movement is brought into its full form because the chosen option is
                // found by comparing it with the listed ones.
                ListOptions(_pName.appearance, $"登場設定[{rowName}]", Client.GetMotionEffectOptions(), StagingIds.FullMotion(setting.move), Local.viewedMotions);
                break;
            case "bg":
                ListOptions(_pName.bg, $"背景設定[{rowName}]", Client.GetBGEffectOptions(), setting.addon, Local.viewedBGs);
                break;
        }
        SelectEffectSubPanel.ActiveSelf = true;
        ActivateClickBlocker(SelectEffectSubPanel, true);
    }

    void ListOptions(_pName kind, string title, string[] owned, string chosen, Dictionary<string, int> viewed)
    {
        currentPanel = kind;
        // A row with nothing set shows the random option as marked, and confirming without a tap
        // stores that.
        if (chosen is JSONEffectSetting.None or "") chosen = Random;
        tempEffectSelectionOption = chosen;
        SelectEffectSubPanel.Find<Label>("main_panel/main_panel_titleTMP")!.Text = title;
        // Rounds up with the random option counted in: 4 owned make 9 / 5 = 1 row, 5 make 10 / 5 =
        // 2.
        int rows = (owned.Length + OptionsInRow) / OptionsInRow;
        // One row would give 546 and is raised to 720, two give 728, and from six on (1456) the
        // height stays at 1330 and the rest is scrolled to.
        SelectEffectSubPanel.Find("main_panel")!.Rect.Height = Math.Clamp(Surroundings + rows * RowHeight, LeastHeight, MostHeight);
        bool isAnyNew = false;
        foreach (string option in owned.Prepend(Random))
        {
            // TryAdd asks and notes in one step: it is true only the first time this option is
            // listed for this character, so the sign of a new one shows once.
            bool isNew = option != Random && viewed.TryAdd(StagingIds.SeenKey(Client.GetMainCharacterID(), option), Seen);
            isAnyNew |= isNew;
            // Each option has its place before its picture is there, so that they stay in order.
            var place = Stage.Place(new SceneObject(option), effectContentPanel);
            Run(ShowOption(place, kind, option, option == chosen, isNew));
        }
        // Saved once after the loop, and only if something was added.
        if (isAnyNew) SettingsSaveDataManager.SaveLocalSaveData();
    }

    Steps ShowOption(SceneObject place, _pName kind, string option, bool isChosen, bool isNew)
    {
        string address = kind switch
        {
            _pName.voice => StagingIds.VoiceIcon(option),
            _pName.appearance => StagingIds.MotionIcon(option),
            _ => StagingIds.BackgroundIcon(option),
        };
        var load = new OutGameAPIRequestStatus<SceneObject>();
        Client.InstantiateSceneObject(address, place, 1, load);
        yield return Patience.Until(() => load.IsOver, LongestLoad);
        // Without its picture the option keeps an empty place and gets no button, so it can't be
        // chosen.
        if (load.returnData is not { } icon) yield break;
        icon.Find("selected_frame")!.ActiveSelf = isChosen;
        icon.Find("main_iconDecoration_new")!.ActiveSelf = isNew;
        icon.Find("main_icon_chara")!.ActiveSelf = false;
        InvisibleButtonPrefab.Place(place).Get<Button>()!.Bound = _ =>
        {
            ClickEffectButton(option);
            // A voice is heard as its own answer to the tap; the random option has none to play.
            if (kind == _pName.voice && option != Random) Client.PlayVoice(option, null, false);
            else PlayConfirmSE();
            foreach (var other in effectContentPanel.Children)
                if (other.FindDeep("selected_frame") is { } frame) frame.ActiveSelf = other == place;
        };
        // Comes after the load, so the list moves only once the chosen picture is there.
        if (isChosen) scrollToSelectedItem(effectContentPanel, place);
    }

    Steps Confirm()
    {
        updatingEffect = true;
        CommonSE.PlaySE(SEType.s_ok01);
        var before = Client.GetEffectSetting(effectID)!;
        // Taken out as single values before the update, which may write into the very object that
        // before refers to.
        var (voice, move, addon) = (before.voice, before.move, before.addon);
        // Only the listed choice is passed, the other two are null: for "appearance" just the
        // movement has a value.
        Client.UpdateEffects(effectID,
            currentPanel == _pName.voice ? tempEffectSelectionOption : null,
            currentPanel == _pName.appearance ? tempEffectSelectionOption : null,
            currentPanel == _pName.bg ? tempEffectSelectionOption : null);
        // Sends the whole of the settings, not the one change, so the local update has to come
        // first.
        var request = Client.Ask<JSONEffectItems>(status => Client.SetEffect(User.effects.ef_setting, Client.GetMainCharacterID(), status));
        try
        {
            yield return Wait.For(ConnectEffect.During(request));
        }
        finally
        {
            updatingEffect = false;
        }
        // What the server hasn't taken isn't chosen.
        if (!request.finished) Client.UpdateEffects(effectID, voice, move, addon);
        // After a possible return to the old values, so that the rows show what holds now.
        ReloadRows();
        CloseSelection();
        // Only a change that went through counts for the missions.
        if (request.finished) yield return Wait.For(MissionManager.connectMissionUpdateAsync(Deed.Staging, 1));
    }

    void CloseSelection()
    {
        DeactivateClickBlocker(SelectEffectSubPanel);
        SelectEffectSubPanel.ActiveSelf = false;
    }

    void ReloadRows()
    {
        // Reloads all rows, not just the one that was edited.
        foreach (var row in StagingSelectionRowsParent.GetAllInChildren<StagingSelectionRowController>()) row.ReloadRow();
    }

    enum _pName { voice, appearance, bg }
}

/*
 * Shows the stored voice, movement and background of one moment on the row's three buttons, and
 * plays or previews them. ReloadRow runs when the row is enabled: it copies the setting into the
 * three selected items and starts loading the pictures. The play button works from those copies,
 * so a changed setting reaches it after the next ReloadRow.
 */
namespace Zuvanta.Collection;

/// <summary>
/// One moment of a match and how the girl is staged there: what she says, how she comes on and what is behind her.
/// The last four letters of its object's name say which moment it is.
/// </summary>
public sealed class StagingSelectionRowController : Component
{
    const string None = JSONEffectSetting.None, Random = JSONEffectSetting.Random;

    StagingSelectionIcons icons = null!;

    public string selectedVoiceItem { get; private set; } = Random;

    public string selectedMotionItem { get; private set; } = Random;

    public string selectedBGItem { get; private set; } = Random;

    /// <summary>
    /// Needs a name of at least four characters, or the range throws. PlayVoice and VoiceIconOf use
    /// its first three.
    /// </summary>
    public string rowID => Name[^4..];

    public string rowName => Object.Find<Label>("subjectTMP")!.Text;

    static MainTamsuCanvasController Room => MainTamsuCanvasController.instance!;

    /// <summary>Shows what is chosen now.</summary>
    public void ReloadRow()
    {
        // Leaves the old choice and pictures standing while the row is inactive or the user data
        // is missing, so call again once the data is there.
        if (!Object.IsActive || Client.userDataFromServer == null) return;
        if (Client.GetEffectSetting(rowID) is not { } setting)
        {
            DebugLogger.LogWarning($"{Name} rowID {rowID} のエフェクト情報エラー");
            return;
        }
        (selectedVoiceItem, selectedMotionItem, selectedBGItem) = (setting.voice, setting.move, setting.addon);
        Run(icons.ShowVoice(VoiceIconOf(setting.voice), IsAnyNew(Client.GetVoiceOptions(rowID), Local.viewedVoices)));
        if (setting.move != None) Run(icons.ShowMotion(StagingIds.MotionIcon(setting.move), IsAnyNew(Client.GetMotionEffectOptions(), Local.viewedMotions)));
        if (setting.addon != None) Run(icons.ShowBackground(StagingIds.BackgroundIcon(setting.addon), IsAnyNew(Client.GetBGEffectOptions(), Local.viewedBGs)));
    }

    public void OpenVoiceSubPanel() => Open("voice");

    public void OpenAppearanceSubPanel() => Open("appearance");

    public void OpenBGSubPanel() => Open("bg");

    /// <summary>Says the chosen line, or one of all if chance decides. Without a line she keeps quiet.</summary>
    public void PlayVoice()
    {
        string girl = Client.GetMainCharacterID();
        string voice = selectedVoiceItem;
        // A short voice is made whole further down: "2" for girl 101 in row 0210 becomes 3 + 101 +
        // 021 + 2 = 31010212. Whole ids pass unchanged.
        if (voice == Random)
        {
            // The options may hold short ids or those of other girls; IsOf drops both. Null counts
            // as no options.
            string[] own = [.. (Client.GetVoiceOptions(rowID) ?? []).Where(option => StagingIds.IsOf(option, girl))];
            if (own.Length == 0) return;
            voice = own[System.Random.Shared.Next(own.Length)];
        }
        else if (voice == None) return;
        else if (voice.Length < StagingIds.VoiceLength) voice = $"3{girl}{rowID[..3]}{voice}";
        Client.PlayVoice(voice, null, false);
    }

    protected override void OnWake()
    {
        icons = Object.Find<StagingSelectionIcons>("EffectSubPanelSelectionIcons")!;
        Object.Find<Button>("main_button_play")!.Bound = _ =>
        {
            PlayVoice();
            Room.OpenStagingPreviewPanel(StagingIds.FullMotion(selectedMotionItem), selectedBGItem, rowID);
        };
    }

    protected override void OnEnable() => ReloadRow();

    static LocalSaveData Local => SettingsSaveDataManager.LoadLocalSaveData();

    /// <summary>
    /// Seen marks are kept per girl, so an option seen with one is still new with another. Null
    /// options mean nothing new.
    /// </summary>
    static bool IsAnyNew(string[]? options, Dictionary<string, int> viewed) =>
        options?.Any(option => !viewed.ContainsKey(StagingIds.SeenKey(Client.GetMainCharacterID(), option))) ?? false;

    /// <summary>
    /// In row 0210 the short "2" becomes 0212, the same ending that VoiceItem cuts from the whole
    /// id 31010212.
    /// </summary>
    string VoiceIconOf(string voice) => StagingIds.VoiceIcon(voice is Random or None || voice.Length == StagingIds.VoiceLength ? voice : rowID[..3] + voice);

    void Open(string kind)
    {
        Room.OpenStagingSubPanelMOD(kind, rowName, rowID);
        PlayMoveSE();
    }
}

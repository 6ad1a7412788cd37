namespace Zuvanta.Api;

// The fixed names under which screens ask the client for music, help and what an earlier scene has left. It only passes them on.
public sealed partial class OutGameAPIDataManager
{
    readonly Handover handover = new();

    /// <summary>The scene in which the player is outside of matches.</summary>
    public static string outGameSceneName => "75_outGame_main";

    /// <inheritdoc cref="Handover.returnToBattle"/>
    public bool returnToBattle => handover.returnToBattle;

    /// <inheritdoc cref="Handover.returnToBattleString"/>
    public string returnToBattleString => handover.returnToBattleString;

    /// <inheritdoc cref="Handover.playHomeVoice"/>
    public bool playHomeVoice => handover.playHomeVoice;

    /// <inheritdoc cref="Handover.playLoginBonusVoice"/>
    public bool playLoginBonusVoice => handover.playLoginBonusVoice;

    /// <summary>1 shows the buttons for developers, −1 hides them.</summary>
    public int displayDebugButtons { get; private set; } = -1;

    /// <inheritdoc cref="HelpPages.helpPanelOpen"/>
    public bool helpPanelOpen => Help.helpPanelOpen;

    OutGameMusic Music => Object.GetOrAdd<OutGameMusic>();

    HelpPages Help => Object.GetOrAdd<HelpPages>();

    public static void PlayConfirmSE() => CommonSE.PlaySE(SEType.s_ok01);

    public static void PlayCancelSE() => CommonSE.PlaySE(SEType.s_cancel);

    public static void PlayBackSE() => CommonSE.PlaySE(SEType.s_return);

    public static void PlayMoveSE() => CommonSE.PlaySE(SEType.s_select01);

    /// <summary>Opens the choice of a girl's stamps over the present screen.</summary>
    /// <param name="character">None for the main girl.</param>
    public void OpenStamps(string? character = null) => StampPanelController.DirectlyPrepareStampPanel(character);

    public void PlayMusic(string id) => Music.PlayMusic(id);

    public void PauseMusic() => Music.PauseMusic();

    public void UnpauseMusic() => Music.UnpauseMusic();

    public void StopMusic() => Music.StopMusic();

    /// <inheritdoc cref="OutGameMusic.ClearMusic"/>
    public void ClearMusic() => Music.ClearMusic();

    /// <inheritdoc cref="OutGameMusic.SetVolumes"/>
    public Steps SetVolumes() => Music.SetVolumes();

    /// <inheritdoc cref="OutGameMusic.SetBGMVolume"/>
    public void SetBGMVolume(float volume) => Music.SetBGMVolume(volume);

    /// <inheritdoc cref="OutGameMusic.SetBGMVolume"/>
    public void SetVoiceVolume(float volume) => Music.SetVoiceVolume(volume);

    /// <inheritdoc cref="OutGameMusic.SetBGMVolume"/>
    public void SetSEVolume(float volume) => Music.SetSEVolume(volume);

    /// <inheritdoc cref="OutGameMusic.LoadAudioSettings"/>
    public Steps LoadAudioSettings() => Music.LoadAudioSettings();

    /// <inheritdoc cref="OutGameMusic.PlayVoice"/>
    public void PlayVoice(string id, object? source, bool post) => Music.PlayVoice(id, source, post);

    public void StopVoice() => Music.StopVoice();

    public void OpenHelp(string id) => Help.OpenHelp(id);

    /// <inheritdoc cref="HelpPages.OpenAutoHelp"/>
    public bool OpenAutoHelp(string id) => Help.OpenAutoHelp(id);

    /// <inheritdoc cref="HelpPages.ClearHelpPanelStatus"/>
    public void ClearHelpPanelStatus() => Help.ClearHelpPanelStatus();

    public void ReturnToBattleMenu(bool status, string stateString)
    {
        handover.ReturnToBattle(status, stateString);
        if (status) ClearMusic();
    }

    public void ClearHomeVoice() => handover.playHomeVoice = false;

    public void ClearLoginBonusVoice() => handover.playLoginBonusVoice = false;

    public void FinishLoginBonus() => handover.FinishBonus();

    /// <inheritdoc cref="Handover.loginBonusFinished"/>
    public bool loginBonusFinished => handover.loginBonusFinished;

    public void FinishLoginNews() => handover.FinishNews();

    public void ResetLoginBonusFlag() => handover.BeginSignIn();

    /// <inheritdoc cref="Handover.HasShownSignIn"/>
    public bool LoginBonusFinished() => handover.HasShownSignIn;

    public void VisitedInitialHomeScreen() => handover.visitedHomeScreen = true;

    public bool ShowBattleScreenFirst() => handover.visitedHomeScreen;

    public void ToggleDebugMode() => displayDebugButtons = -displayDebugButtons;
}

/*
 * Ties three volume rows and three switches to the stored settings. Build fills the controls from
 * what is stored and only then attaches the handlers that store and apply changes. A change of the
 * effect or voice volume also leaves a sample in test, which OnFrame plays later. Volumes are kept
 * in LocalSaveData and switches in GameConfig2, and OnDestroy saves both.
 */
namespace Zuvanta.Shell;

/// <summary>Volumes and switches. What is changed is heard and seen at once, and kept when the window closes.</summary>
public sealed class SettingsPanelController() : SmallWindow("Menu/settings")
{
    /// <summary>What the girl says to try her voice.</summary>
    const string Sample = "1010";

    const string SampleSound = "SE/39990004";

    const float Step = 0.1f;

    VolumeRow bgmSlider = null!, seSlider = null!, voiceSlider = null!;
    SceneObject balloon = null!;

    /// <summary>Plays a sample as soon as the finger has left the slider.</summary>
    Action? test;

    /// <summary>
    /// Set as the last step of Build. Before that OnFrame can't count on the balloon, and OnDestroy
    /// would save settings that this window may not have loaded.
    /// </summary>
    bool isFilled;

    static LocalSaveData Saved => SettingsSaveDataManager.LoadLocalSaveData();

    static GameConfig2 Config => GlobalStates.gameConfig2;

    /// <summary>
    /// Starts from the saved volume and sets only the slider, relying on its Changed event to store
    /// and apply the result. From 0.95 a step of 0.1 is clamped to 1.
    /// </summary>
    public void BGMVolumeChange(float amount) => bgmSlider.Value = Moved(Saved.bgmVolume, amount);

    public void SEVolumeChange(float amount) => seSlider.Value = Moved(Saved.seVolume, amount);

    public void VoiceVolumeChange(float amount) => voiceSlider.Value = Moved(Saved.voiceVolume, amount);

    public void TestSEVolume()
    {
        if (AudioJingle.Instance.isPlaying) AudioJingle.Instance.stop();
        AudioJingle.Instance.play(SampleSound);
    }

    public void TestVoiceVolume() => Client.PlayVoice($"3{Client.GetMainCharacterID()}{Sample}", null, false);

    protected override Button Build(SceneObject window)
    {
        Config.Load();
        ShowGirl();
        // The values are set before the handlers below are attached, so that filling the rows
        // neither writes the settings back nor asks for a sample.
        bgmSlider = new(window.Find("bgm")!, BGMVolumeChange, Step) { Value = Saved.bgmVolume };
        seSlider = new(window.Find("se")!, SEVolumeChange, Step) { Value = Saved.seVolume };
        voiceSlider = new(window.Find("voice")!, VoiceVolumeChange, Step) { Value = Saved.voiceVolume };
        bgmSlider.Changed += volume => Client.SetBGMVolume(Saved.bgmVolume = volume);
        seSlider.Changed += volume =>
        {
            Client.SetSEVolume(Saved.seVolume = volume);
            test = TestSEVolume;
        };
        voiceSlider.Changed += volume =>
        {
            Client.SetVoiceVolume(Saved.voiceVolume = volume);
            test = TestVoiceVolume;
        };
        Switch("stamp", Config.dispStamp, static on => Config.dispStamp = on);
        Switch("teban", Config.dispTebanNotification, static on => Config.dispTebanNotification = on);
        Switch("notification", Config.dispNotification, static on => Config.dispNotification = on);
        // With a push service the row for notifications is shown, without one the button for the
        // window's size, so the two don't appear together.
        window.Find("notification")!.ActiveSelf = GlobalStates.SystemPushService != null;
        window.Find("setting_button_screen")!.ActiveSelf = GlobalStates.SystemPushService == null;
        Let(window.Find<Button>("setting_button_screen/button")!, SEType.s_select01, () => start<ScreenSettingWindow>());
        isFilled = true;
        return window.Find<Button>("button_close")!;

        void Switch(string name, bool isOn, Action<bool> change)
        {
            var toggle = window.Find<Toggle>(name + "/toggle")!;
            // Set before the handler is attached, so that opening the window doesn't play the
            // click.
            toggle.IsSwitchedOn = isOn;
            toggle.Switched += on =>
            {
                CommonSE.PlaySE(SEType.s_select01);
                change(on);
            };
        }
    }

    protected override void OnFrame()
    {
        if (!isFilled) return;
        balloon.ActiveSelf = AudioVoice.Instance.isPlaying;
        // While the button is held the sample waits, and a later change replaces it, so a whole
        // drag ends in one sample.
        if (test == null || Input.IsHeld(PointerButton.Left)) return;
        test();
        test = null;
    }

    /// <summary>However the window goes, what was chosen stays.</summary>
    protected override void OnDestroy()
    {
        if (isFilled)
        {
            SettingsSaveDataManager.SaveLocalSaveData();
            Config.Save();
        }
        base.OnDestroy();
    }

    /// <summary>Many small steps must not end beside a whole one.</summary>
    static float Moved(float volume, float amount) => MathF.Round(Math.Clamp(volume + amount, 0, 1), 2);

    /// <summary>
    /// The balloon is found first, as OnFrame needs it even when the table has no such variation
    /// and the girl's place stays empty.
    /// </summary>
    void ShowGirl()
    {
        balloon = content!.Find("balloon")!;
        if (CharacterTable.Shared.FindVariation(Client.GetFullMainCharacterID()) is { } girl)
            Stage.Place(new SceneObject("figure") { Place = Place.Fill(), Components = { new FigureView(girl.Figure) { InitialAnimation = "Smile1/Neutral" } } },
                content.Find("girl"));
    }
}

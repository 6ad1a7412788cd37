namespace Zuvanta.Shell;

/// <summary>Music and voices outside of matches. The music never starts again while it already plays.</summary>
public sealed class OutGameMusic : Component
{
    /// <summary>Stand for whatever music the present background of the home screen has.</summary>
    const string HomeMusic = "39970002", HomeEventMusic = "39970003";

    /// <summary>How loud the music is while somebody speaks.</summary>
    const float DuckedShare = 0.3f;

    /// <summary>The mixer knows steps from 0 to this one.</summary>
    const int LoudestStep = 10;

    /// <summary>Seconds within which the music player must exist.</summary>
    const float MusicPatience = 15;

    /// <summary>What plays or is about to, and what <see cref="PauseMusic"/> has interrupted; empty for nothing.</summary>
    string currentSong = "", pausedSong = "";

    public void PlayMusic(string id) => Run(PlayMusicRoutine(id));

    public void PauseMusic()
    {
        if (currentSong.Length == 0) return;
        pausedSong = currentSong;
        StopMusic();
    }

    public void UnpauseMusic()
    {
        if (pausedSong.Length > 0) PlayMusic(pausedSong);
        pausedSong = "";
    }

    public void StopMusic()
    {
        currentSong = "";
        BGM.Stop();
    }

    /// <summary>Lets the next request start the music again, even if it is the same.</summary>
    public void ClearMusic() => currentSong = "";

    /// <summary>Applies the volumes that the player has chosen, as soon as there is something to apply them to.</summary>
    public Steps SetVolumes()
    {
        yield return Wait.Until(static () => AudioController.instance != null && ApiSettings.AreKnown);
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        SetBGMVolume(saved.bgmVolume);
        SetVoiceVolume(saved.voiceVolume);
        SetSEVolume(saved.seVolume);
    }

    /// <param name="volume">From 0 to 1.</param>
    public void SetBGMVolume(float volume) => AudioController.instance?.SetBGMVolume(StepOf(volume), true);

    /// <inheritdoc cref="SetBGMVolume"/>
    public void SetVoiceVolume(float volume) => AudioController.instance?.SetVoiceVolume(StepOf(volume), true);

    /// <inheritdoc cref="SetBGMVolume"/>
    public void SetSEVolume(float volume) => AudioController.instance?.SetSEVolume(StepOf(volume), true);

    /// <summary>Sets the music's volume directly, once everything that sounds is there.</summary>
    public Steps LoadAudioSettings()
    {
        yield return Patience.Until(static () => AudioController.instance != null && CommonSE.instance != null && BGM.instance != null);
        if (BGM.instance is { } player) player.audioSource.Volume = SettingsSaveDataManager.LoadLocalSaveData().bgmVolume;
    }

    /// <summary>Lets a girl speak, with the music softer meanwhile. Only one speaks at a time.</summary>
    /// <param name="id">Eight digits, of which the second to fourth name the girl.</param>
    /// <param name="source">Has no effect.</param>
    /// <param name="post">Tells the server.</param>
    public void PlayVoice(string id, object? source, bool post)
    {
        StopVoice();
        AudioVoice.Instance.play($"Voice_{OutGameAPIDataManager.CharacterOf(id)}/{id}");
        Run(DuckMusic());
        if (post && OutGameAPIDataManager.instance is { } client) client.Run(client.PostVoicePlay(id, null));
    }

    public void StopVoice()
    {
        if (AudioVoice.Instance.isPlaying) AudioVoice.Instance.stop();
    }

    Steps PlayMusicRoutine(string id)
    {
        if (id is HomeMusic or HomeEventMusic)
        {
            yield return Wait.Until(static () => HomeEffect.info != null);
            // A ground without music of its own has the usual one.
            string own = id == HomeMusic ? HomeEffect.info!.bgm : HomeEffect.info!.event_bgm;
            if (own.Length > 0) id = own;
        }
        if (id == currentSong) yield break;
        yield return Patience.Until(static () => BGM.instance != null, MusicPatience);
        if (BGM.instance == null) yield break;
        currentSong = id;
        yield return Wait.For(BGM.AudioStopCoroutine(BGM.BGMFADE_DURATION));
        // The player may be somewhere else by now.
        if (currentSong != id) yield break;
        yield return Wait.For(BGM.AudioPlayCoroutine(this, $"BGM/{id}", 0, 1, 1));
    }

    /// <summary>The softer volume isn't stored, so that it is gone at the next start whatever happens now.</summary>
    Steps DuckMusic()
    {
        AudioController.instance?.SetBGMVolume(StepOf(SettingsSaveDataManager.LoadLocalSaveData().bgmVolume * DuckedShare), false);
        try
        {
            yield return Wait.Until(static () => !AudioVoice.Instance.isPlaying);
        }
        finally
        {
            // The player may have changed it meanwhile.
            SetBGMVolume(SettingsSaveDataManager.LoadLocalSaveData().bgmVolume);
        }
    }

    static int StepOf(float volume) => (int)(volume * LoudestStep);
}

namespace Zuvanta.Framework;

/// <summary>Sets how loud music, effects and voices are, as the player has chosen.</summary>
public sealed class AudioController : AudioService<AudioController>
{
    /// <summary>3 dB: the files leave room for many sounds at once, which is hardly ever needed.</summary>
    const float Loudness = 1.41f;

    /// <summary>Decibels of a volume step: −80 for 0, 0 from 10 on.</summary>
    public static float GetDB(int volume) => GameConfig2.GetVolumeDB(volume);

    /// <summary>The first group of sounds whose name contains the text.</summary>
    public static SoundGroup? GetAudioMixerGroup(string name) => Mixer.FindGroup(name);

    /// <summary>Applies the stored options.</summary>
    public void RenewVolume()
    {
        SetBGMVolume(GlobalStates.gameConfig2.volumeBGM, false);
        SetSEVolume(GlobalStates.gameConfig2.volumeSE, false);
        SetVoiceVolume(GlobalStates.gameConfig2.volumeVoice, false);
    }

    public void SetBGMVolume(int volume, bool isSave) => SetVolume(ref GlobalStates.gameConfig2.volumeBGM, volume, isSave, "BGMVolume");

    /// <summary>Jingles follow the effects.</summary>
    public void SetSEVolume(int volume, bool isSave) => SetVolume(ref GlobalStates.gameConfig2.volumeSE, volume, isSave, "SEVolume", "JINGLEVolume");

    public void SetVoiceVolume(int volume, bool isSave) => SetVolume(ref GlobalStates.gameConfig2.volumeVoice, volume, isSave, "VOICEVolume");

    protected override Steps InitCoroutine()
    {
        Mixer.Loudness = Loudness;
        RenewVolume();
        yield break;
    }

    static void SetVolume(ref int option, int volume, bool isSave, params ReadOnlySpan<string> parameters)
    {
        option = Math.Clamp(volume, 0, GameConfig2.VOLUME_LEN);
        foreach (string parameter in parameters) Mixer.SetVolume(parameter, GetDB(option));
        if (isSave) GlobalStates.gameConfig2.Save();
    }
}

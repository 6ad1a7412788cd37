namespace Zuvanta.Framework;

/// <summary>
/// Plays the music of the whole game, one piece at a time. Anybody may ask for another piece at any moment; the last
/// request counts, and what plays until then fades out first.
/// </summary>
public sealed class BGM : AudioService<BGM>
{
    public const float VOLUME_RATE = 1;
    public const float BGMFADE_DURATION = 0.6f;
    public const float BGMCHANGE_FADE_DURATION = 0.1f;
    public const float VOLUMECHANGE_DURATION = 0.2f;

    /// <summary>The room itself, for where there is no music; complete silence would sound like a fault.</summary>
    public const string Room = "SE/room";

    const string VolumeTween = "BGMVolume";

    /// <summary>What plays now, or is being loaded.</summary>
    AssetHandle<SoundClip>? audioOperationHandle;

    Routine? coAudioPlay;
    Routine? coAudioStop;

    /// <summary>The piece that somebody has asked for, empty for silence; none if nobody has.</summary>
    string? nextAudioAssetName;

    float nextAudioDuration, nextAudioPitch, nextAudioVolume, nextAudioFrom;

    public required SoundSource audioSource { get; init; }

    /// <summary>Nothing plays, and nobody has asked for anything.</summary>
    public bool IsSilent => nextAudioAssetName == null && coAudioPlay is not { IsDone: false } && !audioSource.IsPlaying;

    public static float CalcVolume() => 1;

    /// <summary>Asks for a piece by its address, or for silence by none; it starts with one of the next frames.</summary>
    /// <param name="duration">Seconds in which it fades in.</param>
    /// <param name="from">The second of the piece at which it starts.</param>
    public static Steps AudioPlayCoroutine(Component behaviour, string? assetName, float duration, float pitch, float volume, float from = 0)
    {
        if (instance is { } player)
        {
            player.nextAudioAssetName = assetName ?? "";
            (player.nextAudioDuration, player.nextAudioPitch, player.nextAudioVolume, player.nextAudioFrom) = (duration, pitch, volume, from);
        }
        yield break;
    }

    /// <summary>Fades the music out.</summary>
    public static void Stop() => instance?.StartStop(BGMFADE_DURATION);

    /// <summary>Fades the music out and ends when it is silent or other music was asked for.</summary>
    public static Steps AudioStopCoroutine(float duration)
    {
        if (instance != null) yield return instance.StartStop(duration);
    }

    /// <summary>Makes the music louder or softer over some time.</summary>
    public Steps AudioVolumeChangeCoroutine(float volume, float duration, string easing)
    {
        ChangeVolume(volume, duration, Ease.Named(easing));
        yield return Wait.Seconds(duration);
    }

    public void Play(SoundClip clip, float volumeRate, float pitch, float from = 0)
    {
        audioSource.Clip = clip;
        audioSource.Volume = volumeRate;
        audioSource.Pitch = pitch;
        audioSource.Play(from);
    }

    protected override void OnFrame()
    {
        if (nextAudioAssetName is not { } assetName || coAudioPlay is { IsDone: false }) return;
        nextAudioAssetName = null;
        // Otherwise a fade-out that is still going on would end the new music too.
        coAudioStop?.Stop();
        coAudioPlay = Run(AudioPlayCoroutine2(assetName, nextAudioDuration, nextAudioPitch, nextAudioVolume, nextAudioFrom));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ReleaseClip();
    }

    Routine StartStop(float duration)
    {
        coAudioPlay?.Stop();
        coAudioStop?.Stop();
        nextAudioAssetName = null;
        return coAudioStop = Run(AudioStopCoroutine2(duration));
    }

    Steps AudioPlayCoroutine2(string assetName, float duration, float pitch, float volume, float from)
    {
        if (audioSource.IsPlaying) yield return Wait.For(AudioStopCoroutine2(BGMCHANGE_FADE_DURATION));
        ReleaseClip();
        if (assetName.Length == 0) yield break;
        var load = audioOperationHandle = Catalogue.Load<SoundClip>(assetName);
        yield return Wait.For(load);
        if (load.Result == null) yield break;
        Tween.Stop(Object, VolumeTween);
        if (duration <= 0)
        {
            Play(load.Result, volume, pitch, from);
            yield break;
        }
        Play(load.Result, 0, pitch, from);
        ChangeVolume(volume, duration, Ease.Linear);
        yield return Wait.Seconds(duration);
    }

    Steps AudioStopCoroutine2(float duration)
    {
        ChangeVolume(0, duration, Ease.Linear);
        yield return Wait.Seconds(duration);
        audioSource.Stop();
        ReleaseClip();
    }

    /// <summary>The latest change counts.</summary>
    void ChangeVolume(float volume, float duration, Func<float, float> ease)
    {
        Tween.Stop(Object, VolumeTween);
        Tween.Value(Object, VolumeTween, audioSource.Volume, volume, duration, value => audioSource.Volume = value, ease);
    }

    void ReleaseClip()
    {
        audioOperationHandle?.Release();
        audioOperationHandle = null;
    }
}

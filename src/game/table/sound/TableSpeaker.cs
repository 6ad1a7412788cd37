namespace Zuvanta.Table;

/// <summary>Loads clips and plays them through one source.</summary>
public abstract class TableSpeaker : Component
{
    /// <summary>The own object's source is taken when this isn't set.</summary>
    public SoundSource? audioSource;

    readonly AssetHandles handleList = new();

    /// <summary>Everything has been tried; what couldn't be loaded stays silent.</summary>
    public bool IsLoaded { get; set; }

    /// <summary>Plays a clip as the source's main one, at this loudness from now on, and waits for its end.</summary>
    public Steps PlayCoroutine(SoundClip? clip, float volumeRate)
    {
        if (audioSource == null || clip == null) yield break;
        audioSource.Clip = clip;
        audioSource.Volume = volumeRate;
        audioSource.Play();
        do yield return Wait.Frame;
        while (audioSource.IsPlaying);
    }

    /// <summary>Plays a clip once, over all that already sounds here.</summary>
    protected void PlayOnce(SoundClip? clip, float volumeRate)
    {
        if (clip != null) audioSource?.PlayOneShot(clip, volumeRate);
    }

    /// <summary>Starts a load that is given back with this component.</summary>
    protected AssetHandle<SoundClip> Load(string address) => handleList.Load<SoundClip>(address);

    protected override void OnWake() => audioSource ??= Get<SoundSource>();

    protected override void OnDestroy() => handleList.Release();
}

namespace Zuvanta.Framework;

/// <summary>Base of the players that load each clip when it is asked for, and play one at a time.</summary>
public abstract class AudioSourceBase : ControllerBase
{
    CAddressableAsset.Pool? m_aap;
    Routine? runningRoutine;
    Routine? fading;

    /// <summary>Holds the clip that was played last; none until its template is loaded.</summary>
    public SoundSource? audioSource { get; private set; }

    /// <summary>From the request until the clip has ended, or turned out to be missing.</summary>
    public bool isPlaying { get; private set; }

    /// <summary>Address of the template with the sound source.</summary>
    protected abstract string SourceAddress { get; }

    /// <summary>Changes a source's volume over time; a negative start is its present volume.</summary>
    public static Steps fadeVolumeAsync(SoundSource source, float from, float to, float len, Action? completed = null)
    {
        if (from < 0) from = source.Volume;
        for (float t = 0; t < len; t += Stage.Delta)
        {
            source.Volume = from + easeInSine(t / len) * (to - from);
            yield return Wait.Frame;
        }
        source.Volume = to;
        completed?.Invoke();
    }

    /// <summary>Holds the clips until they have been played.</summary>
    public CAddressableAsset.Pool aapClip() => m_aap ??= new();

    /// <summary>Plays a clip as soon as it is loaded. One that sounds already goes on to its end.</summary>
    public void play(string address)
    {
        // A fade-out that is still going on would take the new clip with it.
        if (fading is { IsDone: false }) EndFade();
        runningRoutine?.Stop();
        runningRoutine = Run(PlayCoroutine(address));
    }

    public override void stop()
    {
        if (audioSource is { IsPlaying: true }) audioSource.Stop();
        else isPlaying = false;
    }

    public void fadeout()
    {
        if (audioSource is not { IsPlaying: true }) isPlaying = false;
        else if (fading is not { IsDone: false }) fading = Run(fadeVolumeAsync(audioSource, -1, 0, FADE_SECONDS, EndFade));
    }

    protected override void OnStart()
    {
        m_root = Object;
        var gameObjects = new SceneObject?[1];
        Run(loadPrefabsAsync([SourceAddress], gameObjects, _ => audioSource = gameObjects[0]?.Get<SoundSource>()));
    }

    protected override void OnDestroy()
    {
        m_aap?.release(true);
        base.OnDestroy();
    }

    void EndFade()
    {
        fading?.Stop();
        audioSource!.Stop();
        audioSource.Volume = 1;
    }

    Steps PlayCoroutine(string address)
    {
        isPlaying = true;
        yield return Patience.Until(() => audioSource != null);
        SoundClip? clip = null;
        yield return Wait.For(loadAssetAsync<SoundClip>(address, aapClip(), loaded => clip = loaded));
        if (isPlaying && clip != null && audioSource != null)
        {
            audioSource.Clip = clip;
            audioSource.PlayOneShot(clip);
            yield return Wait.Until(() => !audioSource.IsPlaying);
        }
        isPlaying = false;
        aapClip().release(true);
    }
}

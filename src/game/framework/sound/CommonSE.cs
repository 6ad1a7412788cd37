namespace Zuvanta.Framework;

/// <summary>Plays the sound effects of the whole game, which are all loaded once.</summary>
public sealed class CommonSE : AudioService<CommonSE>
{
    public const float VOLUME_RATE = 1;
    public const string FILENAME_BASE = "SE/{0}";

    /// <summary>The sound ids by <see cref="SEType"/>.</summary>
    public static readonly int[] audioFileNames = [.. Enumerable.Range(39990001, 35), 39990037, 39990038, 39990039, 39990040, 39990048];

    /// <summary>Effects that are to sound softer than the rest.</summary>
    static readonly Dictionary<SEType, float> volumeRates2 = [];

    /// <summary>Further takes of the sounds that are heard all the time. All take turns, as no card falls and no bell opens twice in the same way.</summary>
    static readonly Dictionary<SEType, string[]> furtherTakes = new()
    {
        [SEType.s_fuda01] = ["SE/card-move-2", "SE/card-move-3"],
        [SEType.s_fuda02] = ["SE/card-turn-2", "SE/card-turn-3"],
        [SEType.s_fuda03] = ["SE/card-capture-2", "SE/card-capture-3"],
        [SEType.s_fuda04] = ["SE/card-put-2", "SE/card-put-3"],
        [SEType.s_select01] = ["SE/choose-2", "SE/choose-3"],
        [SEType.s_battle_ok] = ["SE/chosen-card-2", "SE/chosen-card-3"],
        [SEType.s_teban] = ["SE/own-turn-2", "SE/own-turn-3"],
        [SEType.s_gatya01] = ["SE/clay-bell-2", "SE/clay-bell-3"],
        [SEType.s_gatya02] = ["SE/gold-bell-2", "SE/gold-bell-3"],
    };

    /// <summary>The takes that are loaded, by <see cref="SEType"/>; the first is the next to be played.</summary>
    readonly Queue<SoundClip>[] audioClips = [.. audioFileNames.Select(static _ => new Queue<SoundClip>())];

    readonly AssetHandles handleList = new();

    public required SoundSource audioSource { get; init; }

    public static string GetSEFileName(SEType type) => string.Format(FILENAME_BASE, audioFileNames[(int)type]);

    public static float GetVolume() => 1;

    /// <summary>Creates the player while the caller goes on.</summary>
    public static void LoadInstance(Component behaviour) => behaviour.Run(LoadInstanceCoroutine(behaviour));

    /// <summary>Plays an effect once; false for a silent one and before the player exists.</summary>
    public static bool PlaySE(SEType type, float volumeRate = VOLUME_RATE)
    {
        if (type < 0 || instance == null) return false;
        instance.PlayClipOneShot(instance.TakeNext(type), GetRate(type) * volumeRate);
        return true;
    }

    /// <summary>The sound of something that is counted. A routine disposes of it, so that it also ends with a screen that is left meanwhile.</summary>
    public static IDisposable CountAloud()
    {
        instance?.PlaySELoop(SEType.s_count);
        return new Counting();
    }

    /// <summary>Plays an effect again and again, at its own loudness, until <see cref="StopSE"/>.</summary>
    public bool PlaySELoop(SEType type, float volumeRate = VOLUME_RATE) => type >= 0 && PlaySELoop(TakeNext(type), GetRate(type));

    public bool PlaySELoop(SoundClip? clip, float volumeRate = VOLUME_RATE)
    {
        if (clip == null) return false;
        audioSource.Loop = true;
        audioSource.Clip = clip;
        audioSource.Volume = volumeRate;
        audioSource.Play();
        return true;
    }

    public void StopSE()
    {
        audioSource.Stop();
        audioSource.Loop = false;
    }

    public void PlayClipOneShot(SoundClip? clip, float volumeRate = VOLUME_RATE)
    {
        if (clip != null) audioSource.PlayOneShot(clip, volumeRate);
    }

    /// <summary>Loads all effects side by side and each for itself: a missing one silences nothing else.</summary>
    protected override Steps InitCoroutine()
    {
        for (int i = 0; i < audioClips.Length; i++)
        {
            var takes = audioClips[i];
            foreach (string address in furtherTakes.GetValueOrDefault((SEType)i, []).Prepend(GetSEFileName((SEType)i)))
            {
                var load = handleList.Load<SoundClip>(address);
                load.WhenDone(() =>
                {
                    if (load.Result != null) takes.Enqueue(load.Result);
                });
            }
        }
        yield return Wait.Until(() => handleList.AreDone);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        handleList.Release();
    }

    SoundClip? TakeNext(SEType type)
    {
        var takes = audioClips[(int)type];
        if (!takes.TryDequeue(out var clip)) return null;
        takes.Enqueue(clip);
        return clip;
    }

    static float GetRate(SEType type) => volumeRates2.GetValueOrDefault(type, 1);

    sealed class Counting : IDisposable
    {
        public void Dispose() => instance?.StopSE();
    }
}

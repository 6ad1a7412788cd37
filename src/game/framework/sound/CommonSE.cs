using System.Globalization;

namespace Zuvanta.Framework;

/// <summary>Plays the sound effects of the whole game, which are all loaded once.</summary>
public sealed class CommonSE : Component
{
    public const float VOLUME_RATE = 1;
    public const string FILENAME_BASE = "SE/{0}";

    const string Address = "etc_common/CommonSE";

    /// <summary>The sound ids by <see cref="SEType"/>.</summary>
    public static readonly int[] audioFileNames = [.. Enumerable.Range(39990001, 35), 39990037, 39990038, 39990039, 39990040, 39990048];

    static CommonSE? instance;

    readonly SoundClip?[] audioClips = new SoundClip?[audioFileNames.Length];
    readonly List<AssetHandle> handleList = [];

    public static CommonSE? GetInstance() => instance;

    public static string GetSEFileName(SEType type) => string.Format(CultureInfo.InvariantCulture, FILENAME_BASE, audioFileNames[(int)type]);

    /// <summary>Plays an effect once; false for a silent one and before the player exists.</summary>
    public static bool PlaySE(SEType type, float volumeRate = VOLUME_RATE)
    {
        if (type < 0 || instance == null) return false;
        if (instance.audioClips[(int)type] is { } clip) instance.Get<SoundSource>()!.PlayOneShot(clip, volumeRate);
        return true;
    }

    /// <summary>Creates the player and loads all effects.</summary>
    public static Steps LoadInstanceCoroutine(Component? behaviour = null)
    {
        if (instance != null) yield break;
        var load = Catalogue.Load<Template>(Address);
        yield return Wait.For(load);
        if (load.Result?.Place(Stage.Persistent).Get<CommonSE>() is not { } player) yield break;
        player.handleList.Add(load);
        // Side by side, and each for itself: a missing one silences only its own effect.
        var clips = audioFileNames.Select((_, index) => Catalogue.Load<SoundClip>(GetSEFileName((SEType)index))).ToArray();
        player.handleList.AddRange(clips);
        for (int i = 0; i < clips.Length; i++)
        {
            yield return Wait.For(clips[i]);
            player.audioClips[i] = clips[i].Result;
        }
    }

    protected override void OnWake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
        foreach (var handle in handleList) handle.Release();
    }
}

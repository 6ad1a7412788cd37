/*
 * Turns short ids into addresses and plays what lies there while the title's object exists. The
 * object enters itself in Only when it wakes and leaves when it is destroyed; without it the
 * static calls do nothing. Music is only requested here and played by BGM, while effects and
 * voices are loaded at each call and sound from their own two sources.
 */
namespace Zuvanta.Framework;

/// <summary>Music, effects and voices of the title.</summary>
public sealed class TitleAudioManager : ControllerBase
{
    public const string BGM_FILENAME_BASE = "BGM/{0}";
    public const string SE_FILENAME_BASE = "SE/{0}";
    public const string VOICE_FILENAME_BASE = "Voice_{0}/{1}";

    static TitleAudioManager? instance => Only<TitleAudioManager>.Current;

    /// <summary>
    /// The id last asked for through PlayBGM; asking for it again does not start the piece anew.
    /// </summary>
    string currentSong = "";

    public required SoundSource SESource { get; init; }

    public required SoundSource VOICESource { get; init; }

    public static TitleAudioManager? GetInstance() => instance;

    /// <summary>Changes the music; what plays already goes on.</summary>
    public static void PlayBGM(string id)
    {
        if (instance == null || id == instance.currentSong) return;
        instance.currentSong = id;
        // A duration of 0 starts the piece at full volume without a fade-in; BGM still fades out
        // what plays before, over its own 0.1 seconds.
        instance.Run(BGM.AudioPlayCoroutine(instance, Address(BGM_FILENAME_BASE, id), 0, 1, 1));
    }

    public static void PlaySE(string id) => instance?.PlayOnce(instance.SESource, Address(SE_FILENAME_BASE, id));

    /// <summary>
    /// The number is padded to three digits: id "001" of girl 7 gives "Voice_007/3007001".
    /// </summary>
    public static void PlayVOICE(string id, int charaID) =>
        instance?.PlayOnce(instance.VOICESource, Address(VOICE_FILENAME_BASE, $"{charaID:D3}", $"3{charaID:D3}{id}"));

    protected override void OnWake() => Only<TitleAudioManager>.Enter(this);

    protected override void OnDestroy()
    {
        Only<TitleAudioManager>.Leave(this);
        base.OnDestroy();
    }

    /// <summary>
    /// Each call runs its own routine and stops no earlier one, so sounds come in the order in
    /// which they finish loading; a missing clip stays silent.
    /// </summary>
    void PlayOnce(SoundSource source, string address) => Run(loadAssetAsync<SoundClip>(address, clip =>
    {
        if (clip != null) source.PlayOneShot(clip);
    }));

    static string Address(string format, params object[] parts) => string.Format(format, parts);
}

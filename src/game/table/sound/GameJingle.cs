/*
 * Keeps one clip for each jingle in an array indexed by JingleType. LoadCoroutine has to run to
 * its end before anything sounds: until IsLoaded is set, Find gives null, which the inherited play
 * methods pass over in silence. A yaku is first turned into a jingle through a table that is built
 * once for the class.
 */
namespace Zuvanta.Table;

/// <summary>Plays the short pieces of music that mark a yaku and the start and end of a match.</summary>
public sealed class GameJingle : TableSpeaker
{
    public const string FILENAME_BASE = "Jingle/{0}";

    /// <summary>By <see cref="JingleType"/>.</summary>
    public static readonly string[] audioFileNames =
        ["39980005", "39980006", "39980007", "39980008", "39980009", "39980010", "39980011", "39980012", "39980013"];

    /// <summary>By <see cref="Yakus"/>.</summary>
    public static readonly JingleType[] yakusJigleType = BuildYakuJingles();

    readonly SoundClip?[] audioClips = new SoundClip?[audioFileNames.Length];

    public static GameJingle? GetInstance() => Stage.Find<GameJingle>();

    public Steps LoadCoroutine()
    {
        // ToArray runs the query here, so all loads have been started before the first is waited
        // for.
        var loads = audioFileNames.Select(name => Load(string.Format(FILENAME_BASE, name))).ToArray();
        for (int i = 0; i < loads.Length; i++)
        {
            yield return Wait.For(loads[i]);
            audioClips[i] = loads[i].Result;
        }
        IsLoaded = true;
    }

    public void Play(JingleType type, float volumeRate) => PlayOnce(Find(type), volumeRate);

    public void PlayYakuJingle(Yakus yaku, float volumeRate)
    {
        // A negative yaku plays nothing, as it can't index the table.
        if (yaku >= 0) Play(yakusJigleType[(int)yaku], volumeRate);
    }

    public Steps PlayCoroutine(JingleType type, float volumeRate) => PlayCoroutine(Find(type), volumeRate);

    SoundClip? Find(JingleType type) => IsLoaded && type != JingleType.None ? audioClips[(int)type] : null;

    static JingleType[] BuildYakuJingles()
    {
        var jingles = new JingleType[(int)Yakus.Yakus];
        // A new array holds zeros, which is j_match; without this, a yaku left out below would
        // play that jingle instead of none.
        Array.Fill(jingles, JingleType.None);
        void Set(JingleType jingle, params Yakus[] group)
        {
            foreach (var yaku in group) jingles[(int)yaku] = jingle;
        }
        Set(JingleType.j_role01, Yakus.Tane, Yakus.Tan, Yakus.Kasu);
        Set(JingleType.j_role02, Yakus.Sanko, Yakus.HanamideIppai, Yakus.TsukimideIppai);
        Set(JingleType.j_role03, Yakus.Inoshikacho, Yakus.Akatan, Yakus.Aotan, Yakus.Teshi, Yakus.Kuttsuki);
        Set(JingleType.j_role04, Yakus.Shiko, Yakus.AmeShiko);
        Set(JingleType.j_role05, Yakus.Goko, Yakus.Nomi, Yakus.Akaaotan);
        return jingles;
    }

    /// <summary>
    /// The values are indexes into audioFileNames, so both must keep the same order: j_role01 is 4
    /// and plays 39980009.
    /// </summary>
    public enum JingleType { None = -1, j_match, j_win, j_lose, j_draw, j_role01, j_role02, j_role03, j_role04, j_role05 }
}

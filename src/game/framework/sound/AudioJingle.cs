namespace Zuvanta.Framework;

/// <summary>Plays the short pieces that mark an occasion, one at a time.</summary>
public sealed class AudioJingle : AudioSourceBase
{
    /// <summary>The player of the present scene, made on first use.</summary>
    public static AudioJingle Instance => Only.Get<AudioJingle>();

    protected override string SourceAddress => "Prefab/AudioJingle";

    public void play(int jingle_id) => play(string.Format("Jingle/{0}", jingle_id));

    protected override void OnWake() => Only<AudioJingle>.Enter(this);

    protected override void OnDestroy()
    {
        Only<AudioJingle>.Leave(this);
        base.OnDestroy();
    }

    /// <summary>The jingles by their sound ids.</summary>
    public enum id
    {
        none, _39980001 = 39980001, _39980002, _39980003, _39980004, _39980005, _39980006, _39980007, _39980008,
        _39980009, _39980010, _39980011, _39980012, _39980013, _39980014, _39980015, _39980016,
    }
}

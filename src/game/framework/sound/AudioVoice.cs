namespace Zuvanta.Framework;

/// <summary>Lets the girls speak outside of a match, one line at a time.</summary>
public sealed class AudioVoice : AudioSourceBase
{
    /// <summary>The player of the present scene, made on first use.</summary>
    public static AudioVoice Instance => Only.Get<AudioVoice>();

    protected override string SourceAddress => "Prefab/AudioVoice";

    /// <param name="char_id">The girl's number with three digits.</param>
    public void play(string char_id, string voice_id) => play($"Voice_{char_id}/3{char_id}{voice_id}");

    protected override void OnWake() => Only<AudioVoice>.Enter(this);

    protected override void OnDestroy()
    {
        Only<AudioVoice>.Leave(this);
        base.OnDestroy();
    }
}

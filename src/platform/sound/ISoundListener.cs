namespace Zuvanta.Platform;

/// <summary>Hears every sound by itself before the mixer brings it together with the others, to measure it.</summary>
public interface ISoundListener
{
    /// <summary>A clip begins to sound.</summary>
    void Begin(SoundSource source, SoundClip clip);

    /// <summary>Gets the next samples of one sound, left and right in turn, as loud as it goes into the mix.</summary>
    void Hear(SoundSource source, SoundClip clip, ReadOnlySpan<float> block);
}

namespace Zuvanta.Platform;

/// <summary>A place that sounds come from: one main clip, which may loop, and any number of short ones over it.</summary>
public sealed class SoundSource : Component
{
    float volume = 1;
    float pitch = 1;

    /// <summary>What <see cref="Play"/> plays.</summary>
    public SoundClip? Clip { get; set; }

    /// <summary>The group whose loudness this source follows; without one it always plays at its own.</summary>
    public SoundGroup? Group { get; set; }

    /// <summary>Loudness of all that this source plays, 0 to 1; changes are heard at once and without a click.</summary>
    public float Volume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    /// <summary>Speed of playing, which also raises the tone; 1 is normal.</summary>
    public float Pitch
    {
        get => pitch;
        set => pitch = Math.Clamp(value, 0.1f, 4);
    }

    /// <summary>Whether the main clip starts again at its end.</summary>
    public bool Loop { get; set; }

    /// <summary>True from the call that starts a sound until all of this source's sounds have ended; false while paused.</summary>
    public bool IsPlaying => Mixer.IsPlaying(this);

    internal float Gain => volume * (Group?.Heard ?? 1);

    /// <summary>Plays the main clip from its start, or from a second of it, instead of what is left of it.</summary>
    public void Play(float from = 0)
    {
        Mixer.Stop(this, mainOnly: true);
        if (Clip != null) Mixer.Start(this, Clip, 1, isMain: true, from);
    }

    /// <summary>Plays a clip once, over everything that already sounds here.</summary>
    public void PlayOneShot(SoundClip clip, float scale = 1) => Mixer.Start(this, clip, scale, isMain: false);

    /// <summary>Ends everything that sounds here.</summary>
    public void Stop() => Mixer.Stop(this);

    /// <summary>Holds everything that sounds here until <see cref="Resume"/>.</summary>
    public void Pause() => Mixer.SetPaused(this, true);

    public void Resume() => Mixer.SetPaused(this, false);

    protected override void OnDisable() => Stop();
}

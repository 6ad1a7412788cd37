namespace Zuvanta.Platform;

/// <summary>Plays single clips by name, without states: a blink, a flash, an entry.</summary>
public sealed class ClipPlayer : Component
{
    readonly Dictionary<string, Clip> clips = [];
    ClipPlayback? playback;
    Clip? clip;
    float time;
    long changed;

    /// <summary>Adds a clip; for initialisers.</summary>
    public Clip this[string name] { set => clips[name] = value; }

    /// <summary>Played at every activation; none if empty.</summary>
    public string PlaysAtStart { get; init; } = "";

    /// <summary>Name of the clip that is shown; empty after a stop.</summary>
    public string Current { get; private set; } = "";

    public bool IsPlaying => clip != null && (clip.Loops || time < clip.Length);

    public bool Has(string name) => clips.ContainsKey(name);

    public float LengthOf(string name) => clips.TryGetValue(name, out var known) ? known.Length : 0;

    /// <summary>Plays a clip from its start; nothing happens if there is none of that name.</summary>
    public void Play(string name)
    {
        if (!clips.TryGetValue(name, out var wanted)) return;
        clip = wanted;
        Current = name;
        time = 0;
        changed = Stage.Frame;
        Show();
    }

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop()
    {
        clip = null;
        Current = "";
    }

    protected override void OnEnable()
    {
        if (PlaysAtStart.Length > 0) Play(PlaysAtStart);
    }

    protected override void OnFrame()
    {
        if (!IsPlaying || changed == Stage.Frame) return;
        time += Stage.Delta;
        Show();
    }

    void Show()
    {
        float shown = clip!.Loops && clip.Length > 0 ? time % clip.Length : Math.Min(time, clip.Length);
        (playback ??= new ClipPlayback(Object)).Apply(clip, shown);
    }
}

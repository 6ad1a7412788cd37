namespace Zuvanta.Platform;

/// <summary>Brings together everything that sounds.</summary>
/// <remarks>
/// The stage's clock decides what is still playing (<see cref="Advance"/>); the sound device, or a test, takes the
/// samples (<see cref="Render"/>) from its own thread.
/// </remarks>
public static class Mixer
{
    /// <summary>Frames in a second of what is heard; each frame has a left and a right sample.</summary>
    public const int SampleRate = 48000;

    /// <summary>Frames that are mixed at once: 2.5 ms.</summary>
    public const int BlockFrames = 120;

    const int MostVoices = 64;

    static readonly Lock gate = new();
    static readonly List<Voice> playing = new(MostVoices);
    static readonly Stack<Voice> free = new(Enumerable.Range(0, MostVoices).Select(_ => new Voice()));
    static readonly Resampler resampler = new(BlockFrames);
    static readonly Limiter limiter = new(2 * BlockFrames);
    static readonly float[] block = new float[2 * BlockFrames], alone = new float[2 * BlockFrames];
    static int taken = block.Length;

    static readonly SoundGroup music = new("BGM"), jingles = new("JINGLE"), words = new("VOICE");
    static readonly SoundGroup[] groups = [music, new("SE"), jingles, words];

    /// <summary>The groups; the loudness of each is set by its name with "Volume" after it.</summary>
    public static IReadOnlyList<SoundGroup> Groups => groups;

    /// <summary>How much louder than in its files everything is heard. The few moments in which that is too much are held down.</summary>
    public static float Loudness { get; set; } = 1;

    /// <summary>Hears each sound by itself; only for measuring.</summary>
    public static ISoundListener? Listener { get; set; }

    /// <summary>The first group whose name contains the text, or none.</summary>
    public static SoundGroup? FindGroup(string name) => Groups.FirstOrDefault(group => group.Name.Contains(name));

    /// <summary>Sets the loudness of a group in decibels: "BGMVolume", "SEVolume", "JINGLEVolume" or "VOICEVolume". False if there is no such parameter.</summary>
    public static bool SetVolume(string parameter, float decibels)
    {
        foreach (var group in Groups)
        {
            if (parameter != group.Name + "Volume") continue;
            group.Decibels = decibels;
            return true;
        }
        return false;
    }

    /// <summary>Moves the stage's clock on; the stage calls this once in each frame.</summary>
    public static void Advance(float seconds)
    {
        lock (gate)
            for (int i = playing.Count - 1; i >= 0; i--)
                if (!playing[i].Advance(seconds)) Free(i);
    }

    /// <summary>Gives the next samples that are heard, left and right in turn.</summary>
    public static void Render(Span<float> output)
    {
        WaitForStarts();
        Mix(output);
    }

    /// <summary>Ends all sounds.</summary>
    public static void StopAll()
    {
        lock (gate)
            foreach (var voice in playing) voice.Stop();
    }

    /// <summary>As <see cref="Render"/>, but what isn't ready yet comes later instead of being waited for.</summary>
    internal static void Mix(Span<float> output)
    {
        lock (gate)
            while (output.Length > 0)
            {
                if (taken == block.Length) MixBlock();
                int count = Math.Min(output.Length, block.Length - taken);
                block.AsSpan(taken, count).CopyTo(output);
                taken += count;
                output = output[count..];
            }
    }

    internal static void Start(SoundSource source, SoundClip clip, float scale, bool isMain, float from = 0)
    {
        lock (gate)
        {
            // With so many sounds nobody hears the oldest end.
            if (free.Count == 0) Free(playing.FindIndex(voice => !voice.IsMain) is var oldest and >= 0 ? oldest : 0);
            if (source.Group is { } group && IsSilent(group)) group.Settle();
            var voice = free.Pop();
            voice.Start(source, clip, scale, isMain, from);
            playing.Add(voice);
            Listener?.Begin(source, clip);
        }
    }

    internal static void Stop(SoundSource source, bool mainOnly = false)
    {
        lock (gate)
            foreach (var voice in playing)
                if (voice.Source == source && (voice.IsMain || !mainOnly)) voice.Stop();
    }

    internal static void SetPaused(SoundSource source, bool paused)
    {
        lock (gate)
            foreach (var voice in playing)
                if (voice.Source == source) voice.IsPaused = paused;
    }

    internal static bool IsPlaying(SoundSource source)
    {
        lock (gate)
            foreach (var voice in playing)
                if (voice.Source == source && !voice.IsOver && !voice.IsPaused) return true;
        return false;
    }

    static void Free(int index)
    {
        playing[index].Clear();
        free.Push(playing[index]);
        playing.RemoveAt(index);
    }

    static void MixBlock()
    {
        Array.Clear(block);
        LetMusicGiveWay();
        foreach (var voice in playing)
            if (Listener == null) voice.AddTo(block, resampler);
            else AddHeard(voice, Listener);
        float loudness = Loudness;
        foreach (ref float sample in block.AsSpan()) sample *= loudness;
        limiter.Process(block);
        taken = 0;
    }

    static void LetMusicGiveWay()
    {
        bool isSpoken = false;
        foreach (var voice in playing) isSpoken |= voice.Source!.Group == words && !voice.IsOver && !voice.IsPaused;
        foreach (var group in groups) group.Advance(isSpoken && (group == music || group == jingles));
    }

    static bool IsSilent(SoundGroup group)
    {
        foreach (var voice in playing)
            if (voice.Source!.Group == group) return false;
        return true;
    }

    static void AddHeard(Voice voice, ISoundListener listener)
    {
        Array.Clear(alone);
        voice.AddTo(alone, resampler);
        listener.Hear(voice.Source!, voice.Clip!, alone);
        for (int i = 0; i < block.Length; i++) block[i] += alone[i];
    }

    static void WaitForStarts()
    {
        lock (gate)
            foreach (var voice in playing)
                while (!voice.IsReady) Thread.Sleep(1);
    }
}

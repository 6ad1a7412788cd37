/*
 * Writes the mixer's output to a WAV file and measures it for a printed report. The constructor
 * registers the recorder as the mixer's listener; Begin then opens a measurement for a sounding,
 * and Hear feeds it. Advance renders the blocks of a stage frame and afterwards reads the sums of
 * words and other sounds, so Hear must have filled them during that rendering. Report uses only
 * the measurements, not the file. Dispose has to run at the end, because only then does the head
 * get its true length.
 */
using System.Diagnostics;

namespace Zuvanta.Scenes.Listening;

/// <summary>Takes what the mixer gives while a scene plays on its own clock, writes it into a file and tells what it is like.</summary>
sealed class Recorder : ISoundListener, IDisposable
{
    /// <summary>So often a sound has to be heard to count as repeated.</summary>
    const int Often = 4;

    /// <summary>Steps of the moment by which the loudness of a single sound is told.</summary>
    const int Moment = 4;

    /// <summary>
    /// At ten steps a second, a line of the report covers 30 seconds.
    /// </summary>
    const int StepsInLine = 300;

    /// <summary>How many sounds a list names.</summary>
    const int Listed = 8;

    readonly BinaryWriter file;
    readonly Loudness whole = new();
    readonly Clarity clarity = new();

    /// <summary>Each sounding by itself: those that go on, and all.</summary>
    readonly Dictionary<(SoundSource, SoundClip), (string Name, Loudness Loudness)> current = [];

    /// <inheritdoc cref="current"/>
    readonly List<(string Name, Loudness Loudness)> sounds = [];

    /// <summary>
    /// Step is the count of steps already complete, so it marks the end of the step that was
    /// judged.
    /// </summary>
    readonly List<(string Name, double Part, int Step)> clear = [];
    readonly float[] mix = new float[2 * Mixer.BlockFrames], words = new float[2 * Mixer.BlockFrames], others = new float[2 * Mixer.BlockFrames];
    readonly Stopwatch watch = Stopwatch.StartNew();
    /// <summary>
    /// Keeps its name after a voice falls silent, so a step goes to whichever voice was last heard.
    /// </summary>
    string speaking = "";
    int frame;
    float peak;

    public Recorder(string path)
    {
        // The full path is taken first because a bare file name has no folder part, and an empty
        // one can't be created.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        file = new(File.Create(path));
        // Takes up the first 44 bytes, so that samples start behind them and Dispose can write
        // over them.
        WriteHead(0);
        Mixer.Listener = this;
    }

    public void Begin(SoundSource source, SoundClip clip)
    {
        var sounding = (Catalogue.AddressOf(clip) ?? "a sound without address", new Loudness());
        current[(source, clip)] = sounding;
        // The same Loudness object is in both collections: if the pair begins again, only the
        // entry in current is replaced, and the earlier sounding still counts in the report.
        sounds.Add(sounding);
    }

    public void Hear(SoundSource source, SoundClip clip, ReadOnlySpan<float> block)
    {
        if (!current.TryGetValue((source, clip), out var sounding)) return;
        sounding.Loudness.Add(block);
        bool isSpoken = source.Group?.Name == "VOICE";
        // A block of nothing but zeros doesn't take over the name.
        if (isSpoken && block.ContainsAnyExcept(0)) speaking = sounding.Name;
        float[] sum = isSpoken ? words : others;
        for (int i = 0; i < sum.Length; i++) sum[i] += block[i];
    }

    /// <summary>Takes the sound of one frame of the stage.</summary>
    public void Advance()
    {
        // Three frames of the stage last as long as twenty of the mixer's blocks.
        for (int blocks = frame++ % 3 == 0 ? 6 : 7; blocks > 0; blocks--)
        {
            Array.Clear(words);
            Array.Clear(others);
            Mixer.Render(mix);
            whole.Add(mix);
            if (clarity.Add(words, others) is { } part) clear.Add((speaking, part, whole.Count));
            foreach (float sample in mix)
            {
                peak = Math.Max(peak, Math.Abs(sample));
                // Maps -1 to 1 onto -32767 to 32767 and cuts off the fraction: 0.5 becomes 16383.
                file.Write((short)(sample * short.MaxValue));
            }
        }
    }

    public void Report()
    {
        Console.WriteLine($"{Time(whole.Count)} heard in {watch.Elapsed.TotalSeconds:0} s");
        Console.WriteLine($"loudness   {whole.Whole():0.0} LUFS, loudest 3 seconds {whole.Loudest(30):0.0}, peak {20 * Math.Log10(peak + 1e-6):0.0} dB");
        for (int from = 0; from < whole.Count; from += StepsInLine)
        {
            double level = whole.Of(from, StepsInLine);
            // One mark for each LUFS above -50: -20 gives 30 marks, and -50 or less none.
            Console.WriteLine($"  {Time(from),5}  {level,5:0.0} {new string('#', (int)Math.Clamp(level + 50, 0, 50))}");
        }
        var (start, length) = LongestSilence();
        Console.WriteLine($"silence    at most {length / 10.0:0.0} s, at {Time(start)}");
        Console.WriteLine($"repeated   the loudest sounds heard {Often} times or more, by their loudest moment:");
        var repeated = sounds.GroupBy(static sound => sound.Name, static sound => sound.Loudness.Loudest(Moment)).Where(static group => group.Count() >= Often);
        foreach (var group in repeated.OrderByDescending(static group => group.Max()).Take(Listed)) Console.WriteLine($"  {group.Max(),5:0.0}  {group.Count()} × {group.Key}");
        // Without a spoken step there is nothing to average, and Average would throw.
        if (clear.Count == 0) return;
        Console.WriteLine($"words      {clear.Average(static word => word.Part):0.00} of what matters stands out from the rest; least:");
        foreach (var group in clear.GroupBy(static word => word.Name).OrderBy(static group => group.Average(static word => word.Part)).Take(Listed))
            Console.WriteLine($"  {group.Average(static word => word.Part),5:0.00}  {group.Key}, least at {Time(group.MinBy(static word => word.Part).Step)}");
    }

    public void Dispose()
    {
        Mixer.Listener = null;
        int length = (int)file.BaseStream.Length - 44;
        file.Seek(0, SeekOrigin.Begin);
        WriteHead(length);
        file.Dispose();
    }

    /// <summary>
    /// 600 steps are a minute: 754 gives 1:15.
    /// </summary>
    static string Time(int steps) => $"{steps / 600}:{steps / 10 % 60:00}";

    (int Start, int Length) LongestSilence()
    {
        (int Start, int Length) longest = (0, 0);
        // Here start is the step after the last loud one. For loud, soft, soft, loud the result is
        // start 1 and length 2; of equally long pauses the first wins.
        for (int i = 0, start = 0; i < whole.Count; i++)
        {
            if (whole.Of(i, 1) > Loudness.Silence) start = i + 1;
            else if (i + 1 - start > longest.Length) longest = (start, i + 1 - start);
        }
        return longest;
    }

    /// <summary>The head of a WAV file with two channels of 16 bits.</summary>
    void WriteHead(int length)
    {
        file.Write("RIFF"u8);
        // Counts what follows these first 8 bytes: the other 36 of the head and the samples.
        file.Write(36 + length);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Mixer.SampleRate);
        file.Write(Mixer.SampleRate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(length);
    }
}
